#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct PlayerSkillData;

/// A place of the skill board, or of what the hero takes into fights.
class UISkillSlot : public engine::Component {
  public:
    void Setup(const PlayerSkillData* skill, bool chosen);
    engine::Button& Button() const { return *m_Button; }
    const PlayerSkillData* SkillData() const { return m_skillData; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_Button;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Node> acquired_, lock_, chosen_;
    engine::Part<engine::Text> m_PointText, m_LevelText;
    const PlayerSkillData* m_skillData = nullptr;
};
