#pragma once
#include "online/mailbox/post_manager.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class FetchedList;
class UIItemCard;

/// A letter's card: its goods, and the time until it expires.
class UIPostCard : public engine::Component {
  public:
    void Setup(const PostData& post);
    void Refrash();
    const std::vector<DropItemData>& ReceiveItemDatas() const { return m_ReceiveItemDatas; }
    void OnClickReceiveButton();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    PostData m_PostData;
    std::vector<DropItemData> m_ReceiveItemDatas;
    engine::Part<UIItemCard> m_ItemCard;
    engine::Part<engine::Text> m_NameText, m_ExplainText, m_ExpiryDateText;
    engine::Part<engine::Button> m_ReceiveButton;
};

/// The mailbox.
class UIPostPopup : public UIPopupBase {
  public:
    /// Does nothing while requests are pending.
    void receive(const std::vector<PostData>& letters);
    void OnClickReceiveALLButton();
    void OnClickCloseButton();

    void Init() override;
    void Setup() override { RequestPostData(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void RequestPostData();
    /// Without the service's list there are only the local letters, and `failure` says why.
    void SetupPostCards(const std::string& failure);

    engine::Part<FetchedList> panel_;
    engine::Part<engine::Node> m_PostPanel;
    engine::Part<engine::Button> m_ReceiveALLButton;
    bool m_bIngReceive = false;
    std::string failure_;
    int64_t nextExpiry_ = INT64_MAX;
};
