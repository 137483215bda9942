#pragma once
#include "data/items.h"
#include "ui/stack/ui_popup_base.h"

class UIPopupTopUI;

/// A screen on which something is played for a prize: a minigame or a guild request. It ends by showing the prize, and
/// closes with it.
class PlayScreen : public UIPopupBase {
  public:
    void Init() override;
    void Release() override { lockExit(false); }
    bool coversBattle() const override { return true; }
    void parts(engine::Binder& b) override;

  protected:
    /// The header's back button.
    virtual void leave() { ClosePopup(); }
    /// Locks the back button and the back key.
    void lockExit(bool locked);
    /// The caller has granted it.
    void showPrize(const DropItemData& prize);

    engine::Part<UIPopupTopUI> m_TopUI;
};

DropItemData goodsPrize(EGOODS_TYPE type, double amount);
