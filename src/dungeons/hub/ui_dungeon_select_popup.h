#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Scroll;
}
class UIDungeonCard;
class UIPopupTopUI;

/// The labyrinth: a card for each dungeon and raid, named "DungeonCard0" to "DungeonCard4". Their screens open over it.
class UIDungeonSelectPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    /// Opens the popup scrolled to that card.
    void ShowPopup(int idx);
    void ShowPage(int page, int) override { ShowPopup(page); }
    void OnClickDungeonCard(int idx);
    void SetAcitveSelectPanel(bool bActive);
    UIDungeonCard* GetDungeonCardToIndex(int idx) const;
    void SetForceRebuildLayoutImmediate() { m_DungeonDataListTR->rearrange(); }
    void MoveContent(int index);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Scroll> m_SelectDungeonPanel;
    engine::Part<engine::Node> m_DungeonDataListTR;
    std::vector<engine::Part<UIDungeonCard>> m_DungeonCards;
};
