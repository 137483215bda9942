#pragma once
#include "engine/tree/node.h"
#include "growth/skills/skill_info.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CaptionedGauge;

/// The details of one skill: what it does now and at the next level, and the points that are left to spend.
class UISkillInfoPanel : public engine::Component {
  public:
    engine::Button& InfoButton() const { return *m_InfoButton; }

    void SetupInfoPanel(const SkillInfo& skill);
    void SetupSkillPoint(int current, int most);

    void parts(engine::Binder& b) override;

  private:
    struct LevelBlock {
        engine::Part<engine::Text> title, description;
        engine::Part<engine::Node> stats;

        void bind(engine::Binder& b, const std::string& path);
        void show(const char* titleFormat, const SkillLevelInfo& info);
    };

    engine::Part<engine::Text> m_SkillNameText, m_SkillLevelText, m_SkillTypeText, m_SkillDescText;
    engine::Part<engine::Image> icon_;
    LevelBlock current_, next_;
    engine::Part<engine::Node> m_MaxLevelTR, pointPanel_;
    engine::Part<CaptionedGauge> points_;
    engine::Part<engine::Button> m_InfoButton;
};
