/*
 * Draws one adventurer rank at a time and carries out the step to the next. The plain Setup()
 * looks up the current rank and passes it to the Setup that stores it in m_AdventurerData; a
 * touched card in the strip takes the same way with its own rank. Bonuses, conditions and items
 * are then drawn from that stored rank and from m_bshowInfo. Both ways of ranking up, the button
 * with its question and the main quest's direct call, end in rise(), which gives the rewards and
 * redraws behind a transition. The portrait part at the end opens the popup and redraws itself
 * when stats change.
 */
#include "growth/rating/ui_adventurer_rating_popup.h"

#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/main/ui_profile.h"
#include "battle/in_game_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/level_up.h"
#include "growth/rating/adventurer_rating.h"
#include "growth/rating/rating_cards.h"
#include "growth/ui_content_loading_popup.h"
#include "growth/weapon_aura.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIAdventurerRatingPopup);
COMPONENT(UIAdventurerRatingInfo);

// Read anew on each call, so code that runs after a rank up sees the new level.
static int playersLevel() { return game().UserManager()->m_UserInfoData.level; }

void UIAdventurerRatingPopup::parts(Binder& b) {
    b("TopUI", m_UIPopupTopUI);
    b("RightPanel/Rank/Rating", frame_);
    b("RightPanel/Rank/Rating/ValueText", m_ValueText);
    b("RightPanel/Rank/NameText", m_NameText);
    b("RightPanel/Rank/DescText", m_DescText);
    b("RightPanel/Advancement/Gauge", gauge_);
    b("RightPanel/Advancement/List", m_Conditions);
    b("RightPanel/StatusInfo", m_StatusInfo);
    b("RightPanel/Unlocked/Content", m_UnlockedItems);
    b("RightPanel/RewardItems/Rewards", m_RewardItems);
    b("RightPanel/RewardItems/FairySkillPointCard/CountText", fairyPoints_);
    b("Ranks", ranks_);
    b("Ranks/Content", m_RankList);
    b("Stage/Hero", m_CharacterSpine);
    b("BottomPanel/AdvencementButton", m_AdvencementButton);
    b("BottomPanel/NoticeText", m_NoticeText);
}

void UIAdventurerRatingPopup::Init() {
    m_UIPopupTopUI->SetupTitle("모험가 등급")->showGoldAndRubies()->backCloses(*this, playCancelSound);
    m_AdvencementButton->clicked.add(this, [this] { OnClickAdvancementButton(); });
    // The touch handlers are attached here, once, because Setup fills the same list again at each
    // selection. A handler keeps the address of its table row, so the table has to stay in place
    // as long as the cards do.
    fill(*m_RankList, game().DataManager()->serializableAdventurerData.datas,
         [this](Node& card, const AdventurerData& rank) {
             card.need<Button>().clicked.add(this, [this, &rank] {
                 playSelectSound();
                 Setup(rank);
             });
         });
}

void UIAdventurerRatingPopup::Setup() {
    // Without a current rank nothing is drawn and the rank shown before stays.
    if (const AdventurerData* rank = adventurerRating::current()) Setup(*rank);
}

// The profile is set up again after closing, as the rank may have risen while the popup was open.
void UIAdventurerRatingPopup::ClosePopup() {
    UIPopupBase::ClosePopup();
    game().MainUIManager()->m_UIProfile->Setup();
}

