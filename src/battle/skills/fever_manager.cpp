/*
 * Runs two temporary boosts of the hero: a fever that landed strokes build up, and a blessing that
 * is switched on and then cools down. Strokes fill a gauge until kindle empties it and hands the
 * time to the InGameTimeManager, whose remaining time alone decides whether a fever is on. The
 * blessing's bonuses sit in the registry under one name, and onFrame counts its active time and
 * its cool-down.
 */
#include "battle/skills/fever_manager.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

COMPONENT(FeverManager);

// The gauge has to exceed this value; at exactly 99 it still needs one more stroke.
constexpr float full = 99;

static InGameManager& battle() { return *game().InGameManager(); }

void FeverManager::onCreated() {
    battle().strokeLanded.add(this, [this](int, double) { AddFeverCount(); });
}

void FeverManager::Setup() {
    // Replaces the whole state, so a gauge that was partly filled is not carried over.
    m_PlayerFever = {game().DataManager()->GetFeverData(heroId)};
    SetupBlessingYou(true);
}

// --- fever ---

bool FeverManager::UnLockFever() const {
    return m_bUnlockFever || game().QuestManager()->CheckClearedMainQuest("fairy equipment");
}

bool FeverManager::IngFeverTime() const { return battle().InGameTimeManager->FeverActiveTime > 0; }

void FeverManager::AddFeverCount() {
    // Strokes during a fever are not saved up for the next one.
    if (!m_PlayerFever.fever_data_base || !UnLockFever() || IngFeverTime()) return;
    const double sooner = game().NumericalControlManager()->m_ReduceFeverGaugeAmount.m_fPlusNumerical * 0.01;
    // With a count of 50 and a reduction of 20, 50 * 0.8 = 40 strokes are needed, each adding 2.5;
    // the 40th brings 100 and kindles. The floor of 0.01 keeps the divisor above zero when the
    // reduction reaches 100 or more.
    const double steps = m_PlayerFever.fever_data_base->fever_activation_count * std::max(1 - sooner, 0.01);
    m_PlayerFever.fever_count += float(100 / steps);
    if (m_PlayerFever.fever_count > full) kindle();
}

void FeverManager::kindle() {
    m_PlayerFever.fever_count = 0;
    m_PlayerFever.fever_time = m_PlayerFever.fever_data_base->fever_duration +
                               float(game().NumericalControlManager()->m_FeverDuration.m_fPlusNumerical);
    // Set before OnActiveFever is raised, so that its listeners already find the fever on.
    battle().InGameTimeManager->FeverActiveTime += m_PlayerFever.fever_time;
    game().SoundManager()->PlayInGameSound("Boss_SweetQueen_BrushHair", false);
    reportProgress("fever");
    OnActiveFever();
}

void FeverManager::MustAddPlayerFeverCount() {
    if (IngFeverTime()) return;
    m_bUnlockFever = true;
    // Doesn't kindle by itself: the gauge stands at the limit, and the next stroke takes it over.
    m_PlayerFever.fever_count = full;
}

// --- blessing ---

const BlessingYouBuffData* FeverManager::CurrentBlessingYouBuffData() const {
    return first(game().DataManager()->serializableBlessingYouBuffData.datas, &BlessingYouBuffData::camp_type,
                 game().UserManager()->m_UserCharacterData.campType);
}

void FeverManager::SetupBlessingYou(bool canCallBack) {
    if (canCallBack) OnChangeSomethingBlessingYouBuff();
}

void FeverManager::ActiveBlessingYou() {
    const BlessingYouBuffData* blessing = CurrentBlessingYouBuffData();
    if (!blessing || IngBlessingYouActiveTime() || IngBlessingYouCoolTime()) return;
    // Remembered so that the end uses the cool-down of this very row, even if the camp type has
    // changed by then.
    given_ = blessing;
    auto& all = *game().NumericalControlManager();
    std::vector<Bonus> bonuses;
    // The two lists run in parallel, so the table needs an amount for each type.
    for (size_t i = 0; i < blessing->increase_status_types.size(); i++)
        bonuses.push_back(
            {all.m_PlayerStatus[blessing->increase_status_types[i]], blessing->increase_status_amounts[i]});
    for (int i = 0; i < int(ESTATUS_TYPE::ST_NONE); i++)
        if (const double more = all.m_BlessingYouIncreasePlayerStatus[i].m_fMultiplyNumerical)
            bonuses.push_back({all.m_PlayerStatus[i], more});
    // Both kinds of bonus go under one name, so a single withdraw takes them back together.
    all.put("BlessingYou", bonuses);
    BlessingYouRemainActiveTime = blessing->duration;
    battle().CharacterManager->hero()->SetActiveBlessingYou(blessing, true);
}

void FeverManager::InActiveBlessingYou() {
    // Nothing was given or it has already ended; a second call then can't start the cool-down
    // anew.
    if (!given_) return;
    game().NumericalControlManager()->withdraw("BlessingYou");
    BlessingYouRemainActiveTime = 0;
    BlessingYouRemainCoolTime = given_->cooltime_duration;
    battle().CharacterManager->hero()->SetActiveBlessingYou(std::exchange(given_, nullptr), false);
}

void FeverManager::onFrame() {
    const float step = battleTime().step();
    // Called on each frame that has no cool-down left, not just once, so it has to bear
    // repetition.
    if ((BlessingYouRemainCoolTime -= step) <= 0) ComplateBlessingYouCoolTime();
    if (!IngBlessingYouActiveTime()) return;
    BlessingYouRemainActiveTime -= step;
    // Checked again after the subtraction to catch the frame in which the time runs out. The
    // cool-down begins after this frame's step was taken off, so it starts at full length.
    if (!IngBlessingYouActiveTime()) InActiveBlessingYou();
}
