/*
 * Keeps a list of all popups that exist, and takes a popup through Init once, Setup at each
 * showing and Release at each close.
 */
#include "ui/stack/ui_popup_base.h"

#include <typeinfo>

#include "core/game_manager.h"
#include "ui/stack/ui_manager.h"

static std::vector<UIPopupBase*>& everyone() {
    static std::vector<UIPopupBase*> list;
    return list;
}
const std::vector<UIPopupBase*>& UIPopupBase::all() { return everyone(); }
UIPopupBase::UIPopupBase() { everyone().push_back(this); }
UIPopupBase::~UIPopupBase() { std::erase(everyone(), this); }

void UIPopupBase::prepare() {
    // The flag is set before Init runs, so a prepare called from within Init returns at once.
    if (std::exchange(m_bInitialized, true)) return;
    Init();
}

void UIPopupBase::open(int depth) {
    if (auto* stack = game().UIManager()) stack->AddCallBack(node().name, this, depth);
    node().show();
    prepare();
}

void UIPopupBase::ShowPopup() {
    open();
    Setup();
}

void UIPopupBase::ClosePopup() {
    // The callbacks run while the popup is still on the stack and before Release clears its state.
    m_OnClose();
    m_OnClose.clear();  // what was added meanwhile was meant for this showing
    Release();
    if (auto* stack = game().UIManager()) stack->RemoveCallBack(node().name);
    node().hide();
}

std::string UIPopupBase::className() const {
    const std::string_view mangled = typeid(*this).name();  // the length, then the name
    // With GCC or Clang, "13UINoticePopup" becomes "UINoticePopup".
    return std::string(mangled.substr(mangled.find_first_not_of("0123456789")));
}
