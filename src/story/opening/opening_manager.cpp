/*
 * Plays the stage part of the opening: the heroine's run, the fairy's arrival, the enemies'
 * approach and a battle fought by touches. The popup and this class take turns: a routine here
 * moves the figures, then tells the popup that it has ended. In the battle, battle() sets the
 * order and waits while TouchAttack() counts the touches. A storm of strokes then runs beside it
 * until the second fade has ended, and the curtain closes over the fallen enemies.
 */
#include "story/opening/opening_manager.h"

#include "battle/hud/places.h"
#include "battle/hud/pooled_effects.h"
#include "battle/hud/throw_effect.h"
#include "battle/scenery/background_controller.h"
#include "core/camera_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/screen_manager.h"
#include "core/sound_manager.h"
#include "data/characters.h"
#include "engine/base/curve.h"
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/world/camera.h"
#include "growth/dresser.h"
#include "story/line.h"
#include "story/opening/ui_opening_popup.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

COMPONENT(OpeningManager);

constexpr float m_fMoveTimeLength = 5, m_fCamMoveTimeLenth = 1, m_fEndBattleDelay = 2;
// The number of touches that ends the player's part of the battle.
constexpr int m_iMaxCharacterEffectComplateCount = 10;
constexpr Vec2 heroPlace{-3.1f, -2.9f}, enemyPlace{1.7f, -2.9f};
constexpr Vec2 fairyTalks{0.3f, -1.9f}, fairyHelps{-5.2f, -1.9f};  // in front of the heroine, then behind her

void OpeningManager::parts(Binder& b) {
    b("InGame Camera", m_InGameCarmera);
    b("InGame Camera", m_CameraManager);
    b("InGame", m_InGameTR);
    b("InGame/EnermyList", m_EnermyListTR);
    b("InGame/Character/Vesperin", m_VesperinTR);
    b("InGame/Character/Vesperin", m_CharacterAnimController);
    b("InGame/Character/Fairy", m_FairyTR);
    b("InGame/Character/Fairy", m_FairyAnimController);
    b.each("InGame/EnermyList", m_EnermySkeletonAnimController);
}

void OpeningManager::onStarted() {
    game().m_GameType = EGAME_TYPE::GT_OPENING;
    // If several popups are loaded the last one found is used. At least one must exist, since it
    // is opened below without a check.
    for (auto* popup : scenes().all<UIOpeningPopup>()) m_UIOpeningPopup = popup;
    // She starts with coat and weapon; takeProp() later sets the same skin without the weapon.
    m_CharacterAnimController->SetupSkin("default", {"coat/sweeper", "weapon/sweeper"});
    m_VesperinTR->hide();
    m_FairyTR->hide();
    m_EnermyListTR->hide();
    game().UIManager()->Setup();
    m_UIOpeningPopup->ShowPopup();
    game().SoundManager()->PlayBGMSound("QOV_BGM_Opening", true);
}

// A point 1.4 above her node's origin, from which bubbles and effects around her are measured.
Vec2 OpeningManager::heroine() const { return m_VesperinTR->worldPosition() + Vec2{0, 1.4f}; }

void OpeningManager::enter(const Speaker& who) {
    // Speakers are compared by address, so a copy with the same name would not match. The cast
    // constants are inline and have one address in the whole program.
    if (&who == &cast::townGirl) {
        m_VesperinTR->show();
        // Her place, scale and idle animation are set again on each of her entries, which also
        // ends the mirrored pose of runIn().
        m_VesperinTR->setPosition(heroPlace);
        m_VesperinTR->setScale(1);
        m_CharacterAnimController->SetAnimation(0, m_CharacterIdleName, true, 1, 0.3f);
    } else if (&who == &cast::theFairy && !m_FairyTR->isShown()) {
        // Reached only while the fairy is hidden, so her later lines neither move her nor repeat
        // the effect.
        m_FairyTR->show();
        m_FairyTR->setPosition(fairyTalks);
        m_FairyTR->setScale({-1, 1});
        m_FairyAnimController->SetAnimation(0, "idle", true);
        BattleEffect::show("FairyComes", m_FairyTR->worldPosition() + Vec2{0, 1.2f}, 900);
    }
}

void OpeningManager::takeProp() { m_CharacterAnimController->SetupSkin("default", {"coat/sweeper"}); }

void OpeningManager::SetupCharacterSkin() {
    const Outfit outfit = outfitOf(heroRow());
    m_CharacterAnimController->SetupSkin(outfit.base, outfit.pieces);
    // Stored as well as played, because enter() and StartBattle() return to this idle animation
    // later.
    m_CharacterIdleName = heroRow().animation_name_idle;
    m_CharacterAnimController->SetAnimation(0, m_CharacterIdleName, true);
}

// --- what is played ---

