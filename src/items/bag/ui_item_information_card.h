#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct ItemDataBase;
struct ItemProperty;
struct UserDetailItemData;

/// The details of one owned item: name, kind, stats, who may wear it, and the bonuses of its slot and its set.
class UIItemInformationCard : public engine::Component {
  public:
    void Setup(const UserDetailItemData& owned);
    /// Without a record: the item as it would be when the player got it.
    void Setup(const ItemDataBase* _data, const UserDetailItemData* _userItem);
    /// A text in place of the card.
    void SetupNotice(const std::string& _notice);
    void SetActiveEquipped(bool bActive);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupWearers();
    engine::Part<engine::Text> m_TitleText, m_ItemTypeText, m_ItemExplainText, m_NoticeText;
    engine::Part<engine::Image> picture_;
    engine::Part<engine::Node> m_CardPanel, m_ItemStatsInfos, m_ItemAvailableInfoPanel, m_PropertiesPanels;
    engine::Part<UIItemCard> m_UIItemCard;
};

/// Shows one `ItemProperty` below the stats.
class UIItemProperty : public engine::Component {
  public:
    void Setup(const ItemProperty& property);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> title_, sub_, heading_;
    engine::Part<engine::Node> noticePanel_, lines_;
};
