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
    b("TouchPanel", m_TouchPanelButton);
    b.each("Contents/SpinePanel", m_SpinePositions);
}

void UINarrationPopup::Init() {
    m_bCantClosePopup = true;  // a story that nobody ends would wait for ever
    m_TouchPanelButton->clicked.add(this, [this] { touched(); });
    Release();
}

void UINarrationPopup::Release() {
    m_OnTouchAction = nullptr;
    choices_.clear();
    m_SelectPanel->hide();
    m_BGImage->node().hide();
    for (auto& one : m_SpinePositions) one->node().hide();
}

void UINarrationPopup::ShowPopup(const Line& line, std::function<void()> next, const std::vector<std::string>& params) {
    open();
    SetActiveBlurImage(line.blur && *line.who->name);  // the narrator speaks of what is to be seen
    m_SelectPanel->hide();
    choices_.clear();
    more_->hide();
    m_OnTouchAction = next ? std::move(next) : [this] { ClosePopup(); };
    present(line);
    m_UINarrationPanel->SetTitleSide(line.who->right);
    const bool isDrawn = line.blur && game().ResourcesManager()->GetSkeletonDataAsset(line.who->illustration);
    m_UINarrationPanel->ShowNarration(wordsOf(line.text, params), ownText(line.who->name),
                                      isDrawn ? "" : line.who->picture, [this] { more_->show(choices_.empty()); });
}

/// The clip that puts this face on an illustration.
static std::string faceOf(const std::string& illustration, eExpressionType face) {
    for (auto& row : game().DataManager()->serializableCharacterIllustrationData.datas)
        if (row.skeleton_data_asset_name == illustration && row.expression_type == face)
            return row.animation_name_expression;
    return "";
}

void UINarrationPopup::present(const Line& line) {
    const std::string illustration = line.who->illustration;
    for (size_t side = 0; side < m_SpinePositions.size(); side++) {
        UICharacterSpine& spine = *m_SpinePositions[side];
        const bool speaks = side == size_t(line.who->right);
        if (speaks && std::exchange(standing_[side], illustration) != illustration) {
            spine.node().hide();
            if (game().ResourcesManager()->GetSkeletonDataAsset(illustration))
                spine.SetupSkeletonDataAsset(illustration);
            else standing_[side].clear();
        }
        if (speaks) spine.node().setScale(line.who->isFieldFigure ? Vec2{1.35f, 1.35f} : Vec2{side ? -1.f : 1.f, 1});
        if (speaks) spine.node().show(!standing_[side].empty());
        if (!*line.who->name || !line.blur) spine.node().hide();
        spine.SetColor(speaks ? Colour() : unfocused);
        if (speaks && spine.node().isShown())
            spine.SetAnimationMix(0, "idle", 1, faceOf(illustration, line.face), true, 1, 0.1f);
    }
}

void UINarrationPopup::ShowListener(const Speaker& who) {
    UICharacterSpine& spine = *m_SpinePositions[who.right];
    standing_[who.right] = who.illustration;
    spine.SetupSkeletonDataAsset(who.illustration);
    spine.node().show();
    spine.SetColor(unfocused);
    spine.SetAnimation(0, "idle", true);
}

void UINarrationPopup::touched() {
    UICaptionTextCtrl& caption = m_UINarrationPanel->CaptionTextCtrl();
    if (caption.IngCaption()) return caption.StopCaption();
    if (!choices_.empty()) return;
    if (auto next = std::exchange(m_OnTouchAction, nullptr)) next();
}

void UINarrationPopup::UseSelectPanel(std::vector<Choice> choices) {
    choices_ = std::move(choices);
    m_SelectPanel->show();
    more_->hide();
    fill<Button>(*m_SelectPanel, choices_, [this](Button& button, const Choice& choice) {
        button.node().find("Face")->first<Text>()->setText(choice.text);
        button.clicked.clear();
        button.clicked.add(this, [this, action = choice.action] {
            choices_.clear();
            m_SelectPanel->hide();
            if (action) action();
        });
    });
}

void UINarrationPopup::UseBGImage(const std::string& sprite) {
    m_BGImage->node().show();
    m_BGImage->setSprite(sprite);
}

void UINarrationPopup::SetActiveBlurImage(bool on) { m_BlurTransform->show(on); }
