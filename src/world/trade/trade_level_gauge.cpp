/*
 * Shows the trade level, the experience and the way to the next level on a gauge. It subscribes to
 * no event: each frame it compares the experience with the value last drawn and redraws only on a
 * difference.
 */
#include "core/game_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/shared/ui_total_help_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/numbers.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

using namespace engine;

/// The trade level and its experience (`world/trade/Level.xml`). It follows them by itself.
class TradeLevelGauge : public Component {
  public:
    void parts(Binder& b) override {
        b("Gauge", gauge_);
        b("Gauge/Heading/Caption", title_);
        b("InfoButton", help_);
    }

    void onCreated() override {
        help_->clicked.add(this, [] { game().SubPopupPanel()->m_UITotalHelpPopup->ShowTradeLevelInformationPanel(); });
    }
    // Needed for the first picture: `drawn_` starts at 0, so with no experience `onFrame` would
    // see no difference.
    void onEnabled() override { draw(); }
    void onFrame() override {
        // Comparing the experience is enough, since `AddTradeExp` changes the level only along
        // with it.
        if (trade().CurExperience() != drawn_) draw();
    }

  private:
    static const TradeManager& trade() { return *game().TownManager()->TradeManager(); }

    void draw() {
        drawn_ = trade().CurExperience();
        title_->setText(ownText("무역 레벨 Lv.{0}", {std::to_string(trade().level())}));
        // Rounded down, so that 99.9 of 100 does not already read as full.
        gauge_->show(numberText(std::floor(drawn_), Measure::Amount) + "/" +
                         numberText(trade().MaxExperience(), Measure::Amount),
                     trade().GetExperiencePercent());
    }

    Part<CaptionedGauge> gauge_;
    Part<Text> title_;
    Part<Button> help_;
    double drawn_ = 0;
};

COMPONENT(TradeLevelGauge);
