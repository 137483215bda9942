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
    std::string name, now, next;  ///< an empty `next`: unchanged
};
/// Writes them into a column of rows.
void showChanges(engine::Node& rows, const std::vector<StatComparison>& changes);

/// The outcome of an upgrade, which the caller has applied already.
struct UpgradeResult {
    const char* kind;  ///< text key of the kind of upgrade: "name_enhance"
    const ItemDataBase* item = nullptr;
    std::string badge;  ///< on the card or the icon: "+05"
    int before = 0, after = 0;
    std::vector<StatComparison> rows;
    bool success = true;
    std::string icon, explain;  ///< in the place of an item
    const char* levelPrefix = "Lv.";
};

/// Reports the outcome of an upgrade over the whole screen, until the player touches it.
class EnhanceResultPanel : public engine::Component {
  public:
    static void Show(const UpgradeResult& result);
    engine::OneShot<> OnClosePanel;
    void ClosePanel();
    /// Empties it.
    void Release();
    /// Under the icon: what was upgraded.
    void SetExplainText(const std::string& text);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void Setup(const UpgradeResult& result);
    void ShowEnhancePanel();
    void SetTitleText(const UpgradeResult& result);
    void showIcon(const UpgradeResult& result);
    void ShowLevelText(const UpgradeResult& result);
    void ShowUIStatsInfo(const std::vector<StatComparison>& rows) { showChanges(*rows_, rows); }
    /// The sound and the backdrop.
    void SetResult(bool success);
    void PlayParticle(bool success);

    engine::Part<engine::Button> m_TouchPanel;
    engine::Part<engine::Text> m_TitleText, m_ExplainText, m_PrevLevelText, m_NextLevelText, iconBadge_;
    engine::Part<engine::Node> level_, rows_, success_, rays_, failure_;
    engine::Part<engine::Image> icon_, backdrop_, plate_;
    engine::Part<UIItemCard> m_UIIconCard;
};
