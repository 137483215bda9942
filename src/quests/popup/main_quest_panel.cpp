/*
 * Lets the player browse the main quests and see the tasks and rewards of the selected one.
 * MainQuestPanel::Setup builds the rows, keeps or chooses a selection and then fills the right
 * side from it. Cards report clicks by their position among their siblings, so the order of the
 * cards must match the quest rows and the shortcut list. A change of the main quest rebuilds an
 * active panel, and enabling it starts again from the first row.
 */
#include "quests/popup/main_quest_panel.h"

#include "battle/scenery/map_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "quests/main_quest_task.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIMainQuestListCard);
COMPONENT(UIQuestCard);
COMPONENT(MainQuestPanel);

static QuestManager& quests() { return *game().QuestManager(); }

// --- a quest of the list ---

/// "완료", "진행중" or nothing.
static std::string stateOf(const MainQuestData& quest) {
    if (quests().CheckClearedMainQuest(quest.id)) return ownText("완료");
    // A quest that is neither cleared nor current gets an empty text, for example one that comes
    // later in the same chapter.
    return quests().CheckCurrentMainQuest(quest.keyword) ? ownText("진행중") : "";
}

void UIMainQuestListCard::parts(Binder& b) {
    b("TouchPanel", m_Button);
    b("SelectPanel", m_SelectPanel);
    b("ClearPanel", m_ClearPanel);
    b("InnerPanel/TitleText", m_TitleText);
    b("InnerPanel/StateText", m_StateText);
}

void UIMainQuestListCard::onCreated() {
    m_Button->clicked.add(this, [this] {
        playSelectSound();
        // Only the position is passed on; the panel finds the quest through the card at that
        // position.
        node().above<MainQuestPanel>()->OnClickQuestCardButton(node().siblingIndex());
    });
}

void UIMainQuestListCard::Setup(const ::MainQuestData& quest) {
    m_MainQuestData = &quest;
    const bool isCleared = quests().CheckClearedMainQuest(quest.id);
    m_TitleText->setText(ownText("[메인] {0}", {nameOf(quest.textcode_name)}));
    m_StateText->setText(stateOf(quest));
    m_StateText->colour = isCleared ? game().ResourcesManager()->RiseColor : Colour();
    m_ClearPanel->show(isCleared);
}

const UserDetailMainQuestData* UIMainQuestListCard::UserDetailMainQuestData() const {
    auto& saved = game().UserManager()->m_UserQuestData;
    // A released card has no quest, so it has no record either.
    return m_MainQuestData ? saved.GetUserDetailMainQuestDataDontMakeData(m_MainQuestData->id) : nullptr;
}

// --- what a quest asks for ---

void UIQuestCard::parts(Binder& b) {
    b("UIStatsInfo", m_UIStatsInfo);
    b("ShortCutButton", m_ShortCutButton);
    b("StateText", m_StateText);
    b("ClearPanel", m_ClearPanel);
}

void UIQuestCard::onCreated() {
    m_ShortCutButton->clicked.add(
        this, [this] { node().above<MainQuestPanel>()->OnClickShotcutButton(node().siblingIndex()); });
}

void UIQuestCard::Setup(const MainQuestTask& task, bool isActiveShotCut) {
    const bool isDone = task.state == MainQuestTask::Done, isKnown = task.state != MainQuestTask::Waiting;
    m_ClearPanel->show(isDone);
    node().find("Active")->show(task.state == MainQuestTask::Active);
    m_ShortCutButton->node().show(isActiveShotCut);
    // The button and the state text exclude each other: a task with a shortcut shows no state.
    m_StateText->node().show(!isActiveShotCut);
    m_StateText->setText(isDone ? ownText("완료") : isKnown ? ownText("진행중") : "???");
    m_StateText->colour = isDone ? game().ResourcesManager()->RiseColor : Colour();
    m_UIStatsInfo->Setup(isKnown ? task.name : "???", isKnown ? task.count() : "???");
    // Set first as the colour of a finished task; the two calls below replace it for an unfinished
    // one, so they have to come later.
    m_UIStatsInfo->SetTextsColor(game().ResourcesManager()->NoItemsColor);
    if (!isDone) m_UIStatsInfo->SetNameTextColor(game().ResourcesManager()->LargeItemsColor);
    if (!isDone) m_UIStatsInfo->SetValueTextColor(Colour());
}

// --- the panel ---

void MainQuestPanel::parts(Binder& b) {
    b("LeftPanel/List/Content", list_);
    b("RightPanel/Banner", banner_);
    b("RightPanel/Title/NameText", nameText_);
    b("RightPanel/Title/ValueText", stateText_);
    b("RightPanel/ExplainText", m_QuestExplainText);
    b("RightPanel/Condition/Content", conditions_);
    b("RightPanel/RewardItem/List", m_RewardItems);
    b("RightPanel/ClaimButton", m_ClaimButton);
}

