#pragma once
#include "engine/base/event.h"
#include "story/line.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
class UICharacterSpine;
class UINarrationPanel;

/// The dialogue box: it types a line and shows the speaker; a touch advances.
class UINarrationPopup : public UIPopupBase {
  public:
    using Callback = std::function<void()>;
    using UIPopupBase::ShowPopup;
    /// With the speaker's portrait alone. A first touch shows the rest of the line, the next one runs `next`; without
    /// it the popup closes.
    void ShowPopup(const Line& line, Callback next = nullptr, const std::vector<std::string>& params = {});
    /// Words without portraits; `icon` and `name` may be empty. With `canSkip` a touch shows the rest of the line. The
    /// caller decides what follows, usually by `UseTouchPanel` in `typed`.
    void ShowPopup(const std::string& text, const std::string& icon, const std::string& name, Callback typed,
                   bool canSkip);
    /// The narrator's words alone; the popup closes as soon as they are typed.
    void ShowPopup(const std::string& text);
    /// Shows the rest of the line at once.
    void StopCaption();

    // --- portraits, by the name of their figure; one that is not in focus is dimmed ---
    void SetupSpineLeftPosition(const std::string& name, bool focus) { place(Left, name, focus); }
    void SetupSpineCenterPosition(const std::string& name, bool focus) { place(Center, name, focus); }
    void SetupSpineRightPosition(const std::string& name, bool focus) { place(Right, name, focus); }
    /// These three hide the other portraits.
    void ShowSpineLeftPostion(const std::string& name, bool focus) { placeAlone(Left, name, focus); }
    void ShowSpineCenterPostion(const std::string& name, bool focus) { placeAlone(Center, name, focus); }
    void ShowSpineRightPostion(const std::string& name, bool focus) { placeAlone(Right, name, focus); }
    void SetupSpineExpression(const std::string& name, const std::string& baseClip, const std::string& faceClip);

    // --- touches and answers ---
    /// One more action for the touch that follows the typed line.
    void UseTouchPanel(Callback action);
    void ReleaseTouchAction() { m_OnTouchAction.clear(); }
    void SetActiveTouchPanel(bool on);
    struct Choice {
        std::string text;
        Callback action;
    };
    /// Shows answers to choose from; meanwhile a touch beside them does not advance.
    void UseSelectPanel(std::vector<Choice> choices);
    void SetActiveSelectPanel(bool on) { m_SelectPanel->show(on); }

    // --- behind the speakers; set these after the line ---
    void UseBGImage(const std::string& sprite);
    void SetActiveBGImage(bool on);
    void SetActiveBlurImage(bool on) { m_BlurTransform->show(on); }
    /// A lighter blur and a smaller portrait at the side, for a line that explains the screen behind it.
    void keepScreenReadable(bool on);
    /// From now on the blur darkens only the lower edge, for stories that are played behind the words.
    void dimOnlyFootlights();

    void Init() override;
    void Release() override;
    void parts(engine::Binder& b) override;

  private:
    enum Place { Left, Center, Right };
    void openForLine();
    void hidePortraits();
    void present(const Line& line);
    void place(Place where, const std::string& name, bool focus);
    void placeAlone(Place where, const std::string& name, bool focus);
    void OnEndNarrationCaption();
    void touched();

    engine::Part<UINarrationPanel> m_UINarrationPanel;
    engine::Part<engine::Node> m_SelectPanel, m_BlurTransform, film_, more_;
    engine::Part<engine::Image> m_BGImage;
    engine::Part<engine::Button> m_TouchPanelButton;
    std::vector<engine::Part<UICharacterSpine>> m_SpinePositions;  ///< by `Place`
    std::string loaded_[3];                                        ///< the figure of each place
    engine::OneShot<> m_OnTouchAction;
};
