#include "service/device.h"

#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace service {

Device::Device(std::string path) : path_(std::move(path)) {
    if (auto text = engine::readFile(path_)) engine::readJson(*text, kept_);
}

bool Device::keep(Kept next) {
    if (!engine::writeFile(path_, engine::writeJson(next), true)) return false;
    kept_ = std::move(next);
    return true;
}

}  // namespace service
