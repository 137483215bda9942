/*
 * Keeps the account's country code, as the service reports it or as guessed from the device's
 * language. Both requests set `myCountryCode` after a successful reply and before `success` runs,
 * so a failure leaves the former value.
 */
#include "backend/back_end_game_user_country.h"

#include "backend/records.h"
#include "engine/platform/window.h"

namespace {

/// Some of these are no countries' codes, or not the ones you expect; they are kept as they are.
const std::map<std::string_view, const char*> countries = {
    {"af", "ZA"}, {"ar", "SA"}, {"eu", "US"}, {"be", "BY"}, {"bg", "BJ"}, {"ca", "ES"}, {"zh", "CN"}, {"cs", "HK"},
    {"da", "DK"}, {"nl", "BE"}, {"en", "US"}, {"et", "EE"}, {"fo", "FU"}, {"fi", "FI"}, {"fr", "FR"}, {"de", "DE"},
    {"el", "JR"}, {"he", "IL"}, {"hu", "HU"}, {"is", "IS"}, {"id", "ID"}, {"it", "IT"}, {"ja", "JP"}, {"ko", "KR"},
    {"lv", "LV"}, {"lt", "LT"}, {"no", "NO"}, {"nb", "NO"}, {"nn", "NO"}, {"pl", "PL"}, {"pt", "PT"}, {"ro", "RO"},
    {"ru", "RU"}, {"sr", "SP"}, {"hr", "SP"}, {"sk", "SK"}, {"sl", "SI"}, {"es", "ES"}, {"sv", "SE"}, {"th", "TH"},
    {"tr", "TR"}, {"uk", "UA"}, {"vi", "VN"},
};

// The one column that is read from the reply, which arrives as the service's cells and is first
// turned into plain JSON.
struct Country {
    std::string country;
    FIELDS(country)
};

}  // namespace

// The match is exact: "ko" gives "KR", while "KO", "ko-KR" or a language that is not listed gives
// "US".
std::string BackEndGameUserCountry::ToCountryCode(std::string_view language) {
    const auto found = countries.find(language);
    return found == countries.end() ? "US" : found->second;
}

void BackEndGameUserCountry::GetMyCountryCode(Then<> success, Then<const std::string&> failed) {
    auto keep = [this, success](const service::Reply& reply) {
        myCountryCode = recordOf<Country>(service::fromCells(reply.json)).country;
        success();
    };
    request(operations::GetMyCountryCode, {}, keep, failed);
}

void BackEndGameUserCountry::UpdateCountryCode(Then<> success, Then<const std::string&> failed) {
    // Captured by the callback, so that the code kept is the one that was sent, even if the
    // device's language changes in between.
    const std::string code = ToCountryCode(engine::deviceLanguage());
    auto keep = [this, code, success](const service::Reply&) {
        myCountryCode = code;
        success();
    };
    request(operations::UpdateCountryCode, {{"country", code}}, keep, failed);
}
