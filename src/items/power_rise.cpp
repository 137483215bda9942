#include "items/power_rise.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"

PowerRise::PowerRise() : before_(game().DataManager()->GetTotalPower()) {}

void PowerRise::tell() const {
    const double now = game().DataManager()->GetTotalPower();
    if (now > before_)
        game().SubPopupPanel()->m_UIAlertMessagePopup->ShowChangeValueMessage("power", now, now - before_, true);
}

void storeTotalPower() {
    UserCharacterData& hero = game().UserManager()->m_UserCharacterData;
    hero.maxPower = game().DataManager()->GetTotalPower();
    hero.send({"maxPower"});
}
