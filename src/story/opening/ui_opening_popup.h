#pragma once
#include "story/line.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/ui_speechbubble.h"

namespace engine {
class Button;
class Image;
class InputField;
}  // namespace engine
class Curtain;
class OpeningManager;
class SkeletonController;
class UIAlertMessagePopup;
class UIArmedAndBlessYouSelectPopup;
class UINarrationPopup;

/// The prologue, step by step: entering the player's name, the opening story, the choice of sword and the first fight.
class UIOpeningPopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

    /// What a nickname keeps of what was typed: at most ten letters and digits of any script.
    static std::string nicknameOf(const std::string& typed);

    /// Shows the rest of the line, as a touch on the dialogue box does.
    void OnClickCaptionTouchButton();

    // --- for the stage ---
    void EndRunCharacter() { OnClickNextButton(); }
    void EndMoveEnemy() { OnClickNextButton(); }
    /// The last lines are spoken in front of the sunset.
    void EndBattle();
    /// The curtain falls and rises again.
    void FadeInOut(std::function<void()> atClosed = nullptr);
    engine::OneShot<> OnComplateFadeInOut;
    /// Closes the curtain and leaves it closed.
    void closeCurtain(std::function<void()> then);
    void SetActiveTouchButton(bool on);

    /// Types the text in a bubble, which stays until it is released.
    void ShowSpeechBubble_Top(const std::string& text, engine::Vec2 world, bool dark, std::function<void()> typed);
    void ShowSpeechBubble_Top_Special_Attack_NoAnim(const std::string& text, engine::Vec2 world, float duration);
    void ReleaseSpeechBubbles() { m_SpeechBubble->Release(); }
    /// Shows an emotion icon over a head, until all are hidden.
    void showFeeling(const std::string& sprite, engine::Vec2 world);
    void hideFeelings();

  private:
    struct Step;
    static const Step steps[];
    void SetupStep();
    void OnClickNextButton();
    void OnClickSkipButton();
    void OnClickTouchButton();
    void End();

    // --- steps that are more than a line ---
    void AskName();
    void RaiseCurtain();
    void ChangeScene();
    void ChooseStyle();
    void ShowStyle();
    void MoveEnemy();
    void Battle();

    void CheckCorrectNickname(const std::string& typed);
    void OnClickNickNameRegisterButton();
    void named();

    engine::Part<engine::Node> m_NickNamePanel;
    engine::Part<engine::InputField> m_NickNameInputField;
    engine::Part<engine::Button> m_NickNameRegisterBtn, m_TouchPanel, m_SkipButton;
    engine::Part<UISpeechbubble> m_SpeechBubble;
    std::vector<engine::Part<engine::Image>> feelings_;
    engine::Part<engine::Node> sunset_;
    engine::Part<SkeletonController> m_Heroine;
    engine::Part<Curtain> curtain_;
    engine::Part<OpeningManager> m_OpeningManager;
    engine::Part<UINarrationPopup> m_UINarrationPopup;
    engine::Part<UIAlertMessagePopup> m_UIAlertMessagePopup;
    engine::Part<UIArmedAndBlessYouSelectPopup> m_UICampSelectPopup;
    size_t m_iCurStepIndex = 0;
    int m_iTouchCount = 0;
};
