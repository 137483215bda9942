#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

class Text;

/// A text input. Its child "Text" shows the value, its child "Placeholder" the hint.
class InputField : public Touchable {
  public:
    Event<const std::string&> changed;
    Event<const std::string&> finished;  ///< Enter, or a touch elsewhere
    Event<> submitted;                   ///< Enter only, after `finished`

    const std::string& text() const { return text_; }
    void setText(const std::string& text);
    void focus();
    void finish();
    void submit();

    void type(const std::string& more);
    void erase();
    static InputField* focused();
    static void blurUnless(const Touchable* touched);

    void onClick(Vec2) override { focus(); }
    void onCreated() override { look(); }
    void onFrame() override;
    void onDisabled() override;
    void settings(Settings& s) override;

  private:
    void look();
    std::string text_;
    int most_ = 64;
    bool secret_ = false;
    float blink_ = 0;
};

}  // namespace engine
