/*
 * Turns a ControlState into a look: a dot, a dimmed control or a price in another colour.
 * showState applies a state at once through a ControlLook kept on the control, which remembers the
 * last state and the text colours it replaced. watchState adds a StateWatcher, which asks for the
 * state at intervals and hands the answer to showState.
 */
#include "ui/widgets/control_look.h"

#include "engine/scene/build.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/content_lock.h"

using namespace engine;

namespace {

Colour styleColour(const char* name) {
    Colour colour;
    Settings::read(name, colour);
    return colour;
}

/// Added to a control the first time it is given a state.
class ControlLook : public Component {
  public:
    void show(ControlState state) {
        const auto* lock = node().first<ContentLock>();
        // While an active lock is closed, the control shows neither dot nor dimming.
        if (lock && lock->isActive() && !lock->UnLockContent()) state = ControlState::Ready;
        if (state == state_) return;
        const bool wasDim = isDim();
        state_ = state;
        showDot(state == ControlState::Waiting);
        // Also runs between NotPossible and TooDear, as the price colour differs; between Ready
        // and Waiting only the dot changes.
        if (wasDim || isDim()) dim();
    }

  private:
    bool isDim() const { return state_ == ControlState::NotPossible || state_ == ControlState::TooDear; }

    void showDot(bool on) {
        Node* dot = node().find("UIRedDot");
        // Built at first need, so a control that never waits gets none.
        if (!dot && on) dot = buildFile("ui/WaitingDot", node());
        if (dot) dot->show(on);
    }

    void dim() {
        // The texts get their own colours back first; otherwise going from one dim state to
        // another would save dimmed colours as their own.
        for (auto& [text, colour] : ownColours_)
            if (text) text->colour = colour;
        ownColours_.clear();
        auto* button = node().get<Button>();
        const bool hasDimPicture = button && button->setDimmed(isDim());
        if (!hasDimPicture) node().opacity = isDim() ? 0.55f : 1;
        if (!isDim()) return;

        const std::vector<Text*> texts = node().all<Text>();
        const Text* price = state_ == ControlState::TooDear ? priceAmong(texts) : nullptr;
        for (Text* text : texts) {
            // Without a dimmed picture the opacity already fades the texts, so only the price is
            // recoloured.
            if (text != price && !hasDimPicture) continue;
            ownColours_.emplace_back(text, text->colour);
            text->colour = styleColour(text == price ? "short" : "dim");
        }
    }

    /// The text called "Price", else the last one that begins with a digit.
    static const Text* priceAmong(const std::vector<Text*>& texts) {
        const Text* price = nullptr;
        for (const Text* text : texts) {
            if (text->node().name == "Price") return text;
            // For "Lv 3", "20" and "500" this ends at "500". The cast is needed because isdigit is
            // undefined for a negative char, which a UTF-8 byte above 127 can be.
            if (std::isdigit(uint8_t(text->text()[0]))) price = text;
        }
        return price;
    }

    ControlState state_ = ControlState::Ready;
    std::vector<std::pair<Part<Text>, Colour>> ownColours_;
};

class StateWatcher : public Component {
  public:
    explicit StateWatcher(std::function<ControlState()> question) : question(std::move(question)) {}
    std::function<ControlState()> question;

    void askSoon() { untilNext_ = 0; }
    void onEnabled() override { askSoon(); }
    // Late in the frame, when the screen that has just opened has set itself up.
    void onLateFrame() override {
        untilNext_ -= frameTime().step();
        if (untilNext_ > 0) return;
        // Asks about five times a second.
        untilNext_ = 0.2f;
        showState(node(), question());
    }

  private:
    float untilNext_ = 0;
};

}  // namespace

void showState(Node& control, ControlState state) { control.need<ControlLook>().show(state); }

void watchState(Node& control, std::function<ControlState()> question) {
    auto* watcher = control.get<StateWatcher>();
    // One watcher per control: a second call swaps the question, so two cannot set rival states.
    if (!watcher) return void(control.add<StateWatcher>(std::move(question)));
    watcher->question = std::move(question);
    watcher->askSoon();
}
