/*
 * Fills the parts that the store pages share and carries out a purchase. Setup() remembers the
 * row, writes its texts, lets the subclass draw its own contents and finally updates the lock. A
 * purchase goes through CallBackPurchase(), which acquires the remembered row, draws the page
 * again and then fires `purchased` so that the tabs can follow.
 */
#include "stores/packages/ui_store_panel_base.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/quests.h"
#include "engine/scene/binder.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "stores/packages/package.h"
#include "ui/widgets/numbers.h"

using namespace engine;

void UIStorePanelBase::parts(Binder& b) {
    b("TitleText", title_);
    b("ExplainText", explain_);
    b("LockPanel", m_LockPanel);
    b("LockPanel/Plate/QuestNameText", m_LockQuestNameText);
    b("LockPanel/Plate/QuestStageText", m_LockQuestStageText);
    // The trade pass has buttons of its own.
    b.maybe("PurchaseButton", m_PurchasButton);
    b.maybe("PurchaseButton/Face/Words/Text", m_PriceText);
    b.maybe("PurchasedPanel", m_PurchasedPanel);
}

void UIStorePanelBase::onCreated() {
    if (m_PurchasButton) m_PurchasButton->clicked.add(this, [this] { OnClickPurchaseButton(); });
}

void UIStorePanelBase::Setup(const StoreData* row) {
    // A null row also ends here, so Refrash() does nothing before a first row was accepted.
    if (!row || !shows(*row)) return;
    m_StoreData = row;
    title_->setKey(row->textcode_name);
    explain_->setText(explanationOf(row->textcode_explain));
    if (m_PriceText) m_PriceText->setText(row->is_free ? ownText("FREE") : plainNumber(row->price));
    showHad(package::isHad(*row));
    draw(*row);
    drawLock();
}

void UIStorePanelBase::showHad(bool had) {
    // The button and the purchased panel go together: a page with the button must have the panel
    // as well, since it is used untested below.
    if (!m_PurchasButton) return;
    m_PurchasButton->node().show(!had);
    m_PurchasedPanel->show(had);
}

void UIStorePanelBase::drawLock() {
    const QuestManager& quests = *game().QuestManager();
    // The quest may be null, in which case both lock texts are emptied.
    const MainQuestData* quest = quests.GetMainQuestData(m_StoreData->unlock_quest_keyword);
    // What a cut-scene is handing over, or has handed over, is not locked any more.
    const bool isInItsScene = m_StoreData->store_type == ESTORE_TYPE::SDT_SPECIAL_STORE && quests.IngMainQuest() &&
                              quests.CurrentMainQuestData() == quest;
    // The panel covers the page only if the row is locked, not yet had and not part of the running
    // cut-scene.
    m_LockPanel->show(!package::isUnlocked(*m_StoreData) && !package::isHad(*m_StoreData) && !isInItsScene);
    m_LockQuestNameText->setText(quest ? "[" + nameOf(quest->textcode_name) + "]" : "");
    // A target stage of 30 gives "30 스테이지 클리어 필요".
    m_LockQuestStageText->setText(quest ? ownText("{0} 스테이지 클리어 필요", {std::to_string(quest->target_stage)})
                                        : "");
}

bool UIStorePanelBase::CallBackPurchase(bool granted) {
    // The order matters: a refused purchase never reaches acquire(), and a failed acquire()
    // redraws and announces nothing.
    if (!granted || !m_StoreData || !package::acquire(*m_StoreData)) return false;
    Refrash();
    purchased();
    return true;
}
