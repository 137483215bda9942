#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class Countdown;
class RadarChart;
class UICharacterSpine;

/// The time stamp after which the camp, or the battle style, may change again.
int64_t nextJobChange(bool ofCamp);

/// The choice of the hero's battle style and camp. Each can be changed once a day.
class UIArmedAndBlessYouSelectPopup : public UIPopupBase {
  public:
    /// In the opening a choice has to be made, and none is refused.
    void ShowArmedPopup(bool bIsOpening) { show(Style, bIsOpening); }
    void ShowBlessYouPopup(bool bIsOpening) { show(Camp, bIsOpening); }
    /// Called when a choice is made. Closing without one drops the callbacks.
    engine::OneShot<> OnClickSelect;

    void Init() override;
    void Setup() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    enum Page { Style, Camp };
    void show(Page page, bool opening);
    void showCards();
    void showDetails(int value);
    void growRadar();
    int current() const;
    bool mayChange() const;
    void OnClickOkButton();
    void select();

    engine::Part<engine::Node> m_Cards, details_, innerButtons_, statPanel_, skillPanel_, skillIcons_, waiting_;
    engine::Part<engine::Text> m_TitleText, name_, explanation_, statNotice_;
    engine::Part<engine::Image> icon_, campBack_, nextIcon_;
    engine::Part<UICharacterSpine> figure_, illustration_;
    engine::Part<RadarChart> radar_;
    engine::Part<Countdown> m_ResetRemainTime;
    engine::Part<engine::Button> m_OkButton, m_BackButton, nextButton_;
    Page page_ = Style;
    int shown_ = 0;  ///< the value that is looked at
    bool m_bIsOpeing = false;
    engine::Running growing_;
};
