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

void UINarrationPanel::ShowNarration(const std::string& text, const std::string& name, const std::string& picture,
                                     std::function<void()> OnEnd) {
    node().show();
    m_CharacterPanel->show(!picture.empty());
    if (!picture.empty()) m_CharactorImage->setSprite(picture);
    m_TitlePanel->show(!name.empty());
    m_TitleText->setText(name);
    m_CaptionTextCtrl->ShowCatpion(text, std::move(OnEnd));
}

void UINarrationPanel::SetTitleSide(bool right) {
    const engine::Vec2 at = m_TitlePanel->position();
    m_TitlePanel->setPosition({right ? std::abs(at.x) : -std::abs(at.x), at.y});
}
