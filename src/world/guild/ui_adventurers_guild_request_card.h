#pragma once
#include "data/town.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;

/// A request pinned to the guild's board. Its rubies grow with its progress; a finished one counts down to the next.
class UIAdventurersGuildRequestCard : public engine::Component {
  public:
    void Setup(const AdventurersGuildData& request, int number);
    double RubyRewardAmount() const;
    bool bComplate() const;
    engine::Button& acceptButton() const { return *accept_; }

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    const AdventurersGuildData* request_ = nullptr;
    engine::Part<engine::Button> accept_;
    engine::Part<engine::Text> number_, title_, explanation_, progress_, resetTime_;
    engine::Part<engine::Image> picture_, fill_;
    engine::Part<UIItemCard> reward_;
    engine::Part<engine::Node> completed_;
};
