#pragma once
#include "ui/stack/ui_popup_base.h"

/// An open popup.
struct UICallBackFunc {
    std::string Name;  ///< of its node
    engine::Part<UIPopupBase> Popup;
    int Depth = 0;  ///< below 0: neither the back key nor its name closes it
};

/// The popup stack: it keeps the open popups in the order in which they were shown, so that the back key closes the
/// right one. While one of them covers the whole screen, the battle is muted.
class UIManager : public engine::Component {
  public:
    std::vector<UICallBackFunc> m_UICallBackFuncList;  ///< the topmost last

    /// Forgets what was open in a scene that is gone.
    void Setup();

    /// The popup of that class, open or not; none if there is none.
    UIPopupBase* find(const std::string& name) const;
    bool ShowPopup(const std::string& name);
    /// The back key: closes the topmost popup, if it lets itself be closed.
    void ClosePopup();
    void ClosePopup(const std::string& _name);
    /// Closes all popups but those above the game, such as the battery saver.
    void CloseAllPopup();

    void AddCallBack(const std::string& _name, UIPopupBase* _popup, int _depth);
    void RemoveCallBack(const std::string& _name);
    /// Draws that popup above its neighbours.
    void MustSetAsLastSiblingPopup(const std::string& _name);

  private:
    UICallBackFunc* entry(const std::string& name);
    void muteBattleIfCovered();
    bool muted_ = false;
};
