#include <ctime>

#include "service/context.h"

namespace service {

static void add(Reply& reply, const char* name, rapidjson::Value value) {
    if (!reply.json.IsObject()) reply.json.SetObject();
    reply.json.AddMember(rapidjson::StringRef(name), value, reply.json.GetAllocator());
}

void serverTime(Context& context, const Arguments&, Reply& reply) {
    std::time_t now = context.settings.now();
    std::tm utc{};
    gmtime_r(&now, &utc);
    char text[32];
    std::strftime(text, sizeof text, "%Y-%m-%dT%H:%M:%SZ", &utc);
    add(reply, "utcTime", rapidjson::Value(text, reply.json.GetAllocator()));
}

void serverStatus(Context& context, const Arguments&, Reply& reply) {
    add(reply, "serverStatus", rapidjson::Value(std::atoi(context.setting("serverStatus").c_str())));
}

void latestVersion(Context& context, const Arguments& given, Reply& reply) {
    const std::string& platform = argument(given, "platform");
    std::string version = context.setting("version." + platform);
    if (version.empty()) {
        reply.status = "404";
        return;
    }
    add(reply, "version", rapidjson::Value(version, reply.json.GetAllocator()));
    add(reply, "type", rapidjson::Value(std::atoi(context.setting("updateType." + platform).c_str())));
}

}  // namespace service
