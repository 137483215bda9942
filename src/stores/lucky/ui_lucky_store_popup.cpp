/*
 * Lists the games of chance from one constant table and opens the one that is chosen. Init sets up
 * each entry once, with its name, sign, prizes and play button, and Setup refreshes only the
 * ticket count and the button's state. Setup also runs when a game's popup closes, since playing
 * may have changed the tickets. An entry's place in the list is its index in the table, which is
 * what OnClickPlayButton takes.
 */
#include "stores/lucky/ui_lucky_store_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/item_ids.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UILuckyStorePopup);

namespace {

using namespace itemId;

// The number of tickets a day is only displayed here and limits nothing. The ticket must be an id
// the ItemManager knows, and the popup a name the UIManager can find, because both results are
// used directly.
const struct Game {
    const char *name, *sign, *popup;
    int ticket, ticketsADay;
    std::vector<int> prizes;
} games[] = {
    {"name_mini_game_dart", "minigame/sign-darts", "UIMiniGameDartPopUp", dart, 1, {townCoin}},
    {"name_slot_machine", "minigame/sign-slots", "UISlotMachinePopup", slotMachineTicket, 3, {gold, ruby}},
    {"name_roulette", "minigame/sign-roulette", "UIRouletteePopUp", rouletteTicket, 3, {transcendentalStone}},
};

const ItemDataBase* item(int id) { return game().ItemManager()->GetItemData(id); }

}  // namespace

void UILuckyStorePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Games", games_);
}

void UILuckyStorePopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    fill(*games_, games, [this](Node& entry, const Game& row) {
        // Taken from the node's position, so the entries must stand in the order of the table,
        // with no other node before them.
        const int index = entry.siblingIndex();
        entry.name = std::to_string(index);
        entry.find("NameText")->get<Text>()->setKey(row.name);
        entry.find("Sign")->get<Image>()->setSprite(row.sign);
        entry.find("Tickets/Heading/Icon")->get<Image>()->setSprite(iconOf(item(row.ticket)->icon_name));
        fill<UIItemCard>(*entry.find("Prizes"), row.prizes, [](UIItemCard& card, int id) { card.Setup(item(id)); });
        // Added here and not in Setup, which runs many times and would add one more handler on
        // each run.
        entry.find("PlayButton")->get<Button>()->clicked.add(this, [this, index] { OnClickPlayButton(index); });
    });
}

void UILuckyStorePopup::Setup() {
    fill(*games_, games, [this](Node& entry, const Game& row) {
        // Without a record the count is 0, so the roulette shows "0/3" and cannot be played; with
        // two tickets it shows "2/3".
        const UserDetailItemData* held = GetExpendablesUserData(row.ticket);
        entry.find("Tickets/Value")
            ->get<Text>()
            ->setText(std::to_string(held ? held->count : 0) + "/" + std::to_string(row.ticketsADay));
        showState(*entry.find("PlayButton"), possibleIf(held));
    });
}

void UILuckyStorePopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    game().SoundManager()->PlayBGMSound("QOV_BGM_LuckyStore", true);
}

void UILuckyStorePopup::ClosePopup() {
    // Read before the base call, which can end the open state. Closing a popup that was not open
    // must not switch the music back, as it never changed it.
    const bool wasOpen = isOpen();
    UIPopupBase::ClosePopup();
    if (wasOpen) game().SoundManager()->PlayPrevClipBGMSound();
}

const UserDetailItemData* UILuckyStorePopup::GetExpendablesUserData(int ticket) const {
    return game().ItemManager()->GetUserDetailItemData(ticket);
}

void UILuckyStorePopup::OnClickPlayButton(int index) {
    playSelectSound();
    if (index < 0 || index >= std::ssize(games)) return;
    const Game& chosen = games[index];
    if (!GetExpendablesUserData(chosen.ticket))
        return refuse(ownText("{0}가 부족합니다.", {nameOf(item(chosen.ticket)->textcode_name)}));
    UIPopupBase& popup = *game().UIManager()->find(chosen.popup);
    popup.ShowPopup();
    popup.m_OnClose.add([this] { Setup(); });
}
