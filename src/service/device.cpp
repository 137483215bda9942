#include "service/device.h"

#include <filesystem>

#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace service {

Device::Device(std::string path) : path_(std::move(path)) {
    if (!std::filesystem::exists(path_)) return;
    const auto text = engine::readFile(path_);
    std::vector<std::string> problems;
    if (!text || !engine::readJson(*text, kept_, &problems) || !problems.empty()) throw DamagedDevice(path_);
}

bool Device::keep(Kept next) {
    if (!engine::writeFile(path_, engine::writeJson(next), true)) return false;
    kept_ = std::move(next);
    return true;
}

}  // namespace service
