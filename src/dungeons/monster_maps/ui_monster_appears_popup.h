#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Scroll;
class Text;
}  // namespace engine
struct MonsterAppearsMapData;
class UIMonsterAppearsCard;
class UIMonsterAppearsPopup_Challenge;
class UIMonsterAppearsPopup_Information;
class UIPopupTopUI;

/// The monster maps in one long row of cards, world after world, with the benefit of the world that is in view. Cards
/// are named "MapCard0" and so on, world buttons "World1" and so on.
class UIMonsterAppearsPopup : public UIPopupBase {
  public:
    /// Opens the challenge panel, unless the map is locked or complete.
    void OnClickCardButton(int idx);
    void select(const MonsterAppearsMapData& map);
    void OnClickPointButton(int idx);
    void MoveContent() { scrollTo(m_iMoveIndex); }
    int m_iMoveIndex = 10;

    void Init() override;
    void Setup() override;
    void onFrame() override { CheckFocusCard(); }
    void parts(engine::Binder& b) override;

  private:
    void CheckFocusCard();
    void SetupBottomPanel();
    void scrollTo(int card);
    float cardStep() const;

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Scroll> m_CenterContent;
    engine::Part<engine::Node> m_CenterContentPanel, m_PointButtons;
    engine::Part<engine::Text> m_BottomText;
    engine::Part<engine::Button> infoButton_;
    engine::Part<UIMonsterAppearsPopup_Challenge> m_UIMonsterAppearsPopup_Challenge;
    engine::Part<UIMonsterAppearsPopup_Information> m_UIMonsterAppearsPopup_Information;
    std::vector<engine::Part<UIMonsterAppearsCard>> m_MonsterAppearsCards;
    engine::Part<UIMonsterAppearsCard> m_SelectedCard;
    std::vector<int> m_PointButtonToMoveIndex;  ///< each world's first card
    int m_iCloseCardIndex = -1;                 ///< the focus card: the one at the left edge of the view
    int worldLevel_ = 0;                        ///< the player's, when the popup was last opened
};
