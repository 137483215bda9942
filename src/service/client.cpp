#include "service/client.h"

#include <sstream>

namespace service {

std::string Reply::text(const char* name) const {
    if (!json.IsObject()) return {};
    auto member = json.FindMember(name);
    return member != json.MemberEnd() && member->value.IsString() ? member->value.GetString() : "";
}

std::string Reply::forLog() const {
    std::string line = status + ' ' + error;
    std::istringstream words(message);
    for (std::string word; words >> word;) {
        // An address has its sign; tokens and ids have digits or are longer than any word of a sentence.
        bool plain = word.size() <= 24 && word.find('@') == word.npos && word.find_first_of("0123456789") == word.npos;
        line += ' ' + (plain ? word : "...");
    }
    return line;
}

}  // namespace service
