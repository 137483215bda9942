#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

/// Where a popup lives and what it covers.
enum class EPOPUP_TYPE : int32_t {
    FULL_SCREEN_POPUP = 0,
    NONE_FULL_SCREEN_POPUP = 1,
    ALWAYS_OPEN_POPUP = 2,
    NONE_POPUP = 3
};

/// Base of every popup. A popup exists in its scene from the start and is only shown and hidden.
class UIPopupBase : public engine::Component {
  public:
    EPOPUP_TYPE m_PopupType = EPOPUP_TYPE::NONE_POPUP;
    bool m_bInitialized = false;
    bool m_bCantClosePopup = false;     ///< the back key does not close it
    bool m_bFixedSiblingIndex = false;  ///< opening it does not bring it to the front
    engine::OneShot<> m_OnClose;        ///< called once, when it next closes

    UIPopupBase();
    ~UIPopupBase() override;
    /// Every popup there is, hidden ones included.
    static const std::vector<UIPopupBase*>& all();

    /// Once, before anything else: binds its buttons. Do not call it; call `prepare`.
    virtual void Init() {}
    /// Each time it is shown: brings its content up to date.
    virtual void Setup() {}
    /// Each time it closes: clears the state of this showing.
    virtual void Release() {}

    virtual void ShowPopup();
    /// Opens it on a page and a tab, if it has pages.
    virtual void ShowPage(int /*page*/, int /*tab*/) { ShowPopup(); }
    virtual void ClosePopup();
    bool isOpen() const { return node().isShown(); }
    /// Whether the battle is muted while it is open.
    virtual bool coversBattle() const { return m_PopupType == EPOPUP_TYPE::FULL_SCREEN_POPUP; }

    bool CantClosePopup() const { return m_bCantClosePopup; }
    bool FixedSiblingIndex() const { return m_bFixedSiblingIndex; }
    /// The name by which `goTo` and `UIManager::find` know it.
    std::string className() const;

    void prepare();
    void onStarted() override { prepare(); }

  protected:
    /// The first step of every `ShowPopup`. A popup with a depth below 0 cannot be closed by the back key or by name.
    void open(int depth = 0);
};
