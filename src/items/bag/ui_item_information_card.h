#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}
class UIItemCard;
struct ItemProperty;
struct UserDetailItemData;

/// Everything about one thing that the player owns: its name and kind, what it gives, who may wear it, and what its
/// place and its set add.
class UIItemInformationCard : public engine::Component {
  public:
    void Setup(const UserDetailItemData& owned);
    void SetActiveEquipped(bool bActive);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupWearers();
    engine::Part<engine::Text> m_TitleText, m_ItemTypeText, m_ItemExplainText;
    engine::Part<engine::Node> m_ItemStatsInfos, m_ItemAvailableInfoPanel, m_PropertiesPanels;
    engine::Part<UIItemCard> m_UIItemCard;
};

/// One of the wells below the stats.
class UIItemProperty : public engine::Component {
  public:
    void Setup(const ItemProperty& property);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> title_, sub_;
    engine::Part<engine::Node> noticePanel_, lines_;
};
