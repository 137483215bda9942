/*
 * Runs the dialogue box: each line resets the popup, places the speakers, starts the caption and
 * waits for a touch or an answer. Both full ShowPopup overloads begin with openForLine, which
 * hides background, blur and answers and drops the old touch actions; whatever a line needs of
 * these must therefore be set after it. Touches arrive in touched, which first completes a running
 * caption and only then runs the stored actions. Portraits go through place, which remembers in
 * loaded_ what each position holds.
 */
#include "story/ui_narration_popup.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "story/ui_narration_panel.h"
#include "ui/widgets/fill.h"

using namespace engine;

COMPONENT(UINarrationPopup);

static const Colour unfocused{0.5f, 0.5f, 0.58f};

static bool exists(const std::string& figure) { return game().ResourcesManager()->GetSkeletonDataAsset(figure); }

// The localized script has precedence; only when it is empty is the text itself used. The
// parameters are filled in either way.
std::string wordsOf(const std::string& text, const std::vector<std::string>& params) {
    const std::string script = localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, text);
    return script.empty() ? ownText(text, params) : filledIn(script, params);
}

void UINarrationPopup::parts(Binder& b) {
    b("Contents/UINarrationPanel", m_UINarrationPanel);
    b("Contents/SelectPanel", m_SelectPanel);
    b("Contents/UINarrationPanel/More", more_);
    b("Contents/BGImage", m_BGImage);
    b("Contents/BlurImage", m_BlurTransform);
    b("Contents/BlurImage/Film", film_);
    b("TouchPanel", m_TouchPanelButton);
    b.each("Contents/SpinePanel", m_SpinePositions);
}

void UINarrationPopup::Init() {
    m_bCantClosePopup = true;  // a story that nobody ends would wait for ever
    m_TouchPanelButton->clicked.add(this, [this] { touched(); });
    Release();
}

void UINarrationPopup::Release() {
    ReleaseTouchAction();
    SetActiveSelectPanel(false);
    SetActiveBGImage(false);
    SetActiveTouchPanel(false);
    hidePortraits();
}

// --- lines ---

void UINarrationPopup::openForLine() {
    // ReleaseTouchAction belongs to this reset: without it the actions of the previous line would
    // run together with those of the new one.
    open();
    SetActiveBlurImage(false);
    SetActiveBGImage(false);
    SetActiveSelectPanel(false);
    more_->hide();
    ReleaseTouchAction();
}

void UINarrationPopup::ShowPopup(const Line& line, Callback next, const std::vector<std::string>& params) {
    openForLine();
    // The test looks at the first character of the name, so an empty name leaves the blur hidden.
    // The name must not be null.
    SetActiveBlurImage(*line.who->name);  // the narrator speaks of what is to be seen
    UseTouchPanel(next ? std::move(next) : [this] { ClosePopup(); });
    present(line);
    keepScreenReadable(false);
    m_UINarrationPanel->SetTitleSide(line.who->right && !line.centred);
    // If the speaker has a figure, the picture is passed as empty, so he is not shown twice and
    // the caption gets the wider box.
    m_UINarrationPanel->ShowNarration(
        wordsOf(line.text, params), line.who->isNickname ? line.who->name : ownText(line.who->name),
        exists(line.who->illustration) ? "" : line.who->picture, [this] { OnEndNarrationCaption(); });
}

void UINarrationPopup::ShowPopup(const std::string& text, const std::string& icon, const std::string& name,
                                 Callback typed, bool canSkip) {
    // The blur stays hidden here and keeps the opacity it had. The `more_` marker stays hidden
    // too, because the end of the caption goes to `typed` and not to OnEndNarrationCaption.
    openForLine();
    hidePortraits();
    SetActiveTouchPanel(canSkip);
    m_UINarrationPanel->SetTitleSide(false);
    m_UINarrationPanel->ShowNarration(wordsOf(text), name, icon, std::move(typed));
}

void UINarrationPopup::ShowPopup(const std::string& text) {
    ShowPopup(
        text, "", "", [this] { ClosePopup(); }, false);
}

// While answers are shown a touch does not advance, so the marker would promise something untrue.
void UINarrationPopup::OnEndNarrationCaption() { more_->show(!m_SelectPanel->isShown()); }

void UINarrationPopup::StopCaption() { m_UINarrationPanel->CaptionTextCtrl().StopCaption(); }

// --- portraits ---

/// The clip that puts this face on an illustration.
static std::string faceOf(const std::string& illustration, eExpressionType face) {
    for (auto& row : game().DataManager()->serializableCharacterIllustrationData.datas)
        if (row.skeleton_data_asset_name == illustration && row.expression_type == face)
            return row.animation_name_expression;
    return "";
}

// Hides the nodes but leaves loaded_ alone, so a figure that returns to its position need not be
// set up again.
void UINarrationPopup::hidePortraits() {
    for (auto& one : m_SpinePositions) one->node().hide();
}

// A centred line outranks the speaker's side. The figure has to be placed before its face is set,
// since SetupSpineExpression passes over hidden portraits.
void UINarrationPopup::present(const Line& line) {
    const std::string illustration = line.who->illustration;
    placeAlone(line.centred ? Center : line.who->right ? Right : Left, illustration, true);
    SetupSpineExpression(illustration, "idle", faceOf(illustration, line.face));
}

