/*
 * Keeps the device's credentials in one JSON file and wraps them around each call: prepare adds
 * them before sending, and note stores the outcome. Both need the same Call, since note finds the
 * new token among the arguments that prepare added.
 */
#include "service/device.h"

#include <filesystem>

#include "engine/json/fields.h"
#include "engine/platform/files.h"
#include "service/secrets.h"
#include "service/unit.h"

namespace service {

Device::Device(std::string path) : path_(std::move(path)) {
    // No file means a new device with empty credentials. One that exists but cannot be read
    // throws, so that it is not overwritten.
    if (!std::filesystem::exists(path_)) return;
    const auto text = engine::readFile(path_);
    std::vector<std::string> problems;
    if (!text || !engine::readJson(*text, kept_, &problems) || !problems.empty()) throw DamagedDevice(path_);
}

// Memory changes only after the file is written, so the two agree when the write fails.
bool Device::keep(Kept next) {
    if (!engine::writeFile(path_, engine::writeJson(next), true)) return false;
    kept_ = std::move(next);
    return true;
}

void Device::prepare(Call& call) {
    const std::string& operation = call.operation;
    if (operation == "login/guest") {
        // Kept first: an account that nobody can find again must not come to be.
        if (kept_.guest.empty() && keep({kept_.token, newToken()})) call.arguments["isNew"] = "y";
        call.arguments["guest"] = kept_.guest;
    }
    // login/token goes on with the token it has, so note finds no new one to store.
    if ((operation.starts_with("login/") && operation != "login/token") || operation == "account/signUp")
        call.arguments["newToken"] = newToken();
}

void Device::note(const Call& call, Reply& reply) {
    if (!reply.success) return;
    if (call.operation == "account/logOut" || call.operation == "account/withdraw") keep({"", kept_.guest});
    const auto token = call.arguments.find("newToken");
    if (token != call.arguments.end() && !keep({token->second, kept_.guest}))
        reply = failure("500", "DeviceStorageException", "the login cannot be kept");
}

// One number has to be free for all the files, so that a set stays together: if only the first has
// a ".damaged1", both get ".damaged2".
std::string freeEnding(std::initializer_list<std::string> files) {
    for (int i = 1;; i++) {
        const std::string ending = ".damaged" + std::to_string(i);
        if (std::ranges::none_of(files, [&](auto& file) { return std::filesystem::exists(file + ending); }))
            return ending;
    }
}

}  // namespace service
