/*
 * Declares the card for one essence. It holds a pointer to the essence's data row and exposes its
 * three buttons, so that the owner of the list can connect the clicks and mark the selected card.
 */
#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct FairyResearchData;
struct UserDetailFairyResearchData;

/// One essence in the research tab's list.
class UIFairyReserchCard : public engine::Component {
  public:
    // Keeps the address of the row, which therefore has to outlive the card. The calls that read
    // the essence or its record need this one first.
    void Setup(const FairyResearchData& essence);
    void SetupContent();
    void SelectCard(bool selected) { m_SelectImage->show(selected); }
    // Null until the first Setup.
    const FairyResearchData* essence() const { return m_fairyResearchData; }
    UserDetailFairyResearchData& UserFairyResearchData() const;
    /// Neither equipped nor owned.
    bool IsEmpty() const { return m_EmptyPanel->isShown(); }
    void OnClickEquipButton();
    void OnClickUpgradeButton();

    engine::Button& Button() const { return *m_Button; }
    engine::Button& EquipButton() const { return *m_equipButton; }
    engine::Button& UpgradeButton() const { return *m_upgradeButton; }

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Button> m_Button, m_equipButton, m_upgradeButton;
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Text> m_nameText, m_descText, m_LevelGagueText, m_RatingText, emptyText_;
    engine::Part<engine::Image> m_LevelGagueImage;
    engine::Part<engine::Node> m_EquippedImage, m_SelectImage, m_EmptyPanel, buttons_;
    const FairyResearchData* m_fairyResearchData = nullptr;
};
