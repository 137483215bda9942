/*
 * Shows one card per entry of a fixed list of modes and opens the chosen mode's screen. Init
 * creates the cards once with their picture, click handler and lock; Setup then fills them from
 * the dungeon and raid tables. A card's index links the list, the table rows and the node name, so
 * all of them must keep the same order.
 */
#include "dungeons/hub/ui_dungeon_select_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/hub/ui_dungeon_card.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "ui/navigation.h"
#include "ui/widgets/content_lock.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIDungeonSelectPopup);

namespace {
// What a card needs beyond its table row: the screen a click opens, the sprite, and the main quest
// keyword handed to its lock.
struct Mode {
    const char *screen, *picture, *quest;
};
/// In the order of the dungeon table, then of the raid table. The tower opens together with the hub itself.
const Mode modes[] = {
    {"UITowerDungeonPopup", "ui/hub-tower", ""},
    {"UIMonsterAppearsPopup", "ui/hub-monster", "Monster Appears"},
    {"UIMagicStoneUnderGroundDungeonPopup", "ui/hub-underground", "Legendary Magic Stone"},
    {"UIBossRaidPopup", "ui/hub-boss-raid", DungeonManager::m_RaidDungeonkeyword},
    {"UINightRaidPopup", "ui/hub-night-raid", DungeonManager::m_NightDungeonkeyword},
};
}  // namespace

void UIDungeonSelectPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("SelectDungeonPanel", m_SelectDungeonPanel);
    b("SelectDungeonPanel/Content", m_DungeonDataListTR);
}

void UIDungeonSelectPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    fill<UIDungeonCard>(*m_DungeonDataListTR, modes, [this](UIDungeonCard& card, const Mode& mode) {
        // Taken before the card is added, so it equals the position in modes: the first card gets
        // 0. The click handler keeps its own copy.
        const int idx = int(m_DungeonCards.size());
        m_DungeonCards.push_back(&card);
        card.node().name = "DungeonCard" + std::to_string(idx);
        card.m_IconImage->setSprite(mode.picture);
        card.m_CardBtn->clicked.add(this, [this, idx] { OnClickDungeonCard(idx); });
        ContentLock& lock = *card.node().get<ContentLock>();
        // The lock has to know its keyword before its Setup runs.
        lock.m_strUnLockMainQuestKeyword = mode.quest;
        lock.Setup();
    });
}

void UIDungeonSelectPopup::Setup() {
    m_TopUI->SetupTitle(ownText("미궁"));
    SetAcitveSelectPanel(true);
    const auto& dungeonRows = game().DataManager()->serializableDungeonData.datas;
    const auto& raidRows = game().DataManager()->serializableRaidData.datas;
    for (size_t i = 0; i < m_DungeonCards.size(); i++) {
        UIDungeonCard& card = *m_DungeonCards[i];
        // Dungeon rows come first, then raid rows. With three dungeon rows and two raid rows, card
        // 3 shows raid row 0 and card 4 raid row 1. Cards beyond the rows are hidden, and rows
        // beyond the cards are not shown.
        card.node().show(i < dungeonRows.size() + raidRows.size());
        // A hidden card has no row, so the check for being shown keeps the raid index inside its
        // table.
        if (i < dungeonRows.size()) card.Setup(dungeonRows[i]);
        else if (card.node().isShown()) card.Setup(raidRows[i - dungeonRows.size()]);
    }
}

void UIDungeonSelectPopup::ShowPopup(int idx) {
    // The overload without arguments comes from UIPopupBase; the popup is opened first and
    // scrolled afterwards.
    ShowPopup();
    MoveContent(idx);
}

void UIDungeonSelectPopup::OnClickDungeonCard(int idx) {
    playSelectSound();
    // The cast turns a negative index into a huge one, so a single comparison rejects -1 as well
    // as 5.
    if (size_t(idx) < std::size(modes)) goTo(modes[idx].screen);
}

void UIDungeonSelectPopup::SetAcitveSelectPanel(bool bActive) { m_SelectDungeonPanel->node().show(bActive); }

// Null for an index outside the cards, negative ones included; MoveContent relies on this and then
// leaves the scroll where it is.
UIDungeonCard* UIDungeonSelectPopup::GetDungeonCardToIndex(int idx) const {
    return size_t(idx) < m_DungeonCards.size() ? m_DungeonCards[size_t(idx)].get() : nullptr;
}

void UIDungeonSelectPopup::MoveContent(int index) {
    if (const UIDungeonCard* card = GetDungeonCardToIndex(index)) m_SelectDungeonPanel->show(card->node());
}
