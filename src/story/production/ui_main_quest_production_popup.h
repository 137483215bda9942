#pragma once
#include "quests/quest_scenes.h"
#include "story/line.h"
#include "story/production/step.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class PoolingObject;
class UISpeechbubble;

/// Plays the scene of a main quest step by step while the battle stands still.
///
/// From start to end it blocks every touch but those on the dialogue, the arrow, a scripted fight and the windows that
/// the player has to close. Nothing of a running scene is saved: after a restart it begins again.
class UIMainQuestProductionPopup : public UIPopupBase, public QuestScenes {
  public:
    void ShowProduction(const MainQuestData& _data) override;
    bool isPlaying() const override { return m_MainQuestData; }
    /// Advances past the line or the arrow that is shown.
    void NextStep() { touched_ = true; }
    void MustNextStep() { NextStep(); }
    /// Shows the rest of the line, as a touch on the dialogue box does.
    void OnClickCaptionStopButton();

    // --- for the steps ---
    const MainQuestData& quest() const { return *m_MainQuestData; }
    engine::Routine play(const Steps& steps);
    engine::Routine say(const Line& line, Blur blur);
    void ShowOpenContentAlertMessage(const std::string& _value);
    /// Points an arrow at the control until the player touches it. A locked control is unlocked first; a missing one is
    /// logged and skipped.
    engine::Routine press(const Control& target, const std::function<void()>& instead);
    /// Opens what the quest unlocks, before it is done.
    void unlockContents();
    /// While it is on, a touch anywhere makes the heroine strike.
    void allowStrikes(bool on, bool withHint = false);
    /// Stops the battle's clock and keeps it stopped, or lets it run.
    void holdBattle(bool held);
    /// The remaining steps are dropped, and the quest has failed.
    void fail() { failed_ = true; }
    void releaseMarker();
    void dismissGuest();
    engine::Ref<PoolingObject> m_PoolingObject;   ///< the marker on the battlefield
    engine::Part<UISpeechbubble> m_Speechbubble;  ///< the bubble over it, which goes with it
    int guest = 0;                                ///< the companion who is there for this scene only

    void Init() override;
    void onFrame() override;
    void onLateFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine perform();
    void EndStep();
    void OnClickStepButton() { NextStep(); }
    void OnClickTouchButton();
    void OnClickBlockCheckButton();
    void pinArrow(const engine::Node& target);
    bool isWindowOpen() const;

    engine::Part<engine::Node> m_Contents, m_EntryPanel, m_TouchEffectTR;
    engine::Part<engine::Text> m_TitleText, m_SubTitleText;
    engine::Part<engine::Button> m_TouchButton, m_BlockCheckButton, m_CurStepButton;
    std::vector<engine::Part<engine::Node>> windows_;
    const MainQuestData* m_MainQuestData = nullptr;  ///< none between scenes
    bool touched_ = false;                           ///< the player has touched the current line or arrow
    bool strikes_ = false, holdsBattle_ = false, failed_ = false, hasUnlocked_ = false;
};
