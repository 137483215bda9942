#include "growth/skills/ui_character_total_popup_player_skill.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/skills/ui_skill_slot.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;
using enum EPLAYER_SKILL_AFFILIATION_TYPE;

COMPONENT(UICharacterTotalPopup_PlayerSkill);

constexpr int resetPrice = 100;

static SkillManager& skills() { return *game().InGameManager()->SkillManager; }
static void tell(const std::string& text) {
    game().SubPopupPanel()->m_UIAlertMessagePopup->ShowAlertMessage(text, game().ResourcesManager()->LargeItemsColor);
}

void UICharacterTotalPopup_PlayerSkill::parts(Binder& b) {
    const char* names[] = {"FairySword", "BattleStyle", "CampType"};
    const EPLAYER_SKILL_AFFILIATION_TYPE types[] = {PSAT_FAIRY_SWORD, PSAT_BATTLE_STYLE, PSAT_CAMP};
    for (int i = 0; i < 3; i++) {
        const std::string at = std::string("SkillSlot/") + names[i];
        groups_[i].type = types[i];
        b(at + "/Text", groups_[i].name);
        b(at + "/Spent/PointText", groups_[i].points);
        b(at + "/ResetButton", groups_[i].reset);
    }
    b("SkillSlot", board_);
    b("ActiveSlot", active_);
    b("SkillInfo/NameText", m_NameText);
    b("SkillInfo/TypeText", m_TypeText);
    b("SkillInfo/LevelText", m_LevelText);
    b("SkillPoint/Fill", m_PointGauge);
    b("SkillPointText", m_PointText);
    b("Notice", notice_);
    b("SkillInfo/Icon/IconImage", m_IconImage);
    b("Now/Status", status_);
    b("Next/Title", nextTitle_);
    b("Next/Status", nextStatus_);
    b("EquipButton", m_EquipButton);
    b("LevelUpButton", m_LevelUpButton);
}

void UICharacterTotalPopup_PlayerSkill::onCreated() {
    m_uiSkillSlots = board_->all<UISkillSlot>();
    activeSlots_ = active_->all<UISkillSlot>();
    for (size_t i = 0; i < m_uiSkillSlots.size(); i++)
        m_uiSkillSlots[i]->Button().clicked.add(this, [this, i] { OnClickSlot(int(i)); });
    for (size_t i = 0; i < activeSlots_.size(); i++)
        activeSlots_[i]->Button().clicked.add(this, [this, i] { OnClickActiveSlot(int(i)); });
    for (Group& group : groups_)
        group.reset->clicked.add(this, [this, type = group.type] { OnClickResetButton(type); });
    m_EquipButton->clicked.add(this, [this] { OnClickEquipButton(); });
    m_LevelUpButton->clicked.add(this, [this] { OnClickLevelUpButton(); });
}

void UICharacterTotalPopup_PlayerSkill::Setup(const CharacterData&) { show(); }

/// The board has other skills for another camp and other arms.
const PlayerSkillData* UICharacterTotalPopup_PlayerSkill::at(int place) const {
    for (auto& row : game().DataManager()->serializablePlayerSkillData.datas)
        if (row.slot_index == place && skills().belongsToHero(row)) return &row;
    return nullptr;
}

std::string UICharacterTotalPopup_PlayerSkill::nameOfGroup(EPLAYER_SKILL_AFFILIATION_TYPE group) const {
    const auto& hero = game().UserManager()->m_UserCharacterData;
    if (group == PSAT_CAMP) return DataManager::GetCampTypeName(hero.campType);
    if (group == PSAT_BATTLE_STYLE) return DataManager::GetBattleStyleName(hero.battleStyleType);
    return nameOf("name_fairy_sword");
}

// --- what is seen ---

void UICharacterTotalPopup_PlayerSkill::show() {
    showBoard();
    if (const PlayerSkillData* skill = at(m_curSkillSlotIdx)) showSkill(*skill);
}

void UICharacterTotalPopup_PlayerSkill::showBoard() {
    for (size_t i = 0; i < m_uiSkillSlots.size(); i++)
        m_uiSkillSlots[i]->Setup(at(int(i)), int(i) == m_curSkillSlotIdx);
    for (size_t i = 0; i < activeSlots_.size(); i++) activeSlots_[i]->Setup(skills().inSlot(int(i)), false);
    for (Group& group : groups_) {
        int points = 0;
        for (UISkillSlot* slot : m_uiSkillSlots) {
            const PlayerSkillData* skill = slot->SkillData();
            const auto* mine = skill ? skills().mine(skill->id) : nullptr;
            if (mine && mine->bIsEquip && skill->player_skill_affiliation_type == group.type)
                points += skill->required_skill_point;
        }
        group.name->setText(nameOfGroup(group.type));
        group.points->setText(std::to_string(points));
    }
    const int now = skills().GetCurPlayerSkillPoint(), most = skills().GetMaxPlayerSkillPoint();
    m_PointGauge->amount = float(now) / float(most);
    m_PointText->setText(std::to_string(now) + " / " + std::to_string(most));
}

