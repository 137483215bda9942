#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
class Toggle;
}  // namespace engine

/// Locks a control until the main quest of its keyword unlocks it: its child "LockPanel" covers it, and a touch names
/// that quest. Code can still open what is behind it.
class ContentLock : public engine::Component {
  public:
    std::string m_strUnLockMainQuestKeyword;  ///< empty: never locked
    bool UnLockContent() const { return m_bUnLockContent; }
    engine::Event<> OnComplateMainQuest;  ///< its quest has just opened it

    /// Checks again whether it is locked.
    void Setup();
    /// The same for every lock that is still closed, hidden ones included.
    static void setupAll();

    ContentLock();
    ~ContentLock() override;

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  protected:
    void setKeyword(const std::string& keyword);
    void OnOpenContent(const std::string& quest);
    virtual void explain();  ///< shows why it is locked

  private:
    bool m_bUnLockContent = false;
    engine::Part<engine::Node> m_LockPanel;
};

/// The lock of a tab or a panel.
class UILockPanelWithMainQuest : public ContentLock {
  public:
    void SetupMainQuestKeyword(const std::string& keyword) { setKeyword(keyword); }
    void OnClickLockPanelButton() { explain(); }
};

/// The lock of a button on the HUD.
class UIContentButtonWithMainQuest : public ContentLock {
  public:
    void SetMainQuestKeyword(const std::string& keyword) { setKeyword(keyword); }
    void OnOpenMainQuest(const std::string& quest) { OnOpenContent(quest); }
    void OnClickLockButton() { explain(); }
    engine::Button& ContentButton() const;
};

/// A button that already unlocks when its quest starts, if it is visible at that time.
class UIButtonWithContent : public ContentLock {
  public:
    void onCreated() override;

  protected:
    void explain() override;
};

/// An entry of a list of toggles, with a lock.
class UIMenuToggle : public ContentLock {
  public:
    engine::Toggle& Toggle() const;
};
