#pragma once
#include "backend/back_end_ranking.h"
#include "engine/tree/node.h"

class FetchedList;
class SavedTable;
class UserInfoData;

/// An entry of a ranking, with what could be read of that player's saved game.
struct Ranker {
    BackEndRankDetailData row;
    std::shared_ptr<UserInfoData> account;
    std::shared_ptr<SavedTable> looks;  ///< the save table of the player's representative character
};

/// Loads the top ten of a ranking into the `FetchedList` on its node. It fetches the rows, then the accounts, then the
/// tables of the first few characters, and joins them by account id. A read that fails leaves its part empty.
class RankingBoard : public engine::Component {
  public:
    static constexpr const char *unavailableText = "랭킹을 불러올 수 없습니다.",
                                *loadingText = "랭킹을 불러오는 중입니다.";

    bool emptyIsFailure = false;  ///< for a ranking in which every player has a place

    /// False if there is no such ranking. Otherwise `done` is called (with an empty list after a failure), unless the
    /// board is given something else to show before that.
    bool load(const std::string& title, size_t characters = 0, Then<const std::vector<Ranker>&> done = {});
    void showNotice(const std::string& text);

    void parts(engine::Binder& b) override;

  private:
    /// Owns all callbacks of one load, so that they are cancelled with it.
    struct Load : engine::Object {
        std::vector<Ranker> rankers;
        size_t characters = 0, open = 0;
        void (RankingBoard::*next)() = nullptr;  ///< runs when no reply is pending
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
