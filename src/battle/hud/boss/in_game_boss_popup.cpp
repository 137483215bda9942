/*
 * Runs the HUD of a boss, dungeon or raid fight, driven by events of the battle. Enabling it
 * clears the last fight; a spawned foe adds its hit points and profile; the start of the fight
 * then opens the rest, in a raid after its narration. From there each frame redraws hit points and
 * countdown, while blows and the damage meter feed the raid sums and the best damage. The current
 * battle mode decides at many steps what is shown, so it has to be set before the HUD is enabled.
 */
#include "battle/hud/boss/in_game_boss_popup.h"

#include "battle/battle_mode.h"
#include "battle/hud/boss/auto_switch.h"
#include "battle/hud/boss/in_game_boss_popup_raid_panel.h"
#include "battle/hud/boss/ui_monster_profile.h"
#include "battle/hud/buffs/ui_buff_buff_store_product.h"
#include "battle/hud/buffs/ui_buff_character_fever.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/meter/ui_dps_checker.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(InGameBossPopup);

constexpr float hurryBelow = 6;  // seconds

static InGameManager& battle() { return *game().InGameManager(); }
static UIDPSChecker& meter() { return *game().MainUIManager()->m_UIDpsChecker; }

void InGameBossPopup::parts(Binder& b) {
    b("Title/Text", m_bossBattleTypeNameText);
    b("ChallengeTime", clock_);
    b("ChallengeTime/Text", m_ChallengeTimeText);
    b("ChallengeTime", m_ChallengeTimeScaleCtrl);
    b("UIHPBar", UIEnemyHPBar);
    b("UIMonsterProfile", m_MonsterProfile);
    b("BestDamageText", m_BestDamageText);
    b("GameSpeedText", m_GameSpeedText);
    b("ReturnButton", m_returnButton);
    b("DPSButton", m_DPSButton);
    b("ActiveSkills", skills_);
    b("RaidPanel", m_RaidPanel);
}

void InGameBossPopup::onCreated() {
    battle().EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& boss) { SetupBoss(boss); });
    battle().fightBegins.add(this, [this](Enemy&) { Setup(); });
    battle().fightShown.add(this, [this] {
        if (battleMode().isWonByTime) Setup();  // the night does not wait for a foe
    });
    battle().fightOver.add(this, [this] { onFightOver(); });
    battle().struck.add(this, [this](Character& whom, const Blow& blow, Character&) { onStruck(whom, blow); });
    buffs().productChanged.add(this, [this](EBUFF_STORE_PRODUCT_TYPE) { showGameSpeed(); });
    m_returnButton->clicked.add(this, [this] { OnClickReturnButton(); });
    m_DPSButton->clicked.add(this, [this] { OnClickDPSButton(); });
}

void InGameBossPopup::OnClickReturnButton() { popups().askToLeaveBoss(); }

void InGameBossPopup::OnClickDPSButton() { meter().ShowContent(); }

void InGameBossPopup::SetupBuffStoreProduct(const BuffStoreProductData& product,
                                            const UserDetailBuffStoreProductData& record) {
    node().first<BuffStoreSigns>()->SetBuffStoreProduct(product, record);
}

void InGameBossPopup::SetupFeverGauge() {
    // While hidden nothing is lost, since SetupContentPanel() sets the gauge when the fight
    // begins.
    if (node().isVisible()) SetupFever();
}

void InGameBossPopup::SetupFever() { node().first<UIBuff_CharacterFever>()->SetupGauge(); }

void InGameBossPopup::SetupAuto() { AutoSwitch::refreshAll(node()); }

void InGameBossPopup::OnClickAutoBossChallenge(bool isOn) {
    AutoSwitch::OnClickAutoBattleToggle(isOn);
    SetupAuto();
}

void InGameBossPopup::OnClickContinuousBattle(bool isOn) {
    AutoSwitch::OnClickContinuousBattleToggle(isOn);
    SetupAuto();
}

// --- while the foe approaches ---

void InGameBossPopup::onEnabled() {
    begun_ = false;
    // A time left of zero or more never cuts to -1, so the first frame is sure to write the clock.
    shownTime_ = -1;
    fullLife_ = m_BestDamage = 0;
    m_dTotalRaidScore = m_dGained_damage_amount = m_dReceived_damage_amount = 0;
    node().opacity = 1;
    clock_->hide();
    skills_->hide();
    m_returnButton->node().hide();
    m_MonsterProfile->node().hide();
    m_RaidPanel->node().show(battleMode().hasRaidPanel);
    m_BestDamageText->setText("");
    m_GameSpeedText->setText("");
    SetupBossBattleTypeName();
}

