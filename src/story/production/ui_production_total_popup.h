#pragma once
#include "data/enums.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
class UIStatsInfo;
struct DemonSoldierCardItemData;
struct PlayerSkillData;

/// Celebrates what the hero has gained: a camp, a battle style with its skills, or a card's bonus.
class UIProductionTotalPopup : public UIPopupBase {
  public:
    void ShowPopup_Camp(ECAMP_TYPE camp);
    void ShowPopup_Battle(EBATTLE_STYLE_TYPE battle);
    void ShowPopup_Authority(const DemonSoldierCardItemData* card);

    engine::OneShot<> m_OnComplete;  ///< when the card has grown; add to it after showing

    void ShowPopup() override;
    void Release() override;
    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void showChoice(const std::string& icon, const std::string& name, const std::string& explain,
                    std::vector<const PlayerSkillData*> skills);
    void reveal(const engine::Node& panel);

    engine::Part<engine::Button> m_TouchPanel;
    engine::Part<engine::Node> m_PlayerTrandencePanel, m_RotationImage;
    engine::Running growing_;
    engine::Part<engine::Node> m_TouchTextRect, m_ArmedAndBlessYouPanel, m_SkillList, m_ItemPanel;
    engine::Part<UIItemCard> m_ItemCard;
    engine::Part<UIStatsInfo> m_StatsInfo;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_NameText, m_ExplainText;
};
