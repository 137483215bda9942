#pragma once
#include "battle/fight_result.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Motion;
class Text;
}  // namespace engine
class UIBossResultPopup;
class UIStatsInfo;

/// How a dungeon or a raid ended. It only shows what it is given, and waits for the player.
class UIBossResultPopup_DungeonResultPanel : public engine::Component {
  public:
    void ShowPopup(FightResult result);
    void OnClickReturnBtn();
    void OnClickNextBtn();
    /// Closes the whole result popup, without the way back to the road.
    void ClosePopup();
    void Release() { result_ = {}; }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupBtns();
    void SetupRewardItems(const std::vector<DropItemData>& rewards);
    void revealRewards();
    UIBossResultPopup& popup() const;

    engine::Part<engine::Node> cleared_, failed_, rewards_, rewardCards_, support_, ticketNotice_;
    engine::Part<engine::Text> m_floorText, m_RewardExplainText;
    engine::Part<engine::Motion> rewardsPop_;
    engine::Part<UIStatsInfo> m_NextBattleRequetPowerText, m_MyCombatPower;
    engine::Part<engine::Button> m_ReturnBtn, m_NextBtn;
    std::vector<engine::Part<engine::Button>> m_FailedSupportBtns;
    FightResult result_;
    engine::Running reveal_;
};
