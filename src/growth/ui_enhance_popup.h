/*
 * Offers two ways into one popup, one for an essence and one for a hero skill, with a Setup
 * overload for each that can be called again to redraw.
 */
#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CostView;
class UIItemCard;
class UIStatsChangeInfo;
struct FairyResearchData;
struct PlayerSkillData;

/// Shows the price and the success chance of the next level of an essence or a hero skill, and rolls for it.
class UIEnhancePopup : public UIPopupBase {
  public:
    using UIPopupBase::Setup;
    using UIPopupBase::ShowPopup;
    // The using declarations above are needed because these overloads would otherwise hide the
    // base class's functions of the same names.
    void ShowPopup(const FairyResearchData& essence);
    void ShowPlayerSkillPopup(const PlayerSkillData& skill);
    void Setup(const FairyResearchData& essence);
    void Setup(const PlayerSkillData& skill);

    void OnClickEnhanceButton();
    void OnClickPlayerSkillReinforceButton();
    void OnClickCloseButton();

    void Init() override;
    void Release() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    // The first covers the touch area around the content, the second is the button inside it.
    engine::Part<engine::Button> m_closeButton, closeButton_;
    engine::Part<engine::Node> essencePanel_, skillPanel_;

    engine::Part<UIItemCard> m_UIIconCard;
    engine::Part<engine::Text> m_descText, m_ProbabilityText;
    engine::Part<UIStatsChangeInfo> essenceValue_;
    engine::Part<CostView> m_materialItemCards;
    engine::Part<engine::Button> m_enhanceButton;

    engine::Part<engine::Image> m_PlayerSkillIconImage;
    engine::Part<engine::Text> m_PlayerSkillNameText, m_PlayerSkillCurrentLevelInformationText,
        m_PlayerSkillNextLevelInformationText, m_PlayerSkillNeedPointText, m_PlayerSkillReinforceProbabilityText,
        currentTitle_, nextTitle_, ownedPoints_;
    engine::Part<engine::Button> m_PlayerSkillReinfoceButton;

    // The rows last set up, not owned, so they have to outlive their use here. Setting up one kind
    // leaves the other pointer as it is, and each click handler reads just its own.
    const FairyResearchData* m_fairyResearchData = nullptr;
    const PlayerSkillData* m_playerSkillData = nullptr;
};
