#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIStatsInfo;
struct MainQuestData;
struct MainQuestTask;

/// A main quest in the list: its name, and whether it is done or under way.
class UIMainQuestListCard : public engine::Component {
  public:
    void Setup(const MainQuestData& quest, bool isSelected);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_Button;
    engine::Part<engine::Node> m_SelectPanel, m_ClearPanel;
    engine::Part<engine::Text> m_TitleText, m_StateText;
    const MainQuestData* m_MainQuestData = nullptr;
};

/// One task of a main quest. The current task has a shortcut to where it is done.
class UIQuestCard : public engine::Component {
  public:
    void Setup(const MainQuestTask& task, std::function<void()> shortCut);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIStatsInfo> m_UIStatsInfo;
    engine::Part<engine::Button> m_ShortCutButton;
    engine::Part<engine::Text> m_StateText;
    engine::Part<engine::Node> m_ClearPanel;
    std::function<void()> shortCut_;
};

/// The list of main quests up to this chapter, and the details of the selected one.
class MainQuestPanel : public engine::Component {
  public:
    void Setup();
    void select(const MainQuestData& quest);

    void onCreated() override;
    void onEnabled() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupRightPanel();
    void OnClickClaimButton();
    engine::Part<engine::Node> list_, conditions_, m_RewardItems;
    engine::Part<engine::Text> nameText_, stateText_, m_QuestExplainText;
    engine::Part<engine::Button> m_ClaimButton;
    const MainQuestData* m_SelectedMainQuestData = nullptr;
};
