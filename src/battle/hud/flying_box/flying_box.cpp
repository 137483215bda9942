/*
 * Flies a clickable box across the screen and hands its reward to the popup. In each frame
 * followSchedule advances the cycle's clock and starts a flight when the next entry is due, then
 * fly moves the box until it is past the far edge. The reward is drawn at the start of the flight,
 * so a click only reveals it. A click and a missed box both end through EndFlyItemBox.
 */
#include "battle/hud/flying_box/flying_box.h"

#include "battle/hud/flying_box/ui_reward_fly_item_panel.h"
#include "battle/hud/main/main_ui_manager.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "quests/quest_manager.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(FlyingBox);

constexpr float flight = 5, margin = 200;  ///< seconds across the screen, and how far beyond its edges

static const auto& table() { return game().DataManager()->serializableFlyItemBoxRewardData; }
static UIRewardFlyItemPanel& notice() { return *game().SubPopupPanel()->m_UIRewardFlyItemPanel; }

FlyingBox& FlyingBox::one() { return *game().MainUIManager()->node().first<FlyingBox>(); }

void FlyingBox::parts(Binder& b) { b("Box", m_BoxBtn); }

void FlyingBox::onStarted() {
    m_BoxBtn->clicked.add(this, [this] { OnClickBox(); });
    EndFlyItemBox();
}

void FlyingBox::onFrame() {
    // The schedule's clock also stops while the reward popup is open. The flight below doesn't
    // look at the hidden flag, so a forced start still flies.
    if (!m_bHideFlyBox && !notice().isOpen()) followSchedule();
    if (flying_ && !m_bFlyStopBox) fly();
}

void FlyingBox::SetHideFlyBox(bool bHide) {
    m_bHideFlyBox = bHide;
    if (!bHide) return;
    // Dropped first, because EndFlyItemBox would otherwise tell these listeners of a flight's end.
    OnEndFly.clear();
    EndFlyItemBox();
    if (notice().isOpen()) notice().ClosePopup();
}

/// The times count from the start of a cycle. Until its quest is cleared, the cycle restarts at the first of them.
void FlyingBox::followSchedule() {
    const auto& schedule = table().referencedatas;
    if (schedule.empty()) return;
    m_fCurRuningTime += frameTime().step();
    if (m_fCurRuningTime < schedule[m_iCurDataIndex].running_time_sec) return;
    if (!game().QuestManager()->CheckClearedMainQuest("god's joke")) {
        m_iCurDataIndex = 0;
        m_fCurRuningTime = 0;
        return;
    }
    // drawReward reads the entry at the current index, so the flight must start before the index
    // moves on.
    StartFlyItemBox();
    if (++m_iCurDataIndex < schedule.size()) return;
    m_iCurDataIndex = 0;
    m_fCurRuningTime = 0;
}

const FlyItemBoxRewardData* FlyingBox::drawReward() const {
    std::vector<const FlyItemBoxRewardData*> candidates;
    std::vector<float> weights;
    for (const auto& reward : table().datas)
        if (reward.fly_boxitem_reward_category_type ==
            table().referencedatas[m_iCurDataIndex].target_running_time_fly_boxitem_reward_category_type) {
            candidates.push_back(&reward);
            weights.push_back(reward.sub_percent);
        }
    // Both lists share their indices. Without candidates the index is -1 and the result null.
    const int index = candidates.empty() ? -1 : UtilsClass::GetRandomIndex(weights);
    return index < 0 ? nullptr : candidates[size_t(index)];
}

void FlyingBox::StartFlyItemBox() {
    m_SeletedFlyItemBoxRewardData = drawReward();
    // Without a reward there is no flight and no OnStartFly, yet the schedule moves on.
    if (!m_SeletedFlyItemBoxRewardData) return;
    flying_ = true;
    m_bFlyStopBox = false;
    m_fCurFlyTime = 0;
    m_BoxBtn->node().show();
    fly();
    OnStartFly();
}

void FlyingBox::fly() {
    m_fCurFlyTime += frameTime().step();
    // On a node 1000 wide, half is 700: the box starts near x = -700, is at 0 after 2.5 s and ends
    // at 700.
    const float half = node().size().x / 2 + margin, way = m_fCurFlyTime / flight;
    m_BoxBtn->node().setPosition({-half + 2 * half * way, 24 * std::sin(way * 12)});
    // Called in each frame of the second half, not just once at the middle.
    if (way > 0.5f) OnHalfFly();
    if (way >= 1) EndFlyItemBox();
}

void FlyingBox::EndFlyItemBox() {
    flying_ = m_bFlyStopBox = false;
    m_BoxBtn->node().hide();
    OnEndFly();
}

void FlyingBox::OnClickBox() {
    if (!flying_) return;
    // OnEndFly fires here, before OnCatchFlyBox, so its listeners can't yet tell a catch from a
    // miss.
    EndFlyItemBox();
    notice().show(*m_SeletedFlyItemBoxRewardData);
    OnCatchFlyBox();
    reportProgress("caught a flying box");
    game().QuestManager()->UpdateCatchFlyBox(1);
    playSelectSound();
}
