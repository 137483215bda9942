#pragma once
#include "ui/stack/ui_popup_base.h"

/// A popup's place in a panel. Only a file that calls the popup needs to include its class.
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
    const char* object = type;
};

/// Builds a popup from its scene file, hidden.
engine::Component* makePopup(const PopupRow& row, engine::Node& layer);
