#pragma once
#include "engine/tree/node.h"
#include "stores/buffs/buff_offer.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct UserDetailBuffStoreProductData;

/// Base of the buff store's cards: a product, its offers, and while it runs its time and a pause switch. It redraws
/// itself whenever the buff manager reports a change.
class TimedProductCard : public engine::Component {
  public:
    bool CanRectCtrl = false;  ///< the popup has finished opening, so the border may light up

    virtual void Setup();
    /// Redraws when that is its own product.
    void SetupData(EBUFF_STORE_PRODUCT_TYPE changed);
    void OnClickPurchaseButton(int option);
    /// Either toggle switches over.
    void OnClickPausebutton(int toggle);
    void CheckRectBorderCtrl();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void show(const BuffStoreProductData& product, std::vector<BuffOffer> offers);
    const UserDetailBuffStoreProductData* record() const;
    virtual std::string remainingText(float seconds) const;

    const BuffStoreProductData* m_BuffStoreProductData = nullptr;
    engine::Part<engine::Node> options_, m_TopPanel;
    engine::Part<engine::Text> m_RemainTimeText;

  private:
    void drawTimes();

    std::vector<BuffOffer> offers_;
    engine::Part<engine::Text> m_NameText, m_ExplainText;
    engine::Part<engine::Image> m_IconImage, m_FrameImage;
    engine::Part<engine::Node> m_PausePanel, m_NoticeText, idleText_, border_;
    int shownSeconds_ = -1;
};
