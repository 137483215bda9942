#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct ItemDataBase;

/// A stat before and after.
struct StatComparison {
    std::string name, now, next;  ///< nothing next: it stays
};
/// Writes them into a column of rows.
void showChanges(engine::Node& rows, const std::vector<StatComparison>& changes);

/// What an upgrade has brought. Whoever made it has already applied it.
struct UpgradeResult {
    const char* kind;  ///< the name of what was done: "name_enhance"
    const ItemDataBase* item = nullptr;
    std::string badge;
    int before = 0, after = 0;
    std::vector<StatComparison> rows;
    bool success = true;
    std::string icon, explain;  ///< in the place of an item
};

/// Reports the outcome of an upgrade over the whole screen, until the player touches it.
class EnhanceResultPanel : public engine::Component {
  public:
    static void Show(const UpgradeResult& result);
    engine::OneShot<> OnClosePanel;
    void ClosePanel();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void Setup(const UpgradeResult& result);
    engine::Part<engine::Button> m_TouchPanel;
    engine::Part<engine::Text> m_TitleText, m_ExplainText, m_PrevLevelText, m_NextLevelText, iconBadge_;
    engine::Part<engine::Node> level_, rows_, success_, rays_, failure_;
    engine::Part<engine::Image> icon_;
    engine::Part<UIItemCard> m_UIIconCard;
};
