/*
 * Shows a box's odds, its level and what the levels bring, and lets the player claim level
 * rewards. ShowPopup chooses the box and Setup rebuilds the contents from its data and the
 * player's record. Each reward card keeps the item it picked; a claim looks up the card of the
 * next unclaimed level, gives out that item and calls Setup again. The record's `level` and
 * `receive_step` decide which cards are locked, open or received.
 */
#include "stores/draws/ui_item_box_information_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using enum EBOX_TYPE;

COMPONENT(UITierProbabilityInfoSlot);
COMPONENT(UIBoxLevelRewardCard);
COMPONENT(UIItemBoxInformationPopup);

static const DataManager& data() { return *game().DataManager(); }

// --- odds ---

void UITierProbabilityInfoSlot::parts(Binder& b) {
    b("NameText", name_);
    b("PercentText", percent_);
}

void UITierProbabilityInfoSlot::SetUp(const std::string& name, const std::string& percent) {
    name_->setText(name);
    percent_->setText(percent);
}

// --- the reward of a level ---

void UIBoxLevelRewardCard::parts(Binder& b) {
    b("UIItemCard", card_);
    b("UIItemCard/ItemTierLevel/Text", tierText_);
    b("LevelText", levelText_);
    b("ExtraText", extraText_);
    b("LockPanel", lock_);
    b("ReceivedPanel", received_);
}

// A breakthrough scroll is fixed by its rating, but other rewards are picked at random within
// their tier. Two calls for the same level can differ, so the caller has to keep the result.
static const ItemDataBase* rewardOf(const BoxItemLevelPerData& level) {
    if (level.box_item_type == BT_BREAKTHROUGHSCROLL) return data().GetBreakThroughScroll(level.bonus_item_rating);
    return data().randomTierItem(ItemManager::GetBoxTypeTargetItemType(level.box_item_type), level.bonus_item_tier);
}

void UIBoxLevelRewardCard::Setup(const DrawBox& box, const BoxItemLevelPerData& level) {
    // Only the pointer is kept, so the level's row must outlive the card. GetBoxLevelRewardCard
    // finds the card by it.
    level_ = &level;
    const auto* record = box.record();
    levelText_->setText("Lv." + std::to_string(level.target_level));
    extraText_->setText(ownText("뽑기횟수+{0}", {std::to_string(level.addtive_box_item_amount)}));
    // With the box at level 5 and `receive_step` 3, the cards for 2 and 3 are received, 4 and 5
    // are open, and 6 is locked. Without a record all of them are locked.
    lock_->show(!record || record->level < level.target_level);
    received_->show(record && record->receive_step >= level.target_level);
    // Kept because a claim hands out exactly this item; picking again at that time could give
    // another.
    m_RewardItem = {rewardOf(level), level.bonus_item_amount};
    // The card has the reward's rating and tier; which item it is stays a surprise.
    card_->Setup(m_RewardItem.itemDataBase);
    card_->GetIconImage().setSprite(iconOf(box.row()->icon_name));
    card_->SetItemAmount(m_RewardItem.count);
    tierText_->setText("T" + twoDigits(level.bonus_item_tier));
    card_->SetActiveItemCardButton(false);
}

// --- the popup ---

/// The text counts all draws, the bar only those of the present level.
static void showExp(CaptionedGauge& gauge, const BoxItemLevelPerData* level, double exp) {
    // A missing row or an empty EXP range counts as the top level. This also keeps the division
    // below from having a zero divisor.
    if (!level || level->level_exp_max <= level->level_exp_min) return gauge.show("MAX", 1);
    // With a range of 100 to 300 and 150 EXP, the bar is at (150 - 100) / 200 = 0.25 while the
    // text reads 150/300. The clamp covers EXP outside the level's range.
    const double fill =
        std::clamp((exp - level->level_exp_min) / (level->level_exp_max - level->level_exp_min), 0., 1.);
    gauge.show(
        filledIn("({0}/{1}) {2}%", {plainNumber(exp), plainNumber(level->level_exp_max), plainNumber(fill * 100)}),
        fill, plainNumber(level->level_exp_min));
}

void UIItemBoxInformationPopup::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("InnerPanel/CloseButton", closeButton_);
    b("InnerPanel/Odds/Content", odds_);
    b("InnerPanel/Level/NameText", name_);
    b("InnerPanel/Level/Exp", exp_);
    b("InnerPanel/Rewards", rewards_);
    b("InnerPanel/Bonuses", bonuses_);
    b("InnerPanel/NoticeText", notice_);
    b("InnerPanel/ReceiveButton", receiveButton_);
    b("InnerPanel/ReceiveButton/Face/Words/Text", receiveText_);
}

void UIItemBoxInformationPopup::onCreated() {
    for (Button* way : {touchPanel_.get(), closeButton_.get()}) way->clicked.add(this, [this] { ClosePopup(); });
    receiveButton_->clicked.add(this, [this] { OnClickReceiveBtn(); });
}

