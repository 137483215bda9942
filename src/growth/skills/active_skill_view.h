#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class Countdown;
struct PlayerSkillData;
struct UserDetailActiveSkillData;
struct UserDetailPlayerSkillData;

/// Shows one of the hero's active skills with its charges, and follows them as they return. Icon and count are
/// required; a scene file may add the name, the use dots and the time to the next charge.
class ActiveSkillView : public engine::Component {
  public:
    /// The skill in that slot, or the empty look.
    void Setup(int skillSlotIdx);
    /// One skill, slotted or not.
    void Setup(const PlayerSkillData* skill);

    bool IsEquip() const { return skill_; }
    const PlayerSkillData* GetPlayerSkillData() const { return skill_; }
    UserDetailPlayerSkillData* GetUserDetailPlayerSkillData() const;
    /// None while the skill is in no slot.
    const UserDetailActiveSkillData* GetUserDetailActiveSkillData() const;

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onFrame() override;

  protected:
    virtual void draw();
    int useDotCount() const { return int(m_CountImages.size()); }

  private:
    engine::Part<engine::Node> filled_, empty_, resetTime_;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_CountText, m_NameText;
    engine::Part<Countdown> countdown_;
    std::vector<engine::Part<engine::Image>> m_CountImages;

    const PlayerSkillData* skill_ = nullptr;
    int slot_ = -1;
    int64_t nextCharge_ = 0;  ///< time stamp; 0 while no countdown runs
};

/// A slot on the screen before a fight. A touch shows its skill's tooltip, or opens the skill tab if it is empty.
class UIActiveSkillInfo : public ActiveSkillView {
  public:
    void OnClickButton();

    void onCreated() override;
};

/// The same on a toggle, without a touch action.
class UIActiveSkillSlot : public ActiveSkillView {};
