#include "battle/hud/ui_number_effect.h"

#include "engine/base/curve.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UINumberEffect);

namespace {

/// How each kind of blow is written. The colour says whose blow it was; it runs into `below` towards the foot.
struct Look {
    float size, pop;  ///< letters, and how far they overshoot
    Colour top, below, outline;
};
const Colour white, ink = Colour::hex("2A1538");
const Look looks[] = {
    // in the order of eDamageType
    {58, 1.5f, white, Colour::hex("FFE9C8"), ink},
    {58, 1.5f, white, Colour::hex("C8F4FF"), ink},
    {52, 1.4f, white, Colour::hex("E2FFE8"), ink},
    {84, 1.6f, Colour::hex("FFE98E"), Colour::hex("FF9A2E"), Colour::hex("6B1430")},
    {44, 1.2f, white, Colour::hex("C8CFE8"), ink},
};

constexpr float popTime = 0.16f, riseTime = 1, acceleration = 200;
constexpr float badgeHeight = 44, columnWidth = 240, columnHeight = 260, liftSpeed = 1400, edgeMargin = 24;
/// Numbers have faded out at this height, where the menus and a fight's quest cards begin.
constexpr float ceiling = 310, ceilingFade = 50;

}  // namespace

void UINumberEffect::parts(Binder& b) {
    b("Text", m_NumberText);
    b("CriticalImage", m_CriticalImage);
}

void UINumberEffect::ShowEffect(const std::string& text, eDamageType type, Colour colour, Vec2 at) {
    const Look& look = looks[int(type)];
    m_NumberText->setSize(look.size);
    m_NumberText->colour = mix(colour, white, 0.7f) * look.top;
    m_NumberText->colourBelow = mix(colour, white, 0.3f) * look.below;
    m_NumberText->outline = look.outline;
    m_NumberText->outlineWidth = look.size * 0.2f;
    m_CriticalImage->show(type == eDamageType::eCritical);
    pop_ = look.pop;
    lineHeight_ = look.size + (type == eDamageType::eCritical ? badgeHeight : 0);
    ShowEffect(text, at);
}

void UINumberEffect::ShowEffect(const std::string& text, Vec2 at) {
    node().show();
    m_NumberText->setText(text);
    from_ = at;
    age_ = pushed_ = lifted_ = 0;
    onFrame();
}

void UINumberEffect::makeRoomFor(const UINumberEffect& newer) {
    const float wide = (m_NumberText->textSize().x + newer.m_NumberText->textSize().x) / 2;
    if (std::abs(newer.from_.x - from_.x) >= std::max(columnWidth, wide)) return;
    pushed_ += newer.lineHeight_;
    if (age_ < popTime) lifted_ = pushed_;  // hits of one moment would cover each other while they glide apart
}

void UINumberEffect::SetMoveInfo(float speed, Vec2 offset) {
    m_fMoveSpeed = speed;
    m_EffectOffset = offset;
}

void UINumberEffect::EffectComplate() {
    HideEffect();
    m_OnComplete(*this);
}

void UINumberEffect::ReleaseEffect() {
    if (!CanUse()) EffectComplate();
}

void UINumberEffect::onFrame() {
    const float pop = clamp01(age_ / popTime), t = (age_ - popTime) / riseTime;
    // Large at once, a little too small, then itself.
    node().setScale(scale_ * (pop < 0.6f ? mix(pop_, 0.9f, soft(pop / 0.6f)) : mix(0.9f, 1.f, (pop - 0.6f) / 0.4f)));
    const float risen = t <= 0 ? 0 : (m_fMoveSpeed + acceleration * (1 + t / 2)) * t, way = m_EffectOffset.length();
    lifted_ = std::min(pushed_, lifted_ + liftSpeed * float(frameTime().step()));
    const Vec2 at = from_ + m_EffectOffset * (risen < way ? risen / way : 1) + Vec2{0, lifted_};
    // The shield stone and the largest foes stand at the edge of the view, and Korean and Japanese numbers are long.
    const float width = m_NumberText->textSize().x * node().scale().x;
    const float reach = std::max(0.f, (node().parent()->size().x - width) / 2 - edgeMargin);
    node().setPosition({std::clamp(at.x, -reach, reach), at.y});
    node().opacity =
        (1 - clamp01(t)) * clamp01(2 * (1 - lifted_ / columnHeight)) * clamp01((ceiling - at.y) / ceilingFade);
    if (t >= 1) return EffectComplate();
    age_ += frameTime().step();
}
