/*
 * Plays the prologue from a table of steps, where a row is either a spoken line or a member
 * function to run. Setup starts at row 0, SetupStep shows or plays the current row, and
 * OnClickNextButton moves to the following one. A line moves on through the callback handed to the
 * narration popup; a played step moves on when its name request, fade, choice or stage scene
 * reports back. Init must come before Setup, because it finds the stage that the rows use. After
 * the last row End marks the opening as shown, hands out the first gifts and loads the battle
 * scene.
 */
#include "story/opening/ui_opening_popup.h"

#include <cwctype>

#include "backend/back_end_manager.h"
#include "backend/back_end_nick_name.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/progress.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/ui_loading_popup.h"
#include "data/data_manager.h"
#include "engine/draw/font.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/input_field.h"
#include "engine/world/camera.h"
#include "growth/dresser.h"
#include "growth/ui_armed_and_bless_you_select_popup.h"
#include "save/user_manager.h"
#include "story/curtain.h"
#include "story/opening/opening_manager.h"
#include "story/ui_narration_popup.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"

using namespace engine;

COMPONENT(UIOpeningPopup);

constexpr double firstGold = 1000;
constexpr int firstCaravan = 370000;
// skip_idx is the row of ChooseStyle in steps, counted from 0. Adding or removing a row above
// ChooseStyle must change this number too, or the skip button lands on a neighbouring step.
constexpr size_t skip_idx = 22, longestName = 10;
// One full fade takes 1 + 0.4 + 1.5 = 2.9 from the start of closing to OnComplateFadeInOut.
constexpr float m_fFadeOutLength = 1, m_fFadeOutDelayLength = 0.4f, m_fFadeInLength = 1.5f;

/// A line, or something that is played.
struct UIOpeningPopup::Step {
    // Stays at its default in a row that has play, since SetupStep returns before reading it.
    Line line;
    // The skip button shows on rows with this flag only: 3 to 17, 19 and 20. The name and the
    // first caption come before them, so no skip can pass over the nickname.
    bool canSkip = false;
    // When set, the function takes over the row and has to lead to OnClickNextButton in the end,
    // otherwise the prologue stands still.
    void (UIOpeningPopup::*play)() = nullptr;
};

// clang-format off
const UIOpeningPopup::Step UIOpeningPopup::steps[] = {
    {.play = &UIOpeningPopup::AskName},
    {{&cast::narrator, "opening_caption_01"}},
    {.play = &UIOpeningPopup::RaiseCurtain},
    {{&cast::narrator, "opening_caption_02"}, true},
    {{&cast::narrator, "opening_caption_03"}, true},
    {{&cast::narrator, "opening_caption_04"}, true},
    {{&cast::narrator, "opening_caption_05"}, true},
    {{&cast::narrator, "opening_caption_06"}, true},
    {{&cast::townGirl, "opening_caption_08"}, true},
    {{&cast::mysteryVoice, "opening_caption_09"}, true},
    {{&cast::townGirl, "opening_caption_10"}, true},
    {{&cast::mysteryVoice, "opening_caption_11"}, true},
    {{&cast::theFairy, "opening_caption_12"}, true},
    {{&cast::townGirl, "opening_caption_13"}, true},
    {{&cast::theFairy, "opening_caption_14"}, true},
    {{&cast::theFairy, "opening_caption_15"}, true},
    {{&cast::townGirl, "opening_caption_16"}, true},
    {{&cast::theFairy, "opening_caption_17"}, true},
    {.play = &UIOpeningPopup::ChangeScene},
    {{&cast::townGirl, "opening_caption_18"}, true},
    {{&cast::theFairy, "opening_caption_19"}, true},
    {{&cast::townGirl, "opening_caption_20"}},
    {.play = &UIOpeningPopup::ChooseStyle},
    {.play = &UIOpeningPopup::ShowStyle},
    {{&cast::townGirl, "opening_caption_21"}},
    {{&cast::theFairy, "opening_caption_22"}},
    {{&cast::demons,   "opening_caption_23"}},
    {.play = &UIOpeningPopup::MoveEnemy},
    {{&cast::theFairy, "opening_caption_24"}},
    {.play = &UIOpeningPopup::Battle},
    {{&cast::townGirl, "opening_caption_25"}},
    {{&cast::theFairy, "opening_caption_26"}},
    {{&cast::theFairy, "opening_caption_27"}},
    {{&cast::townGirl, "opening_caption_28"}},
};
// clang-format on

static UserManager& saved() { return *game().UserManager(); }
// Reads the save on each call, so the text follows the choice as soon as battleStyleType has
// changed.
static std::string styleName() { return DataManager::GetBattleStyleName(saved().m_UserCharacterData.battleStyleType); }

