#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
struct PlayerSkillData;
struct UserDetailSkillData;

/// One slot of the hero's skill board: the skill, its price or level, and whether it can be learned.
class UISkillSlot : public engine::Component {
  public:
    void Setup(const PlayerSkillData* skill);
    void Setup(int skillId);
    const PlayerSkillData* GetPlayerSkillData() const { return m_skillData; }
    const UserDetailSkillData* GetUserSkillData() const;

    bool IsLock() const { return m_bIsLock; }
    bool Acquisition() const { return m_bIsAcquisition; }
    /// Another skill of the same group and step is learned.
    bool IsNeighborsEquipped() const { return m_DontSelectedTR->isShown(); }
    void SetActiveLock(bool locked);
    /// The mark of a learned skill; it shrinks away when it is taken off.
    void SetActiveEquip(bool learned);

    void parts(engine::Binder& b) override;
    void onDisabled() override;

  private:
    engine::Part<engine::Image> m_iconImage, m_EquippedImage;
    engine::Part<engine::Node> m_EquipTR, m_AcquisitionTR, m_DontSelectedTR, m_lockTR, price_;
    engine::Part<engine::Text> m_skillPointText, m_EnhanceText;
    const PlayerSkillData* m_skillData = nullptr;
    bool m_bIsLock = true, m_bIsAcquisition = false;
    engine::Running shrinking_;
};
