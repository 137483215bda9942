/*
 * Shows how a boss fight ended and, after a victory, hands out what it earned. ShowPopup picks the
 * panel: the clear side counts the missions done and passes that number on to the rank and the
 * rewards, while the failed side names the reason and the powers. Both then share a countdown that
 * ends in the same confirmation as a touch. Filling the clear side pays, so ShowPopup must run
 * once per victory.
 */
#include "battle/hud/boss/ui_boss_result_popup_in_game_boss_panel.h"

#include "battle/foes.h"
#include "battle/formation_manager.h"
#include "battle/hud/boss/auto_switch.h"
#include "battle/hud/boss/ui_boss_result_popup.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_icon_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIBossResultPopup_InGameBossPanel);
COMPONENT(UIBonusMissionCard);

static InGameManager& battle() { return *game().InGameManager(); }
static UserManager& saved() { return *game().UserManager(); }
// Seconds.
static constexpr float closesAfter = 3;

void UIBonusMissionCard::parts(Binder& b) {
    b("Text", text_);
    b("Clear", mark_);
}

void UIBonusMissionCard::SetText(const std::string& strText) { text_->setText(strText); }

void UIBossResultPopup_InGameBossPanel::parts(Binder& b) {
    b("ClearPanel", m_ClearPanel);
    b("ClearPanel/Time/Text", timeText_);
    b("ClearPanel/Missions", m_UIBonusMissionCards);
    b("ClearPanel/BonusText", bonusText_);
    b("ClearPanel/Grade", m_GradeImage);
    b("ClearPanel/Grade/Letter", m_RankImage);
    b("ClearPanel/Rewards", m_RewardItemCards);
    b("ClearPanel/Illustration", illustration_);
    b("ClearPanel/ConfirmButton", confirm_);
    b("FailedPanel", m_FailedPanel);
    b("FailedPanel/Title/Text", stageText_);
    b("FailedPanel/Reason", reasonText_);
    b("FailedPanel/ReturnButton", return_);
    b("FailedPanel/Powers/Needed", needed_);
    b("FailedPanel/Powers/Own", own_);
    b.each("FailedPanel/Support", m_FailedSupportBtns);
}

void UIBossResultPopup_InGameBossPanel::onCreated() {
    confirm_->clicked.add(this, [this] { OnClickConfirmButton(); });
    return_->clicked.add(this, [this] { OnClickConfirmButton(); });
    for (size_t i = 0; i < m_FailedSupportBtns.size(); i++)
        m_FailedSupportBtns[i]->clicked.add(
            this, [this, i] { node().above<UIBossResultPopup>()->OnClickFailedSupprtBtn(int(i)); });
}

void UIBossResultPopup_InGameBossPanel::ShowPopup(bool isVictory, const MonsterData* boss) {
    // Outcome and boss are stored before the panels are filled: the setup methods read the boss,
    // and showCountdown picks its button by the outcome.
    m_bVictory = isVictory;
    m_StageMonsterData = boss;
    node().show();
    m_ClearPanel->show(isVictory);
    m_FailedPanel->show(!isVictory);
    isVictory ? SetupClearPanel() : SetupFailedPanel();
    // Armed last, when the panel is filled. onDisabled sets it back to 0, so a hidden panel cannot
    // confirm later.
    m_popupCloseTime = closesAfter;
    showCountdown();
}

void UIBossResultPopup_InGameBossPanel::OnClickConfirmButton() {
    node().above<UIBossResultPopup>()->OnClickConfirmButton();
}

void UIBossResultPopup_InGameBossPanel::OnClickAutoBossChallengeToggle(bool isOn) {
    AutoSwitch::OnClickAutoBattleToggle(isOn);
    // The static handler changes the setting; the refresh then brings the switches under this
    // panel in line with it.
    AutoSwitch::refreshAll(node());
}

void UIBossResultPopup_InGameBossPanel::OnClickContinuousBattleToggle(bool isOn) {
    AutoSwitch::OnClickContinuousBattleToggle(isOn);
    AutoSwitch::refreshAll(node());
}

// --- won ---

void UIBossResultPopup_InGameBossPanel::SetupClearPanel() {
    game().SoundManager()->PlayEffectSound("UI_Result_Clear", false);
    showIllustration();
    battle().FormationManager->AddExperience();
    timeText_->setText(UtilsClass::ConvertFloatToTime(battle().InGameTimeManager->m_BossChallengeTime, 3));
    // The count has to be known first, since both the rank and the rewards are derived from it.
    const int missions = SetupBonusMissions();
    SetupRank(missions);
    SetupReward(missions);
}

