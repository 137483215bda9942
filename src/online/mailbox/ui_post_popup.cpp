/*
 * Shows the mailbox's letters as cards and claims their goods, singly or all at once. Opening the
 * popup requests the service's list, and the answer, good or bad, rebuilds the cards from what
 * PostManager holds. A card's button goes up to the popup, which passes the letters to PostManager
 * and requests the list again once the replies are in. One flag, m_bIngReceive, covers both the
 * fetch and the claim, so neither starts while the other is pending.
 */
#include "online/mailbox/ui_post_popup.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_social.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "online/fetched_list.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIPostCard);
COMPONENT(UIPostPopup);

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

void UIPostCard::Setup(const PostData& post) {
    m_PostData = post;
    Refrash();
}

void UIPostCard::Refrash() {
    m_ReceiveItemDatas = rewardsOf(m_PostData);
    const bool hasGoods = !m_ReceiveItemDatas.empty();
    m_ItemCard->node().show(hasGoods);
    // Only the first of the goods has a place on the card; the claim still covers the whole
    // letter.
    if (hasGoods) m_ItemCard->Setup(m_ReceiveItemDatas.front());
    showState(m_ReceiveButton->node(), possibleIf(hasGoods));
    m_NameText->setText(ownText(m_PostData.title));
    m_ExplainText->setText(ownText(m_PostData.content));
}

void UIPostCard::onFrame() {
    // The remaining time is cut off at zero, because a card can outlive its letter until the popup
    // next rebuilds the list.
    const auto left = float(game().TimeManager()->GetRemainTime(m_PostData.expirationDateTimeStamp));
    m_ExpiryDateText->setText(UtilsClass::ConvertFloatToTime(std::max(0.f, left), 4));
}

void UIPostCard::OnClickReceiveButton() {
    if (ReceiveItemDatas().empty()) return refuse("name_letter_item_unknown");
    node().above<UIPostPopup>()->receive({m_PostData});
}

// --- the popup ---

void UIPostPopup::parts(Binder& b) {
    b("InnerPanel/CenterPanel", panel_);
    b("InnerPanel/CenterPanel/List/Content", m_PostPanel);
    b("InnerPanel/BottomPanel/ReceiveALLButton", m_ReceiveALLButton);
}

void UIPostPopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UIPostPopup::Init() {
    m_ReceiveALLButton->clicked.add(this, [this] { OnClickReceiveALLButton(); });
    node().find("InnerPanel/CloseButton")->need<Button>().clicked.add(this, [this] { OnClickCloseButton(); });
    node().find("TouchPanel")->need<Button>().clicked.add(this, [this] { ClosePopup(); });
}

void UIPostPopup::RequestPostData() {
    // A second fetch would clear the flag while the first one is still pending.
    if (m_bIngReceive) return;
    if (!game().UserManager()->isOnline()) return SetupPostCards("우편 정보를 가져올수 없습니다.");
    m_bIngReceive = true;
    panel_->showLoading();
    m_ReceiveALLButton->node().hide();
    // Serves both outcomes: success passes an empty text, which SetupPostCards takes as no
    // failure.
    auto answered = [this](const std::string& failure) {
        m_bIngReceive = false;
        SetupPostCards(failure);
    };
    game().BackEndManager()->BackEndSocial->GetPostList({this, [answered] { answered(""); }}, {this, answered});
}

void UIPostPopup::SetupPostCards(const std::string& failure) {
    failure_ = failure;
    const PostManager& mailbox = *game().PostManager();
    std::vector<PostData> posts = mailbox.posts();
    // After a failure, letters from the service that PostManager may still hold are left out, so
    // only local ones can be claimed.
    if (!failure.empty()) std::erase_if(posts, [](const PostData& post) { return post.IsRealPost; });

    if (!posts.empty()) panel_->showList();
    else panel_->showNotice(failure.empty() ? "우편함이 비어있습니다." : failure);
    // Starts at the maximum and is lowered by each card to the earliest expiry: 500 and 300 give
    // 300. Without letters it stays at the maximum, so onFrame has nothing to wait for.
    nextExpiry_ = INT64_MAX;
    fill<UIPostCard>(*m_PostPanel, posts, [this](UIPostCard& card, const PostData& post) {
        card.Setup(post);
        nextExpiry_ = std::min(nextExpiry_, post.expirationDateTimeStamp);
    });
    m_ReceiveALLButton->node().show(!posts.empty());
    // Letters that must be claimed singly keep the button visible, but it looks usable only if
    // "receive all" would take something.
    showState(m_ReceiveALLButton->node(), possibleIf(!mailbox.receivableAtOnce().empty()));
}

void UIPostPopup::onFrame() {
    // Passes the last failure on, so that a rebuild after an expiry neither loses the notice nor
    // brings back the service's letters.
    if (!m_bIngReceive && game().TimeManager()->GetTimeStamp() > nextExpiry_) SetupPostCards(failure_);
}

void UIPostPopup::receive(const std::vector<PostData>& letters) {
    // The order matters: an empty list returns before the exchange, or the flag would be set with
    // no reply to clear it.
    if (letters.empty() || std::exchange(m_bIngReceive, true)) return;
    playSelectSound();
    auto done = [this](const PostManager::Outcome& outcome) {
        // Must come before RequestPostData, which returns at once while the flag is set. The list
        // is fetched even after a refusal, since other letters of the batch may have been granted.
        m_bIngReceive = false;
        if (!outcome.refusal.empty()) refuse(outcome.refusal);
        RequestPostData();
    };
    game().PostManager()->receive(letters, {this, done});
}

void UIPostPopup::OnClickReceiveALLButton() {
    const std::vector<PostData> letters = game().PostManager()->receivableAtOnce();
    if (letters.empty()) return refuse("name_claim_one_by_one");
    receive(letters);
}
