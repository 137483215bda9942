/*
 * Feeds a value counter with one currency: its icon from the data tables, its amount from the
 * saved game and its wording. Setup refreshes icon and figure, and runs each time the component is
 * enabled.
 */
#include "ui/widgets/ui_goods.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UIGoods);
COMPONENT(UIGoods_Gold);
COMPONENT(UIGoods_Ruby);
COMPONENT(UIGoods_Coin);

void UIGoods::settings(Settings& s) { s("goods", m_GoodsType); }

void UIGoods::Setup() {
    SetupIconImage();
    SetupValue();
}

void UIGoods::SetupIconImage() {
    const auto* tables = game().DataManager();
    if (const GoodsItemData* row = tables ? tables->GetGoodsItemDataToGoodsType(m_GoodsType) : nullptr)
        m_iconImage->setSprite(iconOf(row->icon_name));
}

void UIGoods::UpdateGoods(EGOODS_TYPE good_type) {
    if (m_GoodsType == good_type) Setup();
}

void UIGoods::SetupGoods(EGOODS_TYPE goods_type) {
    // Nothing is refreshed for the currency already shown; UpdateGoods is the call for a changed
    // amount.
    if (m_GoodsType == goods_type) return;
    m_GoodsType = goods_type;
    Setup();
}

void UIGoods::SetMaxValue(double maxValue) {
    dCurMaxValue = maxValue;
    SetupValue();
}

double UIGoods::amount() const {
    auto* saved = game().UserManager();
    // Zero while there is no saved game to read.
    return saved ? saved->m_UserGoodsData.GetGoods(m_GoodsType) : 0;
}

std::string UIGoods::words(double amount) const {
    const std::string number = UtilsClass::DoubleToString(amount);
    // Caravan food with 30 held and a maximum of 50 gives both formatted numbers joined by a
    // slash.
    return m_GoodsType == EGOODS_TYPE::GT_CARAVAN_FOOD ? number + '/' + UtilsClass::DoubleToString(dCurMaxValue)
                                                       : number;
}
