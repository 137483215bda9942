#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
class Toggle;
}  // namespace engine

/// Locks a control until the main quest of its keyword unlocks it: its child "LockPanel" covers it, and a touch names
/// that quest. Code can still open what is behind it.
class ContentLock : public engine::Component {
  public:
    std::string m_strUnLockMainQuestKeyword;  ///< empty: never locked
    bool UnLockContent() const { return m_bUnLockContent; }
    engine::Event<> opened;  ///< raised if it unlocks while visible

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
    void unlock(const std::string& quest);
    virtual void explain();  ///< shows why it is locked

  private:
    bool m_bUnLockContent = false;
    engine::Part<engine::Node> m_LockPanel;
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
