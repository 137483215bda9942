#include "story/production/ui_main_quest_production_popup.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/party.h"
#include "battle/units/party_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "quests/ui_quest_notice_popup.h"
#include "save/user_manager.h"
#include "story/ui_narration_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

COMPONENT(UIMainQuestProductionPopup);

static InGameManager& battle() { return *game().InGameManager(); }
static UINarrationPopup& narration() { return *game().SubPopupPanel()->m_UINarrationPopup.get(); }

void UIMainQuestProductionPopup::parts(Binder& b) {
    b("Contents", m_Contents);
    b("Contents/EntryPanel", m_EntryPanel);
    b("Contents/EntryPanel/Card/TitleText", m_TitleText);
    b("Contents/EntryPanel/Card/SubTitleText", m_SubTitleText);
    b("Contents/TouchButton", m_TouchButton);
    b("Contents/BlockCheckButton", m_BlockCheckButton);
    b("Contents/StepButton", m_CurStepButton);
}

void UIMainQuestProductionPopup::Init() {
    m_TouchButton->clicked.add(this, [] { battle().CharacterManager->hero()->Attack(); });
    m_BlockCheckButton->clicked.add(this, [] { refuse("반짝이는 화살표를 선택해주세요"); });
    for (Button* target : m_CurStepButton->node().all<Button>())  // the control's place, and the arrow
        target->clicked.add(this, [this] { waits_ = false; });
}

bool UIMainQuestProductionPopup::hasScene(const MainQuestData& quest) const { return productionOf(quest.keyword); }

void UIMainQuestProductionPopup::ShowProduction(const MainQuestData& _data) {
    prepare();
    game().UIManager()->CloseAllPopup();
    game().SubPopupPanel()->m_UIQuestNoticePopup->HideNewQuestNoticeCard();
    game().m_bIsAutoBossChallenge = false;
    battle().SetActiveAutoBossChallange(false, true);
    InputManager::Instance()->m_bTouchLock.hold(this, true);
    game().SoundManager()->PlayBGMSound("QOV_BGM_Quest", true);
    node().show();
    stopRoutines();
    for (auto* one : {&m_TouchButton, &m_BlockCheckButton, &m_CurStepButton}) (*one)->node().hide();
    m_TitleText->setText(ownText("제 {0}장", {std::to_string(_data.chapter)}));
    m_SubTitleText->setText(nameOf(_data.textcode_name));
    m_EntryPanel->hide();
    m_EntryPanel->show();
    run(play(*productionOf(_data.keyword)));
}

Routine UIMainQuestProductionPopup::play(const Production& production) {
    co_await seconds(1.6f);  // the chapter's card
    battle().SetInGameScale(0);
    for (const Step& step : production.steps) {
        if (step.line.text.empty() && narration().isOpen()) narration().ClosePopup();
        co_await (this->*step.play)(step);
    }
    EndStep();
}

void UIMainQuestProductionPopup::EndStep() {
    if (narration().isOpen()) narration().ClosePopup();
    InputManager::Instance()->m_bTouchLock.hold(this, false);
    game().SoundManager()->PlayPrevClipBGMSound();
    m_EntryPanel->hide();
    battle().SetInGameScale(1);
    game().QuestManager()->EndMainQuestProduction();
}

// --- the steps ---

Routine UIMainQuestProductionPopup::Say(const Step& step) {
    waits_ = true;
    narration().ShowPopup(step.line, [self = Part(this)] { self->waits_ = false; },
                          {game().UserManager()->m_UserInfoData.nickname});
    co_await until([this] { return !waits_ || !narration().isOpen(); });  // a fight closes all screens
}

/// The control, as soon as it can be pressed.
static Touchable* ready(const Step& step) {
    Node* node = findControl(step.screen, step.control);
    auto* widget = node ? node->get<Touchable>() : nullptr;
    return widget && widget->isActive() && widget->usable ? widget : nullptr;
}

