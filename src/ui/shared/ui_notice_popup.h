#pragma once
#include "ui/shared/notice.h"

struct ItemDataBase;

/// The question that every feature asks before it does something; it can show the items that it is about.
class UINoticePopup : public Notice {
  public:
    UINoticePopup() : Notice(false, false) {}

    using UIPopupBase::ShowPopup;
    UINoticePopup* ShowPopup(const std::string& _text, const std::string& _titleText = "",
                             const std::vector<std::string>& _explainParam = {});
    UINoticePopup* ShowItemPopup(const std::vector<const ItemDataBase*>& _itemDatas, const std::string& _text,
                                 const std::string& _titleText = "",
                                 const std::vector<std::string>& _explainParam = {});
    /// Whether to leave the fight against a boss.
    void OpenBossBattleClosePopup();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ItemListTR;
};
