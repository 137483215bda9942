/*
 * Plays the scene of a main quest over a battle that stands still, and limits what the player can
 * touch meanwhile. ShowProduction finds the scene by its keyword, resets the state and starts
 * perform, which shows the entry card, awaits the steps one after another in play and finishes
 * with EndStep. Steps call back into this object, mostly through say and press, which both wait on
 * `touched_`. Alongside, onFrame and onLateFrame keep the touch blocker, the frozen clock and the
 * marker's bubble in order. What ShowProduction holds, EndStep has to release.
 */
#include "story/production/ui_main_quest_production_popup.h"

#include "battle/hud/flying_box/flying_box.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/places.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/party_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/base/log.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "quests/quest_manager.h"
#include "quests/ui_quest_notice_popup.h"
#include "save/user_manager.h"
#include "story/music.h"
#include "story/ui_narration_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/content_lock.h"
#include "ui/widgets/ui_speechbubble.h"

using namespace engine;

COMPONENT(UIMainQuestProductionPopup);

static constexpr const char* music = "QOV_BGM_Quest";

/// Results, rewards and questions, as {screen, panel}. While one is open the scene waits and lets touches through.
static constexpr std::pair<const char*, const char*> windows[] = {
    {"UIBossResultPopup", ""},
    {"UIContentLoadingPopup", ""},
    {"UIDailyAttendancePopup", ""},
    {"UIDisplayReceivedItemPopup", ""},
    {"UIEffectPopup", "EnhanceResultPanel"},
    {"UIItemBoxStorePopup", "ItemBoxStoreRewardPanel"},
    {"UINoticePopup", ""},
    {"UIOfflineRewardsPopup", ""},
    {"UIProductionTotalPopup", ""},
    {"UIRewardFlyItemPanel", ""},
    {"UIGameMapPopup", ""},  // the walk to the next chapter, after a boss
};

static InGameManager& battle() { return *game().InGameManager(); }
static UINarrationPopup& narration() { return *game().SubPopupPanel()->m_UINarrationPopup.get(); }

// A local static, because scenes register from static constructors in other files, whose order is
// not fixed. The map is created by whichever comes first.
static std::map<std::string, const Production*>& productions() {
    static std::map<std::string, const Production*> all;
    return all;
}

// The map keeps the address of this object, so a scene must not be moved or destroyed while it can
// still be looked up. A second one with the same keyword replaces the first.
Production::Production(const char* keyword, Steps steps) : steps(std::move(steps)) { productions()[keyword] = this; }

bool needRoad(const Steps& steps) { return std::ranges::any_of(steps, &Step::needsRoad); }

const Production* productionOf(const std::string& keyword) {
    // find, not the index operator, which would add an empty entry for each unknown keyword.
    const auto found = productions().find(keyword);
    return found == productions().end() ? nullptr : found->second;
}

void UIMainQuestProductionPopup::parts(Binder& b) {
    b("Contents", m_Contents);
    b("Contents/EntryPanel", m_EntryPanel);
    b("Contents/EntryPanel/Card/TitleText", m_TitleText);
    b("Contents/EntryPanel/Card/SubTitleText", m_SubTitleText);
    b("Contents/TouchButton", m_TouchButton);
    b("Contents/TouchButton/TouchEffects", m_TouchEffectTR);
    b("Contents/BlockCheckButton", m_BlockCheckButton);
    b("Contents/StepButton", m_CurStepButton);
}

void UIMainQuestProductionPopup::Init() {
    m_TouchButton->clicked.add(this, [this] { OnClickTouchButton(); });
    m_BlockCheckButton->clicked.add(this, [this] { OnClickBlockCheckButton(); });
    for (Button* target : m_CurStepButton->node().all<Button>())  // the control's place, and the arrow
        target->clicked.add(this, [this] { OnClickStepButton(); });
}

// --- from start to end ---

