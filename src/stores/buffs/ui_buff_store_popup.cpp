/*
 * Runs the buff store's window with its two tabs. ShowPopup only remembers the tab before the
 * window opens; Setup hands it to SetupTab, which limits it to 0 or 1, switches the panels and
 * lets SetupPanel fill the cards of that tab from the product table. The window also tells the
 * cards when their borders may light up: not while it scales open, but once the scaling is
 * complete.
 */
#include "stores/buffs/ui_buff_store_popup.h"

#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "data/rows.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"
#include "stores/buffs/product_cards.h"
#include "ui/widgets/ui_scale_ctrl.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;
using enum EBUFF_STORE_PRODUCT_TYPE;

COMPONENT(UIBuffStorePopup);

static auto& products() { return game().DataManager()->serializableBuffStoreProductData.datas; }

// Selects by enum range, so it depends on the order in which the types are declared; BSPT_NONE
// itself is left out. The rows keep the table's order, which pairs them with the cards, and the
// pointers lead into the table itself.
std::vector<const BuffStoreProductData*> automata() {
    std::vector<const BuffStoreProductData*> rows;
    for (const BuffStoreProductData& row : products())
        if (row.buff_store_product_type >= BSPT_INCREASE_ATTACK_SPEED_2X && row.buff_store_product_type < BSPT_NONE)
            rows.push_back(&row);
    return rows;
}

void UIBuffStorePopup::parts(Binder& b) {
    StoreWindow::parts(b);
    b("Content", opening_);
    b("Content/TitleText", m_TitleText);
    b("Content/SubTitleText", m_SubTitleText);
    b("Content/Goods/Stones", stones_);
    // The index is the tab's number, as it is for the title gradients.
    b("Content/AutomataPanel", panels_[0]);
    b("Content/MagicRunawayPanel", panels_[1]);
    b.each("Content/AutomataPanel", m_AutomataBuffStoreProductCards);
    b("Content/MagicRunawayPanel/PurchaseCard", m_PurchaseBuffStoreMagicRunawayProductCard);
    b("Content/MagicRunawayPanel/ReinforceCard", m_ReinforceBuffStoreMagicRunawayProductCard);
}

void UIBuffStorePopup::settings(Settings& s) {
    s("automata-title", m_TitleGradient[0]);
    s("runaway-title", m_TitleGradient[1]);
}

void UIBuffStorePopup::Init() {
    StoreWindow::Init();
    buffs().productStarted.add(this, [this](const BuffStoreProductData& product) {
        // The runaway cards are filled from rows of two other types and compare changes with
        // those, so a start of this type is answered by setting up the whole window.
        if (product.buff_store_product_type == BSPT_MAGIC_RUNAWAY_LIMIT) RefrashSetup();
    });
    opening_->OnStartScale.add(this, [this] { allowBorders(false); });
    opening_->OnComplateScale.add(this, [this] { allowBorders(true); });
}

// Sets the flag before the check, because CheckRectBorderCtrl reads it.
void UIBuffStorePopup::allowBorders(bool allowed) {
    for (auto* card : node().all<TimedProductCard>()) {
        card->CanRectCtrl = allowed;
        card->CheckRectBorderCtrl();
    }
}

void UIBuffStorePopup::ShowPopup(int tab) {
    // Stored before the base opens the window, so that Setup finds the wanted tab. The value may
    // still be out of range here; SetupTab corrects it.
    m_iCurTabIndex = tab;
    UIPopupBase::ShowPopup();
}

void UIBuffStorePopup::RefrashSetup() {
    prepare();
    Setup();
}

void UIBuffStorePopup::OnClickTabButton(int tab) {
    playSelectSound();
    SetupTab(tab);
}

void UIBuffStorePopup::SetupTab(int tab) {
    // Anything but 1 becomes the first tab, which keeps the index valid for the arrays of two.
    m_iCurTabIndex = tab == 1 ? 1 : 0;
    markTab(m_iCurTabIndex);
    for (int i : {0, 1}) panels_[i]->show(i == m_iCurTabIndex);
    SetupPanel();
}

void UIBuffStorePopup::SetupPanel() {
    // Part of both text keys: the second tab reads "name_magicrunaway" and "explain_magicrunaway".
    const std::string subject = m_iCurTabIndex == 1 ? "magicrunaway" : "automata";
    m_TitleText->setKey("name_" + subject);
    m_TitleText->colourBelow = m_TitleGradient[m_iCurTabIndex];
    m_SubTitleText->setText(explanationOf("explain_" + subject));
    SetupGoods();

    if (m_iCurTabIndex == 0) {
        const auto rows = automata();
        // Stops at the shorter list. With five cards and four rows, the fifth card is left as it
        // is.
        for (size_t i = 0; i < m_AutomataBuffStoreProductCards.size() && i < rows.size(); i++)
            m_AutomataBuffStoreProductCards[i]->SetupData(*rows[i]);
        return;
    }
    const auto type = &BuffStoreProductData::buff_store_product_type;
    // The rows' order in the table counts, since ofRunaway gives each of the first four its own
    // part by position.
    m_PurchaseBuffStoreMagicRunawayProductCard->SetupPurchaseData(::all(products(), type, BSPT_MAGIC_RUNAWAY_NONLIMIT));
    // If there are several rows, the last one is used; without any, the card isn't touched.
    if (const auto rows = ::all(products(), type, BSPT_REINFOCE_MAGIC_RUNAWAY); !rows.empty())
        m_ReinforceBuffStoreMagicRunawayProductCard->SetupReinforceData(*rows.back());
}

/// The currency counters follow the saved game by themselves.
void UIBuffStorePopup::SetupGoods() { stones_->Setup(game().DataManager()->GetItemData(itemId::transcendentalStone)); }

void UIBuffStorePopup::MustClickAutomataCardPurchaseRuby(int card) {
    // Offer 0 is the ruby one in BuffOffer::of. A card number out of range does nothing.
    if (card >= 0 && card < int(m_AutomataBuffStoreProductCards.size()))
        m_AutomataBuffStoreProductCards[size_t(card)]->OnClickPurchaseButton(0);
}
