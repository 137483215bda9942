/*
 * Shared behaviour of the popup's tabs: remembers the character, lets the concrete tab draw itself
 * through Setup, then places or slides in its side pieces. ShowPanel must come before say, which
 * needs the character.
 */
#include "favorability/favorability_panel.h"

#include "favorability/ui_favorability_popup.h"
#include "story/illustration/character_lines.h"
#include "story/illustration/illustration_control.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"

using namespace engine;

void FavorabilityPanel::ShowPanel(const CharacterData& character, bool bStartPanelAnim) {
    m_CharacterData = &character;
    node().show();
    Setup();
    for (auto [name, side] : {std::pair{"LeftPanel", Vec2{-1, 0}}, {"RightPanel", {1, 0}}, {"BottomPanel", {0, -1}}}) {
        Node* piece = node().find(name);
        if (!piece) continue;
        auto& slider = *piece->get<UIAnchoredPositionCtrl>();
        const Vec2 home = slider.DefaultAnchoredPosition();
        // A left piece 400 wide starts 400 left of its home and arrives in 0.25 s. Without
        // animation the piece is put at home, unless it is still moving, so a redraw does not cut
        // a slide short.
        if (bStartPanelAnim) slider.DoAnchoredPos(home + piece->size() * side, home, 0.25f);
        else if (!slider.IsMoveRect()) slider.SetDefaultAnchoredPosition();
    }
}

UIFavorabilityPopup& FavorabilityPanel::popup() const { return *node().above<UIFavorabilityPopup>(); }

void FavorabilityPanel::OnClickInfoButton() {
    // The record is a reference into the saved table, so its address stays usable after the
    // temporary Friendship is gone.
    if (m_CharacterData) popup().ShowFavorabilityInfoPanel(&friendship().record);
}

void FavorabilityPanel::say(ECHARACTER_SCRIPT_TYPE occasion) const {
    const std::string line = firstLineOf(m_CharacterData->id, occasion);
    popup().IllustrationControl().HideCharacterDialogue();
    if (!line.empty()) popup().IllustrationControl().ShowCharacterDialogue(line);
}
