#include "engine/base/log.h"

#include <cstdio>

namespace engine {

std::function<void(std::string_view)> logSink = [](std::string_view text) {
    std::fprintf(stderr, "%.*s\n", int(text.size()), text.data());
};

void log(std::string_view text) {
    if (logSink) logSink(text);
}

static std::vector<std::string>& list() {
    static std::vector<std::string> all;
    return all;
}

void complain(std::string_view text) {
    if (std::find(list().begin(), list().end(), text) != list().end()) return;
    list().emplace_back(text);
    log(text);
}

const std::vector<std::string>& complaints() { return list(); }
void forgetComplaints() { list().clear(); }

}  // namespace engine
