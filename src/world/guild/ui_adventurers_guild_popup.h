#pragma once
#include "data/town.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class CaptionedGauge;
class UIItemCard;
class UIPopupTopUI;

/// The guild's board: today's requests, and the council's reward for finishing all of them.
class UIAdventurersGuildPopup : public UIPopupBase {
  public:
    void OnClickRequestBtn(EADVENTURERS_GUILD_TYPE eType);
    void OnClickReceiveALLButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Node> cards_, receivedMark_;
    engine::Part<CaptionedGauge> finished_;
    engine::Part<UIItemCard> reward_;
    engine::Part<engine::Text> rewardName_;
    engine::Part<engine::Button> receive_, cantReceive_;
};