void UIMainQuestProductionPopup::ShowProduction(const MainQuestData& _data) {
    const Production* production = productionOf(_data.keyword);
    // Leaves before anything has been held or hidden, so there is nothing to undo.
    if (!production) return complain("the quest '" + _data.keyword + "' has no scene");
    prepare();
    stopRoutines();
    // Only the address is kept: the quest's data must stay in place until EndStep drops it.
    m_MainQuestData = &_data;
    failed_ = strikes_ = hasUnlocked_ = false;
    windows_.clear();
    // Looked up once per scene, as the test for open windows runs every frame. A window that is
    // not found stays in the list as null and counts as closed.
    for (auto [screen, panel] : windows) windows_.push_back(findControl(screen, panel));

    game().UIManager()->CloseAllPopup();
    game().SubPopupPanel()->m_UIQuestNoticePopup->HideNewQuestNoticeCard();
    game().m_bIsAutoBossChallenge = game().m_bIsContinuousBossBattle = false;
    battle().SetActiveAutoBossChallange(false, true);
    if (game().m_GameType == EGAME_TYPE::GT_TOWN && needRoad(production->steps)) goTo("road");
    holdBattle(true);
    FlyingBox::one().SetHideFlyBox(true);
    // The hold is made in this object's name, and EndStep must release it with the same key.
    InputManager::Instance()->m_bTouchLock.hold(this, true);

    node().show();
    m_BlockCheckButton->node().show();
    m_CurStepButton->node().hide();
    m_EntryPanel->hide();
    m_TitleText->setText(ownText("제 {0}장", {std::to_string(_data.chapter)}));
    m_SubTitleText->setText(nameOf(_data.textcode_name));
    run(perform());
}

Routine UIMainQuestProductionPopup::perform() {
    co_await nextFrame();  // at the start of the game, the day's rewards come up after the quest
    co_await until([this] { return !isWindowOpen(); });
    m_EntryPanel->show();
    // A fight that has just ended takes its music back and reopens its screen meanwhile.
    co_await seconds(1.6f);
    // Waits a second time, because a window may have opened while the entry card was showing.
    co_await until([this] { return !isWindowOpen(); });
    game().UIManager()->CloseAllPopup();
    game().SoundManager()->PlayBGMSound(music, true);
    co_await play(productionOf(quest().keyword)->steps);
    // Reached after a failure too, since play then simply returns; the holds are released either
    // way.
    EndStep();
}

Routine UIMainQuestProductionPopup::play(const Steps& steps) {
    for (const Step& step : steps) {
        // Tested before each step, so a step that fails still runs to its own end and the rest are
        // skipped.
        if (failed_) break;
        // The scene may have begun in the very frame in which the player touched the town's button.
        if (step.needsRoad && game().m_GameType == EGAME_TYPE::GT_TOWN) goTo("road");
        // For line, line, press the box stays open through both lines and closes just before the
        // arrow appears. A box left by the last step is closed in EndStep.
        if (!step.isLine && narration().isOpen()) narration().ClosePopup();
        co_await step.play(*this);
        // A step may have brought up a reward or a result; the next one must not start beneath it.
        co_await until([this] { return !isWindowOpen(); });
    }
}

void UIMainQuestProductionPopup::EndStep() {
    if (narration().isOpen()) narration().ClosePopup();
    releaseMarker();
    dismissGuest();
    m_MainQuestData = nullptr;
    m_EntryPanel->hide();
    m_BlockCheckButton->node().hide();
    InputManager::Instance()->m_bTouchLock.hold(this, false);
    endMusic(music);
    FlyingBox::one().SetHideFlyBox(false);
    holdBattle(false);
    // Reported last, when touches, music and the battle's clock have been given back and the quest
    // pointer is cleared.
    if (failed_) game().QuestManager()->FailedMainQuest();
    else game().QuestManager()->EndMainQuestProduction();
}

void UIMainQuestProductionPopup::releaseMarker() {
    if (m_PoolingObject) battle().InGameObjectManager->Release(*m_PoolingObject);
    // Both pointers are cleared after the release, so a second call does nothing and onLateFrame
    // stops following the marker.
    m_PoolingObject = nullptr;
    if (m_Speechbubble) m_Speechbubble->Release();
    m_Speechbubble = nullptr;
}

void UIMainQuestProductionPopup::dismissGuest() {
    // exchange sets `guest` to 0 before the removal starts, so the same guest cannot be removed
    // twice. 0 means that there is none.
    if (guest) battle().PartyManager->RemovePartyMember(std::exchange(guest, 0));
}

