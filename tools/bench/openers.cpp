/*
 * Builds the list of openers, one popup name paired with a call that shows it. The names come from
 * the popup lists' macros; each is looked up in a table of calls that pass sample arguments, and a
 * name without a row there gets a plain goTo. The lambdas ask for the game, its data and the
 * player's items only when they run, so the list itself can be built earlier. What they show comes
 * from the loaded data and from the save in use.
 */
#include "openers.h"

#include <stdexcept>

#include "battle/hud/flying_box/ui_reward_fly_item_panel.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/fairy/ui_add_probability_popup.h"
#include "growth/ui_content_loading_popup.h"
#include "growth/ui_enhance_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/ui_offline_rewards_popup.h"
#include "save/user_manager.h"
#include "story/production/ui_production_total_popup.h"
#include "story/skill_cut/ui_skill_cut_popup.h"
#include "story/ui_narration_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_calculator_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "upgrades/costumes/ui_costume_status_reset_popup.h"
#include "upgrades/magic_stones/ui_magic_stone_synthesize_popup.h"
#include "world/caravan/ui_event_log_list_popup.h"
#include "world/guild/ui_adventurers_guild_prograss_popup.h"

namespace {

using enum ERATING_TYPE;

SubPopupPanel& popups() { return *game().SubPopupPanel(); }
const DataManager& data() { return *game().DataManager(); }
const UserItemData& owned() { return game().UserManager()->m_UserItemData; }
const ItemDataBase& stone() { return *data().GetItemData(340005); }
// Round brackets ask for twelve equal entries, each with 5 of the same item; the vector's element
// type follows from the entry.
std::vector<DropItemData> rewards() { return std::vector(12, DropItemData{&stone(), 5}); }

// Returns a reference into the caller's list, so it holds only while that list stays unchanged. An
// empty list ends in an exception, which leaves the opener before its popup is shown.
template <class List> const UserDetailItemData& firstOf(const List& items) {
    if (items.empty()) throw std::runtime_error("The bench needs a late save, with gear and costumes in the bag.");
    return items[0];
}

/// The popups that have to be told what to show.
const Opener withArguments[] = {
    {"UICostumeStatusResetPopup",
     [] {
         const UserDetailItemData& costume = firstOf(owned().costumeItemList);
         popups().m_UICostumeStatusResetPopup->ShowPopup(*data().serializableCostumeData.find(costume.id), costume);
     }},
    {"UINoticePopup", [] { popups().m_UINoticePopup->OpenBossBattleClosePopup(); }},
    {"UIAdventurersGuildPrograssPopup",
     [] { popups().m_UIAdventurersGuildPrograssPopup->ShowPopup(&data().serializableAdventurersGuildData.datas[0]); }},
    {"UIMagicStoneSynthesizePopup",
     [] {
         popups().m_UIMagicStoneSynthesizePopup->ShowPopup({RT_D, RT_C, RT_B});
     }},
    {"UIProductionTotalPopup", [] { popups().m_UIProductionTotalPopup->ShowPopup_Camp(ECAMP_TYPE::CT_DARK); }},
    {"UIEnhancePopup", [] { popups().m_UIEnhancePopup->ShowPopup(data().serializableFairyResearchData.datas[0]); }},
    {"UIAddProbabilityPopup", [] { popups().m_UIAddProbabilityPopup->ShowPopup(stone()); }},
    {"UICalculatorPopup", [] { popups().m_UICalculatorPopup->ShowPopup(100); }},
    {"UIItemInformationPopup",
     [] { popups().m_UIItemInformationPopup->ShowPopup(firstOf(owned().equippedItemList), true); }},
    {"UINarrationPopup",
     [] {
         popups().m_UINarrationPopup->ShowPopup(Line{&cast::warrior, "slots_05"});
     }},
    {"UIEventLogListPopup",
     [] {
         popups().m_UIEventLogListPopup->ShowPopup(std::vector(20, EventLog{"12:00", "Bandits", "They fled."}));
     }},
    {"UIContentLoadingPopup", [] { popups().m_UIContentLoadingPopup->ShowAdventureLoadingPopup(); }},
    {"UISkillCutPopup", [] { popups().m_UISkillCutPopup->ShowFullSkillCut(data().GetCharacterData(heroId), "Slash"); }},
    {"UIRewardFlyItemPanel",
     [] { popups().m_UIRewardFlyItemPanel->show(data().serializableFlyItemBoxRewardData.datas[0]); }},
    {"UIOfflineRewardsPopup", [] { popups().m_UIOfflineRewardsPopup->ShowPopup(rewards(), 3600); }},
    {"UIDisplayReceivedItemPopup", [] { popups().m_UIDisplayReceivedItemPopup->SetupDropItem("Rewards", rewards()); }},
    {"UIInfoPopup", [] { popups().m_UIInfoPopup->ShowPopup(&stone()); }},
    {"UIAlertMessagePopup", [] { popups().m_UIAlertMessagePopup->ShowAlertMessage("Not enough gold.", {}); }},
};

// Turns each row into its quoted first argument and a comma, and drops whatever else the row
// holds. That lets both lists run together into one array, in their own order.
#define POPUP(type, ...) #type,
const std::string names[] = {IN_GAME_POPUPS(POPUP) SYSTEM_POPUPS(POPUP)};
#undef POPUP

}  // namespace

std::vector<Opener> openers() {
    std::vector<Opener> all;
    for (const std::string& name : names) {
        // Searches by the popup's name; without a match the result is the table's end, which must
        // not be dereferenced. A table row whose name is in neither list is never reached, so a
        // renamed popup has to be renamed in both places.
        const Opener* special = std::ranges::find(withArguments, name, &Opener::popup);
        // The two names left out below are tested only when the table has no row for them. The
        // plain opener captures its name by value and so keeps its own copy.
        if (special != std::end(withArguments)) all.push_back(*special);
        else if (name != "UIBossResultPopup" && name != "UISystemTouchPopup")
            all.push_back({name, [name] { goTo(name); }});
    }
    return all;
}
