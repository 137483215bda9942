#pragma once
#include "backend/back_end_ranking.h"
#include "engine/tree/node.h"

class FetchedList;
class SavedTable;
class UserInfoData;

/// A place on a board, with what could be read of its player's saved game.
struct Ranker {
    BackEndRankDetailData row;
    std::shared_ptr<UserInfoData> account;
    std::shared_ptr<SavedTable> looks;  ///< the table of the character that stands for the player
};

/// The ten best of a ranking, beside a `FetchedList`. Fetches the rows, then the accounts, then the tables of the first
/// few characters, and joins them by account id. A read that fails leaves its part empty.
class RankingBoard : public engine::Component {
  public:
    static constexpr const char *unavailableText = "랭킹을 불러올 수 없습니다.",
                                *loadingText = "랭킹을 불러오는 중입니다.";

    bool emptyIsFailure = false;  ///< for a ranking in which every player has a place

    /// False when there is no such ranking to ask for. Otherwise `done` is called, with nobody after a failure, unless
    /// the board is given something else to show before that.
    bool load(const std::string& title, size_t characters = 0, Then<const std::vector<Ranker>&> done = {});
    void showNotice(const std::string& text);

    void parts(engine::Binder& b) override;

  private:
    /// The owner of all continuations of one load, so that they end with it.
    struct Load : engine::Object {
        std::vector<Ranker> rankers;
        size_t characters = 0, open = 0;
        void (RankingBoard::*next)() = nullptr;  ///< once no reply is open
        Then<const std::vector<Ranker>&> done;
    };
    void readAccounts(const BackEndRanking::Rows& rows);
    void readCharacters();
    template <class Table> void read(Ranker& ranker, std::shared_ptr<Table> table, std::shared_ptr<Table>& to);
    void countReply();
    void finish();

    engine::Part<FetchedList> panel_;
    engine::Part<engine::Node> bars_;
    std::unique_ptr<Load> load_;
};
