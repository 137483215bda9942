/*
 * Fills one hub tab for a single character: name and job, stats, worn items, a fairy's essence or
 * a companion's special attack. Setup stores the address of the character's row first, because the
 * helpers it then runs all read that row. After that, events from battle and items redraw just the
 * part they touch, and skip the work while the tab is inactive or when another character is meant.
 * The stats come from the live unit in battle, while level and choices come from the saved user
 * data. Taps on slots and panels lead out to other popups or other tabs of the hub.
 */
#include "growth/hub/ui_character_total_popup_info.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/fairy/essences.h"
#include "growth/hub/hub_stage.h"
#include "growth/hub/ui_character_detail_info_panel.h"
#include "growth/hub/ui_character_level_up_button.h"
#include "growth/hub/ui_character_total_popup.h"
#include "growth/level_up.h"
#include "growth/party/special_attacks.h"
#include "growth/representative.h"
#include "growth/skills/skill_info.h"
#include "growth/ui_character_spine_control.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using enum eCharacterType;

COMPONENT(UICharacterTotalPopup_Info);

static UserManager& saved() { return *game().UserManager(); }
static UICharacterTotalPopup& hub() { return *game().SubPopupPanel()->m_UICharacterTotalPopup; }

void UICharacterTotalPopup_Info::parts(Binder& b) {
    b("SimpleInfo/Tint", m_SimplePanelImage);
    b("DetailInfoButton/Face/On", detailsOpen_);
    b("SimpleInfo/IconImage", m_IconImage);
    b("SimpleInfo/NicknameText", m_NicknameText);
    b("SimpleInfo/JobText", m_JobText);
    b("SimpleInfo/LevelText", m_LevelText);
    b("SpecificityInfo/Text", m_SpecificityInfoText);
    b("RepresentationButton", m_RepresentationButton);
    b("RepresentationButton/Face/On", m_RepresentativeCharacterImage);
    b("DetailInfoButton", m_DetailInfoButton);
    b.each("StatusInfo", m_UIStatsInfos);
    b("StatusInfo/Main/IconImage", mainStatIcon_);
    b.each("EquippedItems", m_UIEquippableItemSlots);
    b("FairyResearchInfo", m_FairyResearchInfoTR);
    b("FairyResearchInfo/NameText", m_FairyResearchNameText);
    b("FairyResearchInfo/DescText", m_FairyResearchDescText);
    b("PartySkillInfo", m_PartySkillInfoTR);
    b("PartySkillInfo/Icon", m_PartySkillIconImage);
    b("PartySkillInfo/LevelText", m_PartySkillLevelText);
    b("PartySkillInfo/NameText", m_PartySkillNameText);
    b("PartySkillInfo/Damage", m_PartySkillDamageText);
    b("PartySkillInfo/Chance", m_PartySkillChanceText);
    b("CharacterSpinePanel", stage_);
    b("CharacterSpinePanel/UICharacterSpineControl", m_UICharacterSpineControl);
    b("CharacterSpinePanel/ChangeEffectSpine", m_ChangeEffectSpines);
    b("UICharacterLevelUpButton", m_UICharacterLevelUpButton);
    b("UICharacterDetailInfoPanel", m_UICharacterDetailInfoPanel);
}

void UICharacterTotalPopup_Info::onCreated() {
    // The handler captures the slot component itself, not the loop's reference to its Part, so it
    // stays bound to the right slot after the loop ends.
    for (auto& slot : m_UIEquippableItemSlots)
        slot->GetButton().clicked.add(this, [this, &slot = *slot] { OnClickEquippableItemSlot(slot); });
    // Rows are compared by address, so this relies on the event passing the same row object that
    // Setup was given. Levels gained by another character leave the tab alone.
    game().InGameManager()->CharacterManager->levelled.add(this, [this](const CharacterData& row, int) {
        if (isActive() && &row == m_CharacterData) UpgradeCharacterLevel();
    });
    // The event names a live unit, so it is compared with unit() and not with the row. The figure
    // is set up again together with the numbers.
    game().InGameManager()->statsChanged.add(this, [this](const Character& who) {
        if (!isActive() || &who != unit()) return;
        SetupStatusInfo();
        m_UICharacterSpineControl->SetupCharacterSpine();
    });
    game().ItemManager()->OnAutoEquipItem.add(this, [this] {
        if (isActive()) SetupEquippedmentItems();
    });
    // The mark is redrawn in the callback and not right after the call, since the saved
    // representative is what SetupButtons compares with.
    m_RepresentationButton->clicked.add(this, [this] { askToRepresent(*m_CharacterData, [this] { SetupButtons(); }); });
    m_PartySkillInfoTR->need<Button>().clicked.add(this, [this] { OnClickPartySkillInformationPanelButton(); });
    // SetupButtons follows in either case, as the lit face of the button is taken from whether the
    // panel is shown.
    m_DetailInfoButton->clicked.add(this, [this] {
        if (unit()) m_UICharacterDetailInfoPanel->ShowPanel(*unit());
        SetupButtons();
    });
    // The panel can also close by itself; without this the button would keep its lit face.
    m_UICharacterDetailInfoPanel->closed = [this] { SetupButtons(); };
}

