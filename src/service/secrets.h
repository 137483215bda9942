#pragma once
#include <cstddef>
#include <string>

namespace service {

/// A random, unguessable token.
std::string newToken();
constexpr size_t tokenLength = 64;
/// The hash of a token; only this is stored, so the file gives no token away.
std::string fingerprint(const std::string& token);

/// The cost of password hashing. The default is fast enough for a login.
struct PasswordCost {
    unsigned long long operations;
    size_t memory;
    static PasswordCost interactive();
};
std::string hashPassword(const std::string& password, const PasswordCost& cost);
bool isPassword(const std::string& hash, const std::string& password);

}  // namespace service
