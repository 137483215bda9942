#pragma once
#include <memory>

#include "service/local_service.h"

namespace service {

struct ServerSettings {
    std::string host = "127.0.0.1";
    int port = 7420;               ///< 0: any that is free
    std::string certificate, key;  ///< files; needed on every host but loopback
    int workers = 256;             ///< each running game holds one with its connection
};

/// The service for several players: each POST to "/unit" carries one unit, and is answered with its replies.
class HttpServer {
  public:
    /// Opens the file and listens, on threads of its own, until it is destroyed. Throws when it cannot.
    HttpServer(LocalSettings store, const ServerSettings& settings);
    ~HttpServer();

    /// The address that games connect to.
    const std::string& address() const { return address_; }

  private:
    struct Inside;
    std::unique_ptr<Inside> in_;
    std::string address_;
};

/// Only on this machine may tokens and passwords travel without encryption.
inline bool isLoopback(std::string_view host) { return host == "127.0.0.1" || host == "localhost"; }

}  // namespace service
