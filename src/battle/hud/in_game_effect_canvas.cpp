#include "battle/hud/in_game_effect_canvas.h"

#include "battle/battle_mode.h"
#include "battle/hud/battle_effect.h"
#include "battle/hud/boss/ui_boss_kill_concentraion_line.h"
#include "battle/hud/buffs/ui_fever_fire_fly_effect.h"
#include "battle/hud/places.h"
#include "battle/hud/stock.h"
#include "battle/hud/ui_active_skill_icon_effect.h"
#include "battle/hud/ui_combo.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/hud/ui_number_effect.h"
#include "battle/in_game_manager.h"
#include "battle/raids/raid_monster.h"
#include "battle/skills/buff_manager.h"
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
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(InGameEffectCanvas);

static InGameManager& battle() { return *game().InGameManager(); }

static Part<InGameEffectCanvas>& instance() {
    static Part<InGameEffectCanvas> one;
    return one;
}
InGameEffectCanvas* InGameEffectCanvas::Instance() { return instance(); }

void InGameEffectCanvas::parts(Binder& b) {
    b("NumberEffects", numbers_);
    b("UIHPBars", bars_);
    b("Combos/UICombo", m_UICombo);
    b("UIBossKillConcentraionLine", m_UIBossKillConcentraionLine);
    b("Speechbubbles", speeches_);
    b("FeverFireFlyEffects", fireFlies_);
    b("ActiveSkillIconEffects", icons_);
}

void InGameEffectCanvas::onCreated() {
    instance() = this;
    InGameManager& battle = ::battle();
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character& by) { onStruck(whom, blow, by); });
    battle.buried.add(this, [this](Enemy&) { m_UICombo->ReleaseCombo(); });
    battle.modeChanged.add(this, [this] {
        m_UICombo->ReleaseCombo();
        ReleaseAllHPBars();
        speeches_->releaseAll();
    });
    battle.skillCalled.add(this, [this](Character& who, const PlayerSkillData& skill) {
        SetActiveSkillIconEffect(skill.icon_name, aboveHead(who) + Vec2{0, 1.2f});  // above her bar
    });
    buffs().productStarted.add(this, [this, &battle](const BuffStoreProductData& product) {
        SetActiveSkillIconEffect(product.icon_name, battle.CharacterManager->hero()->hitPoint(Character::Head));
    });
    battle.feverBegan.add(this, [this](Character& who) { ShowSpeechBubble(who, "FEVER", Speech::Special, 1); });
    battle.said.add(this, [this](const Figure& who, const std::string& text, float seconds) {
        ShowSpeechBubble(who, text, Speech::Dark, seconds);
    });
    battle.specialAttack.add(
        this, [this](Party& who, const std::string& name) { ShowSpeechBubble(who, nameOf(name), Speech::Special, 1); });
}

Vec2 InGameEffectCanvas::GetSpawnWorldPostionToViewPort(Vec2 world) const {
    const Camera* camera = Camera::main();
    return camera ? (camera->toViewport(world) - Vec2{0.5f, 0.5f}) * node().size() : Vec2{};
}

// --- blows ---

void InGameEffectCanvas::onStruck(Character& whom, const Blow& blow, Character& by) {
    auto* enemy = dynamic_cast<Enemy*>(&whom);
    // Of what the party takes, only a king's blows are worth telling.
    if (!enemy && &whom != battle().InGameObjectManager->guarded() && !dynamic_cast<RaidMonster*>(&by)) return;
    // Each stands beside the last one, between the party and the quest cards.
    static constexpr Vec2 places[] = {{0.3f, 0}, {-1.1f, 0.5f}, {0.4f, 1}, {-1, 1.5f}, {-0.3f, 0.3f}};
    const Vec2 aside = places[struck_++ % std::size(places)];
    Vec2 at = aboveHead(whom) + Vec2{0, 1};
    // A boss reaches up to his bar, so his numbers stand behind him.
    if (enemy && battleMode().life == BattleMode::Life::Hud) at = {at.x + 3.2f, 0.7f};
    SetNumberEffect(blow.amount, at + aside, blow.type, by);
    if (!enemy) return;
    if (battleMode().life == BattleMode::Life::Floating) barOf(*enemy);
    if (game().m_GameType != EGAME_TYPE::GT_INGAME_OCCUPIED) m_UICombo->AddCombo();
}