void UIAdventurerRatingPopup::Setup(const AdventurerData& rank) {
    // Rank and flag come first: orSecret() reads the flag and the three show methods read both, so
    // drawing earlier would mix in the rank shown before.
    m_AdventurerData = &rank;
    m_bshowInfo = playersLevel() + 1 >= rank.level;
    m_ValueText->setText(std::to_string(rank.level));
    m_NameText->setText(orSecret(nameOf(rank.textcode_name)));
    m_DescText->setText(orSecret(explanationOf(rank.textcode_explain)));
    frame_->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(rank.level));
    const Outfit outfit = outfitOfTier(rank.level);
    m_CharacterSpine->SetupSkin(outfit.base, outfit.pieces);
    const auto& gear = game().DataManager()->serializableEquipItemData.datas;
    // The aura belongs to the weapon whose level equals the rank's, looked up by level and item
    // type together.
    m_CharacterSpine->node().first<WeaponAura>()->showFor(
        first(gear, &EquipItemData::level, rank.level, &EquipItemData::equip_item_type, EEQUIP_ITEM_TYPE::ET_WEAPON));
    m_CharacterSpine->SetColor(m_bshowInfo ? Colour() : Colour{0.2f, 0.2f, 0.3f});
    showBonuses();
    showConditions();
    showItems();
    // The selected card is found by comparing addresses, so `rank` must be a row of this very
    // table; an equal copy would select no card and the strip would not scroll to it.
    fill<UIAdventurerRatingCard>(*m_RankList, game().DataManager()->serializableAdventurerData.datas,
                                 [&](UIAdventurerRatingCard& card, const AdventurerData& one) {
                                     card.Setup(one, &one == &rank);
                                     if (&one == &rank) ranks_->show(card.node());
                                 });
}

void UIAdventurerRatingPopup::showItems() {
    constexpr int fairySkillPoints = 20;
    const DataManager& data = *game().DataManager();
    std::vector<DropItemData> unlocked;
    // Takes items by the rank's unlock_item_level, not by its own level. For a hidden rank the
    // test fails for each item, so the three tables add nothing.
    auto add = [&](const auto& table) {
        for (const auto& item : table.datas)
            if (m_bshowInfo && item.level == m_AdventurerData->unlock_item_level) unlocked.push_back({&item, 1});
    };
    add(data.serializableEquipItemData);
    add(data.serializableFairyEquipItemData);
    add(data.serializableCaravanEquipItemData);
    // Appended outside the test above, so the food bags appear for a hidden rank too.
    unlocked.push_back({data.GetItemData(itemId::foodBag), adventurerRating::foodBags});

    auto draw = [](UIAdventurerItemCard& card, const DropItemData& item) { card.Setup(item); };
    fill<UIAdventurerItemCard>(*m_UnlockedItems, unlocked, draw);
    // Rewards are listed for the level of the rank on display, the same key that rise() uses when
    // it pays them out.
    fill<UIAdventurerItemCard>(*m_RewardItems, adventurerRating::rewards(m_AdventurerData->level), draw);
    fairyPoints_->setText("+" + std::to_string(fairySkillPoints) + "p");
}

void UIAdventurerRatingPopup::showBonuses() {
    const AdventurerData& rank = *m_AdventurerData;
    // The order of these entries is the order of the rows, and the two lines after the fill
    // address rows by index.
    const std::pair<const char*, float> bonuses[] = {{"name_character", rank.add_character_status},
                                                     {"name_equipment", rank.add_equipment_status},
                                                     {"name_acc", rank.add_acc_status},
                                                     {"name_fairy", rank.add_fairy_status},
                                                     {"name_party", rank.add_party_status},
                                                     {"name_get_gold", rank.add_earned_gold_amount}};
    fill<UIStatsInfo>(*m_StatusInfo, bonuses, [this](UIStatsInfo& row, auto& bonus) {
        row.Setup(nameOf(bonus.first), orSecret("+" + numberText(bonus.second, Measure::Percent)));
    });
    // Row 3 is the fairy bonus and row 4 the party bonus. They stay hidden while the rank asks for
    // no more than level 1, the same limit that showConditions() uses; a new entry ahead of them
    // would shift both indices.
    m_StatusInfo->children()[3]->show(rank.fairy_required_level > 1);
    m_StatusInfo->children()[4]->show(rank.party1_required_level > 1);
}

