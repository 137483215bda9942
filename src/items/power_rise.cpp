#include "items/power_rise.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"

static double powerOf(int characterId) {
    const CharacterData* row = game().DataManager()->GetCharacterData(characterId);
    const Character* unit = row ? game().InGameManager()->CharacterManager->GetCharacter(*row) : nullptr;
    return unit ? DataManager::GetCharacterPower({unit->characterType, &unit->status}) : 0;
}

PowerRise::PowerRise(int characterId) : characterId_(characterId), before_(powerOf(characterId)) {}

void PowerRise::CheckCombatAndAlertMessage() const {
    if (const double now = powerOf(characterId_); now > before_)
        game().SubPopupPanel()->m_UIAlertMessagePopup->ShowChangeValueMessage("icon_combat_power", now, now - before_,
                                                                              true);
}

void storeTotalPower() {
    UserCharacterData& hero = game().UserManager()->m_UserCharacterData;
    hero.maxPower = game().DataManager()->GetTotalPower();
    hero.send({"maxPower"});
}
