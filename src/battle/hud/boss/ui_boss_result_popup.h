#pragma once
#include "battle/fight_result.h"
#include "ui/stack/ui_popup_base.h"

class UIBossResultPopup_DungeonResultPanel;
class UIBossResultPopup_InGameBossPanel;
struct MonsterData;

/// How a fight ended, on one of two panels, and the way back to the road.
class UIBossResultPopup : public UIPopupBase {
  public:
    /// A stage boss or a liberation. This result pays, and closes by itself.
    void ShowInGameResult(bool isVictory, const MonsterData* boss);
    /// Shows a dungeon or raid result, which has no countdown and waits for the player.
    void ShowDungeonResult(FightResult result);
    void ShowRaidResult(FightResult result) { ShowDungeonResult(std::move(result)); }
    void OnClickFailedSupprtBtn(int btnIdx);
    /// Returns to the road, then opens the screen `helpful` if one is given.
    void OnClickConfirmButton(const std::string& helpful = "");

    void Init() override { m_bCantClosePopup = true; }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIBossResultPopup_InGameBossPanel> m_UIBossResultPopup_InGameBossPanel;
    engine::Part<UIBossResultPopup_DungeonResultPanel> m_UIBossResultPopup_DungeonResultPanel;
    bool m_bVictory = false;
};
