/*
 * Fills the box of one spoken line: optional picture, optional name, and the caption that is typed
 * out. ShowNarration decides anew for each line which pieces are shown, then hands the text and
 * the end callback to the caption control. SetTitleSide moves only the name, so it may be called
 * before or after ShowNarration.
 */
#include "story/ui_narration_panel.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

COMPONENT(UINarrationPanel);

void UINarrationPanel::parts(engine::Binder& b) {
    b("CharacterPanel", m_CharacterPanel);
    b("CharacterPanel/CharacterIllustration", m_CharactorImage);
    b("TitlePanel", m_TitlePanel);
    b("TitlePanel/Text", m_TitleText);
    b("TextPanel/CaptionText", m_CaptionTextCtrl);
}

/// Moves the left edge of a box that stretches across its parent.
static void indent(engine::Node& box, float left) {
    constexpr float right = 130;
    engine::Anchors anchors = box.anchors();
    // With anchors that span the parent and a centred box, a left of 72 gives size -202 and x -29:
    // the edges then lie 72 and 130 inside the parent.
    anchors.size.x = -left - right;
    box.setAnchors(anchors);
    box.setPosition({(left - right) / 2, box.position().y});
}

void UINarrationPanel::ShowNarration(const std::string& text, const std::string& name, const std::string& picture,
                                     std::function<void()> OnEnd) {
    node().show();
    m_CharacterPanel->show(!picture.empty());
    if (!picture.empty()) m_CharactorImage->setSprite(picture);
    indent(m_CaptionTextCtrl->node(), picture.empty() ? 72 : 236);
    m_TitlePanel->show(!name.empty());
    m_TitleText->setText(name);
    m_CaptionTextCtrl->ShowCatpion(text, std::move(OnEnd));
}

void UINarrationPanel::SetTitleSide(bool right) {
    // Only the sign of x changes, so repeated calls do no harm: 200 becomes 200 or -200.
    const engine::Vec2 at = m_TitlePanel->position();
    m_TitlePanel->setPosition({right ? std::abs(at.x) : -std::abs(at.x), at.y});
}