void UIItemBoxInformationPopup::ShowPopup(const DrawBox& box) {
    box_ = &box;
    node().show();
    // Scrolled to the start only on opening. Setup leaves the positions alone, so the list doesn't
    // jump after a claim.
    for (const char* list : {"InnerPanel/Odds", "InnerPanel/Rewards", "InnerPanel/Bonuses"})
        node().find(list)->get<Scroll>()->toStart();
    Setup();
}

// Runs on opening and after each claim. The reward cards are set up anew each time, so the items
// behind unclaimed levels may change.
void UIItemBoxInformationPopup::Setup() {
    const BoxItemData& row = *box_->row();
    const auto* record = box_->record();
    // A box without a record counts as level 1 with step 1. Level 1 has no reward, so the first
    // one to claim is that of level 2.
    const int level = record ? record->level : 1, received = record ? record->receive_step : 1;
    name_->setText(filledIn("{0} Lv.{1}", {nameOf(row.textcode_name), std::to_string(level)}));
    showExp(*exp_, data().GetBoxLevelPerData(row.box_type, level), record ? record->exp : 0);

    fill<UITierProbabilityInfoSlot>(*odds_, data().GetBoxItemProbabilityInformation(row),
                                    [](UITierProbabilityInfoSlot& slot, const BoxOdds& odds) {
                                        slot.SetUp(odds.name, exactPercent(odds.percent, 4));
                                    });

    auto levels = data().GetBoxLevelPerAllData(row.box_type);
    // Level 1 is where a box starts and brings nothing. `levels` is a local copy, so the shared
    // data keeps its row.
    std::erase_if(levels, [](auto* step) { return step->target_level <= 1; });
    const bool givesBonus = box_->levelsGiveBonus();
    // Just one of the two lists is shown and filled, depending on the kind of box.
    rewards_->show(!givesBonus);
    bonuses_->show(givesBonus);
    if (givesBonus)
        fill(*bonuses_->find("Content"), levels, [level](Node& line, const BoxItemLevelPerData* step) {
            line.get<UIStatsInfo>()->Setup(
                "Lv." + std::to_string(step->target_level),
                ownText("장착 능력치 +{0}%", {plainNumber(step->increase_equipped_item_ability)}));
            // Only the present level's line is marked, as the bonuses of the levels don't add up.
            line.find("Current")->show(step->target_level == level);
        });
    else
        fill<UIBoxLevelRewardCard>(
            *rewards_->find("Content"), levels,
            [this](UIBoxLevelRewardCard& card, const BoxItemLevelPerData* step) { card.Setup(*box_, *step); });
    notice_->setText(ownText(givesBonus ? "상자 레벨이 상승할수록 추가 획득 수치가 최대 +9까지 증가합니다.\n"
                                          "레벨에 따른 증가량은 누적 되지 않습니다."
                                        : "상자 레벨이 상승할수록 추가 획득 수치가 최대 +9까지 증가합니다.\n"
                                          "상자 레벨 10이상부터 추가 획득 수는 고정되고 뽑기 티켓이 + 1이 됩니다."));
    receiveButton_->node().show(box_->hasLevelRewardWaiting());
    // Rewards are claimed in order, so the button names the level after the last one received, not
    // the box's own level.
    receiveText_->setText(ownText("Lv.{0} 보상 획득", {std::to_string(received + 1)}));
}

// Hidden children are skipped before their level is read, so a card that isn't in use is neither
// matched nor asked for a row it may lack. Returns null when no shown card has the level.
UIBoxLevelRewardCard* UIItemBoxInformationPopup::GetBoxLevelRewardCard(int level) const {
    for (Node* child : rewards_->find("Content")->children())
        if (auto* card = child->get<UIBoxLevelRewardCard>();
            child->isShown() && card->GetBoxItemLevelPerData()->target_level == level)
            return card;
    return nullptr;
}

void UIItemBoxInformationPopup::OnClickReceiveBtn() {
    auto* record = box_->record();
    // Checked here as well as by the button's visibility, so a click with nothing left to claim
    // changes nothing.
    if (!record || record->receive_step >= record->level) return;
    const auto* card = GetBoxLevelRewardCard(record->receive_step + 1);
    if (!card || !card->GetRewarItem().itemDataBase) return;
    // A copy, since the Setup at the end makes the cards pick new rewards. The item added and the
    // item displayed are thus the same.
    const DropItemData reward = card->GetRewarItem();
    playSelectSound();
    // The level is marked as received and sent before the item is added. At level 5 with step 3
    // this claims level 4, and the next click claims level 5; after that the check above stops it.
    record->receive_step++;
    game().UserManager()->m_UserItemData.send({"boxItemList"});
    game().ItemManager()->AddItem({reward});
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", {reward});
    // Marks the card as received and moves the button on to the next level, or hides it if no
    // reward is waiting.
    Setup();
}
