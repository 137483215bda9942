/*
 * A raid boss with many hit-point bars, who grows stronger with each one he loses. Damage breaks
 * bars, raises his level and reports the score; his states alternate between waiting in Idle and
 * an Attack that is either a normal or a hard strike. While the fight clock runs, onFrame also has
 * him speak his lines at fixed moments.
 */
#include "battle/raids/raid_monster.h"

#include "battle/battle_mode.h"
#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/attack_obj.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/spawn_manager.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "engine/base/random.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(RaidMonster);

constexpr int firstLevel = 100;
/// Who has lost so many lives strikes twice at once.
constexpr int angryAfter = 100;

static InGameManager& battle() { return *game().InGameManager(); }

void RaidMonster::parts(Binder& b) {
    Enemy::parts(b);
    b("Line", m_LineSkeletonAnim);
    b("Chair", m_ChairSkeletonAnim);
}

// --- hit-point bars ---

/// How much stronger he gets with a life fewer, by how many are left.
static int levelsGained(int livesLeft) {
    static constexpr int steps[][2] = {{490, 10},  {480, 20},  {470, 30}, {450, 40},  {430, 50},  {410, 60},
                                       {380, 70},  {350, 80},  {320, 90}, {280, 100}, {240, 200}, {200, 300},
                                       {150, 500}, {100, 700}, {50, 800}, {1, 1000}};
    // The rows fall from high to low, so the first one that fits is the right one: 485 lives left
    // give 20 levels, 495 give 10, and 0 gives none.
    for (auto& [from, levels] : steps)
        if (livesLeft >= from) return levels;
    return 0;
}

// A reset restores the full bars, the first level and the plain attack. Without it only the stats
// are worked out again for the present level, and the current hit points are left to the caller.
void RaidMonster::SetupStatus(bool reset) {
    if (reset) {
        m_iTargetLevel = firstLevel;
        m_iCurHpStep = m_iMaxHpStep;
        m_bAntiStatusEffect = true;
        m_bDoubleSpeed = m_bRageMode = false;
        m_iAttackObjectCount = m_iSpecialAttackCount = 1;
        m_fAttackObjectScale = 1;
        StartRaidBossBattleScript();
    }
    game().DataManager()->calcData.GetMonsterStagePerStatus(status, row(), m_iTargetLevel);
    if (reset) m_curHP = status.healthPoint;
}

void RaidMonster::CalcHPAndSetupStatus(double damage) {
    m_curHP -= damage;
    // Damage left over carries into the next bars. With 30 hit points left, a blow of 250 gives
    // -220; if the next bars hold 110 and 120, that becomes -110 and then 10, so two bars break.
    // The level rises before each refill, so every bar has the size of its own level.
    while (m_curHP <= 0 && m_iCurHpStep > 0) {
        m_iTargetLevel += levelsGained(--m_iCurHpStep);
        SetupStatus(false);
        m_curHP = m_iCurHpStep > 0 ? m_curHP + status.healthPoint : 0;
    }
    CheckHPAndChangePattern();
    const bool isRanked = king()->boss_raid_type == EBOSS_RAID_TYPE::RT_BOSS_RAID_DARK;
    dungeons().BossRaidReduceMonsterHP(brokenBars(), float(score()), isRanked);
}

void RaidMonster::CheckHPAndChangePattern() {
    // The bar that brings the count to 101 triggers this, and it holds until the next reset.
    if (brokenBars() > angryAfter) m_iAttackObjectCount = 2;
}

double RaidMonster::score() const {
    // Each bar is worth 10000, so 3 broken bars and a quarter of the fourth make 32500. After the
    // last bar there is no part to add.
    const double ofThisLife = m_iCurHpStep > 0 ? 1 - m_curHP / status.healthPoint : 0;
    return (brokenBars() + ofThisLife) * 10000;
}

// --- states ---

void RaidMonster::SetupCharacterSpine() {
    if (m_bRageMode) characterSpine->SetupSkin("", {});
    else characterSpine->SetupSkin(row()->skin_name_base, {king()->attachment_skin_name_base});
    auto furnish = [](SkeletonController& piece, const std::string& figure) {
        // The line and the chair are optional: a piece without a skeleton asset is hidden and not
        // set up.
        piece.node().show(game().ResourcesManager()->GetSkeletonDataAsset(figure));
        if (!piece.node().isShown()) return;
        piece.SetupSkeletonDataAsset(figure, "1");
        // On the battle clock, so that the pieces freeze and speed up together with the boss.
        piece.figure().clock = &battleTime();
    };
    furnish(*m_LineSkeletonAnim, row()->spine_name + "-line");
    furnish(*m_ChairSkeletonAnim, row()->spine_name + "-chair");
}

