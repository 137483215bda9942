#pragma once
// The cards of the trade screen.
#include "data/items.h"
#include "data/town.h"
#include "engine/tree/node.h"
#include "save/user_caravan_data.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// A good that a town sells, with its stock and the trade level that it takes.
class UITradeItemCard : public engine::Component {
  public:
    /// Only to look at: no stock and no lock.
    void SetUp(const TradeItemData& good);
    void SetUp(const TradeItemData& good, int stock);
    void SetupCount(int count);
    void SetEmptyCard();
    void SetActiveSelected(bool on) { m_Selected->show(on); }

    const TradeItemData* good() const { return m_TradeItemData; }
    bool IsEmpty() const { return !m_TradeItemData; }
    bool IsLock() const;
    engine::Button& button() const { return *m_CardBtn; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_CardBtn;
    engine::Part<engine::Image> m_FrameImaege, m_IconImage;
    engine::Part<engine::Text> m_ItemTradeLevelText, m_ItemCountText;
    engine::Part<engine::Node> m_Selected, m_LockPanel;
    const TradeItemData* m_TradeItemData = nullptr;
};

/// A cargo slot of the caravan.
class UICaravanInventorySlot : public engine::Component {
  public:
    void Setup(const UserCaravanSlotData& slot);
    void SetupEmpty();
    void SetActiveSelected(bool on) { m_SelectedTR->show(on); }
    /// The wagon has this slot.
    void SetActiveSlot(bool on);

    /// A copy, as it was when the card was set up.
    const UserCaravanSlotData& GetUserCaravanSlotData() const { return m_UserCaravanSlotData; }
    const TradeItemData* GetTradeItemData() const { return m_TradeItemData; }
    engine::Button& button() const { return *m_SlotBtn; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_SlotBtn;
    engine::Part<engine::Text> m_NameText, m_AmountText;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Node> m_SelectedTR, lock_;
    UserCaravanSlotData m_UserCaravanSlotData;
    const TradeItemData* m_TradeItemData = nullptr;
};

/// What one town pays for a good today.
class UITownTradePriceCard : public engine::Component {
  public:
    void Setup(const OccupationChapterMapData& town, const TradeItemData& good);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> town_, price_, change_;
    engine::Part<engine::Image> m_AttachTownImage;
};

/// Formats coins; small amounts keep two decimals.
std::string coinText(double coins);
