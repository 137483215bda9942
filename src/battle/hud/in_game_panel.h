#pragma once
#include "engine/input/touchable.h"
#include "engine/tree/node.h"

class InGameBossPopup;
class UIInGameMonsterInfo;

/// The battle canvas's part for the road; the boss HUD takes its place in fights.
class InGamePopup : public engine::Component {
  public:
    engine::Part<UIInGameMonsterInfo> m_UIInGameMonsterInfo;

    void parts(engine::Binder& b) override;
};

/// The touch area over the battlefield: a tap makes the hero attack and fills the fever gauge.
class InGamePanel : public engine::Touchable {
  public:
    void Touch();
    ::InGamePopup& InGamePopup() const { return *m_inGamePopup; }
    ::InGameBossPopup& InGameBossPopup() const { return *m_inGameBossPopup; }

    void onPress(engine::Vec2) override { Touch(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<::InGamePopup> m_inGamePopup;
    engine::Part<::InGameBossPopup> m_inGameBossPopup;
};
