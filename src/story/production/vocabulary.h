#pragma once
// The steps that the scenes of the main quests are written in:
//
//     const Production formation{"change formation", {
//         shooter("places_01", eSleepy),
//         press(menu("FormationButton")),
//         shooter("places_02"),
//     }};
//
// A scene begins with no screen open, and on the road if one of its steps needs the battlefield. After each step it
// waits until the player has closed the results, rewards and questions that the step brought up.
#include "story/line.h"
#include "story/production/step.h"

namespace script {

using enum eExpressionType;
using Test = std::function<bool()>;
using Action = std::function<void()>;

// --- words (talk_steps.cpp); "{0}" is the player's name ---

/// The speaker's portrait stands in the middle. `name` is a key or a literal in place of the real name.
Step ShowCenterPlayerNarration(const char* text, eExpressionType face, Blur blur = Blur::On);
Step ShowCenterFairyNarration(const char* text, eExpressionType face, const char* name = nullptr, Blur blur = Blur::On);
Step ShowCenterWizardNarration(const char* text, eExpressionType face, const char* name = nullptr,
                               Blur blur = Blur::On);
Step ShowCenterWarriorNarration(const char* text, eExpressionType face, const char* name = nullptr,
                                Blur blur = Blur::On);
Step ShowCenterShooterNarration(const char* text, eExpressionType face, const char* name = nullptr,
                                Blur blur = Blur::On);
Step ShowCenterSummonerNarration(const char* text, eExpressionType face, const char* name = nullptr,
                                 Blur blur = Blur::On);
/// Words under a name, which may be empty.
Step ShowOnlyNarration(const char* name, const char* text, Blur blur = Blur::Off);
/// Townsfolk have a small picture beside their words.
Step ShowOnlyCutIconNarration(const Speaker& who, const char* text, Blur blur = Blur::Off);
/// Shorthands for the usual line: under the real name, with the blur.
Step heroine(const char* text, eExpressionType face = eNormal);
Step fairy(const char* text, eExpressionType face = eNormal);
Step wizard(const char* text, eExpressionType face = eNormal);
Step warrior(const char* text, eExpressionType face = eNormal);
Step shooter(const char* text, eExpressionType face = eSleepy);  ///< Finch's eyes are rarely open
Step summoner(const char* text, eExpressionType face = eNormal);
/// A floating message; the scene waits while it is read.
Step alert(const char* text);
/// The same without waiting.
Step announce(const char* text);
enum class Over { Heroine, Fairy, Marker };
/// A speech bubble on the battlefield; the scene continues after `wait` seconds. A bubble over a marker stays as long
/// as the marker.
Step bubble(Over who, const char* text, float wait = 0);
Step fade();
Step shake();
/// The flashback that has the quest's keyword.
Step flashback();

// --- flow and gifts (flow_steps.cpp) ---

Step call(Action action);
Step together(Steps steps);
/// Marks a step that cannot be played in the town.
Step onRoad(Step step);
Step when(Test test, Steps then, Steps otherwise = {});
/// Completes the quest's current task.
Step advanceGuide();
/// Opens what the quest unlocks. An arrow on a locked control does so by itself.
Step unlockContents();
/// For gifts and purchases made with them: these steps run only once, even if the scene starts over after a restart.
Step once(Steps steps);
Step grant(int item, int count = 1);
/// Grants as many as are missing from `count`.
Step topUp(int item, int count);

// --- screens (screen_steps.cpp) ---

Control control(const char* screen, const char* path);
/// The child with this index of a list of tabs or cards.
Control control(const char* screen, const char* list, int child);
/// A button of the HUD. The town hides the profile, the stage bar and the flying box: see `onRoad`.
Control menu(const char* button);
Test isShown(Control target);
/// An arrow on the control until the player touches it; `instead` replaces what a touch would do.
Step press(Control target, Action instead = nullptr);
/// Opens a place without an arrow; the places are those of `goTo`.
Step show(const char* place);
Step close(const char* screen);
Step closeScreens();
/// The screen stays open under the quest's result, and shows what the quest has paid and unlocked.
Step refreshOnResult(const char* screen);
/// An arrow on the screen's back button.
Step leave(const char* screen);
/// The arrow on the hub's button opens it on the first tab of this character: heroine, fairy, then the companions.
Step openHub(int character = 0);
Step hubCharacter(int character);
Step hubTab(int tab);
/// Arrows on the town button, unless the party is there, and on the house that opens this popup.
Step enterTown();
Step enterHouse(const char* popup);
/// Scrolls the street to the house that opens this popup.
Step lookAtHouse(const char* popup);
/// Whether the player owns the item and its wearer has a slot for it.
Test canPutOn(int item);
/// The three arrows that fill the item's slot: on the slot in the hub, on a card in the bag, on the equip button.
/// The card is that of the best piece for the slot, so that the lesson never takes better gear off.
Step pressSlotOf(int item);
Step pressCardOf(int item);
Step pressEquip();

// --- the battlefield (fight_steps.cpp), which stands still between these steps ---

/// The party walks up to the next monster.
Step meetEnemy();
/// The player's touches make the heroine strike, until the monster falls or until `done`. A defeat ends the scene, and
/// the quest begins anew later.
enum class Hint { Hidden, Shown };
Step touchFight(Hint hint = Hint::Hidden, Test done = nullptr);
/// This companion kills the monster alone, with a special attack.
Step specialAttack(int companion);
/// The party walks up to the boss of its stage.
Step meetBoss();
/// The same on the furthest stage, with a marker behind the boss.
Step meetFurthestBoss(const char* marker);
/// Fights the boss without a time limit, then returns to the road. A defeat counts as in `touchFight`.
Step fightBoss();
/// A companion for this scene only.
Step guestJoins(int companion);
Step guestLeaves();
/// Markers are things to look at, by their pool keys; a scene has one at a time.
Step markerAtEnemy(const char* key);
Step markerAtHero(const char* key);
Step releaseMarker();

}  // namespace script
