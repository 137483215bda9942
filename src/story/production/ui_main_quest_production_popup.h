#pragma once
#include "quests/quest_scenes.h"
#include "story/production/step.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// Plays the scene of a main quest while the road waits: somebody talks, an arrow shows what to press, a foe falls. The
/// scenes are tables of these steps.
class UIMainQuestProductionPopup : public UIPopupBase, public QuestScenes {
  public:
    bool hasScene(const MainQuestData& quest) const override;
    void ShowProduction(const MainQuestData& _data) override;
    // Every scene so far plays in one piece.
    bool canResume() const override { return false; }
    void resume() override {}

    // --- the steps ---
    engine::Routine Say(const Step& step);
    /// An arrow at a control, until the player presses it. What is not there is passed over.
    engine::Routine Press(const Step& step);
    /// The player strikes until a monster falls.
    engine::Routine TouchFight(const Step& step);
    engine::Routine ForceCanBossChallange(const Step& step);
    /// The fight against the boss, until everybody is back on the road.
    engine::Routine BossFight(const Step& step);
    /// A companion shows what he can do.
    engine::Routine SpecialAttack(const Step& step);
    engine::Routine AddPartyMember(const Step& step);
    engine::Routine RemovePartyMember(const Step& step);
    engine::Routine MoveInGameBossBattle(const Step& step);
    engine::Routine GrantItem(const Step& step);
    engine::Routine Alert(const Step& step);
    engine::Routine UpdateGuide(const Step& step);
    engine::Routine UnlockContents(const Step& step);
    engine::Routine OpenScreen(const Step& step);
    engine::Routine CloseScreens(const Step& step);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine play(const Production& production);
    void EndStep();

    engine::Part<engine::Node> m_Contents, m_EntryPanel;
    engine::Part<engine::Text> m_TitleText, m_SubTitleText;
    engine::Part<engine::Button> m_TouchButton, m_BlockCheckButton, m_CurStepButton;
    bool waits_ = false;  ///< for the player
};
