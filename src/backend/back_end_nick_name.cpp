#include "backend/back_end_nick_name.h"

void BackEndNickName::CheckNicknameDuplication(const std::string& name, Then<> success, Then<> failed) {
    request(
        operations::CheckNicknameDuplication, {{"nickname", name}}, [=](auto&) { success(); },
        [=](auto&) { failed(); });
}
void BackEndNickName::UpdateNickName(const std::string& name, Then<> success, Then<> failed) {
    request(
        operations::UpdateNickName, {{"nickname", name}}, [=](auto&) { success(); }, [=](auto&) { failed(); });
}
