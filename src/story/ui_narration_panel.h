#pragma once
#include "engine/tree/node.h"
#include "ui/widgets/ui_caption_text_ctrl.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The box in which a line is typed, with the speaker's name above it and a small portrait beside it.
class UINarrationPanel : public engine::Component {
  public:
    /// Without a name or a picture those pieces are hidden.
    void ShowNarration(const std::string& text, const std::string& name, const std::string& picture,
                       std::function<void()> OnEnd);
    /// Whose side the name stands on.
    void SetTitleSide(bool right);
    UICaptionTextCtrl& CaptionTextCtrl() const { return *m_CaptionTextCtrl; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_CharacterPanel, m_TitlePanel;
    engine::Part<engine::Image> m_CharactorImage;
    engine::Part<engine::Text> m_TitleText;
    engine::Part<UICaptionTextCtrl> m_CaptionTextCtrl;
};
