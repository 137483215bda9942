/*
 * Runs a page with two views: a board of skills to learn, and the slots that hold active skills
 * for boss fights. The menu shows one pair of panels and selects the last used entry again, which
 * draws them by the same path as a touch. On the board, showBoard() hands out the skills before
 * showSkill() reads the selected slot. In the other view candidate_ holds the choice until the
 * equip button puts it into the current slot. Learning, resetting and equipping all finish with
 * refresh().
 */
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
#include "growth/skills/active_skill_cards.h"
#include "growth/skills/ui_skill_info_panel.h"
#include "growth/skills/ui_skill_slot.h"
#include "growth/ui_enhance_popup.h"
#include "items/purchase/purchase.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_total_help_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"

using namespace engine;
using enum EPLAYER_SKILL_AFFILIATION_TYPE;

COMPONENT(UICharacterTotalPopup_PlayerSkill);

// In rubies. The cost and the text of the question both use it.
constexpr int resetPrice = 100;

static SkillManager& skills() { return *game().InGameManager()->SkillManager; }
static const UserCharacterData& hero() { return game().UserManager()->m_UserCharacterData; }

void UICharacterTotalPopup_PlayerSkill::parts(Binder& b) {
    // Ties each group's node in the scene to its affiliation. The position in this list becomes
    // the index in groups_ that the reset buttons pass on.
    const std::pair<const char*, EPLAYER_SKILL_AFFILIATION_TYPE> groups[] = {
        {"FairySword", PSAT_FAIRY_SWORD}, {"BattleStyle", PSAT_BATTLE_STYLE}, {"CampType", PSAT_CAMP}};
    for (size_t i = 0; i < std::size(groups); i++) {
        const std::string at = std::string("LeftPanel/SkillSlot/SkillTypeList/") + groups[i].first;
        groups_[i].type = groups[i].second;
        b(at + "/Text", groups_[i].name);
        b(at + "/IconImage", groups_[i].icon);
        b(at + "/Spent/PointText", groups_[i].points);
        b(at + "/ResetButton", groups_[i].reset);
    }
    b("LeftPanel/SkillSlot", board_);
    b("LeftPanel/SkillEquip", activeSlots_);
    b.each("LeftPanel/SkillEquip/ActiveSlot", slotCards_);
    b.each("RightPanel/ToggleMenu", m_MenuToggles);
    b("RightPanel/SkillBoard", boardDetails_);
    b("RightPanel/SkillBoard/UISkillInfoPanel", m_UISkillInfoPanel);
    b("RightPanel/SkillBoard/Bottom/Notice", notice_);
    b("RightPanel/SkillBoard/Bottom/EquipButton", m_EquipButton);
    b("RightPanel/SkillBoard/Bottom/EquipButton/Face/Words/Price", learnPrice_);
    b("RightPanel/SkillBoard/Bottom/LevelUpButton", m_LevelUpButton);
    b("RightPanel/SkillEquip", activeDetails_);
    b("RightPanel/SkillEquip/Scroll View/Content", candidates_);
    b("RightPanel/SkillEquip/EmptyText", noCandidates_);
    b("RightPanel/SkillEquip/ActiveSkillEquipButton", m_ActiveSkillEquipButton);
}

void UICharacterTotalPopup_PlayerSkill::onCreated() {
    // A slot's index in this list is the slot_index that skillAt() searches for, so the order in
    // which the board yields its slots must agree with the data. The toggles are gathered in the
    // same order, which lets one index serve both lists.
    m_uiSkillSlots = board_->all<UISkillSlot>();
    for (UISkillSlot* slot : m_uiSkillSlots) m_skillSlots.push_back(slot->node().get<Toggle>());
    m_skillSlots.bind(this, &UICharacterTotalPopup_PlayerSkill::OnClickSlotToggle);
    m_MenuToggles.bind(this, &UICharacterTotalPopup_PlayerSkill::OnClickMenuToggle);
    for (int i = 0; i < int(std::size(groups_)); i++)
        groups_[i].reset->clicked.add(this, [this, i] { OnClickResetButton(i); });
    // These cards are plain buttons, so they pass `true` where a toggle would report its state.
    for (size_t i = 0; i < slotCards_.size(); i++)
        slotCards_[i]->CardButton().clicked.add(this, [this, i] { OnClickActiveSlot(true, int(i)); });
    m_EquipButton->clicked.add(this, [this] { OnClickEquipButton(); });
    m_LevelUpButton->clicked.add(this, [this] { OnClickLevelUpButton(); });
    m_ActiveSkillEquipButton->clicked.add(this, [this] { OnClickActiveSkillEquipButton(); });
    m_UISkillInfoPanel->InfoButton().clicked.add(
        this, [] { game().SubPopupPanel()->m_UITotalHelpPopup->ShowCharacterSkillPointInformationPanel(); });
}

