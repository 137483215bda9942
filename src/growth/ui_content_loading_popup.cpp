/*
 * Plays two timed transitions on one popup: a rank-up and the journey to a new world. Both start
 * with begin, then queue one step for the moment the screen is white and one for when it is clear
 * again, and leave the rest to timelines. In the rank-up the bar, the glow and the whitening run
 * side by side; on the journey the whitening waits for the full bar. The rank-up ends with a
 * usable close button, while the journey goes on to the panel with the world's name and closes by
 * itself.
 */
#include "growth/ui_content_loading_popup.h"

#include "battle/in_game_manager.h"
#include "battle/scenery/map_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/rating/adventurer_rating.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fade.h"
#include "upgrades/collection/encyclopedia_manager.h"

using namespace engine;

COMPONENT(UIContentLoadingPopup);

void UIContentLoadingPopup::parts(Binder& b) {
    b("", m_CloseBtn);
    b("FadeInOut", m_FadeInOutImage);
    b("AdventureLoadingPanel", m_AdventureLoadingPanel);
    b("MoveNextWorldLoadingPanel", m_MoveNextWorldLoadingPanel);
    b("MoveNextWorlEnterPanel", m_MoveNextWorlEnterPanel);
    b("AdventureLoadingPanel/Rating", m_RatingTR);
    b("AdventureLoadingPanel/Rating/Rays", rays_);
    b("AdventureLoadingPanel/Rating/IconImage", m_IconImage);
    b("AdventureLoadingPanel/Rating/IconTintImage", m_IconTintImage);
    b("AdventureLoadingPanel/Rating/Particle System", m_ParticleSystem);
    b("AdventureLoadingPanel/Rating/ValueText", m_ValueText);
    b("AdventureLoadingPanel/Rating/Plate/Text", rankName_);
    b("AdventureLoadingPanel/Progress", m_ProgressTR);
    b("AdventureLoadingPanel/Progress/Fill", m_ProgressImage);
    b("AdventureLoadingPanel/DescText", m_DescText);
    b("AdventureLoadingPanel/UICharacterSpineControl/Figure", m_UIAdventuererCharacterSpine);
    b("MoveNextWorldLoadingPanel/UICharacterSpine", m_UICharacterSpine);
    b("MoveNextWorldLoadingPanel/Progress/Fill", m_MoveToNextWorldProgressImage);
    b("MoveNextWorldLoadingPanel/NoticeText", m_MoveNextWorldNotice);
    b("MoveNextWorlEnterPanel/SubTitleText", m_SubTitleText);
}

void UIContentLoadingPopup::Init() {
    m_bCantClosePopup = m_bFixedSiblingIndex = true;
    m_CloseBtn->clicked.add(this, [this] { ClosePopup(); });
}

// Has to run before a transition queues its steps, because it empties both one-shot actions;
// anything added earlier is dropped. It also stops the timelines of an earlier run, which would go
// on moving the bars and the white image.
void UIContentLoadingPopup::begin(Node& panel) {
    prepare();
    stopRoutines();
    // Steps that a transition cut short has left behind.
    m_FadeOutAction.clear();
    m_FadeInAction.clear();
    open(-1);
    for (Node* one : {m_AdventureLoadingPanel.get(), m_MoveNextWorldLoadingPanel.get(), m_MoveNextWorlEnterPanel.get()})
        one->show(one == &panel);
    m_FadeInOutImage->node().hide();
    // Only the rank-up makes the button usable again, once its white has cleared. The journey
    // closes through its last timeline.
    m_CloseBtn->setUsable(false);
}

// The rise is the caller's, the hold and the fall are fixed. With the rank-up's rise of 3 seconds
// the whole fade takes 3 + 0.4 + 1.5 = 4.9 seconds.
void UIContentLoadingPopup::whiten(float rise) {
    Fade white{.rise = rise, .hold = 0.4f, .fall = 1.5f};
    white.atPeak = [this] { m_FadeOutAction(); };
    white.atEnd = [this] { m_FadeInAction(); };
    white.play(*this, *m_FadeInOutImage);
}

// Runs full once the bar has reached its end; the rank-up passes nullptr because its whitening is
// timed separately.
void UIContentLoadingPopup::fillBar(Image& bar, float seconds, std::function<void()> full) {
    Timeline().ramp(seconds, [&bar](float t) { bar.amount = t; }).call(std::move(full)).play(*this);
}

static void dress(UICharacterSpine& figure, const Outfit& outfit, const char* clip, bool loops) {
    figure.SetupSkin(outfit.base, outfit.pieces);
    figure.ChangeAnimation(clip, loops, 0.2f);
}

// --- to a higher rank ---

static const AdventurerData* rank() {
    // Null while the user data or the tables are missing, or when the level has no row.
    // ShowAdventureLoadingPopup then returns before it opens anything.
    auto* saved = game().UserManager();
    return saved && game().DataManager() ? game().DataManager()->GetAdventurerDataToLevel(saved->m_UserInfoData.level)
                                         : nullptr;
}

