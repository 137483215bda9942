/*
 * Connects the HUD around the battle to the managers behind it and moves the player between the
 * road and the town. `parts` binds the nodes, `onCreated` listens to the buttons and to what
 * changes the speed text, and `onStarted` subscribes to dungeons and rewards and draws the first
 * state. `MoveInGameToTown` switches HUD, music and town together, with `m_GameType` as the shared
 * record of where the player is. `leaveFight` gives up a fight and leaves the way back to
 * `InGameManager::backToRoad`.
 */
#include "battle/hud/main/main_ui_manager.h"

#include "battle/hud/buffs/ui_buff_buff_store_product.h"
#include "battle/hud/buffs/ui_buff_character_fever.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/main/ui_event_notice.h"
#include "battle/hud/main/ui_profile.h"
#include "battle/hud/meter/ui_dps_checker.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/numerical.h"
#include "dungeons/dungeon_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(MainUIManager);
MANAGER(MainUIManager, "Main Canvas/MainUIManager");

void MainUIManager::parts(Binder& b) {
    b("MainUI", m_MainUIPopupTR);
    b("MainUI/LeftBottomUI", m_LeftBottomUITR);
    b("MainUI/RightTopUI/TopUI/UIGoods/Gold", m_UIGoldTR);
    b("MainUI/LeftTopUI/UIProfile", m_UIProfile);
    b("MainUI/LeftBottomUI/UIEventNotice", m_UIEventNotice);
    b("UIDpsChecker", m_UIDpsChecker);
    b("MainUI/LeftBottomUI/UISystem/TownButton", m_townButton);
    b("MainUI/LeftBottomUI/UISystem/TownButton/Content/Text", m_townButtonText);
    b("MainUI/LeftTopUI/UIBuff/List/GameSpeed", m_GameSpeedBtn);
    b("MainUI/LeftTopUI/UIBuff/List/GameSpeed/SpeedText", m_GameSpeedText);
    b("MainUI/RightBottomUI/RaidButtons/UIRaidButton", m_UIRaidButton);
    b("MainUI/RightBottomUI/RaidButtons/UIRaidButton/Content/Boss/Image", m_RaidCutImage);
    b("MainUI/RightBottomUI/RaidButtons/UINightRaidButton", m_UINightRaidButton);
    // `MoveInGameToTown` shows and hides these groups together. LeftBottomUI is not among them,
    // because it holds the town button, which has to stay reachable in town as the way out.
    for (auto path : {"MainUI/LeftTopUI", "MainUI/RightBottomUI", "MainUI/CenterTopUI", "MainUI/RightTopUI/TopUI",
                      "MainUI/RightTopUI/UICombo"})
        b(path, onlyOnTheRoad_.emplace_back());
}

void MainUIManager::onCreated() {
    m_townButton->clicked.add(this, [this] { OnClickTownButton(); });
    Text::languageChanged().add(this, [this] { SetupGameSpeedText(); });
    m_GameSpeedBtn->clicked.add(this, [this] { OnClickGameSpeed(); });
    buffs().productChanged.add(this, [this](EBUFF_STORE_PRODUCT_TYPE) { SetupGameSpeedText(); });
}

void MainUIManager::onStarted() {
    // The event only tells of later changes, so the buttons are also set up once right here.
    dungeons().OnChangedDungeons.add(this, [this] { SetupDungeonButtons(); });
    SetupDungeonButtons();
    SetupGameSpeedText();
    game().InGameManager()->rewarded.add(
        this, [this](Enemy&, const std::vector<DropItemData>& reward) { m_UIEventNotice->ShowEventNotice(reward); });
}

// The button works as a toggle between town and road. In any other mode, such as a boss fight, a
// touch plays the sound and changes nothing.
void MainUIManager::OnClickTownButton() {
    playSelectSound();
    if (game().m_GameType == EGAME_TYPE::GT_TOWN) MoveInGameToTown(false);
    else if (game().m_GameType == EGAME_TYPE::GT_INGAME) MoveInGameToTown(true);
}

