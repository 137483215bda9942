// Bosses, skills, the blessing, and what the road brings.
#include "battle/hud/boss/ui_in_game_boss_battle_active_skill.h"
#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "data/data_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

// Valid only while a battle is loaded, since the pointer is followed without a check. The rules
// get here because the bot asks for plans only in a running game.
InGameManager& battle() { return *game().InGameManager(); }

/// For `tools/pace`, which checks that the suggested power is enough for the boss at the end of a chapter.
void reportOdds() {
    const DataManager& data = *game().DataManager();
    const int stage = game().UserManager()->m_UserMapData.stage;
    // Only every tenth stage is reported: 30 passes, 31 returns here.
    if (stage % 10 != 0) return;
    const double share = data.GetTotalPower() / data.GetMonsterPower(data.GetMonsterDataToStage(stage), stage);
    // The share is cut to a whole percentage, so 1.239 prints as 123.
    reportProgress("challenging boss " + std::to_string(stage) + " with " + std::to_string(int64_t(100 * share)) +
                   " % of the suggested power");
}

/// The result closes by itself, so the fight needs no step.
const Rule boss{"challenge the boss",
                []() -> Errand {
                    // Both conditions must hold. An empty errand means there is nothing to do now,
                    // and with a rest of half a second the question comes again that soon.
                    if (!battle().ReachBossChallange() || !game().QuestManager()->CheckCanBossChallenge()) return {};
                    reportOdds();
                    return {menu("UIStageButton"), touch("UIBossChallengePopup", "BattleButton")};
                },
                0.5f};

const Rule blessing{"call the blessing",
                    []() -> Errand {
                        const FeverManager& fever = *battle().FeverManager;
                        // Nothing is planned while the blessing runs or recovers, which spares the
                        // steps of a useless errand.
                        if (fever.IngBlessingYouCoolTime() || fever.IngBlessingYouActiveTime()) return {};
                        const Node* button = findControl("MainUIManager", "UIBuff_BlessingYou");
                        return button && button->isVisible() ? Errand{menu("UIBuff_BlessingYou")} : Errand{};
                    },
                    30};

// The condition follows the control without a null check. It may do so because followReflex asks
// only after it has found the same control and seen it visible. The name is kept as a bare
// pointer, so pass string literals.
Reflex skillButton(const char* control) {
    return {"InGameBossPopup", control, [control] {
                return battle().CharacterManager->hero()->hasLiveTarget() &&
                       findControl("InGameBossPopup", control)->get<UIInGameBossBattleActiveSkill>()->canBeCalled();
            }};
}

// Entries without a condition are tapped whenever their control is visible.
const Reflex always[] = {
    skillButton("ActiveSkills/0"),
    skillButton("ActiveSkills/1"),
    skillButton("ActiveSkills/2"),
    skillButton("ActiveSkills/3"),
    {"MainUIManager", "FlyingBox/Box"},
    {"UIRewardFlyItemPanel", "ReceiveButton"},
    {"UIOfflineRewardsPopup", "ConfirmeButton"},
    {"UIDisplayReceivedItemPopup", "TouchPanel"},
    {"UIEffectPopup", "EnhanceResultPanel"},
    {"UIContentLoadingPopup", ""},
};

}  // namespace
}  // namespace bot