// The player character's coat and a companion's are kept in different saves, the companion's being
// looked up by id. Null when no coat is worn or the item found is not a costume.
static const CostumeData* coatOf(const CharacterData& who) {
    constexpr auto coat = ECOSTUME_ITEM_TYPE::CT_COAT;
    const UserDetailCostumeData* worn = who.character_type == eCharacterType::CT_PLAYER
                                            ? saved().m_UserCharacterData.GetCostumeItemData(coat)
                                            : saved().m_UserPartyData.GetCostumeData(who.id, coat);
    return worn ? dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(worn->id)) : nullptr;
}

void UIBossResultPopup_InGameBossPanel::showIllustration() {
    const auto* face = game().DataManager()->GetCharacterData(saved().m_UserInfoData.representativeCharacterID);
    auto isDrawn = [](const std::string& figure) { return game().ResourcesManager()->GetSkeletonDataAsset(figure); };
    // Without character data or a drawn figure the illustration stays as it was.
    if (!face || !isDrawn(face->illustration_spine_name)) return;
    const CostumeData* coat = coatOf(*face);
    // The coat's picture is used only when it names a skin and its figure exists; otherwise the
    // character's own picture appears.
    if (coat && !coat->illustration_initial_skin_name.empty() && isDrawn(coat->illustration_spine_name))
        illustration_->SetupSkeletonDataAsset(coat->illustration_spine_name, coat->illustration_initial_skin_name);
    else illustration_->SetupSkeletonDataAsset(face->illustration_spine_name, face->illustration_initial_skin_name);
    Figure& figure = illustration_->figure();
    // Begins halfway through the loop: a clip of 4 seconds starts at second 2.
    if (figure.play("idle", true)) figure.advance(figure.asset()->clip("idle")->length / 2);
}

int UIBossResultPopup_InGameBossPanel::SetupBonusMissions() {
    // The clock holds the time left, not the time used: SetupFailedPanel takes zero or less as
    // time run out.
    const float left = battle().InGameTimeManager->m_BossChallengeTime;
    const Character* hero = battle().CharacterManager->hero();
    // Exactly half the health still counts. With no hero on the field the mission is missed.
    const bool healthy = hero && hero->m_curHP >= hero->status.healthPoint * 0.5;
    // The first mission is the victory itself, so the count is at least 1, which SetupRank and
    // SetupReward rely on. With 4.5 seconds left, a hero at 40 of 100 health and 2 skills used,
    // the entries are true, true, false, false, true: 3 missions.
    const bool done[] = {true, left > 3, left > 6, healthy, battle().SkillManager->m_CurUsingActiveSkillCount <= 3};
    int count = 0, number = 0;
    fill<UIBonusMissionCard>(*m_UIBonusMissionCards, done, [&](UIBonusMissionCard& card, bool cleared) {
        // The number goes up before use, so the keys run from name_stage_mission_01 to
        // name_stage_mission_05, in the order of the array above.
        card.SetText(nameOf("name_stage_mission_0" + std::to_string(++number)));
        card.SetCleared(cleared);
        count += cleared;
    });
    return count;
}

void UIBossResultPopup_InGameBossPanel::SetupRank(int missions) {
    static constexpr const char* bonuses[] = {"0.2", "0.3", "1", "2", "3"};
    // Needs missions from 1 to 5, as 0 would read before the table. Three missions give index 2,
    // so "+1%" and the rating of value 2.
    bonusText_->setText(std::string("+") + bonuses[missions - 1] + "%");
    m_RankImage->setSprite(game().ResourcesManager()->GetRatingTextSprite(ERATING_TYPE(missions - 1)));
    m_GradeImage->setSprite(ERATING_TYPE(missions - 1) == ERATING_TYPE::RT_S ? "ui/ui_grade_S" : "ui/ui_grade");
}

