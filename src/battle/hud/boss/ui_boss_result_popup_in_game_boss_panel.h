#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UICharacterSpine;
class UIStatsInfo;
struct MonsterData;

class UIBonusMissionCard : public engine::Component {
  public:
    void SetText(const std::string& strText);
    void SetCleared(bool cleared) { mark_->show(cleared); }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> text_;
    engine::Part<engine::Node> mark_;
};

/// The result of a stage boss or a liberation. A victory judges the missions and pays at once; a defeat compares the
/// powers. Either confirms by itself after a countdown.
class UIBossResultPopup_InGameBossPanel : public engine::Component {
  public:
    void ShowPopup(bool isVictory, const MonsterData* boss);
    void OnClickConfirmButton();
    // The same as a touch on one of the two switches.
    void OnClickAutoBossChallengeToggle(bool isOn);
    void OnClickContinuousBattleToggle(bool isOn);

    void onCreated() override;
    void onFrame() override;
    void onDisabled() override { m_popupCloseTime = 0; }
    void parts(engine::Binder& b) override;

  private:
    void SetupClearPanel();
    void SetupFailedPanel();
    void showCountdown();
    /// Shows the five bonus missions and returns how many were done.
    int SetupBonusMissions();
    void SetupRank(int missions);
    void SetupReward(int missions);
    void showIllustration();

    engine::Part<engine::Node> m_ClearPanel, m_FailedPanel, m_UIBonusMissionCards, m_RewardItemCards;
    engine::Part<engine::Text> timeText_, bonusText_, stageText_, reasonText_;
    engine::Part<engine::Image> m_GradeImage, m_RankImage;
    engine::Part<UICharacterSpine> illustration_;
    engine::Part<UIStatsInfo> needed_, own_;
    engine::Part<engine::Button> confirm_, return_;
    std::vector<engine::Part<engine::Button>> m_FailedSupportBtns;
    const MonsterData* m_StageMonsterData = nullptr;
    bool m_bVictory = false;
    float m_popupCloseTime = 0;  ///< seconds until it closes by itself
};
