#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

/// A drop-down list. Its child "Label" shows the choice; a touch opens the child "List", whose first child is the row
/// template.
class Dropdown : public Touchable {
  public:
    Event<int> changed;

    void setOptions(const std::vector<std::string>& options);
    int value() const { return value_; }
    void set(int value);
    void setSilently(int value);

    void onClick(Vec2) override { open(!isOpen()); }
    void onCreated() override { open(false); }
    void onDisabled() override { open(false); }

  private:
    bool isOpen() const;
    void open(bool on);
    std::vector<std::string> options_;
    int value_ = 0;
};

}  // namespace engine
