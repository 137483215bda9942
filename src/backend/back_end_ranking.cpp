/*
 * Keeps the list of rankings, pushes the player's scores to them and reads places back.
 * SetupALLRank starts a chain: GetRankTableList fills BackEndRankList, SetupMyALLRanks sends the
 * scores, and each accepted score leads to GetMyRank, which refreshes BackEndMyRankDetailList and
 * raises OnGetMyRankSuccess. The list of rankings has to arrive first, because titles, tables and
 * uuids are matched through it.
 */
#include "backend/back_end_ranking.h"

#include "backend/back_end_manager.h"
#include "backend/records.h"

namespace {

// The count stands once in the reply itself, beside the rows, so it needs a record of its own.
struct Total {
    int totalCount = 0;
    FIELDS(totalCount)
};

// Gives the first match or null. The pointer leads into the vector, so it must not be kept across
// a change of that list.
template <class Row> const Row* findIn(const std::vector<Row>& rows, std::string Row::*key, const std::string& value) {
    const auto found = std::ranges::find(rows, value, key);
    return found == rows.end() ? nullptr : &*found;
}

}  // namespace

const BackEndRankListData* BackEndRanking::GetRankTableData(const std::string& title) const {
    return findIn(BackEndRankList, &BackEndRankListData::title, title);
}

const BackEndRankDetailData* BackEndRanking::GetMyBackEndRankDetailData(const std::string& title) const {
    return findIn(BackEndMyRankDetailList, &BackEndRankDetailData::title, title);
}

// --- scores ---

void BackEndRanking::SetupALLRank(std::vector<engine::Part<BackEndData>> saveTables) {
    // Stored before the request, because the scores are read from these tables only when the list
    // of rankings has arrived.
    saveTables_ = std::move(saveTables);
    GetRankTableList({this, [this] { SetupMyALLRanks(); }});
}

void BackEndRanking::GetRankTableList(Then<> success) {
    // Emptied at once, so lookups by title give null until the reply comes, and go on doing so if
    // the request fails.
    BackEndRankList.clear();
    request(operations::GetRankTableList, {}, [this, success](const service::Reply& reply) {
        BackEndRankList = cellRecords<BackEndRankListData>(reply);
        for (const BackEndRankListData& ranking : BackEndRankList) {
            // Stores the new start and yields the previous one. A title seen for the first time
            // yields an empty string and raises nothing; a start that goes from A to B raises
            // periodEnded once, and the next fetch with B is silent.
            const std::string before = std::exchange(periodStarts_[ranking.title], ranking.rankStartDateAndTime);
            if (!before.empty() && before != ranking.rankStartDateAndTime) periodEnded(ranking.title);
        }
        success();
    });
}

void BackEndRanking::SetupMyALLRanks() {
    for (const BackEndRankListData& ranking : BackEndRankList) UpdateUserScore(ranking.title);
}

void BackEndRanking::UpdateUserScore(const std::string& title) {
    const BackEndRankListData* ranking = GetRankTableData(title);
    for (const BackEndData* table : saveTables_)
        if (ranking && table && table->tableName == ranking->table)
            UpdateUserScore(ranking->uuid, table->tableName, table->inDate, table->GetParam());
}

void BackEndRanking::UpdateUserScore(const std::string& uuid, const std::string& tableName, const std::string& rowId,
                                     const std::string& columns, Failed notInitialized) {
    // notInitialized covers this case alone; a request that the service refuses does not reach it.
    if (!hub().Initialized()) return notInitialized("초기화 되지 않음");
    request(operations::UpdateUserScore,
            {{"uuid", uuid}, {"table", tableName}, {"row", rowId}, {"columns", service::toCells(columns)}},
            [this, uuid](auto&) { GetMyRank(uuid); });
}

// --- ranks ---

BackEndRanking::Rows BackEndRanking::rowsOf(const service::Reply& reply, const std::string& uuid) const {
    const BackEndRankListData* ranking = findIn(BackEndRankList, &BackEndRankListData::uuid, uuid);
    Rows rows = cellRecords<BackEndRankDetailData>(reply);
    for (BackEndRankDetailData& row : rows) {
        // FIELDS of the row leaves out title, table and totalCount, so they are filled in here. If
        // the uuid is not in BackEndRankList, title and table stay empty.
        row.totalCount = recordOf<Total>(reply.json).totalCount;
        if (ranking) row.title = ranking->title, row.table = ranking->table;
    }
    return rows;
}

void BackEndRanking::GetRankList(const std::string& uuid, int limit, int offset, Then<const Rows&> success,
                                 Failed failed) {
    CurrentBackEndRankDetailList.clear();
    request(
        operations::GetRankList, {{"uuid", uuid}, {"limit", std::to_string(limit)}, {"offset", std::to_string(offset)}},
        [this, uuid, success](const service::Reply& reply) {
            CurrentBackEndRankDetailList = rowsOf(reply, uuid);
            // The callback gets a copy, so it may start another GetRankList, which clears the
            // member, without losing the rows it is reading.
            success(Rows(CurrentBackEndRankDetailList));
        },
        failed);
}

void BackEndRanking::GetMyRank(const std::string& uuid, Then<> success, Failed failed) {
    request(
        operations::GetMyRank, {{"uuid", uuid}},
        [this, uuid, success](const service::Reply& reply) {
            // Only the first row is kept, in place of the older one with the same title. A reply
            // without rows leaves the old place standing, yet success and the event still follow.
            if (const Rows rows = rowsOf(reply, uuid); !rows.empty()) {
                std::erase_if(BackEndMyRankDetailList, [&](auto& old) { return old.title == rows[0].title; });
                BackEndMyRankDetailList.push_back(rows[0]);
            }
            success();
            OnGetMyRankSuccess();
        },
        failed);
}

void BackEndRanking::GetMyRank(const std::string& uuid, int gap) {
    request(operations::GetMyRank, {{"uuid", uuid}, {"gap", std::to_string(gap)}});
}

void BackEndRanking::GetUserRank(const std::string& uuid, const std::string& gamerInDate, int gap) {
    request(operations::GetUserRank, {{"uuid", uuid}, {"account", gamerInDate}, {"gap", std::to_string(gap)}});
}

void BackEndRanking::GetRankListByScore(const std::string& uuid, double score, int gap) {
    // std::to_string writes a double with six decimals, so 12.5 is sent as "12.500000".
    request(operations::GetRankListByScore,
            {{"uuid", uuid}, {"score", std::to_string(score)}, {"gap", std::to_string(gap)}});
}

void BackEndRanking::GetRankRewardList(const std::string& uuid) {
    request(operations::GetRankRewardList, {{"uuid", uuid}});
}
