/*
 * Writes a draw box's name and level and fills its bar with the EXP gained within that level.
 */
#include "stores/draws/box_level_gauge.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(BoxLevelGauge);

void BoxLevelGauge::parts(Binder& b) {
    b("NameText", name_);
    b("Gauge/Fill", fill_);
    b("Gauge/Text", amount_);
}

void BoxLevelGauge::settings(Settings& s) { s("two-digits", twoDigits_); }

void BoxLevelGauge::Show(const BoxItemData& box, int level, double exp) {
    const auto* row = game().DataManager()->GetBoxLevelPerData(box.box_type, level);
    // A missing level row counts as the highest level too, so the row can be read after the early
    // return.
    const bool isHighest = !row || level >= box.max_level;
    name_->setText(filledIn("<color=#B3C0EB>{0}</color> Lv.{1}",
                            {nameOf(box.textcode_name), isHighest ? "MAX" : std::to_string(level)}));
    // Drawn as full first; a box that can still rise overwrites both values below.
    amount_->setText("MAX");
    fill_->amount = 1;
    if (isHighest) return;
    // Counts from the start of the level: with 130 EXP in a level from 100 to 150, the text is
    // 30/50 and the bar 0.6.
    const double done = exp - row->level_exp_min, span = row->level_exp_max - row->level_exp_min;
    amount_->setText(twoDigits_ ? twoDigits(int(done)) + "/" + twoDigits(int(span))
                                : plainNumber(std::floor(done)) + "/" + plainNumber(span));
    // Only the bar is limited to its range; the text shows the plain difference.
    fill_->amount = float(std::clamp(done / span, 0., 1.));
}
