// The bonuses of costume sets. They are not saved, but recomputed from what is worn.
#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

// Works out which costume sets the hero and the four companions wear, and turns each reached step
// into bonuses and skill effects. setOf does the counting for one wearer and one set; the two
// lookups and SetActiveCostumeSetData build on it. It reads what is worn, so the recomputation has
// to run after a costume has been put on or taken off. The last two methods change costumes and
// leave the wearing itself to EquipItem.
static UserManager& saved() { return *game().UserManager(); }
static const DataManager& data() { return *game().DataManager(); }
constexpr int wearers[] = {heroId, firstCompanionId, firstCompanionId + 1, firstCompanionId + 2, firstCompanionId + 3};

/// What this character wears of a set, and the step of its bonus that this reaches.
static CharacterCostumeSetEffect setOf(int wearer, const CostumeSetEffectData& row) {
    // An ActiveIndex of -1 means that no step is reached, even if some pieces are worn.
    CharacterCostumeSetEffect set{&row, {}, -1};
    for (int slot = 0; slot < int(ECOSTUME_ITEM_TYPE::CT_NONE); slot++) {
        const auto* worn = saved().worn({wearer, EITEM_TYPE::IT_COSTUME, slot});
        const auto* costume = worn ? dynamic_cast<const CostumeData*>(data().GetItemData(worn->id)) : nullptr;
        if (costume && costume->costume_set_type == row.costume_set_type)
            set.EquippedCostumeListData.push_back(costume);
    }
    // The last step that fits wins, so the counts need to rise along the row. With counts 2, 4 and
    // 6 and five pieces worn, the result is step 1. Counts below 1 are passed over; otherwise a
    // zero would grant a bonus with nothing worn.
    for (size_t step = 0; step < row.has_set_effect_counts.size(); step++) {
        const int count = row.has_set_effect_counts[step];
        if (count >= 1 && count <= int(set.EquippedCostumeListData.size())) set.ActiveIndex = int(step);
    }
    return set;
}

static const std::vector<CostumeSetEffectData>& allSets() { return data().serializableCostumeSetEffectData.datas; }

CharacterCostumeSetEffect ItemManager::GetActiveCostumeSetEffectData(const CharacterData& wearer) const {
    CharacterCostumeSetEffect best;
    for (const CostumeSetEffectData& row : allSets()) {
        CharacterCostumeSetEffect set = setOf(wearer.id, row);
        // Chosen by the number of pieces, not by the step reached. On a tie the earlier row stays,
        // and with no set piece worn the result is the default one.
        if (set.EquippedCostumeListData.size() > best.EquippedCostumeListData.size()) best = std::move(set);
    }
    return best;
}

CharacterCostumeSetEffect ItemManager::GetActiveCostumeSetEffectData(ECOSTUME_SET_TYPE type) const {
    const CostumeSetEffectData* row = data().GetCostumeSetEffectData(type);
    // The hero is asked first, then the companions in order, and the first with at least one piece
    // answers. Pieces of the same set on a later companion are not reported.
    for (int wearer : wearers)
        if (CharacterCostumeSetEffect set = row ? setOf(wearer, *row) : CharacterCostumeSetEffect{};
            !set.EquippedCostumeListData.empty())
            return set;
    return {row, {}, -1};
}

void ItemManager::SetActiveCostumeSetData() {
    auto& all = *game().NumericalControlManager();
    SkillManager* skills = game().InGameManager() ? game().InGameManager()->SkillManager.get() : nullptr;
    // Emptied before the loop fills it again, or the effect of a set that was taken off would
    // linger. Without a battle there are no skills, but the bonuses below are still computed.
    if (skills) skills->m_CanIsNotPlayerSKillStatusEffectList.clear();
    for (int wearer : wearers)
        for (const CostumeSetEffectData& row : allSets()) {
            const CharacterCostumeSetEffect set = setOf(wearer, row);
            std::vector<Bonus> bonuses;
            if (const size_t step = size_t(set.ActiveIndex); set.ActiveIndex >= 0) {
                // Companions count from zero; a negative value stands for the hero and selects the
                // player's costume calculators below.
                const int member = wearer - firstCompanionId;
                // The effect goes to the hero's hits, whoever wears the set.
                if (auto* skill = skills ? skills->row(row.has_set_effect_player_skill_target_ids[step]) : nullptr)
                    skills->AddIsNotPlayerSkillStatusEffect(skill->target_status_effect_type);
                // Each piece is worth more; the calculators go by where a costume is worn.
                for (const CostumeData* piece : set.EquippedCostumeListData)
                    bonuses.push_back({(member < 0 ? all.m_PlayerCostumes
                                                   : all.m_PartyCostumes[size_t(member)])[piece->costume_item_type],
                                       row.has_set_effect_status_addtive_values[step]});
                // Only companions get the two skill bonuses, each the sum of a base value and its
                // addition.
                if (member >= 0) {
                    bonuses.push_back({all.m_PerPartyIncreaseSkillDamages[member],
                                       row.has_set_effect_special_attack_damage_addtive_values[step] +
                                           row.has_set_effect_special_attack_damage_addtive_addition_values[step],
                                       EOPERATOR_TYPE::OT_PLUS});
                    bonuses.push_back(
                        {all.m_PerPartyIncreaseSkillActivationChance[member],
                         row.has_set_effect_special_attack_addtive_activation_chance_values[step] +
                             row.has_set_effect_special_attack_addtive_addition_activation_chance_values[step],
                         EOPERATOR_TYPE::OT_PLUS});
                }
            }
            // Handed over even when the list is empty, under a name made of set and wearer, so a
            // set that no longer reaches a step passes on no bonuses.
            all.put(std::string(engine::enumName(row.costume_set_type)) + " " + std::to_string(wearer), bonuses);
        }
}

void ItemManager::EquipCostumeSetItems(int wearer, const CostumeData& costume) {
    // Pieces the player does not own are skipped, so the set may end up partly worn. A piece worn
    // by someone else moves to this wearer.
    for (const CostumeData* piece : data().GetALLCostumeDataTargetCostumeSetEffect(costume.costume_set_type))
        if (const UserDetailItemData* owned = GetUserDetailItemData(piece->id)) EquipItem(*owned, wearer);
}

void ItemManager::ChangeCostumeValue(const UserDetailItemData& costume, ESTATUS_TYPE statusType, int value) {
    // Zero means that nobody wears the costume, so there is no worn copy to renew. Otherwise
    // EquipItem takes the old copy off and puts the changed record on.
    const int wearer = costume.targetId;
    saved().m_UserItemData.ChangeCostumeValue(costume.id, statusType, value);
    if (wearer) EquipItem(costume, wearer);  // what is worn is a copy
}
