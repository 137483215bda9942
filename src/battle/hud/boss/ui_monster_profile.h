#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The foe's icon, stage and name on the boss HUD.
class UIMonsterProfile : public engine::Component {
  public:
    void Setup(const std::string& place, const std::string& monster, const std::string& iconName);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_StageText, m_MonsterNameText;
};
