#include "growth/hub/ui_character_level_up_button.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "growth/level_up.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/button_behaviours.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UICharacterLevelUpButton);

void UICharacterLevelUpButton::parts(Binder& b) {
    b("Content", m_Button);
    b("Content/Face/Value/Text", m_CostValueText);
    b("Content/UIRedDot", m_RedDotImage);
    b.each("ToggleGroup", m_Toggles);
}

void UICharacterLevelUpButton::onCreated() {
    for (size_t i = 0; i < m_Toggles.size(); i++)
        m_Toggles[i]->changed.add(this, [this, i](bool on) { OnClickToggle(on, int(i)); });
    m_Button->clicked.add(this, [this] { OnPointerDown(); });
    m_Button->node().get<UIButtonCtrl>()->Setup([this] { OnPointerDown(); });
}

void UICharacterLevelUpButton::Setup(const CharacterData& row) {
    m_bChangedCharacter |= m_CharacterData && m_CharacterData->id != row.id;
    m_CharacterData = &row;
    const double price = levelUp::cost(row, levelUp::levelOf(row), m_OnceLevelUpValue);
    m_CostValueText->setText(numberText(price, Measure::Amount));
    const levelUp::Answer answer = levelUp::canBuy(row, m_OnceLevelUpValue);
    m_RedDotImage->show(answer == levelUp::Answer::Yes);
    showState(m_Button->node(),
              answer == levelUp::Answer::NoGold ? ControlState::TooDear : possibleIf(answer == levelUp::Answer::Yes));
}

void UICharacterLevelUpButton::OnClickToggle(bool on, int index) {
    constexpr int levels[] = {1, 5, 10};
    if (!on || index < 0 || index >= int(std::size(levels))) return;
    if (!m_Toggles[size_t(index)]->isOn()) return m_Toggles[size_t(index)]->set(true);
    m_OnceLevelUpValue = levels[index];
    if (m_CharacterData) Setup(*m_CharacterData);
}

void UICharacterLevelUpButton::OnPointerDown() {
    if (!m_CharacterData) return;
    switch (levelUp::canBuy(*m_CharacterData, m_OnceLevelUpValue)) {
        case levelUp::Answer::NoGold: return refuse("골드가 부족합니다.");
        case levelUp::Answer::LastLevel: return refuse(notificationOf("notice_already_max_level"));
        case levelUp::Answer::NotHere: return;
        case levelUp::Answer::Yes: break;
    }
    const PowerRise rise(m_CharacterData->id);
    levelUp::buy(*m_CharacterData, m_OnceLevelUpValue);
    game().SoundManager()->PlayEffectSound("UI_Change_Screen", false);
    rise.CheckCombatAndAlertMessage(std::exchange(m_bChangedCharacter, false));
}