void UICharacterTotalPopup_PlayerSkill::OnClickMenuToggle(bool on, int page) {
    if (!m_MenuToggles.accepts(on, page)) return;
    m_curMenuToggleIdx = page;
    // Each view is a left and a right panel, and both must switch together: page 0 is the board,
    // page 1 the slots.
    for (Node* piece : {board_.get(), boardDetails_.get()}) piece->show(page == 0);
    for (Node* piece : {activeSlots_.get(), activeDetails_.get()}) piece->show(page == 1);
    // Selecting again, instead of just showing the panels, refreshes what may have changed while
    // the other page was open.
    if (page == 0) OnClickSlotToggle(true, m_curSkillSlotIdx);
    else OnClickActiveSlot(true, m_curActiveSlotIdx);
}

// --- the board ---

/// The board has other skills for another camp or battle style.
static const PlayerSkillData* skillAt(int slot) {
    // Several rows can share a slot_index, one for each camp or style; the second test picks the
    // hero's. A slot without a fitting row gives null.
    return firstIf(game().DataManager()->serializablePlayerSkillData.datas,
                   [slot](auto& row) { return row.slot_index == slot && skills().belongsToHero(row); });
}

static std::string nameOfGroup(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    // Camp and battle style are named after the hero's present choice, so these labels change with
    // it, while the fairy sword group has a fixed name.
    if (group == PSAT_CAMP) return DataManager::GetCampTypeName(hero().campType);
    if (group == PSAT_BATTLE_STYLE) return DataManager::GetBattleStyleName(hero().battleStyleType);
    return nameOf("name_fairy_sword");
}

static std::string iconOfGroup(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    if (group == PSAT_CAMP) return DataManager::GetCampIconName(hero().campType);
    return group == PSAT_BATTLE_STYLE ? DataManager::GetBattleTypeIconName(hero().battleStyleType) : "fairy";
}

void UICharacterTotalPopup_PlayerSkill::OnClickSlotToggle(bool on, int slot) {
    if (!m_skillSlots.accepts(on, slot)) return;
    m_curSkillSlotIdx = slot;
    // The board goes first, because showSkill() reads the skill and the lock state that Setup
    // gives to the slots here.
    showBoard();
    showSkill();
}

void UICharacterTotalPopup_PlayerSkill::showBoard() {
    // All slots are set up before the sums below, which ask them for their skill and whether it is
    // learned.
    for (size_t i = 0; i < m_uiSkillSlots.size(); i++) m_uiSkillSlots[i]->Setup(skillAt(int(i)));
    for (Group& group : groups_) {
        // Counted afresh from the learned skills of the group instead of being stored: two skills
        // that cost 2 and 3 points show 5. Acquisition() is asked first, as an empty slot has no
        // skill to read.
        int points = 0;
        for (const UISkillSlot* slot : m_uiSkillSlots)
            if (slot->Acquisition() && slot->GetPlayerSkillData()->player_skill_affiliation_type == group.type)
                points += slot->GetPlayerSkillData()->required_skill_point;
        group.name->setText(nameOfGroup(group.type));
        group.icon->setSprite(iconOf(iconOfGroup(group.type)));
        group.points->setText(std::to_string(points));
    }
}

void UICharacterTotalPopup_PlayerSkill::showSkill() {
    const UISkillSlot& slot = selectedSlot();
    const PlayerSkillData* skill = slot.GetPlayerSkillData();
    // A slot without a skill leaves the details of the one shown before.
    if (!skill) return;
    const SkillInfo info = infoOf(*skill);
    const int points = skills().GetCurPlayerSkillPoint();
    m_UISkillInfoPanel->SetupInfoPanel(info);
    m_UISkillInfoPanel->SetupSkillPoint(points, skills().GetMaxPlayerSkillPoint());

    // The first reason that applies wins, so a locked skill is explained by its lock even if a
    // neighbour is chosen too. The result is that one thing shows at the bottom: the notice if
    // there is a reason, otherwise the learn button for a new skill or the level-up button for a
    // learned one.
    const char* why = nullptr;
    if (slot.IsLock()) why = "앞 단계 스킬을 배워야 획득할 수 있습니다.";
    else if (slot.Acquisition() && info.now.level >= skill->max_level) why = "강화 레벨이 MAX 입니다.";
    else if (slot.IsNeighborsEquipped()) why = "다른 스킬이 선택되어 이용할 수 없습니다.";
    notice_->node().show(why);
    if (why) notice_->setText(ownText(why));
    m_EquipButton->node().show(!why && !slot.Acquisition());
    m_LevelUpButton->node().show(!why && slot.Acquisition());
    learnPrice_->setText(std::to_string(skill->required_skill_point));
    // Too few points change the look of the learn button but do not hide it.
    showState(m_EquipButton->node(), affordableIf(points >= skill->required_skill_point));
}

