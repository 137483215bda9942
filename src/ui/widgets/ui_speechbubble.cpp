/*
 * Sizes a bubble to its text, places it by its bottom centre and hides it when its time is up. The
 * showing methods share showWhole, which measures, and the two that take a position also share
 * standAt. A look sets sprites, text colour, scale and tail together. Release ends a showing and
 * resets the timer flag and the close callbacks for the next one.
 */
#include "ui/widgets/ui_speechbubble.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/ui_caption_text_ctrl.h"

using namespace engine;

COMPONENT(UISpeechbubble);

static constexpr Vec2 m_paddings{10, 10};
static constexpr float m_fMinSizeX = 64, tailRoom = 65;

void UISpeechbubble::parts(Binder& b) {
    b("BubbleImage", m_BubbleImage);
    b("ArrowImage", m_ArrowImage);
    b("UICaptionTextCtrl", m_UICaptionTextCtrl);
    // The same node a second time: the caption control shows and types the text, while text_
    // serves for measuring, colour and alignment.
    b("UICaptionTextCtrl", text_);
}

void UISpeechbubble::settings(Settings& s) { s("fixed-tail", m_bFixedPosition); }

/// The text is measured: a letter count times the font size would make a Latin line's bubble twice too wide.
void UISpeechbubble::showWhole(const std::string& text, float leastWidth) {
    node().show();
    m_UICaptionTextCtrl->ShowCaptionNoAnim(text);
    const Vec2 words = text_->textSize();
    // Words of 40 by 30 with a least width of 64 make a box of 74 by 40. The font size is the
    // least height, so an empty text still gets a full line.
    node().setSize(Vec2{std::max(words.x, leastWidth), std::max(words.y, text_->size())} + m_paddings);
}

// The pivot goes to the bottom centre because the callers' coordinates mean that point. A
// bodyScale of -1 mirrors the body image left to right.
void UISpeechbubble::standAt(Vec2 at, float bodyScale) {
    SetPivot({0.5f, 0});
    node().setPosition(at);
    SetBackImageScale({bodyScale, 1});
}

void UISpeechbubble::ShowSpeechBubble_Top(const std::string& text, float x, float y, Callback typed) {
    showWhole(text, m_fMinSizeX);
    standAt({x, y}, 1);
    // Typing starts after showWhole has measured the complete text, so the box has its final size
    // from the first letter.
    m_UICaptionTextCtrl->ShowCatpion(text, std::move(typed));
}

void UISpeechbubble::ShowSpeechBubble_Top_NoAnim(const std::string& text, float x, float y, float duration,
                                                 Callback closed) {
    showWhole(text, m_fMinSizeX);
    standAt({x, y}, -1);
    SetAutoInActive(duration);
    // Drops the callbacks of an earlier showing, which would otherwise be called when this one
    // closes.
    m_OnCloseFunc.clear();
    SetCloseFunc(std::move(closed));
}

void UISpeechbubble::SetSpeech(const std::string& text) { showWhole(text, 0); }

void UISpeechbubble::say(const std::string& text, Speech look, Vec2 at, float seconds) {
    node().show();
    setLook(look);
    // setLook has to come first, as it sets the scale used here: the special look at 1.25 lifts
    // the body 57.5 above the tip, the others 46.
    ShowSpeechBubble_Top_NoAnim(text, at.x, at.y + bodyAboveTip * node().scale().y, seconds);
}

void UISpeechbubble::Release() {
    m_UICaptionTextCtrl->ReleaseCaption();
    m_bAutoInActive = m_bMangedOther = false;
    m_OnCloseFunc.clear();
    if (!m_bFixedPosition) SetArrowPositionCenter();
    node().hide();
}

void UISpeechbubble::onFrame() {
    // Runs down even while auto-hide is off, so switching it on with SetAutoActive alone uses
    // whatever time is left.
    secondsLeft_ -= frameTime().step();
    if (!m_bAutoInActive || secondsLeft_ >= 0) return;
    // Called before Release, which clears the callbacks.
    m_OnCloseFunc();
    Release();
}

void UISpeechbubble::setLook(Speech look) {
    // In the order of Speech, whose value is the index; a new look needs its entry at the same
    // place.
    static const char* const sprites[] = {"ui/speech", "ui/speech-dark", "ui/speech-special"};
    const std::string sprite = sprites[int(look)];
    m_BubbleImage->setSprite(sprite);
    m_ArrowImage->setSprite(sprite + "-tail");
    text_->colour = Colour::hex(look == Speech::White ? "2A1538" : "FFFFFF");
    node().setScale(look == Speech::Special ? 1.25f : 1);
    // Centres the tail as well, so a left or right tail must be chosen after the look.
    placeTail(0, look == Speech::Special ? 9 : 2);
}

void UISpeechbubble::placeTail(float side, float height) {
    const Rect body = node().rect();
    // A body 165 wide leaves 100 beside the tail's room, so a side of 1 puts the tail 50 right of
    // the centre. A body narrower than tailRoom keeps it in the middle.
    m_ArrowImage->node().setPosition({body.center().x + side * std::max(0.f, body.w - tailRoom) / 2, body.y + height});
}

void UISpeechbubble::SetCaptionTextAnchor(Align align) { text_->setAlign(align); }
void UISpeechbubble::SetCaptionDelay(float secondsALetter) { m_UICaptionTextCtrl->SetCaptionDelay(secondsALetter); }
void UISpeechbubble::SetCaptionEndFunc(Callback typed) { m_UICaptionTextCtrl->addEndCallback(std::move(typed)); }

void UISpeechbubble::SetCloseFunc(Callback closed) {
    if (closed) m_OnCloseFunc.add(std::move(closed));
}

void UISpeechbubble::SetAutoInActive(float duration) {
    if (duration <= 0) return;
    m_bAutoInActive = true;
    secondsLeft_ = duration;
}

void UISpeechbubble::SetPivot(Vec2 pivot) {
    Anchors box = node().anchors();
    box.pivot = pivot;
    node().setAnchors(box);
}

void UISpeechbubble::SetAnchors(Vec2 min, Vec2 max) {
    Anchors box = node().anchors();
    box.min = min;
    box.max = max;
    node().setAnchors(box);
}

void UISpeechbubble::SetBackImageScale(Vec2 scale) { m_BubbleImage->node().setScale(scale); }

void UISpeechbubble::keepOnScreen(Vec2 margin) {
    const Vec2 at = node().position(), size = node().size() * node().scale();
    // How far the bottom centre may go from the parent's middle: a parent 1000 wide, a margin of
    // 20 and a bubble of 200 leave 380 to each side.
    const Vec2 room = node().parent()->size() / 2 - margin - Vec2{size.x / 2, size.y};
    // A bubble wider than its room gets 0 and stands in the middle; a negative reach would also
    // break clamp, whose low bound must not exceed the high one.
    const float reach = std::max(0.f, room.x);
    node().setPosition({std::clamp(at.x, -reach, reach), std::min(at.y, room.y)});
    // Compares the position before the move: with a reach of 380 and a width of 200 the tail turns
    // beyond 430, so a bubble moved from 400 keeps its tail.
    if (std::abs(at.x) > reach + size.x / 4) placeTail(at.x < 0 ? -1 : 1);
}
