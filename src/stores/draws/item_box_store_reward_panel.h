#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "stores/draws/draw.h"

namespace engine {
class Button;
class Figure;
}  // namespace engine
class ItemBoxStoreNormalRewardPanel;

/// The overlay that presents a draw. It shows the chest, which the first touch opens; from there on the
/// `ItemBoxStoreNormalRewardPanel` of the same node reveals the items. The player owns them already.
class ItemBoxStoreRewardPanel : public engine::Component {
  public:
    engine::OneShot<> OnClosePanel;

    /// With the level and the EXP that the box had before the draw. `onceMore` runs after a repeated draw.
    void ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel, double startExp,
                   std::function<void()> onceMore = nullptr);
    void ClosePanel();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void touched();
    void lidOpened();

    engine::Part<engine::Button> touchPanel_;
    engine::Part<engine::Node> box_;
    engine::Part<engine::Figure> chest_;
    engine::Part<ItemBoxStoreNormalRewardPanel> normalPanel_;
    ERATING_TYPE m_BestRatingType = ERATING_TYPE::RT_D;
    bool isChestClosed_ = false;
};
