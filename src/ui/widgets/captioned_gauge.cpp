/*
 * Writes the texts of a bar and sets its filled share; the caption is set apart from them, by text
 * key.
 */
#include "ui/widgets/captioned_gauge.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(CaptionedGauge);

void CaptionedGauge::parts(Binder& b) {
    b("Heading/Caption", caption_);
    b("Value", value_);
    b("Bar/Fill", fill_);
    b("Bar/Start", start_);
}

// The caller works out `fill`, such as 0.25 for 30 of 120, and it is not clamped here. Leaving out
// `start` empties that text.
void CaptionedGauge::show(const std::string& value, double fill, const std::string& start) {
    value_->setText(value);
    fill_->amount = float(fill);
    start_->setText(start);
}

void CaptionedGauge::setCaption(const std::string& key) { caption_->setKey(key); }
