#pragma once
#include "core/singleton.h"
#include "engine/base/lock.h"

/// Input rules on every screen: the touch effect, the idle screen lock and the back key.
class InputManager : public Singleton<InputManager> {
  public:
    static constexpr const char* typeName = "InputManager";

    float m_fTouchTime = 0;  ///< since the last touch
    float m_fScreenLockTime = 300;
    engine::Lock m_bTouchLock;   ///< while it is held, the back key does nothing
    bool m_bDontReturn = false;  ///< disables the back key for good, after a fatal error

    void onFrame() override;

  private:
    void goBack();
};
