// How the company comes together.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "story/production/vocabulary.h"

namespace script {
namespace {

// Lists, as data, the scenes in which companions appear and join: each Production holds a string
// and the steps that play from top to bottom. The small functions before the scenes fix a
// speaker's name and blur, and the scenes mix them with steps for fights, gifts and screens. Gifts
// and purchases sit in once, while steps that a restarted scene has to repeat stay outside it. The
// companions' ids count from firstCompanionId, so oriel has the fourth id, at an offset of 3.
constexpr int tania = firstCompanionId, kelly = tania + 1, oriel = tania + 3;
// One step grants this id and wearCoat looks it up, so both must use the same constant, or the
// lookup finds nothing.
constexpr int travellersCoat = 300007;

Step guest(const char* text, eExpressionType face = eNormal) {
    return ShowCenterSummonerNarration(text, face, "name_summoner");
}
// Leaves the blur off for the lines spoken around the open UIBuffStorePopup, which guest would
// play with it on.
Step guestExplains(const char* text, eExpressionType face = eNormal) {
    return ShowCenterSummonerNarration(text, face, "name_summoner", Blur::Off);
}
// Shows the shooter's portrait under a literal name up to finch_07; from finch_09 the scene turns
// to shooter and the real name.
Step seller(const char* text, eExpressionType face = eSleepy) {
    return ShowCenterShooterNarration(text, face, "판매원");
}

/// The first offer of each card is the one for rubies.
Step buyAutomaton(const char* offers) { return press(control("UIBuffStorePopup", offers, 0)); }

// Equips the coat on the hero if it is among the owned items, and does nothing otherwise. It is
// called outside once, so a scene that starts over puts the coat on again although the grant is
// skipped.
void wearCoat() {
    ItemManager& items = *game().ItemManager();
    if (const UserDetailItemData* coat = items.GetUserDetailItemData(travellersCoat)) items.EquipItem(*coat, heroId);
}

// clang-format off
const Production firstContact{"first contact", {
    guestJoins(oriel),
    guest("거기, 잠시만요."),
    heroine("contact_01", eSurprised),
    heroine("contact_02", eShame),
    guest("contact_03", eLaugh),
    heroine("contact_04", eDifficulty),
    guest("contact_05"),
    guest("contact_06", eLaugh),
    heroine("contact_07", eExcitement),
    meetBoss(),
    fightBoss(),
    guest("contact_08"),
    guest("contact_09", eLaugh2),
    guestLeaves(),
}};

// The rubies and the three purchases share one once, so a restarted scene neither pays nor asks
// for the purchases again. buyAutomaton("AutomataPanel/1/Options") points at child 0 of the second
// panel's list. advanceGuide follows outside once, so the task is completed even when the block is
// skipped.
const Production automata{"Automata", {
    fairy("automata_01", eSurprised),
    heroine("automata_02", eSerious),
    guest("automata_03"),
    heroine("automata_04", eSurprised),
    guest("automata_05", eLaugh),
    heroine("저는 {0} 길드에서 폭발을 조사해달라고 보낸 모험가에요.\n아직은 2등급이지만...일단 마왕군부터 처치하죠!", eSerious),
    guest("automata_06", eLaugh),
    guestJoins(oriel),
    meetBoss(),
    fightBoss(),
    guest("automata_07"),
    guest("automata_08", eShame),
    fairy("automata_09", eAbsurd),
    heroine("automata_10", eDifficulty),
    guest("automata_11", eLaugh),
    alert("버프상점을 획득하였습니다."),
    unlockContents(),
    guestExplains("automata_12"),
    fade(),
    show("UIBuffStorePopup 0"),
    guestExplains("automata_13"),
    once({
        grant(itemId::ruby, 300),
        alert("300 루비 획득"),
        buyAutomaton("AutomataPanel/0/Options"),
        guestExplains("automata_14"),
        guestExplains("automata_15"),
        buyAutomaton("AutomataPanel/1/Options"),
        guestExplains("automata_16"),
        guestExplains("automata_17"),
        buyAutomaton("AutomataPanel/2/Options"),
    }),
    advanceGuide(),
    guestExplains("automata_18", eLaugh2),
    guestLeaves(),
    fairy("automata_19", eAbsurd),
}};

// meetEnemy has to come before specialAttack, which needs a monster to kill; the battle stands
// still in between, however long the player takes over the lines. The last alert only announces
// the wizard.
const Production wizardJoins{"first party", {
    meetEnemy(),
    fairy("조심해요! {0}", eSurprised),
    heroine("tania_01", eDifficulty),
    specialAttack(tania),
    wizard("tania_02", eSorry),
    heroine("tania_03", eAbsurd),
    wizard("tania_04", eShame),
    heroine("tania_05"),
    wizard("tania_06", eSadness),
    heroine("tania_07", eLaugh),
    fairy("{0}만 괜찮다면 저는 좋아요.", eExcitement),
    heroine("tania_08", eLaugh2),
    wizard("tania_09", eExcitement),
    alert("마도사 타니아가 합류하였습니다."),
}};

const Production warriorJoins{"second party", {
    wizard("kelly_01", eSurprised),
    meetEnemy(),
    heroine("kelly_02", eAbsurd),
    wizard("kelly_03", eDifficulty),
    heroine("kelly_04", eSerious),
    fairy("kelly_05", eSurprised),
    heroine("kelly_06", eShouting),
    specialAttack(kelly),
    ShowCenterWarriorNarration("kelly_07", eSorry, "???"),
    heroine("kelly_08", eDifficulty),
    ShowCenterWarriorNarration("kelly_09", eLaugh, "???"),
    wizard("kelly_10", eSadness),
    warrior("kelly_11"),
    wizard("kelly_12"),
    warrior("kelly_13", eSadness),
    heroine("kelly_14"),
    warrior("kelly_15", eSurprised),
    heroine("kelly_16", eLaugh),
    warrior("kelly_17", eExcitement),
    heroine("kelly_18", eDifficulty),
    warrior("kelly_19", eLaugh),
    alert("무투가 켈리가 합류하였습니다."),
}};

// The grant comes before wearCoat because the coat must be owned before it can be equipped. The
// task is completed ahead of the last four lines, not at the end of the scene.
const Production shooterJoins{"third party", {
    show("town"),
    seller("finch_01", eAsleep),
    heroine("finch_02"),
    seller("finch_03", eSleepy),
    heroine("finch_04", eShame),
    seller("finch_05"),
    fairy("그래요. {0}은 늘 정신없이 전투만 했는데\n잠시라도 기분 전환을 해봐요", eLaugh),
    heroine("finch_06", eExcitement),
    once({grant(travellersCoat)}),
    call(wearCoat),
    alert("해당 코스튬은 장착되었습니다."),
    seller("finch_07", eAsleep),
    heroine("finch_08", eSurprised),
    shooter("finch_09"),
    shooter("finch_10", eSleepy),
    heroine("finch_11", eAbsurd),
    shooter("finch_12", eSerious),
    advanceGuide(),
    heroine("finch_13", eExcitement),
    shooter("finch_14", eSleepy),
    heroine("finch_15", eLaugh),
    shooter("finch_16", eAsleep),
}};

const Production summonerStays{"fourth party", {
    meetEnemy(),
    ShowCenterSummonerNarration("oriel_01", eNormal, "???"),
    heroine("oriel_02", eExcitement),
    guest("oriel_03", eLaugh),
    heroine("oriel_04", eSerious),
    guest("oriel_05", eSadness),
    heroine("oriel_06", eSurprised),
    guest("oriel_07", eSerious),
    heroine("oriel_08"),
    guest("oriel_09", eLaugh),
    specialAttack(oriel),
    guest("oriel_10"),
    guest("oriel_11", eLaugh),
    fairy("oriel_12", eExcitement),
    guest("oriel_13", eLaugh2),
    ShowCenterPlayerNarration("oriel_14", eNormal, Blur::Off),
    ShowCenterWizardNarration("oriel_15", eExcitement, "name_wizard"),
    ShowCenterWarriorNarration("oriel_16", eLaugh, "name_warrior"),
    ShowCenterShooterNarration("oriel_17", eSleepy, "name_shooter"),
    ShowCenterPlayerNarration("oriel_18", eNormal, Blur::Off),
    fairy("oriel_19", eLaugh),
}};
// clang-format on

}  // namespace
}  // namespace script