void UIMainQuestProductionPopup::holdBattle(bool held) {
    // The wish is stored apart from the scale itself, so that onLateFrame can restore a freeze
    // that something else has lifted.
    holdsBattle_ = held;
    battle().SetInGameScale(held ? 0 : 1);
    // The marker stands behind the monster, where the frozen combo counter would cover its face.
    if (held && m_PoolingObject) InGameEffectCanvas::Instance()->ReleaseCombo();
}

void UIMainQuestProductionPopup::onLateFrame() {
    // A skill that was cast just before restarts the battle's clock when its cut-in ends.
    if (holdsBattle_ && battleTime().scale > 0) battle().SetInGameScale(0);
    // The marker scrolls with the ground, and its bubble has to go along.
    if (const Figure* speaker = m_Speechbubble && m_PoolingObject ? m_PoolingObject->node().first<Figure>() : nullptr) {
        const Vec2 marker = aboveHead(*speaker);
        Node& bubble = m_Speechbubble->node();
        // Only x follows the marker; the bubble keeps the height at which it was placed.
        bubble.setPosition(
            {InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(marker).x, bubble.position().y});
    }
}

// --- what the player may touch ---

bool UIMainQuestProductionPopup::isWindowOpen() const {
    return std::ranges::any_of(windows_, [](auto& window) { return window && window->isVisible(); });
}

void UIMainQuestProductionPopup::onFrame() {
    if (!isPlaying()) return;
    // All of these lie behind this screen, and each covers what is behind it.
    const bool passesTouches = isWindowOpen() || narration().isOpen() || scenes().isLoaded("ReminisceScene");
    m_BlockCheckButton->node().show(!passesTouches);
    // `strikes_` remembers the permission while a window or the dialogue box covers the field, and
    // the button comes back once that is closed.
    m_TouchButton->node().show(strikes_ && !passesTouches);
}

void UIMainQuestProductionPopup::allowStrikes(bool on, bool withHint) {
    strikes_ = on;
    m_TouchButton->node().show(on);
    m_TouchEffectTR->show(withHint);
}

void UIMainQuestProductionPopup::OnClickTouchButton() { battle().CharacterManager->hero()->Attack(); }

void UIMainQuestProductionPopup::OnClickBlockCheckButton() {
    // The hint makes sense only while an arrow is on the screen; at other times the touch is
    // swallowed silently.
    if (m_CurStepButton->node().isShown()) refuse("반짝이는 화살표를 선택해주세요");
}

// --- lines ---

Routine UIMainQuestProductionPopup::say(const Line& line, Blur blur) {
    // Cleared before the box opens, or a touch left over from the previous step would skip this
    // line.
    touched_ = false;
    InGameEffectCanvas::Instance()->ReleaseSpeechBubbles();
    narration().ShowPopup(line, [self = Part(this)] { self->NextStep(); },
                          {game().UserManager()->m_UserInfoData.nickname});
    narration().SetActiveBlurImage(blur != Blur::Off);
    const auto& open = game().UIManager()->m_UICallBackFuncList;
    // True for Light and Off, and also for On when a popup other than the dialogue box is open. On
    // with nothing else open gives false.
    narration().keepScreenReadable(
        blur != Blur::On || std::ranges::any_of(open, [](auto& one) { return one.Popup.get() != &narration(); }));
    // Done at once and not left to the next onFrame, so that the first touch already reaches the
    // box, which lies behind this screen.
    m_BlockCheckButton->node().hide();
    // The second condition keeps the scene from hanging when the box is closed by other means than
    // a touch.
    co_await until([this] { return touched_ || !narration().isOpen(); });
    m_BlockCheckButton->node().show();
}

void UIMainQuestProductionPopup::OnClickCaptionStopButton() { narration().StopCaption(); }

void UIMainQuestProductionPopup::ShowOpenContentAlertMessage(const std::string& _value) { tell(_value); }

// --- arrows ---

/// The node's own button or toggle, or the first one below it.
static Touchable* widgetOf(const Node* control) {
    // A hidden node rules out its whole branch, so the arrow does not point at something the
    // player cannot see.
    if (!control || !control->isVisible()) return nullptr;
    if (auto* button = control->get<Button>()) return button;
    if (auto* toggle = control->get<Toggle>()) return toggle;
    for (const Node* child : control->children())
        if (Touchable* below = widgetOf(child)) return below;
    return nullptr;
}

