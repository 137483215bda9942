/*
 * Fills the profile with the nickname, the total power and the ranks, and keeps it current during
 * battle. A change of stats refreshes only the power, while growth runs the whole `Setup` again.
 */
#include "battle/hud/main/ui_profile.h"

#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "growth/rating/ui_adventurer_rating_popup.h"
#include "items/power_rise.h"
#include "online/ranking/ui_rank.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIProfile);

void UIProfile::parts(Binder& b) {
    b("UserInfo/Nickname/Text", m_nicknameText);
    b("UserInfo/TotalDamage/Text", m_totalDamageText);
}

void UIProfile::onStarted() {
    Setup();
    if (auto* battle = game().InGameManager()) {
        battle->statsChanged.add(this, [this](Character&) { SetupTotalPower(); });
        battle->CharacterManager->grown.add(this, [this](int) { Setup(); });
    }
}

void UIProfile::Setup() {
    if (auto* saved = game().UserManager()) m_nicknameText->setText(saved->m_UserInfoData.nickname);
    SetupTotalPower();
    // What follows belongs to the battle's HUD, so without a battle only the nickname and the
    // power are filled in.
    if (!game().InGameManager()) return;
    node().first<UIAdventurerRatingInfo>()->Setup();
    SetupGameSpeedText();
    SetupRank();
    storeTotalPower();
}

void UIProfile::SetupGameSpeedText() { game().MainUIManager()->SetupGameSpeedText(); }
void UIProfile::SetupRank() { node().first<UIRank>()->Setup(); }

void UIProfile::SetupTotalPower() {
    const double power = game().DataManager() ? game().DataManager()->GetTotalPower() : 0;
    // Compares with the value on show, not with the last one computed, so small steps add up: from
    // 100, 100.6 is skipped and 101.2 is drawn. The starting value of -2 makes sure that even a
    // power of 0 is drawn the first time.
    if (std::abs(power - m_TotalPower) <= 1) return;
    m_TotalPower = power;
    m_totalDamageText->setText(numberText(power, Measure::Amount));
}
