/*
 * Plays a round of darts. Setup starts it through MinGamePlay; a touch then stops the gauge,
 * scores the throw in ShootDart and sends the dart off in fly(), and ArriveDart either readies the
 * next dart or ends the play. Score and coins are settled at the touch, before the flight, so
 * leaving while a dart is in the air still pays for it. The panel shows them when the dart lands.
 */
#include "world/minigames/ui_mini_game_dart_popup.h"

#include <ranges>

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/base/angle.h"
#include "engine/input/input.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "world/minigames/sweep_gauge.h"

using namespace engine;
using std::to_string;

COMPONENT(UIMiniGameDartPopUp);

void UIMiniGameDartPopUp::parts(Binder& b) {
    MiniGame::parts(b);
    b("", touch_);
    b("Gauge", gauge_);
    b("Darts", darts_);
    b("PayTable/Rows", payTable_);
    b("StatusPanel/StatusList", hitList_);
    b("StatusPanel/Dart", dartsLeft_);
    b("StatusPanel/Score/Value", score_);
    b("StatusPanel/Coins/Value", coins_);
}

void UIMiniGameDartPopUp::settings(Settings& s) {
    s("darts", m_iMaxPlayCount);
    s("flight-seconds", m_fShootTimeLength);
    s("board-ratio", boardRatio_);
    s("target-height", m_TargetArrowHeight);
}

void UIMiniGameDartPopUp::Init() {
    MiniGame::Init();
    m_TopUI->ShowGoods(EGOODS_TYPE::GT_COIN_TOWN);
    touch_->pressed.add(this, [this] { ShootDart(); });
    fill(*payTable_, darts::rewards(), [](Node& line, const DartResultRewardData& row) {
        line.find("Score")->get<Text>()->setText(to_string(int(row.resultscore_min)) + " – " +
                                                 to_string(int(row.resultscore_max)));
        line.find("Coins")->get<Text>()->setText(to_string(int(row.result_reward_amount)));
    });
}

void UIMiniGameDartPopUp::MinGamePlay() {
    if (!beginPlay()) return;
    // Undoes the lock set by beginPlay(): this game may be left at any time, since leave() asks
    // first.
    lockExit(false);
    prize_ = goodsPrize(EGOODS_TYPE::GT_COIN_TOWN, 0);
    hits_.clear();
    total_ = 0;
    // Builds the icons of the darts left, which ShootDart later reaches by index.
    showStatus();
    DartReset();
}

/// The darts that have been thrown stay in the board.
void UIMiniGameDartPopUp::DartReset() {
    // One node for each dart thrown and one more to aim. The lambda runs for all of them and the
    // last assignment stays, so arrow_ ends up on the new dart.
    fill(*darts_, std::views::iota(size_t(0), hits_.size() + 1), [this](Node& dart, size_t) { arrow_ = &dart; });
    gauge_->start();
    arrow_->setPosition({gauge_->offset(), 0});
    arrow_->setScale(1);
    arrow_->setRotation(0);
}

/// Late, so that the dart stands over the marker of this frame.
void UIMiniGameDartPopUp::onLateFrame() {
    if (gauge_->isSweeping()) arrow_->setPosition({gauge_->offset(), 0});
}

void UIMiniGameDartPopUp::ShootDart() {
    // The gauge stands still during a flight, so further touches are ignored until the next dart
    // is ready.
    if (!isPlaying() || !gauge_->isSweeping()) return;
    gauge_->stop();
    // Turns closeness into a distance from the middle: a marker at 0.75 has closeness 0.5, giving
    // 50, which is the Single ring of 45 to 50. Dead centre gives 0.
    hits_.push_back(&darts::zoneOf(int((1 - gauge_->closeness()) * 100)));
    // Earlier darts are rolled again too, so the total can drop after a throw.
    total_ = darts::drawTotal(hits_);
    // Coins add up over the throws and are not replaced: totals of 4, 30 and 60 earn 3, 10 and 20,
    // together 33.
    prize_.count += darts::coinsFor(total_);
    dartsLeft_->children()[hits_.size() - 1]->hide();
    game().SoundManager()->PlayEffectSound("InGame_Girl_Sword", false);
    run(fly());
}

Routine UIMiniGameDartPopUp::fly() {
    // The gauge is wider than the board, so the sideways offset shrinks: 100 from the middle lands
    // at 30 with a ratio of 0.3.
    const Vec2 from{gauge_->offset(), 0}, target{from.x * boardRatio_.x, m_TargetArrowHeight};
    const float lean = degreesOf({target.y, from.x - target.x});
    for (float time = 0, t = 0; t < 1;) {
        co_await nextFrame();
        // Capped at 1, so the last step puts the dart exactly on the target even after a long
        // frame.
        t = std::min(1.f, (time += frameTime().step()) / m_fShootTimeLength);
        // Halfway through the time the dart has covered 0.875 of the way.
        const float way = 1 - std::pow(1 - t, 3.f);  // slower as it nears the board
        arrow_->setPosition(mix(from, target, way));
        arrow_->setRotation(lean * way);
        // Shrinks evenly with time, unlike the movement: with a final size of 0.3 it is 0.65 at
        // half time.
        arrow_->setScale(1 + (boardRatio_.y - 1) * t);
    }
    ArriveDart();
}

void UIMiniGameDartPopUp::ArriveDart() {
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    showStatus();
    // hits_ already includes the dart that just landed, so with three darts the third one ends the
    // play.
    std::ssize(hits_) < m_iMaxPlayCount ? DartReset() : endPlay();
}

void UIMiniGameDartPopUp::showStatus() {
    fill(*hitList_, hits_, [](Node& row, const DartResultData* zone) {
        row.find("Icon")->get<Image>()->setSprite(std::string("icon/") + zone->icon_name);
        row.find("Text")->get<Text>()->setText(zone->textcode_name);
    });
    // Icons go out from the front: after one throw icon 0 is hidden while 1 and 2 remain.
    fill(*dartsLeft_, std::views::iota(0, m_iMaxPlayCount),
         [this](Node& icon, int dart) { icon.show(dart >= std::ssize(hits_)); });
    score_->setText(to_string(total_));
    coins_->setText(to_string(int(prize_.count)));
}

// --- leaving ---

void UIMiniGameDartPopUp::leave() {
    // Calls the base directly, because this class's own ClosePopup can lead back here.
    if (!isPlaying()) return MiniGame::ClosePopup();
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup("notice_minigame_exit")
        ->ShowOKButton([this] { OnClosePopupStopDartGame(); }, "name_confirm")
        ->ShowCancelButton(nullptr, "name_cancel");
}

/// A fight or a quest scene that closes every popup cannot wait for an answer.
void UIMiniGameDartPopUp::ClosePopup() { isPlaying() && input().backPressed() ? leave() : MiniGame::ClosePopup(); }

void UIMiniGameDartPopUp::OnClosePopupStopDartGame() {
    if (!isPlaying()) return;  // the last dart landed while the question was open
    // Pays and ends the play first, so the close below finds no debt and does not ask again.
    endPlay();
    MiniGame::ClosePopup();
}
