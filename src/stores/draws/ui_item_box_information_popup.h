#pragma once
#include "engine/tree/node.h"
#include "stores/draws/draw.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class CaptionedGauge;
class UIItemCard;

/// One line of a box's odds.
class UITierProbabilityInfoSlot : public engine::Component {
  public:
    void SetUp(const std::string& name, const std::string& percent);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> name_, percent_;
};

/// What a level of a box brings: more draws, and a reward that the player takes once.
class UIBoxLevelRewardCard : public engine::Component {
  public:
    /// Picks the reward anew.
    void Setup(const DrawBox& box, const BoxItemLevelPerData& level);
    const BoxItemLevelPerData* GetBoxItemLevelPerData() const { return level_; }
    const DropItemData& GetRewarItem() const { return m_RewardItem; }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIItemCard> card_;
    engine::Part<engine::Text> levelText_, extraText_, tierText_;
    engine::Part<engine::Node> lock_, received_;
    const BoxItemLevelPerData* level_ = nullptr;
    DropItemData m_RewardItem;
};

/// A box's odds and its level rewards, which are claimed in order.
class UIItemBoxInformationPopup : public engine::Component {
  public:
    void ShowPopup(const DrawBox& box);
    void ClosePopup() { node().hide(); }
    void OnClickReceiveBtn();
    void Setup();
    UIBoxLevelRewardCard* GetBoxLevelRewardCard(int level) const;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> touchPanel_, closeButton_, receiveButton_;
    engine::Part<engine::Text> name_;
    engine::Part<CaptionedGauge> exp_;
    engine::Part<engine::Text> notice_, receiveText_;
    engine::Part<engine::Node> odds_, rewards_, bonuses_;
    const DrawBox* box_ = nullptr;
};
