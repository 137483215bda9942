/*
 * Builds one card per entry of a fixed table of passes, sells a pass for rubies, and switches the
 * held one between running and paused. Whether a pass is held or paused is read from the saved
 * trade data, and no copy is kept here. A click changes the trade manager, whose four pass events
 * call `Setup`, which shows the locks and the pause mark anew.
 */
#include "world/trade/trade_pass_offer.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "items/purchase/purchase.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/fill.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(TradePassOffer);

namespace {

struct Pass {
    int days;
    double ruby;
    const char *name, *picture;
    Cost cost() const { return Cost::goods(EGOODS_TYPE::GT_RUBY, ruby); }
};
constexpr Pass passes[] = {
    {1, 100, "name_pass_1_day", "icon/wagon-1"},
    {3, 250, "name_pass_3_days", "icon/wagon-3"},
    {10, 700, "name_pass_10_days", "icon/wagon-5"},
};

TradeManager& trade() { return *game().TownManager()->TradeManager(); }
const UserTradeData& saved() { return game().UserManager()->m_UserTradeData; }

}  // namespace

void TradePassOffer::parts(Binder& b) {
    b("ButtonPanel", cards_);
    b("BottomPanel", bottom_);
    b("BottomPanel/TimePanel/Value", timeLeft_);
    b.each("BottomPanel/PausePanel", pauseButtons_);
}

void TradePassOffer::onCreated() {
    fill(*cards_, passes, [this](Node& card, const Pass& pass) {
        // The subtraction needs `pass` to refer to an element of `passes` itself, not to a copy.
        // The second entry gives 1, so its card is named Pass1 and its clicks buy `passes[1]`.
        const int idx = int(&pass - passes);
        card.name = "Pass" + std::to_string(idx);
        card.find("Name")->get<Text>()->setKey(pass.name);
        card.find("Picture")->get<Image>()->setSprite(pass.picture);
        card.first<CostView>()->Show(pass.cost());
        for (Button* button : {card.get<Button>(), card.find("PricePanel")->get<Button>()})
            button->clicked.add(this, [this, idx] { OnClickAmountButton(idx); });
        card.find("LockPanel")->get<Button>()->clicked.add(this, [this] { OnClickAmountLockButton(); });
    });
    for (int i = 0; auto& button : pauseButtons_)
        button->clicked.add(this, [this, idx = i++] { OnClickPauseButton(idx); });
    for (auto* change : {&trade().OnActiveTradeManage, &trade().OnInActiveTradeManage, &trade().OnPauseTradeManage,
                         &trade().OnStopTradeManage})
        change->add(this, [this] { Setup(); });
}

void TradePassOffer::Setup() {
    const bool held = saved().purchasedTradeManage, paused = saved().isPauseTradeManage;
    bottom_->show(held);
    for (Node* card : cards_->children()) card->find("LockPanel")->show(held);
    pauseButtons_[0]->node().find("SelesctedPanel")->show(!paused);
    pauseButtons_[1]->node().find("SelesctedPanel")->show(paused);
}

void TradePassOffer::onFrame() {
    if (saved().purchasedTradeManage)
        timeLeft_->setText(UtilsClass::ConvertFloatToTime(saved().remainTradeManageTime, 4));
}

void TradePassOffer::OnClickAmountButton(int idx) {
    // This has to come before the payment: `PurchaseTradeManage` does nothing while a pass is
    // held, so the rubies would be spent for nothing.
    if (saved().purchasedTradeManage) return OnClickAmountLockButton();
    const Pass& pass = passes[idx];
    if (!Purchase{.cost = pass.cost(), .whenShort = ownText("루비가 부족합니다.")}.complete()) return;
    tell("무역관리 이용권을 구매하셨습니다.");
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false);
    // Days become seconds of play, so the pass of 3 days hands over 259200. `Setup` isn't called
    // here, because the manager's event brings it.
    trade().PurchaseTradeManage(float(pass.days * 86400));
}

void TradePassOffer::OnClickAmountLockButton() { refuse("이미 무역관리를 구매 하였습니다."); }

void TradePassOffer::OnClickPauseButton(int idx) { trade().SetPauseTradeManage(idx == 1); }
