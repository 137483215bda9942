/*
 * Runs the full-screen view into which an illustration is moved, with bars that slide away and
 * back. The bottom bar's button hides them, and a tap on the view brings them back. m_bHideUI
 * decides which of the two inputs counts, and it stays set until the bottom bar is home again.
 */
#include "story/illustration/ui_full_illustration_panel.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/pan_zoom.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"

using namespace engine;

COMPONENT(UIFullIllustrationPanel);

static constexpr float slideTime = 0.25f;

void UIFullIllustrationPanel::parts(Binder& b) {
    b("IllustrationPanel", view_);
    b("IllustrationPanel/Target", m_TargetRect);
    b("Light", light_);
    b("BottomPanel", m_BottomPanel);
    b("BottomPanel/HideUIButton", m_HideUIButton);
    b("BottomPanel/ReturnPositionButton", m_ReturnPositionButton);
}

void UIFullIllustrationPanel::onCreated() {
    m_IllustDefaultPosition = m_TargetRect->position();
    m_HideUIButton->clicked.add(this, [this] { m_bHideUI ? void() : HideUI(); });
    view_->OnPointerClickAction.add(this, [this](Vec2) { m_bHideUI ? ShowUI() : void(); });
    m_ReturnPositionButton->clicked.add(this, [this] {
        m_TargetRect->setPosition(m_IllustDefaultPosition);
        m_TargetRect->setScale(1);
    });
}

// The header is optional, so each use of it checks for null first.
void UIFullIllustrationPanel::setTopBar(Node& bar) { m_TopUIRect = bar.get<UIAnchoredPositionCtrl>(); }
void UIFullIllustrationPanel::setBackground(const Image& light) { light_->colour = light.colour; }
void UIFullIllustrationPanel::SetActiveUI(bool on) { m_BottomPanel->node().show(on); }

void UIFullIllustrationPanel::ShowPanel(Node& illustration) {
    // The holder lies inside the target, so the illustration takes on the target's place and
    // scale.
    illustration.moveTo(*m_TargetRect->find("Holder"));
    node().show();
}

void UIFullIllustrationPanel::ClosePanel() {
    if (m_bHideUI) {
        // A bar that is still sliding out would ignore the order to return, and the screen would lose its header.
        if (m_TopUIRect) m_TopUIRect->stopSlide();
        m_BottomPanel->stopSlide();
        ShowUI();
    }
    node().hide();
}

void UIFullIllustrationPanel::HideUI() {
    // Set before the slide begins, so a second press of the button is ignored.
    m_bHideUI = true;
    if (m_TopUIRect) m_TopUIRect->DoAnchoredPosUp(slideTime);
    m_BottomPanel->DoAnchoredPosDown(slideTime);
}

static void slideBack(UIAnchoredPositionCtrl& bar, float side, std::function<void()> done) {
    const Vec2 home = bar.DefaultAnchoredPosition();
    // The slide starts one bar height away from home. For a bar 120 high, side 1 starts it 120
    // above and side -1 starts it 120 below.
    bar.DoAnchoredPos(home + Vec2{0, side * bar.node().size().y}, home, slideTime, std::move(done));
}

void UIFullIllustrationPanel::ShowUI() {
    if (m_TopUIRect) slideBack(*m_TopUIRect, 1, nullptr);
    // The flag falls only on arrival, so the bars cannot be hidden again halfway. The callback
    // holds a Part and checks it, because the panel may be gone by then.
    slideBack(*m_BottomPanel, -1, [self = Part(this)] {
        if (self) self->m_bHideUI = false;
    });
}
