/*
 * Plays full-screen fades, with an optional icon and captions. The flash methods build a Fade and
 * pass it to begin, which keeps the running one in fading_, so a new fade replaces the old one.
 * Methods that return this can be chained, and the order matters: showing a text resets its colour
 * and size, and ShowFadeInOut hides the icon and texts if a fade is still running. The curtain has
 * its own image and handle and takes no part in this.
 */
#include "ui/shared/ui_effect_popup.h"

#include "core/game_manager.h"
#include "core/popups.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/shared/enhance_result_panel.h"

using namespace engine;

COMPONENT(UIEffectPopup);

void UIEffectPopup::parts(Binder& b) {
    b("FadeInOutPanel", m_FadeInOutPanelImage);
    b("Curtain", curtainImage_);
    b("IconImage", m_IconImage);
    b("IconImage/IconText", m_IconText);
    b("ExplainText", m_ExplainText);
    b("EnhanceResultPanel", m_EnhanceResultPanel);
    // Taken by position rather than by type, so the result panel has to stay the first component
    // on its node.
    m_MainQuestResultPanel = node().find("MainQuestResultPanel")->components().front().get();
}

void UIEffectPopup::ShowPopup() {
    prepare();
    node().show();
}

UIEffectPopup* UIEffectPopup::begin(const Fade& fade) {
    ShowPopup();
    fading_.stop();
    // A fade without length is over at once, and its end may have begun the next one.
    const int mine = ++fades_;
    Running running = fade.play(*this, *m_FadeInOutPanelImage);
    // Say a fade gets number 1 and ends inside play, and its callback starts another: the inner
    // begin raises fades_ to 2 and stores its own run. Back here 1 is not 2, so the finished run
    // is stopped and fading_ keeps the new one.
    if (mine == fades_) fading_ = running;
    else running.stop();
    return this;
}

void UIEffectPopup::ShowCurtain(const Fade& fade) {
    ShowPopup();
    curtain_.stop();
    curtain_ = fade.play(*this, *curtainImage_);
}

UIEffectPopup* UIEffectPopup::ShowFadeOut(float fadeOutDelay, float fadeOutTime, Colour color, Action fadeOutComplete) {
    // The -1 fills the place of the fade-in, which isn't wanted here; ShowFadeIn puts it in the
    // place of the fade-out.
    return begin({color, fadeOutDelay, fadeOutTime, 0, -1, std::move(fadeOutComplete)});
}
UIEffectPopup* UIEffectPopup::ShowFadeIn(float fadeInDelay, float fadeInTime, Colour color, Action fadeInComplete) {
    return begin({color, fadeInDelay, -1, 0, fadeInTime, nullptr, std::move(fadeInComplete)});
}
UIEffectPopup* UIEffectPopup::ShowFadeInOut(float fadeOutTime, float fadeInTime, Colour color, Action fadeOutComplete,
                                            Action fadeInComplete) {
    if (fading_) Release();
    return begin({color, 0, fadeOutTime, 0, fadeInTime, std::move(fadeOutComplete), std::move(fadeInComplete)});
}
UIEffectPopup* UIEffectPopup::ShowFadeInOut(float fadeOutTime, float fadeInTime, float fadeInOutStartDelayTime,
                                            Action fadeInComplete) {
    if (fading_) Release();
    return begin({{}, fadeInOutStartDelayTime, fadeOutTime, 0, fadeInTime, nullptr, std::move(fadeInComplete)});
}

UIEffectPopup* UIEffectPopup::ShowIconImage(const Sprite* sprite) {
    ShowPopup();
    m_IconImage->setSprite(sprite);
    m_IconImage->node().show();
    return this;
}
UIEffectPopup* UIEffectPopup::ShowIconImage(E_RESOURCE_TYPE resourceType, const std::string& iconName) {
    return ShowIconImage(game().ResourcesManager()->GetSprite(resourceType, iconName));
}
UIEffectPopup* UIEffectPopup::SetIconImageSize(Vec2 size) {
    m_IconImage->node().setSize(size);
    return this;
}

static void write(Text& text, const std::string& words, int size) {
    text.node().show();
    // A reused text would keep the last caller's colour. A different colour therefore has to be
    // set after this call.
    text.colour = {};
    text.setSize(float(size));
    text.setText(words);
}
UIEffectPopup* UIEffectPopup::ShowIconText(const std::string& strValue, int fontSize) {
    // The text is a child of the icon image, so it can only be seen while ShowIconImage has its
    // parent shown.
    write(*m_IconText, strValue, fontSize);
    return this;
}
UIEffectPopup* UIEffectPopup::ShowExplainText(const std::string& strValue, int fontSize) {
    write(*m_ExplainText, strValue, fontSize);
    return this;
}

UIEffectPopup* UIEffectPopup::SetFontSize(int fontSize) {
    m_IconText->setSize(float(fontSize));
    return this;
}
UIEffectPopup* UIEffectPopup::SetFontColor(Colour color) {
    m_IconText->colour = color;
    return this;
}
UIEffectPopup* UIEffectPopup::SetExplainTextFontSize(int fontSize) {
    m_ExplainText->setSize(float(fontSize));
    return this;
}
UIEffectPopup* UIEffectPopup::SetExplainTextFontColor(Colour color) {
    m_ExplainText->colour = color;
    return this;
}
UIEffectPopup* UIEffectPopup::SetFadeInOutColor(Colour color) {
    // Keeps the alpha of the moment, so a fade that has reached 0.5 doesn't jump.
    m_FadeInOutPanelImage->colour = color.withAlpha(m_FadeInOutPanelImage->colour.a);
    return this;
}

void UIEffectPopup::ReleaseFadeInOut() {
    fading_.stop();
    m_FadeInOutPanelImage->node().hide();
}

// Doesn't touch curtain_, so clearing a flash leaves a change of mode or scene running.
void UIEffectPopup::Release() {
    ReleaseFadeInOut();
    for (Node* piece : {&m_IconImage->node(), &m_IconText->node(), &m_ExplainText->node()}) piece->hide();
}
