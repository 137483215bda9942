/*
 * Shows a sign for each running product of the buff store. The row listens to the buff manager's
 * productChanged and lets follow() decide whether that type gets a sign or loses it. Signs are
 * reused: a released one is hidden with a null product, which is how signOf() recognises it as
 * free. Once set up, a sign reads its remaining time from the manager by itself.
 */
#include "battle/hud/buffs/ui_buff_buff_store_product.h"

#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;
using enum EBUFF_STORE_PRODUCT_TYPE;

COMPONENT(UIBuff_BuffStoreProduct);
COMPONENT(BuffStoreSigns);

Colour colourOf(EBUFF_STORE_PRODUCT_TYPE type) {
    // The three magic runaway products share one colour; a type without a case gets a default-made
    // Colour.
    switch (type) {
        case BSPT_MAGIC_RUNAWAY_NONLIMIT:
        case BSPT_MAGIC_RUNAWAY_LIMIT:
        case BSPT_REINFOCE_MAGIC_RUNAWAY: return Colour::hex("D221D0");
        case BSPT_INCREASE_ATTACK_SPEED_2X: return Colour::hex("1068F1");
        case BSPT_INCREASE_DAMAGE_2X: return Colour::hex("F2444D");
        case BSPT_INCREASE_EARN_GOLD_AMOUNT_2X: return Colour::hex("FFD111");
        default: return {};
    }
}

// --- one sign ---

void UIBuff_BuffStoreProduct::parts(Binder& b) {
    UIBuff::parts(b);
    b("InfinityImage", infinity_);
}

void UIBuff_BuffStoreProduct::onCreated() {
    m_Button->clicked.add(this, [this] { OnClickBuffStoreProductCard(); });
}

void UIBuff_BuffStoreProduct::Setup(const BuffStoreProductData* product, const UserDetailBuffStoreProductData& record) {
    m_BuffStoreProductData = product;
    // A null product just marks the sign as free. Hiding the node is left to Release().
    if (!product) return;
    node().show();
    infinity_->show(record.bLimit);
    m_IconImage->setSprite(iconOf(product->icon_name));
    m_BackImage->colour = colourOf(product->buff_store_product_type);
    // Clears the label of the sign's former product. With bLimit set, onFrame() returns before
    // writing one, so the old time would otherwise stay beside the infinity mark.
    show(1, "");
    // No remaining time of zero or more equals -1, so the onFrame() below writes the label at once
    // instead of taking it for unchanged.
    shownSeconds_ = -1;
    onFrame();
}

void UIBuff_BuffStoreProduct::Release() {
    m_BuffStoreProductData = nullptr;
    node().hide();
}

void UIBuff_BuffStoreProduct::onFrame() {
    if (!m_BuffStoreProductData) return;
    const auto* record = buffs().GetUserDetailBuffStoreProductData(m_BuffStoreProductData->buff_store_product_type);
    // The label is rebuilt once per whole second: 59.9 and 59.1 both count as 59, and 58.9 brings
    // the next text.
    if (!record || record->bLimit || int(record->remainTime) == shownSeconds_) return;
    shownSeconds_ = int(record->remainTime);
    show(1, UtilsClass::ConvertFloatToTime(record->remainTime, 1, true));
}

void UIBuff_BuffStoreProduct::OnClickBuffStoreProductCard() {
    if (!m_BuffStoreProductData) return;
    playSelectSound();
    // The ring's colour goes along, so the popup matches the sign.
    game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(m_BuffStoreProductData, m_BackImage->colour);
}

// --- the row ---

void BuffStoreSigns::onCreated() {
    buffs().productChanged.add(this, [this](EBUFF_STORE_PRODUCT_TYPE type) { follow(type); });
}

void BuffStoreSigns::follow(EBUFF_STORE_PRODUCT_TYPE type) {
    const auto* product = game().DataManager()->GetBuffStoreProductDataToType(type);
    const auto* record = buffs().GetUserDetailBuffStoreProductData(type);
    // A paused product loses its sign and gets one again when a later change finds it running.
    // BSPT_REINFOCE_MAGIC_RUNAWAY gets none in any state.
    if (product && record && !record->isPause && type != BSPT_REINFOCE_MAGIC_RUNAWAY)
        SetBuffStoreProduct(*product, *record);
    else ReleaseBuffStoreProduct(type);
}

UIBuff_BuffStoreProduct* BuffStoreSigns::signOf(EBUFF_STORE_PRODUCT_TYPE type) const {
    for (auto* sign : node().all<UIBuff_BuffStoreProduct>()) {
        // A free sign counts as BSPT_NONE, so one comparison serves both kinds of search.
        const BuffStoreProductData* shown = sign->CurrentBuffStoreProductData();
        if ((shown ? shown->buff_store_product_type : BSPT_NONE) == type) return sign;
    }
    return nullptr;
}

void BuffStoreSigns::SetBuffStoreProduct(const BuffStoreProductData& product,
                                         const UserDetailBuffStoreProductData& record) {
    // Looks for the type's own sign first, so a renewed product doesn't appear twice. Then comes a
    // free sign, and last a copy of the row's first child, which therefore has to exist and be a
    // sign. With two signs both taken, a third product adds a third sign, which stays in the row
    // for reuse.
    UIBuff_BuffStoreProduct* sign = signOf(product.buff_store_product_type);
    if (!sign) sign = signOf(BSPT_NONE);
    if (!sign) sign = copyOf(*node().children().front(), node())->get<UIBuff_BuffStoreProduct>();
    sign->Setup(&product, record);
}

void BuffStoreSigns::ReleaseBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type) {
    if (UIBuff_BuffStoreProduct* sign = signOf(type)) sign->Release();
}
