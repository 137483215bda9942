#pragma once
#include "engine/base/event.h"
#include "engine/tree/component.h"

namespace engine {

/// A trigger circle or box that reports overlaps. The game has few at a time, so every pair is tested.
class Collider : public Component {
  public:
    enum class Shape { Circle, Box };
    Shape shape = Shape::Circle;
    Vec2 offset;          ///< of the centre, relative to the node
    float radius = 0.5f;  ///< in world units
    Vec2 size{1, 1};
    std::string layer;  ///< a tag such as "Character", for handlers to filter by

    Event<Collider&> entered, left;
    bool touches(const Collider& other) const;
    /// Those it overlaps now.
    std::vector<Collider*> inside() const;

    static void meetAll();
    void onEnabled() override;
    void onDisabled() override;
    void settings(Settings& s) override;

  private:
    std::vector<Ref<Collider>> inside_;
};

}  // namespace engine
