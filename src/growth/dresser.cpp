#include "growth/dresser.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "story/illustration/illustration.h"

const PlayerData& heroRow() { return dynamic_cast<const PlayerData&>(*game().DataManager()->GetCharacterData(heroId)); }

/// The skin of what is worn there; empty for none.
template <class Item> static std::string skinOf(int id) {
    auto* item = dynamic_cast<const Item*>(game().DataManager()->GetItemData(id));
    return item ? item->skin_name : "";
}
template <class Item> static std::string wornSkin(int wearer, EITEM_TYPE kind, int slot) {
    const UserDetailItemData* worn = game().UserManager()->worn({wearer, kind, slot});
    return worn ? skinOf<Item>(worn->id) : "";
}

static Outfit outfitOfFairy(const FairyData& fairy) {
    const std::string wings =
        wornSkin<FairyEquipItemData>(fairy.id, EITEM_TYPE::IT_FAIRY_EQUIPMENT, int(EFAIRY_EQUIP_ITEM_TYPE::FET_WINGS));
    const std::string glow = skinOf<FairyResearchData>(game().UserManager()->m_UserFairyData.equippedResearchId);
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

Outfit outfitOf(const CharacterData& character) {
    if (auto* fairy = dynamic_cast<const FairyData*>(&character)) return outfitOfFairy(*fairy);
    Outfit outfit{character.skin_name_base};
    const auto* hero = dynamic_cast<const PlayerData*>(&character);
    if (hero) {
        putOnOwnClothes(outfit, *hero);
        outfit.wear(Outfit::Shield, hero->skin_name_shield);
        for (int slot = 0; slot < int(EEQUIP_ITEM_TYPE::ET_NONE); slot++)
            outfit.wear(EEQUIP_ITEM_TYPE(slot), wornSkin<EquipItemData>(character.id, EITEM_TYPE::IT_EQUIPMENT, slot));
    } else if (auto* member = dynamic_cast<const PartyData*>(&character)) {
        putOnOwnClothes(outfit, *member);
    }
    for (int i = 0; i < int(ECOSTUME_ITEM_TYPE::CT_NONE); i++) {
        const auto slot = ECOSTUME_ITEM_TYPE(i);
        if (!hero && slot == ECOSTUME_ITEM_TYPE::CT_SHIELD) continue;  // the party carries none
        if (showsCostume(character.id, slot))
            outfit.wear(slot, wornSkin<CostumeData>(character.id, EITEM_TYPE::IT_COSTUME, i));
    }
    return outfit;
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
    for (const EquipItemData& item : game().DataManager()->serializableEquipItemData.datas)
        if (item.level == tier && item.item_type == EITEM_TYPE::IT_EQUIPMENT)
            outfit.wear(item.equip_item_type, item.skin_name);
    return outfit;
}

const EquipItemData* visibleWeapon() {
    const auto* worn = game().UserManager()->m_UserCharacterData.GetEquipItemData(EEQUIP_ITEM_TYPE::ET_WEAPON);
    const auto* weapon =
        worn ? dynamic_cast<const EquipItemData*>(game().DataManager()->GetItemData(worn->id)) : nullptr;
    return weapon && !weapon->skin_name.empty() ? weapon : nullptr;
}
