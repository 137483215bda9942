#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "engine/tree/routine.h"
#include "stores/draws/draw.h"

namespace engine {
class Button;
class Figure;
class Image;
class Motion;
class Particles;
class Text;
}  // namespace engine
class BoxLevelGauge;
class UIItemCard;
class UIScaleCtrl;

/// Shows what was drawn: the box, which a touch opens; one thing after another, each out of a flash; then all of them,
/// and how far the box has grown. The player has everything already.
class ItemBoxStoreRewardPanel : public engine::Component {
  public:
    engine::OneShot<> OnClosePanel;

    /// With the level and the experience that the box had before.
    void ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel, double startExp);
    void ClosePanel();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine present();
    engine::Routine touch();
    /// Goes on when the screen is covered.
    engine::Routine flash(float delay);
    engine::Routine revealAll();
    engine::Routine growBox();
    void light(ERATING_TYPE rating);

    engine::Part<engine::Button> touchPanel_, skipButton_, closeButton_, againButton_;
    engine::Part<engine::Node> box_, one_, prompt_, all_, cards_;
    engine::Part<engine::Figure> chest_;
    engine::Part<engine::Motion> flash_, circleBurst_;
    engine::Part<engine::Image> rays_, glow_, circle_, priceIcon_;
    engine::Part<engine::Particles> backParticles_;
    engine::Part<engine::Text> nameText_, priceText_;
    engine::Part<UIItemCard> card_;
    engine::Part<BoxLevelGauge> level_;
    engine::Part<UIScaleCtrl> levelPulse_;

    engine::Running presenting_;
    std::vector<const ItemDataBase*> m_RewardItemDatas;
    Draw draw_;
    int m_iStartLevel = 1;
    double m_dStartExp = 0;
    bool touched_ = false, skipped_ = false, lidOpen_ = false;
};
