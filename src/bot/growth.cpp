// Levels, skills and the adventurer rank.
#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/level_up.h"
#include "growth/rating/adventurer_rating.h"
#include "growth/skills/ui_skill_slot.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

constexpr const char* hub = "UICharacterTotalPopup";

/// The hub at a character (in the order of its menu) and one of their tabs.
Errand openHub(int character, int tab) {
    return {menu("CharacterButton"), touch(hub, "CharacterSelectMenu", character), touch(hub, "Menu", tab)};
}

// --- levels ---

/// The one who is furthest behind among those who can afford a level; -1 for nobody.
int nextToRaise(int ahead = 0, int preferred = -1) {
    constexpr int ids[] = {
        heroId, fairyId, firstCompanionId, firstCompanionId + 1, firstCompanionId + 2, firstCompanionId + 3};
    int next = -1, lowest = 0;
    for (int i = 0; i < int(std::size(ids)); i++) {
        const CharacterData* who = game().DataManager()->GetCharacterData(ids[i]);
        const Character* unit = who ? game().InGameManager()->CharacterManager->GetCharacter(*who) : nullptr;
        if (!unit || unit->m_bIsLock || levelUp::canBuy(*who, 1) != levelUp::Answer::Yes) continue;
        const int level = levelUp::levelOf(*who) - (i == preferred ? ahead : 0);
        if (next < 0 || level < lowest) next = i, lowest = level;
    }
    return next;
}

const Rule levels{"raise levels",
                  []() -> Errand {
                      const int who = nextToRaise();
                      if (who < 0 || !cleared("Battle Start")) return {};
                      Errand errand = openHub(who, 0);
                      // A few levels ahead of the others, so that one visit is worth its time.
                      errand.push_back(touch(hub, "UICharacterLevelUpButton/Content").repeatWhile([who] {
                          return nextToRaise(4, who) == who;
                      }));
                      return errand;
                  },
                  6};

// --- skills ---

SkillManager& skills() { return *game().InGameManager()->SkillManager; }

/// The cheapest that can be learned: active skills until the slots are full, then passive effects.
const PlayerSkillData* nextToLearn() {
    const bool full = skills().inSlot(SkillManager::slots - 1);
    const PlayerSkillData* best = nullptr;
    for (auto& row : game().DataManager()->serializablePlayerSkillData.datas) {
        if (!skills().belongsToHero(row) || !skills().isOpen(row) || skills().learned(row, row.step)) continue;
        const bool isEffect = row.player_skill_type == EPLAYER_SKILL_TYPE::PST_COMMON;
        if (full ? row.skill_type == ESKILL_TYPE::ST_ACTIVE : isEffect) continue;
        if (row.required_skill_point > skills().GetCurPlayerSkillPoint()) continue;
        if (!best || row.required_skill_point < best->required_skill_point) best = &row;
    }
    return best;
}

const PlayerSkillData* nextToLevel() {
    constexpr int keptForLearning = 10;
    for (int slot = 0; slot < SkillManager::slots; slot++) {
        const PlayerSkillData* skill = skills().inSlot(slot);
        const auto* level = skill ? skills().levelRow(skill->id, skills().mine(skill->id)->level) : nullptr;
        if (level && level->level < skill->max_level &&
            skills().GetCurPlayerSkillPoint() >= level->required_point + keptForLearning)
            return skill;
    }
    return nullptr;
}

const Rule skillBoard{
    "learn skills", []() -> Errand {
        if (!cleared("Character Transcendence")) return {};
        const PlayerSkillData* toLearn = nextToLearn();
        const PlayerSkillData* skill = toLearn ? toLearn : nextToLevel();
        if (!skill) return {};
        Errand errand = openHub(0, 4);
        errand.push_back(touch("a skill", [skill]() -> Node* {
            for (UISkillSlot* slot : findControl(hub, "CharacterPlayerSkill/SkillSlot")->all<UISkillSlot>())
                if (slot->SkillData() == skill) return &slot->node();
            return nullptr;
        }));
        errand.push_back(
            touch(hub, toLearn ? "CharacterPlayerSkill/EquipButton" : "CharacterPlayerSkill/LevelUpButton"));
        int free = 0;
        while (free < SkillManager::slots && skills().inSlot(free)) free++;
        if (toLearn && skill->skill_type == ESKILL_TYPE::ST_ACTIVE && free < SkillManager::slots)
            errand.push_back(touch("a skill slot", [free] {
                return &findControl(hub, "CharacterPlayerSkill/ActiveSlot")
                            ->all<UISkillSlot>()
                            .at(size_t(free))
                            ->node();
            }));
        return errand;
    }};

const Rule rank{
    "rank up", []() -> Errand {
        if (!adventurerRating::canAdvance()) return {};
        return {menu("AdventurerRatingInfo"), touch("UIAdventurerRatingPopup", "AdvencementButton"), confirm()};
    }};

}  // namespace
}  // namespace bot
