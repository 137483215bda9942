#pragma once
#include "data/enums.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIGoods;
class UIPopupBase;
class UITopEtcItem;

/// Makes its button close every open popup.
class UIHomeButton : public engine::Component {
  public:
    engine::Button& HomeButton() const;
    void OnClickButton();
    void onCreated() override;
};

/// The header of a full-screen popup: back button, title, currencies, and a home button that closes everything.
class UIPopupTopUI : public engine::Component {
  public:
    engine::Button& PrevButton() { return *m_PrevButton; }
    engine::Button& HomeButton() { return m_HomeButton->HomeButton(); }

    UIPopupTopUI* SetupTitle(const std::string& titleText);
    UIPopupTopUI* ShowGoods(EGOODS_TYPE eGoodsType) { return setGoods(eGoodsType, true); }
    UIPopupTopUI* CloseGoods(EGOODS_TYPE eGoodsType) { return setGoods(eGoodsType, false); }
    UIPopupTopUI* CloseAllGoods();
    UIPopupTopUI* showGoldAndRubies() { return ShowGoods(EGOODS_TYPE::GT_GOLD)->ShowGoods(EGOODS_TYPE::GT_RUBY); }
    /// Makes the back button close the popup, after playing the sound if one is given.
    void backCloses(UIPopupBase& popup, void (*playSound)() = nullptr);
    UIGoods* GetUIGoods(EGOODS_TYPE type) const;
    /// An unused counter; the last one if all are in use.
    UITopEtcItem* GetUITopETCItem() const;

    void parts(engine::Binder& b) override;

  private:
    UIPopupTopUI* setGoods(EGOODS_TYPE type, bool shown);
    engine::Part<engine::Button> m_PrevButton;
    engine::Part<UIHomeButton> m_HomeButton;
    engine::Part<engine::Text> m_TitleText;
    engine::Part<engine::Node> items_;
};
