#pragma once
#include "engine/tree/node.h"
#include "engine/tree/routine.h"
#include "stores/draws/draw.h"

namespace engine {
class Button;
class Image;
class Motion;
class Particles;
class Text;
}  // namespace engine
class BoxLevelGauge;
class UIBoxOpenResultItemCard;
class UIBoxOpenResultItemsPanel;
class UIScaleCtrl;

/// Reveals the items of a draw, one per touch and each behind a flash. Then it shows all of them, the box's EXP gauge,
/// and the buttons to close and to draw once more.
class ItemBoxStoreNormalRewardPanel : public engine::Component {
  public:
    std::function<void()> onceMore;  ///< called after the draw was repeated

    static constexpr float flashRamp = 0.5f;  ///< seconds for the flash to cover the screen, and to clear it

    void ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel, double startExp);
    void ClosePanel();
    /// Whether a touch advances; the prompt is shown meanwhile.
    void SetActiveTouchPanel(bool on) { prompt_->show(on); }
    void OnClickTouchPanel();
    void ShowFadeInOutAndShowItemPanel(float fadeOutDelay, float fadeInDelay);
    void PlayBackParticle(float startDelay);
    const ItemDataBase* CurrentOpenItemData() const { return m_RewardItemDatas.at(m_iCurItemIdx); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void light(ERATING_TYPE rating);
    void clearStage();
    void showItem();
    void showAll();
    void showButtons();
    engine::Routine ShowBoxGauge();

    engine::Part<engine::Button> skipButton_, closeButton_, againButton_;
    engine::Part<engine::Node> one_, prompt_, footer_;
    engine::Part<engine::Motion> circleBurst_;
    engine::Part<engine::Image> rays_, glow_, circle_, flash_, priceIcon_;
    engine::Part<engine::Particles> backParticles_;
    engine::Part<engine::Text> nameText_, priceText_;
    engine::Part<UIBoxOpenResultItemCard> card_;
    engine::Part<UIBoxOpenResultItemsPanel> grid_;
    engine::Part<BoxLevelGauge> level_;
    engine::Part<UIScaleCtrl> levelPulse_;

    std::vector<const ItemDataBase*> m_RewardItemDatas;
    size_t m_iCurItemIdx = 0;  ///< the next item to reveal
    Draw draw_;
    int m_iStartLevel = 1;
    double m_dStartExp = 0;
};
