#pragma once
#include "engine/tree/node.h"

/// The reminder bubble over the hero when a quest makes no progress. It stays until it is touched or hidden.
class QuestBubble : public engine::Component {
  public:
    /// None outside the battle scene.
    static QuestBubble* one();

    /// On the road only.
    void ShowQuestBubble();
    void HideQuestBubble() { m_QuestBubbleRectTransform->hide(); }
    void OnClickQuestBubbleButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Node> m_QuestBubbleRectTransform;
};
