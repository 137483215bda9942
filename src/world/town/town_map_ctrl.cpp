/*
 * Fills the street with houses and moves the view along it. Dragging is off during a pan; endPan
 * turns it on again and runs OnComplateMoveContent, whether the pan reached its end or
 * GetBulidingCard cut it short. Disabling the street gives the dragging back too, but without that
 * callback.
 */
#include "world/town/town_map_ctrl.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/scroll.h"
#include "ui/widgets/fill.h"
#include "world/town/ui_buliding_card.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(TownMapCtrl);
TOWN_MANAGER(TownMapCtrl);

void TownMapCtrl::parts(Binder& b) {
    b("", m_ScrollRect);
    b("Content/Houses", houses_);
    b("Content/Walkers/Left", m_LeftRect);
    b("Content/Walkers/Right", m_RightRect);
}

void TownMapCtrl::ShowPopup() {
    node().show();
    SetUp();
}

void TownMapCtrl::SetUp() {
    fill<UIBulidingCard>(*houses_, game().DataManager()->serializableTownBuildingData.datas,
                         [](UIBulidingCard& card, const TownBuildingData& row) { card.Setup(row); });
}

void TownMapCtrl::MoveContent() {
    panning_.stop();
    m_ScrollRect->usable = false;
    // With a reach of 1000 the offset starts at 1000, passes 500 at t = 0.5 and ends at 0.
    panning_ =
        Timeline()
            .ramp(m_fMoveTimeLength, [this](float t) { m_ScrollRect->setOffset(m_ScrollRect->reach() * (1 - t)); })
            .call([this] { endPan(); })
            .play(*this);
}

void TownMapCtrl::endPan() {
    panning_.stop();
    m_ScrollRect->usable = true;
    OnComplateMoveContent();
}

void TownMapCtrl::onDisabled() { m_ScrollRect->usable = true; }

UIBulidingCard* TownMapCtrl::GetBulidingCard(const std::string& popupName) {
    // UIBulidingCard::Setup names each house after its popup, so the houses must be filled before
    // the search.
    SetUp();
    Node* house = houses_->find(popupName);
    if (!house) return nullptr;
    // A running pan would go on overwriting the offset that is set next.
    if (panning_) endPan();
    m_ScrollRect->show(*house);
    return house->get<UIBulidingCard>();
}
