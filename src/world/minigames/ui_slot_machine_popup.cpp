/*
 * Plays a slot machine whose result is fixed before the reels move. StartSlot draws the jackpot
 * flag and the starting positions, StopMachine derives the stops and the prize from the flag, and
 * turnReels moves the strips frame by frame until the last one stands. A filled reel list marks a
 * play under way: StopMachine does nothing without it, and Release uses it to tell whether the
 * looping sound has to be stopped.
 */
#include "world/minigames/ui_slot_machine_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/motion.h"

using namespace engine;

COMPONENT(UISlotMachinePopup);

constexpr float blankWeight = 70, jackpotWeight = 30;
constexpr double prizeAmount = 10;

void UISlotMachinePopup::parts(Binder& b) {
    MiniGame::parts(b);
    b("TouchPanel", touchPanel_);
    b("SlotMachinePanel", machine_);
    b("SlotMachinePanel", pull_);
    b("SlotMachinePanel/GlowImage", glow_);
    b("SlotMachinePanel/StartButton", lever_);
    b.each("SlotMachinePanel/SlotList", m_SlotParents);
}

void UISlotMachinePopup::settings(Settings& s) {
    s("last-position", m_iCardIndex);
    s("jackpot-position", m_TargetIdx);
    s("wraps", m_iLoopMultiply);
    s("step-seconds", m_fMoveTimeLength);
    s("symbol-height", m_SlotSize);
    s("glow-speed", m_fRotationSpeed);
}

void UISlotMachinePopup::Init() {
    MiniGame::Init();
    touchPanel_->clicked.add(this, [this] { MinGamePlay(); });
    lever_->clicked.add(this, [this] { StartSlot(); });
}

void UISlotMachinePopup::Setup() {
    machine_->hide();
    touchPanel_->node().show();
}

void UISlotMachinePopup::Release() {
    MiniGame::Release();
    // Empties the list and tests its old content in one step, so the loop is stopped only if the
    // play was cut short; turnReels has already cleared the list after a full run.
    if (!std::exchange(reels_, {}).empty()) game().SoundManager()->StopLoopEffectSound();
}

void UISlotMachinePopup::onFrame() { glow_->setRotation(glow_->rotation() - m_fRotationSpeed * frameTime().step()); }

void UISlotMachinePopup::StartSlot() {
    if (!beginPlay()) return;
    m_bJackPot = UtilsClass::GetRandomIndex({blankWeight, jackpotWeight}) == 1;
    // Must come before StopMachine, which returns at once while there are no reels.
    reels_.resize(m_SlotParents.size());
    for (Reel& reel : reels_) reel.start = dice().whole(m_iCardIndexTopOffset, m_iCardIndex);
    game().SoundManager()->PlayEffectSound("QOV_BGM_LuckyStore_MiniGame", true);
    StopMachine();
    pull_->play();
    run(turnReels());
}

void UISlotMachinePopup::StopJackPotMachine() {
    m_bJackPot = true;
    StopMachine();
}

void UISlotMachinePopup::StopMachine() {
    if (reels_.empty()) return;
    machine_->show();
    touchPanel_->node().hide();
    lever_->setUsable(false);
    // Without a jackpot the limits are 2 and 6 by default, which keeps the end positions 1 and 7
    // out.
    for (Reel& reel : reels_)
        reel.stop = m_bJackPot ? m_TargetIdx : dice().whole(m_iCardIndexTopOffset + 1, m_iCardIndex - 1);
    // A blank may by chance put every reel on the jackpot position. The last reel then moves on by
    // one, from 3 to 4, or to the first position if the target is the last one.
    if (!m_bJackPot && std::ranges::all_of(reels_, [this](const Reel& reel) { return reel.stop == m_TargetIdx; }))
        reels_.back().stop = m_TargetIdx < m_iCardIndex ? m_TargetIdx + 1 : m_iCardIndexTopOffset;
    prize_ = goodsPrize(m_bJackPot ? EGOODS_TYPE::GT_RUBY : EGOODS_TYPE::GT_GOLD, prizeAmount);
}

bool UISlotMachinePopup::placeReel(size_t index, float steps) {
    const Reel& reel = reels_[index];
    const int symbols = m_iCardIndex - m_iCardIndexTopOffset + 1, wraps = m_iLoopMultiply * int(index + 1);
    // The reel makes its full turns plus the distance from start to stop. By default a strip has 7
    // symbols and reel 0 makes 2 turns, so from 5 to 3 it goes 14 - 2 = 12 steps, and the position
    // ends at 1 + (5 - 1 + 12) mod 7 = 3. Reel 1 needs at least 28 - 6 = 22 steps and reel 0 at
    // most 20, which keeps the stops in order.
    const float way = float(wraps * symbols + reel.stop - reel.start), top = float(m_iCardIndexTopOffset);
    const float position = top + std::fmod(float(reel.start) - top + std::min(steps, way), float(symbols));
    m_SlotParents[index]->children().front()->setPosition({0, m_SlotSize * position});
    return steps < way;
}

Routine UISlotMachinePopup::turnReels() {
    // Steps are counted in symbols: at 0.25 seconds each, one second moves a reel by 4. The first
    // pass places the reels at their starts.
    for (float steps = 0;; steps += frameTime().step() / m_fMoveTimeLength) {
        bool turning = false;
        // The |= does not short-circuit, so the other reels are still placed once one is known to
        // turn.
        for (size_t i = 0; i < reels_.size(); i++) turning |= placeReel(i, steps);
        if (!turning) break;
        co_await nextFrame();
    }
    reels_.clear();
    game().SoundManager()->StopLoopEffectSound();
    game().SoundManager()->PlayEffectSound(m_bJackPot ? "UI_Result_Clear" : "UI_Inven_Button_Equip", false);
    endPlay();
}
