#pragma once
#include "engine/base/colour.h"
#include "ui/stack/ui_popup_base.h"

class UIChangeAlertMessage;
class UISystemAlertMessage;

/// Short floating messages (toasts) over the running game.
class UIAlertMessagePopup : public UIPopupBase {
  public:
    /// `_endFunc` is always called, even if a newer message replaces this one early.
    void ShowAlertMessage(const std::string& _text, engine::Colour _color, std::function<void()> _endFunc = nullptr);
    /// With colour tags; for the game's own texts only, never for a name or a chat line.
    void showTaggedMessage(const std::string& text, engine::Colour colour);
    void ShowChangeValueMessage(const std::string& iconname, double mainValue, double subValue, bool isRefrash);

    void Init() override { m_bCantClosePopup = true; }
    void Release() override;
    /// It is never put on the popup stack.
    void ShowPopup() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    UISystemAlertMessage& nextRow(bool tagged);

    engine::Part<engine::Node> rows_;  ///< the oldest first
    engine::Part<UIChangeAlertMessage> m_UIChangeAlertMessage;
    float m_fShowTime = 1.5f;
};

/// Shows a refusal as a red floating message; a Korean literal is translated.
void refuse(const std::string& text);
/// The same in blue, for something that succeeded.
void tell(const std::string& text);
