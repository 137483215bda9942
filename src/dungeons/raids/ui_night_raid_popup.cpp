/*
 * Shows the night raid's entry screen and its panel of rewards by kills. One saved timestamp
 * drives the screen: once it has passed, the battle button is shown, and until then a countdown
 * takes its place. onFrame watches for that moment and redraws. The reward panel lies inside the
 * popup and is opened and closed on its own, which is why closing goes through ClosePopup.
 */
#include "dungeons/raids/ui_night_raid_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "dungeons/fight_entry.h"
#include "dungeons/raids/raid_entry.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UINightRaidPopup);
COMPONENT(UINightRaidInformation);

// Read anew on each call, because entering the raid moves it to the next midnight.
static int64_t nextEntry() { return game().UserManager()->m_UserDungeonData.resetNightRaidTimestamp; }

void UINightRaidPopup::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Panel/CloseButton", close_);
    b("Panel/InfoButton", info_);
    b("Panel/BattleButton", battle_);
    b("Panel/RemainTimeButton", remainTime_);
    b("Panel/RemainTimeButton/TimeText", countdown_);
    b("Panel/LimitTime", limitTime_);
    b("Information", information_);
}

void UINightRaidPopup::Init() {
    // Goes through the override, so a click outside closes the information panel first if that is
    // open.
    background_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { OnClickCloseButton(); });
    info_->clicked.add(this, [this] { OnClickInfoButton(); });
    battle_->clicked.add(this, [this] { OnClickBattleButton(); });
}

void UINightRaidPopup::Setup() {
    limitTime_->Setup(nameOf("name_hold_out_for"), "3" + nameOf("name_minute"));
    // The button and the countdown depend on opposite answers to the same question, so one
    // replaces the other.
    battle_->node().show(hasPassed(nextEntry()));
    remainTime_->show(!hasPassed(nextEntry()));
    countdown_->until(nextEntry());
}

void UINightRaidPopup::onFrame() {
    // Setup hides the countdown, which makes this condition false again, so the redraw happens
    // once and not on every later frame.
    if (remainTime_->isShown() && hasPassed(nextEntry())) Setup();
}

void UINightRaidPopup::OnClickBattleButton() {
    playSelectSound();
    nightRaidEntry().start();
}

void UINightRaidPopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UINightRaidPopup::ClosePopup() {
    // With the information open, it takes two closes to leave: the first hides the panel, the
    // second closes the popup. The base version is named explicitly because a plain call would
    // recurse.
    if (information_->node().isShown()) information_->ClosePanel();
    else UIPopupBase::ClosePopup();
}

// --- the rewards by kills ---

void UINightRaidInformation::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Panel/CloseButton", close_);
    b("Panel/List/Content", rows_);
}

void UINightRaidInformation::onCreated() {
    background_->clicked.add(this, [this] { ClosePanel(); });
    close_->clicked.add(this, [this] { ClosePanel(); });
}

void UINightRaidInformation::ShowPanel() {
    // The rows are refilled each time the panel is shown.
    node().show();
    Setup();
}

void UINightRaidInformation::Setup() {
    const DataManager& data = *game().DataManager();
    // One row per band in table order, such as "1 ~ 10" for a band from 1 to 10. The amount shown
    // is the default one, not the victory or failure amount that settling grants.
    fill<UIStatsInfo>(*rows_, data.serializableNightRaidRewardData.datas,
                      [&](UIStatsInfo& row, const NightRaidRewardData& band) {
                          row.Setup(std::to_string(band.kill_count_min) + " ~ " + std::to_string(band.kill_count_max),
                                    std::to_string(band.reward_amount_default));
                          // A band whose item is unknown keeps its texts, and only the icon is
                          // left as it was.
                          if (const ItemDataBase* item = data.GetItemData(band.reward_id))
                              row.node().find("Icon")->get<Image>()->setSprite(iconOf(item->icon_name));
                      });
}
