/*
 * Presents the closed chest and hands over to the normal panel on the same node. The first touch
 * starts the chest's clip, and the clip's "boxopen" event starts the flash that reveals the first
 * item and covers the removal of the chest. Touches are passed on throughout; the normal panel
 * decides whether they count.
 */
#include "stores/draws/item_box_store_reward_panel.h"

#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "stores/draws/item_box_store_normal_reward_panel.h"

using namespace engine;

COMPONENT(ItemBoxStoreRewardPanel);

void ItemBoxStoreRewardPanel::parts(Binder& b) {
    b("", normalPanel_);
    b("TouchPanel", touchPanel_);
    b("Box", box_);
    b("Box/Chest", chest_);
}

void ItemBoxStoreRewardPanel::onCreated() {
    touchPanel_->clicked.add(this, [this] { touched(); });
    chest_->news.add(this, [this](ClipNews, const PlayingClip&, const std::string& event) {
        if (event == "boxopen") lidOpened();
    });
}

void ItemBoxStoreRewardPanel::ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel,
                                        double startExp, std::function<void()> onceMore) {
    if (items.empty()) return;
    // RT_D is the floor, and items with RT_NONE are left out of the maximum. The result picks the
    // chest's opening clip.
    m_BestRatingType = ERATING_TYPE::RT_D;
    for (auto* item : items)
        if (item->rating_type != ERATING_TYPE::RT_NONE)
            m_BestRatingType = std::max(m_BestRatingType, item->rating_type);
    node().show();
    box_->show();
    chest_->play("idle", true);
    isChestClosed_ = true;
    normalPanel_->onceMore = std::move(onceMore);
    normalPanel_->ShowPanel(items, draw, startLevel, startExp);
}

void ItemBoxStoreRewardPanel::touched() {
    // The exchange lets only the first touch after ShowPanel start the clip; later ones just
    // advance the items.
    if (std::exchange(isChestClosed_, false)) chest_->play("event_" + DataManager::GetRatingTypeName(m_BestRatingType));
    normalPanel_->OnClickTouchPanel();
}

void ItemBoxStoreRewardPanel::lidOpened() {
    constexpr float delay = 0.18f, hold = 0.4f;
    normalPanel_->ShowFadeInOutAndShowItemPanel(delay, hold);
    normalPanel_->PlayBackParticle(delay);
    // The flash covers the screen after 0.18 + 0.5 = 0.68 seconds and holds for 0.4 more, so the
    // chest disappears unseen behind it.
    Timeline().wait(delay + normalPanel_->flashRamp).call([this] { box_->hide(); }).play(*this);
}

// Listeners are told last, when the overlay is already hidden.
void ItemBoxStoreRewardPanel::ClosePanel() {
    normalPanel_->ClosePanel();
    node().hide();
    OnClosePanel();
}
