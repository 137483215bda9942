#pragma once
#include "growth/hub/hub_panel.h"
#include "save/worn.h"

namespace engine {
class Button;
class Text;
class Toggle;
}  // namespace engine
class HubStage;
class UICharacterSpineControl;
class UIEquippableItemSlot;
class UIStatsInfo;

/// One costume slot of a character: its stats, and whether it is visible.
class UICostumeStatusInfoCard : public engine::Component {
  public:
    void Setup(const SlotAddress& place);
    const SlotAddress& place() const;
    engine::Button& GetButton() const;
    engine::Toggle& GetViewToggle() const { return *m_CostumeViewToggle; }

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<UIEquippableItemSlot> m_UIEquippableItemSlot;
    engine::Part<engine::Node> m_CardPanelTR;
    engine::Part<engine::Text> m_ItemNameText, m_ItemTypeText;
    engine::Part<UIStatsInfo> m_BasicUIStatsInfo, m_AdditionalUIStatsInfo;
    engine::Part<engine::Toggle> m_CostumeViewToggle;
};

/// Marks the line that names the active costume set; it has no behaviour.
class UICostumeSetEffectInformationCard : public engine::Component {};

/// The character hub's costume tab.
class UICharacterTotalPopup_Costume : public HubPanel {
  public:
    void Setup(const CharacterData& row) override;
    UICostumeStatusInfoCard* GetCostumeStatusInfoCard(ECOSTUME_ITEM_TYPE part) const;
    bool MustClickCostumeStatusInfoCardToIndex(ECOSTUME_ITEM_TYPE part);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupCharacterPanel();
    void OnClickChangeButton();
    void OnClickCard(const UICostumeStatusInfoCard& card);
    void OnChangeView(const UICostumeStatusInfoCard& card, bool shown);

    engine::Part<UICharacterSpineControl> m_UICharacterSpineControl;
    engine::Part<HubStage> stage_;
    engine::Part<engine::Button> m_ChangeButton;
    engine::Part<engine::Node> figureMark_;
    engine::Part<engine::Text> m_IllustrationNameText, m_CostumeSetEffectText;
    std::vector<engine::Part<UICostumeStatusInfoCard>> m_UICostumeStatusInfoCard;
    const CharacterData* m_CharacterData = nullptr;
    bool picking_ = false;  ///< the bag is open for an empty part
};
