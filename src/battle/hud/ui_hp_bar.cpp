/*
 * Draws a hit-point bar that is fed by its caller or follows a unit by itself. The overloads of
 * SetupHPBar lead to SetupGauge, which sets fill and text and starts the flash on a loss. Each
 * frame then updates the position, lets the trailing bar sink towards the fill and fades the
 * flash. Hit points of 0.01 or less count as none and release the bar. Being disabled wipes the
 * state, and the zero maximum left by that tells SetupGauge that the next user is new.
 */
#include "battle/hud/ui_hp_bar.h"

#include "battle/battle_mode.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/places.h"
#include "battle/hud/ui_hp_bar_status_effect.h"
#include "battle/units/character.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIHPBar);

static constexpr float flashTime = 0.15f, flashAlpha = 0.35f, sinkSpeed = 10, trailSpeed = 1.5f;

/// Each bar's colour, the last one first.
static const Colour stepColours[] = {
    Colour::hex("F0413E"), Colour::hex("005666"), Colour::hex("81C147"), Colour::hex("8B00FF"),
    Colour::hex("81C147"), Colour::hex("000080"), Colour::hex("F89B00"), Colour::hex("F7570B"),
    Colour::hex("0067A3"), Colour::hex("0080FF"), Colour::hex("FFFF00"),
};

// Rounds, cuts off the decimals and puts in commas from the right, so that the places still to
// come don't shift: 1234567, 1234,567, 1,234,567.
static std::string withSeparators(double amount) {
    std::string digits = std::to_string(std::round(amount));
    digits.resize(digits.find('.'));
    for (int at = int(digits.size()) - 3; at > 0; at -= 3) digits.insert(size_t(at), ",");
    return digits;
}

void UIHPBar::parts(Binder& b) {
    b("PrevHP", m_PrevHpGauge);
    b("CurHP", m_curHpGauge);
    b("ChangeHP", m_changeHpGauge);
    b("DamagedHP", m_DamagedHpGauge);
    b("Text", m_gaugeText);
    b("StepText", m_StepText);
    b("Tribe", m_TribeIcon);
    b("StatusEffect", m_StatusEffectTR);
}

void UIHPBar::SetupHPBar(Character* unit) {
    if (!unit) return Release();
    m_target = unit;
    m_bAutoChaseTarget = true;
    SetGuageColor(unit->characterType == eCharacterType::CT_ENEMY ? stepColours[0] : Colour::hex("3FBF8F"));
    // A full catch-up places the bar over the head at once instead of gliding there from the last
    // unit's offset.
    follow(1);
}

void UIHPBar::follow(float catchUp) {
    if (!m_target || m_target->isDead() || m_target->m_curHP <= 0.01) return Release();
    SetupHPBar(m_target->m_curHP, m_target->status.healthPoint);
    // Clear of hats and horns. The hero's signs hang below her bar, so hers stands higher.
    const Vec2 clear{0, m_target->characterType == eCharacterType::CT_PLAYER ? 1.f : 0.4f};
    // Only the offset from foot to head is smoothed; the foot's position is taken as it is. The
    // bar thus keeps up with a walking unit, while a sudden move of the head shifts it slowly: a
    // frame of 0.02 s closes 3% of the gap.
    fromFoot_ = mix(fromFoot_, aboveHead(*m_target) - m_target->node().worldPosition(), clamp01(catchUp));
    SetPosition(steadyHead() + clear);
    if (!battleMode().isField) return;
    // On the road the quest cards reach over to the monster, so his bar stays left of them.
    constexpr float questCardsWidth = 540;
    // Positions count from the middle of the parent. With a parent 1920 wide and a bar of 200, the
    // bar's middle stops at 860 - 540 = 320.
    const float rightmost = (node().parent()->size().x - node().size().x) / 2 - questCardsWidth;
    node().setPosition({std::min(node().position().x, rightmost), node().position().y});
}

Vec2 UIHPBar::steadyHead() const { return m_target->node().worldPosition() + fromFoot_; }

void UIHPBar::SetPosition(Vec2 world) {
    node().setPosition(InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(world));
}

// Stops following an object but not a unit, because follow() itself comes through here every
// frame.
void UIHPBar::SetupHPBar(double cur, double max) {
    m_AutoTargetObj = nullptr;
    cur <= 0.01 ? Release() : SetupGauge(cur, max);
}

void UIHPBar::SetupHPBar(double cur, double max, Vec2 world, EMONSTER_TRIBE_TYPE tribe) {
    SetPosition(world);
    SetupTribe(tribe);
    SetupHPBar(cur, max);
}

void UIHPBar::SetupHPBar(double cur, double max, Node& object, bool follows) {
    SetupHPBar(cur, max, object.worldPosition());
    // Must come after the setup, which clears the followed object. A bar that was just released
    // for lack of hit points must not take a new one.
    if (follows && IsActive()) m_AutoTargetObj = &object;
}

void UIHPBar::SetupGauge(double cur, double max) {
    if (cur <= 0) return Release();
    node().show();
    // On a new bar the trailing part starts level with the fill, so that a unit met at half its
    // hit points shows no loss.
    if (m_dMaxHP == 0) m_changeHpGauge->amount = clamp01(float(cur / max));
    // Compares with the last value, so it must run before that is overwritten below. A new bar
    // holds 0 and doesn't flash.
    if (cur < m_dCurHP) SetDamagedColor({});
    if (cur != m_dCurHP || max != m_dMaxHP) {
        m_curHpGauge->amount = clamp01(float(cur / max));
        m_gaugeText->setText(m_bUseDoubleToUnitText ? UtilsClass::DoubleToString(cur) : withSeparators(cur));
    }
    m_dCurHP = cur;
    m_dMaxHP = max;
}

