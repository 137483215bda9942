/*
 * Stands between the sub-clients and the one service client. `Init` fills the handles to the
 * sub-clients, which sit together on a child node. Their calls arrive in `send`, which passes each
 * on at once or, inside `Together`, collects them into one batch. Replies are delivered by
 * polling, each frame or in the loop of `AwaitReplies`. `TellFailure` chooses the player's notice
 * by the operation's kind of failure and the error.
 */
#include "backend/back_end_manager.h"

#include <chrono>
#include <thread>

#include "backend/back_end_authentication.h"
#include "backend/back_end_chat.h"
#include "backend/back_end_coupon.h"
#include "backend/back_end_federation_auth.h"
#include "backend/back_end_game_infomation.h"
#include "backend/back_end_game_log.h"
#include "backend/back_end_game_user_country.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_nick_name.h"
#include "backend/back_end_operation_management.h"
#include "backend/back_end_out.h"
#include "backend/back_end_ranking.h"
#include "backend/back_end_social.h"
#include "backend/back_end_user_infomation.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

COMPONENT(BackEndManager);

void BackEndManager::Connect(std::unique_ptr<service::Client> service, Surroundings surroundings) {
    service_ = std::move(service);
    surroundings_ = std::move(surroundings);
}

void BackEndManager::Init() {
    // Sets the flag while testing it, so a second call does nothing.
    if (std::exchange(m_bInitalized, true)) return;
    engine::Node& parts = node().children().empty() ? node().addChild("Clients") : *node().children().front();
    BackEndInit = &parts.need<BackEndInitialize>();
    BackEndAuth = &parts.need<BackEndAuthentication>();
    BackEndFederation = &parts.need<BackEndFederationAuth>();
    BackEndGameInfo = &parts.need<BackEndGameInfomation>();
    BackEndUserInfo = &parts.need<BackEndUserInfomation>();
    BackEndNickName = &parts.need<::BackEndNickName>();
    BackEndSocial = &parts.need<::BackEndSocial>();
    BackEndRank = &parts.need<BackEndRanking>();
    BackEndOut = &parts.need<::BackEndOut>();
    BackEndGameUserCountry = &parts.need<::BackEndGameUserCountry>();
    BackEndCoupon = &parts.need<::BackEndCoupon>();
    BackEndOperationManagement = &parts.need<::BackEndOperationManagement>();
    BackEndChat = &parts.need<::BackEndChat>();
    BackEndGameLog = &parts.need<::BackEndGameLog>();
    // These two come last, when all the handles above are filled.
    BackEndChat->Init();
    BackEndSocial->Init();
}

void BackEndManager::onFrame() {
    if (Initialized()) service_->poll();
}

bool BackEndManager::AwaitReplies(float seconds) {
    using Time = std::chrono::steady_clock;
    // Counted in whole milliseconds, so 0.5 becomes 500. The steady clock is not moved by changes
    // to the system time.
    const auto end = Time::now() + std::chrono::milliseconds(int64_t(seconds * 1000));
    // Asked anew in each round, because a callback run by `poll` may send another request, which
    // is then awaited too.
    while (Initialized() && service_->isWaiting() && Time::now() < end) {
        service_->poll();
        if (service_->isWaiting()) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    // A service that is not initialized has nothing outstanding, which counts as complete.
    if (!Initialized() || !service_->isWaiting()) return true;
    engine::log("The service has not answered everything.");
    return false;
}

void BackEndManager::send(service::Call call) {
    if (together_) return together_->push_back(std::move(call));
    std::vector<service::Call> alone;
    alone.push_back(std::move(call));
    service_->send(std::move(alone));
}

void BackEndManager::Together(const std::function<void()>& requests) {
    // A nested call joins the outer unit, and its requests go out with that one's batch.
    if (together_) return requests();
    std::vector<service::Call> calls;
    {
        // Clears the pointer even if `requests` throws; otherwise it would go on pointing at a
        // local vector that no longer exists.
        std::unique_ptr<BackEndManager, void (*)(BackEndManager*)> end(this,
                                                                       [](auto* hub) { hub->together_ = nullptr; });
        together_ = &calls;
        requests();
    }
    if (!calls.empty()) service_->send(std::move(calls));
}

void BackEndManager::TellFailure(const Operation& operation, const std::string& error) {
    const bool needsAccount = operation.failure == Tell::TakenOver || operation.failure == Tell::Quit;
    // Tested before the other kinds, since a `Quit` operation can meet this error too. An
    // operation marked `TakenOver` shows nothing for other errors, as no branch below fits it.
    if (needsAccount && error == takenOver) {
        engine::log("Token Err : 다른 기기에서 접속한 경우");
        m_bTokenErr = true;
        surroundings_.notice(surroundings_.notification("notice_token_error_another_device_login"), NoticeEnd::Quit);
    } else if (operation.failure == Tell::Message) {
        surroundings_.notice(std::string(operation.wordsFor(error)), NoticeEnd::Close);
    } else if (operation.failure == Tell::Quit) {
        std::string_view words = operation.wordsFor(error);
        // When the words are merely the error itself, the player gets the general text for a
        // failed connection instead.
        if (words == error) words = operations::BackEndInit.wordsFor("backEndConnectFail");
        surroundings_.notice(std::string(words), NoticeEnd::ExitGame);
    }
}
