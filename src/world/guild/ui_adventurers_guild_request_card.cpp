/*
 * Draws one request on the guild board: its texts, progress, current ruby reward and either the
 * accept button or the completed panel. Setup fills all of it at once; afterwards onFrame keeps
 * just the reset countdown moving. The card holds a pointer to the request and not a copy, so the
 * request must outlive it.
 */
#include "world/guild/ui_adventurers_guild_request_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/ui_item_card.h"
#include "world/guild/guild.h"
#include "world/guild/ui_adventurers_guild_prograss_popup.h"

using namespace engine;
using std::to_string;

COMPONENT(UIAdventurersGuildRequestCard);

void UIAdventurersGuildRequestCard::parts(Binder& b) {
    b("Number", number_);
    b("Title", title_);
    b("Picture", picture_);
    b("UIItemCard", reward_);
    b("Explain", explanation_);
    b("PrograssGauge/Fill", fill_);
    b("PrograssGauge/GaugeText", progress_);
    b("AcceptBtn", accept_);
    b("CompletePanel", completed_);
    b("CompletePanel/ResetRemainTimeText", resetTime_);
}

// Needs an earlier Setup, as does RubyRewardAmount(): request_ is null until then.
bool UIAdventurersGuildRequestCard::bComplate() const { return guild::isFinished(*request_); }

double UIAdventurersGuildRequestCard::RubyRewardAmount() const {
    const double share = guild::progressOf(*request_) / request_->reward_target_count;
    // With a default of 10, a maximum of 50 and progress 5 of 20, the share is 0.25 and the reward
    // 20. The target must not be zero.
    return std::lerp(request_->default_reward_amount, request_->max_reward_amount, share);
}

void UIAdventurersGuildRequestCard::Setup(const AdventurersGuildData& request, int number) {
    // First, because the reward and the completed state below are worked out from request_.
    request_ = &request;
    // Fractions are cut off, so progress of 7.9 shows as 7 and a request does not look complete
    // too early.
    const int done = int(guild::progressOf(request)), target = int(request.reward_target_count);
    number_->setText(to_string(number));
    title_->setKey(request.textcode_name);
    picture_->setSprite(UIAdventurersGuildPrograssPopup::kindOf(request).picture);
    explanation_->setText(explanationOf(request.textcode_explain));
    // Rounded down, so the card does not promise more rubies than the progress has earned: 17.5
    // shows as 17.
    reward_->Setup(goodsPrize(EGOODS_TYPE::GT_RUBY, std::floor(RubyRewardAmount())));
    fill_->amount = done >= 1 ? float(done) / float(target) : 0;
    progress_->setText(to_string(done) + "/" + to_string(target));
    accept_->node().show(!bComplate());
    completed_->show(bComplate());
}

void UIAdventurersGuildRequestCard::onFrame() {
    if (!completed_->isShown()) return;
    const int64_t left =
        game().TimeManager()->GetRemainTime(game().UserManager()->m_UserMiniGameData.resetAdventurersGuildTimestamp);
    // Clamped at zero, so a reset time that has just passed does not show a negative countdown.
    resetTime_->setText(ownText("RESET\n{0}", {UtilsClass::ConvertFloatToTime(std::max(0.f, float(left)), 3)}));
}
