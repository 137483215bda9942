/*
 * Shows one house of the street, which opens its popup when touched or explains why it is locked.
 * Setup turns a table row into the picture, the name and the two grounds for a lock: content still
 * in preparation, or a main quest not yet done. showLock combines them, and it runs again whenever
 * a main quest is completed.
 */
#include "world/town/ui_buliding_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/quests.h"
#include "data/town.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"

using namespace engine;

COMPONENT(UIBulidingCard);

void UIBulidingCard::parts(Binder& b) {
    ContentLock::parts(b);
    b("", m_BuildingBtn);
    b("Face/IconImage", m_IconImage);
    b("Names/Text", m_NameText);
    b("LockPanel", lock_);
    b("LockPanel/Sign/Text", lockText_);
}

void UIBulidingCard::onCreated() {
    ContentLock::onCreated();
    OnComplateMainQuest.add(this, [this] { showLock(); });
    m_BuildingBtn->clicked.add(this, [this] { OnClickBuilding(); });
}

void UIBulidingCard::Setup(const ::TownBuildingData& row) {
    m_TownBuildingData = &row;
    m_MainQuestData = game().QuestManager()->GetMainQuestData(row.target_main_quest_keyword);
    // The word "null" in the table marks a house without a popup, which stays locked whatever its
    // quest says.
    m_bGettingReadyContent = row.popup_type_name == "null";
    m_strUnLockMainQuestKeyword = m_MainQuestData ? m_MainQuestData->keyword : "";
    // TownMapCtrl::GetBulidingCard finds the house by this name.
    node().name = row.popup_type_name;
    m_NameText->setText(nameOf(row.textcode_name));
    m_IconImage->setSprite("town/" + row.icon_name);
    // For a house in preparation, the quest merely selects which of the two texts is shown.
    if (m_bGettingReadyContent) lockText_->setText(ownText(m_MainQuestData ? "공사중입니다." : "준비중입니다."));
    else if (m_MainQuestData) lockText_->setText(nameOf(m_MainQuestData->textcode_name));
    ContentLock::Setup();
    showLock();
}

void UIBulidingCard::showLock() {
    const bool locked = m_bGettingReadyContent || !UnLockContent();
    lock_->show(locked);
    m_BuildingBtn->setUsable(!locked);
    m_IconImage->colour = locked ? Colour::hex("A8A2C4") : Colour();
}

void UIBulidingCard::OnClickBuilding() {
    // A touch before Setup has no row to go by and does nothing.
    if (!m_TownBuildingData) return;
    playSelectSound();
    goTo(m_TownBuildingData->popup_type_name);
}

void UIBulidingCard::OnLockButton() {
    playSelectSound();
    // The sign's own text serves as the message here; a house waiting for its quest leaves the
    // explaining to ContentLock.
    if (m_bGettingReadyContent) refuse(lockText_->text());
    else if (m_MainQuestData) ContentLock::explain();
}
