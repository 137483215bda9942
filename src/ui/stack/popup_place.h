#pragma once
#include "ui/stack/ui_popup_base.h"

/// A pointer to a popup that needs only a forward declaration, so only files that call the popup include its class.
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
