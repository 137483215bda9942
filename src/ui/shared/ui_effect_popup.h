#pragma once
#include "core/resources_manager.h"
#include "ui/stack/popup_place.h"
#include "ui/widgets/fade.h"

namespace engine {
class Text;
}
class EnhanceResultPanel;
class MainQuestResultPanel;

/// The full-screen flash and fade, with an optional icon and caption. The results of upgrades and quests are shown on
/// it, above the flash.
class UIEffectPopup : public UIPopupBase {
  public:
    using Action = std::function<void()>;

    engine::Part<EnhanceResultPanel> m_EnhanceResultPanel;
    PopupPlace<MainQuestResultPanel> m_MainQuestResultPanel;

    /// The screen is covered, and stays so until it fades in.
    UIEffectPopup* ShowFadeOut(float fadeOutDelay, float fadeOutTime, engine::Colour color,
                               Action fadeOutComplete = nullptr);
    UIEffectPopup* ShowFadeIn(float fadeInDelay, float fadeInTime, engine::Colour color,
                              Action fadeInComplete = nullptr);
    UIEffectPopup* ShowFadeInOut(float fadeOutTime, float fadeInTime, engine::Colour color,
                                 Action fadeOutComplete = nullptr, Action fadeInComplete = nullptr);
    /// White.
    UIEffectPopup* ShowFadeInOut(float fadeOutTime, float fadeInTime, float fadeInOutStartDelayTime,
                                 Action fadeInComplete = nullptr);

    UIEffectPopup* ShowIconImage(const engine::Sprite* sprite);
    UIEffectPopup* ShowIconImage(E_RESOURCE_TYPE resourceType, const std::string& iconName);
    UIEffectPopup* SetIconImageSize(engine::Vec2 size);
    UIEffectPopup* ShowIconText(const std::string& strValue, int fontSize);
    UIEffectPopup* ShowExplainText(const std::string& strValue, int fontSize);
    /// Of the icon's text, and of the explanation.
    UIEffectPopup* SetFontSize(int fontSize);
    UIEffectPopup* SetFontColor(engine::Colour color);
    UIEffectPopup* SetExplainTextFontSize(int fontSize);
    UIEffectPopup* SetExplainTextFontColor(engine::Colour color);
    /// Only until the next fade, which brings its own colour.
    UIEffectPopup* SetFadeInOutColor(engine::Colour color);

    /// The fade between two modes or scenes. It has its own cover, so that no flash can drop its callbacks.
    void ShowCurtain(const Fade& fade);

    /// A callback may be waiting for the end of the fade; a flash that is only decoration should ask first.
    bool isFading() const { return fading_ || curtain_; }
    void ReleaseFadeInOut();
    void Init() override { m_bCantClosePopup = true; }
    void Release() override;
    void ShowPopup() override;
    void onDisabled() override { Release(); }
    void parts(engine::Binder& b) override;

  private:
    UIEffectPopup* begin(const Fade& fade);
    engine::Part<engine::Image> m_FadeInOutPanelImage, m_IconImage, curtainImage_;
    engine::Part<engine::Text> m_IconText, m_ExplainText;
    engine::Running fading_, curtain_;
    int fades_ = 0;
};
