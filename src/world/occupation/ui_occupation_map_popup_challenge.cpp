/*
 * Presents one liberation site and starts the fight for it. ShowPoup stores the site's row, and
 * the texts, the rewards and the fight are all taken from that. A fight that starts closes both
 * this panel and the map; when it ends, its callback records a win, leads back to the town and
 * opens the map again. The opener leaves its follow-up work in OnClosePopup, which ClosePopup
 * runs.
 */
#include "world/occupation/ui_occupation_map_popup_challenge.h"

#include "battle/hud/boss/foe_panel.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "world/occupation/occupation_manager.h"
#include "world/occupation/ui_occupation_card.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopup_Challenge);

// Nothing is checked on the way, so the map must exist when a fight starts and when it ends.
static UIOccupationMapPopUp& map() { return *game().SubPopupPanel()->m_UIOccupationMapPopUp.get(); }

void UIOccupationMapPopup_Challenge::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("CloseButton", close_);
    b("Panels/OccupationInfoPanel/StateTitle", statePlate_);
    b("Panels/OccupationInfoPanel/StateTitle/Text", state_);
    b("Panels/OccupationInfoPanel/Picture", townPicture_);
    b("Panels/OccupationInfoPanel/Site/Icon", siteIcon_);
    b("Panels/OccupationInfoPanel/TownName", townName_);
    b("Panels/OccupationInfoPanel/TownTypeName", kind_);
    b("Panels/OccupationInfoPanel/TownCountry", country_);
    b("Panels/OccupationInfoPanel/First/FirstReward", firstReward_);
    b("Panels/OccupationInfoPanel/First/Claimed", claimed_);
    b("Panels/OccupationInfoPanel/Daily/ContinueReward", continueReward_);
    b("Panels/MonsterInfoPanel", monsterPanel_);
    b("Panels/MonsterInfoPanel/InfoPanel", foe_);
    b("Panels/MonsterInfoPanel/BattleButton", battle_);
}

void UIOccupationMapPopup_Challenge::onCreated() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { OnClickCloseButton(); });
    battle_->clicked.add(this, [this] { OnClickBattleButton(); });
}

void UIOccupationMapPopup_Challenge::ShowPoup(const OccupationStageMapData& site) {
    site_ = &site;
    node().show();
    // Read once and handed on, so that the texts and the monster panel agree.
    const bool freed = OccupationManager::isFreed(site);
    showSite(freed);
    monsterPanel_->show(!freed);
    // For a freed site foe_ keeps its earlier content, which stays out of sight within the hidden
    // monster panel.
    if (freed) return;
    const Foe garrison = garrisonOf(site);
    foe_->Show(garrison);
    // A site without a monster can still be looked at, but not fought for.
    battle_->setUsable(garrison.monster);
}

// The list is taken by value because it is filtered in place. Rewards without an item are dropped;
// an amount of 0 does not matter here and still gets its card.
static void showRewards(Node& cards, std::vector<DropItemData> rewards) {
    std::erase_if(rewards, [](const DropItemData& reward) { return !reward.itemDataBase; });
    fill<UIItemCard>(cards, rewards, [](UIItemCard& card, const DropItemData& reward) { card.Setup(reward); });
}

void UIOccupationMapPopup_Challenge::showSite(bool freed) {
    const DataManager& tables = *game().DataManager();
    // May be null; the town name and the country are then left empty.
    const auto* town = tables.GetOccupationChapterMapDataToTargetLevel(site_->target_chapter);
    state_->setText(ownText(freed ? "해방된 도시" : "마왕군 주둔중"));
    statePlate_->setSprite(freed ? "ui/reveal-plate-blue" : "ui/reveal-plate");
    // Follows this one site, while townSprite asks about the whole town. A freed site can thus
    // show the bright picture although its town is not yet liberated.
    townPicture_->setSprite(freed ? "realm/town-freed" : "realm/town-garrisoned");
    siteIcon_->setSprite("icon/" + site_->icon_name);
    townName_->setText(townName(town));
    kind_->setText(DataManager::GetOccupationStageMapTypeName(site_->target_occupation_type));
    // The tribe's value is one below target_world, so world 1 gives 0 and world 3 gives 2.
    country_->setText(town ? DataManager::GetMonsterKingdomName(EMONSTER_TRIBE_TYPE(town->target_world - 1)) : "");

    // The first reward counts as claimed as soon as the site is freed.
    claimed_->show(freed);
    showRewards(*firstReward_, {{tables.GetItemData(site_->first_reward_item_id), site_->first_reward_item_amount}});
    showRewards(
        *continueReward_,
        {{tables.GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_CARAVAN_FOOD), site_->continue_reward_caravan_food},
         {tables.GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD), site_->continue_reward_gold}});
}

// The map calls this at each change of panel, so it also runs when the panel is already hidden or
// has not been opened yet.
void UIOccupationMapPopup_Challenge::ClosePopup() {
    node().hide();
    OnClosePopup();
}

void UIOccupationMapPopup_Challenge::Release() {
    // The callback is dropped without being run, so a later close no longer reaches back into the
    // map.
    OnClosePopup.clear();
    foe_->Release();
}

void UIOccupationMapPopup_Challenge::OnClickInfoButton() { foe_->OnClickInfoButton(); }

/// Won, lost or given up, the way leads back to the town and the map.
static void afterLiberation(const OccupationStageMapData* site, bool won) {
    // The win is recorded before the map opens again, so that its cards are set up with the new
    // state.
    if (won) game().TownManager()->OccupationManager()->AddRewardStage(site);
    log(won ? "해방지 점령 성공" : "해방지 점령 실패");
    game().MainUIManager()->MoveInGameToTown(true);
    map().SetupRefrash();
}

void UIOccupationMapPopup_Challenge::OnClickBattleButton() {
    // The button is already unusable without a monster, but this method is public and can be
    // called before any site was shown.
    if (!site_ || !garrisonOf(*site_).monster) return;
    // The callback takes its own copy of the pointer, since site_ may point to another row by the
    // time the fight ends.
    const FightRequest fight{.type = EGAME_TYPE::GT_INGAME_OCCUPIED,
                             .level = site_->target_boss_stage_level,
                             .row = site_,
                             .afterwards = [site = site_](bool won) { afterLiberation(site, won); }};
    // If the fight does not start, the panel and the map both stay open.
    if (!game().InGameManager()->MoveInGameBossBattle(fight)) return;
    // The panel goes first, so its callback refreshes the liberation panel before the map itself
    // is closed.
    ClosePopup();
    map().ClosePopup();
}
