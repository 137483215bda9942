/*
 * Declares the cards that show a daily quest or an achievement with its reward, and the panels
 * that list them. The base card holds the widgets both kinds share. Its show takes a quest, the
 * prepared wording and whether there is a reward, while receive is left to each kind. A derived
 * card takes its data through Setup, and Refrash runs Setup again on the stored pointer.
 */
#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct AchievementData;
struct DailyQuestData;
struct DropItemData;
struct QuestDataBase;

/// A quest with a reward to claim: its task, its progress and the claim button.
class QuestRewardCard : public engine::Component {
  public:
    bool canReceive() const;
    void OnClickReceiveButton();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  protected:
    struct Words {
        std::string name, explanation, progress, state;
        double done = 0;         ///< from 0 to 1
        std::string start = "";  ///< the count at the bar's left end
    };
    void show(const QuestDataBase& quest, const Words& words, bool hasReward);
    // Pure virtual, because a daily quest and an achievement are claimed in different ways; the
    // result lists the items of the reward.
    virtual std::vector<DropItemData> receive() = 0;

    engine::Part<engine::Button> m_ViewButton;
    engine::Part<engine::Image> m_ViewImage;
    engine::Part<engine::Text> m_ReceiveButtonText;

  private:
    engine::Part<engine::Text> m_nameText, m_explainText, m_PrograssText, startText_, m_StateText;
    engine::Part<engine::Image> m_PrograssImage;
    engine::Part<UIItemCard> m_RewardItemCard;
    engine::Part<engine::Button> m_ReceiveButton;
};

/// A daily quest. The star pins it to the HUD's quest tracker.
class UIDailyQuestCard : public QuestRewardCard {
  public:
    void Setup(const DailyQuestData& quest);
    // Needs m_DailyQuestData to be set: it starts null and is dereferenced here.
    void Refrash() { Setup(*m_DailyQuestData); }
    void OnClickViewButton();
    void onCreated() override;

  private:
    std::vector<DropItemData> receive() override;
    // A plain pointer that does not own the quest, so the data has to outlive the card.
    const DailyQuestData* m_DailyQuestData = nullptr;
};

class UIAchievementsCard : public QuestRewardCard {
  public:
    void Setup(const AchievementData& achievement);
    void Refrash() { Setup(*m_AchievementData); }
    void onCreated() override;

  private:
    std::vector<DropItemData> receive() override;
    const AchievementData* m_AchievementData = nullptr;
};

/// A list of quest reward cards.
class QuestRewardPanel : public engine::Component {
  public:
    virtual void Setup() = 0;
    // Only makes the node visible; it does not call Setup itself.
    void ShowPanel() { node().show(); }
    void ClosePanel() { node().hide(); }

    void onEnabled() override;
    void parts(engine::Binder& b) override;

  protected:
    engine::Part<engine::Node> cards_;
    engine::Part<engine::Text> notice_;
};
class DailyQuestPanel : public QuestRewardPanel {
  public:
    void Setup() override;
    void onCreated() override;
};
class AchievementsPanel : public QuestRewardPanel {
  public:
    void Setup() override;
    void onCreated() override;
};
