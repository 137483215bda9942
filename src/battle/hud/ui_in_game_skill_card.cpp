/*
 * Shows a skill's charges and the wait for the next one. The card keeps the skill but looks up the
 * player's record anew for each frame and click, so it follows changes without being set up again.
 * Without a record the content is hidden, yet the button lies outside it and still works.
 */
#include "battle/hud/ui_in_game_skill_card.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/skills.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIInGameSkillCard);

void UIInGameSkillCard::parts(Binder& b) {
    b("", m_button);
    b("Content", m_ContentTR);
    b("Content/OffImage", m_offImage);
    b("Content/OnImage", m_onImage);
    b("Content/CountText", m_countText);
    b("Content/TimeText", m_timeText);
}

void UIInGameSkillCard::onCreated() {
    m_button->clicked.add(this, [this] { OnClickButton(); });
}

const UserDetailPlayerSkillData* UIInGameSkillCard::record() const {
    if (!m_playerSkillData) return nullptr;
    return dynamic_cast<const UserDetailPlayerSkillData*>(
        game().UserManager()->m_UserSkillData.GetSkillData(m_playerSkillData->id));
}

void UIInGameSkillCard::Setup(const PlayerSkillData* skill, const UserDetailPlayerSkillData* record) {
    // The record only decides whether the skill is kept; an id of 0 or less counts as no record.
    m_playerSkillData = record && record->id > 0 ? skill : nullptr;
    if (m_playerSkillData)
        for (Image* image : {m_offImage.get(), m_onImage.get()}) image->setSprite(iconOf(skill->icon_name));
    // Fills in the texts at once, not a frame later.
    onFrame();
}

void UIInGameSkillCard::onFrame() {
    const UserDetailPlayerSkillData* owned = record();
    m_ContentTR->show(owned);
    if (!owned) return;
    const bool isFull = owned->count >= m_playerSkillData->max_count;
    const std::string count = std::to_string(owned->count), most = "/" + std::to_string(m_playerSkillData->max_count);
    // A recharge time that has passed shows as zero, not as a negative time.
    const int64_t wait = std::max<int64_t>(0, game().TimeManager()->GetRemainTime(owned->rechargeTimeStamp));
    // Below the maximum only the count is red: at 1 of 3, "1" is red and "/3" is not.
    m_countText->setText(isFull ? count + most : "<color=#FF0000>" + count + "</color>" + most);
    m_timeText->setText(isFull ? "MAX" : UtilsClass::ConvertFloatToTime(float(wait), 2));
}

void UIInGameSkillCard::OnClickButton() {
    // Clicks do nothing during automatic boss challenges.
    if (game().m_bIsAutoBossChallenge) return;
    if (record()) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(m_playerSkillData);
    else goTo("UICharacterTotalPopup 0 4");
}
