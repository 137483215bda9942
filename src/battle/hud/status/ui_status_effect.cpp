/*
 * Runs the panel of notices that follows one unit. Adding an effect binds the panel if it has no
 * unit, sends the name up in a hidden label and, for a status effect, fills a free icon slot.
 * Labels time themselves out in onLateFrame, while icons stay until they are released. Hiding is
 * what marks a label as free, and the panel itself as returned to its stock.
 */
#include "battle/hud/status/ui_status_effect.h"

#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/places.h"
#include "battle/units/character.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIStatusEffect);
COMPONENT(UIStatusEffectIcon);
COMPONENT(UIStatusEffectText);

// --- a label ---

void UIStatusEffectText::parts(Binder& b) { b("", m_Text); }

void UIStatusEffectText::ShowStatusEffectText(const StatusEffectData& effect) {
    show(effect.textcode_name, effect.status_effect_cast_type == ESTATUS_EFFECT_CAST_TYPE::SECT_MONSTER);
}

void UIStatusEffectText::ShowBuffDebuffText(const MonsterBuffData& buff) {
    // A boss speaks as his buffs are named, so they line up below his speech bubble.
    constexpr float belowTheSpeech = -70;
    // Mirrors the start that takeLabel has just set from the slot, so the lines run downwards:
    // slot 0 stands at -70, slot 1 at -70 - 37 = -107, slot 2 at -144. It therefore relies on the
    // label having been placed first.
    if (buff.buff_type == EBUFF_TYPE::BT_BUFF) SetAnchoredPosition(0, belowTheSpeech - m_StartAnchoredPosition.y);
    show(buff.textcode_name, buff.buff_type == EBUFF_TYPE::BT_DEBUFF);
}

void UIStatusEffectText::show(const std::string& nameKey, bool harmsParty) {
    const ResourcesManager& colours = *game().ResourcesManager();
    m_Text->setKey(nameKey);
    m_Text->colour = harmsParty ? colours.SystemColor : colours.LargeItemsColor;
    m_fCurTime = 0;
    SetTextAlpha(1);
    node().show();
}

void UIStatusEffectText::SetPositionByIdx(int idx) {
    constexpr float lineHeight = 37;
    SetAnchoredPosition(0, float(idx) * lineHeight);
}

void UIStatusEffectText::onLateFrame() {
    constexpr float m_fShowTimeLength = 1, m_fSpeed = 50;
    // Counts the battle's time, so a label stands still when that does. At 0.25 s it has an
    // opacity of 0.75 and has risen by 12.5; past 1 s it hides and can be taken again.
    m_fCurTime += battleTime().step();
    if (m_fCurTime > m_fShowTimeLength) return node().hide();
    SetTextAlpha(1 - m_fCurTime / m_fShowTimeLength);
    node().setPosition(m_StartAnchoredPosition + Vec2{0, m_fCurTime * m_fSpeed});
}

// --- an icon ---

void UIStatusEffectIcon::parts(Binder& b) { b("IconInnerImage", m_IconInnerImage); }

void UIStatusEffectIcon::Setup(const StatusEffectData* effect) {
    // Keeps the address and not a copy, so the effect's data must outlive its stay in the slot.
    m_StatusEffectData = effect;
    SetupIcon();
}

void UIStatusEffectIcon::SetupIcon() {
    if (m_StatusEffectData) m_IconInnerImage->setSprite(iconOf(m_StatusEffectData->icon_name));
}

void UIStatusEffectIcon::ShowStatusEffect(const StatusEffectData& effect) {
    Setup(&effect);
    node().show();
}

void UIStatusEffectIcon::Release() {
    m_StatusEffectData = nullptr;
    node().hide();
}

// --- the panel ---

void UIStatusEffect::parts(Binder& b) {
    b("IconList", iconList_);
    b.each("IconList", m_UIStatusEffectIcons);
    b.each("TextList", m_UIStatusEffectTexts);
}

void UIStatusEffect::Setup(Character* character) {
    // Clears the icons of the previous unit before the new one is bound. Labels are left alone and
    // finish their rise.
    Release();
    m_Character = character;
    node().show(character);
    // Puts the panel in its place at once, so that it does not wait for the next frame at the spot
    // of its last use.
    if (character) onFrame();
}

void UIStatusEffect::Release() {
    m_Character = nullptr;
    for (auto& icon : m_UIStatusEffectIcons) icon->Release();
}

void UIStatusEffect::SetPosition(Vec2 world) {
    constexpr float belowTheHud = 120;  // a boss reaches up to his bar
    const Vec2 at = InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(world);
    // Only the height is capped: a unit whose head is at 300 has its notices at 120, one at 80
    // keeps 80.
    node().setPosition({at.x, std::min(at.y, belowTheHud)});
}

UIStatusEffectIcon* UIStatusEffect::iconOfKind(const StatusEffectData& effect) const {
    // Compares the type of the effect, not its address, so different effects of one type share an
    // icon.
    for (auto& icon : m_UIStatusEffectIcons)
        if (icon->m_StatusEffectData && icon->m_StatusEffectData->status_effect_type == effect.status_effect_type)
            return icon;
    return nullptr;
}

UIStatusEffectText* UIStatusEffect::takeLabel() {
    for (auto& label : m_UIStatusEffectTexts)
        if (!label->node().isShown()) {
            // The line follows from the label's place among its siblings, so labels that rise
            // together do not cover each other. Reordering the label nodes would change their
            // lines.
            label->SetPositionByIdx(label->node().siblingIndex());
            return label;
        }
    return nullptr;
}

void UIStatusEffect::AddStatusEffect(Character& character, const StatusEffectData& effect) {
    // A panel that is already bound ignores the character passed in, so the caller must hand over
    // the unit that the panel is lent to, as noticesOf does.
    if (!m_Character) Setup(&character);
    if (UIStatusEffectText* label = takeLabel()) label->ShowStatusEffectText(effect);
    // An effect whose type already has an icon, or that finds no free slot, still gets its name
    // above but no further icon.
    const auto free = std::ranges::find_if(m_UIStatusEffectIcons, [](auto& icon) { return !icon->m_StatusEffectData; });
    if (iconOfKind(effect) || free == m_UIStatusEffectIcons.end()) return;
    (*free)->ShowStatusEffect(effect);
    (*free)->node().toBack();  // the first of the row
}

void UIStatusEffect::ReleaseStatusEffect(const StatusEffectData& effect) {
    if (UIStatusEffectIcon* icon = iconOfKind(effect)) icon->Release();
}

void UIStatusEffect::AddBuffDebuff(Character& character, const MonsterBuffData& buff) {
    if (!m_Character) Setup(&character);
    if (UIStatusEffectText* label = takeLabel()) label->ShowBuffDebuffText(buff);
}

void UIStatusEffect::onFrame() {
    // Asked anew each frame, because a bar can be lent or returned while the panel is up.
    iconList_->show(m_Character && !m_Character->isDead() && !InGameEffectCanvas::Instance()->shownBarOf(*m_Character));
    // Without a unit the panel stays where it is until its last label has faded; hiding it sooner
    // would cut the names off.
    if (m_Character) SetPosition(aboveHead(*m_Character));
    else node().show(std::ranges::any_of(m_UIStatusEffectTexts, [](auto& label) { return label->node().isShown(); }));
}