// Leaves nothing running for the next visit: the detail panel is hidden and the lights started by
// UpgradeCharacterLevel are cleared. Each child of the effects node must carry a Figure, as the
// pointer is used unchecked.
void UICharacterTotalPopup_Info::onDisabled() {
    m_UICharacterDetailInfoPanel->node().hide();
    for (Node* effect : m_ChangeEffectSpines->children()) effect->get<Figure>()->clear(0);
}

// The character's live unit, looked up anew on each call. It is null before the first Setup and
// whenever the manager has no unit for the row, so callers test it.
const Character* UICharacterTotalPopup_Info::unit() const {
    return m_CharacterData ? game().InGameManager()->CharacterManager->GetCharacter(*m_CharacterData) : nullptr;
}

// The row is kept by address and must outlive the tab's use of it. The detail panel is hidden
// before SetupButtons runs, because that reads the panel's state to light the button.
void UICharacterTotalPopup_Info::Setup(const CharacterData& row) {
    m_CharacterData = &row;
    m_UICharacterDetailInfoPanel->node().hide();
    SetupSimpleInfo();
    SetupStatusInfo();
    SetupEquippedmentItems();
    SetupFairyEquippedReserachInfo();
    SetupPartySkillInfo();
    SetupButtons();
    m_UICharacterSpineControl->Setup(&row);
    stage_->showBoth();
}

// --- name, level and stats ---

static std::string jobOf(const CharacterData& row) {
    // Fairies and companions carry a job name in their own row. For the hero both casts fail, and
    // the title comes from the adventurer rating for the user's level, or is empty if no rating
    // matches.
    if (auto* fairy = dynamic_cast<const FairyData*>(&row)) return nameOf(fairy->textcode_job_name);
    if (auto* member = dynamic_cast<const PartyData*>(&row)) return nameOf(member->textcode_job_name);
    const auto* rating = game().DataManager()->GetAdventurerDataToLevel(saved().m_UserInfoData.level);
    return rating ? nameOf(rating->textcode_name) : "";
}

void UICharacterTotalPopup_Info::SetupSimpleInfo() {
    const CharacterData& row = *m_CharacterData;
    // The trait line says what can be equipped: gear for the hero, gear and essences for the
    // fairy, a special attack for the others.
    const char* trait = row.character_type == CT_PLAYER  ? "특성 : 장비 장착"
                        : row.character_type == CT_FAIRY ? "특성 : 장비, 정수 장착"
                                                         : "특성 : 필살기 장착";
    m_NicknameText->setText(nameOf(row.textcode_name));
    m_JobText->setText(jobOf(row));  // the "◈" before it is a sprite, as the font lacks it
    // The colour applies to the number alone, so at level 12 the "Lv." keeps the text's own colour
    // and the 12 is white.
    m_LevelText->setText(filledIn("Lv.<color=#FFFFFF>{0}</color>", {std::to_string(levelUp::levelOf(row))}));
    m_SpecificityInfoText->setText(ownText(trait));
    m_IconImage->setSprite(iconOf(row.symbol_icon_name));
    const auto* member = dynamic_cast<const PartyData*>(&row);
    // The panel is tinted by character type, and for companions by party type too; the others have
    // none and pass PT_NONE.
    m_SimplePanelImage->colour = game().ResourcesManager()->GetCharacterColor(
        row.character_type, member ? member->party_type : ePartyType::PT_NONE);
}

