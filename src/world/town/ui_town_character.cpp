/*
 * Plays one walker of the street: its figure, the way it faces and the line it says when touched.
 * Until `Setup` has given it a row, the animation and the touch do nothing. `SetMove` and then
 * `StartMove` begin a walk and `EndMove` ends it; in between, `bIngMove` selects the moving
 * animation, while the position itself is changed by `TownManager`.
 */
#include "world/town/ui_town_character.h"

#include "core/figures/skeleton_controller.h"
#include "data/characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "story/illustration/character_lines.h"
#include "ui/widgets/ui_speechbubble.h"

using namespace engine;

COMPONENT(UITownCharacter);

void UITownCharacter::parts(Binder& b) {
    b("", m_CharacterButton);
    b("Figure", m_UICharacterSpine);
    b("Character_Head", m_CharacterHead);
    b("UISpeechbubble", m_UISpeechbubble);
}

void UITownCharacter::onCreated() {
    m_CharacterButton->clicked.add(this, [this] { OnClickTownCharacter(); });
}

void UITownCharacter::Setup(const CharacterData& row) {
    m_CharacterData = &row;
    m_UISpeechbubble->Release();
}

void UITownCharacter::SetupSkin(const std::string& base, const std::vector<std::string>& pieces) {
    m_UICharacterSpine->SetupSkin(base, pieces);
}

void UITownCharacter::SetupAnimation() {
    if (!m_CharacterData) return;
    // For a row that is no `PartyData` the cast gives null, and the idle name of the row is used.
    const auto* member = dynamic_cast<const PartyData*>(m_CharacterData);
    const bool isSummoner = member && member->party_type == ePartyType::PT_SUMMONER;
    const std::string idle = isSummoner ? "idle_spine" : m_CharacterData->animation_name_idle;
    m_UICharacterSpine->SetAnimation(0, bIngMove ? m_CharacterData->animation_name_move : idle, true);
}

void UITownCharacter::SetMove(Vec2 point, float nextDeparture) {
    targetPos = {point.x, node().position().y};
    targetMoveTime = nextDeparture;
}

void UITownCharacter::StartMove() {
    bIngMove = true;
    Node& figure = m_UICharacterSpine->node();
    // The size is read from y, which is not mirrored here; x may still be negative from the last
    // walk. With a size of 0.8, a target to the left gives x = -0.8, any other 0.8.
    const float size = figure.scale().y;
    figure.setScale({targetPos.x < node().position().x ? -size : size, size});
    SetupAnimation();
    SetSpeechBubblePosition();
}

void UITownCharacter::SetSpeechBubblePosition() {
    m_UISpeechbubble->SetBackImageScale({m_UICharacterSpine->node().scale().x < 0 ? -1.f : 1.f, 1});
}

void UITownCharacter::EndMove() {
    bIngMove = false;
    SetupAnimation();
}

void UITownCharacter::OnClickTownCharacter() {
    if (!m_CharacterData) return;
    const std::string line = randomLineOf(m_CharacterData->id, ECHARACTER_SCRIPT_TYPE::CST_TOWN);
    if (line.empty()) return;
    // The bubble is a child of the walker, so it comes to the front with it.
    node().toFront();
    m_UISpeechbubble->say(line, Speech::White, m_CharacterHead->position(), 2);
    SetSpeechBubblePosition();
}
