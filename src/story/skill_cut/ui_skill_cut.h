#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Image;
class Motion;
class Text;
}  // namespace engine
class UICharacterSpine;
struct CharacterData;

/// A cut-in: a character's face flashes over the fight with the name of a skill. It lasts as long as its motion.
class UISkillCut : public engine::Component {
  public:
    /// Restarts the cut-in if it is already shown.
    void ShowSkillCut(const CharacterData& who, const std::string& skill);
    void Setup(const CharacterData& who, const std::string& skill);
    virtual void CloseSkillCut() { node().hide(); }
    /// Resets the time shown.
    virtual void Release();

    void parts(engine::Binder& b) override;
    void onLateFrame() override;

  private:
    engine::Part<engine::Motion> motion_;
    engine::Part<UICharacterSpine> m_SkeletonGraphicController;
    engine::Part<engine::Image> m_CharacterImage;
    engine::Part<engine::Node> face_;  ///< where the face belongs, however tall the character is
    engine::Part<engine::Text> m_CharacterNameText, m_SkillNameText;
};

/// The cut-in as a banner at the side.
class UISideSkillCut : public UISkillCut {};

/// The full-screen cut-in, during which the battle is paused.
class UIFullSkillCut : public UISkillCut {
  public:
    /// `completed` replaces that of a cut-in that is still shown.
    void ShowSkillCut(const CharacterData& who, const std::string& skill, std::function<void()> completed);
    void CloseSkillCut() override;
    /// Also drops the completion callback.
    void Release() override;

  private:
    engine::OneShot<> m_OnComplete;
};
