#pragma once
#include <memory>

#include "service/client.h"

namespace service {

/// Of the service that the player asked for. Empty: the one in the process.
inline std::string chosenAddress;

/// A client of that service, which keeps its files in this folder.
std::unique_ptr<Client> connect(const std::string& folder, std::function<int64_t()> now);

}  // namespace service
