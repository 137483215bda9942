#pragma once
#include "battle/units/damage.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class Character;
class UIDPSCard;

struct CharacterDamageCheckData {
    int characterID = 0;
    double damage = 0, bestdamage = 0;  ///< all blows together, and the largest one
};

/// The damage meter: ranks the party by the damage dealt since the mode changed or the player reset it. It is not on
/// the popup stack, so the back key leaves it open.
class UIDPSChecker : public UIPopupBase {
  public:
    engine::Event<> OnChangedValue;  ///< after each recorded blow

    /// On the road it only counts while the panel is shown.
    void TakeDamage(double DamageAmount, eDamageType DamageType, const Character* EventInstigator);
    /// Brings back a panel that the meter itself had hidden.
    void StartDamageCheck();
    void ShowContent();
    /// Hides the panel while the town is shown or the mode changes.
    void HideContent();
    void CloseContent();
    void OnClickResetButton() { Release(); }
    void OnClickCloseButton() { CloseContent(); }
    bool isPanelShown() const { return m_DPSPanelTR->isShown(); }

    const CharacterDamageCheckData* GetTheCharacterWithTheHighestDPS() const;
    /// The largest total first.
    const std::vector<CharacterDamageCheckData>& GetAllCharacterDamageCheckDatas() const { return m_CharacterDamage; }

    void Init() override;
    void Release() override;
    void ShowPopup() override { ShowContent(); }
    void ClosePopup() override { CloseContent(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void drawBars();

    engine::Part<engine::Node> m_DPSPanelTR, list_, emptyHint_;
    engine::Part<engine::Button> m_ResetButton, m_CloseButton;
    std::vector<CharacterDamageCheckData> m_CharacterDamage;
    double m_dTotalDamage = 0;
    bool m_bHideContent = false, barsAreStale_ = true;
};
