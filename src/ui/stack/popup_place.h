#pragma once
#include "ui/stack/ui_popup_base.h"

/// A popup's place in a panel. Whoever wants its operations includes its class; until it has one, the place reads as
/// none.
template <class T> class PopupPlace {
  public:
    void operator=(engine::Component* popup) { popup_ = popup; }
    T* get() const { return dynamic_cast<T*>(popup_.get()); }
    T* operator->() const { return get(); }
    operator T*() const { return get(); }

  private:
    engine::Part<engine::Component> popup_;
};

/// A row of the list of popups.
struct PopupRow {
    const char* type;
    EPOPUP_TYPE group;
    const char* title;
    const char* object = type;
};

/// Makes a popup as its scene file has it, hidden; without a file a frame with its title and a way back.
engine::Component* makePopup(const PopupRow& row, engine::Node& layer);
