#pragma once
#include <stdexcept>
#include <string>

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
    /// False when it could not be written; then the old one still holds.
    bool setToken(const std::string& token) { return keep({token, kept_.guest}); }
    bool setGuest(const std::string& guest) { return keep({kept_.token, guest}); }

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

}  // namespace service
