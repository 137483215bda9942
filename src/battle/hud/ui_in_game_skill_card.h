#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct PlayerSkillData;
struct UserDetailPlayerSkillData;

/// A small card of an active skill (`battle/SkillCard`): its charges, and how long until the next one.
class UIInGameSkillCard : public engine::Component {
  public:
    /// The card is empty if the skill or the record is null.
    void Setup(const PlayerSkillData* skill, const UserDetailPlayerSkillData* record);
    void OnClickButton();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    const UserDetailPlayerSkillData* record() const;

    engine::Part<engine::Node> m_ContentTR;
    engine::Part<engine::Image> m_offImage, m_onImage;
    engine::Part<engine::Text> m_countText, m_timeText;
    engine::Part<engine::Button> m_button;
    const PlayerSkillData* m_playerSkillData = nullptr;
};
