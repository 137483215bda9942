/*
 * Draws a ranker's character from the save table that was read for it. For a hero the table also
 * decides the weapon's aura and which row of the player data is drawn; fairies and parties use the
 * character as passed in.
 */
#include "online/ranking/ui_ranker_character_card.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "growth/dresser.h"
#include "growth/ui_character_spine_control.h"
#include "growth/weapon_aura.h"
#include "save/user_manager.h"

COMPONENT(UIRankerCharacterCard);

// Null if no weapon is worn, if its id leads to no equipment item, or if that item has no skin
// name.
static const EquipItemData* weaponOf(const UserCharacterData& hero) {
    const auto* worn = hero.worn.at(EITEM_TYPE::IT_EQUIPMENT, int(EEQUIP_ITEM_TYPE::ET_WEAPON));
    const auto* weapon =
        dynamic_cast<const EquipItemData*>(worn ? game().DataManager()->GetItemData(worn->id) : nullptr);
    return weapon && !weapon->skin_name.empty() ? weapon : nullptr;
}

void UIRankerCharacterCard::parts(engine::Binder& b) { b("CharacterSpines", figures_); }

void UIRankerCharacterCard::Setup(const CharacterData* character, const SavedTable* table) {
    const auto* hero = dynamic_cast<const UserCharacterData*>(table);
    // Called without a weapon too, so that a card used again does not keep the aura of the hero
    // before.
    if (auto* aura = node().first<WeaponAura>()) aura->showFor(hero ? weaponOf(*hero) : nullptr);
    // The hero has a row for each camp and style, and the one that was looked up is the viewer's.
    if (hero)
        character = first(game().DataManager()->serializablePlayerData.datas, &PlayerData::camp_type, hero->campType,
                          &PlayerData::battle_style_type, hero->battleStyleType);
    // Tested after the hero's lookup, which may have replaced the character.
    node().show(character && table);
    if (!character || !table) return;
    figures_->showOther(*character, outfitOf(*character, *table));
}
