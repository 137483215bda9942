#pragma once
#include "ui/stack/ui_popup_base.h"

class UIMenuButton;
class UIPopupTopUI;
struct CollectionCategory;

/// The page of one category: its summary over a card for each tier up to the adventurer rank.
class UIEncyclopediaPopup_ItemInfo : public engine::Component {
  public:
    void ShowPopup(const CollectionCategory& category);
    void ClosePopup() { node().hide(); }
};

/// The library: an overview of the collection (tab 0) and a page for each of its four categories. It only reads.
class UIEncyclopediaPopup : public UIPopupBase {
  public:
    void ShowPage(int page, int) override;
    void OnClickTabButton(int index);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupInfo();

    engine::Part<UIPopupTopUI> m_TopUI;
    std::vector<engine::Part<UIMenuButton>> tabs_;
    engine::Part<engine::Node> overview_;
    engine::Part<UIEncyclopediaPopup_ItemInfo> page_;
    int m_curToggleIdx = 0;
};
