/*
 * Shows one character as a static portrait or an animated skeleton, and answers taps with a
 * reaction and a spoken line. Setup() binds the character, its lines and its figure; a tap then
 * plays the reaction, whose end leads back to playIdle(). The line hides by itself through a timer
 * in onFrame(). For the full view the same skeleton node is lent to the panel and later taken
 * back, so m_IllustrationViewType decides how taps and hiding behave meanwhile.
 */
#include "story/illustration/illustration_control.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "story/illustration/character_lines.h"
#include "story/illustration/ui_full_illustration_panel.h"

using namespace engine;

COMPONENT(IllustrationControl);

static constexpr float m_fDailogueShowTime = 3;
static const std::string reaction = "idle_01";

void IllustrationControl::parts(Binder& b) {
    b("IllustrationPanel/CharacterIllustration", m_IllustrationImage);
    b("IllustrationPanel/CharacterIllustration", m_IllustrationButton);
    b("IllustrationPanel/CharacterSpineIllustration", m_IllustrationSpineTR);
    b("IllustrationPanel/CharacterSpineIllustration/Skeleton", m_SkeletonGraphicController);
    b("IllustrationPanel/CharacterSpineIllustration/Skeleton/Touch", skeletonButton_);
    b("IllustrationPanel/ScriptPanel", m_ScriptPanelTR);
    b("IllustrationPanel/ScriptPanel/ScriptText", m_ScriptText);
    b("CenterTR", m_CenterPosTR);
    // Taken before any move, because moving to the centre overwrites the position and moving left
    // must restore it.
    m_DefaultPosition = m_IllustrationImage->node().position();
}

void IllustrationControl::settings(Settings& s) { s("character", m_TargetID); }

void IllustrationControl::onCreated() {
    for (Button* button : {m_IllustrationButton.get(), skeletonButton_.get()})
        button->clicked.add(this, [this] { OnClickIllustration(); });
    m_SkeletonGraphicController->OnComplete.add(this, [this](const PlayingClip& clip) {
        // Only the end of the reaction leads back to idle; other clips that complete are ignored.
        if (clip.name == reaction) playIdle(0.2f);
    });
    game().InGameManager()->CharacterManager->linesChanged.add(this, [this] {
        SetupCharacterScriptsData(game().InGameManager()->CharacterManager->m_AvailableCharacterScriptItemData);
    });
}

void IllustrationControl::onStarted() {
    // The character from the scene's settings counts only if nobody has called Setup() before the
    // start. An id of 0 means none was set.
    if (m_TargetID > 0 && !m_CharacterData) Setup(game().DataManager()->GetCharacterData(m_TargetID));
}

// Calling this again for the same character refreshes its lines and portrait, but touches the
// skeleton only if the illustration has changed.
void IllustrationControl::Setup(const ::CharacterData* characterData) {
    if (!characterData) return;
    m_CharacterData = characterData;
    m_TargetID = characterData->id;
    m_CharacterScriptDatas = linesOf(m_TargetID);
    m_IllustrationImage->setSprite("portrait/" + characterData->icon_name);
    const Illustration wanted = illustrationOf(*characterData);
    // On failure loaded_ keeps its old value, so the next Setup() tries the figure again. An
    // unchanged figure returns here too, and its animation runs on without a restart.
    if (wanted == loaded_ || !wanted.showOn(*m_SkeletonGraphicController)) return;
    loaded_ = wanted;
    playIdle(0);
}

void IllustrationControl::SetupCharacterScriptsData(const std::vector<const CharacterScriptItemData*>& lines) {
    if (!m_CharacterData) return;
    m_CharacterScriptDatas = lines;
    std::erase_if(m_CharacterScriptDatas, [this](auto* line) { return line->target_id != m_TargetID; });
}

// Also runs when the component is disabled. It resets the portrait's place, its button and the
// spoken line, while the bound character stays.
void IllustrationControl::Release() {
    SetActiveDialogue(true);
    MoveCharacterIllustationToLeft();
}

// --- showing ---

void IllustrationControl::playIdle(float mixDuration) {
    m_SkeletonGraphicController->SetAnimationMix(0, "idle", 1, "eye", true, 1, mixDuration);
    // Undoes the block that OnClickIllustration() sets for the length of the reaction.
    skeletonButton_->usable = true;
}

IllustrationControl* IllustrationControl::ShowCharacterIllustation() {
    m_IllustrationImage->node().show();
    return this;
}

