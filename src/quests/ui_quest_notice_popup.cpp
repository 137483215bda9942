/*
 * Shows a banner with a quest's name that unfolds, bursts particles, waits and then hides itself.
 * The popup activates its own node, places the card and hands it the name without a callback. The
 * card holds one running animation and one end callback, so a later call replaces both.
 */
#include "quests/ui_quest_notice_popup.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

COMPONENT(UINewQuestNoticeCard);
COMPONENT(UIQuestNoticePopup);

void UINewQuestNoticeCard::parts(Binder& b) {
    b("FramePanel", m_FramePanel);
    b("FramePanel/QuestNameText", m_MainQuestNameText);
    b("LightParticle", m_LightParticle);
}
void UINewQuestNoticeCard::settings(Settings& s) {
    s("unfold", unfold_.curve);
    s("time", unfold_.way);
    s("for", unfold_.hold);
}

void UINewQuestNoticeCard::ShowNewMainQuestNotice(const std::string& strText, std::function<void()> endFunc) {
    node().show();
    m_MainQuestNameText->setText(strText);
    OnEndFunc = std::move(endFunc);
    auto end = [this] {
        OnEndFunc();
        node().hide();
    };
    // Ends an animation still running from an earlier notice, whose end step would otherwise hide
    // the banner while the new name is up.
    showing_.stop();
    showing_ = unfold_.of(*m_FramePanel, [this] { m_LightParticle->burst(24); }).wait(1).call(end).play(*this);
}

void UINewQuestNoticeCard::HideNewMainQuestNotice() {
    // Comes before hiding, so the end callback is dropped here and not called.
    Release();
    node().hide();
}

void UINewQuestNoticeCard::Release() {
    OnEndFunc.clear();
    showing_.stop();
}

void UIQuestNoticePopup::parts(Binder& b) { b("Content/UINewQuestNoticeCard", m_NewQuestNoticeCard); }

void UIQuestNoticePopup::ShowPopup() {
    prepare();
    node().show();
}
void UIQuestNoticePopup::ShowNewQuestNoticeCard(const std::string& name) {
    ShowPopup();
    // Above an open popup it moves up a lane, off the popup's title.
    constexpr float lane = 80;
    // With an empty callback list the card sits at height 0, with one entry or more at 80.
    m_NewQuestNoticeCard->node().setPosition({0, game().UIManager()->m_UICallBackFuncList.empty() ? 0 : lane});
    m_NewQuestNoticeCard->ShowNewMainQuestNotice(name, nullptr);
}
void UIQuestNoticePopup::HideNewQuestNoticeCard() { m_NewQuestNoticeCard->HideNewMainQuestNotice(); }
