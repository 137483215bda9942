/*
 * Declares a dialog built on Notice that can list items along with its text. The single-item
 * overload hands over to the list version, and that one goes through ShowPopup, so all three share
 * one path.
 */
#pragma once
#include "ui/shared/notice.h"

struct ItemDataBase;

/// The confirmation dialog that all features use; it can show the items in question.
class UINoticePopup : public Notice {
  public:
    UINoticePopup() : Notice(false, false) {}

    using UIPopupBase::ShowPopup;
    // Declaring this name hides the overloads of the base classes, which is why the using line
    // above brings those of UIPopupBase back.
    UINoticePopup* ShowPopup(const std::string& _text, const std::string& _titleText = "",
                             const std::vector<std::string>& _explainParam = {});
    UINoticePopup* ShowItemPopup(const std::vector<const ItemDataBase*>& _itemDatas, const std::string& _text,
                                 const std::string& _titleText = "",
                                 const std::vector<std::string>& _explainParam = {});
    UINoticePopup* ShowItemPopup(const ItemDataBase* _itemData, const std::string& _text,
                                 const std::string& _titleText = "",
                                 const std::vector<std::string>& _explainParam = {}) {
        // A vector of one is never empty, so this overload always shows the item list.
        return ShowItemPopup(std::vector{_itemData}, _text, _titleText, _explainParam);
    }
    /// Asks whether to leave the boss fight.
    void OpenBossBattleClosePopup();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ItemListTR;
};
