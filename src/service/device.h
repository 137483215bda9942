#pragma once
#include <stdexcept>
#include <string>

#include "service/client.h"

namespace service {

/// Thrown when the device's file exists but cannot be read.
struct DamagedDevice : std::runtime_error {
    using runtime_error::runtime_error;
};

/// The credentials that this device keeps: the last login's token and its guest identity.
class Device {
  public:
    explicit Device(std::string path);

    const std::string& token() const { return kept_.token; }
    const std::string& guest() const { return kept_.guest; }
    bool knowsAccount() const { return !kept_.token.empty() || !kept_.guest.empty(); }
    void forgetGuest() { keep({kept_.token, ""}); }

    /// Adds the stored credentials to a login call, just before it is sent.
    void prepare(Call& call);
    /// Stores the token of a successful login. If that fails, the reply becomes a failure.
    void note(const Call& call, Reply& reply);

  private:
    struct Kept {
        std::string token, guest;
        template <class V> void fields(V& v) {
            v("token", token);
            v("guest", guest);
        }
    };
    bool keep(Kept next);

    std::string path_;
    Kept kept_;
};

/// An unused file suffix such as ".damaged1", for setting these files aside.
std::string freeEnding(std::initializer_list<std::string> files);

}  // namespace service
