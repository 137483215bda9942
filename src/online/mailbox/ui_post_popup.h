#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;
struct UserDetailItemPostData;

/// A letter: what it brings, and how long it will wait.
class UIPostCard : public engine::Component {
  public:
    void Setup(const UserDetailItemPostData& post);
    void OnClickReceiveButton();
    engine::OneShot<> OnSuccessReceivePostItem;

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    int post_ = -1;
    int64_t m_ExpiryDateTimeStamp = 0;
    engine::Part<UIItemCard> m_ItemCard;
    engine::Part<engine::Text> m_NameText, m_ExplainText, m_ExpiryDateText;
    engine::Part<engine::Button> m_ReceiveButton;
};

/// The mailbox.
class UIPostPopup : public UIPopupBase {
  public:
    void OnClickReceiveALLButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_NoticePanel, m_PostPanel;
    engine::Part<engine::Button> m_ReceiveALLButton;
};