void UIContentLoadingPopup::ShowAdventureLoadingPopup() {
    const AdventurerData* row = rank();
    if (!row) return;
    begin(*m_AdventureLoadingPanel);
    // Puts back the layout that revealRank changes, since the same popup can play the rank-up
    // again.
    m_RatingTR->setPosition({0, 90});
    m_RatingTR->setScale(1);
    rays_->hide();
    m_ParticleSystem->hide();
    m_UIAdventuererCharacterSpine->node().parent()->hide();
    m_ProgressTR->show();
    m_DescText->setText(ownText("모험가 등급이 승급중입니다."));
    // The emblem is already the new one, and the number follows when it is revealed.
    m_IconImage->setSprite(adventurerRating::emblem(row->level));
    m_IconTintImage->setSprite(m_IconImage->sprite());
    // The saved level is already the new one, so a rise to 5 shows 4 here and 5 from revealRank
    // on.
    showRank(row->level - 1);

    m_FadeOutAction.add([this] { revealRank(); });
    m_FadeInAction.add([this] { m_CloseBtn->setUsable(true); });
    // Bar, glow and the rise of the white share this length, so that the bar is full at the moment
    // the white covers the change of layout.
    m_fFadeOutLength = 3;
    fillBar(*m_ProgressImage, m_fFadeOutLength, nullptr);
    auto glow = [this](float t) { m_IconTintImage->node().opacity = t < 1 ? t : 0; };  // it goes out behind the white
    Timeline().ramp(m_fFadeOutLength, glow).play(*this);
    whiten(m_fFadeOutLength);
}

void UIContentLoadingPopup::showRank(int level) {
    const AdventurerData* row = game().DataManager()->GetAdventurerDataToLevel(level);
    m_ValueText->setText(std::to_string(level));
    // A level without a row still shows its number, with an empty name.
    rankName_->setKey(row ? row->textcode_name : "");
}

// Runs while the screen is white, so the jump of the emblem to the left and the appearance of the
// figure aren't seen.
void UIContentLoadingPopup::revealRank() {
    const int level = game().UserManager()->m_UserInfoData.level;
    m_DescText->setText(ownText("화면을 터치하여 닫기"));
    m_ProgressTR->hide();
    rays_->show();
    m_ParticleSystem->show();
    m_RatingTR->setPosition({-680, 40});
    m_RatingTR->setScale(0.82f);
    showRank(level);
    m_UIAdventuererCharacterSpine->node().parent()->show();
    dress(*m_UIAdventuererCharacterSpine, outfitOfTier(level), "victory", false);

    // The order matters: rise is built before the rank is applied and asked after the statuses are
    // set up again, so the changes from both the rank and the collection lie between the two.
    const PowerRise rise;
    adventurerRating::apply();
    game().EncyclopediaManager()->Setup();  // the collection grows with the rank
    game().InGameManager()->CharacterManager->SetupAllCharacterStatus(true);
    rise.CheckCombatAndAlertMessage();
    tell(notificationOf("notice_complete_advancement"));
}

// --- into a new world ---

/// Swaps each sheet of a landscape, such as "land/lion/far", for the same sheet of this stage's land.
static void showLandOf(int stage, Node& panel) {
    for (Image* sheet : panel.all<Image>()) {
        // An image without a sprite gets an empty name and is passed over below.
        const std::string name = sheet->sprite() ? sheet->sprite()->name : "";
        // The part from the last slash on is kept: "land/lion/far" gives "/far", which goes behind
        // the new land's name. The result starts with "land/" again, so the next journey can swap
        // it once more.
        if (name.starts_with("land/"))
            sheet->setSprite("land/" + MapManager::landOf(stage) + name.substr(name.rfind('/')));
    }
}

void UIContentLoadingPopup::ShowMoveNextWorldPopup() {
    begin(*m_MoveNextWorldLoadingPanel);
    // Without user data the landscape keeps the sheets it has.
    if (auto* saved = game().UserManager()) showLandOf(saved->m_UserMapData.maxStage, *m_MoveNextWorldLoadingPanel);
    m_MoveNextWorldNotice->setText(ownText("새로운 대륙으로 이동중..."));
    dress(*m_UICharacterSpine, outfitOf(heroRow()), "run", true);
    // The change of clip falls into the white, between the run and the name panel.
    m_FadeOutAction.add([this] { m_UICharacterSpine->ChangeAnimation("victory", false, 0.2f); });
    m_FadeInAction.add([this] { ShowMoveNextWorldEnterPopup(); });
    // The run lasts 2.5 seconds. Only then does the whitening start, and with it the two steps
    // queued above.
    fillBar(*m_MoveToNextWorldProgressImage, 2.5f, [this] {
        m_MoveNextWorldNotice->setText(ownText("새로운 대륙 발견"));
        whiten(m_fFadeOutLength);
    });
}

void UIContentLoadingPopup::ShowMoveNextWorldEnterPopup() {
    m_MoveNextWorldLoadingPanel->hide();
    m_MoveNextWorlEnterPanel->show();
    auto* saved = game().UserManager();
    // Stage 1 stands in when there is no user data.
    const int world = DataManager::GetWorldCompositionLevel(saved ? saved->m_UserMapData.maxStage : 1);
    const std::string name = DataManager::GetWorldCompositionName(world);
    m_SubTitleText->setText(name);
    game().InGameManager()->worldDiscovered(name);
    auto shine = [this](float opacity) { m_MoveNextWorlEnterPanel->opacity = opacity; };
    // One second up and one second down, so the name is gone and the popup closes after two
    // seconds. The opacity ends at 0, which is where the next run starts.
    Timeline().ramp(1, shine).ramp(1, [shine](float t) { shine(1 - t); }).call([this] { ClosePopup(); }).play(*this);
}
