#pragma once
#include "data/enums.h"
#include "engine/tree/node.h"

class DungeonEnterPanel;
struct FightRequest;
class InGameBossPopup;
class UIBossWaringPopup;

/// Switches the battle's UI with its mode: the road's HUD, the boss warning, the boss HUD and the result.
class InGameUIManager : public engine::Component {
  public:
    engine::Part<engine::Node> m_InGamePanel;  ///< takes the touches on the battlefield

    /// Hides what belongs to the mode that ends. The next mode shows its own once the screen is covered.
    void clearScreen(EGAME_TYPE to);
    /// The curtain before a fight: `atBlack` runs while it covers the field, `atEnd` once it is gone.
    void showWarning(EGAME_TYPE to, std::function<void()> atBlack, std::function<void()> atEnd);
    /// The banner over the fade into a dungeon.
    void ShowDungeonEnterPanel(const FightRequest& fight, std::function<void()> shown = nullptr,
                               std::function<void()> closed = nullptr);
    /// Shows a fight's result, which leads back with `InGameManager::backToRoad`.
    void showResult(bool won);
    InGameBossPopup& bossHud() const { return *m_inGameBossPopup; }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showMode();
    void showSkillCuts();
    engine::Part<InGameBossPopup> m_inGameBossPopup;
    engine::Part<UIBossWaringPopup> m_UIBossWaringPopup;
    engine::Part<DungeonEnterPanel> m_DungeonEnterPanel;
};
