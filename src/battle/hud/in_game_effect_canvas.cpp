/*
 * Shows the battle's feedback above the field. onCreated subscribes to hits, status effects,
 * skills, fever and speech; the handlers mostly take a piece from a Stock, place it and let it
 * play. World positions pass through GetSpawnWorldPostionToViewPort, which gives canvas units from
 * the centre, so offsets added before it are in world units and those added after it in canvas
 * units. A change of battle mode calls Release, which clears what belonged to the old one.
 */
#include "battle/hud/in_game_effect_canvas.h"

#include "battle/battle_mode.h"
#include "battle/hud/boss/ui_boss_kill_concentraion_line.h"
#include "battle/hud/buffs/ui_fever_fire_fly_effect.h"
#include "battle/hud/buffs/ui_fever_info.h"
#include "battle/hud/places.h"
#include "battle/hud/stock.h"
#include "battle/hud/ui_active_skill_icon_effect.h"
#include "battle/hud/ui_combo.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/hud/ui_number_effect.h"
#include "battle/in_game_manager.h"
#include "battle/raids/raid_monster.h"
#include "battle/skills/buff_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/party.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/numerical.h"
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/world/particles.h"
#include "ui/navigation.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(InGameEffectCanvas);

static InGameManager& battle() { return *game().InGameManager(); }

// A static inside a function is built on first use, so it is ready whenever onCreated assigns it.
// The canvas created last is the one that Instance returns.
static Part<InGameEffectCanvas>& instance() {
    static Part<InGameEffectCanvas> one;
    return one;
}
InGameEffectCanvas* InGameEffectCanvas::Instance() { return instance(); }

void InGameEffectCanvas::parts(Binder& b) {
    b("NumberEffects", numbers_);
    b("UIHPBars", bars_);
    b("UIStatusEffects", notices_);
    b("UIRunConcentraionLine", m_UIRunConcentraionLine);
    b("Combos/UICombo", m_UICombo);
    b("UIBossKillConcentraionLine", m_UIBossKillConcentraionLine);
    b("Speechbubbles", speeches_);
    b("FeverFireFlyEffects", fireFlies_);
    b("UIFeverInfo", m_UIFeverInfo);
    b("ActiveSkillIconEffects", icons_);
}

void InGameEffectCanvas::onCreated() {
    instance() = this;
    // The local hides the file's function of the same name, hence the leading colons. Lambdas that
    // capture it refer to the manager itself, which must live as long as they do.
    InGameManager& battle = ::battle();
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character& by) { onStruck(whom, blow, by); });
    battle.modeChanged.add(this, [this] { Release(); });
    battle.fightBegins.add(this, [this](Enemy& boss) { showStageEffects(boss); });
    StatusEffectManager& effects = *battle.StatusEffectManager;
    effects.received.add(this, [this](Character& whom, const StatusEffectData& row) { ShowStatusEffect(whom, row); });
    effects.ended.add(this, [this](Character& whom, const StatusEffectData& row) { ReleaseStatusEffect(whom, row); });
    battle.skillCalled.add(this, [this](Character& who, const PlayerSkillData& skill) {
        SetActiveSkillIconEffect(skill.icon_name, aboveHead(who) + Vec2{0, 1.2f});  // above her bar
    });
    buffs().productStarted.add(this, [this, &battle](const BuffStoreProductData& product) {
        SetActiveSkillIconEffect(product.icon_name, battle.CharacterManager->hero()->hitPoint(Character::Head));
    });
    battle.FeverManager->OnActiveFever.add(this, [this] { ShowFeverInfo(); });
    battle.feverBegan.add(this, [this](Character& who) {
        const Vec2 onHerHat = who.hitPoint(Character::Head) + Vec2{0, 0.35f};
        ShowSpeechBubble_Top_Party_Special_Attack_NoAnim(onHerHat, "FEVER", 1, nullptr);
    });
    battle.said.add(this, [this](const Figure& who, const std::string& text, float seconds) {
        ShowSpeechBubble(who, text, Speech::Dark, seconds);
    });
    battle.specialAttack.add(
        this, [this](Party& who, const std::string& name) { ShowSpeechBubble(who, nameOf(name), Speech::Special, 1); });
}

void InGameEffectCanvas::onFrame() {
    // Set anew in every frame, so the lines also follow a change of game speed while the hero is
    // moving.
    SetActiveRunConcentraionLine(battle().CharacterManager->hero()->state == eState::Move);
}

void InGameEffectCanvas::Release() {
    ReleaseSpeechBubbles();
    ReleaseAllHPBars();
    ReleaseAllStatusEffect();
    ReleaseAllGoldenFlexEffect();
}

