/*
 * Reads the account's record into m_MyInfoData and derives the way of logging in from it.
 */
#include "backend/back_end_user_infomation.h"

#include "engine/json/fields.h"

eLoginType BackEndUserInfoData::loginType() const {
    if (subscriptionType == "custom") return eLoginType::eLoginType_CustomSignUp;
    // Anything other than "custom" or "federation", an empty type included, counts as a guest.
    return subscriptionType == "federation" ? eLoginType::eLoginType_Federation : eLoginType::eLoginType_Guest;
}

void BackEndUserInfomation::GetMyUserInfo(Then<> next) {
    request(operations::GetMyUserInfo, {}, [this, next](const service::Reply& reply) {
        m_MyInfoData = {};
        // The record is the first member of the reply, whatever its key. The count is tested
        // before MemberBegin is read, as an empty object has no first member. If the shape
        // differs, next still runs, with an empty record.
        if (reply.json.IsObject() && reply.json.MemberCount() && reply.json.MemberBegin()->value.IsObject()) {
            engine::JsonReader reader(reply.json.MemberBegin()->value, nullptr);
            m_MyInfoData.fields(reader);
        }
        next();
    });
}

void BackEndUserInfomation::GetUserInfo(Then<> next) {
    request(operations::GetUserInfo, {}, [next](auto&) { next(); });
}