void MainUIManager::MoveInGameToTown(bool bMoveTown) {
    // Only the way into town is refused during auto-challenge, and this comes before the first
    // change so that a refusal leaves HUD, mode and music as they were.
    if (bMoveTown && game().InGameManager()->IsOnAutoBossChallange()) return (void)goTo("UIAutoChallangeNoticePopup");
    for (auto& piece : onlyOnTheRoad_) piece->show(!bMoveTown);
    constexpr float belowTheTownsBar = -120;
    node().find("MainUI/LeftBottomUI/ChatPanel/UIChatMessage")->setPosition({0, bMoveTown ? belowTheTownsBar : 0});
    game().InGameUIManager()->m_InGamePanel->show(!bMoveTown);
    // The label names what the next touch does: leave the town while in it, enter it while on the
    // road.
    m_townButtonText->setKey(bMoveTown ? "마을 나가기" : "마을 진입");
    // `OnClickTownButton` picks its direction from this value, and the damage meter reads it in
    // `onFrame` to hide its panel in town.
    game().m_GameType = bMoveTown ? EGAME_TYPE::GT_TOWN : EGAME_TYPE::GT_INGAME;
    game().SoundManager()->RemoveBGMSound("QOV_BGM_Start");  // or the end of a boss fight would bring it back
    game().SoundManager()->PlayBGMSound(bMoveTown ? "QOV_BGM_Start" : "QOV_BGM_Battle_03", true);
    game().TownManager()->SetActiveTown(bMoveTown);
    game().SoundManager()->SetMutePlayInGameSound(bMoveTown, true);
}

bool MainUIManager::canLeaveFight() const { return !game().InGameManager()->isSwitching(); }

/// The player gives up: the road goes on, and the next try has to wait.
void MainUIManager::leaveFight() {
    InGameManager& battle = *game().InGameManager();
    // Time returns to normal speed before the check, so this happens even when leaving is refused.
    frameTime().scale = 1;
    // A switch that is already running must finish first; otherwise a second one would start on
    // top of it.
    if (!canLeaveFight()) return;
    // Removes the listeners for enemy deaths, so that a death from here on no longer sets off what
    // they would have done for this fight.
    battle.EnemyManager->OnEnemyDie.clear();
    battle.CharacterManager->ChangeAllCharacterState(eState::Die, false);
    // Read now and captured by value, because the mode may be a different one by the time the
    // callback runs. Only a fight in GT_INGAME_BOSS sets the retreat time; leaving another kind of
    // fight does not touch it.
    const bool retreats = game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS;
    battle.backToRoad(false, [&battle, retreats] {
        if (retreats) battle.InGameTimeManager->m_RetreatTime = 10;
    });
    game().m_bIsAutoBossChallenge = false;
    battle.SetActiveAutoBossChallange(false, false);
}

void MainUIManager::SetupDungeonButtons() {
    // Null when no boss raid is open: the pointer then hides the button, and the picture keeps its
    // last sprite unseen.
    const RaidMonsterData* king = dungeons().GetOpenedBossRaidMonstData();
    m_UIRaidButton->show(king);
    if (king) m_RaidCutImage->setSprite(iconOf(king->cut_icon_name));
    m_UINightRaidButton->show(dungeons().CanChallangeNightDungeon());
}

void MainUIManager::SetBuffStoreProduct(const BuffStoreProductData& data,
                                        const UserDetailBuffStoreProductData& userData) {
    // The component is looked up below the HUD's node on each call, so the scene must hold a
    // `BuffStoreSigns` there.
    node().first<BuffStoreSigns>()->SetBuffStoreProduct(data, userData);
}

void MainUIManager::ReleaseBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type) {
    node().first<BuffStoreSigns>()->ReleaseBuffStoreProduct(type);
}

void MainUIManager::SetupFeverGauge(const CharacterData& characterData) {
    auto* fever = node().first<UIBuff_CharacterFever>();
    // Runs the gauge's own frame step at once instead of waiting for the next frame. Characters
    // other than the player's and an inactive gauge are passed over.
    if (fever->isActive() && characterData.character_type == eCharacterType::CT_PLAYER) fever->onFrame();
}

// --- game speed ---

int gameSpeedLevel(double percent) { return percent >= 80 ? 3 : percent >= 50 ? 2 : 1; }

// The level as text, shared by the HUD's label and the popup so that both show the same number. A
// bonus of 80 or more gives 3, from 50 up to 80 gives 2 and less gives 1, so 65 reads as x2.
// Without the modifiers the bonus counts as 0, which gives 1.
static std::string gameSpeed() {
    const auto* modifiers = game().NumericalControlManager();
    return std::to_string(gameSpeedLevel(modifiers ? modifiers->m_IncreaseGameSpeed.m_fMultiplyNumerical : 0));
}

void MainUIManager::SetupGameSpeedText() { m_GameSpeedText->setText(ownText("x{0}배", {gameSpeed()})); }

void MainUIManager::OnClickGameSpeed() {
    playSelectSound();
    game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(ownText("현재 게임 속도"),
                                                     ownText("현재 게임 속도 : x{0}배", {gameSpeed()}),
                                                     "icon_game_speed", Colour::hex("5766B8"));
}
