#pragma once
#include "data/growth.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Scroll;
class Text;
}  // namespace engine
class CaptionedGauge;
class UICharacterSpine;
class UIPopupTopUI;

/// The adventurer ranks: their bonuses, their requirements and the rank-up button.
class UIAdventurerRatingPopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    /// Shows one rank. The details of ranks far ahead are hidden.
    void Setup(const AdventurerData& rank);
    void ClosePopup() override;
    void OnClickAdvancementButton();
    /// The tutorial's rank up: without the requirements and without the question.
    void MustClickAdvencementAtMainQuest();
    void parts(engine::Binder& b) override;

  private:
    void showBonuses();
    void showConditions();
    void showItems();
    void rise();
    std::string orSecret(const std::string& text) const { return m_bshowInfo ? text : "???"; }

    engine::Part<UIPopupTopUI> m_UIPopupTopUI;
    engine::Part<engine::Text> m_ValueText, m_NameText, m_DescText, m_NoticeText, fairyPoints_;
    engine::Part<engine::Image> frame_;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<engine::Node> m_Conditions, m_StatusInfo, m_UnlockedItems, m_RewardItems, m_RankList;
    engine::Part<engine::Scroll> ranks_;
    engine::Part<UICharacterSpine> m_CharacterSpine;
    engine::Part<engine::Button> m_AdvencementButton;
    const AdventurerData* m_AdventurerData = nullptr;
    bool m_bshowInfo = false;
};

/// The rank on the player's portrait; a red dot shows when she can rank up.
class UIAdventurerRatingInfo : public engine::Component {
  public:
    void Setup();
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_RankValueText;
    engine::Part<engine::Image> frame_;
    engine::Part<engine::Node> m_RedDot;
};
