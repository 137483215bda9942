#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class IllustrationControl;

/// The player's own profile: rank, places in the rankings, the six with their levels, and how far she has come.
class UIUserInfoPopup : public UIPopupBase {
  public:
    /// Asks whether that character should become the player's representative.
    void OnClickCharacterButton(int index);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void showRankings();
    void showCharacters();

    engine::Part<engine::Button> m_CloseButton, closeButton_;
    engine::Part<engine::Image> m_RankGaugeImage;
    engine::Part<engine::Text> m_RankText, m_NickNameText, continent_, power_;
    engine::Part<engine::Node> adventurerRank_, stageRank_, arenaRank_;
    std::vector<engine::Part<engine::Button>> m_CharacterIconButtons;
    engine::Part<IllustrationControl> m_IllustrationControl;
};
