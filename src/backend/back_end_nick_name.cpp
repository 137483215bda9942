/*
 * Checks, creates and changes the player's nickname. The three requests differ in their operation
 * and share `askAbout`, which keeps the name in `m_Nickname` once the service has accepted it.
 * `CheckNickname` judges the characters without a request, and the other methods don't call it.
 */
#include "backend/back_end_nick_name.h"

#include "engine/base/log.h"
#include "engine/draw/font.h"

void BackEndNickName::askAbout(const Operation& operation, const std::string& name, Then<> success, Then<> failed) {
    auto keep = [this, name, success](const service::Reply&) {
        m_Nickname = name;
        success();
    };
    request(operation, {{"nickname", name}}, keep, [failed](auto&) { failed(); });
}

void BackEndNickName::CheckNicknameDuplication(const std::string& name, Then<> success, Then<> failed) {
    askAbout(operations::CheckNicknameDuplication, name, success, failed);
}
void BackEndNickName::UpdateNickName(const std::string& name, Then<> success, Then<> failed) {
    engine::log("Update NickName : " + name);
    askAbout(operations::UpdateNickName, name, success, failed);
}
void BackEndNickName::CreateNickName(const std::string& name, Then<> success, Then<> failed) {
    askAbout(operations::CreateNickName, name, success, failed);
}

// Judges only the characters, not the length, so an empty name passes.
bool BackEndNickName::CheckNickname(const std::string& name) {
    // Digits, Latin letters and Hangul, as whole syllables or single letters; spaces and
    // punctuation fail. The ranges are code points, so the name is decoded first.
    static constexpr std::pair<char32_t, char32_t> allowed[] = {{U'0', U'9'},   {U'a', U'z'},   {U'A', U'Z'},
                                                                {U'가', U'힣'}, {U'ㄱ', U'ㅎ'}, {U'ㅏ', U'ㅣ'}};
    return std::ranges::all_of(engine::decode(name), [](char32_t c) {
        return std::ranges::any_of(allowed, [c](auto& range) { return c >= range.first && c <= range.second; });
    });
}
