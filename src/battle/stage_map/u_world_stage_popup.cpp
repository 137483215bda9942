/*
 * Lets the player page through worlds of 100 stages, pick a stage with a slider, see its monster
 * and drops, take the first reward and travel there. The stage on view is m_curStage, which stays
 * local to the popup until hunt() writes it to the user's map data. Turning a page runs Setup(),
 * which fits the slider and m_curStage to the world and then refreshes the stage panel; moving the
 * slider refreshes the panel alone. Rewards are taken in stage order, tracked by
 * receiveFirstRewardStage in the map data.
 */
#include "battle/stage_map/u_world_stage_popup.h"

#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "battle/scenery/map_manager.h"
#include "battle/stage_map/ui_game_map_popup.h"
#include "battle/stage_map/ui_stage_clear_result_card.h"
#include "battle/units/enemy_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/slider.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UWorldStagePopup);

constexpr int stagesOfWorld = 100, firstRewardRubies = 10;

static UserMapData& map() { return game().UserManager()->m_UserMapData; }

void UWorldStagePopup::parts(Binder& b) {
    const std::string top = "Content/TopPanel/World/", stage = "Content/CenterPanel/InformationPanel/StagePanel/";
    const std::string items = "Content/CenterPanel/InformationPanel/ItemPanel/";
    b("TouchPanel", backdrop_);
    b("Content/CloseButton", m_closeButton);
    b("Content/BottomPanel/HuntButton", m_HuntButton);
    b(top + "TitleText", m_worldTitleText);
    b(top + "LeftButton", m_leftButton);
    b(top + "RightButton", m_rightButton);
    b(stage + "TopPanel/GameMapButton", m_gameMapButton);
    b(stage + "TopPanel/StageTitleText", m_InformationStageText);
    b.each(stage + "View/Land", land_);
    b(stage + "View/Monster", monster_);
    b(stage + "BossPanel/MonsterNameText", m_monsterNameText);
    b(stage + "BossPanel/CombatPower/Text", m_monsterPowerText);
    b(stage + "BossPanel/Property", m_IconCard);
    b(stage + "GaugePanel/MinText", m_StartStageText);
    b(stage + "GaugePanel/MaxText", m_EndStageText);
    b(stage + "GaugePanel/Slider", m_Slider);
    b(items + "FirstRewardPanel/UIItemCard", m_FirstRewardCard);
    b(items + "FirstRewardPanel/UIRedDot", m_FistRewardRedDot);
    b(items + "FirstRewardPanel/InActiveImage", m_FistRewardInAcive);
    b(items + "FirstRewardPanel/InActiveImage/RecievedImage", m_FirstRewardRecieved);
    b(items + "FirstRewardPanel/LightPanel", m_FirstRewardLightPanel);
    b(items + "FirstRewardPanel/NextText", nextReward_);
    b(items + "StageDropItemPanel/Drops/Content", m_StageClearDropItemCard);
}

void UWorldStagePopup::Init() {
    m_FirstRewardCard->Setup(game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_RUBY),
                             firstRewardRubies);
    // Here the card is to be taken, not to be read about.
    m_FirstRewardCard->GetInfoButton()->clicked.clear();
    // The key `this` ties the handler to the popup; the list was emptied first, so a click runs
    // this handler alone.
    m_FirstRewardCard->GetInfoButton()->clicked.add(this, [this] { OnClickFirstReward(); });
    m_Slider->changed.add(this, [this](float value) { OnValueChange(value); });
    m_HuntButton->clicked.add(this, [this] { OnClickHuntButton(); });
    backdrop_->clicked.add(this, [this] { ClosePopup(); });
    m_closeButton->clicked.add(this, [this] {
        playCancelSound();
        ClosePopup();
    });
    m_leftButton->clicked.add(this, [this] { OnClickLeftButton(); });
    m_rightButton->clicked.add(this, [this] { OnClickRightButton(); });
    m_gameMapButton->clicked.add(this, [this] { OnClickGameMapButton(); });
}

void UWorldStagePopup::OnClickGameMapButton() {
    playSelectSound();
    game().SubPopupPanel()->m_UIGameMapPopup->ShowPopup();
}

