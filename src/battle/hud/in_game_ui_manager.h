#pragma once
#include "engine/tree/node.h"

class InGameBossPopup;
class UIBossWaringPopup;

/// Brings out the right screens for each kind of fight: the road's, the curtain before a boss, what stands around him,
/// and the result.
class InGameUIManager : public engine::Component {
  public:
    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showMode();
    void showSkillCuts();
    engine::Part<InGameBossPopup> m_inGameBossPopup;
    engine::Part<UIBossWaringPopup> m_UIBossWaringPopup;
};
