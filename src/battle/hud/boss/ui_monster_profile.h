#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// Who is fought: a picture, where he stands, and his name.
class UIMonsterProfile : public engine::Component {
  public:
    void Setup(const std::string& place, const std::string& monster, const std::string& iconName);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_StageText, m_MonsterNameText;
};
