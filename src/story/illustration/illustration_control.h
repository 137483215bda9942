#pragma once
#include "engine/tree/node.h"
#include "story/illustration/illustration.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class SkeletonGraphicController;
class UIFullIllustrationPanel;
struct CharacterData;
struct CharacterScriptItemData;

enum class eIllustrationViewType : int32_t { eNormalView = 0, eFullView = 1 };

/// A character's large illustration; it reacts to a tap with an animation and a line.
class IllustrationControl : public engine::Component {
  public:
    /// Binds a character, or refreshes the bound one after a change of costume.
    void Setup(const ::CharacterData* characterData);
    const ::CharacterData* CharacterData() const { return m_CharacterData; }
    void SetupCharacterScriptsData(const std::vector<const CharacterScriptItemData*>& lines);
    void Release();

    // --- the static portrait, or the animated illustration ---
    IllustrationControl* ShowCharacterIllustation();
    IllustrationControl* HideCharacterIllustation();
    IllustrationControl* ShowCharacterIllustationSpine();
    IllustrationControl* HideCharacterIllustationSpine();
    void MoveCharacterIllustationToCenter();
    void MoveCharacterIllustationToLeft();

    // --- lines ---
    void SetActiveDialogue(bool on);
    bool CanDialogue() const { return !m_ScriptPanelTR->isShown(); }
    /// A random line, or the one with this text code. While one is shown there is no other.
    void ShowCharacterDialogue(const std::string& textCode = "");
    void HideCharacterDialogue();
    /// What a tap does. With a text code it says that line, without the sound.
    void OnClickIllustration(const std::string& textCode = "");

    // --- the full view, for a screen that has one ---
    void setFullView(UIFullIllustrationPanel& view);
    void ShowFullIllustration();
    void HideFullIllustration();
    eIllustrationViewType m_IllustrationViewType = eIllustrationViewType::eNormalView;

    void onCreated() override;
    void onStarted() override;
    void onDisabled() override { Release(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void playIdle(float mixDuration);

    engine::Part<engine::Image> m_IllustrationImage;
    engine::Part<engine::Button> m_IllustrationButton, skeletonButton_;
    engine::Part<engine::Node> m_IllustrationSpineTR, m_ScriptPanelTR, m_CenterPosTR;
    engine::Part<engine::Text> m_ScriptText;
    engine::Part<SkeletonGraphicController> m_SkeletonGraphicController;
    engine::Part<UIFullIllustrationPanel> m_UIFullIllustrationPanel;
    int m_TargetID = 0;
    const ::CharacterData* m_CharacterData = nullptr;
    std::vector<const CharacterScriptItemData*> m_CharacterScriptDatas;
    Illustration loaded_;
    engine::Vec2 m_DefaultPosition;
    float m_fDailogueTime = 0;
    bool m_PrevIllustarationImageActive = false;
};