// The stage is not bound here, as it does not belong to this popup's nodes; Init looks it up among
// the loaded scenes.
void UIOpeningPopup::parts(Binder& b) {
    b("Sunset", sunset_);
    b("Sunset/Heroine", m_Heroine);
    b("Curtain", curtain_);
    b("NickName", m_NickNamePanel);
    b("NickName/Panel/InputField", m_NickNameInputField);
    b("NickName/Panel/RegisterButton", m_NickNameRegisterBtn);
    b("TouchPanel", m_TouchPanel);
    b("SkipButton", m_SkipButton);
    b("UISpeechbubble", m_SpeechBubble);
    b.each("Feelings", feelings_);
    b("UINarrationPopup", m_UINarrationPopup);
    b("UIAlertMessagePopup", m_UIAlertMessagePopup);
    b("UIArmedAndBlessYouSelectPopup", m_UICampSelectPopup);
}

void UIOpeningPopup::Init() {
    m_bCantClosePopup = true;
    // They keep their place in the scene file, in front of the curtain.
    m_UINarrationPopup->m_bFixedSiblingIndex = m_UICampSelectPopup->m_bFixedSiblingIndex = true;
    m_UINarrationPopup->dimOnlyFootlights();
    // Keeps the last stage found. The scene with the stage has to be loaded by now, since each
    // spoken line calls enter on it.
    for (auto* stage : scenes().all<OpeningManager>()) m_OpeningManager = stage;
    m_NickNameInputField->changed.add(this, [this](const std::string& typed) { CheckCorrectNickname(typed); });
    m_NickNameRegisterBtn->clicked.add(this, [this] { OnClickNickNameRegisterButton(); });
    watchState(m_NickNameRegisterBtn->node(), [this] { return possibleIf(m_NickNameRegisterBtn->usable); });
    m_TouchPanel->clicked.add(this, [this] { OnClickTouchButton(); });
    m_SkipButton->clicked.add(this, [this] { OnClickSkipButton(); });
}

void UIOpeningPopup::Setup() {
    // A player who has seen the opening goes straight to End, which then gives nothing and only
    // changes the scene.
    if (saved().m_UserInfoData.shownOpening) return End();
    m_iCurStepIndex = 0;
    SetupStep();
}

// --- one step after the other ---

void UIOpeningPopup::SetupStep() {
    // The name panel and the touch panel are hidden at the start of each step, so a step that
    // needs one shows it again itself, as AskName does.
    const Step& step = steps[m_iCurStepIndex];
    m_NickNamePanel->hide();
    SetActiveTouchButton(false);
    m_SkipButton->node().show(step.canSkip);
    if (step.play) {
        // A dialogue box left over from the line before would otherwise stay open over what is
        // played. After a skip this also closes the interrupted line.
        if (m_UINarrationPopup->isOpen()) m_UINarrationPopup->ClosePopup();
        return (this->*step.play)();
    }
    // The speaker is brought on before the line appears; a line's row therefore needs no separate
    // step for an entrance.
    m_OpeningManager->enter(*step.line.who);
    // The values for the text go in this order: the style name first, the nickname second. The
    // nickname is already known here, because row 0 stores it before the first line.
    m_UINarrationPopup->ShowPopup(step.line, [this] { OnClickNextButton(); },
                                  {styleName(), saved().m_UserInfoData.nickname});
    m_UINarrationPopup->SetActiveBlurImage(true);
}

void UIOpeningPopup::OnClickNextButton() {
    // With 34 rows the last index is 33. The step after it makes the index 34, which fails the
    // test, and it is put back to 33 so that it stays a valid row while End runs.
    if (++m_iCurStepIndex < std::size(steps)) return SetupStep();
    m_iCurStepIndex = std::size(steps) - 1;
    End();
}

void UIOpeningPopup::OnClickCaptionTouchButton() { m_UINarrationPopup->StopCaption(); }

void UIOpeningPopup::OnClickSkipButton() {
    playSelectSound();
    // Jumps forward to the choice of style, which cannot be left out because ShowStyle and the
    // battle build on it. Rows in between are not played, so a skip before row 18 also passes over
    // takeProp.
    m_iCurStepIndex = skip_idx;
    SetupStep();
}

