#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIHPBarStatusEffect;
class UIStatsInfo;
struct KingdomCompositionStageMapData;
struct MonsterData;

/// Tells of a stage's boss what one should know before the fight, and begins it.
class MonsterInfoPanel : public engine::Component {
  public:
    void ShowPanel(int iTargetStageLevel);
    void OnClickBattleButton();
    engine::OneShot<> m_OnClose;  ///< a fight began

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showSigns(const KingdomCompositionStageMapData& stage);
    void showStats();
    void setDetailed(bool on);

    engine::Part<engine::Text> m_StageText, m_NameText, m_LevelText, m_RequiredCombatPowerText, m_MyCombatPowerText;
    engine::Part<engine::Image> m_IconImage, m_TribeIcon;
    engine::Part<engine::Node> signs_, m_MyInfoTR, m_StatusInfoTR, m_ContinuousBattleToggle;
    engine::Part<engine::Button> m_InfoButton, m_BattleButton;
    const MonsterData* m_MonsterData = nullptr;
    int m_iTargetLevel = 0;
    bool m_bDetailedInfo = false;
};
