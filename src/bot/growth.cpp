// Everything in the character hub, the formation and the adventurer rank.
#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/own_characters.h"
#include "growth/fairy/essences.h"
#include "growth/fairy/fairy_skills.h"
#include "growth/fairy/fairy_transcendence.h"
#include "growth/level_up.h"
#include "growth/party/special_attacks.h"
#include "growth/party/vows.h"
#include "growth/rating/adventurer_rating.h"
#include "growth/skills/ui_skill_slot.h"
#include "items/authority_slot.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

// Looks at the player's progress and, where something can be bought, learned, placed or enhanced,
// returns the touches that do it; an empty errand means there is nothing to do. The rules decide
// from game data before a popup is opened, and most then reach their control through inHub, which
// takes a menu position and a tab. Positions found while deciding are reused as positions on the
// screen, so the data lists and the menus have to keep the same order. Where a touch is repeated,
// its condition reads the game's state anew and ends the repetition once it fails.
constexpr const char* hub = "UICharacterTotalPopup";

/// Opens the hub at a character (in the order of its menu) and one of their tabs, and goes on there.
Errand inHub(int character, int tab, const Errand& steps = {}) {
    // inHub(1, 4, {a, b}) gives five steps: the menu button, entry 1, tab 4, a, b. The opening
    // three must stay in front, since the later controls are on the tab they lead to.
    Errand errand{menu("CharacterButton"), touch(hub, "CharacterSelectMenu", character), touch(hub, "Menu", tab)};
    errand.insert(errand.end(), steps.begin(), steps.end());
    return errand;
}

// --- levels ---

/// The one who is furthest behind among those who can afford a level; -1 for nobody.
int nextToRaise(int ahead = 0, int preferred = -1) {
    // The result is an index into ownCharacterIds, which the caller hands to inHub as the menu
    // position.
    int next = -1, lowest = 0;
    for (int i = 0; i < int(std::size(ownCharacterIds)); i++) {
        const CharacterData* who = game().DataManager()->GetCharacterData(ownCharacterIds[i]);
        const Character* unit = who ? game().InGameManager()->CharacterManager->GetCharacter(*who) : nullptr;
        // Locked characters and those who can't pay for one level drop out here, so a poor
        // character who is far behind doesn't hold up the rest.
        if (!unit || unit->m_bIsLock || levelUp::canBuy(*who, 1) != levelUp::Answer::Yes) continue;
        // The preferred character is counted as `ahead` levels lower than they are: with a lead of
        // 4, level 12 competes as 8 and still wins against a 10.
        const int level = levelUp::levelOf(*who) - (i == preferred ? ahead : 0);
        // The test for next < 0 lets the first candidate in, as no level of 1 or more is below the
        // initial 0. On a tie the earlier index stays.
        if (next < 0 || level < lowest) next = i, lowest = level;
    }
    return next;
}

const Rule levels{
    "raise levels",
    []() -> Errand {
        const int who = nextToRaise();
        if (who < 0 || !cleared("Battle Start")) return {};
        // The choice is made without a lead, but the repetition below asks again with a lead of 4.
        // With entry 0 at level 20 and entry 1 at 23, entry 0 is raised to 28: at 27 it counts as
        // 23 and wins the tie, at 28 it counts as 24 and loses. It also ends when nobody can pay,
        // because -1 is never `who`, or after 100 rounds.
        Errand errand = inHub(who, 0);
        // A few levels ahead of the others, so that one visit is worth its time. A newcomer, who is hundreds behind,
        // needs several visits.
        errand.push_back(touch(hub, "UICharacterLevelUpButton/Content").repeatWhile([who, left = 100]() mutable {
            // A level can start a quest, whose scene closes the hub.
            return left-- > 0 && findControl(hub, "InnerPanel")->isVisible() && nextToRaise(4, who) == who;
        }));
        return errand;
    },
    6};

// --- skills ---

SkillManager& skills() { return *game().InGameManager()->SkillManager; }

