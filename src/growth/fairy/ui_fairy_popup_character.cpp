/*
 * Shows the fairy's level, powers, stats and equipment slots, and buys her levels one at a time.
 * Setup redraws the whole panel from the live unit and from the level formulas, and also stores
 * the damage that the next level would add. The level-up button uses that stored gain for its
 * animation before it calls Setup again, so a Setup must come before the first click; onStarted
 * sees to that.
 */
#include "growth/fairy/ui_fairy_popup_character.h"

#include "battle/in_game_manager.h"
#include "battle/units/fairy.h"
#include "battle/units/fairy_manager.h"
#include "battle/units/level_stats.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/level_up.h"
#include "items/power_rise.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_change_stat_anim.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(UIFairyPopup_Character);
COMPONENT(UIFairyPopup_TranscendanceUpgrade);
COMPONENT(UIFairyTranscendanceUpgradeSlot);
COMPONENT(UIFairyTranscendanceUpgradePopup);
COMPONENT(UIFairyUpgradePopup);

// Looked up at each use, so no reference to the unit is kept in the panel.
static const Fairy& fairy() { return *game().InGameManager()->FairyManager->m_Fairy; }

void UIFairyPopup_Character::parts(Binder& b) {
    b.each("Equipment", m_EquipmentEquippableItemSlots);
    b("Research", m_ResearchEquippableItemSlot);
    b("CharacterPower/Value", m_CharacterPowerValueText);
    b("Level/Value", m_LevelValueText);
    b("PotentialPower/Value", m_PotentialPowerValueText);
    b("GeneralStats", m_GeneralStatInfo);
    b("NextLevelGeneralStats", m_NextLevelGeneralStatsText);
    b("DetailStats", m_DetailStatsInfo);
    b("UIChangeStatAnim", m_DetailStatsChangeAnim);
    b("LevelUpButton", m_LevelUpButton);
    b("LevelUpButton/Face/Words/Text", price_);
}

void UIFairyPopup_Character::onCreated() {
    // The repeat event shares the click's handler, so each repeat is a purchase of its own with
    // its own check.
    for (auto* event : {&m_LevelUpButton->clicked, &m_LevelUpButton->repeated})
        event->add(this, [this] { OnClickLevelUpButton(); });
}

void UIFairyPopup_Character::ShowPopup() {
    node().show();
    Setup();
}

void UIFairyPopup_Character::Setup() {
    for (size_t i = 0; i < m_EquipmentEquippableItemSlots.size(); i++)
        m_EquipmentEquippableItemSlots[i]->Setup({fairyId, EITEM_TYPE::IT_FAIRY_EQUIPMENT, int(i)});
    m_ResearchEquippableItemSlot->Setup({fairyId, EITEM_TYPE::IT_FAIRY_RESEARCH, 0});

    const Fairy& unit = fairy();
    const int level = levelUp::levelOf(*unit.row());
    // Both come from the level alone, so their difference is the pure gain of one level. The
    // detail rows further down use the unit's live status instead.
    const Status now = levelStats(fairyId, level), next = levelStats(fairyId, level + 1);
    m_dChangeDamage = next.damage - now.damage;
    m_CharacterPowerValueText->setText(
        numberText(DataManager::GetCharacterPower({unit.characterType, &unit.status}), Measure::Amount));
    m_LevelValueText->setText(std::to_string(level));
    m_PotentialPowerValueText->setText(
        numberText(game().DataManager()->calcData.GetCurFairyPotentialPower(), Measure::Amount));
    m_GeneralStatInfo->Setup(ST_GODS_GRACE, now.godsGrace, 0);
    m_NextLevelGeneralStatsText->setText(changeText(next.godsGrace - now.godsGrace, Measure::Amount));
    // Priced for one level from the current one, to match the single level that the button buys.
    price_->setText(numberText(levelUp::cost(*unit.row(), level, 1), Measure::Amount));

    constexpr ESTATUS_TYPE told[] = {ST_DAMAGE,          ST_ATTACK_SPEED,    ST_CRITICAL_CHANCE,
                                     ST_CRITICAL_DAMAGE, ST_PENETRAION_RATE, ST_HIT_RATE};
    // One row for each stat in `told`, in that order; a new entry there is enough to add a row.
    fill<UIStatsInfo>(*m_DetailStatsInfo, told, [&](UIStatsInfo& row, ESTATUS_TYPE stat) {
        row.Setup(stat, unit.status.GetStatusValueByStatusType(stat), 0);
    });
}

void UIFairyPopup_Character::OnClickLevelUpButton() {
    // Any answer but Yes leaves the panel as it is.
    if (levelUp::buy(*fairy().row(), 1) != levelUp::Answer::Yes) return;
    storeTotalPower();
    // Has to play before Setup, which overwrites the gain with that of the following level. If
    // damage is 100, 110 and 123 at levels 4, 5 and 6, buying level 5 plays 10, and Setup then
    // stores 13.
    m_DetailStatsChangeAnim->PlayAnim(ST_DAMAGE, m_dChangeDamage);
    Setup();
}
