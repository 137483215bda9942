/*
 * Lists a unit's stats, one row per entry of a fixed order of stat types. ShowPanel fills the rows
 * once, so values that change later need another Setup.
 */
#include "growth/hub/ui_character_detail_info_panel.h"

#include "battle/units/character.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(UICharacterDetailInfoPanel);

constexpr ESTATUS_TYPE told[] = {
    ST_DAMAGE,
    ST_HEALTH_POINT,
    ST_ATTACK_SPEED,
    ST_CRITICAL_CHANCE,
    ST_CRITICAL_DAMAGE_RESISTANT,
    ST_CRITICAL_DAMAGE,
    ST_CRITICAL_DAMAGE_REDUCTION,
    ST_PENETRAION_RATE,
    ST_ARMOR_RATE,
    ST_HIT_RATE,
    ST_DODGE_RATE,
    ST_MOVE_SPEED,
};

void UICharacterDetailInfoPanel::parts(Binder& b) {
    b("", m_CloseButton);
    b.each("List", m_UIStatsInfos);
}

void UICharacterDetailInfoPanel::onCreated() {
    m_CloseButton->clicked.add(this, [this] { ClosePanel(); });
}

void UICharacterDetailInfoPanel::ShowPanel(const Character& unit) {
    node().show();
    Setup(unit);
}

void UICharacterDetailInfoPanel::Setup(const Character& unit) {
    // Rows and stats pair by index and the shorter list ends the loop: with ten rows, the last two
    // of the twelve stats are left out.
    for (size_t i = 0; i < std::min(std::size(told), m_UIStatsInfos.size()); i++)
        m_UIStatsInfos[i]->Setup(told[i], unit.status.GetStatusValueByStatusType(told[i]), 0);
}

void UICharacterDetailInfoPanel::ClosePanel() {
    node().hide();
    // Called after hiding, and may be empty.
    if (closed) closed();
}