/// The cheapest that can be learned: active skills until the slots are full, then passive effects.
const PlayerSkillData* nextToLearn() {
    // The last slot stands for all of them: "slot skills" below fills the first empty one, so the
    // last is its final choice.
    const bool full = skills().inSlot(SkillManager::slots - 1);
    const PlayerSkillData* best = nullptr;
    for (auto& row : game().DataManager()->serializablePlayerSkillData.datas) {
        if (!skills().belongsToHero(row) || !skills().isOpen(row) || skills().learned(row, row.step)) continue;
        const bool isEffect = row.player_skill_type == EPLAYER_SKILL_TYPE::PST_COMMON;
        // The filter turns round with `full`: before, common skills are passed over, and
        // afterwards active ones are.
        if (full ? row.skill_type == ESKILL_TYPE::ST_ACTIVE : isEffect) continue;
        if (row.required_skill_point > skills().GetCurPlayerSkillPoint()) continue;
        // Of equal costs the first in the table wins: 5, 3, 3 gives the second row. The loop takes
        // rows by reference so that this pointer refers to the table and not to a copy.
        if (!best || row.required_skill_point < best->required_skill_point) best = &row;
    }
    return best;
}

// Returns the first slotted skill that can be levelled, so slot order is the priority and costs
// are not compared. Ten points are held back: a level that costs 5 is bought only from 15 points
// on, which keeps levelling from using up what learning needs.
const PlayerSkillData* nextToLevel() {
    constexpr int keptForLearning = 10;
    for (int slot = 0; slot < SkillManager::slots; slot++) {
        const PlayerSkillData* skill = skills().inSlot(slot);
        const auto* level = skill ? skills().levelRow(skill->id, skills().mine(skill->id)->level) : nullptr;
        // An empty slot or a skill without a level row leaves `level` null, and the search moves
        // on to the next slot.
        if (level && level->level < skill->max_level &&
            skills().GetCurPlayerSkillPoint() >= level->required_point + keptForLearning)
            return skill;
    }
    return nullptr;
}

constexpr const char* skillPages = "CharacterPlayerSkill/RightPanel/ToggleMenu";

const Rule skillBoard{
    "learn skills", []() -> Errand {
        if (!cleared("Character Transcendence")) return {};
        const PlayerSkillData* toLearn = nextToLearn();
        // Levelling is considered only if nothing can be learned, and learning may spend the
        // points that nextToLevel holds back.
        const PlayerSkillData* skill = toLearn ? toLearn : nextToLevel();
        if (!skill) return {};
        // The slot is looked up by a function because the hub isn't open yet when the errand is
        // put together. Here slot_index counts the UISkillSlot widgets under Slots.
        Step slot = touch("a skill", [skill] {
            return &findControl(hub, "SkillSlot/Slots")->all<UISkillSlot>().at(size_t(skill->slot_index))->node();
        });
        if (toLearn) return inHub(0, 4, {touch(hub, skillPages, 0), slot, touch(hub, "SkillBoard/Bottom/EquipButton")});
        return inHub(0, 4,
                     {touch(hub, skillPages, 0), slot, touch(hub, "SkillBoard/Bottom/LevelUpButton"),
                      touch("UIEnhancePopup", "ReinfoceButton")});
    }};

const Rule skillSlots{"slot skills", []() -> Errand {
                          std::vector<const PlayerSkillData*> slotted;
                          for (int slot = 0; slot < SkillManager::slots; slot++)
                              slotted.push_back(skills().inSlot(slot));
                          // If no slot is empty, find returns the end, and `free` equals the
                          // number of slots.
                          const int free = int(std::ranges::find(slotted, nullptr) - slotted.begin());
                          if (free == SkillManager::slots) return {};
                          // The position in this list is also the position touched in the scroll
                          // view, so both need the same order. One skill is slotted per errand;
                          // the next empty slot is found afresh by the next one.
                          const auto learned = skills().slottable();
                          for (size_t i = 0; i < learned.size(); i++)
                              if (std::ranges::count(slotted, learned[i]) == 0)
                                  return inHub(0, 4,
                                               {touch(hub, skillPages, 1), touch(hub, "SkillEquip/ActiveSlot", free),
                                                touch(hub, "SkillEquip/Scroll View/Content", int(i)),
                                                touch(hub, "ActiveSkillEquipButton")});
                          return {};
                      }};

// --- cards ---

