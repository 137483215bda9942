// The company in the street: who is there, what they wear, and where they stroll.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "growth/dresser.h"
#include "save/user_manager.h"
#include "world/town/town_map_ctrl.h"
#include "world/town/ui_town_character.h"
#include "world/town_manager.h"

using namespace engine;

void TownManager::SetupTownCharactersSpine() {
    SetupMainCharacterSpine();
    SetupFairyCharacterSkin();
    SetupPartyCharacterSpine();
}

// `Setup` has to come first, because `SetupAnimation` returns at once without a row. A walker
// whose row is null is left as it is and does not join the strollers.
void TownManager::dress(UITownCharacter& walker, const CharacterData* row) {
    if (!row) return;
    const Outfit outfit = outfitOf(*row);
    walker.Setup(*row);
    walker.SetupAnimation();
    walker.SetupSkin(outfit.base, outfit.pieces);
    AddAvailableTownCharacter(walker);
}

void TownManager::SetupMainCharacterSpine() {
    dress(*m_UIMainCharacterSpine, game().DataManager()->GetCharacterData(heroId));
}

void TownManager::SetupFairyCharacterSkin() {
    dress(*m_UIFairyCharacterSpine, game().DataManager()->GetCharacterData(fairyId));
}

void TownManager::SetupPartyCharacterSpine() {
    const auto& rows = game().DataManager()->serializablePartyData.datas;
    // Row i dresses walker i, so the table must keep the order in which `parts` binds the party's
    // walkers. The shorter of the two lists ends the loop.
    for (size_t i = 0; i < rows.size() && i < m_UIPartyCharacterSpine.size(); i++) {
        const bool owned = game().UserManager()->m_UserPartyData.GetUserDetailPartyData(rows[i].id);
        m_UIPartyCharacterSpine[i]->node().show(owned);
        if (owned) dress(*m_UIPartyCharacterSpine[i], &rows[i]);
    }
}

void TownManager::AddAvailableTownCharacter(UITownCharacter& walker) {
    // Dressing runs again each time the town is shown. A walker already in the list returns here,
    // so it keeps its departure time and is not moved twice per frame.
    if (std::ranges::count(m_UITownCharacterAvailableList, &walker, &Part<UITownCharacter>::get)) return;
    walker.node().show();
    walker.targetMoveTime = GetRandomMoveTargetTime();  // or all would set out in the same frame
    m_UITownCharacterAvailableList.push_back(&walker);
}

void TownManager::SetupCharacterState() {
    for (auto& walker : m_UITownCharacterAvailableList) walker->SetupAnimation();
}

// Moves the walkers that are under way and sends off those whose time has come. The next departure
// is drawn when a walk begins: one that leaves at 20 with 23 as its next time and arrives at 26
// sets out again in the following frame.
void TownManager::CharacterStateUpdate() {
    const float step = frameTime().step();
    walkTime_ += step;
    for (auto& walker : m_UITownCharacterAvailableList) {
        if (walker->bIngMove) {
            Node& body = walker->node();
            const Vec2 way = walker->targetPos - body.position();
            // The smaller value keeps a long frame from carrying the walker past its target.
            body.setPosition(body.position() + way.normalized() * std::min(m_fCharacterMoveSpeed * step, way.length()));
            // Arrival counts from a distance: with 15, a walk of 100 units ends once a little more
            // than 85 are done.
            if ((walker->targetPos - body.position()).length() < m_fArriveDst) walker->EndMove();
        } else if (walkTime_ > walker->targetMoveTime) {
            walker->SetMove(GetRandomMovePostion(), GetRandomMoveTargetTime());
            walker->StartMove();
        }
    }
}

Vec2 TownManager::GetRandomMovePostion() {
    const Vec2 left = TownMapCtrl()->m_LeftRect->position(), right = TownMapCtrl()->m_RightRect->position();
    // `SetMove` takes only x from this point and puts the walker's own height in place of y.
    return {visualRandom().between(left.x, right.x), left.y};
}

float TownManager::GetRandomMoveTargetTime() const {
    // A time on the clock of `walkTime_`, not a duration: at 12, with cool times of 1 and 5, it
    // lies between 13 and 17.
    return walkTime_ + visualRandom().between(m_fMinCoolTime, m_fMaxCoolTime);
}
