/*
 * Draws one fighter's bar: icon and colour come from `Setup`, text and length from `SetDamage`.
 * The two are separate because the numbers change with the blows, while the fighter on a card
 * often stays the same.
 */
#include "battle/hud/meter/ui_dps_card.h"

#include <cstdio>

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIDPSCard);

void UIDPSCard::parts(Binder& b) {
    b("Icon", m_iconImage);
    b("Gauge/Fill", m_gaugeImage);
    b("Gauge/Text", m_damageText);
}

void UIDPSCard::Setup(const CharacterData* fighter) {
    // The new fighter is stored first, then the work is skipped if it is the same one or null.
    // With null the old picture stays on the card.
    if (std::exchange(m_CharacterData, fighter) == fighter || !fighter) return;
    const ResourcesManager& resources = *game().ResourcesManager();
    // A fighter that is not `PartyData` has no party type and gets its colour with PT_NONE.
    auto* companion = dynamic_cast<const PartyData*>(fighter);
    m_iconImage->setSprite(iconOf(fighter->symbol_icon_name));
    m_gaugeImage->colour =
        resources.GetCharacterColor(fighter->character_type, companion ? companion->party_type : ePartyType::PT_NONE);
}

void UIDPSCard::SetDamage(double dDamage, float fRate) {
    // The share is a fraction: 0.25 is written as 25 percent and fills a quarter of the gauge.
    m_damageText->setText(UtilsClass::DoubleToString(dDamage) + " (" + withDecimals(double(fRate) * 100) + " %)");
    m_gaugeImage->amount = fRate;
}