void UICharacterTotalPopup_PlayerSkill::OnClickEquipButton() {
    const PlayerSkillData* skill = selectedSlot().GetPlayerSkillData();
    // Repeats the conditions under which the button is shown, so a touch on an outdated picture
    // changes nothing.
    if (!skill || selectedSlot().IsLock() || selectedSlot().Acquisition()) return;
    // The manager has the last word on learning. If it declines, the player gets a message and the
    // board stays as it was.
    if (!skills().EquipPlayerSkill(*skill)) return tell(notificationOf("notice_cant_acquire_player_skill"));
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    tell(notificationOf("notice_acquire_player_skill", {nameOf(skill->textcode_name)}));
    refresh();
}

void UICharacterTotalPopup_PlayerSkill::OnClickLevelUpButton() {
    const PlayerSkillData* skill = selectedSlot().GetPlayerSkillData();
    const auto* mine = skill ? skills().mine(skill->id) : nullptr;
    // Needs a learned skill below its highest level. The raise itself is left to the enhance
    // popup, so nothing is redrawn here.
    if (mine && mine->level < skill->max_level) game().SubPopupPanel()->m_UIEnhancePopup->ShowPlayerSkillPopup(*skill);
}

void UICharacterTotalPopup_PlayerSkill::OnClickResetButton(int group) {
    // Copied out of groups_ so that the purchase's closure carries the affiliation itself and not
    // an index.
    const auto type = groups_[group].type;
    const Cost price = Cost::goods(EGOODS_TYPE::GT_RUBY, resetPrice);
    // The question names the group and the price, and the reset is handed over as the purchase's
    // final step instead of being run here.
    Purchase{
        .cost = price,
        .whenShort = "루비가 부족합니다.",
        .question = {.key = "notice_skll_reset",
                     .parameters = {nameOfGroup(type), std::to_string(resetPrice)},
                     .items = {price.parts.front().itemDataBase},
                     .beforeTests = true},
        .done = [this, type] { OnSkillReset(type); },
    }
        .start();
}

void UICharacterTotalPopup_PlayerSkill::OnSkillReset(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    // Comes before refresh(), so that the points and locks on the board are drawn from the state
    // after the reset.
    skills().ResetPlayerSkill(group);
    tell(ownText("{0} 선택항목이 초기화 되었습니다.", {nameOfGroup(group)}));
    refresh();
}

// --- the slots for boss fights ---

void UICharacterTotalPopup_PlayerSkill::OnClickActiveSlot(bool on, int slot) {
    // Turns away a toggle's "off" and any index outside the cards, including a negative one,
    // before the index is stored and used.
    if (!on || slot < 0 || slot >= int(slotCards_.size())) return;
    m_curActiveSlotIdx = slot;
    for (int i = 0; i < int(slotCards_.size()); i++) {
        // Every card is set up again, not just the two whose selection changes, so this method
        // also serves as the redraw of the whole row.
        slotCards_[size_t(i)]->Setup(i);
        slotCards_[size_t(i)]->SetSelectCard(i == slot);
    }
    // The choice starts with the slot's own skill, or with none for an empty slot. The equip
    // button therefore stays impossible until another skill is picked.
    candidate_ = skills().inSlot(slot);
    showCandidates();
}

void UICharacterTotalPopup_PlayerSkill::showCandidates() {
    // Without any skill to slot, the list gives way to the empty text and the equip button
    // disappears.
    const auto learned = skills().slottable();
    fill<UISkillEquipCard>(*candidates_, learned, [this](UISkillEquipCard& card, const PlayerSkillData* skill) {
        card.Setup(skill);
        card.SetActiveSelect(skill == candidate_);
        // A touch leads back into this fill and replaces the action while it is running, which is
        // why the card calls a copy of it.
        card.m_OnClickAction = [this, &card] { OnClickSkillEquipCard(card); };
    });
    noCandidates_->show(learned.empty());
    m_ActiveSkillEquipButton->node().show(!learned.empty());
    // Putting a skill into the slot that already holds it would change nothing, so that case
    // counts as impossible, like having no choice at all.
    showState(m_ActiveSkillEquipButton->node(),
              possibleIf(candidate_ && candidate_ != skills().inSlot(m_curActiveSlotIdx)));
}

void UICharacterTotalPopup_PlayerSkill::OnClickSkillEquipCard(const UISkillEquipCard& card) {
    playSelectSound();
    // Stored before the redraw, which takes both the selection frame and the button's state from
    // it.
    candidate_ = card.GetPlayerSkillData();
    showCandidates();
}

void UICharacterTotalPopup_PlayerSkill::OnClickActiveSkillEquipButton() {
    const PlayerSkillData* skill = candidate_;
    // Nothing is chosen when the slot is empty and no card has been touched yet.
    if (!skill) return;
    skills().EquipActiveSkillToSlot(m_curActiveSlotIdx, *skill);
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    tell(notificationOf("notice_equipped_player_skill", {nameOf(skill->textcode_name)}));
    refresh();
}
