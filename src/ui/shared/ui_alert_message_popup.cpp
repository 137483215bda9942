/*
 * Floats short text messages over the game, and a separate alert for a changed value. Both text
 * methods go through nextRow, which shows the popup, picks a row and sets its tag handling; the
 * row then gets the message and m_fShowTime. The free functions at the end reach the same popup
 * through the SubPopupPanel of game(), so that panel must exist before they are called.
 */
#include "ui/shared/ui_alert_message_popup.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "ui/shared/ui_change_alert_message.h"
#include "ui/shared/ui_system_alert_message.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIAlertMessagePopup);

void UIAlertMessagePopup::parts(Binder& b) {
    b("Content/SystemAlertMessage", rows_);
    b("Content/PowerLane/ChangeAlertMessage", m_UIChangeAlertMessage);
}

void UIAlertMessagePopup::ShowPopup() {
    prepare();
    node().show();
}

void UIAlertMessagePopup::ClosePopup() {
    Release();
    node().hide();
}

UISystemAlertMessage& UIAlertMessagePopup::nextRow(bool tagged) {
    ShowPopup();
    auto& rows = rows_->children();
    auto free = std::find_if(rows.begin(), rows.end(), [](Node* row) { return !row->isShown(); });
    // When all rows are shown, the oldest is taken over, so a new message never waits. With rows
    // A, B, C in that order, A is reused and goes behind C in the list, which makes B the next to
    // give way. The container must hold at least one row.
    Node& row = free == rows.end() ? *rows.front() : **free;
    row.toFront();
    // Set on each use, since a row that last showed a tagged message may now get plain text.
    row.first<Text>()->setTags(tagged);
    return *row.get<UISystemAlertMessage>();
}

void UIAlertMessagePopup::ShowAlertMessage(const std::string& _text, Colour _color, std::function<void()> _endFunc) {
    nextRow(false).ShowAlertMessage(_text, _color, m_fShowTime, std::move(_endFunc));
}

void UIAlertMessagePopup::showTaggedMessage(const std::string& text, Colour colour) {
    nextRow(true).ShowAlertMessage(text, colour, m_fShowTime, nullptr);
}

void UIAlertMessagePopup::ShowChangeValueMessage(const std::string& iconname, double mainValue, double subValue,
                                                 bool isRefrash) {
    ShowPopup();
    m_UIChangeAlertMessage->ShowChangeValueAlertText(iconname, mainValue, subValue, m_fShowTime, isRefrash);
}

void UIAlertMessagePopup::Release() {
    for (auto* row : rows_->all<UISystemAlertMessage>()) row->Release();
    m_UIChangeAlertMessage->Release();
}

void refuse(const std::string& text) {
    game().SubPopupPanel()->m_UIAlertMessagePopup->ShowAlertMessage(ownText(text),
                                                                    game().ResourcesManager()->SystemColor);
}

void tell(const std::string& text) {
    game().SubPopupPanel()->m_UIAlertMessagePopup->ShowAlertMessage(ownText(text),
                                                                    game().ResourcesManager()->LargeItemsColor);
}
