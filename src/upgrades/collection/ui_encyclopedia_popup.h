#pragma once
#include "data/enums.h"
#include "ui/stack/ui_popup_base.h"

class UIMenuButton;
class UIPopupTopUI;
struct CollectionCategory;

/// The tabs of the library.
enum class EENCYCLOPEDIA_INFO_TYPE : int32_t { EIT_TOTAL, EIT_EQUIPMENT, EIT_ACC, EIT_FAIRY, EIT_CARAVAN };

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
    void SetupInfo();
    void SetupEquipment() { showCategory(EENCYCLOPEDIA_TYPE::ET_EQUIPMENT); }
    void SetupAcc() { showCategory(EENCYCLOPEDIA_TYPE::ET_ACC); }
    void SetupFairy() { showCategory(EENCYCLOPEDIA_TYPE::ET_FAIRY); }
    void SetupCaravan() { showCategory(EENCYCLOPEDIA_TYPE::ET_CARAVAN); }

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void showCategory(EENCYCLOPEDIA_TYPE type);

    engine::Part<UIPopupTopUI> m_TopUI;
    std::vector<engine::Part<UIMenuButton>> tabs_;
    engine::Part<engine::Node> overview_;
    engine::Part<UIEncyclopediaPopup_ItemInfo> page_;
    int m_curToggleIdx = 0;
};
