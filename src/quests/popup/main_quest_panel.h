#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIStatsInfo;
struct MainQuestData;
struct MainQuestTask;
struct UserDetailMainQuestData;

/// A main quest in the list: its name, and whether it is done or under way.
class UIMainQuestListCard : public engine::Component {
  public:
    void Setup(const ::MainQuestData& quest);
    void SetActiveSelected(bool selected) { m_SelectPanel->show(selected); }
    void Release() { m_MainQuestData = nullptr; }

    engine::Button& Button() const { return *m_Button; }
    const ::MainQuestData* MainQuestData() const { return m_MainQuestData; }
    /// The saved record of its quest; none while there is none.
    const ::UserDetailMainQuestData* UserDetailMainQuestData() const;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_Button;
    engine::Part<engine::Node> m_SelectPanel, m_ClearPanel;
    engine::Part<engine::Text> m_TitleText, m_StateText;
    const ::MainQuestData* m_MainQuestData = nullptr;
};

/// One task of a main quest. The current task has a shortcut to where it is done.
class UIQuestCard : public engine::Component {
  public:
    void Setup(const MainQuestTask& task, bool isActiveShotCut);
    engine::Button& ShortCutButton() const { return *m_ShortCutButton; }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIStatsInfo> m_UIStatsInfo;
    engine::Part<engine::Button> m_ShortCutButton;
    engine::Part<engine::Text> m_StateText;
    engine::Part<engine::Node> m_ClearPanel;
};

/// The list of main quests up to this chapter, and the details of the selected one.
class MainQuestPanel : public engine::Component {
  public:
    void Setup();
    /// Empties the list and the details.
    void Release();
    void ShowPanel() { node().show(); }
    void ClosePanel() { node().hide(); }
    void OnClickQuestCardButton(int idx);
    /// Goes to the screen on which that task of the selected quest is done.
    void OnClickShotcutButton(int idx);
    void OnClickClaimButton();

    void onCreated() override;
    void onEnabled() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupRightPanel();
    engine::Part<engine::Node> list_, conditions_, m_RewardItems;
    engine::Part<engine::Text> nameText_, stateText_, m_QuestExplainText;
    engine::Part<engine::Image> banner_;  ///< the kingdom in which the quest begins
    engine::Part<engine::Button> m_ClaimButton;
    const MainQuestData* m_SelectedMainQuestData = nullptr;
    std::vector<std::function<void()>> m_ShotcutFuncList;
};