void UIAdventurerRatingPopup::showConditions() {
    const AdventurerData& rank = *m_AdventurerData;
    std::vector<RatingRequirement> asked;
    // Each requirement carries a pointer to the rank's field that holds its level. A needed level
    // of 1 or less is left out, so the list may be empty.
    for (const RatingRequirement& one : ratingRequirements)
        if (rank.*one.level > 1) asked.push_back(one);
    fill<UIRequiredAdventureCard>(
        *m_Conditions, asked, [&](UIRequiredAdventureCard& card, const RatingRequirement& one) {
            const CharacterData& who = *game().DataManager()->GetCharacterData(one.character);
            const int needed = rank.*one.level;
            card.Setup(who, orSecret("Lv." + std::to_string(needed)), m_bshowInfo && levelUp::levelOf(who) < needed);
        });
    // Kept within 0 and 1 for the bar, so an overfull 1.4 shows as full; the caption takes the
    // same value times 100, making 0.45 read as 45.
    const float filled = std::clamp(game().UserManager()->GetAdventurerFillAmount(rank.level), 0.f, 1.f);
    gauge_->show(numberText(filled * 100, Measure::Percent), filled);
    // The button belongs to the player's own rank, and to that only below the highest one. Ranks
    // already passed show the notice instead, and ranks still ahead show neither.
    m_AdvencementButton->node().show(rank.level == playersLevel() && rank.level < rank.max_level);
    showState(m_AdvencementButton->node(), possibleIf(adventurerRating::canAdvance()));
    m_NoticeText->node().show(rank.level < playersLevel());
}

// --- the step up ---

void UIAdventurerRatingPopup::OnClickAdvancementButton() {
    // Tested at the touch itself, since the state drawn on the button dates from the last Setup.
    if (!adventurerRating::canAdvance()) return refuse("승급 조건이 부족합니다.");
    playSelectSound();
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup("explain_advancement_notice")
        ->ShowOKButton([this] {
            // Tested once more at the answer, because things can change while the question is open
            // and rise() tests nothing itself.
            if (adventurerRating::canAdvance()) rise();
        })
        ->ShowCancelButton();
}

// Leaves out canAdvance() on purpose of the quest; the one condition kept is that a next rank
// exists in the data.
void UIAdventurerRatingPopup::MustClickAdvencementAtMainQuest() {
    playSelectSound();
    if (game().DataManager()->GetAdventurerDataToLevel(playersLevel() + 1)) rise();
}

void UIAdventurerRatingPopup::rise() {
    // Fetched before advance(), because the rewards belong to the rank being left: going from 3 to
    // 4 pays those of rank 3. Asking afterwards would look up the new level.
    const auto rewards = adventurerRating::rewards(playersLevel());
    adventurerRating::advance();
    game().ItemManager()->AddItem(rewards);
    auto& transition = *game().SubPopupPanel()->m_UIContentLoadingPopup;
    transition.ShowAdventureLoadingPopup();
    // The items are already in the player's possession here, so the callback merely displays them.
    // It holds its own copy of the list, as rise() has long returned when the fade ends.
    transition.m_FadeOutAction.add([this, rewards] {
        auto& received = *game().SubPopupPanel()->m_UIDisplayReceivedItemPopup;
        received.SetupDropItem("", rewards);
        received.SetActiveTouchText(false);  // the transition beneath says it already
        received.setShade(0);                // the new emblem and the heroine stand beside it
        // Saved after the advance and the new items, so that the stored power includes them.
        storeTotalPower();
        // Looks the current rank up again, which moves the popup on to the one just reached.
        Setup();
    });
}

// --- on the portrait ---

void UIAdventurerRatingInfo::parts(Binder& b) {
    b("Rank", frame_);
    b("Rank/RankValueText", m_RankValueText);
    b("UIRedDot", m_RedDot);
}

void UIAdventurerRatingInfo::onStarted() {
    // The touch does nothing during an automatic boss challenge or a continuous boss battle, so
    // the popup cannot open over them.
    node().need<Button>().clicked.add(this, [] {
        if (!game().m_bIsAutoBossChallenge && !game().m_bIsContinuousBossBattle) goTo("UIAdventurerRatingPopup");
    });
    // The event reports changes only, hence the direct Setup() after it for the first picture.
    game().InGameManager()->statsChanged.add(this, [this](Character&) { Setup(); });
    Setup();
}

void UIAdventurerRatingInfo::Setup() {
    m_RankValueText->setText(std::to_string(playersLevel()));
    frame_->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(playersLevel()));
    m_RedDot->show(adventurerRating::canAdvance());
}