void InGameBossPopup::SetupBossBattleTypeName() { m_bossBattleTypeNameText->setText(nameOf(battleMode().name)); }

void InGameBossPopup::SetupBoss(Enemy& boss) {
    if (battleMode().isField) return;
    m_EnemyData = boss.row();
    // Grows with each spawn and is not reduced when a foe falls: three foes of 100 make 300, the
    // full bar for HudSummed in showLife().
    fullLife_ += boss.status.healthPoint;
    // The raid panel needs this row later for the king's lines, so it is handed over at the spawn,
    // before Setup().
    if (battleMode().hasRaidPanel) m_RaidPanel->SetupRaidBoss(boss.row());
    showProfile(&boss);
}

/// Without a boss the mode's row has to say everything, as the night raid's does.
void InGameBossPopup::showProfile(const Enemy* boss) {
    const BattleMode& mode = battleMode();
    const int stage = game().UserManager()->m_UserMapData.stage;
    // The floor label and the mode's icon come first; a raid monster's own name and picture
    // replace them, and a stage boss fills in what is still empty.
    std::string name = floorLabel(battle().CurrentFight()), icon = mode.icon;
    if (auto* king = boss ? dynamic_cast<const RaidMonsterData*>(boss->row()) : nullptr) {
        name = nameOf(king->textcode_name);
        icon = king->cut_icon_name;
    }
    if (boss && name.empty()) name = game().DataManager()->GetStageMonsterName(boss->m_iTargetLevel, true);
    if (boss && icon.empty()) icon = boss->row()->icon_name;
    m_MonsterProfile->node().show();
    // An empty place means that the profile shows the player's current stage number instead.
    if (*mode.place) m_MonsterProfile->Setup(ownText(mode.place), name, icon);
    else m_MonsterProfile->Setup(stage, name, icon);
}

// --- the fight ---

void InGameBossPopup::Setup() {
    // fightBegins and fightShown can both lead here in one fight; exchange() sets the flag and
    // tells whether it was set already.
    if (std::exchange(begun_, true)) return;
    if (!battleMode().hasRaidPanel) return SetupContentPanel();
    showProfile(battle().EnemyManager->GetCurLiveEnemy());
    // Transparent until the raid panel calls back after its opening; content and countdown start
    // only then, so the narration comes before the clock is switched on.
    node().opacity = 0;
    m_RaidPanel->Setup([this] {
        node().opacity = 1;
        SetupContentPanel();
    });
}

void InGameBossPopup::SetupContentPanel() {
    SetupActiveSkill();
    // Leaving is withheld while a main quest is in progress, except in a raid.
    m_returnButton->node().show(battleMode().hasRaidPanel || !game().QuestManager()->IngMainQuest());
    SetupPlayerHPBar();
    SetupEnemyHPBar();
    SetupFever();
    SetActiveChallengeTime(true);
    SetupAuto();
    showGameSpeed();
    SetupBestDamage();
    // Removing first keeps the HUD from listening twice. The listener is in place before the meter
    // starts, so its first change is not missed.
    meter().OnChangedValue.remove(this);
    meter().OnChangedValue.add(this, [this] { OnChangedDamageValue(); });
    meter().StartDamageCheck();
}

/// Each button takes the skill of its slot when it is shown.
void InGameBossPopup::SetupActiveSkill() {
    skills_->show(battleMode().hasRaidPanel || game().QuestManager()->CheckClearedMainQuest("Character Transcendence"));
}

void InGameBossPopup::SetupPlayerHPBar() { InGameEffectCanvas::Instance()->barOf(*battle().CharacterManager->hero()); }

void InGameBossPopup::SetupEnemyHPBar() {
    showLife();
    const Enemy* boss = battle().EnemyManager->GetCurLiveEnemy();
    UIEnemyHPBar->SetupTribe(boss ? boss->row()->monster_tribe_type : EMONSTER_TRIBE_TYPE::MTT_NONE);
}

void InGameBossPopup::SetActiveChallengeTime(bool bActive) {
    battle().InGameTimeManager->m_bCheckBossChallengeTime = bActive;
    clock_->show(bActive);
}

float InGameBossPopup::TotalBattleTime() const { return battleMode().seconds; }

void InGameBossPopup::showGameSpeed() {
    // The bonus is a percentage: 50 makes 1 + 50 / 100 = 1.5 in a raid. Elsewhere the level from
    // gameSpeedLevel() is shown.
    const double faster = game().NumericalControlManager()->m_IncreaseGameSpeed.m_fMultiplyNumerical;
    m_GameSpeedText->setText(battleMode().hasRaidPanel ? "x" + plainNumber(1 + faster / 100)
                                                       : ownText("x{0}배", {std::to_string(gameSpeedLevel(faster))}));
}

