/*
 * Keeps the list of open popups that decides what the back key closes and whether the battle is
 * heard. A popup enters through AddCallBack when it opens and leaves through RemoveCallBack when
 * it closes. The closing methods therefore call the popup, which then takes itself off the list.
 * Each change of the list is followed by muteBattleIfCovered.
 */
#include "ui/stack/ui_manager.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/kinds.h"
#include "ui/stack/system_popup_panel.h"

using namespace engine;

COMPONENT(UIManager);
MANAGER(UIManager, "UIManager");

void UIManager::Setup() {
    m_UICallBackFuncList.clear();
    muteBattleIfCovered();
}

// The pointer is valid only until the list next changes.
UICallBackFunc* UIManager::entry(const std::string& name) {
    for (UICallBackFunc& one : m_UICallBackFuncList)
        if (one.Name == name) return &one;
    return nullptr;
}

UIPopupBase* UIManager::find(const std::string& name) const {
    for (UIPopupBase* popup : UIPopupBase::all())
        if (popup->node().alive() && popup->className() == name) return popup;
    return nullptr;
}

bool UIManager::ShowPopup(const std::string& name) {
    UIPopupBase* popup = find(name);
    if (popup) popup->ShowPopup();
    return popup;
}

void UIManager::AddCallBack(const std::string& _name, UIPopupBase* _popup, int _depth) {
    // A popup shown again while it is open keeps its place and depth.
    if (entry(_name)) return;
    Node& node = _popup->node();
    if (!_popup->FixedSiblingIndex()) {
        const Node* below = nullptr;
        for (const UICallBackFunc& one : m_UICallBackFuncList)
            if (one.Popup && !one.Popup->FixedSiblingIndex() && one.Popup->node().parent() == node.parent())
                below = &one.Popup->node();
        node.toBack();
        // With siblings A, B and the new P, where B is the open one below, toBack gives P, A, B,
        // and index 2, where B stands, gives A, B, P.
        if (below) node.setSiblingIndex(below->siblingIndex());  // where it stands now, before this one leaves the back
    }
    m_UICallBackFuncList.push_back({_name, _popup, _depth});
    muteBattleIfCovered();
}

void UIManager::RemoveCallBack(const std::string& _name) {
    if (std::erase_if(m_UICallBackFuncList, [&](auto& one) { return one.Name == _name; })) muteBattleIfCovered();
}

void UIManager::MustSetAsLastSiblingPopup(const std::string& _name) {
    if (UICallBackFunc* one = entry(_name); one && one->Popup) one->Popup->node().toFront();
}

void UIManager::ClosePopup() {
    if (m_UICallBackFuncList.empty()) return;
    // A copy, since closing the popup removes this entry. If the topmost one refuses, nothing
    // beneath it is closed instead.
    const UICallBackFunc top = m_UICallBackFuncList.back();
    if (top.Popup && top.Depth >= 0 && !top.Popup->CantClosePopup()) top.Popup->ClosePopup();
}

void UIManager::ClosePopup(const std::string& _name) {
    const UICallBackFunc* one = entry(_name);
    // Unlike the back key, a close by name ignores CantClosePopup.
    if (one && one->Popup && one->Depth >= 0) Part(one->Popup)->ClosePopup();
}

void UIManager::CloseAllPopup() {
    // Walks a copy, because a close takes its entry out of the list. Neither Depth nor
    // CantClosePopup holds a popup open here.
    for (const UICallBackFunc& one : std::vector(m_UICallBackFuncList)) {
        if (!one.Popup) RemoveCallBack(one.Name);
        if (!one.Popup || one.Popup->node().above<SystemPopupPanel>()) continue;
        one.Popup->ClosePopup();
        // A popup may take the first close as a step back, such as out of a full view.
        if (one.Popup && entry(one.Name)) one.Popup->ClosePopup();
    }
}

void UIManager::muteBattleIfCovered() {
    const bool covered = std::any_of(m_UICallBackFuncList.begin(), m_UICallBackFuncList.end(),
                                     [](auto& one) { return one.Popup && one.Popup->coversBattle(); });
    // Only a change goes on to the sound manager, so a second covering popup does not mute again.
    if (covered == std::exchange(muted_, covered)) return;
    if (auto* sounds = game().SoundManager()) sounds->SetMutePlayInGameSound(covered);
}