void InGameEffectCanvas::ShowFadeInOut(std::function<void()> atBlack, std::function<void()> atEnd) {
    constexpr float delay = 0.2f, m_fFadeInOutTimeLength = 1;
    // Changed at once and not at black, so code that asks for the type during the fade already
    // sees it. InGameUIManager holds back its fever cut-in that way.
    game().m_GameType = EGAME_TYPE::GT_LOADING;
    game().SubPopupPanel()->m_UIEffectPopup->ShowCurtain(
        {{0, 0, 0}, delay, m_fFadeInOutTimeLength, 0, m_fFadeInOutTimeLength, std::move(atBlack), std::move(atEnd)});
}

// --- coordinates ---

void InGameEffectCanvas::SetCamera(Camera* camera) { MainCamera = camera; }

Vec2 InGameEffectCanvas::GetWorldToScreenPoint(Vec2 world) const {
    return node().matrix() * GetSpawnWorldPostionToViewPort(world);
}

Vec2 InGameEffectCanvas::GetSpawnWorldPostionToViewPort(Vec2 world) const {
    const Camera* camera = MainCamera ? MainCamera.get() : Camera::main();
    // Subtracting a half moves the origin to the centre: on a canvas of 1000 by 600, the viewport
    // point (0.75, 0.5) becomes (250, 0). The scene's main camera serves when none was set, and
    // without either the result is a default Vec2.
    return camera ? (camera->toViewport(world) - Vec2{0.5f, 0.5f}) * node().size() : Vec2{};
}

// --- hits ---

void InGameEffectCanvas::onStruck(Character& whom, const Blow& blow, Character& by) {
    auto* enemy = dynamic_cast<Enemy*>(&whom);
    // barOf may lend a free bar to a unit that has none, so a dead one isn't asked for. Its number
    // is then placed from the figure itself.
    const UIHPBar* bar = whom.isDead() ? nullptr : barOf(whom);
    // Of what the party takes, only a king's blows are worth telling.
    if (!enemy && &whom != battle().InGameObjectManager->guarded() && !dynamic_cast<RaidMonster*>(&by)) return;
    // Left and right in turn, between the party and the quest cards.
    const Vec2 aside{struck_++ % 2 ? -0.8f : -0.3f, 0};
    // struck_ starts at 0, so the first number shifts 0.3 to the left, the second 0.8, the third
    // 0.3 again. Blows that returned above don't advance the count.
    Vec2 at = (bar && bar->unit() ? bar->steadyHead() : aboveHead(whom)) + Vec2{0, 1};
    // A boss reaches up to its bar, so its numbers are placed behind it.
    if (enemy && battleMode().life == BattleMode::Life::Hud) at = {at.x + 3.9f, 1.2f};
    SetNumberEffect(blow.amount, at + aside, blow.type, by);
}

void InGameEffectCanvas::AddCombo(const Enemy* enemy) {
    if (!enemy) return ReleaseCombo();
    m_UICombo->AddCombo();
    // Behind the head, so that the face stays free, and inside the screen with room for its jump.
    constexpr float margin = 50, belowTheNumbers = -70;
    const Vec2 at =
        GetSpawnWorldPostionToViewPort(enemy->hitPoint(Character::Head) + Vec2{enemy->GetWidth() / 2 + 1.3f, 0.5f});
    // Leaves the counter's full width and the margin free to the right of its position. On a
    // canvas 1000 wide, a counter 200 wide gets an x of at most 500 - 200 - 50 = 250.
    const float rightmost = node().size().x / 2 - m_UICombo->node().size().x - margin;
    m_UICombo->node().setPosition({std::min(at.x, rightmost), std::min(at.y, belowTheNumbers)});
}

void InGameEffectCanvas::ReleaseCombo() { m_UICombo->ReleaseCombo(); }

/// The colour of a damage number: by damage type for magic and tools, otherwise by the attacker.
static Colour colourOf(eCharacterType by, eDamageType type) {
    static const Colour magic = Colour::hex("00AEE8"), tool = Colour::hex("A8D08E");
    // Indexed by the number of the attacker's eCharacterType, so a new kind of character needs an
    // entry here, in the enum's order. Enemies return before the lookup and get the default colour
    // even for magic.
    static const Colour own[] = {{}, Colour::hex("FFEB04"), Colour::hex("F0A800"), {}};
    if (by == eCharacterType::CT_ENEMY) return {};
    return type == eDamageType::eMagic ? magic : type == eDamageType::eUtil ? tool : own[int(by)];
}

void InGameEffectCanvas::SetNumberEffect(double amount, Vec2 world, eDamageType type, const Character& by) {
    auto* number = numbers_->take<UINumberEffect>();
    // The stock can come back empty, and then the hit is shown without a number.
    if (!number) return;
    const std::string text = type == eDamageType::eMiss ? "MISS" : UtilsClass::DoubleToUnitString(amount);
    const Vec2 at = GetSpawnWorldPostionToViewPort(world);
    const float belowTheHud = battleMode().isField ? 200 : 150;  // numbers rise, and a fight has its bar up there
    // A tall monster leaves no room above his bar, so his numbers stand left of it.
    const float besideTheBar = battleMode().isField && at.y > belowTheHud + 10 ? 250 : 0;
    // On the road a point at y = 230 is lowered to 200 and moved 250 to the left, since 230 is
    // over 210. A point at 205 is only lowered. In a fight the limit is 150 and nothing moves
    // sideways.
    number->ShowEffect(text, type, colourOf(by.characterType, type),
                       {at.x - besideTheBar, std::min(at.y, belowTheHud)});
    // Comes after ShowEffect, so the new number already has its text and place when the older ones
    // make room for it.
    for (Node* older : numbers_->node().children())
        if (older->isShown() && older != &number->node()) older->get<UINumberEffect>()->makeRoomFor(*number);
}