void UICharacterTotalPopup_Info::SetupStatusInfo() {
    const Character* fighter = unit();
    // Without a live unit the lines keep their last content.
    if (!fighter) return;
    const CharacterData& row = *m_CharacterData;
    Status byLevel;
    // Fills byLevel with what the level alone gives, as the base that the live values are measured
    // against.
    game().DataManager()->calcData.GetCharacterLevelPerStatus(byLevel, row.id, levelUp::levelOf(row));
    // What equipment and everything else adds to the level stands behind the number.
    auto tell = [&](size_t line, ESTATUS_TYPE type) {
        // With 150 on the live unit and 120 from the level, the line shows 150 with 30 as the
        // added part.
        const double now = fighter->status.GetStatusValueByStatusType(type);
        m_UIStatsInfos[line]->Setup(type, now, now - byLevel.GetStatusValueByStatusType(type));
    };
    m_UIStatsInfos[0]->Setup(nameOf("name_power"),
                             DataManager::GetCharacterPower({row.character_type, &fighter->status}),
                             ENUMBER_TYPE::NT_ESSENCE);
    m_UIStatsInfos[2]->node().show(row.character_type == CT_PLAYER);
    mainStatIcon_->setSprite(row.character_type == CT_PLAYER ? "icon/arm" : "icon/star");
    if (row.character_type == CT_PLAYER) {
        tell(1, ESTATUS_TYPE::ST_STRENGTH);
        tell(2, ESTATUS_TYPE::ST_STAMINA);
    } else if (auto* member = dynamic_cast<const PartyData*>(&row)) {
        // A companion's line takes the value by level and an addition of 0, not the live unit's
        // value.
        m_UIStatsInfos[1]->Setup(member->status_type, byLevel.GetStatusValueByStatusType(member->status_type), 0);
    } else {
        tell(1, ESTATUS_TYPE::ST_GODS_GRACE);
    }
}

// --- equipment ---

void UICharacterTotalPopup_Info::SetupEquippedmentItems() {
    using enum EEQUIP_ITEM_TYPE;
    // The order here is the order of the first six slots on screen. The enum value, not the slot's
    // index, is what goes on as the place and as the transcendence type.
    constexpr EEQUIP_ITEM_TYPE equipment[] = {ET_WEAPON, ET_SHIELD, ET_HELMET, ET_COAT, ET_BELT, ET_SHOES};
    const int who = m_CharacterData->id;
    auto& slots = m_UIEquippableItemSlots;
    // Hiding every slot first means that fill shows just those this character uses; a companion
    // ends up with none.
    for (auto& slot : slots) slot->node().hide();
    // Shows slot i and gives it its address: wearer, kind of item and place within that kind. The
    // slot is returned so that the caller can add the transcendence level.
    auto fill = [&](size_t i, EITEM_TYPE kind, int place) -> UIEquippableItemSlot& {
        slots[i]->node().show();
        slots[i]->Setup({who, kind, place});
        return *slots[i];
    };
    if (m_CharacterData->character_type == CT_PLAYER) {
        // A place without a saved transcendence record counts as level 0.
        auto levelOf = [](int place) {
            const auto* slot = saved().m_UserCharacterData.GetTranscendanceData(ETRANSCENDANCE_TYPE(place));
            return slot ? slot->level : 0;
        };
        for (size_t i = 0; i < 6; i++)
            fill(i, EITEM_TYPE::IT_EQUIPMENT, int(equipment[i])).SetupTranscendance(levelOf(int(equipment[i])));
        // Accessories follow the six pieces of gear, and their transcendence types are offset by
        // six as well. For i = 2 that is slot 8, accessory place 2 and transcendence type 8.
        for (int i = 0; i < 4; i++) fill(size_t(i) + 6, EITEM_TYPE::IT_ACC, i).SetupTranscendance(levelOf(i + 6));
    } else if (m_CharacterData->character_type == CT_FAIRY) {
        for (int i = 0; i < 4; i++)
            fill(size_t(i), EITEM_TYPE::IT_FAIRY_EQUIPMENT, i).SetupFairyTranscendance(EFAIRY_TRANSCENDANCE_TYPE(i));
        // The essence takes the last slot, however many there are, apart from the fairy's gear in
        // slots 0 to 3.
        fill(slots.size() - 1, EITEM_TYPE::IT_FAIRY_RESEARCH, 0);
    }
}

void UICharacterTotalPopup_Info::OnClickEquippableItemSlot(const UIEquippableItemSlot& slot) {
    // The essence slot leads to another tab of the hub, so it leaves before the sound and the item
    // popups.
    if (slot.place().kind == EITEM_TYPE::IT_FAIRY_RESEARCH) return OnClickFairyResearchButton();
    playSelectSound();
    SubPopupPanel& panel = *game().SubPopupPanel();
    // A filled slot opens the information on its item, with the wearer passed along; an empty one
    // opens the bag for that place.
    if (const auto* worn = slot.GetUserDetailItemData())
        panel.m_UIItemInformationPopup->ShowPopup(*worn, false, slot.place().wearer);
    else panel.m_UIInventoryPopup->ShowEquippedItem(slot.place());
}

