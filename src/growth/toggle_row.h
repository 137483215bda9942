#pragma once
#include "engine/widgets/toggle.h"

/// The toggles of one group, for handlers of the form `OnClickX(bool on, int index)` that code may call as well.
struct ToggleRow : std::vector<engine::Part<engine::Toggle>> {
    template <class Owner> void bind(Owner* owner, void (Owner::*handler)(bool, int)) {
        for (size_t i = 0; i < size(); i++)
            (*this)[i]->changed.add(owner, [owner, handler, i](bool on) { (owner->*handler)(on, int(i)); });
    }

    /// Whether the handler should go on. A toggle that is still off is switched on, which calls the handler again.
    bool accepts(bool on, int index) const {
        if (!on || index < 0 || index >= int(size())) return false;
        engine::Toggle& toggle = *(*this)[size_t(index)];
        if (toggle.isOn()) return true;
        toggle.set(true);
        return false;
    }
};
