#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UICharacterSpine;

/// The transition screen for a rank-up or a new world. It cannot be skipped.
class UIContentLoadingPopup : public UIPopupBase {
  public:
    // Once each, when the screen is white, and when it is clear again.
    engine::OneShot<> m_FadeOutAction, m_FadeInAction;

    /// Plays the rank-up animation; the rank has been raised already.
    void ShowAdventureLoadingPopup();
    void ShowMoveNextWorldPopup();
    /// The new world's name, at the end of the travel; then the popup closes.
    void ShowMoveNextWorldEnterPopup();

    bool coversBattle() const override { return true; }
    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void begin(engine::Node& panel);
    void whiten(float rise);
    void fillBar(engine::Image& bar, float seconds, std::function<void()> full);
    void showRank(int level);
    void revealRank();

    engine::Part<engine::Button> m_CloseBtn;
    engine::Part<engine::Image> m_FadeInOutImage;
    engine::Part<engine::Node> m_AdventureLoadingPanel, m_MoveNextWorldLoadingPanel, m_MoveNextWorlEnterPanel;
    // the rank-up
    engine::Part<engine::Node> m_RatingTR, m_ProgressTR, rays_, m_ParticleSystem;
    engine::Part<engine::Image> m_IconImage, m_IconTintImage, m_ProgressImage;
    engine::Part<engine::Text> m_ValueText, m_DescText, rankName_;
    engine::Part<UICharacterSpine> m_UIAdventuererCharacterSpine;
    float m_fFadeOutLength = 1;
    // the journey to a new world
    engine::Part<UICharacterSpine> m_UICharacterSpine;
    engine::Part<engine::Image> m_MoveToNextWorldProgressImage;
    engine::Part<engine::Text> m_MoveNextWorldNotice, m_SubTitleText;
};