void UICharacterTotalPopup_PlayerSkill::showSkill(const PlayerSkillData& skill) {
    const auto* mine = skills().mine(skill.id);
    const int level = mine ? mine->level : skill.start_level;
    const bool learned = mine && mine->bIsEquip, open = skills().isOpen(skill), best = level >= skill.max_level;
    m_IconImage->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, skill.icon_name));
    m_NameText->setText(nameOf(skill.textcode_name));
    const bool called = skill.skill_type == ESKILL_TYPE::ST_ACTIVE;
    m_TypeText->setText(nameOf(called                                                      ? "name_active"
                               : skill.player_skill_type == EPLAYER_SKILL_TYPE::PST_COMMON ? "name_status_effect"
                                                                                           : "name_passive") +
                        ownText(called ? "(장착시 스킬 사용)" : "(습득시 스킬 적용)"));
    m_LevelText->setText(ownText("Lv.{0} (최대 {1})", {std::to_string(level), std::to_string(skill.max_level)}));
    const auto *now = skills().levelRow(skill.id, level), *next = skills().levelRow(skill.id, level + 1);
    status_->setText(now ? skills().GetPlayerSkillInformation(skill, *now) : "");
    nextTitle_->setText(ownText("다음레벨") + " Lv." + std::to_string(level + 1));
    nextStatus_->setText(next && !best ? skills().GetPlayerSkillInformation(skill, *next) : "-");

    const char* why = !learned && !open ? "앞 단계 스킬을 배워야 획득할 수 있습니다."
                      : learned && best ? "강화 레벨이 MAX 입니다."
                      : !learned && skills().learned(skill, skill.step) ? "다른 스킬이 선택되어 이용할 수 없습니다."
                                                                        : "";
    notice_->node().show(*why);
    notice_->setText(ownText(why));
    m_EquipButton->node().show(!*why && !learned);
    m_LevelUpButton->node().show(!*why && learned);
}

// --- what the player does ---

void UICharacterTotalPopup_PlayerSkill::OnClickSlot(int place) {
    if (!at(place)) return;
    game().SoundManager()->PlayEffectSound("2. UI_select", false);
    m_curSkillSlotIdx = place;
    show();
}

void UICharacterTotalPopup_PlayerSkill::OnClickEquipButton() {
    const PlayerSkillData* skill = at(m_curSkillSlotIdx);
    if (!skill) return;
    if (!skills().EquipPlayerSkill(*skill)) return refuse(notificationOf("notice_cant_acquire_player_skill"));
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    tell(filledIn(notificationOf("notice_acquire_player_skill"), {nameOf(skill->textcode_name)}));
    show();
}

void UICharacterTotalPopup_PlayerSkill::OnClickLevelUpButton() {
    const PlayerSkillData* skill = at(m_curSkillSlotIdx);
    if (!skill) return;
    const int before = skills().GetCurPlayerSkillPoint();
    const bool risen = skills().LevelUpPlayerSkill(*skill);
    if (skills().GetCurPlayerSkillPoint() == before) return;  // it has told why
    game().SoundManager()->PlayEffectSound(risen ? "UI_Result_Clear" : "UI_Result_Fail", false);
    tell(risen ? ownText("{0}이(가) 강해졌습니다.", {nameOf(skill->textcode_name)}) : ownText("강화에 실패했습니다."));
    show();
}

/// Takes along the skill that is looked at; a second touch leaves it at home.
void UICharacterTotalPopup_PlayerSkill::OnClickActiveSlot(int slot) {
    const PlayerSkillData *skill = at(m_curSkillSlotIdx), *there = skills().inSlot(slot);
    const auto* mine = skill ? skills().mine(skill->id) : nullptr;
    const bool fits = mine && mine->bIsEquip && skill->skill_type == ESKILL_TYPE::ST_ACTIVE;
    if (there && (there == skill || !fits)) skills().UnEquipActiveSkillToSlot(slot);
    else if (fits) {
        skills().EquipActiveSkillToSlot(slot, *skill);
        tell(filledIn(notificationOf("notice_equipped_player_skill"), {nameOf(skill->textcode_name)}));
    }
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    show();
}

void UICharacterTotalPopup_PlayerSkill::OnClickResetButton(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    Purchase{
        .cost = Cost::goods(EGOODS_TYPE::GT_RUBY, resetPrice),
        .whenShort = "루비가 부족합니다.",
        .question = {.key = "notice_skll_reset", .parameters = {nameOfGroup(group)}, .beforeTests = true},
        .done = [this, group] { OnSkillReset(group); },
    }
        .start();
}

void UICharacterTotalPopup_PlayerSkill::OnSkillReset(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    skills().ResetPlayerSkill(group);
    tell(ownText("{0} 선택항목이 초기화 되었습니다.", {nameOfGroup(group)}));
    show();
}
