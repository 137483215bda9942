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
    bool m_bCantClosePopup = false;     ///< not by the back key
    bool m_bFixedSiblingIndex = false;  ///< keeps its place before or behind the others
    engine::OneShot<> m_OnClose;        ///< once, when it next closes

    UIPopupBase();
    ~UIPopupBase() override;
    /// Every popup there is, hidden ones included.
    static const std::vector<UIPopupBase*>& all();

    /// Once, before anything else: binds its buttons. Do not call it; call `prepare`.
    virtual void Init() {}
    /// Each time it is shown: brings its content up to date.
    virtual void Setup() {}
    /// Each time it closes: forgets what only this showing needed.
    virtual void Release() {}

    virtual void ShowPopup();
    /// Where it has pages: that one, with a tab on it.
    virtual void ShowPage(int /*page*/, int /*tab*/) { ShowPopup(); }
    virtual void ClosePopup();
    bool isOpen() const { return node().isShown(); }
    /// Nothing can be heard of the battle behind it.
    virtual bool coversBattle() const { return m_PopupType == EPOPUP_TYPE::FULL_SCREEN_POPUP; }

    bool CantClosePopup() const { return m_bCantClosePopup; }
    bool FixedSiblingIndex() const { return m_bFixedSiblingIndex; }
    /// The name under which others ask for it.
    std::string className() const;

    void prepare();
    void onStarted() override { prepare(); }

  protected:
    /// What every way of showing it begins with. A popup with a depth below 0 cannot be closed by the back key or by
    /// name.
    void open(int depth = 0);
};
