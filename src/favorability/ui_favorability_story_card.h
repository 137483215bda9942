#pragma once
#include "engine/tree/node.h"
#include "favorability/friendship.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// One of a character's two stories. A touch plays it in the narration popup; the first reading pays its reward.
class UIFavorabilityStoryCard : public engine::Component {
  public:
    void Setup(const CharacterData& character, int idx);
    void OnClickButton();
    /// Whether a story is unlocked and has not paid yet.
    static bool anyUnread(const Friendship& friendship);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void play(int step, int branch);
    void offerChoices(int step);
    void finish();

    engine::Part<engine::Image> m_BGImage;
    engine::Part<engine::Node> m_UIRedDot, m_LockPanelTR, reward_;
    engine::Part<engine::Text> m_LockPanelText, m_TitleText, m_ExplainText;
    const CharacterData* m_CharacterData = nullptr;
    const CharacterIllustrationData* m_PrevCharacterIllustraionData =
        nullptr;  ///< stays, dimmed, while the player speaks
    int m_iStoryIdx = 0;
};