Routine OpeningManager::runIn() {
    // She starts 1.5 beyond the right edge of the view, so she is out of sight when shown.
    const float edge = ScreenManager::Instance()->GetViewportToWorldPoint_RightBottom().x + 1.5f;
    m_VesperinTR->show();
    m_VesperinTR->setScale({-1, 1});
    m_CharacterAnimController->SetAnimation(0, "run", true);
    const auto land = node().all<BackgroundController>();
    for (float passed = 0; passed < m_fMoveTimeLength; passed += frameTime().step()) {
        const float part = passed / m_fMoveTimeLength;
        m_VesperinTR->setPosition({mix(edge, heroPlace.x, part), heroPlace.y});
        // The ground slows down as she arrives: its speed is 4 at the start, 3 halfway (1 - 0.25 =
        // 0.75) and close to 0 at the end.
        for (auto* sheet : land) sheet->slide(-4 * (1 - part * part) * frameTime().step());
        co_await nextFrame();
    }
    m_CharacterAnimController->SetAnimation(0, "die", false);
    game().SoundManager()->PlayEffectSound("Bexa_Dead_Drop", false);
    // Leaves time for the fall to be seen before the popup goes on.
    co_await seconds(1.2f);
    m_UIOpeningPopup->EndRunCharacter();
}

Routine OpeningManager::walkIn() {
    // The whole list of enemies moves as one node, starting 2 beyond the right edge.
    const float edge = m_InGameCarmera->seen().right() + 2;
    m_EnermyListTR->show();
    m_UIOpeningPopup->showFeeling("ui_feel_01", heroine() + Vec2{0, 2.6f});
    for (auto& one : m_EnermySkeletonAnimController) one->SetAnimation(0, "walk", true);
    for (float passed = 0; passed < m_fMoveTimeLength; passed += frameTime().step()) {
        m_EnermyListTR->setPosition({mix(edge, enemyPlace.x, passed / m_fMoveTimeLength), enemyPlace.y});
        // The fairy needs only the first 1.4 of the 5 seconds to get behind the heroine. The min()
        // holds her there for the rest of the walk.
        m_FairyTR->setPosition(mix(fairyTalks, fairyHelps, soft(std::min(passed / 1.4f, 1.f))));
        // She is turned round only after arriving, so she keeps her earlier facing on the way.
        if (passed > 1.4f) m_FairyTR->setScale(1);
        co_await nextFrame();
    }
    for (auto& one : m_EnermySkeletonAnimController) one->SetAnimation(0, "idle", true, 1, 0.2f);
    m_UIOpeningPopup->EndMoveEnemy();
}

// --- the battle ---

Routine OpeningManager::battle() {
    m_FairyAnimController->SetAnimation(0, "attack", false);
    co_await seconds(0.7f);
    m_FairyAnimController->SetAnimation(0, "idle", true, 1, 0.2f);
    co_await fade();
    co_await StartBattle();
    // TouchAttack() raises this count; the tenth touch lets the battle go on.
    co_await until([this] { return m_iCurCharacterEffectComplateCount >= m_iMaxCharacterEffectComplateCount; });

    m_UIOpeningPopup->SetActiveTouchButton(false);
    m_UIOpeningPopup->hideFeelings();
    m_CameraManager->Shake();
    game().SoundManager()->PlayEffectSound("InGame_Girl_Sword_Skill", false);
    // The storm runs on its own while this routine waits, and keeps going through the fade.
    Running storm = run(stormOfStrokes());
    co_await seconds(1.2f);
    co_await fade();
    // Must come before EnermyALLDie(), since another stroke would replace the enemies' death
    // animation with a hit.
    storm.stop();
    EnermyALLDie();
    co_await seconds(0.6f + m_fEndBattleDelay);
    // The stage is hidden from the curtain's callback, not at once, so the end of the battle stays
    // in view until then.
    m_UIOpeningPopup->closeCurtain([this] { EndBattle(); });
}

Routine OpeningManager::fade() {
    bool isOver = false;
    // The handler is added before the fade starts, so its end cannot be missed.
    m_UIOpeningPopup->OnComplateFadeInOut.add([&isOver] { isOver = true; });
    m_UIOpeningPopup->FadeInOut();
    co_await until([&isOver] { return isOver; });
}