void UIOpeningPopup::End() {
    UserManager& mine = saved();
    // The flag guards the gifts: it is set before they are handed out, and a second call of End
    // adds no gold and no caravan.
    if (!mine.m_UserInfoData.shownOpening) {
        mine.m_UserInfoData.shownOpening = true;
        mine.m_UserInfoData.send({"shownOpening"});
        mine.m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_GOLD, firstGold);
        // If the item table has no such caravan, the gift is left out and the rest of End goes on.
        if (const ItemDataBase* caravan = game().DataManager()->GetItemData(firstCaravan)) {
            mine.m_UserItemData.AddItem(caravan, 1);
            // Equipping works on the player's own entry of the item, so AddItem has to come first.
            mine.m_UserCaravanData.EquipCaravanData(mine.m_UserItemData.GetUserDetailItemData(caravan));
        }
        game().TimeManager()->LastLoginTimeStamp = mine.m_UserInfoData.lastAccessTimeStamp;
        reportProgress("the road begins");
    }
    game().SoundManager()->RemoveBGMSound("QOV_BGM_Opening");
    // The scene that led here may still be fading away: one switch at a time.
    run([]() -> Routine {
        // The lambda is a temporary that is gone once this statement ends, while its routine lives
        // on across the wait. It therefore must not capture anything, and uses only global
        // functions.
        co_await until([] { return !scenes().isLoaded("LoadingScene_DW"); });
        UILoadingPopup::LoadScene(game().m_InGameSceneName);
    }());
}

// --- the name ---

void UIOpeningPopup::AskName() {
    // The curtain starts at 0 and stays there through the first caption, until RaiseCurtain opens
    // it in row 2.
    curtain_->set(0);
    m_NickNamePanel->show();
    m_NickNameInputField->focus();
    // The field counts as empty at first, so the button waits for CheckCorrectNickname to find a
    // usable name.
    m_NickNameRegisterBtn->setUsable(false);
}

// Filters first and cuts afterwards, so that spaces and signs do not use up the ten places.
// "Anna-Maria Lou" loses the hyphen and the space, leaving twelve letters, and becomes
// "AnnaMariaL".
std::string UIOpeningPopup::nicknameOf(const std::string& typed) {
    // Created once and kept. The letter test is tied to this locale instead of the one the process
    // happens to run with.
    static const locale_t anyScript = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
    std::u32string letters = decode(typed);
    std::erase_if(letters, [](char32_t letter) { return !iswalnum_l(wint_t(letter), anyScript); });
    // Counts code points, not bytes: ten Hangul syllables are kept although they take 30 bytes in
    // UTF-8. The test matters, because resize on a shorter name would pad it with null characters.
    if (letters.size() > longestName) letters.resize(longestName);
    return encode(letters);
}

void UIOpeningPopup::CheckCorrectNickname(const std::string& typed) {
    const std::string name = nicknameOf(typed);
    m_NickNameRegisterBtn->setUsable(!name.empty());
    // Writes the filtered name back, so the field shows what will be registered. Filtering a name
    // that is already filtered changes nothing.
    m_NickNameInputField->setText(name);
}

void UIOpeningPopup::OnClickNickNameRegisterButton() {
    playSelectSound();
    // Without server data, or before the server connection is initialized, the name is accepted
    // locally with no check for duplicates.
    if (!game().IsBackEndServerData() || !game().BackEndManager()->Initialized()) return named();
    BackEndNickName& service = *game().BackEndManager()->BackEndNickName;
    const std::string name = m_NickNameInputField->text();
    m_NickNameRegisterBtn->setUsable(false);
    // Used by the update only: the panel is still open then, and the player can press the button
    // again.
    const Then<> failed{this, [this] { m_NickNameRegisterBtn->setUsable(true); }};
    const Then<> taken{this, [this] {
                           m_NickNameRegisterBtn->setUsable(true);
                           popups().showNotice(Popups::Notice{notificationOf("notice_duplicated_nickname")});
                       }};
    // Two requests in a row: the name is claimed only after it was found to be free, and named
    // runs only after the claim succeeded. The callbacks run after this function has returned, so
    // they hold their own copy of name; service refers to the manager's object, not to a local.
    service.CheckNicknameDuplication(name,
                                     {this,
                                      [=, this, &service] {
                                          service.UpdateNickName(name, {this, [this] { named(); }}, failed);
                                      }},
                                     taken);
}

void UIOpeningPopup::named() {
    // Stored before moving on, because SetupStep passes the nickname to the next line.
    saved().m_UserInfoData.nickname = m_NickNameInputField->text();
    OnClickNextButton();
}

// --- what is played ---

void UIOpeningPopup::RaiseCurtain() {
    curtain_->open(2);
    // The run starts while the curtain is still opening. The next row comes from EndRunCharacter.
    m_OpeningManager->RunCharacter();
}

void UIOpeningPopup::closeCurtain(std::function<void()> then) { curtain_->close(m_fFadeOutLength, std::move(then)); }

