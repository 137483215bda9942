/*
 * Makes random tokens and the hashes under which tokens and passwords are stored, all with
 * libsodium. Tokens get a plain hash, which is the same each time and so can be looked up.
 * Passwords get a slow, salted one, which can only be verified. The functions that need the
 * library set up call ready() first.
 */
#include "service/secrets.h"

#include <stdexcept>

#include <sodium.h>

namespace service {

static void ready() {
    // A static is initialised once, even with several threads. sodium_init gives 1 if the library
    // was set up before, so only a negative result is a failure.
    static const bool good = sodium_init() >= 0;
    if (!good) throw std::runtime_error("no source of random numbers");
}

static std::string hex(const unsigned char* bytes, size_t count) {
    // sodium_bin2hex also writes a closing zero byte: 32 bytes need room for 65 characters, and
    // pop_back leaves 64.
    std::string text(count * 2 + 1, '\0');
    sodium_bin2hex(text.data(), text.size(), bytes, count);
    text.pop_back();
    return text;
}

std::string newToken() {
    ready();
    // Each byte becomes two hex digits, so 32 bytes give the 64 characters of tokenLength.
    unsigned char bytes[tokenLength / 2];
    randombytes_buf(bytes, sizeof bytes);
    return hex(bytes, sizeof bytes);
}

std::string fingerprint(const std::string& token) {
    ready();
    unsigned char hash[crypto_generichash_BYTES];
    crypto_generichash(hash, sizeof hash, reinterpret_cast<const unsigned char*>(token.data()), token.size(), nullptr,
                       0);
    return hex(hash, sizeof hash);
}

PasswordCost PasswordCost::interactive() {
    return {crypto_pwhash_OPSLIMIT_INTERACTIVE, crypto_pwhash_MEMLIMIT_INTERACTIVE};
}

std::string hashPassword(const std::string& password, const PasswordCost& cost) {
    ready();
    char hash[crypto_pwhash_STRBYTES];
    // Fails if the memory that the cost asks for cannot be had. The resulting text holds salt and
    // cost, so isPassword needs neither.
    if (crypto_pwhash_str(hash, password.data(), password.size(), cost.operations, cost.memory))
        throw std::runtime_error("no memory to hash a password");
    return hash;
}

bool isPassword(const std::string& hash, const std::string& password) {
    ready();
    return crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0;
}

}  // namespace service
