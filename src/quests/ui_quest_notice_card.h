#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIFadeInOut;
struct DailyQuestData;
struct MainQuestData;
struct QuestDataBase;

/// A card of the HUD's quest tracker: the quest's name, current task, progress and reward. It flashes when its content
/// changes, opens the quest screen on a touch, and can be folded.
class QuestNoticeCard : public engine::Component {
  public:
    /// The flash.
    void ShowFadeInOut();
    void HideFadeInOut();
    void OnClickContentButton();
    void OnClickShowHideButton() { setFolded(m_bShowContent); }

    void onCreated() override;
    void onDisabled() override { HideFadeInOut(); }
    void parts(engine::Binder& b) override;

  protected:
    struct Words {
        std::string name, task, count;
        float done = 0;  ///< from 0 to 1, where something is counted
    };
    void show(const QuestDataBase& quest, int step, const Words& words);
    virtual const char* place() const = 0;

  private:
    void setFolded(bool folded);
    engine::Part<engine::Button> m_ContentButton, m_HideShowButton;
    engine::Part<engine::Node> m_HideShowButtonImage, gauge_;
    engine::Part<engine::Text> m_NameText, m_ExplainText, countText_, rewardText_;
    engine::Part<engine::Image> fill_, rewardImage_;
    engine::Part<UIFadeInOut> m_FadeInOut;
    int id_ = 0, m_iCurrentStep = 0;  ///< of what was shown last
    bool m_bShowContent = true;
};

class UIQuestNoticeCard : public QuestNoticeCard {
  public:
    void SetupCard(const MainQuestData* quest);

  private:
    const char* place() const override { return "UIQuestPopup 0"; }
};

class UIDailyQuestNoticeCard : public QuestNoticeCard {
  public:
    void SetupCard(const DailyQuestData* quest);

  private:
    const char* place() const override { return "UIQuestPopup 1"; }
};