/// Whose blow it was tells the colour.
static Colour colourOf(eCharacterType by, eDamageType type) {
    static const Colour magic = Colour::hex("00AEE8"), tool = Colour::hex("A8D08E");
    static const Colour own[] = {{}, {1, 235 / 255.f, 4 / 255.f}, Colour::hex("F0A800"), {}};
    if (by == eCharacterType::CT_ENEMY) return {};
    return type == eDamageType::eMagic ? magic : type == eDamageType::eUtil ? tool : own[int(by)];
}

void InGameEffectCanvas::SetNumberEffect(double amount, Vec2 world, eDamageType type, const Character& by) {
    auto* number = numbers_->take<UINumberEffect>();
    if (!number) return;
    const std::string text = type == eDamageType::eMiss ? "MISS" : UtilsClass::DoubleToUnitString(amount);
    constexpr float belowTheHud = 150;  // a king's head reaches up to his bar, and numbers rise
    const Vec2 at = GetSpawnWorldPostionToViewPort(world);
    number->ShowEffect(text, type, colourOf(by.characterType, type), {at.x, std::min(at.y, belowTheHud)});
}

void InGameEffectCanvas::SetActiveSkillIconEffect(const std::string& iconName, Vec2 world) {
    constexpr Vec2 halfANumber{0, 24};
    if (auto* icon = icons_->take<UIActiveSkillIconEffect>())
        icon->ShowEffect(iconName, GetSpawnWorldPostionToViewPort(world) + halfANumber);
}

void InGameEffectCanvas::ShowGoldenFlexEffect() { BattleEffect::show("UIGoldenFlexEffect", {0, -1}, 900); }

// --- life ---

UIHPBar* InGameEffectCanvas::barOf(Character& unit) {
    for (UIHPBar* bar : bars_->node().all<UIHPBar>())
        if (bar->unit() == &unit) return bar;
    UIHPBar* bar = bars_->take<UIHPBar>();
    if (bar) bar->SetupHPBar(&unit);
    return bar;
}

void InGameEffectCanvas::ReleaseAllHPBars() { bars_->releaseAll(); }

// --- words ---

void InGameEffectCanvas::ShowSpeechBubble(const Character& who, const std::string& text, Speech look, float seconds) {
    ShowSpeechBubble(who.characterSpine->figure(), text, look, seconds);
}

UISpeechbubble* InGameEffectCanvas::ShowSpeechBubble(const Figure& who, const std::string& text, Speech look,
                                                     float seconds) {
    auto* bubble = speeches_->take<UISpeechbubble>();
    if (!bubble) return nullptr;
    constexpr float belowTheBar = 230;  // the great ones reach up to where their life is shown
    const Vec2 at = GetSpawnWorldPostionToViewPort(aboveHead(who));
    bubble->say(text, look, {at.x, std::min(at.y, belowTheBar)}, seconds);
    // The last of the party stands near the screen's edge.
    constexpr float margin = 50;
    const float width = bubble->GetSizeDelta().x * bubble->node().scale().x;
    const float reach = std::max(0.f, (node().size().x - width) / 2 - margin);
    const Vec2 placed = bubble->node().position();
    bubble->SetAnchorsPosition({std::clamp(placed.x, -reach, reach), placed.y});
    return bubble;
}

void InGameEffectCanvas::ShowSpeechBubble_Top_NoAnim(Vec2 world, const std::string& text, Speech look, float seconds) {
    if (auto* bubble = speeches_->take<UISpeechbubble>())
        bubble->say(text, look, GetSpawnWorldPostionToViewPort(world), seconds);
}

void InGameEffectCanvas::SetBossKillConcentrationLine(Node* targetObj) {
    m_UIBossKillConcentraionLine->Setup(targetObj);
}

// --- fever ---

void InGameEffectCanvas::ShowFeverFireFlyEffect(const Character& from, std::function<void()> landed) {
    // The road has its gauge, and so has a fight.
    const Node* gauge = findControl("InGameBossPopup", "UIFever_CharacterFever");
    if (!gauge || !gauge->isVisible()) gauge = findControl("MainUIManager", "UIFever_CharacterFever");
    if (!gauge || !gauge->isVisible()) return;
    auto* spark = fireFlies_->take<UIFeverFireFlyEffect>();
    if (!spark) return;
    const Vec2 start = GetSpawnWorldPostionToViewPort(from.hitPoint(Character::Body)),
               end = node().matrix().inverse() * gauge->screenRect().center();
    const Vec2 aside =
        mix(start, end, 0.5f) + Vec2{visualRandom().between(-420, 420), visualRandom().between(-60, 300)};
    spark->StartFireFly(start, aside, end, 0.9f, std::move(landed));
}
