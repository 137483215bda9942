/*
 * Follows the trade pass through the manager's events and switches between two views: the
 * countdown to the next stop, and the totals of the trip. `Init` must run once to subscribe; after
 * that the events choose the view, and the buttons merely ask the manager for a change. Both views
 * go through `showView`, which keeps panels and buttons in step.
 */
#include "world/trade/ui_occupation_map_popup_trade_manage.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_stats_info.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopup_TradeManage);

static TradeManager& trade() { return *game().TownManager()->TradeManager(); }
static const UserTradeData& saved() { return game().UserManager()->m_UserTradeData; }

void UIOccupationMapPopup_TradeManage::parts(Binder& b) {
    b.each("ButtonPanel", buttons_);
    b("StatePanel", state_);
    b("StatePanel/TimeText", time_);
    b("ResultPanel", result_);
}

void UIOccupationMapPopup_TradeManage::Init() {
    for (int i = 0; auto& button : buttons_) button->clicked.add(this, [this, idx = i++] { OnClickActionButton(idx); });
    trade().OnActiveTradeManage.add(this, [this] { ShowState(); });
    // Pausing and resuming raise the same event, so the saved flag tells which it was. It has to
    // be changed before the event is raised.
    trade().OnPauseTradeManage.add(this, [this] { saved().isPauseTradeManage ? ShowResult() : ShowState(); });
    trade().OnStopTradeManage.add(this, [this] { ShowResult(); });
    trade().OnInActiveTradeManage.add(this, [this] { ShowResult(); });
}

void UIOccupationMapPopup_TradeManage::showView(bool result) {
    // The panel shows itself, so a pass event brings it back after the player has closed it.
    node().show();
    result_->show(result);
    state_->show(!result);
    buttons_[pause]->node().show(!result);
    buttons_[resume]->node().show(result);
    // After the pass has ended the result stays on view, but there is nothing left to resume.
    showState(buttons_[resume]->node(), possibleIf(saved().purchasedTradeManage));
}

void UIOccupationMapPopup_TradeManage::ShowState() { showView(false); }

void UIOccupationMapPopup_TradeManage::ShowResult() {
    showView(true);
    const CaravanManager& caravan = *game().TownManager()->CaravanManager();
    const std::pair<const char*, std::string> totals[] = {
        {"총 이동 거리", UtilsClass::ConvertFloatToTime(caravan.TotalMoveTimeAtTradeManage(), 3)},
        {"총 거래 도시", std::to_string(caravan.TotalTradeCountAtTradeManage())},
        {"총 해방지 코인", UtilsClass::DoubleToString(std::trunc(trade().TotalTradeRevenueAtTradeManage()))},
    };
    fill<UIStatsInfo>(*result_, totals,
                      [](UIStatsInfo& row, auto& total) { row.Setup(ownText(total.first), total.second); });
}

void UIOccupationMapPopup_TradeManage::onFrame() {
    if (!state_->isShown()) return;
    // The saved value is the part of the period already used up: with a period of 10800 seconds
    // and 3600 saved, 7200 are shown.
    const float left = trade().StopTimeLength() - saved().remainStopTradeManageTime;
    time_->setText(ownText("식량보급\n") + UtilsClass::ConvertFloatToTime(left, 3));
}

void UIOccupationMapPopup_TradeManage::OnClickActionButton(int idx) {
    // Closing is handled before the question for a pass, so the panel can be dismissed after the
    // pass has ended.
    if (idx == close) node().hide();
    else if (!saved().purchasedTradeManage) refuse("name_pass_is_over");
    else if (idx == pause || idx == resume) trade().SetPauseTradeManage(idx == pause);
}