const Rule cards{
    "place cards", []() -> Errand {
        const auto& owned = game().UserManager()->m_UserItemData.demonSoldierCardItemList;
        // The check for an empty list must come before owned[0] is read below.
        if (!cleared("Character Transcendence") || owned.empty()) return {};
        for (int job = 0; job < 2; job++)
            for (int i = 0;; i++) {
                const AuthoritySlot slot = job ? AuthoritySlot::ofCurrentCamp(i) : AuthoritySlot::ofCurrentStyle(i);
                // The inner loop has no bound of its own, so the first slot that isn't open has to
                // end it. For job 0 it then goes on with the slots of job 1.
                if (!slot.isOpen()) break;
                // The list begins with the best card.
                if (slot.card() && slot.card()->ratingType >= owned[0].ratingType) continue;
                const std::string tab = "CharacterPlayerTranscendenceJob/";
                Errand errand = inHub(0, 3, {touch(hub, tab + "LeftPanel/Menu", job)});
                if (i > 0) errand.push_back(touch(hub, tab + "LeftPanel/Slots", i));  // the first is selected already
                // Item 0 is the best card, the same one whose rating was compared above. Only a
                // strictly better card replaces another, so equal ratings cause no further
                // errands.
                errand.insert(errand.end(), {touch(hub, tab + "RightPanel/ItemList/Content", 0),
                                             touch(hub, "AuthorityButton"), confirm()});
                return errand;
            }
        return {};
    }};

// --- the fairy ---

const Rule research{"research essences", []() -> Errand {
                        if (!cleared("fairy equipment")) return {};
                        const auto listed = essences::listed();
                        for (size_t i = 0; i < listed.size(); i++) {
                            const FairyResearchData& essence = *listed[i];
                            const Step card = touch(hub, "FairyResearch/RightPanel/Scroll View/Content", int(i));
                            // Equipping is tried before upgrading for each entry, but the list is
                            // walked once: with nothing equipped, an upgradable entry can still
                            // come before the first owned one.
                            if (!essences::equipped() && essences::isOwned(essence))
                                return inHub(1, 1, {card, touch(hub, "FairyResearch/RightPanel/Buttons/EquipButton")});
                            // The same test starts the errand and keeps the button pressed until
                            // no further upgrade is possible. It holds the essence by reference,
                            // so the research data must outlive the errand.
                            if (essences::canUpgrade(essence))
                                return inHub(1, 1,
                                             {card, touch(hub, "FairyResearch/RightPanel/Buttons/UpgradeButton"),
                                              touch("UIEnhancePopup", "EnhanceButton").repeatWhile([&essence] {
                                                  return essences::canUpgrade(essence);
                                              })});
                        }
                        return {};
                    }};

/// The first skill of each group, then the second of each, and so on.
const Rule fairyBoard{"raise fairy skills", []() -> Errand {
                          using enum EFAIRY_SKILL_TYPE;
                          // The number is the position of the group's toggle in the left menu,
                          // while the order of the pairs is the order of preference.
                          constexpr std::pair<int, EFAIRY_SKILL_TYPE> groups[] = {
                              {4, FST_SUPPLY}, {0, FST_PLAYER}, {2, FST_PARTY}, {1, FST_FAIRY}, {3, FST_SUPPORT}};
                          constexpr size_t mostInGroup = 12;
                          if (!cleared("fairy skill") || fairySkills::pointsLeft() <= 0) return {};
                          // Slots are the outer loop, so slot 0 is tried in all five groups before
                          // slot 1 in any. Groups with fewer skills are skipped, and skills from
                          // the thirteenth on are not considered.
                          for (size_t slot = 0; slot < mostInGroup; slot++)
                              for (auto [toggle, group] : groups) {
                                  const auto skills = fairySkills::ofGroup(group);
                                  if (slot >= skills.size()) continue;
                                  // Used for the choice and again for the repetition, so the
                                  // chosen skill takes points until it reaches its maximum or none
                                  // are left.
                                  auto canRise = [&skill = *skills[slot]] {
                                      return !fairySkills::isLocked(skill) &&
                                             fairySkills::levelOf(skill) < skill.max_level &&
                                             fairySkills::pointsLeft() > 0;
                                  };
                                  if (canRise())
                                      return inHub(1, 4,
                                                   {touch(hub, "FairySkill/LeftPanel/Menu", toggle),
                                                    touch(hub, "FairySkill/LeftPanel/Slots", int(slot)),
                                                    touch(hub, "UpButton").repeatWhile(canRise)});
                              }
                          return {};
                      }};