void MainQuestPanel::onCreated() {
    m_ClaimButton->clicked.add(this, [this] { OnClickClaimButton(); });
    // An inactive panel skips the work, since onEnabled runs Setup anyway.
    quests().OnChangedMainQuest.add(this, [this](auto*) {
        if (isActive()) Setup();
    });
}

void MainQuestPanel::onEnabled() {
    // Forgetting the selection makes Setup choose the first row, which is the current quest if
    // there is one.
    m_SelectedMainQuestData = nullptr;
    Setup();
    list_->parent()->get<Scroll>()->toStart();
}

/// The current one first.
static std::vector<const MainQuestData*> listed() {
    const MainQuestData* current = quests().CurrentMainQuestData();
    std::vector<const MainQuestData*> all;
    if (current) all.push_back(current);
    // With a current quest in chapter 3, chapters 1 to 3 are listed and chapter 4 is not. Without
    // a current quest the chapter limit falls away. The current quest is recognised by its
    // address, so it must point into this same list.
    for (const MainQuestData& quest : quests().GetMainQuestDataList())
        if (&quest != current && (!current || quest.chapter <= current->chapter)) all.push_back(&quest);
    return all;
}

void MainQuestPanel::Setup() {
    const auto rows = listed();
    // SetupRightPanel dereferences the selection, so an empty list has to leave here.
    if (rows.empty()) return Release();
    // An existing selection survives a rebuild, so a change of the main quest doesn't move the
    // player to another row.
    if (!m_SelectedMainQuestData) m_SelectedMainQuestData = rows.front();
    fill<UIMainQuestListCard>(*list_, rows, [this](UIMainQuestListCard& card, const MainQuestData* quest) {
        card.Setup(*quest);
        card.SetActiveSelected(quest == m_SelectedMainQuestData);
    });
    SetupRightPanel();
}

void MainQuestPanel::Release() {
    m_SelectedMainQuestData = nullptr;
    for (Text* text : {nameText_.get(), stateText_.get(), m_QuestExplainText.get()}) text->setText("");
    for (auto* card : list_->all<UIMainQuestListCard>()) card->Release();
    // Cards are hidden, not removed, so a position can belong to a card without a quest.
    // OnClickQuestCardButton therefore accepts shown cards only.
    for (Node* cards : {list_.get(), m_RewardItems.get()})
        for (Node* card : cards->children()) card->hide();
    showState(m_ClaimButton->node(), possibleIf(false));
}

void MainQuestPanel::OnClickQuestCardButton(int idx) {
    if (idx < 0 || idx >= std::ssize(list_->children()) || !list_->children()[size_t(idx)]->isShown()) return;
    m_SelectedMainQuestData = list_->children()[size_t(idx)]->get<UIMainQuestListCard>()->MainQuestData();
    // The whole panel is set up again, which moves the selection mark and refills the right side.
    Setup();
}

void MainQuestPanel::OnClickShotcutButton(int idx) {
    if (idx < 0 || idx >= int(m_ShotcutFuncList.size())) return;
    // A copy, because closing the popup or running the shortcut may refill the list that holds the
    // function.
    const auto go = m_ShotcutFuncList[size_t(idx)];
    node().above<UIPopupBase>()->ClosePopup();  // it would hide the town
    go();
}

void MainQuestPanel::SetupRightPanel() {
    const MainQuestData& quest = *m_SelectedMainQuestData;
    // The picture follows from the land in which the quest's target stage lies.
    banner_->setSprite("ui/quest-" + MapManager::landOf(quest.target_stage));
    nameText_->setText(nameOf(quest.textcode_name));
    stateText_->setText(stateOf(quest));
    showState(m_ClaimButton->node(), possibleIf(quests().CheckClearedMainQuest(quest.id)));
    m_QuestExplainText->setText(explanationOf(quest.textcode_explain));

    // Fetched before the cards are filled, because their number decides which cards may show a
    // shortcut.
    m_ShotcutFuncList = quests().GetShortCutFuncList(&quest);
    // Shortcut and card share one index, counted from the level and stage rows. With three
    // shortcuts, cards 0 to 2 can have a button, and only while their task is active.
    fill<UIQuestCard>(*conditions_, tasksOf(quest), [&](UIQuestCard& card, const MainQuestTask& task) {
        card.Setup(task,
                   task.state == MainQuestTask::Active && card.node().siblingIndex() < int(m_ShotcutFuncList.size()));
    });
    fill<UIItemCard>(*m_RewardItems, QuestManager::rewardsOf(quest),
                     [](UIItemCard& card, const DropItemData& item) { card.Setup(item); });
}

/// It was paid when the quest was done; here the player sees once more what that was.
void MainQuestPanel::OnClickClaimButton() {
    if (!m_SelectedMainQuestData) return;
    // The quest is checked again on the click itself, so an uncleared one gets a message and no
    // reward popup.
    if (!quests().CheckClearedMainQuest(m_SelectedMainQuestData->id)) return refuse("퀘스트가 클리어 되지 않았습니다.");
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem(
        "", QuestManager::rewardsOf(*m_SelectedMainQuestData));
}
