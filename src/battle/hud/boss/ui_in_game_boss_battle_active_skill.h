#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct PlayerSkillData;

/// An active-skill button of the boss HUD, with its cool-down and its limit of uses per fight.
class UIInGameBossBattleActiveSkill : public engine::Component {
  public:
    void Setup(const PlayerSkillData* skill);
    void Setup(int skillID);
    /// The cover that shrinks with the cool-down, and the marks of the uses that are left.
    void SetupFillAmount();
    void SetupUsageCount();
    bool canBeCalled() const;
    void OnClickButton();

    void onCreated() override;
    void onEnabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_iconTR, m_AddTR, m_SkillBoxTR;
    engine::Part<engine::Image> m_backIconImage, m_frontIconImage;
    std::vector<engine::Part<engine::Image>> m_usageImages;
    engine::Part<engine::Text> m_countText;
    engine::Part<engine::Button> m_button;
    const PlayerSkillData* m_skillData = nullptr;
    float m_fCoolTime = 0;
    int m_skillUsageCount = 0;  ///< uses left in this fight
};
