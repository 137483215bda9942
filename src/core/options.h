#pragma once
#include <string>
#include <vector>

/// The command-line options.
struct Options {
    double headlessSeconds = -1;  ///< play this many game seconds without a window; below 0: in a window
    int64_t seed = -1;            ///< below 0: a random seed
    std::string saveFolder;       ///< empty: the player's own
    std::string openPopup;        ///< class name of a popup to show first
    std::string shotFile;         ///< picture of the last frame
    std::string scene;            ///< start in this scene instead of the title
    std::string service;          ///< address of a service for several players; empty: the one in the process
    std::string dataMode;         ///< "server" (the default), "local" or "developer"

    /// Parses the arguments; false with a message in `error` if they are wrong.
    bool read(const std::vector<std::string>& arguments, std::string& error);
    static std::string help();
};
