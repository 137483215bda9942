/*
 * Fills the header from a Friendship, either with the saved state (show) or with the state that a
 * planned total of points would give (preview). Both look up the rating band first and leave the
 * header unchanged when there is none, then share showLevel for the name and marks and showPoints
 * for the gauge.
 */
#include "favorability/affection_header.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "favorability/friendship.h"
#include "favorability/ui_favorability_popup.h"
#include "items/purchase/cost.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(AffectionHeader);

void AffectionHeader::parts(Binder& b) {
    b("Level/Text", levelText_);
    b("Level/LightImage", light_);
    b("Level/UIRedDot", redDot_);
    b("NameText", nameText_);
    b("Gauge/Fill", gauge_);
    b("Gauge/Text", gaugeText_);
    b("Gauge/Start", startText_);
}

void AffectionHeader::onCreated() {
    node().get<Button>()->clicked.add(this, [this] { node().above<FavorabilityPanel>()->OnClickInfoButton(); });
}

void AffectionHeader::show(const Friendship& friendship) {
    const FavorabilityRatingData* band = friendship.rating();
    if (!band) return;
    showLevel(friendship, band->level);
    showPoints(band->level, friendship.record.point);
    // In the last band the numbers that showPoints has just written are replaced, so this must
    // come after it.
    if (band->level < band->max_level) return;
    gauge_->amount = 1;
    gaugeText_->setText("MAX");
    startText_->setText("");
}

void AffectionHeader::preview(const Friendship& friendship, float points) {
    const int level = friendship.levelAt(points);
    if (!Friendship::ratingOf(level)) return;
    showLevel(friendship, level);
    showPoints(level, points);
}

// The level must have a rating row, since the result is dereferenced unchecked; both callers test
// this first. The same holds for showPoints.
void AffectionHeader::showLevel(const Friendship& friendship, int level) {
    const FavorabilityRatingData& band = *Friendship::ratingOf(level);
    levelText_->setText(std::to_string(level));
    nameText_->setText(nameOf(band.textcode_name));
    // The marks light up when the saved points have reached the end of the band and its required
    // item is affordable. They use the saved total even during a preview, so planned gifts alone
    // do not light them.
    const bool lit = level < band.max_level && friendship.record.point >= band.favorability_end &&
                     Cost::item(band.required_item_id, band.required_item_amount).isAffordable();
    light_->show(lit);
    redDot_->show(lit);
}

void AffectionHeader::showPoints(int level, float points) {
    const FavorabilityRatingData& band = *Friendship::ratingOf(level);
    // In a band from 100 to 300, 150 points fill (150 - 100) / 200 = 0.25 of the gauge. The clamp
    // keeps totals outside the band from over- or underfilling it.
    gauge_->amount =
        std::clamp((points - band.favorability_start) / (band.favorability_end - band.favorability_start), 0.f, 1.f);
    gaugeText_->setText(plainNumber(points) + "/" + plainNumber(band.favorability_end));
    startText_->setText(plainNumber(band.favorability_start));
}
