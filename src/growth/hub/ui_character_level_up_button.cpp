/*
 * Sells levels of one character for gold. Setup takes the character and the toggles choose how
 * many levels a purchase covers; both lead to SetupContent, which renews the price and the
 * button's state. OnPointerDown asks levelUp::canBuy again before it buys, and OnPointerUp sends
 * the level afterwards.
 */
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
    b.each("ToggleGroup", m_Toggles);
}

void UICharacterLevelUpButton::onCreated() {
    m_Toggles.bind(this, &UICharacterLevelUpButton::OnClickToggle);
    m_Button->clicked.add(this, [this] { OnPointerDown(); });
    m_Button->node().get<UIButtonCtrl>()->Setup([this] { OnPointerDown(); }, [this] { OnPointerUp(); });
}

void UICharacterLevelUpButton::Setup(const CharacterData& row) {
    // The flag stays set until a purchase clears it. The first Setup has no earlier character and
    // so is no change.
    m_bChangedCharacter |= m_CharacterData && m_CharacterData->id != row.id;
    m_CharacterData = &row;
    SetupContent();
}

void UICharacterLevelUpButton::SetupContent() {
    if (!m_CharacterData) return;
    const double price = levelUp::cost(*m_CharacterData, levelUp::levelOf(*m_CharacterData), m_OnceLevelUpValue);
    m_CostValueText->setText(numberText(price, Measure::Amount));
    // Gold keeps coming in while the hub is open.
    watchState(m_Button->node(), [this] {
        switch (levelUp::canBuy(*m_CharacterData, m_OnceLevelUpValue)) {
            case levelUp::Answer::Yes: return ControlState::Waiting;
            case levelUp::Answer::NoGold: return ControlState::TooDear;
            // LastLevel and NotHere both end here.
            default: return ControlState::NotPossible;
        }
    });
}

void UICharacterLevelUpButton::OnClickToggle(bool on, int index) {
    constexpr int levels[] = {1, 5, 10};
    if (!m_Toggles.accepts(on, index)) return;
    // Index 1 gives 5 levels; an index past the table keeps the previous amount.
    if (index < int(std::size(levels))) m_OnceLevelUpValue = levels[index];
    SetupContent();
}

// Sending waits for the release, so a held press that buys many times is sent once.
void UICharacterLevelUpButton::OnPointerUp() { game().UserManager()->m_UserCharacterData.send({"level"}); }

void UICharacterLevelUpButton::OnPointerDown() {
    if (!m_CharacterData) return;
    switch (levelUp::canBuy(*m_CharacterData, m_OnceLevelUpValue)) {
        case levelUp::Answer::NoGold: return refuse("골드가 부족합니다.");
        case levelUp::Answer::LastLevel: return refuse(notificationOf("notice_already_max_level"));
        case levelUp::Answer::NotHere: return;
        case levelUp::Answer::Yes: break;
    }
    // rise must be built before buy and questioned after it, so that the purchase lies between the
    // two.
    const PowerRise rise(m_CharacterData->id);
    levelUp::buy(*m_CharacterData, m_OnceLevelUpValue);
    game().SoundManager()->PlayEffectSound("UI_Change_Screen", false);
    // The first purchase after a change of character passes true and clears the flag; later ones
    // pass false.
    rise.CheckCombatAndAlertMessage(std::exchange(m_bChangedCharacter, false));
}
