/*
 * Shows a line of speech in one of three looks, sized to its text, and hides it when its time is
 * up. A new line replaces the old one and its remaining time.
 */
#include "battle/hud/ui_speechbubble.h"

#include "battle/units/character.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UISpeechbubble);

void UISpeechbubble::parts(Binder& b) {
    b("BubbleImage", m_BubbleImage);
    b("ArrowImage", m_ArrowImage);
    b("BubbleImage/Text", text_);
    b("", pops_);
}

void UISpeechbubble::say(const std::string& text, Speech look, Vec2 at, float seconds) {
    // In the order of Speech, whose value is the index.
    static const char* const sprites[] = {"ui/speech", "ui/speech-dark", "ui/speech-special"};
    const std::string sprite = sprites[int(look)];
    m_BubbleImage->setSprite(sprite);
    m_ArrowImage->setSprite(sprite + "-tail");
    text_->colour = Colour::hex(look == Speech::White ? "2A1538" : "FFFFFF");
    text_->setText(text);
    // Measured after the text is set, or the bubble would fit the previous line.
    node().setSize(text_->textSize() + Vec2{64, 40});
    node().setPosition(at + Vec2{0, 30});
    left_ = seconds;
    pops_->play();
}

void UISpeechbubble::onFrame() {
    // Counts in battle time, not in frame time.
    left_ -= battleTime().step();
    if (left_ <= 0) node().hide();
}
