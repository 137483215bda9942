/*
 * Draws a buff product's card with its offer buttons, remaining time and pause switch, and passes
 * touches on to the purchase or the buff manager. show() stores the product and its offers and
 * runs Setup, which redraws the card; a report through productChanged runs it again. Between
 * those, onFrame renews just the times. Time and pause state aren't kept here but read through
 * record(), where null means that the player has none of the product. Buttons and offers are tied
 * by position: a button reports its sibling index, which picks the entry of offers_.
 */
#include "stores/buffs/timed_product_card.h"

#include "battle/hud/buffs/ui_buff_buff_store_product.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "stores/offers.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"

using namespace engine;

/// Hours, minutes and seconds; days come before them once there are any.
static std::string clockText(float seconds) { return UtilsClass::ConvertFloatToTime(seconds, 4); }

/// The button of one offer: its time and price, or its cool-down.
class BuffOfferButton : public Component {
  public:
    void Setup(const BuffOffer& offer) {
        // Keeps a copy, because drawCoolDown is also called later by the card, without the offer.
        offer_ = offer;
        const bool waits = offer.coolDown().has_value();
        // An offer that isn't for sale is hidden but keeps its place, so the sibling indices of
        // the others still match offers_.
        node().show(offer.isOffered());
        button_->setUsable(!waits);
        const bool isFree = offer.route == BuffOffer::Route::Free;
        coolDown_->node().show(waits);
        // The cool-down takes the place of time and price. An offer of zero seconds shows no "+"
        // text.
        duration_->node().show(!waits && offer.seconds > 0);
        duration_->setText("+" + durationText(offer.seconds));
        free_->show(isFree);
        cost_->node().show(!waits && !isFree);
        if (!isFree) cost_->Show(offer.cost());
        drawCoolDown();
    }
    void drawCoolDown() {
        // Whether a free offer is possible depends on the remaining time, which falls while the
        // product runs, so the look is renewed with the times and not only in Setup. The product
        // is null until Setup has run.
        if (offer_.product && offer_.route == BuffOffer::Route::Free)
            showState(node(), possibleIf(offer_.purchase().isPossible()));
        // Only the text is renewed for a cool-down. Setup decides whether it is visible and
        // whether the button can be used.
        if (const auto left = offer_.product ? offer_.coolDown() : std::nullopt)
            coolDown_->setText(ownText("구매 갱신 시간") + "\n" + clockText(*left));
    }

    void onCreated() override {
        button_->clicked.add(
            this, [this] { node().above<TimedProductCard>()->OnClickPurchaseButton(node().siblingIndex()); });
    }
    void parts(Binder& b) override {
        b("", button_);
        b("Face/DurationText", duration_);
        b("Face/Cost", cost_);
        b("Face/FreeText", free_);
        b("Face/CoolTimeText", coolDown_);
    }

  private:
    BuffOffer offer_;
    Part<Button> button_;
    Part<Node> free_;
    Part<Text> duration_, coolDown_;
    Part<CostView> cost_;
};
COMPONENT(BuffOfferButton);

void TimedProductCard::parts(Binder& b) {
    b("NameText", m_NameText);
    b("ExplainText", m_ExplainText);
    b("IconImage", m_IconImage);
    b("FrameImage", m_FrameImage);
    b("Options", options_);
    // The card that enhances the runaway has no time.
    b.maybe("Running/TopPanel", m_TopPanel);
    b.maybe("Running/TopPanel/Text", m_RemainTimeText);
    // This panel stands for the whole running-time group: the code tests it alone and then uses
    // the top panel, both texts and the notice directly. A layout that has it must have those too.
    b.maybe("Running/PausePanel", m_PausePanel);
    b.maybe("Running/IdleText", idleText_);
    b.maybe("Running/NoticeText", m_NoticeText);
    b.maybe("Border", border_);
}

void TimedProductCard::onCreated() {
    buffs().productChanged.add(this, [this](EBUFF_STORE_PRODUCT_TYPE type) { SetupData(type); });
    if (!m_PausePanel) return;
    // The children's order has a meaning, see Setup: the first stands for running, the second for
    // paused.
    for (Node* toggle : m_PausePanel->children())
        toggle->get<Button>()->clicked.add(this, [this, toggle] { OnClickPausebutton(toggle->siblingIndex()); });
}