void UICharacterTotalPopup_Info::SetupFairyEquippedReserachInfo() {
    // Null for anyone but a fairy, and for a fairy with no essence equipped; both cases hide the
    // panel.
    const FairyResearchData* essence = m_CharacterData->character_type == CT_FAIRY ? essences::equipped() : nullptr;
    m_FairyResearchInfoTR->show(essence);
    if (!essence) return;
    m_FairyResearchNameText->setText(nameOf(essence->textcode_name));
    m_FairyResearchDescText->setText(essences::effectText(*essence));
}

void UICharacterTotalPopup_Info::SetupPartySkillInfo() {
    const auto* member = dynamic_cast<const PartyData*>(m_CharacterData);
    // Null for the hero and the fairy, whose rows are not PartyData, and for a companion who has
    // not joined. The panel is then hidden and its old texts stay unread.
    const PartySkillLevelPerData* skill = member ? specialAttacks::current(*member) : nullptr;
    m_PartySkillInfoTR->show(skill);
    if (!skill) return;
    m_PartySkillIconImage->setSprite(iconOf(skill->icon_name));
    m_PartySkillLevelText->setText("Lv." + twoDigits(skill->target_level));
    m_PartySkillNameText->setText(nameOf(skill->textcode_name));
    m_PartySkillDamageText->Setup(ownText("데미지"), specialDamageText(*member, *skill));
    m_PartySkillChanceText->Setup(ownText("발동 확률"), specialChanceText(*member, *skill));
}

// --- buttons ---

void UICharacterTotalPopup_Info::SetupButtons() {
    m_UICharacterLevelUpButton->Setup(*m_CharacterData);
    detailsOpen_->show(m_UICharacterDetailInfoPanel->node().isShown());
    // The saved choice is an id, so the mark compares ids, unlike the event handlers, which
    // compare addresses.
    m_RepresentativeCharacterImage->show(m_CharacterData->id == saved().m_UserInfoData.representativeCharacterID);
}

// Goes through the button's own press handler, so the tutorial takes the same path as a finger.
void UICharacterTotalPopup_Info::MustCharacterLevel() { m_UICharacterLevelUpButton->OnPointerDown(); }

// An index outside the slots is ignored; a valid one acts like a tap, sound and popup included.
void UICharacterTotalPopup_Info::MustClickEquippableItemSlot(int index) {
    if (index >= 0 && index < int(m_UIEquippableItemSlots.size()))
        OnClickEquippableItemSlot(*m_UIEquippableItemSlots[size_t(index)]);
}

UIEquippableItemSlot* UICharacterTotalPopup_Info::GetEquippedEquippableItemSlot() const {
    // Hidden slots are passed over because hiding does not empty them: they may still hold the
    // address set for an earlier character.
    for (auto& slot : m_UIEquippableItemSlots)
        if (slot->node().isShown() && slot->GetUserDetailItemData()) return slot;
    return nullptr;
}

void UICharacterTotalPopup_Info::OnClickFairyResearchButton() { hub().OnClickMenuToggle(true, 1); }
void UICharacterTotalPopup_Info::OnClickPartySkillInformationPanelButton() { hub().ShowPopup(4); }

// Redraws what a level changes and leaves equipment and essence alone. The detail panel is
// refreshed only while it is shown, as ShowPanel gets the unit anew on opening.
void UICharacterTotalPopup_Info::UpgradeCharacterLevel() {
    SetupSimpleInfo();
    SetupStatusInfo();
    SetupButtons();
    if (m_UICharacterDetailInfoPanel->node().isShown() && unit()) m_UICharacterDetailInfoPanel->Setup(*unit());
    // The lights take turns, so that quick levels shine over each other.
    Node& next = *m_ChangeEffectSpines->children().front();
    // Moving the light to the front of the drawing order also takes it from the head of the child
    // list, so the next call picks a different one. With three lights A, B and C, the fourth level
    // plays A again.
    next.toFront();
    Figure& light = *next.get<Figure>();
    light.speed = 2;
    // Played once, not looped, and at double speed.
    light.play("return_l", false, 0, 0);
}
