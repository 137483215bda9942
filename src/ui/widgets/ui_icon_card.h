#pragma once
#include "core/resources_manager.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct DropItemData;
struct ItemDataBase;

// clang-format off
enum class TextAnchor : int32_t {
    UpperLeft,  UpperCenter,  UpperRight,
    MiddleLeft, MiddleCenter, MiddleRight,
    LowerLeft,  LowerCenter,  LowerRight,
};
// clang-format on

/// A picture with up to three short texts on it, or an item card in its place.
class UIIconCard : public engine::Component {
  public:
    /// Once: scales the texts to the card's width, and hides everything.
    void Init();
    engine::Button& Button();

    UIIconCard* ShowIconImage(E_RESOURCE_TYPE _resourceType, const std::string& _spriteName);
    UIIconCard* ShowTopText(const std::string& strText, TextAnchor textAnchor = TextAnchor::MiddleCenter);
    UIIconCard* ShowCenterText(const std::string& strText, TextAnchor textAnchor = TextAnchor::MiddleCenter);
    UIIconCard* ShowBottomText(const std::string& strText, TextAnchor textAnchor = TextAnchor::MiddleCenter);
    UIIconCard* ShowItemCard(const ItemDataBase* itemDataBase);
    UIIconCard* ShowItemCard(const ItemDataBase* itemDataBase, double count);
    /// As the player owns it.
    UIIconCard* ShowItemCard(const ItemDataBase* itemDataBase, std::same_as<bool> auto bLoadUserData) {
        return bLoadUserData ? showOwnedItemCard(itemDataBase) : ShowItemCard(itemDataBase);
    }
    void SetColor(engine::Colour _color);
    void SetColor(const std::string& _strHexColor) { SetColor(engine::Colour::hex(_strHexColor)); }
    void Release();

    void onCreated() override { Init(); }
    void parts(engine::Binder& b) override;

  private:
    UIIconCard* write(engine::Text& text, const std::string& words, TextAnchor anchor);
    UIIconCard* showOwnedItemCard(const ItemDataBase* itemDataBase);
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_TopText, m_CenterText, m_BottomText;
    engine::Part<UIItemCard> m_UIItemCard;
    bool m_bInitialized = false;
};

/// A fight's reward, with a mark on first-clear rewards.
class UIRewardCard : public engine::Component {
  public:
    void SetRewardItem(const ItemDataBase* itemData, bool bFirst);
    void SetRewardItem(const DropItemData& dropItemData, bool bFirst);
    void SetRewardSkillPoint(int iPoint, bool bFirst);
    void SetActiveFirstReward(bool bActive) { m_FirstRewardTR->show(bActive); }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIIconCard> m_UIIconCard;
    engine::Part<engine::Node> m_FirstRewardTR;
};
