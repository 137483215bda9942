/*
 * Reads the command line into options and hands them with a bot to play, whose result becomes the
 * exit code; help exits with 0, bad arguments with 2.
 */
#include <cstdio>

#include "bot/bot.h"
#include "core/options.h"
#include "core/play.h"

int main(int argc, char** argv) {
    Options options;
    std::string error;
    std::vector<std::string> arguments(argv + 1, argv + argc);
    if (arguments == std::vector<std::string>{"--help"}) {
        std::printf("Vesperin\n\n%s", Options::help().c_str());
        return 0;
    }
    if (!options.read(arguments, error)) {
        std::fprintf(stderr, "%s\n\n%s", error.c_str(), Options::help().c_str());
        return 2;
    }
    bot::Bot bot;
    return play(options, bot);
}
