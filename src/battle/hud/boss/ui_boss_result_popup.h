#pragma once
#include "battle/fight_result.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIBossResultPopup_DungeonResultPanel;
class UICharacterSpine;
class UIRewardCard;
class UIStatsInfo;
struct MonsterData;

/// The result of a boss fight: missions, grade and rewards. It closes by itself after a countdown.
class UIBossResultPopup : public UIPopupBase {
  public:
    void ShowInGameResult(bool isVictory, const MonsterData* boss);
    /// This result waits for the player.
    void ShowDungeonResult(FightResult result);
    void ShowRaidResult(FightResult result) { ShowDungeonResult(std::move(result)); }
    void OnClickFailedSupprtBtn(int btnIdx);
    /// Back to the road, and there to a screen that would help.
    void OnClickConfirmButton(const std::string& helpful = "");

    void Init() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupClearPanel();
    void SetupFailedPanel();
    /// How many of the five were done.
    int SetupBonusMissions();
    void SetupRank(int missions);
    void SetupReward(int missions);
    void showIllustration();

    engine::Part<engine::Node> m_ClearPanel, m_FailedPanel, m_UIBonusMissionCards, m_RewardItemCards;
    engine::Part<engine::Text> timeText_, bonusText_, gradeText_, stageText_, reasonText_;
    engine::Part<engine::Image> m_GradeImage;
    engine::Part<UICharacterSpine> illustration_;
    engine::Part<UIBossResultPopup_DungeonResultPanel> m_UIBossResultPopup_DungeonResultPanel;
    engine::Part<UIStatsInfo> needed_, own_;
    engine::Part<engine::Button> confirm_, return_;
    std::vector<engine::Part<engine::Button>> m_FailedSupportBtns;
    const MonsterData* m_StageMonsterData = nullptr;
    bool m_bVictory = false;
    float m_popupCloseTime = 0;  ///< seconds until it goes on by itself
};
