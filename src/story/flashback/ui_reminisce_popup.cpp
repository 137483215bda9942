/*
 * Drives the layer over a flashback: the title, the fade for cuts, the speech bubbles and the
 * dialogue box. Both ways of showing a bubble take one from takeBubble(), put it at a world point
 * turned into panel coordinates and then keep it inside the margin. A hidden bubble counts as
 * free, so being shown is what marks one as in use. The skip button goes straight to the reminisce
 * manager.
 */
#include "story/flashback/ui_reminisce_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "engine/world/camera.h"
#include "quests/quest_manager.h"
#include "story/flashback/reminisce_manager.h"
#include "story/ui_narration_popup.h"
#include "ui/widgets/fade.h"

using namespace engine;

COMPONENT(UIReminiscePopup);

static constexpr float m_fFadeOutLength = 1, m_fFadeOutDelayLength = 0.4f, m_fFadeInLength = 1.5f;
// A line of 20 letters takes about 1.5 seconds to type.
static constexpr float secondsALetter = 0.075f;
static constexpr Vec2 bubbleMargin{70, 150};  // below the title

void UIReminiscePopup::parts(Binder& b) {
    b("BlurImage", m_BlurImage);
    b("Speechbubbles", m_SpeechbubblePanelTR);
    b("TitlePanel/Text", m_TitleText);
    b("FadeInOutImage", m_FadeInOutImage);
    b("SkipButton", m_SkipBtn);
    b("UINarrationPopup", m_UINarrationPopup);
}

void UIReminiscePopup::onCreated() {
    m_SkipBtn->clicked.add(this, [] { game().ReminisceManager()->HandleComplete(); });
}

void UIReminiscePopup::Setup(const std::string& key) {
    const MainQuestData* quest = game().QuestManager()->GetMainQuestData(key);
    // A key without quest data leaves the title empty.
    m_TitleText->setText(quest ? nameOf(quest->textcode_name) : "");
    SetActiveBlurImage(key == "secret memories");
}

void UIReminiscePopup::SetActiveSkipButton(bool on) { m_SkipBtn->node().show(on); }

void UIReminiscePopup::FadeInOut(Colour colour, float delay, Callback covered, Callback done) {
    // The running fade stops first; hiding the image then clears whatever it had left half
    // covered.
    fading_.stop();
    m_FadeInOutImage->node().hide();
    // With a delay of 0.5, the rise ends at 1.5 seconds, covered runs at 1.9 while the screen is
    // still hidden, and done runs at 3.4.
    fading_ = Fade{.colour = colour,
                   .delay = delay,
                   .rise = m_fFadeOutLength,
                   .hold = m_fFadeOutDelayLength,
                   .fall = m_fFadeInLength,
                   .atEnd = std::move(done),
                   .afterHold = std::move(covered)}
                  .play(*this, *m_FadeInOutImage);
}

// --- bubbles ---

Vec2 UIReminiscePopup::GetSpawnWorldPostionToViewPort(Vec2 world) const {
    // The viewport runs from 0 to 1 and the panel counts from its middle: 0.75 across on a panel
    // 1000 wide gives x = 250.
    return (Camera::main()->toViewport(world) - Vec2{0.5f, 0.5f}) * node().size();
}

UISpeechbubble& UIReminiscePopup::takeBubble() {
    const auto& bubbles = m_SpeechbubblePanelTR->children();
    const auto hidden = std::ranges::find(bubbles, false, &Node::isShown);
    // The first child is the pattern for copies, even while it is in use, so the panel must hold
    // at least one bubble from the start.
    Node& bubble = hidden != bubbles.end() ? **hidden : *copyOf(*bubbles.front(), *m_SpeechbubblePanelTR);
    bubble.toFront();
    bubble.show();
    return *bubble.get<UISpeechbubble>();
}

UISpeechbubble& UIReminiscePopup::ShowSpeechBubble_Top(const std::string& text, Vec2 world, Speech look,
                                                       Callback typed) {
    UISpeechbubble& bubble = takeBubble();
    const Vec2 at = GetSpawnWorldPostionToViewPort(world);
    bubble.SetCaptionDelay(secondsALetter);
    bubble.ShowSpeechBubble_Top(text, at.x, at.y, std::move(typed));
    bubble.setLook(look);

    // The place must be final before the sort below reads it.
    bubble.keepOnScreen(bubbleMargin);

    // Lower bubbles are drawn over higher ones.
    std::vector<Node*> highestFirst = m_SpeechbubblePanelTR->children();
    // Heights 100, 300 and 200 are brought forward as 300, 200, 100, so the lowest ends on top.
    // The sort is stable, and the new bubble was last, so it wins a tie.
    std::ranges::stable_sort(highestFirst, std::greater(), [](const Node* one) { return one->position().y; });
    for (Node* one : highestFirst) one->toFront();
    return bubble;
}

void UIReminiscePopup::ShowSpeechBubble_Top_Special_Attack_NoAnim(const std::string& text, Vec2 world, float duration,
                                                                  Callback closed) {
    // No sort by height follows here, so this bubble stays in front until the next typed one
    // reorders them.
    UISpeechbubble& bubble = takeBubble();
    bubble.say(text, Speech::Special, GetSpawnWorldPostionToViewPort(world), duration);
    bubble.SetCloseFunc(std::move(closed));
    bubble.keepOnScreen(bubbleMargin);
}

void UIReminiscePopup::ReleaseSpeechBubbles() {
    for (UISpeechbubble* bubble : m_SpeechbubblePanelTR->all<UISpeechbubble>()) bubble->Release();
}

// --- the dialogue box ---

void UIReminiscePopup::ShowNarrationPopup(const Line& line, Callback next) {
    m_UINarrationPopup->m_bFixedSiblingIndex = true;
    m_UINarrationPopup->ShowPopup(line, std::move(next));
}

void UIReminiscePopup::ReleaseNarraition() {
    // Closing without an open line does nothing.
    if (m_UINarrationPopup->isOpen()) m_UINarrationPopup->ClosePopup();
}
