#include "online/mailbox/ui_post_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "online/mailbox/post_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIPostCard);
COMPONENT(UIPostPopup);

static void show(const std::vector<DropItemData>& received) {
    if (!received.empty()) game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", received);
}

// --- a letter ---

void UIPostCard::parts(Binder& b) {
    b("RewardItem/UIItemCard", m_ItemCard);
    b("Name/Text", m_NameText);
    b("Explain/Text", m_ExplainText);
    b("ExpiryDate/Text", m_ExpiryDateText);
    b("Status/ReceiveButton", m_ReceiveButton);
}

void UIPostCard::onCreated() {
    m_ReceiveButton->clicked.add(this, [this] { OnClickReceiveButton(); });
}

void UIPostCard::Setup(const UserDetailItemPostData& post) {
    post_ = post.post_id;
    m_ExpiryDateTimeStamp = post.expirationDate;
    m_ItemCard->Setup(contentOf(post));
    m_NameText->setText(ownText(post.title));
    m_ExplainText->setText(ownText(post.content));
}

void UIPostCard::onFrame() {
    const auto left = float(game().TimeManager()->GetRemainTime(m_ExpiryDateTimeStamp));
    m_ExpiryDateText->setText(UtilsClass::ConvertFloatToTime(std::max(0.f, left), 4));
}

void UIPostCard::OnClickReceiveButton() {
    game().SoundManager()->PlayEffectSound("2. UI_select", false);
    const auto* post = game().UserManager()->m_UserPostData.GetUserDetailItemPostData(post_);
    if (!post) return;
    const DropItemData content = contentOf(*post);
    if (!game().PostManager()->ReceivePostItem(post_)) return refuse(ownText("인벤토리가 부족합니다."));
    show({content});
    OnSuccessReceivePostItem();
}

// --- all of them ---

void UIPostPopup::parts(Binder& b) {
    b("InnerPanel/CenterPanel/NoticePanel", m_NoticePanel);
    b("InnerPanel/CenterPanel/PostPanel/Content", m_PostPanel);
    b("InnerPanel/BottomPanel/ReceiveALLButton", m_ReceiveALLButton);
}

void UIPostPopup::Init() {
    m_ReceiveALLButton->clicked.add(this, [this] { OnClickReceiveALLButton(); });
    for (const char* path : {"TouchPanel", "InnerPanel/CloseButton"})
        node().find(path)->need<Button>().clicked.add(this, [this] {
            game().SoundManager()->PlayEffectSound("Bexa_dialog_Type_A", false);
            ClosePopup();
        });
}

void UIPostPopup::Setup() {
    const auto posts = game().PostManager()->posts();
    fill<UIPostCard>(*m_PostPanel, posts, [this](UIPostCard& card, const UserDetailItemPostData* post) {
        card.Setup(*post);
        card.OnSuccessReceivePostItem.clear();
        card.OnSuccessReceivePostItem.add([this] { Setup(); });
    });
    m_NoticePanel->show(posts.empty());
    m_ReceiveALLButton->node().show(!posts.empty());
}

void UIPostPopup::OnClickReceiveALLButton() {
    game().SoundManager()->PlayEffectSound("2. UI_select", false);
    std::vector<DropItemData> received;
    for (const auto* post : game().PostManager()->posts()) {
        const DropItemData content = contentOf(*post);
        if (game().PostManager()->ReceivePostItem(post->post_id) && content.itemDataBase) received.push_back(content);
    }
    if (received.empty()) refuse(ownText("인벤토리가 부족합니다."));
    show(received);
    Setup();
}
