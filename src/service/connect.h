#pragma once
#include <memory>

#include "service/client.h"

namespace service {

/// The service address from the command line. Empty: the in-process service.
inline std::string chosenAddress;

/// A client of that service, which keeps its files in this folder.
std::unique_ptr<Client> connect(const std::string& folder, std::function<int64_t()> now);

}  // namespace service
