/*
 * Runs two independent requests for the stage ranking: the board with its podium, and the player's
 * own row. Setup starts both, and the refresh button simply runs Setup again. Each side drops its
 * older callbacks when it starts anew, the board through its own load and the player's row through
 * myRequest_.
 */
#include "online/ranking/ui_ranking_popup.h"

#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "online/fetched_list.h"
#include "online/ranking/ranking_board.h"
#include "online/ranking/ui_rank_bar_card.h"
#include "online/ranking/ui_ranker_character_card.h"
#include "save/user_manager.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIRankingPopup);

static constexpr const char* title = BackEndRanking::m_strMaxStageTitle;

void UIRankingPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("LeftPanel/CharacterPanel", m_RankerCharacterCards);
    b.each("LeftPanel/RankInformationPanel", m_RankerInformations);
    b("RightPanel/RankingBoard", board_);
    b("RightPanel/RefrashButton", m_RefrashButton);
    b("RightPanel/MyRankingBoard", myBoard_);
    b("RightPanel/MyRankingBoard/List", m_MyRankBarCard);
}

void UIRankingPopup::Init() {
    // In the scene the winner comes last, to be drawn in front.
    std::ranges::reverse(m_RankerCharacterCards);
    // Both lists are turned round together, because showPodium pairs card and plate by index.
    std::ranges::reverse(m_RankerInformations);
    // An empty answer then shows the "unavailable" notice instead of the one for a ranking without
    // entries.
    board_->emptyIsFailure = true;
    m_TopUI->backCloses(*this);
    m_RefrashButton->clicked.add(this, [this] { OnClickRefrashButton(); });
}

void UIRankingPopup::OnClickRefrashButton() {
    playSelectSound();
    Setup();
}

void UIRankingPopup::Setup() {
    SetupRank();
    SetupMyRank();
}

void UIRankingPopup::SetupRank() {
    // Clears the podium, so that the former winners do not stand there during the load.
    showPodium({});
    // `loaded` makes it usable again, also after a failed request, for which the board passes an
    // empty list.
    m_RefrashButton->setUsable(false);
    auto loaded = [this](const std::vector<Ranker>& rankers) {
        showPodium(rankers);
        m_RefrashButton->setUsable(true);
    };
    // Only as many characters are read as the podium has cards.
    board_->load(title, m_RankerCharacterCards.size(), {this, loaded});
}

void UIRankingPopup::showPodium(const std::vector<Ranker>& rankers) {
    for (size_t i = 0; i < m_RankerCharacterCards.size(); i++) {
        // A place without a ranker gets an empty one. With two rankers, index 2 has no account and
        // no looks: the id becomes 0, and the null table hides the card.
        const Ranker ranker = i < rankers.size() ? rankers[i] : Ranker{};
        const int characterId = ranker.account ? ranker.account->representativeCharacterID : 0;
        m_RankerCharacterCards[i]->Setup(game().DataManager()->GetCharacterData(characterId), ranker.looks.get());
        Node& plate = *m_RankerInformations.at(i);
        // Depends on the row alone: a ranker whose account could not be read keeps the name plate,
        // but has no figure and no rating.
        plate.show(i < rankers.size());
        plate.find("NickNameText")->get<Text>()->setText(rankerName(ranker.row));
        showRating(*plate.find("Rating"), ranker.account.get());
    }
}

void UIRankingPopup::SetupMyRank() {
    // Destroys the previous owner, so a slow reply to an earlier request cannot overwrite the
    // newer one.
    myRequest_ = std::make_unique<Object>();
    BackEndRanking& rankings = *game().BackEndManager()->BackEndRank;
    const BackEndRankListData* ranking = rankings.GetRankTableData(title);
    auto failed = [this](const std::string& error) { myBoard_->showNotice(RankingBoard::unavailableText, error); };
    if (!game().BackEndManager()->Initialized() || !ranking) return failed("");

    myBoard_->showLoading(RankingBoard::loadingText);
    // The reply carries no row. It is looked up in the rankings, and if it is missing there the
    // notice appears as after a failure.
    auto show = [this, &rankings, failed] {
        const BackEndRankDetailData* mine = rankings.GetMyBackEndRankDetailData(title);
        if (!mine) return failed("");
        myBoard_->showList();
        m_MyRankBarCard->SetupMyRank(*mine);
    };
    rankings.GetMyRank(ranking->uuid, {myRequest_.get(), show}, {myRequest_.get(), failed});
}
