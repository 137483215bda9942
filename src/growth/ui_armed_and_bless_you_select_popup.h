#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class Countdown;

/// Two choices make the hero: how she fights, and on whose side. Each can be changed once a day.
class UIArmedAndBlessYouSelectPopup : public UIPopupBase {
  public:
    /// In the opening a choice has to be made, and none is refused.
    void ShowArmedPopup(bool bIsOpening) { show(Style, bIsOpening); }
    void ShowBlessYouPopup(bool bIsOpening) { show(Camp, bIsOpening); }
    engine::OneShot<> OnClickSelect;  ///< when a choice was made

    void Init() override;
    void Setup() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    enum Page { Style, Camp };
    void show(Page page, bool opening);
    int64_t& nextChange() const;
    int current() const;
    void OnClickOkButton();
    void select();

    engine::Part<engine::Node> m_Cards;
    engine::Part<engine::Text> m_TitleText;
    engine::Part<Countdown> m_ResetRemainTime;
    engine::Part<engine::Button> m_OkButton, m_BackButton;
    Page page_ = Style;
    int shown_ = 0;  ///< the value that is looked at
    bool m_bIsOpeing = false;
};
