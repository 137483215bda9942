#pragma once
#include "engine/scene/scenes.h"
#include "ui/stack/popup_list.h"
#include "ui/stack/popup_place.h"

#define POPUP(type, ...) class type;
IN_GAME_POPUPS(POPUP)
#undef POPUP

/// Holds every popup of the battle scene: game().SubPopupPanel()->m_UINoticePopup.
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
    /// The layer of the stacked popups, and the layer of those with a fixed order above them.
    engine::Part<engine::Node> m_CurrentOpenOpenPopupTR, m_AlwaysOpenPopupTR;
    int built_ = 0;
};
