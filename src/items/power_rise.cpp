/*
 * Measures combat power when a PowerRise is built and again when the check is called, so build it
 * before the change and call the check after it.
 */
#include "items/power_rise.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"

PowerRise::PowerRise() : before_(power()) {}
// characterId_ is declared before before_, so it is already set when power() reads it here.
PowerRise::PowerRise(int characterId) : characterId_(characterId), before_(power()) {}

double PowerRise::power() const {
    if (!characterId_) return game().DataManager()->GetTotalPower();
    const CharacterData* row = game().DataManager()->GetCharacterData(*characterId_);
    const Character* unit = row ? game().InGameManager()->CharacterManager->GetCharacter(*row) : nullptr;
    return unit ? DataManager::GetCharacterPower({unit->characterType, &unit->status}) : 0;
}

void PowerRise::CheckCombatAndAlertMessage(bool fresh) const {
    auto& alerts = *game().SubPopupPanel()->m_UIAlertMessagePopup;
    if (const double now = power(); now > before_)
        alerts.ShowChangeValueMessage("icon_combat_power", now, now - before_, fresh);
}

void storeTotalPower() {
    UserCharacterData& hero = game().UserManager()->m_UserCharacterData;
    // Overwrites without comparing, so the stored value can also go down.
    hero.maxPower = game().DataManager()->GetTotalPower();
    hero.send({"maxPower"});
}
