/*
 * Shows how safe the realm is, as a summary panel and as a table of all levels. Both take the
 * current level from presentSafety, so the row marked in the table agrees with the level on the
 * panel. The figures are read when Setup or Show runs and do not follow later changes by
 * themselves.
 */
#include "world/occupation/safety_panel.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/fill.h"
#include "world/occupation/occupation_manager.h"
#include "world/town_manager.h"

using namespace engine;
using std::to_string;
using Safety = OccupationMapRewardLevelPerData;

COMPONENT(SafetyPanel);
COMPONENT(SafetyTable);

static const OccupationManager& realm() { return *game().TownManager()->OccupationManager(); }

static Safety presentSafety() {
    const Safety* row = realm().GetCurrentOccupationMapRewardLevelPerData();
    return row ? *row : Safety{.target_level = 1, .target_level_max_occupation_count = 1};
}

int foodLimit() { return presentSafety().caravan_food_safe_limit; }

void SafetyPanel::parts(Binder& b) {
    b("LevelText", level_);
    b("Gauge", progress_);
    b("CaravanFoodInfo/Value", food_);
    b("MonsterBuffAndDeBuffInfo/Value", monsters_);
}

void SafetyPanel::Setup() {
    const Safety safety = presentSafety();
    const int freed = realm().CurrentTotalStageCount(), most = safety.target_level_max_occupation_count;
    // Drops the fraction: 12.9 food is shown as 12.
    const auto food = int64_t(game().UserManager()->m_UserGoodsData.CaravanFood);
    level_->setText("Lv." + to_string(safety.target_level));
    // 3 freed sites of 10 fill the gauge to 0.3; with none freed the division is skipped.
    progress_->show(to_string(freed) + " / " + to_string(most), freed > 0 ? double(freed) / most : 0);
    food_->setText(to_string(food) + " / " + to_string(safety.caravan_food_safe_limit));
    monsters_->setText(to_string(freed) + " / " + to_string(safety.reduce_monster_buff_amount));
}

void SafetyTable::parts(Binder& b) { b("InformationPanel/List", rows_); }

void SafetyTable::onCreated() {
    // The whole table acts as its own close button.
    node().need<Button>().clicked.add(this, [this] { node().hide(); });
}

void SafetyTable::Show() {
    node().show();
    const int present = presentSafety().target_level;
    fill(*rows_, realm().GetOccupationMapRewardLevelPerDataList(), [&](Node& row, const Safety& safety) {
        auto write = [&](const char* column, int value) { row.find(column)->get<Text>()->setText(to_string(value)); };
        row.find("SeletedPanel")->show(safety.target_level == present);
        write("LevelText", safety.target_level);
        write("OccupiedCountText", safety.target_level_max_occupation_count);
        // This column carries the food limit, despite its name.
        write("OccupationCoinText", safety.caravan_food_safe_limit);
        write("ReduceBuffAndDeBuffText", safety.reduce_monster_buff_amount);
    });
}
