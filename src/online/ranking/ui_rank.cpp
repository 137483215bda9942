/*
 * Shows the player's stage and arena places. onStarted subscribes to the ranking's success signal
 * and then fills the texts once, so the places already known appear without waiting for a reply.
 */
#include "online/ranking/ui_rank.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_ranking.h"
#include "core/game_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"

COMPONENT(UIRank);

static BackEndRanking* rankings() { return game().BackEndManager()->BackEndRank; }

std::string placeText(int rank) { return rank > 0 ? UtilsClass::ConvertThousandUnit(rank) : "-"; }

void UIRank::parts(engine::Binder& b) {
    b("StageRank/RankText", m_StageRankText);
    b("ArenaRank/RankText", m_ArenaRankText);
}

void UIRank::onStarted() {
    rankings()->OnGetMyRankSuccess.add(this, [this] { CallBackRankUpdate(); });
    Setup();
}

void UIRank::Setup() {
    UserInfoData& account = game().UserManager()->m_UserInfoData;
    // Without a fetched row the account keeps its earlier stage rank, which is then shown. The
    // arena rank is only read here.
    if (auto* mine = rankings()->GetMyBackEndRankDetailData(BackEndRanking::m_strMaxStageTitle))
        account.stageRank = mine->rank;
    m_StageRankText->setText(placeText(account.stageRank));
    m_ArenaRankText->setText(placeText(account.pvpRank));
}
