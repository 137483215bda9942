#pragma once
#include "ui/stack/popup_list.h"
#include "ui/stack/popup_place.h"

#define POPUP(type, ...) class type;
SYSTEM_POPUPS(POPUP)
#undef POPUP

/// Holds the popups above every scene, from the title on: game().SystemPopupPanel()->m_UISystemNoticePopup.
class SystemPopupPanel : public engine::Component {
  public:
#define POPUP(type, ...) PopupPlace<type> m_##type;
    SYSTEM_POPUPS(POPUP)
#undef POPUP

    void onCreated() override;
};