void UIHPBar::SetupHPBar(double cur, double max, int step) {
    SetupHPBar(cur, max);
    m_StepText->setText("x" + std::to_string(step));
    SetGaugeColor(step);
}

void UIHPBar::SetGaugeColor(int step) {
    // A king has far more bars than there are colours: all but the last bar's red take turns.
    auto colourOf = [](int bar) {
        // Bar 0 is red, bars 1 to 10 take the other ten colours, and bar 11 starts again with the
        // colour of bar 1.
        return stepColours[bar <= 0 ? 0 : 1 + size_t(bar - 1) % (std::size(stepColours) - 1)];
    };
    SetGuageColor(colourOf(step));
    m_PrevHpGauge->node().show(step > 0);
    // The bar behind already wears the colour that the front one takes when the step drops by one.
    m_PrevHpGauge->colour = colourOf(step - 1);
}

void UIHPBar::SetDamagedColor(Colour colour) {
    // The caller's alpha is ignored; onFrame fades from this same value.
    colour.a = flashAlpha;
    m_DamagedHpGauge->colour = colour;
    m_fCurDamagedTime = flashTime;
}

void UIHPBar::SetGuageColor(Colour colour) { m_curHpGauge->colour = colour; }

void UIHPBar::SetupTribe(EMONSTER_TRIBE_TYPE tribe) {
    const bool known = tribe < EMONSTER_TRIBE_TYPE::MTT_NONE && !battleMode().isField;
    m_TribeIcon->node().show(known);
    if (known) m_TribeIcon->setSprite(iconOf(DataManager::GetMonsterTribeIconName(tribe)));
}

void UIHPBar::SetupTribe() {
    static const Colour tints[] = {{0, 1, 0}, {1, 0, 0}, Colour::hex("FFEB04"), {0.5f, 0.5f, 0.5f}};
    const auto* monster = m_target ? dynamic_cast<const MonsterData*>(m_target->characterData) : nullptr;
    if (!monster) return;
    const auto tribe = size_t(monster->monster_tribe_type);
    // A tribe beyond the table gets the default colour.
    m_TribeIcon->colour = tribe < std::size(tints) ? tints[tribe] : Colour();
    m_TribeIcon->node().show();
}

void UIHPBar::SetupBuff() {
    if (m_target && m_target->characterType == eCharacterType::CT_PLAYER) m_StatusEffectTR->show();
}

// Null when all slots are taken; the new icon is then dropped and doesn't wait for a place.
UIHPBarStatusEffect* UIHPBar::freeSlot() const {
    for (UIHPBarStatusEffect* slot : m_StatusEffectTR->all<UIHPBarStatusEffect>())
        if (!slot->Active()) return slot;
    return nullptr;
}

void UIHPBar::ReceiveBuff(const MonsterBuffData& buff) {
    if (UIHPBarStatusEffect* slot = freeSlot()) slot->Setup(buff);
}

void UIHPBar::ReceiveStatusEffect(const StatusEffectData& effect) {
    if (UIHPBarStatusEffect* slot = freeSlot()) slot->Setup(effect);
}

// Finds the effect by address, so it needs the same object that was received. An effect received
// twice holds two slots, and one call frees one of them.
void UIHPBar::ReleaseStatusEffect(const StatusEffectData& effect) {
    for (UIHPBarStatusEffect* slot : m_StatusEffectTR->all<UIHPBarStatusEffect>())
        if (slot->StatusEffect() == &effect) return slot->Release();
}

void UIHPBar::SetupChangedGauge() {
    const float left = m_curHpGauge->amount;
    float& sinking = m_changeHpGauge->amount;
    // Closes a share of the gap, 20% in a frame of 0.02 s, so it slows down near the end. The cap
    // keeps a long frame from overshooting.
    sinking += (left - sinking) * std::min(1.f, frameTime().step() * sinkSpeed);
    if (std::abs(sinking - left) < 0.001f) sinking = left;
}

void UIHPBar::onFrame() {
    if (m_bAutoChaseTarget) follow(frameTime().step() * trailSpeed);
    else if (m_AutoTargetObj) SetPosition(m_AutoTargetObj->worldPosition());
    SetupChangedGauge();
    // Follows the time left: 0.075 s of 0.15 s gives half of the flash's alpha.
    m_DamagedHpGauge->colour.a = m_fCurDamagedTime / flashTime * flashAlpha;
    m_fCurDamagedTime = std::max(0.f, m_fCurDamagedTime - frameTime().step());
}

void UIHPBar::onDisabled() {
    node().hide();
    m_target = nullptr;
    m_AutoTargetObj = nullptr;
    m_bAutoChaseTarget = false;
    m_TribeIcon->node().hide();
    m_TribeIcon->colour = {};
    m_PrevHpGauge->node().hide();
    for (UIHPBarStatusEffect* slot : m_StatusEffectTR->all<UIHPBarStatusEffect>()) slot->Release();
    // The zero maximum makes SetupGauge treat the next values as those of a new bar.
    m_dCurHP = m_dMaxHP = 0;
    m_bUseDoubleToUnitText = true;
    m_fCurDamagedTime = 0;
    m_StepText->setText("");
}
