#pragma once
#include "backend/sub_client.h"

/// The account's country, guessed from the device's language.
class BackEndGameUserCountry : public SubClient {
  public:
    std::string myCountryCode;

    /// From a language's two letters, such as "ko".
    static std::string ToCountryCode(std::string_view language);
    void GetMyCountryCode(Then<> success = {}, Then<const std::string&> failed = {});
    void UpdateCountryCode(Then<> success = {}, Then<const std::string&> failed = {});
};
