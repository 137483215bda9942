/*
 * Shortens the growth screens' calls into the managers for icons, texts, sounds and messages, and
 * formats small numbers.
 */
#include "growth/screen_helpers.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"

const engine::Sprite* iconOf(const std::string& name) {
    return game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, name);
}

std::string explanationOf(const std::string& key) {
    return game().LanguageManager()->GetLocalizeText(ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, key);
}

std::string outOf(int count, int most) { return std::to_string(count) + " / " + std::to_string(most); }
// Pads single digits only: 5 gives "05", while 12 and -3 stay as they are.
std::string twoDigits(int number) { return (number >= 0 && number < 10 ? "0" : "") + std::to_string(number); }

void playSelectSound() { game().SoundManager()->PlayEffectSound("2. UI_select", false); }

void tell(const std::string& text) {
    game().SubPopupPanel()->m_UIAlertMessagePopup->ShowAlertMessage(text, game().ResourcesManager()->LargeItemsColor);
}

void storeTotalPower() {
    UserCharacterData& hero = game().UserManager()->m_UserCharacterData;
    // Assigned before sending, because send() receives just the field's name and the value has to
    // be in the object by then.
    hero.maxPower = game().DataManager()->GetTotalPower();
    hero.send({"maxPower"});
}
