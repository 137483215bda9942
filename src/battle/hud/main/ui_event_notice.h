#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}
class UIItemCard;
struct DropItemData;

/// One card of the feed: it stays for a second, then fades and drifts upwards.
class UIEventNoticeCard : public engine::Component {
  public:
    void ShowCard(const DropItemData& _dropItemData);
    void ShowCard(const std::string& _name, const std::string& _explain);
    void CloseCard();
    /// Fully visible again.
    void ShowAllChildsColor() { m_contentTR->opacity = 1; }
    /// Shows the last content again.
    void TestShow() { showAndFade(); }

    void parts(engine::Binder& b) override;

  private:
    void showAndFade();
    void begin(const std::string& name, const std::string& explanation, const std::string& count);
    engine::Part<engine::Node> m_contentTR;
    engine::Part<engine::Text> m_nameText, m_explainText, m_CountText;
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Running showing_;
};

/// The HUD's feed of gold and drops. The oldest card is reused first.
class UIEventNotice : public engine::Component {
  public:
    void ShowEventNotice(const std::vector<DropItemData>& _itemDatas);
    void ShowEventNotice(const std::string& logName, const std::string& logExplain);

    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    UIEventNoticeCard& next();
    engine::Part<engine::Node> m_ContentTR;
};