/// For this one fight she wears the armour of the knight that she will be one day.
Routine OpeningManager::StartBattle() {
    m_UIOpeningPopup->hideFeelings();
    std::vector<std::string> armour{"coat/5", "shoes/5", "helmet/5", "weapon/5"};
    // The shield is added only if the heroine's own row names one.
    if (!heroRow().skin_name_shield.empty()) armour.push_back("shield/5");
    m_CharacterAnimController->SetupSkin("default", armour);
    m_CharacterAnimController->SetAnimation(0, heroRow().animation_name_win, true);
    BattleEffect::show("BossKillConcentraionLine", heroine(), 380);
    game().SoundManager()->PlayEffectSound("Boss_SweetQueen_BrushHair", false);
    for (float passed = 0; passed < m_fCamMoveTimeLenth; passed += frameTime().step()) {
        // The camera goes from its usual distance to 8.4 within one second, and the routine waits
        // for that before the line appears.
        m_InGameCarmera->distance = mix(Camera::usualDistance, 8.4f, soft(passed / m_fCamMoveTimeLenth));
        co_await nextFrame();
    }
    m_CharacterAnimController->SetAnimation(0, m_CharacterIdleName, true, 1, 0.2f);
    for (auto& one : m_EnermySkeletonAnimController)
        m_UIOpeningPopup->showFeeling("ui_feel_01", aboveHead(one->figure()) + Vec2{0, 0.6f});
    // Touches are accepted only once the line has been typed out, because its callback switches
    // the touch button on.
    m_UIOpeningPopup->ShowSpeechBubble_Top(wordsOf("opening_battle_01"), heroine() + Vec2{0, 2.1f}, false,
                                           [this] { m_UIOpeningPopup->SetActiveTouchButton(true); });
}

void OpeningManager::TouchAttack(int idx) {
    // Touches beyond the tenth are dropped, so they neither count nor strike.
    if (m_iCurCharacterEffectComplateCount >= m_iMaxCharacterEffectComplateCount) return;
    // The count is compared before it rises, so only the first touch swaps the opening line for
    // the battle cry. The tenth touch still strikes and brings the count to 10.
    if (m_iCurCharacterEffectComplateCount++ == 0) {
        m_UIOpeningPopup->ReleaseSpeechBubbles();
        m_UIOpeningPopup->ShowSpeechBubble_Top_Special_Attack_NoAnim(wordsOf("opening_battle_02"),
                                                                     heroine() + Vec2{0, 2.1f}, 2);
    }
    strike(idx);
}

/// After the last touch her strokes come by themselves, on all enemies at once, until it is stopped.
Routine OpeningManager::stormOfStrokes() {
    for (int stroke = 0;; stroke++) {
        // The wait comes first, so the first stroke falls after 0.16 seconds and about seven fit
        // into the 1.2 seconds before the fade. The endless loop relies on battle() to stop it.
        co_await seconds(0.16f);
        strike(stroke);
        for (auto& one : m_EnermySkeletonAnimController)
            BattleEffect::show("Slash", one->node().worldPosition() + Vec2{0, 1.3f}, 880, 1, float(stroke) * 135);
    }
}

void OpeningManager::EnermyALLDie() {
    m_CameraManager->Shake();
    m_CharacterAnimController->SetAnimation(0, heroRow().animation_name_win, true, 1, 0.2f);
    for (auto& one : m_EnermySkeletonAnimController) {
        const Vec2 at = one->node().worldPosition();
        BattleEffect::show("BossKillConcentraionLine", at + Vec2{0, 1.2f}, 900, 0.5f);
        one->SetAnimation(0, "die", false);
        // The draw gives 0 or 1, so each enemy shows one of two feelings.
        m_UIOpeningPopup->showFeeling(visualRandom().whole(0, 2) ? "ui_feel_02" : "ui_feel_03", at + Vec2{0.3f, 2.2f});
        ThrowEffect::show("ThrowCoinEffect", at);
    }
}

void OpeningManager::EndBattle() {
    // Hides the whole stage before the popup takes over.
    m_InGameTR->hide();
    m_UIOpeningPopup->EndBattle();
}

void OpeningManager::strike(int stroke) {
    // The number wraps round the list: with three enemies, stroke 4 hits the one at index 1. The
    // list must not be empty, as its size is the divisor.
    const auto& struck = *m_EnermySkeletonAnimController[size_t(stroke) % m_EnermySkeletonAnimController.size()];
    const PlayerData& hero = heroRow();
    const std::string strokes[] = {hero.animation_name_attack_down_strike, hero.animation_name_attack_up_strike,
                                   hero.animation_name_attack_thrust, hero.animation_name_attack_turning_strike};
    // The four attacks take turns in the same way, so stroke 5 plays the upward strike at index 1.
    m_CharacterAnimController->SetAnimation(0, strokes[size_t(stroke) % std::size(strokes)], false, 1.6f);
    BattleEffect::show("Slash", heroine() + Vec2{2.2f, 0}, 880, 1.3f);
    PoolingObject_SwordHitEffect::ShowEffect(struck.node().worldPosition() + Vec2{0, 1.3f}, 900,
                                             eDamageType::eCritical);
    // All enemies flinch, though only the struck one gets the critical hit effect.
    for (auto& one : m_EnermySkeletonAnimController) one->SetAnimation(0, "hit", false);
    game().SoundManager()->PlayEffectSound("InGame_Girl_Sword", false);
    m_CameraManager->Shake(0.15f, 0.12f);
}
