#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Slider;
class Text;
}  // namespace engine
class SkeletonGraphicController;
class UIItemCard;
struct KingdomCompositionStageMapData;
struct MonsterData;

/// The stage selection: the reached stages by world, with their monsters and drops.
class UWorldStagePopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    void OnClickHuntButton();
    void OnClickFirstReward();
    void OnClickLeftButton() { turnTo(m_curWorldIdx - 1); }
    void OnClickRightButton() { turnTo(m_curWorldIdx + 1); }
    void OnClickGameMapButton();

    // Worlds, and stages within their world, count from 0.
    int GetCurWorldIdx() const;
    int GetCurStageIdx() const;
    int GetMaxWorldIdx() const;
    /// The furthest stage reached in the world on view.
    int GetMaxStageIdx() const;
    /// Of the stage on view.
    const KingdomCompositionStageMapData* GetKingdomCompositionStageMapData() const;
    const MonsterData* GetEnemyData() const;

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void turnTo(int world);
    void OnValueChange(float value);
    void SetupStageInformation();
    void showMonster(const MonsterData& monster);
    void SetupRewardItems();
    void hunt();

    int m_curWorldIdx = 0, m_curStage = 1;
    engine::Part<engine::Text> m_worldTitleText, m_InformationStageText, m_monsterNameText, m_monsterPowerText,
        m_StartStageText, m_EndStageText, nextReward_;
    engine::Part<engine::Button> m_leftButton, m_rightButton, m_gameMapButton, m_closeButton, m_HuntButton, backdrop_;
    engine::Part<engine::Slider> m_Slider;
    engine::Part<UIItemCard> m_FirstRewardCard;
    engine::Part<engine::Node> m_FistRewardRedDot, m_FistRewardInAcive, m_FirstRewardRecieved, m_FirstRewardLightPanel,
        m_StageClearDropItemCard;
    engine::Part<engine::Image> m_IconCard;  ///< the kingdom's icon
    engine::Part<SkeletonGraphicController> monster_;
    std::vector<engine::Part<engine::Image>> land_;  ///< scenery layers behind the monster
};