void InGameBossPopup::onFightOver() {
    // Saved here because onEnabled() sets the best damage back to 0 for the next fight.
    if (battleMode().countsRaidDamage) game().UserManager()->m_UserDungeonData.SetBossRaidBestDamage(m_BestDamage);
    meter().OnChangedValue.remove(this);
    game().UIManager()->ClosePopup("UINoticePopup");  // there is nothing left to give up
}

// --- damage ---

void InGameBossPopup::OnChangedDamageValue() {
    const CharacterDamageCheckData* leader = meter().GetTheCharacterWithTheHighestDPS();
    // The best only rises. At 120, a new leader with 90 changes nothing, and one with 150 replaces
    // it.
    if (!leader || leader->bestdamage <= m_BestDamage) return;
    m_BestDamage = leader->bestdamage;
    SetupBestDamage();
}

void InGameBossPopup::SetupBestDamage() {
    m_BestDamageText->setText(ownText("최고 데미지") + UtilsClass::DoubleToString(m_BestDamage));
}

void InGameBossPopup::onStruck(Character& whom, const Blow& blow) {
    // Blows on somebody who is dead, and all blows after the hero's death, are left out of the
    // raid sums.
    if (!battleMode().countsRaidDamage || whom.isDead() || battle().CharacterManager->hero()->isDead()) return;
    if (whom.characterType == eCharacterType::CT_ENEMY) CalcBossRaidScore(blow.amount, 0);
    else CalcBossRaidScore(0, blow.amount);
}

void InGameBossPopup::CalcBossRaidScore(double dGained_damage_amount, double dReceived_damage_amount) {
    m_dGained_damage_amount += dGained_damage_amount;
    m_dReceived_damage_amount += dReceived_damage_amount;
    m_dTotalRaidScore = std::max(0.0, m_dGained_damage_amount);
}

// --- each frame ---

void InGameBossPopup::onFrame() {
    showLife();
    showClock();
}

/// Of everybody who still stands on the other side, or of what the party guards.
void InGameBossPopup::showLife() {
    using enum BattleMode::Life;
    UIEnemyHPBar->SetDoubleToString(!battleMode().hasRaidPanel);
    // Something to guard takes the bar over from the foes, whatever the mode's setting for life.
    if (const Character* guarded = battle().InGameObjectManager->guarded()) {
        UIEnemyHPBar->SetGuageColor(Colour::hex("3FBF8F"));
        return UIEnemyHPBar->SetupHPBar(guarded->m_curHP, guarded->status.healthPoint);
    }
    if (battleMode().life != Hud && battleMode().life != HudSummed) return UIEnemyHPBar->Release();
    // Hit points left are summed over the living, while the full value is that of the last one
    // visited. HudSummed therefore measures against fullLife_: with three foes of 100, one fallen
    // and two unhurt, the bar stands at 200 of 300.
    double left = 0, full = 0;
    int more = 0;
    for (const Enemy* enemy : battle().EnemyManager->live()) {
        left += enemy->m_curHP;
        full = enemy->status.healthPoint;
        more = enemy->moreBars();
    }
    if (more > 0) return UIEnemyHPBar->SetupHPBar(left, full, more);
    UIEnemyHPBar->SetGuageColor(Colour::hex("F0413E"));
    UIEnemyHPBar->SetupHPBar(left, battleMode().life == HudSummed ? fullLife_ : full);
}

void InGameBossPopup::showClock() {
    const float left = battle().InGameTimeManager->m_BossChallengeTime;
    // The text changes once per whole second, as 5.9 and 5.1 both cut to 5. This also paces the
    // pulse at the end, which plays once for each new second instead of restarting every frame.
    if (int(left) == shownTime_) return;
    shownTime_ = int(left);
    m_ChallengeTimeText->setText(battleMode().hasRaidPanel ? UtilsClass::ConvertFloatToTime(left, 2)
                                                           : std::to_string(shownTime_));
    // With a limit of 6, a time of 6.0 is still calm and 5.9 already hurries, so the colour turns
    // as the whole seconds reach 5.
    const bool hurry = left < hurryBelow;
    m_ChallengeTimeText->colour = Colour::hex(hurry ? "F0413E" : "FFF3DA");
    if (hurry && clock_->isShown()) m_ChallengeTimeScaleCtrl->play();
}
