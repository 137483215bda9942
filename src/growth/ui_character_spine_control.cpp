/*
 * Shows the one child figure that belongs to the given character, dresses it and plays its idle
 * clip. Setup and showOther both go through choose, which picks the figure, and then dress it,
 * from the character's own data or from an outfit passed in.
 */
#include "growth/ui_character_spine_control.h"

#include "data/data_manager.h"
#include "data/own_characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "growth/dresser.h"

using namespace engine;

COMPONENT(UICharacterSpineControl);

void UICharacterSpineControl::parts(Binder& b) { b.each("", m_UICharacterSpines); }

void UICharacterSpineControl::Setup(const CharacterData* character) {
    choose(character);
    SetupCharacterSpine();
}

void UICharacterSpineControl::showOther(const CharacterData& character, const Outfit& outfit) {
    choose(&character);
    dress(outfit);
}

void UICharacterSpineControl::choose(const CharacterData* character) {
    m_CharacterData = character;
    // A null character is remembered, but the visible figure stays as it was.
    if (!character) return;
    m_UICharacterSpine = nullptr;
    // Figures and ids are paired by position, up to the shorter list. When no id matches, the
    // paired figures are hidden and m_UICharacterSpine stays null, which SetupAnim and dress take
    // as nothing to do.
    for (size_t i = 0; i < m_UICharacterSpines.size() && i < std::size(ownCharacterIds); i++) {
        const bool shown = ownCharacterIds[i] == character->id;
        m_UICharacterSpines[i]->node().show(shown);
        if (shown) m_UICharacterSpine = m_UICharacterSpines[i];
    }
    SetupAnim();
}

void UICharacterSpineControl::SetupAnim() {
    if (!m_CharacterData || !m_UICharacterSpine) return;
    const auto* member = dynamic_cast<const PartyData*>(m_CharacterData);
    const bool isSummoner = member && member->party_type == ePartyType::PT_SUMMONER;
    m_UICharacterSpine->SetAnimation(0, isSummoner ? "idle_spine" : m_CharacterData->animation_name_idle, true);
}

void UICharacterSpineControl::SetupCharacterSpine() {
    if (m_CharacterData) dress(outfitOf(*m_CharacterData));
}

void UICharacterSpineControl::dress(const Outfit& outfit) {
    if (!m_UICharacterSpine) return;
    m_UICharacterSpine->SetupSkin(outfit.base, outfit.pieces);
}
