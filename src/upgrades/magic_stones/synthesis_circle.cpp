/*
 * Draws the stones chosen for a synthesis and animates the circle around them. show() fills the
 * places from the front and stores how many are taken; onFrame() derives the speed of the rings
 * from that number, so an empty circle stands still.
 */
#include "upgrades/magic_stones/synthesis_circle.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"

using namespace engine;

COMPONENT(UIMagicStonePopup_SynthesizePanel);

static constexpr float m_fRotationSpeed = 100;  ///< degrees a second with all three

void UIMagicStonePopup_SynthesizePanel::parts(Binder& b) {
    b.each("Slots", slots_);
    b.each("Centres", centres_);
    b("CentreRing", centreRing_);
    b("BackRing", backRing_);
    b("Flash", flash_);
}

void UIMagicStonePopup_SynthesizePanel::show(const std::vector<UserDetailMagicStoneData>& stones) {
    m_iCurSlot = int(stones.size());
    for (size_t i = 0; i < slots_.size(); i++) {
        const bool filled = i < stones.size();
        slots_[i]->get<UIMagicStoneItemSlot>()->SetUp(filled ? &stones[i] : nullptr);
        for (Node* light : {slots_[i]->find("Light"), centres_[i].get()}) light->show(filled);
    }
}

void UIMagicStonePopup_SynthesizePanel::flash() {
    // Hiding first makes the node appear anew even if the last flash is still shown.
    flash_->hide();
    flash_->show();
}

void UIMagicStonePopup_SynthesizePanel::onFrame() {
    // Two stones give 2 / 3 of full speed, about 67 degrees a second.
    const float step = frameTime().step(), turn = float(m_iCurSlot) / 3 * m_fRotationSpeed * step;
    pulse_ = std::fmod(pulse_ + step, 2.f);
    // The pulse runs from 0 to 2 seconds, so the opacity falls from 1 to 0 and climbs back: 0.5
    // gives 0.5, 1 gives 0 and 1.5 gives 0.5 again.
    for (auto& centre : centres_) centre->opacity = std::abs(1 - pulse_);
    centreRing_->setRotation(std::fmod(centreRing_->rotation() - turn, 360.f));
    backRing_->setRotation(std::fmod(backRing_->rotation() + turn, 360.f));
}
