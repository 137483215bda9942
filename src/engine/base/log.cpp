/*
 * Sends log lines to a replaceable sink and remembers complaints, so that a repeated text is
 * dropped until the list is forgotten. Once keepLog has moved the sink to a file, isKept makes
 * complain print to standard error as well.
 */
#include "engine/base/log.h"

#include <cstdio>

namespace engine {

std::function<void(std::string_view)> logSink = [](std::string_view text) {
    std::fprintf(stderr, "%.*s\n", int(text.size()), text.data());
};

static bool isKept = false;

void log(std::string_view text) {
    if (logSink) logSink(text);
}

void keepLog(const std::string& path) {
    // The sink's closure shares ownership of the file, which is closed when the last copy of the
    // closure goes. The deleter also runs for a null pointer, hence its test.
    std::shared_ptr<std::FILE> file(std::fopen(path.c_str(), "w"), [](std::FILE* f) {
        if (f) std::fclose(f);
    });
    if (!file) return complain("cannot write " + path);
    logSink = [file](std::string_view text) {
        std::fprintf(file.get(), "%.*s\n", int(text.size()), text.data());
        // Flushed after each line, so that the lines before a crash are in the file.
        std::fflush(file.get());
    };
    isKept = true;
}

static std::vector<std::string>& list() {
    static std::vector<std::string> all;
    return all;
}

void complain(std::string_view text) {
    if (std::find(list().begin(), list().end(), text) != list().end()) return;
    list().emplace_back(text);
    log(text);
    if (isKept) std::fprintf(stderr, "%.*s\n", int(text.size()), text.data());
}

const std::vector<std::string>& complaints() { return list(); }
void forgetComplaints() { list().clear(); }

}  // namespace engine
