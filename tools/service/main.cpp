// The operator's program: serves several players over HTTP, or does one act on the service's file.
#include <csignal>
#include <cstdio>
#include <ctime>
#include <filesystem>

#include "engine/platform/files.h"
#include "service/http/http_server.h"
#include "service/operator.h"

using namespace service;

namespace {

constexpr const char* usage = R"(./serve [VERB] [--file FILE] [OPTIONS]

FILE holds the accounts and all they own. Without it, "server.db" in the game's own folder is used; a game that plays
alone keeps "service.db" in its save folder. Verbs can be used while the server or the game is running.

  serve [--host 127.0.0.1] [--port 7420] [--certificate FILE --key FILE] [--workers 256]
      The default: serves until Ctrl+C. Any host but 127.0.0.1 needs a certificate. A running game holds one worker.
)";

/// Removes an option, so that what is left over can be refused.
std::string take(Arguments& options, const char* name, const std::string& otherwise) {
    // Extracting takes the entry out of the map; an empty handle means that the option was not
    // given.
    auto option = options.extract(name);
    return option ? option.mapped() : otherwise;
}

// Each known option is removed once read, so whatever remains is unknown and refused before the
// server starts. number() leaves its option in place, which is why those two are erased by hand.
void serve(LocalSettings store, Arguments options) {
    ServerSettings settings;
    settings.port = int(number(options, "port", 0, 65535, settings.port));
    settings.workers = int(number(options, "workers", 1, 1000, settings.workers));
    options.erase("port");
    options.erase("workers");
    settings.host = take(options, "host", settings.host);
    settings.certificate = take(options, "certificate", "");
    settings.key = take(options, "key", "");
    if (!options.empty()) throw badArgument("unknown option --" + options.begin()->first);

    // Blocked before the server's threads begin, so that only this one hears them.
    sigset_t ending;
    sigemptyset(&ending);
    sigaddset(&ending, SIGINT);
    sigaddset(&ending, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &ending, nullptr);

    // Copied here because the store is moved into the server on the next line.
    const std::string file = store.file;
    const HttpServer server(std::move(store), settings);
    std::printf("Serving %s. Play here with: ./play --service %s\n", file.c_str(), server.address().c_str());
    // Output to a pipe or file is buffered, and the wait below would hold the line back until the
    // end.
    std::fflush(stdout);
    int signal = 0;
    // A blocked signal stays pending, so Ctrl+C during the start is not lost. Once one arrives,
    // the function returns and the server is destroyed on the way out.
    sigwait(&ending, &signal);
}

// The first word is the verb unless it begins with two dashes, so "--port 80" alone means serve
// with port 80. The rest must come in pairs; the flag doubles as the index of the first pair. An
// option given twice keeps its last value.
Act readAct(const std::vector<std::string>& words) {
    const bool hasVerb = !words.empty() && !words[0].starts_with("--");
    Act act{hasVerb ? words[0] : "serve"};
    for (size_t i = hasVerb; i < words.size(); i += 2) {
        if (!words[i].starts_with("--") || i + 1 == words.size())
            throw badArgument("expected --OPTION VALUE at " + words[i]);
        act.options[words[i].substr(2)] = words[i + 1];
    }
    return act;
}

// Takes the file out of the options first, so neither serve() nor an operator's act meets it as
// one of its own. Only serve goes on when the file does not exist yet.
void run(Act act) {
    LocalSettings store;
    store.file = take(act.options, "file", "");
    if (store.file.empty()) store.file = engine::saveFolder() + "/server.db";
    store.now = [] { return int64_t(std::time(nullptr)); };
    store.firstSetup = shippedFirstSetup();
    // Store and options are moved away here, so neither may be used after this call.
    if (act.verb == "serve") return serve(std::move(store), std::move(act.options));
    if (!std::filesystem::exists(store.file)) throw notFound("there is no file " + store.file);
    Context context(store);
    operate(context, act);
}

}  // namespace

int main(int count, char** arguments) {
    const std::vector<std::string> words(arguments + 1, arguments + count);
    // Wins wherever it stands, before the words are read as pairs, so a wrong command line can
    // still ask for help.
    if (std::ranges::count(words, "--help")) {
        std::printf("%s%s", usage, operatorHelp().c_str());
        return 0;
    }
    // A refusal, such as a bad argument or a file that does not exist, gives 2 and points to the
    // help; other exceptions give 1.
    try {
        run(readAct(words));
        return 0;
    } catch (const Refusal& why) {
        std::fprintf(stderr, "%s. See ./serve --help\n", why.message.c_str());
        return 2;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
