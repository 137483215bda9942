/*
 * Translates equipment and costume slots into the shared list of pieces, and remembers per
 * character which costume slots are shown. Both wear functions end in the inline one, so the last
 * skin that is not empty wins. The shown flags live in the preferences and are not consulted by
 * wear, so callers have to ask showsCostume themselves.
 */
#include "core/figures/outfit.h"

#include "engine/base/names.h"
#include "engine/platform/preferences.h"

void Outfit::wear(EEQUIP_ITEM_TYPE slot, const std::string& skin) {
    switch (slot) {
        case EEQUIP_ITEM_TYPE::ET_WEAPON: return wear(Weapon, skin);
        case EEQUIP_ITEM_TYPE::ET_SHIELD: return wear(Shield, skin);
        case EEQUIP_ITEM_TYPE::ET_HELMET: return wear(Helmet, skin);
        case EEQUIP_ITEM_TYPE::ET_COAT: return wear(Coat, skin);
        case EEQUIP_ITEM_TYPE::ET_SHOES: return wear(Shoes, skin);
        // Other slots leave the outfit as it is.
        default: return;
    }
}

void Outfit::wear(ECOSTUME_ITEM_TYPE slot, const std::string& skin) {
    switch (slot) {
        case ECOSTUME_ITEM_TYPE::CT_HELMET: return wear(Helmet, skin);
        case ECOSTUME_ITEM_TYPE::CT_COAT: return wear(Coat, skin);
        case ECOSTUME_ITEM_TYPE::CT_HAIR: return wear(Hair, skin);
        case ECOSTUME_ITEM_TYPE::CT_FACE: return wear(Face, skin);
        case ECOSTUME_ITEM_TYPE::CT_SHOES: return wear(Shoes, skin);
        case ECOSTUME_ITEM_TYPE::CT_WEAPON: return wear(Weapon, skin);
        case ECOSTUME_ITEM_TYPE::CT_SHIELD: return wear(Shield, skin);
        default: return;
    }
}

// Reading and writing share this key, or a stored choice would not be found again.
static std::string preference(int characterId, ECOSTUME_ITEM_TYPE slot) {
    return std::to_string(characterId) + "_" + std::string(engine::enumName(slot));
}
bool showsCostume(int characterId, ECOSTUME_ITEM_TYPE slot) {
    // A slot with no stored choice counts as shown.
    return engine::preferences().number(preference(characterId, slot), 1) == 1;
}
void setShowsCostume(int characterId, ECOSTUME_ITEM_TYPE slot, bool shown) {
    engine::preferences().setNumber(preference(characterId, slot), shown);
}
