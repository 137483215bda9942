#pragma once
#include "growth/authority/authority_widgets.h"
#include "growth/hub/hub_panel.h"
#include "growth/toggle_row.h"

namespace engine {
class Image;
}
class Countdown;

/// The hero's authority tab: demon soldier cards go into the slots of her battle style and of her camp, and each of the
/// two can be changed once a day.
class UICharacterTotalPopup_PlayerTranscendenceJob : public HubPanel {
  public:
    void Setup(const CharacterData&) override { OnClickMenuToggle(true, 0); }
    void Refrash();
    void SetupRightPanel();

    /// 0 the battle style, 1 the camp.
    void OnClickMenuToggle(bool on, int job);
    void OnClickSlot(int index);
    void OnClickItemCardButton(int index);
    /// All ratings, then S down to D.
    void OnClickRatingTab(bool on, int tab);
    void OnClickAuthorityButton();
    /// Places the chosen card without asking.
    void MustConfirmButton();
    void OnClickDecompositionButton();
    void OnClickChangeButton();

    // --- for the tutorial's pointer; none beyond the last one ---
    engine::Node* GetPlayerTranscendenceJobSlotRectTransform(int index) const;
    engine::Node* GetRightPanelItemCard(int index) const;
    engine::Button& AuthorityButton() const { return *authorityButton_; }

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    bool isCamp() const { return m_CurMenuToggleIdx == 1; }
    AuthoritySlot slotAt(int index) const;
    std::vector<const UserDetailDemonSoldierCardData*> listedCards() const;
    const UserDetailDemonSoldierCardData* chosenCard() const;
    void showJob();
    void showSelection();

    ToggleRow jobToggles_, ratingTabs_;
    engine::Part<engine::Text> jobName_;
    engine::Part<engine::Image> jobIcon_;
    engine::Part<Countdown> resetTime_;
    engine::Part<engine::Button> jobFrame_, changeButton_, infoButton_, alchemyButton_, decompositionButton_,
        authorityButton_;
    engine::Part<engine::Node> waitingToChange_, cards_, emptyText_;
    std::vector<engine::Part<UIEquippableItemPlayerTranscendenceJobSlot>> slots_;
    engine::Part<AuthorityCardInfo> equippedCard_, selectedCard_;

    int m_CurMenuToggleIdx = 0;
    int m_curSelectedSlotIdx = 0;  ///< -1 for none
    ERATING_TYPE m_eCurRating = ERATING_TYPE::RT_NONE;
    const DemonSoldierCardItemData* m_LeftPanelSelectedItemData = nullptr;  ///< id and rating of the chosen card
};

/// After a change of camp or battle style: empties the skill slots and sets the hero up from her new row.
/// The blessing follows the saved camp by itself.
void applyJobChange();
