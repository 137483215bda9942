#pragma once
#include <string>

namespace service {

/// A coupon's code as the service knows it: blanks and the case of Latin letters do not count.
inline std::string couponCode(std::string typed) {
    std::erase(typed, ' ');
    for (char& c : typed)
        if (c >= 'a' && c <= 'z') c = char(c - 'a' + 'A');
    return typed;
}

}  // namespace service
