#pragma once
// The cards of the skill tab's second page.
#include "growth/skills/active_skill_view.h"

namespace engine {
class Button;
}

/// One of the slots for boss fights. A charge of its skill can be bought back for rubies.
class UIEquippedPlayerActiveSkillCard : public ActiveSkillView {
  public:
    engine::Button& CardButton() const { return *m_CardBtn; }
    void SetSelectCard(bool selected) { m_SelectFrame->show(selected); }
    void OnClickReChargeButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Button> m_CardBtn, m_ResetBtn;
    engine::Part<engine::Node> m_SelectFrame;
};

/// A learned active skill that can be put into the selected slot.
class UISkillEquipCard : public ActiveSkillView {
  public:
    void SetActiveSelect(bool selected) { m_selectImage->show(selected); }
    void SetActiveEquip(bool equipped) { m_equipImageTR->show(equipped); }
    const PlayerSkillData* GetSkillData() const { return GetPlayerSkillData(); }
    UserDetailPlayerSkillData* GetUserDetailSkillData() const { return GetUserDetailPlayerSkillData(); }
    void OnClickButton();
    std::function<void()> m_OnClickAction;

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void draw() override;

    engine::Part<engine::Button> m_button;
    engine::Part<engine::Text> m_levelText, m_NumberOfText;
    engine::Part<engine::Node> m_selectImage, m_equipImageTR;
};