static bool isLocked(const Node& control) {
    // The lock may sit below the control or on a panel around it; a control with neither counts as
    // open.
    const ContentLock* lock = control.first<ContentLock>();
    if (!lock) lock = control.above<ContentLock>();
    return lock && !lock->UnLockContent();
}

Routine UIMainQuestProductionPopup::press(const Control& target, const std::function<void()>& instead) {
    constexpr float slideTime = 0.3f, patience = 2;
    co_await seconds(slideTime);  // of a screen or tab that has just been opened
    Part<Touchable> widget = widgetOf(target.find());
    // With these numbers there are at most 7 further tries, at 0.3 seconds each: `waited` runs
    // from 0 to 1.8 and stops the loop at 2.1. Together with the first pause, a missing control
    // costs about 2.4 seconds.
    for (float waited = 0; !widget && waited < patience; waited += slideTime) {
        co_await seconds(slideTime);
        widget = widgetOf(target.find());
    }
    if (!widget) {
        complain("the scene of '" + quest().keyword + "' cannot point at " + target.name);
        co_return;
    }
    if (isLocked(widget->node())) unlockContents();
    // Must come before the arrow is placed, since the target may lie outside the visible part of
    // its list.
    if (auto* list = widget->node().above<Scroll>()) list->show(widget->node());

    touched_ = false;
    // The target is followed frame by frame because it can still slide or scroll. The loop also
    // ends when it is hidden or gone; the scene then moves on without pressing anything.
    while (!touched_ && widget && widget->node().isVisible()) {
        m_CurStepButton->node().show(!isWindowOpen());
        pinArrow(widget->node());
        co_await nextFrame();
    }
    m_CurStepButton->node().hide();
    if (!touched_ || !widget) co_return;
    // `instead` takes the place of the press. Otherwise widgetOf has returned a Button or a
    // Toggle, so what is not a Button can be cast to Toggle unchecked.
    if (instead) instead();
    else if (auto* button = dynamic_cast<Button*>(widget.get())) button->press();
    else static_cast<Toggle&>(*widget).press();
    // A screen that has just been set up asked the saved game, where this quest is not done yet.
    if (hasUnlocked_) unlockContents();
}

void UIMainQuestProductionPopup::unlockContents() {
    // From now until the next ShowProduction, press repeats the unlocking after each touch.
    hasUnlocked_ = true;
    game().QuestManager()->SetCurrentMainQuestUnlockPanel();
}

void UIMainQuestProductionPopup::pinArrow(const Node& target) {
    Node& frame = m_CurStepButton->node();
    const Rect at = target.screenRect(), screen = m_Contents->screenRect();
    const float unit = m_Contents->matrix().scale().x;
    frame.setWorldPosition(at.center());
    // The target is measured in world units, the frame in those of m_Contents. With a unit of 2, a
    // target of 200 by 100 gives 100 by 50, and the margin makes it 120 by 70.
    frame.setSize(Vec2{at.w, at.h} / unit + Vec2{20, 20});

    // Above the target or else below it; beside one that is as tall as the screen.
    const float needed = 170 * unit;
    // y grows upwards. On a screen from 0 to 1000 with a unit of 1, a target from 850 to 950
    // leaves 50 above and 850 below, so the arrow goes below. One from 100 to 900 leaves 100 at
    // either end, less than 170, so it goes beside.
    const bool fitsAbove = screen.top() - at.top() > needed, beside = !fitsAbove && at.y - screen.y < needed;
    Node& arrow = *frame.find("Arrow");
    // Width and height are swapped because the quarter turn below swaps them back, and the arrow's
    // box then matches the frame again.
    arrow.setSize(beside ? Vec2{frame.size().y, frame.size().x} : frame.size());
    arrow.setRotation(!beside ? 0.f : at.center().x > screen.center().x ? 90.f : -90.f);
    // A negative height mirrors the arrow to the lower side without a second picture.
    arrow.setScale({1, fitsAbove || beside ? 1.f : -1.f});
}
