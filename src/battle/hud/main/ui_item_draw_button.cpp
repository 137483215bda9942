/*
 * Lets the draw button's alert appear only when the content lock allows it. The lock is asked at
 * the start and again after its quest event, and a touch on the button releases the alert.
 */
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/widgets/button_behaviours.h"
#include "ui/widgets/content_lock.h"

using namespace engine;

/// The menu's draw button reminds the player of the draws, once they are unlocked.
class UIIitemDrawButton : public Component {
  public:
    void parts(Binder& b) override {
        // The empty path binds the component's own node, which therefore carries both the button
        // and the lock.
        b("", m_ContentButton);
        b("", lock_);
        b("AlertPanel", m_UIButtonAlertCtrl);
    }
    void onStarted() override {
        m_ContentButton->clicked.add(this, [this] { m_UIButtonAlertCtrl->ReleaseAlert(); });
        lock_->OnComplateMainQuest.add(this, [this] { Setup(); });
        Setup();
    }
    void Setup() { m_UIButtonAlertCtrl->SetCanAlert(lock_->UnLockContent()); }

  private:
    Part<Button> m_ContentButton;
    Part<ContentLock> lock_;
    Part<UIButtonAlertCtrl> m_UIButtonAlertCtrl;
};
COMPONENT(UIIitemDrawButton);
