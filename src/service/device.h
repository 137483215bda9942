#pragma once
#include <stdexcept>
#include <string>

#include "service/client.h"

namespace service {

/// The device's file is there and cannot be read.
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

    /// Gives a login its secrets, just before it is sent.
    void prepare(Call& call);
    /// Keeps the token of a login that succeeded. One that cannot be kept becomes a failure.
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

/// An ending such as ".damaged1" under which none of these files was set aside yet.
std::string freeEnding(std::initializer_list<std::string> files);

}  // namespace service
