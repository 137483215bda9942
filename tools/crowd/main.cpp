// How long a server on this machine takes to answer a crowd: each client saves and polls the chat once a second.
//     build/crowd [CLIENTS] [SECONDS]
#include <chrono>
#include <cstdio>
#include <filesystem>
#include <thread>

#include <unistd.h>

#include "engine/tree/frame.h"
#include "service/http/http_server.h"
#include "service/http/remote_service.h"
#include "service/operator.h"

using namespace service;
using Time = std::chrono::steady_clock;

namespace {

// Every reply of every player adds its wait here. The ones from signing in are cleared before the
// measured part begins.
std::vector<double> waits;  ///< milliseconds
// Not cleared with the waits, so a refusal while signing in also makes the program return 1.
int refused = 0;

struct Player {
    RemoteService client;
    std::string row;

    // Sends the sign-in, the new row and the chat's channel one after another, then polls until
    // nothing is waiting. The row's id has to be known before play names it.
    Player(const std::string& address, const std::string& folder) : client(address, folder) {
        std::filesystem::create_directories(folder);
        client.initialize([](const Reply&) {});
        engine::Frame::finish();
        ask("login/guest", {});
        ask("rows/insert", {{"table", "UserGoodsData"}, {"columns", "{}"}});
        ask("chat/join", {{"channel", "1"}});
        while (client.isWaiting()) client.poll(), std::this_thread::sleep_for(std::chrono::microseconds(200));
    }
    // The clock starts when the callback is made, just before sending, and stops when the callback
    // runs, so the time until the client's next poll counts too. Replies without a row id leave
    // the known one in place.
    void ask(const char* operation, Arguments arguments) {
        client.send({{operation, std::move(arguments), [this, asked = Time::now()](const Reply& reply) {
                          waits.push_back(std::chrono::duration<double, std::milli>(Time::now() - asked).count());
                          refused += !reply.success;
                          if (!reply.rowId.empty()) row = reply.rowId;
                      }}});
    }
    void play(int gold, int lastEvent) {
        ask("rows/update", {{"table", "UserGoodsData"},
                            {"row", row},
                            {"columns", R"({"gold":{"N":")" + std::to_string(gold) + "\"}}"}});
        ask("chat/poll", {{"after", std::to_string(lastEvent)}});
    }
};

void measure(const std::string& folder, int count, int seconds) {
    auto store = LocalSettings::inFolder(folder, [] { return int64_t(std::time(nullptr)); });
    store.firstSetup = shippedFirstSetup();
    // Port 0 lets the system pick a free one, so clients must take the address from the server.
    // There is a worker for each client and eight more.
    const HttpServer server(store, {.port = 0, .workers = count + 8});
    // A deque leaves its elements where they are as it grows at the end. The callbacks hold a
    // pointer to their player, which a move would break.
    std::deque<Player> players;
    for (int i = 0; i < count; i++) players.emplace_back(server.address(), folder + '/' + std::to_string(i));
    waits.clear();

    const auto start = Time::now();
    // Runs until all turns are played and both requests of each are answered: 200 clients over 10
    // seconds make 2000 turns and 4000 waits.
    for (int turn = 0; turn < count * seconds || std::ssize(waits) < 2 * turn;) {
        const double now = std::chrono::duration<double>(Time::now() - start).count();
        // Spreads the turns evenly instead of sending them in bursts: with 200 clients, 100 turns
        // are due after half a second. The smaller of the two times stops new turns at the end
        // while late answers are still collected.
        for (; turn < count * std::min<double>(now, seconds); turn++) players[size_t(turn % count)].play(turn, count);
        for (Player& player : players) player.client.poll();
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
}

}  // namespace

int main(int count, char** words) {
    const int clients = count > 1 ? std::atoi(words[1]) : 200, seconds = count > 2 ? std::atoi(words[2]) : 10;
    if (clients < 1 || seconds < 1) return std::fputs("crowd [CLIENTS] [SECONDS]\n", stderr), 2;
    const auto folder = std::filesystem::temp_directory_path() / ("vesperin-crowd-" + std::to_string(getpid()));
    std::filesystem::create_directories(folder);
    measure(folder, clients, seconds);
    std::filesystem::remove_all(folder);

    // The percentiles are read by position, so the waits must be sorted: of 4000, they are entries
    // 2000 and 3960.
    std::ranges::sort(waits);
    std::printf("%d clients, %zu requests, %d refused: half within %.1f ms, 99 of 100 within %.1f ms (the bar is 50)\n",
                clients, waits.size(), refused, waits[waits.size() / 2], waits[waits.size() * 99 / 100]);
    return refused != 0;
}
