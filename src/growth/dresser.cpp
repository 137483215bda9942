/*
 * Works out which skins a character wears and returns them as an Outfit, from the data tables and
 * either the player's own save or another player's table. The concrete type of the character row
 * decides the path: a fairy has wings and a glow, while the hero and the party share the humanoid
 * path. There the layers go on in a fixed order: own clothes, then equipment for the hero, then
 * costumes. The remaining functions build fixed looks of the hero or answer single questions about
 * what is worn.
 */
#include "growth/dresser.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "story/illustration/illustration.h"

// The cast is to a reference, so it throws std::bad_cast if the row is not a PlayerData.
const PlayerData& heroRow() { return dynamic_cast<const PlayerData&>(*game().DataManager()->GetCharacterData(heroId)); }

/// The skin of what is worn there; empty for none.
template <class Item> static std::string skinOf(int id) {
    // The pointer cast gives null for a missing item as well as for one of another type, and both
    // end as an empty name.
    auto* item = dynamic_cast<const Item*>(game().DataManager()->GetItemData(id));
    return item ? item->skin_name : "";
}
// The wearer tells the party members apart in their shared table; the hero and the fairy use 0.
template <class Item> static std::string wornSkin(const Worn& worn, EITEM_TYPE kind, int slot, int wearer = 0) {
    const UserDetailItemData* item = worn.at(kind, slot, wearer);
    return item ? skinOf<Item>(item->id) : "";
}

static Outfit outfitOfFairy(const FairyData& fairy, const UserFairyData& table) {
    const std::string wings = wornSkin<FairyEquipItemData>(table.worn, EITEM_TYPE::IT_FAIRY_EQUIPMENT,
                                                           int(EFAIRY_EQUIP_ITEM_TYPE::FET_WINGS));
    const std::string glow = skinOf<FairyResearchData>(table.equippedResearchId);
    // Wings and glow fall back separately: with worn wings and no research skin, the result is the
    // worn wings and the fairy's own glow. The base name "nomal" has to be spelled this way to
    // match the skin.
    return {fairy.skin_name_base.empty() ? "nomal" : fairy.skin_name_base,
            {wings.empty() ? fairy.skin_name_wing : wings, glow.empty() ? fairy.skin_name_glow : glow}};
}

template <class Humanoid> static void putOnOwnClothes(Outfit& outfit, const Humanoid& who) {
    outfit.wear(Outfit::Coat, who.skin_name_body);
    outfit.wear(Outfit::Weapon, who.skin_name_weapon);
    outfit.wear(Outfit::Shoes, who.skin_name_foot);
    outfit.wear(Outfit::Hair, who.skin_name_hair);
    outfit.wear(Outfit::Face, who.skin_name_face);
}

static Outfit outfitOfHumanoid(const CharacterData& character, const Worn& worn, bool isOwn) {
    Outfit outfit{character.skin_name_base};
    const auto* hero = dynamic_cast<const PlayerData*>(&character);
    if (hero) {
        putOnOwnClothes(outfit, *hero);
        outfit.wear(Outfit::Shield, hero->skin_name_shield);
        // ET_NONE closes the enum and serves as the number of slots. Empty slots are passed on
        // too, with an empty skin name.
        for (int slot = 0; slot < int(EEQUIP_ITEM_TYPE::ET_NONE); slot++)
            outfit.wear(EEQUIP_ITEM_TYPE(slot), wornSkin<EquipItemData>(worn, EITEM_TYPE::IT_EQUIPMENT, slot));
    } else if (auto* member = dynamic_cast<const PartyData*>(&character)) {
        putOnOwnClothes(outfit, *member);
    }
    for (int i = 0; i < int(ECOSTUME_ITEM_TYPE::CT_NONE); i++) {
        const auto slot = ECOSTUME_ITEM_TYPE(i);
        if (!hero && slot == ECOSTUME_ITEM_TYPE::CT_SHIELD) continue;  // the party carries none
        // The choice to hide a costume is asked only for the player's own characters. The hero's
        // costumes are stored under wearer 0, those of a party member under its id.
        if (!isOwn || showsCostume(character.id, slot))
            outfit.wear(slot, wornSkin<CostumeData>(worn, EITEM_TYPE::IT_COSTUME, i, hero ? 0 : character.id));
    }
    return outfit;
}

Outfit outfitOf(const CharacterData& character) {
    const UserManager& saved = *game().UserManager();
    // Fairies must be sorted out first, because the humanoid path reads only the hero's or the
    // party's table.
    if (auto* fairy = dynamic_cast<const FairyData*>(&character)) return outfitOfFairy(*fairy, saved.m_UserFairyData);
    const bool isHero = dynamic_cast<const PlayerData*>(&character);
    return outfitOfHumanoid(character, isHero ? saved.m_UserCharacterData.worn : saved.m_UserPartyData.worn, true);
}

Outfit outfitOf(const CharacterData& character, const SavedTable& table) {
    if (auto* fairy = dynamic_cast<const FairyData*>(&character))
        return outfitOfFairy(*fairy, dynamic_cast<const UserFairyData&>(table));
    auto* hero = dynamic_cast<const UserCharacterData*>(&table);
    // A table that is neither the hero's nor the party's makes the reference cast throw.
    return outfitOfHumanoid(character, hero ? hero->worn : dynamic_cast<const UserPartyData&>(table).worn, false);
}

void showIllustration(SkeletonController& figure, const CharacterData& character) {
    illustrationOf(character).showOn(figure);
    figure.SetAnimation(0, "idle", true);
}

Outfit outfitOfTier(int tier) {
    const PlayerData& hero = heroRow();
    Outfit outfit{hero.skin_name_base};
    putOnOwnClothes(outfit, hero);
    outfit.wear(Outfit::Shield, hero.skin_name_shield);
    // Goes over the own clothes, so a slot for which the tier has no item keeps them.
    for (const EquipItemData& item : game().DataManager()->serializableEquipItemData.datas)
        if (item.level == tier && item.item_type == EITEM_TYPE::IT_EQUIPMENT)
            outfit.wear(item.equip_item_type, item.skin_name);
    return outfit;
}

Outfit outfitOfCamp(const PlayerData& hero) {
    // The light camp gets "coat/5", "shoes/5", "weapon/5" and "shield/5"; any other value gets the
    // "/4" names and no shield.
    const bool light = hero.camp_type == ECAMP_TYPE::CT_LIGHT;
    const std::string look = light ? "/5" : "/4";  // gold and violet, as in the camps' transformation skills
    Outfit outfit{hero.skin_name_base};
    outfit.wear(Outfit::Coat, "coat" + look);
    outfit.wear(Outfit::Shoes, "shoes" + look);
    outfit.wear(Outfit::Weapon, "weapon" + look);
    if (light) outfit.wear(Outfit::Shield, "shield" + look);
    return outfit;
}

const EquipItemData* visibleWeapon() {
    const auto* worn = game().UserManager()->m_UserCharacterData.GetEquipItemData(EEQUIP_ITEM_TYPE::ET_WEAPON);
    const auto* weapon =
        worn ? dynamic_cast<const EquipItemData*>(game().DataManager()->GetItemData(worn->id)) : nullptr;
    // Null covers three cases: no weapon worn, no matching row, or a row without a skin.
    return weapon && !weapon->skin_name.empty() ? weapon : nullptr;
}
