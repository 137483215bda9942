#pragma once
#include "engine/tree/node.h"

/// The bubble over the hero that reminds of a quest without progress. It stays until it is touched or taken away.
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
