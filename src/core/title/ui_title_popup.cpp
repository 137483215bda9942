/*
 * Takes the player from the title animation to the next scene. Setup connects to the backend, the
 * version check leads to a token login or the login panel, and each of these paths ends in
 * LoadAllData. That starts a routine which fills the progress bar while the tables and the saved
 * game load, and then shows the touch panel. A touch there picks the scene to load. An outdated
 * version or a failed load stops this chain.
 */
#include "core/title/ui_title_popup.h"

#include "backend/back_end_authentication.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/saved_game.h"
#include "core/sound_manager.h"
#include "core/title/title_login_panel.h"
#include "core/ui_loading_popup.h"
#include "engine/base/curve.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(UITitlePopup);

void UITitlePopup::parts(Binder& b) {
    b("InnerPanel/CharacterPanel", m_CharacterPanelTR);
    b("InnerPanel/TitlePanel", m_TitlePanelTR);
    b("InnerPanel/LoadingPanel", m_LoadingPanelTR);
    b("InnerPanel/BottomPanel/Gauge", m_LoadingGagueTR);
    b("InnerPanel/BottomPanel/Gauge/FrontImage", m_LoadingGagueImage);
    b("InnerPanel/BottomPanel/Explain/Text", m_LoadingExplainText);
    b("InnerPanel/VersionText", m_VersionText);
    b("Content/TitleLoginPanel", m_TitleLoginPanel);
    b("TouchPanel", m_TouchPanelTR);
    b("TouchPanel", m_TouchBtn);
}

void UITitlePopup::onCreated() {
    m_LoadingGagueImage->amount = 0;
    m_LoadingExplainText->setText("");
    m_TitleLoginPanel->node().hide();
    // The button sits on the touch panel, which stays hidden until loading is done, so this cannot
    // start the game early.
    m_TouchBtn->clicked.add(this, [this] { OnClickTouchButton(); });
}

void UITitlePopup::Setup() {
    for (auto* panel : {&m_LoadingPanelTR, &m_LoadingGagueTR, &m_TouchPanelTR}) (*panel)->hide();
    RaiseCurtain();
    m_VersionText->setText(std::string("v.") + GameManager::version);
    game().SoundManager()->PlayBGMSound("QOV_BGM_Start", true);
    // Without server data there is no version check and no login; loading starts at once.
    if (!game().IsBackEndServerData()) return LoadAllData();
    BackEndInitialize& service = *game().BackEndManager()->BackEndInit;
    // Subscribed before the connection starts, so that the version answer finds its listener.
    service.OnVersionCheck.add(this, [this](bool latest, const std::string&) { OnCheckVersion(latest); });
    service.BackendServerInitialize({}, {this, [this] { OnBackendInitializeFailed(); }});
}

/// The backend then replaces the text where it knows the reason.
void UITitlePopup::OnBackendInitializeFailed() { game().refuseToRun("게임 서버와 연결 할 수 없습니다."); }

void UITitlePopup::RaiseCurtain() {
    Node &hero = *m_CharacterPanelTR, &title = *m_TitlePanelTR;
    // The resting positions are read before the animation moves anything, and the lambda keeps
    // copies of them. The nodes are captured by reference because they are what it changes.
    const Vec2 heroHome = hero.position(), titleHome = title.position();
    Timeline()
        .ramp(0.9f,
              [=, &hero, &title](float t) {
                  // The opacity runs at double speed: 0.5 at t = 0.25 and full at t = 0.5, while
                  // the movement goes on to the end.
                  hero.opacity = title.opacity = clamp01(t * 2);
                  // The offset from home shrinks as the eased time grows, so the hero slides in
                  // along x and the title along y.
                  hero.setPosition(heroHome + Vec2{-160, 0} * (1 - soft(t)));
                  title.setPosition(titleHome + Vec2{0, 90} * (1 - soft(t)));
              })
        .play(*this);
}

void UITitlePopup::OnCheckVersion(bool latestVersion) {
    if (latestVersion) {
        // A valid token only needs the account read again; otherwise the login panel asks, and its
        // success callback goes on to the same loading step.
        auto readAccount = [this] { m_TitleLoginPanel->ReadAccount([this] { LoadAllData(); }); };
        auto askWho = [this] { m_TitleLoginPanel->ShowPanel([this] { LoadAllData(); }); };
        return game().BackEndManager()->BackEndAuth->BackendTokenLogin({this, readAccount}, {this, askWho});
    }
    InputManager::Instance()->m_bTouchLock.hold(this, true);
    // The refusal text is stored on the game first and the notice is built from it, so both say
    // the same.
    game().refusal = "최신 버전으로 업데이트가 필요합니다.";
    Popups::Notice notice{game().refusal};
    notice.ok = {"name_app_update", [] { game().ApplicationUpdate(); }};
    notice.canCancel = true;
    notice.cancel = {"name_exit_game", [] { game().Quit(); }};
    popups().showNotice(notice);
}

// --- loading ---

void UITitlePopup::LoadAllData() {
    m_LoadingGagueTR->show();
    m_LoadingExplainText->setText(nameOf("name_loading"));
    run(IELoadData());
}

Routine UITitlePopup::IELoadData() {
    co_await seconds(1);
    // The tables fill the first half of the bar and the saved game the second, strictly one after
    // the other.
    co_await Load(game().Tables(), 0);
    // In developer mode nothing is loaded, and so nothing is ever saved.
    if (game().m_UserDataType != eUserDataType::eNone) co_await Load(game().SavedGame(), 0.5f);
    m_LoadingGagueTR->hide();
    ShowTouchPanel();
}

Routine UITitlePopup::Load(Loads* what, float from) {
    // Something already loaded is not started again. With a null pointer nothing is waited for,
    // and the bar goes straight to the end of this half.
    if (what && !what->isLoaded()) what->startLoading();
    while (what && !what->isLoaded()) {
        if (!what->loadingError.empty()) {
            game().refuseToRun(notificationOf("notice_load_failed"));
            // This condition never holds, so the routine stays here after a failure. Returning
            // instead would let IELoadData go on and show the touch panel.
            co_await until([] { return false; });
        }
        // The total can still be 0, which would divide by zero. With 3 of 4 loaded in the second
        // half the bar stands at 0.5 + 0.5 * 3 / 4 = 0.875.
        if (what->m_maxLoadingCount > 0)
            m_LoadingGagueImage->amount = from + 0.5f * float(what->m_curLoadingCount) / float(what->m_maxLoadingCount);
        co_await nextFrame();
    }
    m_LoadingGagueImage->amount = from + 0.5f;
}

// --- on into the game ---

void UITitlePopup::ShowTouchPanel() {
    m_LoadingExplainText->setText("");
    m_TouchPanelTR->show();
}

void UITitlePopup::OnStartLoadScene() {
    m_IngLoading = true;
    m_TouchPanelTR->hide();
    m_LoadingPanelTR->hide();
}

void UITitlePopup::OnClickTouchButton() {
    OnStartLoadScene();
    const SavedGame* saved = game().SavedGame();
    // Without a saved game, or with one that has not shown the opening yet, the opening scene
    // comes first.
    UILoadingPopup::LoadScene(saved && saved->hasShownOpening() ? game().m_InGameSceneName : "OpeningScene");
}
