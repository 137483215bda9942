#pragma once
#include "growth/hub/hub_panel.h"

namespace engine {
class Button;
class Figure;
class Image;
class Text;
}  // namespace engine
class UICharacterSpineControl;
class UISkillInfoPanel;
struct PartyData;

/// A companion's special attack: a preview of it, its next level for gold, and the rewards along its levels.
class UICharacterTotalPopup_PartySkill : public HubPanel {
  public:
    void ShowPopup(const CharacterData& row, bool animated) override;
    void Setup(const CharacterData& row) override;
    /// Buys the next level.
    void OnClickTranscendence();
    /// Counted from the highest reward.
    void OnClickReceiveItem(int index);
    void OnClickPlayButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupRewardPanel();
    void SetupButtons();
    void SetupSpines();
    engine::Routine PlayPartySkillAnimation();

    engine::Part<UISkillInfoPanel> m_UISkillInfoPanel;
    engine::Part<engine::Image> gauge_;
    engine::Part<engine::Node> rewards_, notice_;
    engine::Part<engine::Button> levelUpButton_, playButton_;
    engine::Part<engine::Text> price_;
    engine::Part<UICharacterSpineControl> figure_;
    std::vector<engine::Part<engine::Figure>> effects_;  ///< in the order of ePartyType
    const PartyData* member_ = nullptr;
};
