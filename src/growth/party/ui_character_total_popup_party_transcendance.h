#pragma once
#include "growth/hub/hub_panel.h"
#include "growth/party/vow_cards.h"
#include "growth/party/vows.h"

class CaptionedGauge;
class UICharacterSpineControl;
class UIStatsInfo;

/// A companion's vow tab. Scrolls are put into the selected line and taken out again as a preview; nothing is spent
/// before the vow button.
class UICharacterTotalPopup_PartyTranscendance : public HubPanel {
  public:
    void Setup(const CharacterData& row) override;
    void OnClickVowCard(size_t index);
    /// Puts one scroll in.
    void OnClickItemCard(UIPartyTranscendanceItemCard& card);
    void OnClickCancelButton(const UIPartyTranscendanceItemCard& card);
    /// Puts in enough for the next level, the weakest scrolls first.
    void OnClickQuickFillButton();
    void OnClickTranscendanceButton();
    /// Discards the preview.
    void OnClickResetButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onDisabled() override { selected_ = 0; }

  private:
    const PartyTranscendanceData* line() const;
    VowProgress preview() const;
    int scrollsLeft(const ItemDataBase& scroll);
    void SetupVowInfo();
    void SetupSimpleInfo();
    void SetupDetailInfo();
    void SetupRequiredItem();

    engine::Part<UICharacterSpineControl> figure_;
    std::vector<engine::Part<UIPartyTranscendanceCard>> vowCards_;
    std::vector<UIPartyTranscendanceItemCard*> scrollCards_;
    engine::Part<engine::Text> name_, level_, currentTitle_, nextTitle_;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<UIStatsInfo> currentBonus_, nextBonus_;
    engine::Part<engine::Node> maxLevel_, scrollList_;
    engine::Part<engine::Button> quickFillButton_, vowButton_;

    const CharacterData* member_ = nullptr;
    size_t selected_ = 0;
    vows::Scrolls m_AddRequiredItems;
};
