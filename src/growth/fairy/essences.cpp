/*
 * Lists, equips and upgrades the fairy's essences. The fixed values come from the research table,
 * while level and count come from the player's fairy record and are read anew for each question.
 * An upgrade goes through the checks, the attempt, the renewed buffs and stored power, and then
 * the result panel, in that order. Essences are compared by address, so callers must pass rows of
 * the data table and not copies.
 */
#include "growth/fairy/essences.h"

#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/bonuses_without_effect.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"

static UserFairyData& fairy() { return game().UserManager()->m_UserFairyData; }

// Rows without an effect are left out, so a position in this list is not a position in the table.
std::vector<const FairyResearchData*> essences::listed() {
    std::vector<const FairyResearchData*> found;
    for (const FairyResearchData& row : game().DataManager()->serializableFairyResearchData.datas)
        if (hasEffect(row.id)) found.push_back(&row);
    return found;
}

const FairyResearchData* essences::equipped() {
    return game().DataManager()->serializableFairyResearchData.find(fairy().equippedResearchId);
}

// The result refers to the saved record itself, so a change made through it changes the save data.
// The record must exist, as the pointer is not checked.
UserDetailFairyResearchData& essences::recordOf(const FairyResearchData& essence) {
    return *fairy().GetFairyResearchData(essence.id);
}

// The equipped essence counts as owned even when its count is 0.
bool essences::isOwned(const FairyResearchData& essence) {
    return &essence == equipped() || recordOf(essence).count > 0;
}

static std::string valueText(const FairyResearchData& essence) {
    return numberText(fairy().GetFairyResearchValue(essence.id), Measure::Percent);
}

std::string essences::effectText(const FairyResearchData& essence) {
    return explanationOf(essence.textcode_explain) + " +" + valueText(essence);
}

void essences::equip(const FairyResearchData& essence) {
    if (!isOwned(essence)) return refuse("해당 정수를 보유하지 않았습니다.");
    if (&essence == equipped()) return;
    game().ItemManager()->EquipItem(recordOf(essence));
    tell("정수가 장착 되었습니다.");
}

// The step is found by the current level: at level 3 it is the row whose research_count is 3. Null
// means that the maximum is reached or that no such row exists.
const FairyUpgradeData* essences::nextStep(const FairyResearchData& essence) {
    const int level = recordOf(essence).level;
    if (level >= essence.max_level) return nullptr;
    return first(game().DataManager()->serializableFairyUpgradeData.datas, &FairyUpgradeData::research_count, level);
}

bool essences::canUpgrade(const FairyResearchData& essence) {
    return recordOf(essence).count >= essence.required_material_count && nextStep(essence);
}

static void SetupEnhanceItem(bool success, const FairyResearchData& essence, int level,
                             const std::string& valueBefore) {
    using namespace essences;
    // The badge shows the level after the attempt, while before and after show the step that was
    // tried. On failure the new value stays empty.
    EnhanceResultPanel::Show(
        {.kind = "name_enhance",
         .item = &essence,
         .badge = "Lv." + std::to_string(recordOf(essence).level),
         .before = level,
         .after = level + 1,
         .rows = {{explanationOf(essence.textcode_explain), valueBefore, success ? valueText(essence) : ""}},
         .success = success});
}

void essences::upgrade(const FairyResearchData& essence) {
    // With this case gone, canUpgrade can fail only for lack of materials, which is what its
    // message says.
    if (!nextStep(essence)) return;
    if (!canUpgrade(essence)) return refuse(notificationOf("explain_not_enough_materials"));
    // Level, value text and power have to be taken before the attempt, as the record may differ
    // afterwards and the panel needs the old values.
    const int level = recordOf(essence).level;
    const std::string valueBefore = valueText(essence);
    const PowerRise rise;

    const bool success = fairy().UpgradeFairyResearch(essence.id, 1);
    // The buffs are renewed and the total power stored before rise is asked, so that its
    // comparison covers the upgrade.
    game().InGameManager()->BuffManager->SetupFairyResearchBuff();
    storeTotalPower();

    SetupEnhanceItem(success, essence, level, valueBefore);
    rise.CheckCombatAndAlertMessage();
}