void InGameEffectCanvas::SetActiveSkillIconEffect(const std::string& iconName, Vec2 world) {
    // Added after the conversion, so these are canvas units and not world units.
    constexpr Vec2 halfANumber{0, 24};
    if (auto* icon = icons_->take<UIActiveSkillIconEffect>())
        icon->ShowEffect(iconName, GetSpawnWorldPostionToViewPort(world) + halfANumber);
}

void InGameEffectCanvas::SetActiveRunConcentraionLine(bool bActive) {
    // The multiplier is a percentage. At 100 the lines run at speed 1 and rate 17.5, at 200 at
    // speed 1.5 and rate 30.
    const float faster = float(game().NumericalControlManager()->m_IncreaseGameSpeed.m_fMultiplyNumerical) * 0.01f;
    m_UIRunConcentraionLine->simulationSpeed = 0.5f + faster * 0.5f;
    m_UIRunConcentraionLine->rate = 5 + faster * 12.5f;
    m_UIRunConcentraionLine->emit(bActive);
}

/// The stage's buffs rise from its boss, its debuffs from the hero.
void InGameEffectCanvas::showStageEffects(Enemy& boss) {
    // A boss may come without a stage row, and the lists below are looked up through it.
    if (!battleMode().hasStageEffects || !boss.stageRow()) return;
    const DataManager& data = *game().DataManager();
    for (auto* buff : data.GetStageMonsterBuff(boss.stageRow()->boss_buff_idx, EBUFF_TYPE::BT_BUFF))
        ShowBuffDebuff(boss, *buff);
    for (auto* debuff : data.GetStageMonsterBuff(boss.stageRow()->boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF))
        ShowBuffDebuff(*battle().CharacterManager->hero(), *debuff);
}

void InGameEffectCanvas::SetBossKillConcentrationLine(Node* targetObj) {
    m_UIBossKillConcentraionLine->Setup(targetObj);
}

// --- fever ---

void InGameEffectCanvas::ShowFeverInfo() { m_UIFeverInfo->ShowFeverInfo(); }

void InGameEffectCanvas::ShowFeverFireFlyEffect(const Character& from, std::function<void()> landed) {
    constexpr float m_fFireFlyTimeLength = 1.5f;
    // The road has its gauge, and so has a fight.
    const Node* gauge = findControl("InGameBossPopup", "UIFever_CharacterFever");
    // The fight's gauge is asked first; the road's is the fallback when that one is missing or
    // hidden.
    if (!gauge || !gauge->isVisible()) gauge = findControl("MainUIManager", "UIFever_CharacterFever");
    // Here, and when no spark is free, landed is dropped without a call. InGamePanel::Touch counts
    // the fever in that callback, so such a tap adds nothing to it.
    if (!gauge || !gauge->isVisible()) return;
    auto* spark = fireFlies_->take<UIFeverFireFlyEffect>();
    if (!spark) return;
    // The gauge isn't looked up on this canvas, so its screen centre is brought into canvas units
    // by the inverse of the matrix that GetWorldToScreenPoint applies.
    const Vec2 start = GetSpawnWorldPostionToViewPort(from.hitPoint(Character::Body)),
               end = node().matrix().inverse() * gauge->screenRect().center();
    spark->StartFireFly(start, GetFireFlyCenterPosition(start, end), end, m_fFireFlyTimeLength, std::move(landed));
}

Vec2 InGameEffectCanvas::GetFireFlyCenterPosition(Vec2 start, Vec2 end) const {
    // It bends towards a random point, or away from it. That point is measured from the lower left corner.
    const Vec2 corner = node().size() * -0.5f, middle = mix(start, end, 0.5f);
    // Reach is the distance from the corner to the larger x and y of the two ends. With the corner
    // at (-500, -300), a start of (-100, 0) and an end of (300, 200), it is (800, 500), so the
    // random point lies between (-500, -300) and (1100, 700).
    const Vec2 reach = Vec2{std::max(start.x, end.x), std::max(start.y, end.y)} - corner;
    const Vec2 pull = corner + reach * Vec2{visualRandom().between(0, 2), visualRandom().between(0, 2)};
    // A factor of 0 keeps the middle and so a straight path, 1 reaches the random point, and a
    // negative one bends to the opposite side.
    return middle + (pull - middle) * visualRandom().between(-1, 1);
}