// Closes the curtain, calls atClosed while nothing can be seen, waits, opens again and then fires
// OnComplateFadeInOut. Changes to the stage belong in atClosed.
void UIOpeningPopup::FadeInOut(std::function<void()> atClosed) {
    closeCurtain([this, atClosed] {
        Timeline()
            .call(atClosed)
            .wait(m_fFadeOutDelayLength)
            .call([this] { curtain_->open(m_fFadeInLength, [this] { OnComplateFadeInOut(); }); })
            .play(*this);
    });
}

void UIOpeningPopup::ChangeScene() {
    // Registered before the fade starts; the next line thus waits until the curtain is fully open,
    // not just until the prop has changed.
    OnComplateFadeInOut.add([this] { OnClickNextButton(); });
    FadeInOut([this] { m_OpeningManager->takeProp(); });
}

void UIOpeningPopup::ChooseStyle() {
    // A skip from row 3 arrives before either of them has had a line. For one who is already
    // there, enter changes nothing.
    for (auto* who : {&cast::townGirl, &cast::theFairy}) m_OpeningManager->enter(*who);
    m_UICampSelectPopup->OnClickSelect.add([this] { OnClickNextButton(); });
    m_UICampSelectPopup->ShowArmedPopup(true);
}

void UIOpeningPopup::ShowStyle() {
    // Runs after the choice, so styleName gives the new style in place of {0}. The message appears
    // as the curtain begins to close.
    m_UIAlertMessagePopup->ShowAlertMessage(ownText("무장 {0}이 선택되었습니다.", {styleName()}),
                                            game().ResourcesManager()->LargeItemsColor);
    OnComplateFadeInOut.add([this] { OnClickNextButton(); });
    FadeInOut([this] { m_OpeningManager->SetupCharacterSkin(); });
}

void UIOpeningPopup::MoveEnemy() { m_OpeningManager->StartMoveEnemy(); }
void UIOpeningPopup::Battle() { m_OpeningManager->StartGiveEffectFairy(); }
void UIOpeningPopup::SetActiveTouchButton(bool on) { m_TouchPanel->node().show(on); }
// Passes the count before raising it: the first touch gives 0, the second 1.
void UIOpeningPopup::OnClickTouchButton() { m_OpeningManager->TouchAttack(m_iTouchCount++); }

// Clears what hangs over the heads, dresses this popup's own heroine in the chosen outfit and
// shows the sunset before the curtain opens on it. The next line starts at once, without waiting
// for the curtain.
void UIOpeningPopup::EndBattle() {
    ReleaseSpeechBubbles();
    hideFeelings();
    const Outfit outfit = outfitOf(heroRow());
    m_Heroine->SetupSkin(outfit.base, outfit.pieces);
    m_Heroine->SetAnimation(0, heroRow().animation_name_idle, true);
    sunset_->show();
    curtain_->open(m_fFadeInLength);
    OnClickNextButton();
}

// --- over the heads ---

static Vec2 placeOn(const Node& screen, Vec2 world) {
    // The viewport runs from 0 to 1, while positions on the popup count from its centre. On a
    // screen of 1080 by 1920, a viewport point of (0.75, 0.5) becomes (0.25, 0) and then (270, 0).
    return (Camera::main()->toViewport(world) - Vec2{0.5f, 0.5f}) * screen.size();
}

void UIOpeningPopup::ShowSpeechBubble_Top(const std::string& text, Vec2 world, bool dark, std::function<void()> typed) {
    const Vec2 at = placeOn(node(), world);
    m_SpeechBubble->ShowSpeechBubble_Top(text, at.x, at.y + UISpeechbubble::bodyAboveTip, std::move(typed));
    // Set for each text, since the one bubble is reused and would keep the look of the text
    // before.
    m_SpeechBubble->setLook(dark ? Speech::Dark : Speech::White);
}

void UIOpeningPopup::ShowSpeechBubble_Top_Special_Attack_NoAnim(const std::string& text, Vec2 world, float duration) {
    m_SpeechBubble->say(text, Speech::Special, placeOn(node(), world), duration);
}

void UIOpeningPopup::showFeeling(const std::string& sprite, Vec2 world) {
    // The icons are a fixed pool. The first hidden one is taken, and if all are showing the new
    // feeling is dropped without a sign.
    const auto free = std::ranges::find_if(feelings_, [](auto& one) { return !one->node().isShown(); });
    if (free == feelings_.end()) return;
    (*free)->setSprite("ui/" + sprite);
    (*free)->node().setPosition(placeOn(node(), world));
    (*free)->node().show();
}

void UIOpeningPopup::hideFeelings() {
    for (auto& one : feelings_) one->node().hide();
}