void UWorldStagePopup::ShowPopup() {
    open();
    // Each opening starts from the stage the player is on, not from the one last viewed. Both
    // values must be set before Setup(), which reads them. A saved stage of 0 counts as 1.
    m_curStage = std::max(1, map().stage);
    m_curWorldIdx = GetCurWorldIdx();
    Setup();
}

// --- pages ---

int UWorldStagePopup::GetMaxWorldIdx() const { return (std::max(1, map().maxStage) - 1) / stagesOfWorld; }

// Stages count from 1, hence the -1: stage 100 is still in world 0, and stage 101 opens world 1.
int UWorldStagePopup::GetCurWorldIdx() const { return (std::max(1, map().stage) - 1) / stagesOfWorld; }
int UWorldStagePopup::GetCurStageIdx() const { return (std::max(1, map().stage) - 1) % stagesOfWorld; }

int UWorldStagePopup::GetMaxStageIdx() const {
    // With maxStage 250, world 2 gives 250 - 1 - 200 = 49, its fiftieth stage. World 1 gives 149,
    // which is cut to 99 because that world is complete.
    return std::clamp(map().maxStage - 1 - m_curWorldIdx * stagesOfWorld, 0, stagesOfWorld - 1);
}

void UWorldStagePopup::turnTo(int world) {
    if (world < 0) return;
    // The page stays as it is when the world has not been reached. Going below the first world is
    // ignored without a message.
    if (world > GetMaxWorldIdx()) return refuse("현재 대륙을 클리어해야 합니다.");
    m_curWorldIdx = world;
    Setup();
    playSelectSound();
}

void UWorldStagePopup::Setup() {
    m_worldTitleText->setText(std::to_string(m_curWorldIdx + 1) + "." +
                              DataManager::GetWorldCompositionName(m_curWorldIdx + 1));
    m_leftButton->node().show(m_curWorldIdx > 0);
    // An earlier world opens at its last stage, a later one at its first.
    const int least = m_curWorldIdx * stagesOfWorld + 1, most = least + GetMaxStageIdx();
    // With maxStage 250 and stage 250 on view, turning left gives the range 101 to 200 and stage
    // 200; turning right again gives 201 to 250 and stage 201.
    const int stage = std::clamp(m_curStage, least, most);
    m_StartStageText->setText(std::to_string(least));
    m_EndStageText->setText(std::to_string(most));
    // The range has to fit the new world before the value is set, since the old range does not
    // contain the new stage.
    m_Slider->setRange(float(least), float(most), true);
    m_Slider->set(float(stage));
    // The stage is stored and the panel refreshed here directly, so a page turn does not depend on
    // the slider reporting a change.
    m_curStage = stage;
    SetupStageInformation();
}

void UWorldStagePopup::OnValueChange(float value) {
    // Movements that stay within the same whole stage are dropped, which spares rebuilding the
    // monster and the drop list.
    if (m_curStage == int(value)) return;
    m_curStage = int(value);
    SetupStageInformation();
}

// --- a stage ---

const KingdomCompositionStageMapData* UWorldStagePopup::GetKingdomCompositionStageMapData() const {
    return game().DataManager()->GetKingdomCompositionStageMapData(m_curStage);
}

const MonsterData* UWorldStagePopup::GetEnemyData() const {
    const auto* stage = GetKingdomCompositionStageMapData();
    // Null when the stage has no row; callers must also expect null from the monster lookup
    // itself.
    return stage ? game().DataManager()->GetNormalMonsterData(*stage) : nullptr;
}

void UWorldStagePopup::SetupStageInformation() {
    m_InformationStageText->setText(nameOf("name_stage") + " " + std::to_string(m_curStage));
    const MonsterData* monster = GetEnemyData();
    // The pointer serves as the flag: without a monster its figure and icon are hidden and the
    // texts below are emptied, while the rewards are still filled in.
    monster_->node().show(monster);
    m_IconCard->node().show(monster);
    if (monster) showMonster(*monster);
    else
        for (auto& text : {m_monsterNameText, m_monsterPowerText}) text->setText("");
    SetupRewardItems();
}