const UserDetailBuffStoreProductData* TimedProductCard::record() const {
    if (!m_BuffStoreProductData) return nullptr;
    return buffs().GetUserDetailBuffStoreProductData(m_BuffStoreProductData->buff_store_product_type);
}

void TimedProductCard::show(const BuffStoreProductData& product, std::vector<BuffOffer> offers) {
    // Only the address is kept, so the row must outlive its use by the card.
    m_BuffStoreProductData = &product;
    offers_ = std::move(offers);
    // Virtual, so a derived card draws its own part as well. Product and offers must be in place
    // before it.
    Setup();
}

void TimedProductCard::SetupData(EBUFF_STORE_PRODUCT_TYPE changed) {
    // A hidden card ignores the report and has to be set up again when it is shown.
    if (isActive() && m_BuffStoreProductData && m_BuffStoreProductData->buff_store_product_type == changed) Setup();
}

void TimedProductCard::Setup() {
    if (!m_BuffStoreProductData) return;
    const BuffStoreProductData& product = *m_BuffStoreProductData;
    m_NameText->setKey(product.textcode_name);
    m_ExplainText->setText(explanationOf(product.textcode_explain));
    m_IconImage->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_UI, "product-" + product.icon_name));
    m_FrameImage->colour = colourOf(product.buff_store_product_type);
    fill<BuffOfferButton>(*options_, offers_, [](auto& button, const BuffOffer& offer) { button.Setup(offer); });
    // Cards without the switch end here, as the rest needs the parts of the running-time group.
    if (!m_PausePanel) return;

    const UserDetailBuffStoreProductData* owned = record();
    const bool paused = owned && owned->isPause;
    m_TopPanel->show(owned);
    m_PausePanel->show(owned);
    idleText_->show(!owned);
    // Compares an index with a bool: false equals 0 and marks the first toggle, true equals 1 and
    // marks the second.
    for (Node* toggle : m_PausePanel->children()) toggle->find("SelectedPanel")->show(toggle->siblingIndex() == paused);
    // While the product is paused the offers give way to the notice, so no time can be bought from
    // the card.
    options_->show(!paused);
    m_NoticeText->show(paused);
    CheckRectBorderCtrl();
    drawTimes();
}

// Called by Setup and also by the popup after it has changed CanRectCtrl, because that flag alone
// redraws nothing.
void TimedProductCard::CheckRectBorderCtrl() {
    const UserDetailBuffStoreProductData* owned = record();
    if (border_) border_->show(CanRectCtrl && owned && !owned->isPause);
}

void TimedProductCard::onFrame() {
    const UserDetailBuffStoreProductData* owned = record();
    // Texts are rebuilt only when the whole second changes: from 75.9 to 75.2 nothing happens, at
    // 74.9 they are redrawn. The start value of -1 differs from any time that is not negative, so
    // the first one is drawn.
    if (m_RemainTimeText && owned && int(owned->remainTime) != shownSeconds_) drawTimes();
}

std::string TimedProductCard::remainingText(float seconds) const { return clockText(seconds); }

// Uses m_RemainTimeText without a test. onFrame checks it first, and Setup gets here only with the
// running-time group present.
void TimedProductCard::drawTimes() {
    const UserDetailBuffStoreProductData* owned = record();
    if (!owned) return;
    shownSeconds_ = int(owned->remainTime);
    m_RemainTimeText->setText(ownText("누적시간") + " " + remainingText(owned->remainTime));
    for (auto* button : options_->all<BuffOfferButton>()) button->drawCoolDown();
}

void TimedProductCard::OnClickPurchaseButton(int option) {
    // An index outside the list buys nothing, but the card is redrawn all the same.
    if (option >= 0 && option < int(offers_.size())) offers_[size_t(option)].purchase().start();
    Setup();
}

// The toggle's index is ignored, since the new state is the opposite of the one in the record. The
// card isn't redrawn here; that follows when the manager reports the change through
// productChanged.
void TimedProductCard::OnClickPausebutton(int) {
    const UserDetailBuffStoreProductData* owned = record();
    if (!owned) return;
    playSelectSound();
    buffs().SetPauseBuffStoreProduct(!owned->isPause, *m_BuffStoreProductData, *owned);
}
