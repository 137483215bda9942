/*
 * Lists the benefits that come with clearing worlds and marks those already in effect. ShowPoup
 * compares each benefit's world with that of the current benefit: rows up to it are marked active,
 * later ones show how many of their maps have been begun. benefitText is shared with the monster
 * map popup, which shows a single benefit in its bottom panel.
 */
#include "dungeons/monster_maps/ui_monster_appears_popup_information.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/monster_maps/monster_map.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"

using namespace engine;

COMPONENT(UIMonsterAppearsPopup_Information);

std::string benefitText(const MonsterAppearsRewardData& benefit) {
    const std::string translated = explanationOf(benefit.textcode_explain);
    // Without a translation the text code itself serves as the pattern, so the value is still
    // filled in and the line is not empty.
    return filledIn(translated.empty() ? benefit.textcode_explain : translated, {std::to_string(benefit.value)});
}

/// "(3/10)": a map counts as soon as one of its difficulties is won.
static std::string mapsBegun(int world) {
    const auto maps = game().DataManager()->GetMonsterAppearsMapDataListByTargetWorldLevel(world);
    const auto begun = std::ranges::count_if(maps, [](auto* row) { return MonsterMap{*row}.difficultiesWon() > 0; });
    return "(" + std::to_string(begun) + "/" + std::to_string(maps.size()) + ")";
}

void UIMonsterAppearsPopup_Information::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Panel/CloseButton", close_);
    b("Panel/Rows", rows_);
}

void UIMonsterAppearsPopup_Information::onCreated() {
    background_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { OnClickCloseButton(); });
}

void UIMonsterAppearsPopup_Information::ShowPoup() {
    const MonsterAppearsRewardData* current = dungeons().CurrentMonsterAppearsRewardData();
    // With no current benefit there is nothing to compare the rows with, so the panel is closed
    // instead, which also raises OnClosePopup.
    if (!current) return ClosePopup();
    std::vector<const MonsterAppearsRewardData*> m_DisplayDataList;
    // Entries for world 0 or below belong to no cleared world and get no row.
    for (const MonsterAppearsRewardData& benefit : dungeons().GetMonsterAppearsRewardDataList())
        if (benefit.target_clear_world_level > 0) m_DisplayDataList.push_back(&benefit);
    node().show();
    fill(*rows_, m_DisplayDataList, [&](Node& row, const MonsterAppearsRewardData* benefit) {
        const int world = benefit->target_clear_world_level;
        // If the current benefit is for world 3, rows 1 to 3 are in effect and show no count,
        // while row 4 shows one such as "(3/10)".
        const bool inEffect = world <= current->target_clear_world_level;
        row.find("LevelText")->get<Text>()->setText(ownText("난이도{0}", {std::to_string(world)}));
        row.find("ExplainText")->get<Text>()->setText(benefitText(*benefit));
        row.find("CountText")->get<Text>()->setText(inEffect ? "" : mapsBegun(world));
        row.find("Active")->show(inEffect);
        // Recolours every text in the row both ways, so a row's colour does not depend on what it
        // showed before.
        for (Text* text : row.all<Text>()) text->colour = Colour::hex(inEffect ? "FFFFFF" : "98A4BE");
    });
}

void UIMonsterAppearsPopup_Information::ClosePopup() {
    node().hide();
    OnClosePopup();
}
