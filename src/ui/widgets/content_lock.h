#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
class Toggle;
}  // namespace engine

/// Keeps a control closed until the main quest of its keyword opens it: its child "LockPanel" lies over it, and a touch
/// tells which quest that is. Code can open what lies behind all the same.
class ContentLock : public engine::Component {
  public:
    std::string m_strUnLockMainQuestKeyword;  ///< empty: never locked
    bool UnLockContent() const { return m_bUnLockContent; }
    engine::Event<> OnComplateMainQuest;  ///< its quest has just opened it

    /// Looks again whether it is locked.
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
    virtual void explain();  ///< why it is closed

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

/// A button that opens already when its quest begins, as long as it stays in sight.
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
