/*
 * Fills a panel about the coming fight from one Foe, which Show() copies and the other methods
 * read again later. Stats, signs and the needed power are worked out from its monster and stage
 * through the data manager; a foe without a monster shows just its texts and needs no power. The
 * info button swaps the player's half for the foe's stats, and a change of stats in the battle
 * refreshes the power numbers.
 */
#include "battle/hud/boss/foe_panel.h"

#include "battle/hud/ui_hp_bar_status_effect.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/skills/active_skill_view.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(FoePanel);

static void showIcon(Image& image, const std::string& name) { image.setSprite(iconOf(name)); }

void FoePanel::parts(Binder& b) {
    b("StageInfo/Text", m_StageText);
    b("MonsterInfo/InfoButton", m_InfoButton);
    b("MonsterInfo/Desc/Name/Text", m_NameText);
    b("MonsterInfo/Desc/Level/Text", m_LevelText);
    b("MonsterInfo/Desc/UIMonsterCard/IconImage", m_IconImage);
    b("MonsterInfo/Desc/RequiredPower/ValueText", m_RequiredCombatPowerText);
    b("MonsterInfo/Desc/MonsterProperty/Tribe", m_TribeIcon);
    b("MonsterInfo/Desc/MonsterProperty/Signs", effects_);
    b("MyInfo", m_MyInfoTR);
    b("MyInfo/MyPower/ValueText", m_MyCombatPowerText);
    b("StatusInfo", m_StatusInfoTR);
    b("MyInfo/Skills", skills_);
}

void FoePanel::onCreated() {
    m_InfoButton->clicked.add(this, [this] { OnClickInfoButton(); });
    m_TribeIcon->node().need<Button>().clicked.add(this, [this] { OnClickTribeIcon(); });
    for (UIHPBarStatusEffect* sign : effects_->all<UIHPBarStatusEffect>())
        sign->Button().clicked.add(this, [this, sign] { OnClickStatusEffectIcon(*sign); });
    // A player who goes away to grow stronger comes back to the same panel.
    if (auto* battle = game().InGameManager())
        battle->statsChanged.add(this, [this](Character&) {
            // A hidden panel can skip this, as Show() works the power out afresh.
            if (node().isVisible()) showPower();
        });
}

void FoePanel::OnClickTribeIcon() {
    if (foe_.monster) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(foe_.monster->monster_tribe_type);
}

void FoePanel::OnClickStatusEffectIcon(const UIHPBarStatusEffect& icon) {
    if (icon.MonsterBuff()) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(icon.MonsterBuff());
}

void FoePanel::Show(const Foe& foe) {
    foe_ = foe;
    m_NameText->setText(foe.name);
    // The pointer serves as a yes or no: without a monster the tribe, picture and signs are
    // hidden, so their old contents need no clearing.
    for (Node* part : {&m_TribeIcon->node(), &m_IconImage->node(), effects_.get()}) part->show(foe.monster);
    showStats();
    if (foe.monster) {
        showIcon(*m_TribeIcon, DataManager::GetMonsterTribeIconName(foe.monster->monster_tribe_type));
        showIcon(*m_IconImage, foe.monster->icon_name);
        showEffects();
    }
    // Stage 7 reads as Lv.70.
    m_LevelText->setText("Lv." + std::to_string(foe.stage * 10));
    m_StageText->setText(foe.caption);
    showPower();
    SetupSkillInfo();
    setDetailed(false);
}

// Compares the party's total power with what the monster has on this stage. Equal power already
// counts as enough and shows green.
void FoePanel::showPower() {
    const DataManager& data = *game().DataManager();
    const double ours = data.GetTotalPower(),
                 needed = foe_.monster ? data.GetMonsterPower(foe_.monster, foe_.stage) : 0;
    m_RequiredCombatPowerText->setText(UtilsClass::DoubleToString(needed));
    m_MyCombatPowerText->setText(UtilsClass::DoubleToString(ours));
    m_MyCombatPowerText->colour = Colour::hex(ours < needed ? "FF7A70" : "7FE6B0");
}

void FoePanel::Release() {
    // Emptying foe_ first is what makes showEffects() find no effects and release all the signs.
    foe_ = {};
    showEffects();
    setDetailed(false);
}

void FoePanel::SetupSkillInfo() {
    int slot = 0;
    // Views are numbered from 0 in the order in which the tree lists them.
    for (UIActiveSkillInfo* view : skills_->all<UIActiveSkillInfo>()) view->Setup(slot++);
}

// Fills the signs in a fixed order, buffs, debuffs, then ailments, and releases the rest. With
// five signs, two buffs and one debuff, signs 0 to 2 are set and 3 and 4 released. Effects beyond
// the last sign are dropped.
void FoePanel::showEffects() {
    const DataManager& data = *game().DataManager();
    const auto slots = effects_->all<UIHPBarStatusEffect>();
    size_t used = 0;
    auto put = [&](const auto& effects) {
        for (const auto* effect : effects)
            if (used < slots.size()) slots[used++]->Setup(*effect);
    };
    if (const auto* stage = foe_.effects) {
        put(data.GetStageMonsterBuff(stage->boss_buff_idx, EBUFF_TYPE::BT_BUFF));
        put(data.GetStageMonsterBuff(stage->boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF));
        put(data.GetMonsterStatusEffectData(stage->boss_status_ailment));
    }
    while (used < slots.size()) slots[used++]->Release();
}

/// A boss has all its stats listed, an ordinary monster the defensive ones, and others none.
static std::vector<ESTATUS_TYPE> listedStats(const MonsterData* monster) {
    using enum ESTATUS_TYPE;
    using enum eStageMonsterType;
    if (!monster || monster->monster_type != eMonsterType::MT_STAGE_MONSTER) return {};
    const eStageMonsterType kind = monster->stage_monster_type;
    if (kind == SMT_NORMAL)
        return {
            ST_HEALTH_POINT, ST_CRITICAL_DAMAGE_RESISTANT, ST_CRITICAL_DAMAGE_REDUCTION, ST_ARMOR_RATE, ST_DODGE_RATE,
            ST_MOVE_SPEED};
    if (kind != SMT_NORMAL_BOSS && kind != SMT_MIDDLE_BOSS && kind != SMT_CONTINENTAL_BOSS) return {};
    std::vector<ESTATUS_TYPE> stats{ST_DAMAGE, ST_HEALTH_POINT, ST_ATTACK_SPEED};
    // Takes in the whole stretch of the enum between these two, so the order of ESTATUS_TYPE
    // decides what a boss lists; a value inserted there appears here too.
    for (int i = int(ST_CRITICAL_CHANCE); i <= int(ST_MOVE_SPEED); i++) stats.push_back(ESTATUS_TYPE(i));
    return stats;
}

void FoePanel::showStats() {
    Status status;
    // Without a monster the status stays as constructed, which does not matter: the list of stats
    // is empty then and no row reads it.
    if (foe_.monster) game().DataManager()->calcData.GetMonsterStagePerStatus(status, foe_.monster, foe_.stage);
    fill<UIStatsInfo>(*m_StatusInfoTR, listedStats(foe_.monster), [&](UIStatsInfo& row, ESTATUS_TYPE stat) {
        row.Setup(stat, status.GetStatusValueByStatusType(stat), 0);
    });
}

void FoePanel::setDetailed(bool on) {
    m_bDetailedInfo = on;
    m_InfoButton->node().find("On")->show(on);
    m_StatusInfoTR->show(on);
    m_MyInfoTR->show(!on);
}
