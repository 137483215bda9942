/*
 * Shows the boss raid's ranking in two tabs, the ranking board and the list of rewards by rank.
 * Setup stores whether the raid is open and selects the remembered tab; the tab's change handler
 * then has SetupRank show and fill the matching half. The reward cards are filled from the data
 * table and do not depend on the raid being open.
 */
#include "dungeons/raids/boss_raid_rank_panel.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "online/ranking/ranking_board.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/item_cards.h"

using namespace engine;

COMPONENT(BossRaidRankPanel);
COMPONENT(UIRankRewardCard);

void BossRaidRankPanel::parts(Binder& b) {
    b("Tabs", tabs_);
    b("Board", board_);
    b("RankRewards", rewards_);
    b("RankRewards/Content", rewardRows_);
}

void BossRaidRankPanel::onCreated() {
    for (Toggle* tab : tabs_->toggles())
        tab->changed.add(this, [this](bool on) {
            // The tab being switched off reports a change too; only the one switched on may redraw
            // the panel.
            if (!on) return;
            m_iRankTabIdx = tabs_->selected();
            SetupRank();
        });
}

void BossRaidRankPanel::Setup(bool isRaidOpen) {
    // Must be set before a tab is selected, since the redraw that follows reads it.
    isRaidOpen_ = isRaidOpen;
    node().show();
    selectTab(m_iRankTabIdx);
}

void BossRaidRankPanel::selectTab(int index) {
    // The cast turns a negative index into a huge one, so it is ignored like one past the last
    // tab.
    if (size_t(index) < tabs_->toggles().size()) tabs_->select(index);
}

void BossRaidRankPanel::SetupRank() {
    board_->node().show(m_iRankTabIdx == 0);
    rewards_->show(m_iRankTabIdx == 1);
    m_iRankTabIdx == 0 ? SetupRankingBoard() : SetupRankingReward();
}

void BossRaidRankPanel::SetupRankingBoard() {
    if (isRaidOpen_) board_->load(BackEndRanking::m_strBossRaidTitle);
    else board_->showNotice("던전이 오픈되지 않았습니다.");
}

void BossRaidRankPanel::SetupRankingReward() {
    fill<UIRankRewardCard>(*rewardRows_, game().DataManager()->serializableBossRaidRankRewardData.datas,
                           [](UIRankRewardCard& card, const BossRaidRankRewardData& band) { card.Setup(band); });
}

void UIRankRewardCard::parts(Binder& b) {
    b("RankText", rankText_);
    b("Items", items_);
}

void UIRankRewardCard::Setup(const BossRaidRankRewardData& data) {
    const std::string from = std::to_string(data.ranking_min), to = std::to_string(data.ranking_max);
    // A band of a single rank shows one number: 1 to 1 reads "1", 4 to 10 reads "4 ~ 10".
    rankText_->setText(from == to ? from : from + " ~ " + to);
    std::vector<DropItemData> rewards;
    // Ids and amounts are paired by position up to the shorter list, so three ids with two amounts
    // give at most two rewards. An id without item data is left out.
    for (size_t k = 0; k < std::min(data.ranking_reward_id.size(), data.ranking_reward_amount.size()); k++)
        if (const ItemDataBase* item = game().DataManager()->GetItemData(data.ranking_reward_id[k]))
            rewards.push_back({item, double(data.ranking_reward_amount[k])});
    showItems(*items_, rewards);
}