Routine UIMainQuestProductionPopup::Press(const Step& step) {
    constexpr float patience = 1.5f;
    for (float waited = 0; !ready(step) && waited < patience; waited += frameTime().step()) co_await nextFrame();
    if (!ready(step)) co_return;
    waits_ = true;
    Node& arrow = m_CurStepButton->node();
    for (Node* one : {&m_BlockCheckButton->node(), &arrow}) one->show();
    while (waits_ && ready(step)) {  // it may move
        const Rect at = ready(step)->node().screenRect();
        arrow.setWorldPosition(at.center());
        arrow.setSize(Vec2{at.w, at.h} / m_Contents->matrix().scale().x + Vec2{20, 20});
        // Where there is no room above, the arrow points up from below.
        arrow.find("Arrow")->setScale({1, at.center().y > m_Contents->screenRect().center().y * 1.5f ? -1.f : 1.f});
        co_await nextFrame();
    }
    for (Node* one : {&m_BlockCheckButton->node(), &arrow}) one->hide();
    if (!waits_) pressControl(step.screen, step.control);
}

/// While somebody talks, the whole field holds its breath.
static void letFight() {
    battle().SetInGameScale(1);
    battle().CharacterManager->RestartAllCharacter();
}

Routine UIMainQuestProductionPopup::TouchFight(const Step&) {
    letFight();
    m_TouchButton->node().show();
    co_await until([before = battle().kills] { return battle().kills > before; });
    m_TouchButton->node().hide();
    co_await seconds(0.8f);  // its gold is worth a look
    battle().SetInGameScale(0);
}

Routine UIMainQuestProductionPopup::ForceCanBossChallange(const Step&) {
    battle().ForceCanBossChallange();
    co_return;
}

Routine UIMainQuestProductionPopup::BossFight(const Step&) {
    letFight();
    for (float waited = 0; game().m_GameType == EGAME_TYPE::GT_INGAME && waited < 5; waited += frameTime().step())
        co_await nextFrame();
    co_await until([] { return game().m_GameType == EGAME_TYPE::GT_INGAME; });
    co_await seconds(1);
    battle().SetInGameScale(0);
}

Routine UIMainQuestProductionPopup::MoveInGameBossBattle(const Step& step) {
    battle().SetInGameScale(1);
    battle().MoveInGameBossBattle({});
    co_await BossFight(step);
}

Routine UIMainQuestProductionPopup::SpecialAttack(const Step& step) {
    auto decide = [&step](bool must) {
        if (Party* member = battle().PartyManager->GetParty(step.item)) member->m_bMustSpecailAttack = must;
    };
    decide(true);
    letFight();
    co_await until([before = battle().kills] { return battle().kills > before; });
    decide(false);
    co_await seconds(0.8f);
    battle().SetInGameScale(0);
}

Routine UIMainQuestProductionPopup::AddPartyMember(const Step& step) {
    battle().PartyManager->AddPartyMember(step.item);
    co_return;
}
Routine UIMainQuestProductionPopup::RemovePartyMember(const Step& step) {
    battle().PartyManager->RemovePartyMember(step.item);
    co_return;
}
Routine UIMainQuestProductionPopup::Alert(const Step& step) {
    game().SubPopupPanel()->m_UIAlertMessagePopup->ShowAlertMessage(ownText(step.screen),
                                                                    game().ResourcesManager()->LargeItemsColor);
    co_await seconds(1.6f);
}
Routine UIMainQuestProductionPopup::GrantItem(const Step& step) {
    UserDetailMainQuestData* quest = game().QuestManager()->CurrentUserMainQuestData();
    if (quest && std::exchange(quest->bReceivedGift, true)) co_return;
    game().UserManager()->m_UserQuestData.sendAlong("userDetailMainQuestDatas");  // with the gift, or not at all
    if (const ItemDataBase* item = game().DataManager()->GetItemData(step.item)) game().ItemManager()->AddItem(item, 1);
    co_return;
}
Routine UIMainQuestProductionPopup::UpdateGuide(const Step&) {
    game().QuestManager()->UpdateGuide();
    co_return;
}
Routine UIMainQuestProductionPopup::UnlockContents(const Step&) {
    game().QuestManager()->SetCurrentMainQuestUnlockPanel();
    co_return;
}
Routine UIMainQuestProductionPopup::OpenScreen(const Step& step) {
    goTo(step.screen);
    co_await seconds(0.3f);
}
Routine UIMainQuestProductionPopup::CloseScreens(const Step&) {
    game().UIManager()->CloseAllPopup();
    co_return;
}
