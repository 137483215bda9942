#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
struct StoreData;

/// A page of the main store. There is one of each kind, and it shows whichever row's tab is selected.
class UIStorePanelBase : public engine::Component {
  public:
    virtual bool shows(const StoreData& row) const = 0;
    /// A row of another kind changes nothing.
    void Setup(const StoreData* row);
    void Refrash() { Setup(m_StoreData); }

    /// Whether anything was granted. It does not test the lock: the lock panel takes the player's touches.
    bool OnClickPurchaseButton() { return CallBackPurchase(true); }
    virtual bool CallBackPurchase(bool granted);
    /// Shows the package as taken.
    void Purchased() { showHad(true); }
    engine::Event<> purchased;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  protected:
    virtual void draw(const StoreData& row) = 0;

  private:
    void showHad(bool had);
    void drawLock();

    const StoreData* m_StoreData = nullptr;
    engine::Part<engine::Node> m_LockPanel, m_PurchasedPanel;
    engine::Part<engine::Text> m_LockQuestNameText, m_LockQuestStageText, m_PriceText, title_, explain_;
    engine::Part<engine::Button> m_PurchasButton;
};
