#pragma once
#include "ui/stack/ui_popup_base.h"

class UIPopupTopUI;
struct UserDetailItemData;

/// The menu of the three games of chance. It shows their tickets and prizes; the games themselves spend and pay.
class UILuckyStorePopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    void ClosePopup() override;
    /// None when the player has no such ticket.
    const UserDetailItemData* GetExpendablesUserData(int ticket) const;
    void OnClickPlayButton(int game);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Node> games_;
};