void UIBossResultPopup_InGameBossPanel::SetupReward(int missions) {
    struct Reward {
        DropItemData item;
        bool isFirst;
    };
    std::vector<Reward> rewards;
    int points = 0;
    // Adds the whole list to the player's items, but makes cards only for entries that have item
    // data. That keeps a blank entry free to mean skill points.
    auto grant = [&](const std::vector<DropItemData>& items, bool isFirst) {
        for (const DropItemData& item : items)
            if (item.itemDataBase) rewards.push_back({item, isFirst});
        game().ItemManager()->AddItem(items);
    };
    // Without boss data nothing is paid and the card row disappears.
    if (!m_StageMonsterData) return m_RewardItemCards->hide();
    const MonsterData& boss = *m_StageMonsterData;
    // The victory has already moved the road on: whoever now stands at its end has beaten this boss for the first time.
    if (saved().m_UserMapData.stage >= saved().m_UserMapData.maxStage) {
        static const std::map<eStageMonsterType, int> pointsOf = {{eStageMonsterType::SMT_NORMAL_BOSS, 1},
                                                                  {eStageMonsterType::SMT_MIDDLE_BOSS, 3},
                                                                  {eStageMonsterType::SMT_CONTINENTAL_BOSS, 10}};
        auto found = pointsOf.find(boss.stage_monster_type);
        // Boss types outside the table earn no points.
        points = found == pointsOf.end() ? 0 : found->second;
        saved().m_UserSkillData.AddPlayerSkillPoint(points);
        // The blank entry becomes the skill point card in the fill below. It goes in front of the
        // items, so it is never cut off.
        rewards.push_back({});
        grant(game().ItemManager()->GetStageBossMonsterFirstRewardItems(boss), true);
    }
    // Paid for every victory, first or repeated, with the rating and the mission count deciding
    // what comes.
    grant(game().ItemManager()->GetStageBossMonsterRewardItems(boss, ERATING_TYPE(missions - 1), missions), false);

    constexpr size_t places = 7;
    // Cuts only the cards, as everything has been granted by now. One point card, 4 first rewards
    // and 5 usual ones make 10 entries, of which the last 3 usual ones are not shown.
    if (rewards.size() > places) rewards.resize(places);
    m_RewardItemCards->show();
    fill<UIRewardCard>(*m_RewardItemCards, rewards, [&](UIRewardCard& card, const Reward& reward) {
        if (reward.item.itemDataBase) card.SetRewardItem(reward.item, reward.isFirst);
        else card.SetRewardSkillPoint(points, true);
    });
}

// --- lost ---

void UIBossResultPopup_InGameBossPanel::SetupFailedPanel() {
    // A site's garrison is as strong as a stage of its own, wherever the party stands on the road.
    const bool wasSite = game().m_GameType == EGAME_TYPE::GT_INGAME_OCCUPIED;
    // This level serves both the title and the power to compare with, so the two always speak of
    // the same stage.
    const int stage = wasSite ? foes::holderOfATown(battle().CurrentFight(), false).level : saved().m_UserMapData.stage;
    stageText_->setText("STAGE " + std::to_string(stage));
    // Any time left on the clock, even 0.1 seconds, means that the fight was lost to the boss
    // itself.
    const bool timeRanOut = battle().InGameTimeManager->m_BossChallengeTime <= 0;
    reasonText_->setKey(timeRanOut ? "name_time_ran_out" : "name_boss_was_stronger");
    needed_->Setup(nameOf("name_recommanded_combat_power"),
                   UtilsClass::DoubleToString(game().DataManager()->GetMonsterPower(m_StageMonsterData, stage)));
    own_->Setup(nameOf("name_my_combat_power"), UtilsClass::DoubleToString(game().DataManager()->GetTotalPower()));
    game().SoundManager()->PlayEffectSound("UI_Result_Fail", false);
    battle().ClearFailedStage();
}

// --- the countdown ---

void UIBossResultPopup_InGameBossPanel::showCountdown() {
    // Only the button of the visible panel carries the count. The fraction is cut off, so 2.9
    // reads as 2, and an overshoot below zero reads as 0.
    Text* caption = (m_bVictory ? confirm_ : return_)->node().first<Text>();
    caption->setText(nameOf("name_confirm") + " (" + std::to_string(std::max(0, int(m_popupCloseTime))) + ")");
}

void UIBossResultPopup_InGameBossPanel::onFrame() {
    // Zero means no countdown is running. Once it has run out, later frames stop here, so it
    // confirms a single time.
    if (m_popupCloseTime <= 0) return;
    m_popupCloseTime -= frameTime().step();
    showCountdown();
    if (m_popupCloseTime <= 0) OnClickConfirmButton();
}
