/*
 * Runs the fairy's transcendence: finds the next step by the count kept in the save, prices it,
 * and after payment tries to raise one random line that isn't full yet. askToTry is the way in; it
 * hands roll to a Purchase as the callback. The functions read levels from the save on every call,
 * so the order of reading and upgrading matters in roll.
 */
#include "growth/fairy/fairy_transcendence.h"

#include "battle/in_game_manager.h"
#include "battle/units/fairy_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "items/power_rise.h"
#include "items/purchase/purchase.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/numbers.h"

namespace fairyTranscendence {

static UserFairyData& fairy() { return game().UserManager()->m_UserFairyData; }
static const auto& lines() { return game().DataManager()->serializableFairyTranscendanceData.datas; }

const FairyTranscendanceData* lineOf(EFAIRY_TRANSCENDANCE_TYPE type) {
    return first(lines(), &FairyTranscendanceData::fairy_transcendance_type, type);
}

int levelOf(const FairyTranscendanceData& line) {
    return fairy().GetFairyTransendanceData(line.fairy_transcendance_type).level;
}

double valueOf(const FairyTranscendanceData& line) {
    const int level = levelOf(line);
    // Level 0 must be cut off, since the formula alone would already give start_value there. With
    // a start of 5 and 2 per level, level 3 gives 5 + 2 * 3 = 11.
    return level > 0 ? line.start_value + line.level_per_value * float(level) : 0;
}

static std::vector<const FairyTranscendanceData*> openLines() {
    auto open = all(lines());
    // Full lines leave the draw, so a step can't fall on a line that has no level to gain.
    std::erase_if(open, [](auto* line) { return levelOf(*line) >= line->max_level; });
    return open;
}

const FairyUpgradeData* nextStep() {
    // Null here is the sign for "all lines full"; canTry and askToTry both test for it before they
    // use the step.
    if (openLines().empty()) return nullptr;
    return first(game().DataManager()->serializableFairyUpgradeData.datas, &FairyUpgradeData::transcendance_count,
                 fairy().GetCurTranscendanceCount());
}

Cost costOf(const FairyUpgradeData& step, int chanceItems) {
    const std::pair<int, int> materials[] = {{step.transcendance_material_id_1, step.transcendance_material_count_1},
                                             {step.transcendance_material_id_2, step.transcendance_material_count_2},
                                             {step.transcendance_material_id_3, step.transcendance_material_count_3},
                                             {chanceItemId, chanceItems}};
    Cost cost;
    // A slot with a count of zero or an id without item data adds nothing. Trying with no chance
    // items therefore leaves them out of the price.
    for (auto [id, count] : materials)
        if (count > 0 && game().DataManager()->GetItemData(id)) cost = cost + Cost::item(id, count);
    return cost;
}

bool canTry(int chanceItems) {
    const FairyUpgradeData* step = nextStep();
    return step && costOf(*step, chanceItems).isAffordable();
}

// Meant to run after the try: `level` and `before` hold the old state, while levelOf and valueOf
// give the present one. After a failed try the new value stays empty.
static void SetupTranscendence(bool success, const FairyTranscendanceData& line, int level, const std::string& before) {
    EnhanceResultPanel::Show({.kind = "name_transcendence",
                              .badge = "+" + twoDigits(levelOf(line)),
                              .before = level,
                              .after = level + 1,
                              .rows = {{game().DataManager()->GetStatusTypeName(line.increase_status_type), before,
                                        success ? numberText(valueOf(line), Measure::Percent) : ""}},
                              .success = success,
                              .icon = line.icon_name,
                              .explain = nameOf(line.textcode_name)});
}

static void roll(const FairyUpgradeData& step, int chanceItems) {
    const auto open = openLines();
    // Needs at least one open line. askToTry ensures it, as nextStep returns null when there is
    // none.
    const FairyTranscendanceData& line = *open[size_t(UtilsClass::GetRandomIndex(int(open.size())))];
    // Kept from before the upgrade, which may change the stored level that levelOf and valueOf
    // read.
    const int level = levelOf(line);
    const std::string before = numberText(valueOf(line), Measure::Percent);

    // chanceItems is used as an index here, so it must lie between 0 and 3; 2 items add 9 points.
    const bool success =
        fairy().UpgradeTranscendanceData(line.fairy_transcendance_type, &step, bonusChances[chanceItems]);
    game().InGameManager()->FairyManager->SetupFairyStatus();
    storeTotalPower();

    SetupTranscendence(success, line, level, before);
    if (success) game().QuestManager()->UpdateALLCharacterTrendence(1);
}

void askToTry(int chanceItems, std::function<void()> done) {
    const FairyUpgradeData* step = nextStep();
    if (!step) return refuse(notificationOf("notice_already_max_level"));
    // Holds its own copies, so the callback doesn't depend on the locals of this call. `step`
    // points into the data table.
    auto takeStep = [step, chanceItems, done = std::move(done)] {
        roll(*step, chanceItems);
        done();
    };
    Purchase{
        .cost = costOf(*step, chanceItems),
        .whenShort = notificationOf("explain_not_enough_materials"),
        .question = {.key = "notice_fairy_transcendance"},
        .done = takeStep,
    }
        .start();
}

}  // namespace fairyTranscendence
