/*
 * Draws a weighted number and then turns the wheel until a slot with that number is at the top.
 * Setup lays out a shuffled list of values, and StartRouletee searches that same list for the
 * drawn number, so the list has to stay as it is until the spin ends. The spin advances a time
 * field that clicks on the rim reduce, which lengthens the turn without changing where it stops.
 */
#include "world/minigames/ui_roulettee_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"

using namespace engine;

COMPONENT(UIRouletteePopUp);

/// How often each number stands on the wheel, and how likely it is drawn.
static constexpr struct {
    int value;
    size_t slots;
    // The weights add up to 100 and are independent of the slots: a 1 fills 6 of the 16 slots but
    // is drawn 70 times in 100. A value needs at least one slot, or the search for it in
    // StartRouletee finds nothing.
    float weight;
} numbers[] = {{1, 6, 70}, {2, 4, 15}, {3, 3, 10}, {4, 2, 4}, {5, 1, 1}};

void UIRouletteePopUp::parts(Binder& b) {
    MiniGame::parts(b);
    b("Roulettee/Wheel", wheel_);
    b("Roulettee/Wheel/Slots", slots_);
    b("Roulettee/Rim", rim_);
    b("StartButton", start_);
}

void UIRouletteePopUp::settings(Settings& s) {
    s("radius", m_fRadius);
    s("seconds", m_fRotationTimeLength);
    s("extra-turns", m_iLoopIndex);
    s("attenuation", m_fAttenuation);
}

void UIRouletteePopUp::Init() {
    MiniGame::Init();
    start_->clicked.add(this, [this] { StartRouletee(); });
    rim_->clicked.add(this, [this] { OnClick(); });
}

void UIRouletteePopUp::Setup() {
    m_ValueList.clear();
    for (auto& number : numbers) m_ValueList.insert(m_ValueList.end(), number.slots, number.value);
    UtilsClass::ShuffleList(m_ValueList);
    SetupChild();
    wheel_->setRotation(0);
    showState(start_->node(), possibleIf(true));
}

void UIRouletteePopUp::SetupChild() {
    fill<Text>(*slots_, m_ValueList, [this](Text& slot, int value) {
        // With 16 slots the step is 22.5 degrees, so slot 4 stands at -90. The same angle turns
        // the text, which keeps it upright once its slot reaches the top.
        const float angle = -slotAngle() * float(slot.node().siblingIndex());
        slot.node().setPosition(Matrix::place({}, angle) * Vec2{0, m_fRadius});
        slot.node().setRotation(angle);
        slot.setText(std::to_string(value));
        slot.colour = Colour();
    });
}

void UIRouletteePopUp::StartRouletee() {
    if (!beginPlay()) return;
    showState(start_->node(), possibleIf(false));
    std::vector<float> weights;
    for (auto& number : numbers) weights.push_back(number.weight);
    const int drawn = numbers[UtilsClass::GetRandomIndex(weights)].value;
    prize_ = {game().ItemManager()->GetItemData(itemId::transcendentalStone), double(drawn)};
    // The search returns the first slot with the number, so only the shuffle varies where a
    // repeated number stops.
    run(spin(int(std::ranges::find(m_ValueList, drawn) - m_ValueList.begin())));
}

/// The wheel brakes evenly: what is left to turn shrinks with the square of the time left, at any frame rate.
Routine UIRouletteePopUp::spin(int slot) {
    // Slot 4 of 16 gives 360 - 90 + 3 * 360 = 1350. The final rotation of -1350 equals +90, which
    // cancels the slot's own -90.
    const float total = 360 - slotAngle() * float(slot) + 360 * float(m_iLoopIndex);
    float left = total;
    int passed = 0;  // slots, for the pointer's clicks
    for (m_fCurRotaionTime = 0; m_fCurRotaionTime < m_fRotationTimeLength;) {
        co_await nextFrame();
        const float before = m_fRotationTimeLength - m_fCurRotaionTime;
        m_fCurRotaionTime = std::min(m_fCurRotaionTime + frameTime().step(), m_fRotationTimeLength);
        // The factors multiply up to the square of the time share left: halfway through, a quarter
        // of the way remains. A rim click changes the time but not the way left, so the wheel does
        // not jump back. The last step multiplies by 0 and lands exactly.
        left *= std::pow((m_fRotationTimeLength - m_fCurRotaionTime) / before, 2.f);
        wheel_->setRotation(left - total);
        const int now = int(std::lround((total - left) / slotAngle()));
        // Sounds at most once a frame, however many slots went by in it.
        if (std::exchange(passed, now) != now) game().SoundManager()->PlayEffectSound("QOV_Effect_Click", false);
    }
    slots_->children()[size_t(slot)]->get<Text>()->colour = Colour::hex("6FD0FF");
    endPlay();
}
