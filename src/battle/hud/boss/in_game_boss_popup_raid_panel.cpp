/*
 * Opens a raid and then follows it. Setup() chooses by the live enemy: a RaidMonster means a
 * king's fight, anything else the night raid. Either way a narration comes first, and the HUD's
 * callback runs when it has ended, before the king's script or the waves start. Afterwards a
 * king's death brings his last words, while in the night onFrame() keeps the kill counter up to
 * date.
 */
#include "battle/hud/boss/in_game_boss_popup_raid_panel.h"

#include "battle/battle_mode.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/raids/night_raid.h"
#include "battle/raids/raid_monster.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "story/ui_narration_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(InGameBossPopup_RaidPanel);

constexpr float startleTime = 0.5f;

static InGameManager& battle() { return *game().InGameManager(); }
static NightRaid& night() { return *battle().InGameObjectManager->node().get<NightRaid>(); }
static UINarrationPopup& narration() { return *game().SubPopupPanel()->m_UINarrationPopup.get(); }

static void say(const Line& line, std::function<void()> then) {
    // The popup is closed before going on, so that the next step may open it again.
    narration().ShowPopup(line, [then] {
        narration().ClosePopup();
        then();
    });
}

void InGameBossPopup_RaidPanel::parts(Binder& b) {
    b("UIKill", m_UIKill);
    b("UIKill/Count", killText_);
    b("UIKill", killJump_);
}

void InGameBossPopup_RaidPanel::onEnabled() {
    m_UIKill->hide();
    killText_->setText("0");
    shownKills_ = 0;
}

void InGameBossPopup_RaidPanel::SetupRaidBoss(const MonsterData* characterData) {
    // Null for a row of any other kind. openBossRaid() and kingSays() read it, so a king's row has
    // to arrive before Setup().
    m_RaidBossMonsterData = dynamic_cast<const RaidMonsterData*>(characterData);
}

void InGameBossPopup_RaidPanel::Setup(std::function<void()> begin) {
    auto* king = dynamic_cast<RaidMonster*>(battle().EnemyManager->GetCurLiveEnemy());
    king ? openBossRaid(*king, std::move(begin)) : openNightRaid(std::move(begin));
}

float InGameBossPopup_RaidPanel::GetRemainTime() const {
    // Gives the time already spent: in a fight of 60 seconds with 45 left it returns 15.
    return battleMode().seconds - battle().InGameTimeManager->m_BossChallengeTime;
}

// --- a king ---

void InGameBossPopup_RaidPanel::openBossRaid(RaidMonster& king, std::function<void()> begin) {
    // The party stands still until the king has spoken; the callback below lets it go again.
    battle().CharacterManager->StopAllCharacter();
    battle().buried.add(this, [this](Enemy&) { kingFell(); });
    // The king may be gone by the time the narration ends; the reference then tests false and the
    // fight is not begun.
    kingSays(m_RaidBossMonsterData->textcode_script_at_first_entry, [king = Ref(&king), begin] {
        if (!king) return;
        begin();
        king->StartRaidBossBattleScript();
        battle().CharacterManager->RestartAllCharacter();
    });
}

void InGameBossPopup_RaidPanel::kingFell() {
    battle().InGameObjectManager->Release();
    kingSays(m_RaidBossMonsterData->textcode_script_end_of_the_battle_victory, [] {
        InGameCharacterManager& party = *battle().CharacterManager;
        // The hero stands for the whole party here: if already in Emotion, nobody is sent into it
        // again.
        if (party.hero()->state != eState::Emotion) party.ChangeAllCharacterState(eState::Emotion, false);
    });
}

void InGameBossPopup_RaidPanel::kingSays(const std::string& script, std::function<void()> then) {
    const RaidMonsterData& row = *m_RaidBossMonsterData;
    const Speaker king{.name = row.textcode_name.c_str(), .illustration = row.object_key_name.c_str(), .right = true};
    say({&king, script}, std::move(then));
    narration().SetupSpineLeftPosition(cast::heroine.illustration, false);
}

void InGameBossPopup_RaidPanel::onDisabled() {
    // The game manager or the battle may already be gone at this point, so both are checked before
    // unsubscribing.
    if (InGameManager* battle = GameManager::Instance() ? game().InGameManager() : nullptr) battle->buried.remove(this);
}

// --- the night ---

void InGameBossPopup_RaidPanel::openNightRaid(std::function<void()> begin) {
    InGameEffectCanvas::Instance()->ShowSpeechBubble(*battle().CharacterManager->hero(), "!!!", Speech::White,
                                                     startleTime);
    auto startWaves = [this, begin] {
        m_UIKill->show();
        begin();
        night().startWaves();
    };
    // The cry stands for half a second, then makes way for the narration.
    Timeline()
        .wait(startleTime)
        .call([startWaves] {
            InGameEffectCanvas::Instance()->ReleaseSpeechBubbles();
            say({.who = &cast::heroine,
                 .text = "character_script_player_in_night_raid_entry",
                 .face = eExpressionType::eSerious,
                 .centred = true},
                startWaves);
            narration().SetActiveBlurImage(false);
        })
        .play(*this);
}

int InGameBossPopup_RaidPanel::killCount() const { return night().killCount; }

void InGameBossPopup_RaidPanel::onFrame() {
    // The order matters: killCount() needs a NightRaid, so it is asked only while the counter is
    // shown, which openNightRaid() sees to.
    if (!m_UIKill->isShown() || killCount() == shownKills_) return;
    shownKills_ = killCount();
    killText_->setText(std::to_string(shownKills_));
    killJump_->play();
}
