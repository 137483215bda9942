/*
 * Fills one row of a ranking: its place, name, score, adventurer rating and the look that goes
 * with the place. Setup finds out by nickname whether the row is the player's, while SetupMyRank
 * takes that as given; both end in the private show, which picks the style.
 */
#include "online/ranking/ui_rank_bar_card.h"

#include "backend/back_end_ranking.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIRankBarCard);

namespace {

const Colour white{1, 1, 1}, black{0, 0, 0};

struct Style {
    const char* sprite;
    float rankSize;
    Colour rank, name, score;
};
// Indexed by rank - 1, so the order of the entries is the order of the places.
const Style podium[] = {
    {"ui/ui_rankbar_1", 35, white, black, white},
    {"ui/ui_rankbar_2", 25, black, black, black},
    {"ui/ui_rankbar_3", 25, black, black, black},
};
const Style mine{"ui/ui_rankbar_my", 25, white, white, white}, others{"ui/ui_line_02", 25, white, white, white};

/// Every digit, as long as they fit the bar.
std::string scoreText(float score) {
    // The bound also keeps the conversion within the range of int. A score of 12345.7 becomes
    // "12345".
    return score < 1e9f ? std::to_string(int(score)) : numberText(score, Measure::Amount);
}

}  // namespace

void showRating(Node& badge, const UserInfoData* account) {
    badge.show(account);
    // The account is read below, so a hidden badge must stop here and keeps its old picture and
    // text.
    if (!account) return;
    badge.get<Image>()->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(account->level));
    badge.first<Text>()->setText(std::to_string(account->level));
}

std::string rankerName(const BackEndRankDetailData& row) { return row.nickname.empty() ? "-" : row.nickname; }

void UIRankBarCard::parts(Binder& b) {
    b("", m_BarImage);
    b("CrownImage", m_CrownImage);
    b("MyImage", m_MyImage);
    b("RankText", m_RankText);
    b("NickNameText", m_NickNameText);
    b("ScoreText", m_ScoreText);
    b("AdventurerRating", m_RatingIconImage);
}

void UIRankBarCard::Setup(const BackEndRankDetailData& rankingData, const UserInfoData* userInfo) {
    // Two empty nicknames would be equal, so without the first test a player who has no name yet
    // would own each nameless row.
    const bool isMine =
        !rankingData.nickname.empty() && rankingData.nickname == game().UserManager()->m_UserInfoData.nickname;
    show(rankingData, userInfo, isMine);
    m_MyImage->show(isMine);
}

// Takes the rating from the local account and hides the "my" mark that Setup would show on the
// player's row.
void UIRankBarCard::SetupMyRank(const BackEndRankDetailData& rankingData) {
    show(rankingData, &game().UserManager()->m_UserInfoData, true);
    m_MyImage->hide();
}

void UIRankBarCard::show(const BackEndRankDetailData& row, const UserInfoData* account, bool isMine) {
    // The podium goes before ownership: the player at rank 2 gets podium[1], and at rank 12 gets
    // `mine`. The range test also keeps a rank of 0 from indexing the array.
    const Style& style = row.rank >= 1 && row.rank <= 3 ? podium[row.rank - 1] : isMine ? mine : others;
    m_BarImage->setSprite(style.sprite);
    m_CrownImage->show(row.rank == 1);
    m_RankText->setText(std::to_string(row.rank));
    m_RankText->setSize(style.rankSize);
    m_RankText->colour = style.rank;
    m_NickNameText->setText(rankerName(row));
    m_NickNameText->colour = style.name;
    m_ScoreText->setText(scoreText(row.score));
    m_ScoreText->colour = style.score;
    showRating(*m_RatingIconImage, account);
}