void UWorldStagePopup::showMonster(const MonsterData& monster) {
    const DataManager& data = *game().DataManager();
    const std::string land = MapManager::landOf(m_curStage);
    // The scenery layers are told apart by node name, so renaming a node in the scene changes
    // which sprite it asks for.
    for (auto& sheet : land_) sheet->setSprite("land/" + land + "/" + sheet->node().name);
    const MonsterSkins skins = data.GetMonsterSkinNamesAtStage(false, m_curStage);
    // The skeleton comes first, since the skins and the idle clip named next belong to it.
    monster_->SetupSkeletonDataAsset(monster.spine_name);
    monster_->SetupSkin(monster.skin_name_base, {skins.color, skins.weapon, skins.armor, monster.attachment_skin_name});
    monster_->SetAnimation(0, monster.animation_name_idle, true);
    // The level shown is ten times the stage: stage 25 reads "Lv.250".
    m_monsterNameText->setText("Lv." + std::to_string(m_curStage * 10) + " " +
                               data.GetStageMonsterName(m_curStage, false));
    m_monsterPowerText->setText(numberText(data.GetMonsterPower(&monster, m_curStage), Measure::Amount));
    m_IconCard->setSprite("icon/" + DataManager::GetMonsterTribeIconName(monster.monster_tribe_type));
}

void UWorldStagePopup::SetupRewardItems() {
    fill<UIItemCard>(*m_StageClearDropItemCard, game().ItemManager()->GetItemDropInStage(m_curStage),
                     [](UIItemCard& card, const DropItemData& drop) { card.Setup(drop.itemDataBase); });
    // The next reward to take decides the card's state. If it is 12, stage 12 shows the dot and
    // the light, stage 11 the inactive cover with the received mark, and stage 13 the cover
    // without the mark. The mark's node lies under the cover, so it can be seen only while the
    // cover is shown.
    const int next = map().receiveFirstRewardStage;
    m_FistRewardRedDot->show(next == m_curStage);
    m_FirstRewardLightPanel->show(next == m_curStage);
    m_FistRewardInAcive->show(next != m_curStage);
    m_FirstRewardRecieved->show(m_curStage < next);
    nextReward_->setText(next == m_curStage ? ""
                                            : ownText("순서대로 받습니다\n다음: 스테이지 {0}", {std::to_string(next)}));
}

void UWorldStagePopup::OnClickFirstReward() {
    // The card can be clicked on any stage, so the order is enforced here and not by the cover.
    if (map().receiveFirstRewardStage != m_curStage) return;
    const DropItemData rubies{game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_RUBY),
                              firstRewardRubies};
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", game().ItemManager()->AddItem({rubies}));
    // Moving the marker on is what stops a second payout: the next click on this stage fails the
    // test above. The panel is refreshed afterwards because it reads the marker.
    map().UpdateReceiveFirstRewardStage(m_curStage + 1);
    SetupRewardItems();
    playSelectSound();
}

// --- travel ---

void UWorldStagePopup::OnClickHuntButton() {
    playSelectSound();
    // Nothing moves until the player confirms; hunt() is called only from the OK button.
    game().SubPopupPanel()->m_UINoticePopup->ShowPopup("notice_map_move")->ShowCancelButton()->ShowOKButton([this] {
        hunt();
    });
}

void UWorldStagePopup::hunt() {
    // Read now and captured by value, because `arrive` is handed over to run during the move, when
    // the game type may no longer be the old one.
    const bool inTown = game().m_GameType == EGAME_TYPE::GT_TOWN;
    EnemyManager* monsters = game().InGameManager()->EnemyManager.get();
    auto arrive = [inTown, monsters] {
        monsters->Release();  // the first one comes when the screen is clear
        if (inTown) game().MainUIManager()->MoveInGameToTown(false);
        if (auto* card = game().MainUIManager()->node().first<UIStageClearResultCard>()) card->ShowPopup_PassedStage();
    };
    // A refused move returns before anything is saved, so the player keeps the old stage and the
    // popup stays open.
    if (!game().InGameManager()->MoveInGame(arrive, [monsters] { monsters->SpawnEnemy(); })) return;
    // The field is rebuilt once it is dark, for the stage that the player stands on then.
    map().ChangeStage(m_curStage);
    game().InGameManager()->SetActiveAutoBossChallange(false, false);
    ClosePopup();
}
