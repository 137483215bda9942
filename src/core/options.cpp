/*
 * Reads the arguments as pairs of name and value through one table, which also supplies the help
 * text. Each row checks its value and stores it in a field of Options; data mode and service
 * address are checked after the loop. A new option needs a row and a field.
 */
#include "core/options.h"

#include <charconv>

#include "service/http/remote_service.h"

namespace {

// `value` names the expected argument in both the help and the error message; `take` returns false
// for a value it refuses.
struct Row {
    const char *name, *value, *help;
    bool (*take)(Options&, const std::string&);
};

// The whole text has to be a number of at least 0: "12x", "-1" and an empty text fail. A field
// below 0 can therefore still mean that the option was not given.
template <class T> bool number(const std::string& text, T& out) {
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), out);
    return error == std::errc{} && end == text.data() + text.size() && out >= 0;
}
// The field is a template argument, so that each instance fits the plain function pointer in Row.
template <std::string Options::*Field> bool text(Options& o, const std::string& value) {
    o.*Field = value;
    return !value.empty();
}

const Row rows[] = {
    {"--headless", "SECONDS", "play this many game seconds without a window, as fast as possible",
     [](Options& o, const std::string& v) { return number(v, o.headlessSeconds); }},
    {"--seed", "N", "play the same game each time", [](Options& o, const std::string& v) { return number(v, o.seed); }},
    {"--save", "FOLDER", "keep the saved game there", text<&Options::saveFolder>},
    {"--open", "CLASS", "show this popup; the seconds of --headless count from there", text<&Options::openPopup>},
    {"--shot", "FILE.png", "write the last frame as a picture", text<&Options::shotFile>},
    {"--scene", "NAME", "start in this scene", text<&Options::scene>},
    {"--service", "URL", "play with others on a service that ./serve runs", text<&Options::service>},
    {"--data", "MODE", "where the saved game lives: server, local or developer", text<&Options::dataMode>},
};

}  // namespace

bool Options::read(const std::vector<std::string>& arguments, std::string& error) {
    // A repeated option overwrites its earlier value.
    for (size_t i = 0; i < arguments.size(); i += 2) {
        const std::string& name = arguments[i];
        auto row = std::find_if(std::begin(rows), std::end(rows), [&](const Row& r) { return name == r.name; });
        if (row == std::end(rows)) return error = "unknown option " + name, false;
        // The size is tested first, since a name at the very end has no argument at i + 1.
        if (i + 1 == arguments.size() || !row->take(*this, arguments[i + 1]))
            return error = name + " needs " + row->value, false;
    }
    if (!dataMode.empty() && dataMode != "server" && dataMode != "local" && dataMode != "developer")
        return error = "--data is server, local or developer", false;
    if (!service.empty() && !service::RemoteService::isSoundAddress(service))
        return error = "--service is https://HOST:PORT, or http://127.0.0.1:PORT", false;
    return true;
}

std::string Options::help() {
    std::string all;
    for (const Row& row : rows) {
        std::string left = std::string("  ") + row.name + " " + row.value;
        // Pads to 24 columns: "  --seed N" has 10 characters and gets 14 spaces. A longer left
        // part still gets one.
        all += left + std::string(left.size() < 24 ? 24 - left.size() : 1, ' ') + row.help + "\n";
    }
    return all;
}
