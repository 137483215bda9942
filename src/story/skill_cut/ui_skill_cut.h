#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Motion;
class Text;
}  // namespace engine
class UICharacterSpine;
struct CharacterData;

/// Somebody's face flashes over the fight as he strikes, with his name and what he does. Its motion tells how long.
class UISkillCut : public engine::Component {
  public:
    /// One that is shown begins anew.
    void ShowSkillCut(const CharacterData& who, const std::string& skill);

    void parts(engine::Binder& b) override;
    void onLateFrame() override;

  private:
    engine::Part<engine::Motion> motion_;
    engine::Part<UICharacterSpine> m_SkeletonGraphicController;
    engine::Part<engine::Image> m_CharacterImage;
    engine::Part<engine::Node> face_;  ///< where his face belongs, however tall he is
    engine::Part<engine::Text> m_CharacterNameText, m_SkillNameText;
};