const Rule fairyStep{"transcend the fairy", []() -> Errand {
                         if (!cleared("fairy transcendence") || !fairyTranscendence::canTry(0)) return {};
                         return inHub(1, 3, {touch(hub, "FairyTranscendance/RightPanel/EnhanceButton"), confirm()});
                     }};

// --- the companions ---

constexpr int firstCompanionToggle = 2;

/// Those who have joined.
std::vector<const PartyData*> companions() {
    auto joined = all(game().DataManager()->serializablePartyData.datas);
    // Level 0 marks a companion who has not joined. Only the local list of pointers is thinned
    // out, not the data.
    std::erase_if(joined, [](auto* member) { return levelUp::levelOf(*member) == 0; });
    return joined;
}

const Rule specialAttack{
    "enhance special attacks",
    []() -> Errand {
        if (!cleared("special attack")) return {};
        for (const PartyData* member : companions()) {
            // Entries 0 and 1 of the menu serve the hero and the fairy, so a companion with
            // party_type 3 is entry 5.
            const int toggle = firstCompanionToggle + int(member->party_type);
            // A waiting reward goes before a purchase for the same companion, but both go before
            // anything for the next one.
            const auto rewards = specialAttacks::rewardLevels(*member);
            for (size_t i = 0; i < rewards.size(); i++)
                if (specialAttacks::stateOf(*rewards[i]) == specialAttacks::Reward::Waiting)
                    return inHub(toggle, 4, {touch(hub, "RewardPanel/RewardItem", int(i))});
            if (specialAttacks::canBuy(*member))
                return inHub(toggle, 4, {touch(hub, "CharacterPartySkill/CenterPanel/Buttons/LevelUpButton")});
        }
        return {};
    },
    60};

/// The main line that is furthest behind, once the scrolls are enough for a level.
const Rule vow{"make vows", []() -> Errand {
                   if (!cleared("party transcendence")) return {};
                   const PartyTranscendanceData* line = nullptr;
                   for (const PartyData* member : companions()) {
                       const auto* main = vows::lineOf(*member, EPARTY_TRANSCENDANCE_TYPE::PT_MAIN);
                       // Only a strictly lower level replaces the line, so the earliest companion
                       // wins a tie. `line` stays null if nobody has joined.
                       if (!line || vows::savedProgress(*main).level < vows::savedProgress(*line).level) line = main;
                   }
                   if (!line) return {};
                   vows::Scrolls owned;
                   for (const auto& scroll : game().DataManager()->serializableBreakThroughScrollItemData.datas)
                       owned[scroll.id] = int(Cost::owned(scroll));
                   const VowProgress now = vows::savedProgress(*line);
                   // Works out where all owned scrolls together would take the line. If the level
                   // would stay the same, the scrolls are left to pile up.
                   if (vows::after(*line, now, vows::expOf(owned)).level == now.level) return {};
                   const std::string buttons = "CharacterPartyTranscendance/RightPanel/Buttons/";
                   return inHub(firstCompanionToggle + int(line->target_party_type), 3,
                                {touch(hub, buttons + "ResetButton"), touch(hub, buttons + "TranscendanceButton")});
               }};

// --- the formation ---

const Rule formation{"enhance the formation", []() -> Errand {
                         const FormationManager& formations = *game().InGameManager()->FormationManager;
                         const auto* mine = game().UserManager()->m_UserFormationData.GetCurrentFormationData();
                         if (!cleared("change formation") || !mine) return {};
                         const auto* now = formations.GetFormationLevelPerData(mine->formation_type, mine->level);
                         const auto* next = formations.GetFormationLevelPerData(mine->formation_type, mine->level + 1);
                         // A missing row for level + 1 means there is no level to rise to. At
                         // level 3, rows 3 and 4 must exist and the experience must reach the
                         // limit in row 3.
                         if (!now || !next || mine->exp < now->level_up_exp_max) return {};
                         return {menu("FormationButton"), touch("UIFormationPopup", "ReinforceButton")};
                     }};

// --- the rank ---

const Rule rank{
    "rank up", []() -> Errand {
        if (!adventurerRating::canAdvance()) return {};
        return {menu("AdventurerRatingInfo"), touch("UIAdventurerRatingPopup", "AdvencementButton"), confirm()};
    }};

// None of the errands above has a step for this panel, so it is declared as a reflex, without a
// condition of its own.
const Reflex placedCard{"UIProductionTotalPopup", "TouchPanel"};

}  // namespace
}  // namespace bot