void UINarrationPopup::place(Place where, const std::string& name, bool focus) {
    // An unknown figure changes nothing, so whoever stood here remains. placeAlone hides him
    // itself in that case.
    if (!exists(name)) return;
    UICharacterSpine& spine = *m_SpinePositions[where];
    // The exchange records the new name and returns the old one, so only a change of figure hides
    // the node and loads data. A call that changes just the focus goes on to the scale and colour.
    if (std::exchange(loaded_[where], name) != name) {
        spine.node().hide();  // a new speaker slides in
        spine.SetupSkeletonDataAsset(name);
    }
    // A monster's figure of the battlefield is smaller than an illustration, and faces left already.
    const bool isMonster = !name.starts_with("Character_Illustration");
    // An illustration on the right is mirrored by the negative x scale; a monster gets 1.35 at
    // every position, without mirroring.
    spine.node().setScale(isMonster ? Vec2{1.35f, 1.35f} : Vec2{where == Right ? -1.f : 1.f, 1});
    spine.node().show();
    spine.SetColor(focus ? Colour() : unfocused);
    // A running animation is left alone, so a change of focus does not restart it.
    if (!spine.figure().current()) spine.SetAnimation(0, "idle", true);
}

// With a known figure the two other positions are hidden; with an unknown one all three are, since
// place would leave the old portrait standing.
void UINarrationPopup::placeAlone(Place where, const std::string& name, bool focus) {
    for (Place other : {Left, Center, Right})
        if (other != where || !exists(name)) m_SpinePositions[other]->node().hide();
    place(where, name, focus);
}

void UINarrationPopup::SetupSpineExpression(const std::string& name, const std::string& baseClip,
                                            const std::string& faceClip) {
    // The name alone is not enough, for loaded_ also keeps figures that are hidden. A figure that
    // is shown at two positions gets the face at both.
    for (Place where : {Left, Center, Right})
        if (loaded_[where] == name && m_SpinePositions[where]->node().isShown())
            m_SpinePositions[where]->SetAnimationMix(0, baseClip, 1, faceClip, true, 1, 0.1f);
}

// --- touches and answers ---

void UINarrationPopup::UseTouchPanel(Callback action) {
    SetActiveTouchPanel(true);
    // Actions add up until ReleaseTouchAction, so a second call for the same line does not replace
    // the first.
    m_OnTouchAction.add(std::move(action));
}

void UINarrationPopup::SetActiveTouchPanel(bool on) { m_TouchPanelButton->node().show(on); }

void UINarrationPopup::touched() {
    // A running caption comes first, even with answers on the screen: that touch only completes
    // the text.
    if (m_UINarrationPanel->CaptionTextCtrl().IngCaption()) StopCaption();
    else if (!m_SelectPanel->isShown()) m_OnTouchAction();
}

// An empty list hides the panel, after which touches advance again.
void UINarrationPopup::UseSelectPanel(std::vector<Choice> choices) {
    SetActiveSelectPanel(!choices.empty());
    more_->hide();
    fill<Button>(*m_SelectPanel, choices, [this](Button& button, const Choice& choice) {
        button.node().find("Face")->first<Text>()->setText(choice.text);
        // If fill hands back a button of an earlier question, its old handler would otherwise
        // still run.
        button.clicked.clear();
        button.clicked.add(this, [this, action = choice.action] {
            // The panel is hidden before the action runs, because the action may ask the next
            // question; hiding it afterwards would remove the new answers. The action is captured
            // by copy, as `choices` ends with this function.
            SetActiveSelectPanel(false);
            if (action) action();
        });
    });
}

// --- backgrounds ---

void UINarrationPopup::UseBGImage(const std::string& sprite) {
    SetActiveBGImage(true);
    m_BGImage->setSprite(sprite);
    // A screen that is wider than the picture cuts off some sky: stretched, the moon would be an egg.
    const Vec2 box = m_BGImage->node().size(), picture = m_BGImage->naturalSize();
    // The height grows by the same factor as the width. A 1600x1000 picture in a 2000x1000 box is
    // stretched 1.25 times across, and the y scale is 2000 * 1000 / (1000 * 1600) = 1.25. The test
    // avoids a division by zero for a picture without a width.
    if (picture.x > 0) m_BGImage->node().setScale({1, box.x * picture.y / (box.y * picture.x)});
    m_BlurTransform->opacity = 0.35f;  // the shade is for screens that the words have nothing to do with
}

void UINarrationPopup::SetActiveBGImage(bool on) { m_BGImage->node().show(on); }

// No method of this class shows the film again, and a new line resets only the blur around it.
void UINarrationPopup::dimOnlyFootlights() { film_->hide(); }

// Works on the Center portrait alone. Call it after the figure is placed and after ShowPopup with
// a Line: place sets the scale again, and that ShowPopup ends the readable state.
void UINarrationPopup::keepScreenReadable(bool on) {
    m_BlurTransform->opacity = on ? 0.4f : 1;
    Node& speaker = m_SpinePositions[Center]->node();
    speaker.setScale(on ? 0.66f : 1);
    Anchors place = speaker.anchors();
    // Equal minimum and maximum make the anchor a single point, so the portrait moves sideways
    // without being stretched.
    place.min.x = place.max.x = on ? 0.16f : 0.5f;
    speaker.setAnchors(place);
}
