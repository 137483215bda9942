#pragma once
#include "story/line.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
class UICharacterSpine;
class UINarrationPanel;

/// Tells a story line by line: who speaks stands on his side of the stage, and a touch leads on.
class UINarrationPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    /// A first touch shows the rest of the line, the next one runs `next`; without it the popup closes.
    void ShowPopup(const Line& line, std::function<void()> next = nullptr, const std::vector<std::string>& params = {});
    /// The narrator's words alone; the popup closes as soon as they are typed.
    void ShowPopup(const std::string& text);
    /// He stands alone in the middle, until the next line.
    void ShowSpineCenterPostion(const Speaker& who, bool focus);
    /// Somebody who stands dimmed on his side without having spoken.
    void ShowListener(const Speaker& who);
    /// What the player can answer to the line that is shown.
    struct Choice {
        std::string text;
        std::function<void()> action;
    };
    void UseSelectPanel(std::vector<Choice> choices);
    /// A picture behind everything until it closes.
    void UseBGImage(const std::string& sprite);
    /// Keeps the place behind the speakers back; the next line does so again.
    void SetActiveBlurImage(bool on);

    void Init() override;
    void Release() override;
    void parts(engine::Binder& b) override;

  private:
    void present(const Line& line);
    void place(UICharacterSpine& spine, const Speaker& who, bool focus);
    void touched();

    engine::Part<UINarrationPanel> m_UINarrationPanel;
    engine::Part<engine::Node> m_SelectPanel, m_BlurTransform, more_;
    engine::Part<engine::Image> m_BGImage;
    engine::Part<engine::Button> m_TouchPanelButton;
    std::vector<engine::Part<UICharacterSpine>> m_SpinePositions;  ///< left, right and centre
    std::string standing_[2];                                      ///< the illustration at each side
    std::vector<Choice> choices_;
    std::function<void()> m_OnTouchAction;
};
