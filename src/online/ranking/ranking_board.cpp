/*
 * Loads a ranking in up to three rounds of requests, each started by the last reply of the one
 * before. The Load object carries the rankers, the number of open reads and the step to run when
 * that number is back at zero. Account and character reads count as answered whether they succeed
 * or fail, so one bad read leaves a gap and does not stop the board. Replacing or resetting load_
 * cancels what is pending.
 */
#include "online/ranking/ranking_board.h"

#include "backend/back_end_game_infomation.h"
#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "online/fetched_list.h"
#include "online/ranking/ui_rank_bar_card.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"

COMPONENT(RankingBoard);

static constexpr int topCount = 10;

// The kind of character decides which save table to read. A null character fails each cast and
// gives null, and then no table is requested.
static std::shared_ptr<SavedTable> emptyTableOf(int characterId) {
    const CharacterData* character = game().DataManager()->GetCharacterData(characterId);
    if (dynamic_cast<const PlayerData*>(character)) return std::make_shared<UserCharacterData>();
    if (dynamic_cast<const FairyData*>(character)) return std::make_shared<UserFairyData>();
    if (dynamic_cast<const PartyData*>(character)) return std::make_shared<UserPartyData>();
    return nullptr;
}

void RankingBoard::parts(engine::Binder& b) {
    b("", panel_);
    b("List/Content", bars_);
}

void RankingBoard::showNotice(const std::string& text) {
    // Drops the pending callbacks too, so a late reply cannot replace this notice.
    load_.reset();
    panel_->showNotice(text);
}

bool RankingBoard::load(const std::string& title, size_t characters, Then<const std::vector<Ranker>&> done) {
    // Ends the previous load and leaves its text standing if the checks below return early.
    showNotice(unavailableText);
    BackEndManager& hub = *game().BackEndManager();
    const BackEndRankListData* ranking = hub.BackEndRank->GetRankTableData(title);
    if (!hub.Initialized() || !ranking) return false;

    panel_->showLoading(loadingText);
    load_ = std::make_unique<Load>();
    load_->characters = characters;
    load_->done = done;
    // Writes to the panel directly, since the board's own showNotice would destroy the Load that
    // owns this callback while it runs.
    auto failed = [this, done](const std::string& error) {
        panel_->showNotice(unavailableText, error);
        done({});
    };
    auto listed = [this, failed](const BackEndRanking::Rows& rows) {
        rows.empty() && emptyIsFailure ? failed("") : readAccounts(rows);
    };
    hub.BackEndRank->GetRankList(ranking->uuid, topCount, 0, {load_.get(), listed}, {load_.get(), failed});
    return true;
}

// `to` is set only when a row arrives, so it stays null after a failed or empty read. It refers
// into load_->rankers, which must not grow or shrink while reads are open.
template <class Table>
void RankingBoard::read(Ranker& ranker, std::shared_ptr<Table> table, std::shared_ptr<Table>& to) {
    load_->open++;
    auto keep = [this, table, &to](const BackEndGameInfomation::Rows& rows) {
        if (!rows.empty()) BackEndGameInfomation::CovertJsonToUserInfoData(*rows.front(), (to = table).get());
        countReply();
    };
    game().BackEndManager()->BackEndGameInfo->GetData(table->tableName, ranker.row.gamerInDate, {load_.get(), keep},
                                                      {load_.get(), [this](auto&) { countReply(); }});
}

void RankingBoard::countReply() {
    // Ten accounts set the count to 10, and the tenth reply runs the next step. So `next` has to
    // be set before the reads are sent.
    if (--load_->open == 0) (this->*load_->next)();
}

void RankingBoard::readAccounts(const BackEndRanking::Rows& rows) {
    // All rankers are added before the first read, because read keeps references to them.
    for (const BackEndRankDetailData& row : rows) load_->rankers.push_back({row});
    load_->next = &RankingBoard::readCharacters;
    for (Ranker& ranker : load_->rankers) read(ranker, std::make_shared<UserInfoData>(), ranker.account);
    // Without rows no reply will come to run the next step.
    if (!load_->open) finish();
}

void RankingBoard::readCharacters() {
    load_->next = &RankingBoard::finish;
    for (size_t i = 0; i < std::min(load_->characters, load_->rankers.size()); i++) {
        Ranker& ranker = load_->rankers[i];
        // A ranker without an account, or with an unknown character, is skipped and keeps null
        // looks.
        if (auto table = ranker.account ? emptyTableOf(ranker.account->representativeCharacterID) : nullptr)
            read(ranker, table, ranker.looks);
    }
    if (!load_->open) finish();
}

void RankingBoard::finish() {
    std::vector<Ranker>& rankers = load_->rankers;
    // If not one account could be read, the board counts as empty, and `done` gets an empty list.
    if (std::ranges::none_of(rankers, [](const Ranker& ranker) { return ranker.account != nullptr; })) rankers.clear();
    if (rankers.empty()) panel_->showNotice("등록된 랭킹 정보가 없습니다.");
    else panel_->showList();
    fill<UIRankBarCard>(*bars_, rankers,
                        [](UIRankBarCard& bar, const Ranker& ranker) { bar.Setup(ranker.row, ranker.account.get()); });
    load_->done(rankers);
}