IllustrationControl* IllustrationControl::HideCharacterIllustation() {
    m_IllustrationImage->node().hide();
    HideCharacterDialogue();
    return this;
}

IllustrationControl* IllustrationControl::ShowCharacterIllustationSpine() {
    m_SkeletonGraphicController->node().show();
    m_IllustrationImage->node().hide();
    playIdle(0.25f);
    return this;
}

IllustrationControl* IllustrationControl::HideCharacterIllustationSpine() {
    // The screen behind the full view may redraw at any time; the illustration then hides when it comes back.
    if (m_IllustrationViewType == eIllustrationViewType::eFullView) m_PrevIllustarationImageActive = false;
    else m_SkeletonGraphicController->node().hide();
    // The static portrait and the spoken line go as well, in either view.
    return HideCharacterIllustation();
}

void IllustrationControl::MoveCharacterIllustationToCenter() {
    // Only x comes from the centre mark; the height stays that of the default place.
    m_IllustrationImage->node().setPosition({m_CenterPosTR->position().x, m_DefaultPosition.y});
    HideCharacterDialogue();
}

void IllustrationControl::MoveCharacterIllustationToLeft() {
    m_IllustrationImage->node().setPosition(m_DefaultPosition);
    HideCharacterDialogue();
}

// --- lines ---

void IllustrationControl::SetActiveDialogue(bool on) { m_IllustrationButton->usable = on; }

void IllustrationControl::OnClickIllustration(const std::string& textCode) {
    // In the full view this only leads back to the normal one, with no line, reaction or sound.
    if (m_IllustrationViewType == eIllustrationViewType::eFullView) return HideFullIllustration();
    ShowCharacterDialogue(textCode);
    m_SkeletonGraphicController->SetAnimation(0, reaction, false, 1, 0.25f);
    // Taps on the skeleton are blocked until playIdle() runs, so they cannot keep restarting the
    // reaction.
    skeletonButton_->usable = false;
    if (textCode.empty()) playSelectSound();
}

void IllustrationControl::ShowCharacterDialogue(const std::string& textCode) {
    // Without any owned line nothing is shown, even for a given text code. The check also keeps
    // the random index below within the list.
    if (!CanDialogue() || m_CharacterScriptDatas.empty()) return;
    m_fDailogueTime = m_fDailogueShowTime;
    const auto* any = m_CharacterScriptDatas[size_t(visualRandom().whole(0, int(m_CharacterScriptDatas.size())))];
    m_ScriptText->setText(
        localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, textCode.empty() ? any->textcode_script : textCode));
    m_ScriptPanelTR->show();
}

void IllustrationControl::HideCharacterDialogue() {
    m_ScriptPanelTR->hide();
    m_fDailogueTime = 0;
}

void IllustrationControl::onFrame() {
    // A time of 0 means that no line is counting down. At 0.02 seconds a frame, a line of 3
    // seconds hides after about 150 frames.
    if (m_fDailogueTime > 0 && (m_fDailogueTime -= frameTime().step()) <= 0) HideCharacterDialogue();
}

// --- the full view ---

void IllustrationControl::setFullView(UIFullIllustrationPanel& view) { m_UIFullIllustrationPanel = &view; }

void IllustrationControl::ShowFullIllustration() {
    // A second call while the view is open would find the skeleton shown and overwrite the
    // remembered state with that.
    if (!m_UIFullIllustrationPanel || m_IllustrationViewType == eIllustrationViewType::eFullView) return;
    m_IllustrationViewType = eIllustrationViewType::eFullView;
    Node& skeleton = m_SkeletonGraphicController->node();
    // Must be read before show() below changes it.
    m_PrevIllustarationImageActive = skeleton.isShown();
    // The touch area is a child of the skeleton and would move into the full view with it.
    skeletonButton_->node().hide();
    skeleton.show();
    m_UIFullIllustrationPanel->ShowPanel(skeleton);
    playIdle(0.25f);
}

void IllustrationControl::HideFullIllustration() {
    if (m_IllustrationViewType != eIllustrationViewType::eFullView) return;
    m_IllustrationViewType = eIllustrationViewType::eNormalView;
    Node& skeleton = m_SkeletonGraphicController->node();
    skeleton.moveTo(*m_IllustrationSpineTR);
    skeleton.toBack();
    // This is the state from before the opening, unless HideCharacterIllustationSpine() was called
    // meanwhile and set it to hidden.
    skeleton.show(m_PrevIllustarationImageActive);
    skeletonButton_->node().show();
    m_UIFullIllustrationPanel->ClosePanel();
}
