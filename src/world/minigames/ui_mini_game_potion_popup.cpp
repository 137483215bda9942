/*
 * Runs a timing game in which the point where a sweeping gauge is stopped picks one potion out of
 * five. ShowPopup stores the offer before it opens the popup, because Setup builds its rows from
 * that stored list and then starts the gauge. A press leads to MakingPotion, which stops the
 * gauge, turns its closeness into an index of the same list and pays at once; only the end of the
 * play waits for the brewing time. ClosePopup hands control back to the workshop if that is open.
 */
#include "world/minigames/ui_mini_game_potion_popup.h"

#include <ranges>

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "stores/potions/ui_potion_store_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "world/minigames/sweep_gauge.h"

using namespace engine;

COMPONENT(UIMiniGamePotionPopUp);

/// The closeness in per cent from which each potion of the offer is brewed, and its colour on the gauge.
static constexpr int percent_per_index[] = {0, 50, 75, 90, 95};
static constexpr const char* zoneColours[] = {"98A4BE", "63C48C", "4FA9EE", "B583F5", "FFC247"};

void UIMiniGamePotionPopUp::parts(Binder& b) {
    MiniGame::parts(b);
    b("", touch_);
    b("Gauge", gauge_);
    b("Cauldron", cauldron_);
    b("Offer/Potions", offer_);
}

void UIMiniGamePotionPopUp::settings(Settings& s) { s("brewing-seconds", m_fMakingTimeLength); }

void UIMiniGamePotionPopUp::Init() {
    MiniGame::Init();
    touch_->pressed.add(this, [this] { MakingPotion(); });
}

void UIMiniGamePotionPopUp::ShowPopup() { ShowPopup(potionsOnOffer()); }

void UIMiniGamePotionPopUp::ShowPopup(const std::vector<const PotionItemData*>& potions) {
    if (potions.empty() || isOpen()) return;
    m_ExposedPotionList = potions;
    // The list must have one potion per threshold, as a zone indexes it directly. Three potions A,
    // B, C become A, B, C, C, C, so zones 2 to 4 all brew C; a longer list keeps its first five.
    m_ExposedPotionList.resize(std::size(percent_per_index), potions.back());
    MiniGame::ShowPopup();
}

void UIMiniGamePotionPopUp::Setup() {
    fill(*offer_, m_ExposedPotionList | std::views::reverse, [this](Node& row, const PotionItemData* potion) {
        // Rows run from the best zone down: row 0 shows the list's last potion, 5 - 1 - 0 = zone
        // 4.
        const size_t zone = m_ExposedPotionList.size() - 1 - size_t(row.siblingIndex());
        row.first<UIItemCard>()->Setup(potion);
        row.first<UIItemCard>()->SetActiveItemCardButton(false);
        row.find("Name")->get<Text>()->setKey(potion->textcode_name);
        row.find("Zone")->get<Image>()->colour = Colour::hex(zoneColours[zone]);
        row.find("Chosen")->hide();
    });
    cauldron_->play("idle", true);
    gauge_->start();
}

void UIMiniGamePotionPopUp::MakingPotion() {
    // The sweep is tested first, so a press on a stopped gauge never reaches beginPlay.
    if (!gauge_->isSweeping() || !beginPlay()) return;
    gauge_->stop();
    const int closeness = int(gauge_->closeness() * 100);
    // Finds the last threshold that is not above the closeness: for 80 the first greater one is 90
    // at index 3, so the zone is 2, and exactly 75 gives 2 as well. The leading 0 keeps the
    // subtraction from going below zero.
    const size_t zone = size_t(std::ranges::upper_bound(percent_per_index, closeness) - percent_per_index) - 1;
    prize_ = {m_ExposedPotionList[zone], 1};
    payPrize();

    // The same mirroring as in Setup: zone 4 marks row 0.
    offer_->children()[m_ExposedPotionList.size() - 1 - zone]->find("Chosen")->show();
    game().SoundManager()->PlayEffectSound("UI_open_item_Card", false);
    cauldron_->play("brew");
    cauldron_->queue("idle", true);
    Timeline().wait(m_fMakingTimeLength).call([this] { endPlay(); }).play(*this);
}

void UIMiniGamePotionPopUp::ClosePopup() {
    MiniGame::ClosePopup();
    UIPotionStorePopup& workshop = *game().SubPopupPanel()->m_UIPotionStorePopup.get();
    if (!workshop.isOpen()) return;
    workshop.Setup();
    workshop.ShowPostionMakingNoticePanel();
}
