#pragma once
#include "engine/scene/scenes.h"
#include "ui/stack/popup_list.h"
#include "ui/stack/popup_place.h"

#define POPUP(type, ...) class type;
IN_GAME_POPUPS(POPUP)
#undef POPUP

/// Has every popup of the battle scene: game().SubPopupPanel()->m_UINoticePopup.
class SubPopupPanel : public engine::Component, public engine::BuildsInSteps {
  public:
#define POPUP(type, ...) PopupPlace<type> m_##type;
    IN_GAME_POPUPS(POPUP)
#undef POPUP

    void parts(engine::Binder& b) override;
    /// Builds the next popup of the list.
    bool buildStep() override;
    void onCreated() override;

  private:
    /// Popups that open one above the other, and those that each have their own place above them.
    engine::Part<engine::Node> m_CurrentOpenOpenPopupTR, m_AlwaysOpenPopupTR;
    int built_ = 0;
};
