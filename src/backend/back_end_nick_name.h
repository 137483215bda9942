#pragma once
#include "backend/sub_client.h"

/// The name under which other players know this one.
class BackEndNickName : public SubClient {
  public:
    std::string m_Nickname;  ///< the last that the service accepted or reported free

    /// Succeeds when the name is free.
    void CheckNicknameDuplication(const std::string& name, Then<> success, Then<> failed);
    void UpdateNickName(const std::string& name, Then<> success, Then<> failed);
    /// Only for an account that has none yet.
    void CreateNickName(const std::string& name, Then<> success, Then<> failed);
    /// True if the name has only digits, Latin letters and Hangul.
    static bool CheckNickname(const std::string& name);

  private:
    void askAbout(const Operation& operation, const std::string& name, Then<> success, Then<> failed);
};
