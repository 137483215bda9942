/*
 * Shows one character as a small figure, a large illustration or both, and answers touches.
 * showIllustration swaps the two views and takes the character from the figure; showBoth builds on
 * it. A touch makes the illustration speak and starts hop, which moves the figure.
 */
#include "growth/hub/hub_stage.h"

#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "growth/ui_character_spine_control.h"
#include "story/illustration/illustration_control.h"

using namespace engine;

COMPONENT(HubStage);

void HubStage::parts(Binder& b) {
    b("UICharacterSpineControl", figure_);
    b("Window/IllustrationControl", illustration_);
    b("Touch", touch_);
    b("FullImageButton", m_FullImageButton);
}

void HubStage::onCreated() {
    touch_->clicked.add(this, [this] {
        if (!illustration_->CanDialogue()) return;
        playSelectSound();
        illustration_->ShowCharacterDialogue();
        run(hop());
    });
    m_FullImageButton->clicked.add(this, [this] {
        playSelectSound();
        illustration_->ShowFullIllustration();
    });
}

void HubStage::showIllustration(bool on) {
    illustration_->Setup(figure_->character());
    illustration_->HideCharacterDialogue();
    on ? illustration_->ShowCharacterIllustationSpine() : illustration_->HideCharacterIllustationSpine();
    figure_->node().show(!on);
    touch_->node().show(!on);
}

void HubStage::showBoth() {
    // showIllustration(true) hides the figure and the touch area, so they are shown again
    // afterwards; the other order would leave them hidden.
    showIllustration(true);
    figure_->node().show();
    touch_->node().show();
}

Routine HubStage::hop() {
    figure_->play("victory", false);
    co_await seconds(1.2f);
    figure_->play("idle", true);
}
