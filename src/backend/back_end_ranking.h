#pragma once
#include "backend/back_end_data.h"
#include "backend/sub_client.h"
#include "engine/json/record.h"

/// A ranking as the service defines it: one column of one save table. Dates are read with `timeStampOf`.
struct BackEndRankListData {
    std::string rankType, rankStartDateAndTime, rankEndDateAndTime, date, uuid, order;
    bool isReset = false;
    std::string title, table, column, extraDataColumn, extraDataType;
    FIELDS(rankType, rankStartDateAndTime, rankEndDateAndTime, date, uuid, order, isReset, title, table, column,
           extraDataColumn, extraDataType)
};

/// One player's place in a ranking.
struct BackEndRankDetailData {
    std::string title, table;
    int totalCount = 0;
    std::string gamerInDate, nickname;
    float extraScore = 0, score = 0;
    int rank = 0, index = 0;
    FIELDS(gamerInDate, nickname, extraScore, score, rank, index)
};

/// Pushes the player's scores once the saved game is loaded, keeps her own places, and fetches the top of a ranking.
class BackEndRanking : public SubClient {
  public:
    using Rows = std::vector<BackEndRankDetailData>;
    using Failed = Then<const std::string&>;
    static constexpr const char *m_strMaxStageTitle = "maxStage", *m_straAventurerLevelTitle = "adventurerLevel",
                                *m_strBossRaidTitle = "bossRaid";

    std::vector<BackEndRankListData> BackEndRankList;
    Rows BackEndMyRankDetailList, CurrentBackEndRankDetailList;
    engine::Event<> OnGetMyRankSuccess;
    /// Raised with a ranking's title when it was reset since it was last fetched.
    engine::Event<const std::string&> periodEnded;

    const BackEndRankListData* GetRankTableData(const std::string& title) const;
    const BackEndRankDetailData* GetMyBackEndRankDetailData(const std::string& title) const;

    /// Fetches the rankings, then pushes the scores that these tables hold.
    void SetupALLRank(std::vector<engine::Part<BackEndData>> saveTables);
    void GetRankTableList(Then<> success = {});
    void SetupMyALLRanks();

    /// `columns`: the text of a plain JSON object. The own row is fetched afterwards.
    void UpdateUserScore(const std::string& uuid, const std::string& tableName, const std::string& rowId,
                         const std::string& columns, Failed notInitialized = {});
    void UpdateUserScore(const std::string& title);
    void UpdateUserScore_MaxStage() { UpdateUserScore(m_strMaxStageTitle); }
    void UpdateUserScore_BossRaid() { UpdateUserScore(m_strBossRaidTitle); }

    void GetRankList(const std::string& uuid, int limit, int offset, Then<const Rows&> success, Failed failed = {});
    void GetMyRank(const std::string& uuid, Then<> success = {}, Failed failed = {});

    // --- asked for, and only logged ---
    void GetMyRank(const std::string& uuid, int gap);
    void GetUserRank(const std::string& uuid, const std::string& gamerInDate, int gap = 0);
    void GetRankListByScore(const std::string& uuid, double score, int gap = 0);
    void GetRankRewardList(const std::string& uuid);

  private:
    Rows rowsOf(const service::Reply& reply, const std::string& uuid) const;
    std::vector<engine::Part<BackEndData>> saveTables_;
    std::map<std::string, std::string> periodStarts_;  ///< by title, as last fetched
};
