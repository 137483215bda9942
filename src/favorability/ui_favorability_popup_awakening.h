#pragma once
#include "favorability/favorability_panel.h"
#include "favorability/memory_circle.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIStatsInfo;

/// The memory awakening tab: the magic circle, with the current and the next level. See `MemoryCircle`.
class UIFavorabilityPopup_Awakening : public FavorabilityPanel {
  public:
    void OnClickItemButton();
    void OnClickRemoveButton();
    void OnClickAwakenButton();
    /// For the tutorial: afterwards one press of the item button fills the circle.
    void MakePossibleAwakenState() { circle_.topUp(); }

    void onCreated() override;
    void onFrame() override { circle_.passTime(engine::frameTime().step()); }
    void parts(engine::Binder& b) override;

  private:
    void Setup() override;
    void showCircle(const FavorabilityAwakeningPerLevelData& row);
    void showInformation(const FavorabilityAwakeningPerLevelData& row);
    void SetupFavorabilityAwaken(bool success);

    MemoryCircle circle_;
    engine::Part<engine::Image> m_AwakenIconImage, m_UIIconCard, glow_, pieceIcon_;
    engine::Part<engine::Text> m_AwakenLevelText, m_ProbabilityText, m_ItemCountText, m_AwakenNameText,
        m_AwakenExplainText, m_CurLevelTitleText, m_NextLevelTitleText;
    engine::Part<engine::Button> m_RemoveButton, m_ItemButton, m_AwakenButton;
    engine::Part<UIStatsInfo> m_CurLevelStatsInfo, m_NextLevelStatsInfo;
    engine::Part<engine::Node> m_MaxLevelTR;
};
