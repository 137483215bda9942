/*
 * Shows the rewards of each favorability level and pays out those the player claims. The tab fills
 * one card for each rating band, the card fills one item card for each reward row of its level,
 * and the item card's buttons report back to the tab. The tab works out the reward again from the
 * row that the item card remembers, claims it and fills the cards anew, so the marks follow the
 * friendship data.
 */
#include "favorability/ui_favorability_popup_reward.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "favorability/affection_header.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using RewardRow = FavorabilityPerRewardData;

COMPONENT(UIFavorabilityRewardItemCard);
COMPONENT(UIFavorabilityRewardCard);
COMPONENT(UIFavorabilityPopup_Reward);

// A reward that can be claimed glows and has a red dot, and a claimed one has the received mark.
// One still out of reach shows none of these.
static void showReward(Node& section, const Friendship::Reward& reward) {
    section.first<UIItemCard>()->Setup(reward.item);
    section.find("Glow")->show(reward.canClaim());
    section.find("UIRedDot")->show(reward.canClaim());
    section.find("ReceivedReward")->show(reward.isClaimed());
}

void UIFavorabilityRewardItemCard::onCreated() {
    // The tab is looked up once, on creation, so the item card has to be created somewhere below
    // it. The reward row is read only at the click, because Setup can assign another one.
    auto* tab = node().above<UIFavorabilityPopup_Reward>();
    node().find("CumulativeReward/ReceiveButton")->get<Button>()->clicked.add(this, [this, tab] {
        tab->OnClickReceivedCumulativeRewardButton(*this);
    });
    node().find("RatingReward/ReceiveButton")->get<Button>()->clicked.add(this, [this, tab] {
        tab->OnClickReceivedRatingRewardButton(*this);
    });
}

void UIFavorabilityRewardItemCard::Setup(const Friendship& friendship, const RewardRow& row, bool withLevelReward) {
    // Keeps the address and not a copy, so the row has to outlive the card.
    m_FavorabilityPerRewardData = &row;
    showReward(*node().find("CumulativeReward"), friendship.stepReward(row));
    Node& levelSection = *node().find("RatingReward");
    levelSection.show(withLevelReward);
    if (withLevelReward) showReward(levelSection, friendship.levelReward(row));
}

void UIFavorabilityRewardCard::Setup(const Friendship& friendship, int level) {
    node().find("Title/Text")->get<Text>()->setText(ownText("{0}등급", {std::to_string(level)}));
    auto rows = friendship.rewardRows();
    // Works on this function's own list of pointers; the table itself is untouched.
    std::erase_if(rows, [level](auto* row) { return row->favorability_level != level; });
    fill<UIFavorabilityRewardItemCard>(*node().find("List"), rows, [&](auto& card, const RewardRow* row) {
        // Only the first row left for this level carries the level's reward, so it is offered once
        // and not beside every step.
        card.Setup(friendship, *row, row == rows.front());
    });
}

void UIFavorabilityPopup_Reward::parts(Binder& b) {
    b("LeftPanel/Favorability", header_);
    b("LeftPanel/RewardPanel/ScrollPanel", scroll_);
    b("LeftPanel/RewardPanel/ScrollPanel/Content/Cards", m_UIFavorabilityRewardCards);
    b("LeftPanel/RewardPanel/ScrollPanel/Content/GaugeBar/Gauge/Fill", m_RewardGaugeImage);
    b("LeftPanel/RewardPanel/ScrollPanel/Content/GaugeBar/Points", points_);
}

/// Each reward is worth an equal share of the bar, however far apart their points are.
static float barFill(const std::vector<const RewardRow*>& rows, float points) {
    // Expects the rows in rising order of points. With targets 100 and 300 and 200 points, the
    // first share is 1, the second (200 - 100) / (300 - 100) = 0.5, and the bar fills to 1.5 / 2 =
    // 0.75.
    float shares = 0, previous = 0;
    for (const RewardRow* row : rows) {
        const auto target = float(row->target_point);
        shares += points >= target ? 1 : (points - previous) / (target - previous);
        // Later rows must add nothing; with previous moved past the points, their shares would be
        // negative.
        if (points < target) break;
        previous = target;
    }
    // No rows means an empty bar, and no division by zero.
    return rows.empty() ? 0 : shares / float(rows.size());
}

void UIFavorabilityPopup_Reward::Setup() {
    const Friendship mine = friendship();
    header_->show(mine);
    SetupCards();
    m_RewardGaugeImage->amount = barFill(mine.rewardRows(), mine.record.point);
    // Scrolls back only here. A claim runs SetupCards alone, so the list stays where the player
    // left it.
    scroll_->toStart();
}

void UIFavorabilityPopup_Reward::SetupCards() {
    const Friendship mine = friendship();
    fill<UIFavorabilityRewardCard>(
        *m_UIFavorabilityRewardCards, game().DataManager()->serializableFavorabilityRatingData.datas,
        [&](auto& card, const FavorabilityRatingData& band) { card.Setup(mine, band.level); });
    fill(*points_, mine.rewardRows(), [&](Node& marker, const RewardRow* row) {
        marker.find("Text")->get<Text>()->setText(std::to_string(row->target_point));
        marker.find("FrontImage")->show(mine.record.point >= float(row->target_point));
    });
}

void UIFavorabilityPopup_Reward::OnClickReceivedCumulativeRewardButton(const UIFavorabilityRewardItemCard& card) {
    // The row is null until the item card has been set up.
    if (card.m_FavorabilityPerRewardData) receive(friendship().stepReward(*card.m_FavorabilityPerRewardData));
}

void UIFavorabilityPopup_Reward::OnClickReceivedRatingRewardButton(const UIFavorabilityRewardItemCard& card) {
    if (card.m_FavorabilityPerRewardData) receive(friendship().levelReward(*card.m_FavorabilityPerRewardData));
}

void UIFavorabilityPopup_Reward::receive(const Friendship::Reward& reward) {
    if (!reward.item.itemDataBase) return;
    // A reward that cannot be claimed opens the information on its item instead.
    if (!reward.claim()) return game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(reward.item.itemDataBase);
    SetupCards();
    // Said once the reward popup is out of the way.
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->m_OnClose.add([self = Part(this)] {
        // By the time that popup closes, the tab may be gone or hidden; then nothing is said.
        if (self && self->isActive()) self->say(ECHARACTER_SCRIPT_TYPE::CST_FAVORABILITY_REWARD);
    });
}
