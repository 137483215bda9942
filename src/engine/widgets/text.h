#pragma once
#include "engine/base/event.h"
#include "engine/base/upcall.h"
#include "engine/draw/text_layout.h"
#include "engine/tree/component.h"

namespace engine {

/// Translates the text keys of scene files and of `Text::setKey`. Implemented in `core/texts.cpp`.
class Translator : public Upcall<Translator> {
  public:
    /// Returns the key itself when it has no translation.
    virtual std::string translate(const std::string& key) const = 0;

  protected:
    ~Translator() = default;
};

/// A text label, on a screen or in the world.
class Text : public Component {
  public:
    enum class Fit {
        None,    ///< may overflow its box
        Shrink,  ///< fits its box: smaller down to `leastSize`, then on two lines if there is room, else narrower
        Hug,     ///< the box takes the text's size; the default when the scene file gives no width
    };

    static constexpr float leastSize = 24;  ///< the smallest print that is still readable

    Colour colour{1, 0.953f, 0.855f};
    Colour colourBelow{0, 0, 0, 0};  ///< the gradient's bottom colour; transparent: no gradient
    Colour outline{0, 0, 0, 0};
    float outlineWidth = 0;  ///< in canvas units
    int letters = -1;        ///< how many are shown, for a text that is being typed; below 0: all

    /// Shows these words exactly as they are.
    void setText(std::string words);
    /// Shows the translation of this key, and follows a change of language as the words of a scene file do.
    void setKey(std::string key);
    const std::string& text() const { return text_; }
    float size() const { return style_.size; }
    void setSize(float size);
    void setWidth(float width);  ///< the wrap width, for `Fit::Hug`
    void setAlign(Align align);
    void setTags(bool understood);

    /// The size of the laid-out text.
    Vec2 textSize() const { return layout().size; }
    int letterCount() const { return int(layout().letters.size()); }
    int lineCount() const { return layout().lines; }

    /// Translates all texts again, after a change of language.
    static void translateAgain();
    /// For code that composes a text and must rewrite it after a change of language.
    static Event<>& languageChanged();

    void onDraw(Painter& painter) override;
    void settings(Settings& s) override;
    Vec2 naturalSize() const override;

  private:
    enum class Stand { Middle, Top, Bottom };
    const TextLayout& layout() const;
    void shrinkToFit(TextStyle style, Vec2 box) const;
    void put(std::string words);
    void changed();

    std::string text_;
    std::string source_;  ///< the text key; cleared by `setText`
    TextStyle style_;
    Stand stand_ = Stand::Middle;
    Fit fit_ = Fit::None;
    bool wrap_ = false;
    mutable TextLayout layout_;
    mutable TextStyle laidOut_;
    mutable Vec2 laidIn_;  ///< the box size of the cached layout
    mutable float shrunk_ = 1, narrowed_ = 1;
    mutable float lineWidth_ = 0;      ///< what the lines were aligned in
    float lastSeen_ = 0, cutFor_ = 0;  ///< pixels per unit: in the last frame, and of the cached glyphs
    mutable bool stale_ = true;
};

}  // namespace engine
