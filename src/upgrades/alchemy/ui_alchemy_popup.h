#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CaptionedGauge;
class UIMenuButton;
class UINarrationPanel;
class UIPopupTopUI;
class UITopEtcItem;
struct AlchemyRecipe;

/// The alchemist turns pieces into magic stones (tab 0) or demon soldier cards (tab 1). Both tabs are one page, drawn
/// from an `AlchemyRecipe`.
class UIAlchemyPopup : public UIPopupBase {
  public:
    void ShowPopup() override { ShowPopup(0); }
    void ShowPopup(int tab);
    void ShowPage(int page, int) override { ShowPopup(page); }

    /// For the tutorial: the card alchemy without its question. False when there are too few pieces.
    bool MustClickDemonSoliderCardPanelAmountCtrlButton(int button);
    engine::Button* GetDemonSoliderAmountCardButton(int button) const;

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    const AlchemyRecipe& recipe() const;
    void narrate();
    void refresh();
    void made();
    void OnClickRewardButton(int step);

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UITopEtcItem> pieceCounter_;
    std::vector<engine::Part<UIMenuButton>> tabs_;
    std::vector<engine::Part<engine::Node>> batches_, steps_;
    engine::Part<UINarrationPanel> narration_;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<engine::Text> amountText_, pieceName_;
    engine::Part<engine::Image> pieceIcon_;
    int m_iItemListTabIdx = 0;
};
