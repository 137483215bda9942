/*
 * Puts up a confirmation dialog on top of Notice, with an optional row of item cards. Text and
 * item messages both go through the three-argument ShowPopup, which hides the cards first, so a
 * plain message never shows the items of an earlier one. ShowItemPopup then shows and fills them
 * again. Both return this, so that buttons can be chained on.
 */
#include "ui/shared/ui_notice_popup.h"

#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "ui/feature_calls.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UINoticePopup);

void UINoticePopup::parts(Binder& b) {
    Notice::parts(b);
    b("InnerPanel/Desc/ItemList", m_ItemListTR);
}

UINoticePopup* UINoticePopup::ShowPopup(const std::string& _text, const std::string& _titleText,
                                        const std::vector<std::string>& _explainParam) {
    m_ItemListTR->hide();
    Notice::ShowPopup(_text, _titleText, _explainParam);
    return this;
}

UINoticePopup* UINoticePopup::ShowItemPopup(const std::vector<const ItemDataBase*>& _itemDatas,
                                            const std::string& _text, const std::string& _titleText,
                                            const std::vector<std::string>& _explainParam) {
    ShowPopup(_text, _titleText, _explainParam);
    // An empty vector leaves the list hidden, although fill still runs with it.
    m_ItemListTR->show(!_itemDatas.empty());
    fill<UIItemCard>(*m_ItemListTR, _itemDatas, [](UIItemCard& card, const ItemDataBase* item) { card.Setup(item); });
    return this;
}

void UINoticePopup::OpenBossBattleClosePopup() {
    // Cancelling sets the time scale to 1, whatever it was before the question.
    ShowPopup("explain_exit_battle")->ShowOKButton([] { BattleExits::get().leaveFight(); })->ShowCancelButton([] {
        frameTime().scale = 1;
    });
}
