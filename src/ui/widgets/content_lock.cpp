/*
 * Keeps controls closed until a main quest opens them. A lock judges itself in Setup, which runs
 * when it is enabled or its keyword changes, and opens through OnOpenContent when QuestLocks
 * reports its quest. The derived classes give callers access to these steps, and
 * UIButtonWithContent also listens for the start of its quest.
 */
#include "ui/widgets/content_lock.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/toggle.h"
#include "ui/feature_calls.h"
#include "ui/shared/ui_alert_message_popup.h"

using namespace engine;

COMPONENT(ContentLock);
COMPONENT(UILockPanelWithMainQuest);
COMPONENT(UIContentButtonWithMainQuest);
COMPONENT(UIButtonWithContent);
COMPONENT(UIMenuToggle);

void ContentLock::settings(Settings& s) { s("quest", m_strUnLockMainQuestKeyword); }
/// Listed, because searching the whole scene for them takes two frames.
static std::vector<ContentLock*>& allLocks() {
    static auto& locks = *new std::vector<ContentLock*>;  // never freed: the tree is destroyed later
    return locks;
}

ContentLock::ContentLock() { allLocks().push_back(this); }
ContentLock::~ContentLock() { std::erase(allLocks(), this); }

void ContentLock::setupAll() {
    for (ContentLock* lock : std::vector(allLocks()))
        if (lock->alive() && !lock->UnLockContent()) lock->Setup();
}

void ContentLock::parts(Binder& b) { b("LockPanel", m_LockPanel); }

void ContentLock::onCreated() {
    QuestLocks::get().questUnlocks.add(this, [this](const std::string& quest) { OnOpenContent(quest); });
    // The panel is optional. The touch goes through the virtual explain, so a derived lock can
    // give its own reason.
    if (m_LockPanel) m_LockPanel->need<Button>().clicked.add(this, [this] { explain(); });
}

void ContentLock::Setup() {
    // Judged afresh, so a new keyword can also close an open lock. Opening here does not raise
    // OnComplateMainQuest.
    m_bUnLockContent =
        m_strUnLockMainQuestKeyword.empty() || QuestLocks::get().CheckClearedMainQuest(m_strUnLockMainQuestKeyword);
    if (m_LockPanel) m_LockPanel->show(!m_bUnLockContent);
}

void ContentLock::setKeyword(const std::string& keyword) {
    m_strUnLockMainQuestKeyword = keyword;
    Setup();
}

void ContentLock::OnOpenContent(const std::string& quest) {
    if (m_bUnLockContent || quest != m_strUnLockMainQuestKeyword) return;
    // Set before the event is raised, so that its listeners already see the lock open.
    m_bUnLockContent = true;
    if (m_LockPanel) m_LockPanel->hide();
    OnComplateMainQuest();
}

void ContentLock::explain() { QuestLocks::get().explainQuest(m_strUnLockMainQuestKeyword); }

Button& UIContentButtonWithMainQuest::ContentButton() const { return *node().first<Button>(); }

void UIButtonWithContent::explain() { refuse("해당 컨텐츠는 잠겨있습니다."); }
void UIButtonWithContent::onCreated() {
    // Without the base call the lock would not listen for questUnlocks, and its panel would not
    // answer a touch.
    ContentLock::onCreated();
    QuestLocks::get().questStarted.add(this, [this](const std::string& quest) { OnOpenContent(quest); });
}

// Qualified, since inside the class Toggle names this method.
Toggle& UIMenuToggle::Toggle() const { return node().need<engine::Toggle>(); }
