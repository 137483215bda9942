#pragma once
#include <cstddef>
#include <string>

namespace service {

/// What nobody can guess: proves who somebody is.
std::string newToken();
constexpr size_t tokenLength = 64;
/// What is stored of a token: enough to know it again, useless to whoever reads the file.
std::string fingerprint(const std::string& token);

/// How much work a password costs to try. The default is what a login can wait for.
struct PasswordCost {
    unsigned long long operations;
    size_t memory;
    static PasswordCost interactive();
};
std::string hashPassword(const std::string& password, const PasswordCost& cost);
bool isPassword(const std::string& hash, const std::string& password);

}  // namespace service
