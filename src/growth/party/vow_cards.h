#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Motion;
class Text;
}  // namespace engine
class UIItemCard;
struct BreakThroughScrollItemData;
struct PartyTranscendanceData;

/// One of a companion's four vow lines.
class UIPartyTranscendanceCard : public engine::Component {
  public:
    void Setup(const PartyTranscendanceData& line);
    void SetActiveCard(bool selected) { selectImage_->show(selected); }
    engine::Button& Button() const { return *button_; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> button_;
    engine::Part<engine::Image> icon_;
    engine::Part<engine::Text> level_, name_;
    engine::Part<engine::Node> selectImage_;
};

/// One kind of scroll: a touch puts one in, the small button takes one out.
class UIPartyTranscendanceItemCard : public engine::Component {
  public:
    void Setup(const BreakThroughScrollItemData& scroll);
    void showCounts(int left, int putIn);
    /// The frame and the button that takes a scroll out.
    void SetActiveSelect(bool selected);
    void Release() { SetActiveSelect(false); }
    void PlayEffect();
    const BreakThroughScrollItemData& scroll() const { return *scroll_; }
    engine::Button& Button() const { return *button_; }
    engine::Button& CancelButton() const { return *cancelButton_; }

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onDisabled() override { effect_->hide(); }

  private:
    engine::Part<engine::Button> button_, cancelButton_;
    engine::Part<UIItemCard> card_;
    engine::Part<engine::Text> exp_, putIn_;
    engine::Part<engine::Node> selectedImage_, effect_;
    const BreakThroughScrollItemData* scroll_ = nullptr;
};
