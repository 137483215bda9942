/*
 * Keeps an on/off state, shows it by sprite and children, and lets a group switch its other
 * toggles off. The group is looked up from the parent upward each time, so nothing has to be
 * registered. Both press and select raise `changed` again for a toggle of a group that is already
 * on.
 */
#include "engine/widgets/toggle.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"

namespace engine {

COMPONENT(Toggle);
COMPONENT(ToggleGroup);

void Toggle::settings(Settings& s) {
    s("on", on_);
    s("on-sprite", onSprite_);
    s("sprite", offSprite_);
    s("usable", usable);
}

ToggleGroup* Toggle::group() const { return node().parent() ? node().parent()->above<ToggleGroup>() : nullptr; }

void Toggle::look() {
    auto* image = node().get<Image>();
    if (image && !onSprite_.empty()) image->setSprite(on_ ? onSprite_ : offSprite_);
    if (Node* on = node().find("On")) on->show(on_);
    if (Node* off = node().find("Off")) off->show(!on_);
}

void Toggle::setSilently(bool on) {
    on_ = on;
    look();
}

void Toggle::set(bool on) {
    if (on == on_) return;
    setSilently(on);
    // The others go off, and raise their own `changed`, before this one raises its. Switching off
    // doesn't consult the group, so this can't recurse, and code can leave a group with none on.
    if (ToggleGroup* others = on ? group() : nullptr)
        for (Toggle* other : others->toggles())
            if (other != this) other->set(false);
    changed(on);
}

void Toggle::press() {
    if (!usable || !isActive()) return;
    pressed();
    if (!group()) set(!on_);
    else if (on_) changed(true);
    else set(true);
}

std::vector<Toggle*> ToggleGroup::toggles() const { return node().all<Toggle>(); }

void ToggleGroup::select(int index) {
    auto all = toggles();
    if (index < 0 || index >= int(all.size())) return;
    Toggle& toggle = *all[size_t(index)];
    toggle.isOn() ? toggle.changed(true) : toggle.set(true);
}

int ToggleGroup::selected() const {
    auto all = toggles();
    auto on = std::find_if(all.begin(), all.end(), [](Toggle* t) { return t->isOn(); });
    return on == all.end() ? -1 : int(on - all.begin());
}

}  // namespace engine
