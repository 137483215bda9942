#pragma once
#include "engine/tree/node.h"
#include "favorability/friendship.h"

class UIFavorabilityPopup;

/// A tab of the favorability popup. Its children "LeftPanel", "RightPanel" and "BottomPanel" slide in from their side.
class FavorabilityPanel : public engine::Component {
  public:
    virtual void ShowPanel(const CharacterData& character, bool bStartPanelAnim);
    virtual void ClosePanel() { node().hide(); }
    void OnClickInfoButton();

  protected:
    /// Draws the tab from the saved game.
    virtual void Setup() = 0;
    Friendship friendship() const { return Friendship(*m_CharacterData); }
    UIFavorabilityPopup& popup() const;
    /// Shows the character's line for the occasion, replacing the current one.
    void say(ECHARACTER_SCRIPT_TYPE occasion) const;

    const CharacterData* m_CharacterData = nullptr;
};
