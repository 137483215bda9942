/*
 * Holds one line of editable text and the typing focus, which a shared reference gives to at most
 * one field at a time. Typed and erased letters go through setText, which keeps the length limit
 * and raises `changed`. Losing the focus clears the shared reference before look runs, because
 * look asks focused whether to draw the caret.
 */
#include "engine/widgets/input_field.h"

#include "engine/draw/font.h"
#include "engine/platform/window.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/text.h"

namespace engine {

COMPONENT(InputField);

static Ref<InputField>& current() {
    static Ref<InputField> field;
    return field;
}

InputField* InputField::focused() { return current(); }

void InputField::blurUnless(const Touchable* touched) {
    if (current() && current().get() != touched) current()->finish();
}

void InputField::settings(Settings& s) {
    s("text", text_);
    s("most", most_);
    s("secret", secret_);
    s("usable", usable);
}

void InputField::setText(const std::string& text) {
    std::u32string letters = decode(text);
    // The limit counts decoded letters, not bytes, so a cut can't fall inside a multi-byte
    // character.
    if (letters.size() > size_t(most_)) letters.resize(size_t(most_));
    std::string now = encode(letters);
    // With a limit of 64, a 65th typed letter ends here, without a redraw or an event.
    if (now == text_) return;
    text_ = now;
    look();
    changed(text_);
}

void InputField::type(const std::string& more) { setText(text_ + more); }

void InputField::erase() {
    std::u32string letters = decode(text_);
    if (!letters.empty()) letters.pop_back();
    setText(encode(letters));
}

void InputField::focus() {
    if (!usable) return;
    current() = this;
    blink_ = 0;
    window().startTyping(node().screenRect());
    look();
}

void InputField::finish() {
    if (focused() != this) return;
    // Cleared before `finished` is raised, so a handler may focus another field.
    current() = nullptr;
    window().stopTyping();
    look();
    finished(text_);
}

void InputField::submit() {
    if (focused() != this) return;
    finish();
    submitted();
}

void InputField::onDisabled() {
    if (focused() != this) return;
    current() = nullptr;
    window().stopTyping();
    look();
}

void InputField::onFrame() {
    if (focused() != this) return;
    const bool before = std::fmod(blink_, 1) < 0.5f;
    blink_ += frameTime().unscaledStep();
    // Redraws only when the caret flips: going from 0.4 to 0.6 hides it, from 0.9 to 1.1 shows it.
    if (before != (std::fmod(blink_, 1) < 0.5f)) look();
}

/// The end of a line that is wider than its box, so that the caret stays in view.
static std::string visibleEnd(Text& text, const std::string& line) {
    std::u32string letters = decode(line);
    // Measures in the label itself, so the caller must set the final text afterwards. The last
    // letter stays even if it is too wide.
    for (; letters.size() > 1; letters.erase(0, 1)) {
        text.setText(encode(letters) + "|");
        if (text.textSize().x <= text.node().size().x) break;
    }
    return encode(letters);
}

void InputField::look() {
    const bool writing = focused() == this;
    if (Node* words = node().find("Text"))
        if (auto* text = words->get<Text>()) {
            std::string shown = secret_ ? std::string() : text_;
            if (secret_)
                for (size_t i = decode(text_).size(); i--;) shown += "•";
            if (writing) shown = visibleEnd(*text, shown);
            text->setText(shown + (writing && std::fmod(blink_, 1) < 0.5f ? "|" : ""));
        }
    if (Node* placeholder = node().find("Placeholder")) placeholder->show(text_.empty());
}

}  // namespace engine
