/*
 * Chooses the figure and skin for a character's large picture, from the worn coat or the
 * character's own row, and puts them on a skeleton.
 */
#include "story/illustration/illustration.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

bool Illustration::showOn(SkeletonController& controller) const {
    // Both checks come before the controller is touched, so a failure changes nothing on it.
    if (skin.empty() || !game().ResourcesManager()->GetSkeletonDataAsset(figure)) return false;
    controller.SetupSkeletonDataAsset(figure, skin);
    return true;
}

Illustration illustrationOf(const CharacterData& character) {
    using enum eCharacterType;
    const bool wearsCostumes = character.character_type == CT_PLAYER || character.character_type == CT_PARTY;
    const SlotAddress place{character.id, EITEM_TYPE::IT_COSTUME, int(ECOSTUME_ITEM_TYPE::CT_COAT)};
    const UserDetailItemData* worn = wearsCostumes ? game().UserManager()->worn(place) : nullptr;
    const auto* coat = worn ? dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(worn->id)) : nullptr;
    // The coat must name both figure and skin. With only one of them the character's own pair is
    // used, so the two sources are not mixed.
    if (coat && !coat->illustration_spine_name.empty() && !coat->illustration_initial_skin_name.empty())
        return {coat->illustration_spine_name, coat->illustration_initial_skin_name};
    return {character.illustration_spine_name, character.illustration_initial_skin_name};
}