void RaidMonster::begin(eState next) {
    if (next == eState::Idle) {
        waited_ = 0;
        m_LineSkeletonAnim->SetAnimation(0, "idle", true);
        m_ChairSkeletonAnim->SetAnimation(0, "idle", true);
    }
    if (next != eState::Attack) return Enemy::begin(next);
    // Rolled once and captured below, so the clip shown and the strike dealt belong together.
    const bool hard = rolls(king()->skill_chance_amount);
    std::string clip = hard ? king()->animation_name_skill : row()->animation_name_attack;
    if (!hard) m_LineSkeletonAnim->SetAnimation(0, clip, false, pace());
    // The thorn king throws nothing, so a larger attack is another clip of his.
    if (!hard && king()->boss_raid_type == EBOSS_RAID_TYPE::RT_BOSS_RAID_THORN && m_fAttackObjectScale > 1)
        clip += m_iAttackObjectCount > 1 ? "2" : "1";
    // The length is divided by the pace to match the faster clip. Its end leads back to Idle,
    // which starts the next wait from 0.
    act(
        clip, characterSpine->figure().lengthOf(clip) / pace(), [this] { ChangeState(eState::Idle); },
        [this, hard] { hard ? strikeHard() : strike(); });
}

void RaidMonster::fall(std::function<void()> ended) {
    // The party lets go of him before the death clip plays.
    battle().CharacterManager->SetupTargetMonsterToPlayers(nullptr, true);
    fallTime_ = characterSpine->figure().lengthOf(row()->animation_name_die);
    act(row()->animation_name_die, fallTime_, std::move(ended));
}

void RaidMonster::during(eState now) {
    if (now != eState::Idle || !Target) return Enemy::during(now);
    waited_ += time.step() * pace();
    // The clip counts as part of the attack interval: with an attack speed of 3 and a clip of 1.2
    // he waits 1.8. A clip longer than the interval makes him attack in the next frame.
    if (waited_ >= status.attackSpeed - characterSpine->figure().lengthOf(row()->animation_name_attack))
        ChangeState(eState::Attack);
}

void RaidMonster::strike() {
    /// What each of them throws, in the order of EBOSS_RAID_TYPE; the others strike with their own hands.
    static constexpr const char* thrown[] = {"AttackObj_Chandelier", "AttackObj_Cake", "", ""};
    // The type is used as an index, so a new one needs an entry here.
    const std::string key = thrown[int(king()->boss_raid_type)];
    // The target is checked before each throw, because a direct hit may have removed it.
    for (int i = 0; i < m_iAttackObjectCount && Target; i++) {
        auto* object = key.empty() ? nullptr : game().ObjectPoolManager()->GetObject<AttackObj>(key);
        // With nothing to throw, or nothing from the pool, the damage lands directly, so the
        // attack is never lost.
        if (!object) {
            Target->TakeDamage(status.damage, eDamageType::ePhysics, this);
            continue;
        }
        // The second object flies 0.45 seconds instead of 0.3, so the two land one after the
        // other.
        const float flight = 0.3f + 0.15f * float(i);
        Vec2 from = hitPoint(Body), to = Target->hitPoint(Foot);
        if (king()->boss_raid_type == EBOSS_RAID_TYPE::RT_BOSS_RAID_LION) {
            to = battle().FormationManager->GetFormationCenterPosition();
            const Vec2 above = battle().SpawnManager->GetViewportToWorldPointByInGameCamera({0.5f, 1});
            // The picture's height and one more unit lift the starting point over the upper edge
            // of the view.
            const float height = object->node().first<Image>()->naturalSize().y * worldUnit;
            from = above + Vec2{to.x, height + 1} + dice().insideCircle();
        }
        object->node().setWorldPosition(from);
        object->node().setScale(m_fAttackObjectScale);
        object->Fire(*this, *Target, to, status.damage, flight, eDamageType::ePhysics);
    }
}

void RaidMonster::strikeHard() {
    if (!Target) return;
    battle().quake(1, 0.5f);
    for (int i = 0; i < m_iSpecialAttackCount && Target; i++)
        Target->TakeDamage(status.damage * king()->skill_damage_multifly_amount, eDamageType::eMagic, this);
}

// --- lines ---

void RaidMonster::onFrame() {
    Enemy::onFrame();
    speak();
}

void RaidMonster::speak() {
    static constexpr float moments[] = {1, 5, 10, 15, 20, 30, 40, 50};
    const auto& lines = king()->textcode_script_in_battle;
    const auto& clock = *battle().InGameTimeManager;
    // The shorter list sets the limit: of ten lines only the first eight have a moment.
    if (!clock.m_bCheckBossChallengeTime || said_ >= std::min(lines.size(), std::size(moments))) return;
    // With a limit of 60 seconds, the second line comes when 55 are left. At most one line is
    // spoken per frame.
    if (battleMode().seconds - clock.m_BossChallengeTime < moments[said_]) return;
    battle().said(characterSpine->figure(), localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, lines[said_++]), 2.5f);
}
