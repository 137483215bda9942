// The game as a process: what is on the disk once it has ended.
#include <csignal>
#include <thread>

#include <sys/wait.h>

#include "running_game.h"

namespace fs = std::filesystem;

namespace {

struct ProcessTest : RunningGame {
    /// Starts the game, which is built beside the tests.
    pid_t launch(const char* seconds, const char* mode) {
        const std::string program = fs::read_symlink("/proc/self/exe").replace_filename("vesperin");
        const pid_t child = fork();
        if (child) return child;
        // An ignored signal stays ignored across exec, so tests started under nohup would
        // otherwise launch a game that never notices the hangup.
        std::signal(SIGHUP, SIG_DFL);
        if (std::freopen((folder + "/output").c_str(), "a", stdout) && dup2(STDOUT_FILENO, STDERR_FILENO) >= 0)
            execl(program.c_str(), "vesperin", "--headless", seconds, "--data", mode, "--save", folder.c_str(),
                  nullptr);
        // Reached when the redirection or exec fails. _exit skips the clean-up of the copied
        // fixture, and 127 differs from the 0 and 1 that the tests expect.
        _exit(127);
    }
    static int statusOf(pid_t child) {
        int status = -1;
        waitpid(child, &status, 0);
        // A game killed by a signal gives -1, which passes for neither success nor refusal.
        return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
    }
    bool hasLogged(const char* words) {
        // Up to 3000 looks, 20 ms apart, make about a minute.
        for (int tries = 0; tries < 3000; tries++) {
            if (engine::readFile(folder + "/log.txt").value_or("").find(words) != std::string::npos) return true;
            std::this_thread::sleep_for(std::chrono::milliseconds(20));
        }
        return false;
    }
};

TEST_F(ProcessTest, AfterQuittingTheDatabaseNeedsNoWriteAheadLog) {
    EXPECT_EQ(statusOf(launch("10", "server")), 0);
    EXPECT_TRUE(fs::exists(folder + "/service.db"));
    EXPECT_FALSE(fs::exists(folder + "/service.db-wal"));
}

TEST_F(ProcessTest, AStartThatIsRefusedEndsAsAFailure) {
    fs::create_directories(folder + "/service.db");  // cannot be opened, whoever runs the test
    EXPECT_EQ(statusOf(launch("10", "server")), 1);
}

TEST_F(ProcessTest, ASecondGameEndsAtOnceAndAClosedTerminalSavesTheFirst) {
    const pid_t first = launch("100000", "local");
    // Wait until the first game is up; otherwise the second could be the one that gets the folder.
    EXPECT_TRUE(hasLogged("HandleDataLoadComplete"));
    EXPECT_EQ(statusOf(launch("10", "local")), 1);
    // Nothing is saved yet, so the file found at the end comes from the hangup.
    EXPECT_FALSE(fs::exists(folder + "/Data/UserMapData.json"));
    kill(first, SIGHUP);
    EXPECT_EQ(statusOf(first), 0);
    EXPECT_TRUE(fs::exists(folder + "/Data/UserMapData.json"));
}

}  // namespace
