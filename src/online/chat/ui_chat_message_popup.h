#pragma once
#include "backend/chat_event_data.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class InputField;
class Scroll;
class ToggleGroup;
}  // namespace engine
struct ItemDataBase;

/// The chat window. It keeps the lines while it is closed; with the chat switched off it shows only local system lines.
class UIChatMessagePopup : public UIPopupBase {
  public:
    const std::vector<ChatEventData>& shownLines() const;
    engine::Event<> linesChanged;

    void OnChat(const std::string& nickname, const std::string& line);
    void OnBackEndChat(const std::string& nickname, const std::string& line) { OnChat(nickname, line); }
    void SendMsg();

    void ShowContent() { ShowPopup(); }
    void CloseContent() { ClosePopup(); }

    // --- system lines, in system_lines.cpp ---
    void OnSystemChat_DiscoveryNewWorld(const std::string& world);
    void OnSystemChat_CharacterLevelUp(const std::string& character, int level);
    void OnSystemChat_AdventurerRatingUp();
    void OnSystemChat_ClearNewStage(int stage);
    void OnSystemChat_EquippedItem(const ItemDataBase& item);
    void OnSystemChat_StartMainQuest(const std::string& quest);
    void OnSystemChat_EndMainQuest(const std::string& quest);
    /// Announces an item rated A or S to the whole channel.
    void OnSystemChat_BoxOpenItem(const ItemDataBase* item);
    void OnSystemChat_GetNewItem(const ItemDataBase* item) { OnSystemChat_BoxOpenItem(item); }
    void OnSystemChat_PurchaseItem(const ItemDataBase& item);
    void OnSystemChat_ResultBossChellenge(const std::string& result);
    void OnSystemChat_CravanStart(const std::string& destination);
    void OnSystemChat_CravanArrival(const std::string& destination);
    void OnSystemChat_CravanEvent(const std::string& event);

    void Init() override;
    void Setup() override;
    void Release() override;
    void parts(engine::Binder& b) override;

  private:
    /// Sends a line to the channel, which echoes it. A local line, or any line without a channel, is shown at once.
    void say(const char* token, const std::string& text);
    void systemLine(const char* format, const std::vector<std::string>& values = {});
    void listenToDeeds();
    void switchChat(bool on);
    void redraw();

    std::vector<ChatEventData> systemLines_;
    bool m_bIsActive = true;
    EChatMessageType m_ChatMessageType{};  ///< the selected tab; every tab shows the same list
    engine::Part<engine::Scroll> list_;
    engine::Part<engine::ToggleGroup> onOff_, tabs_;
    engine::Part<engine::InputField> input_;
    engine::Part<engine::Button> send_, close_, outside_;
    engine::Part<engine::Node> lock_;
};

/// The chat window of the battle scene.
UIChatMessagePopup& chat();
