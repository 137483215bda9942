/*
 * Shows the equipment slots with their levels, sets the chosen slot's level beside the next one,
 * and runs the paid attempt to raise it. The chosen index is what the panel is drawn from: opening
 * for a slot or touching a toggle changes it, and a redraw follows. The button builds a purchase
 * from the price and the level limit, with attempt as its final step. That step changes the saved
 * level, redraws the popup and then shows the outcome. The row of the current level carries the
 * price and the chance of the step to the next one.
 */
#include "upgrades/slots/ui_reinforce_popup.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "growth/hub/ui_character_total_popup.h"
#include "items/purchase/purchase.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"
#include "upgrades/slots/slot_transcendence.h"

using namespace engine;
using namespace slotTranscendence;
using Level = PlayerLevelPerTranscendanceData;

COMPONENT(UITranscendanceSlot);
COMPONENT(UIReinforcePopup);

static const PlayerTranscendanceData* kindOf(ETRANSCENDANCE_TYPE slot) {
    return first(game().DataManager()->serializablePlayerTranscendanceData.datas,
                 &PlayerTranscendanceData::transcendance_type, slot);
}

/// The two bonuses of a level, beside those of the next one if that is given.
static std::vector<StatComparison> bonusesOf(const Level& now, const Level* next = nullptr) {
    // A missing next row gives an empty text, so the comparison then has only its first column.
    auto percent = [](const Level* row, float Level::*field) {
        return row ? numberText(row->*field, Measure::Percent) : "";
    };
    return {{nameOf("name_equipment_stats"), percent(&now, &Level::equip_item_status),
             percent(next, &Level::equip_item_status)},
            {StatName(ESTATUS_TYPE::ST_ATTACK_SPEED), percent(&now, &Level::attack_speed),
             percent(next, &Level::attack_speed)}};
}

static void showLevel(Node& panel, const Level& row) {
    panel.find("LevelText")->get<Text>()->setText("Lv." + std::to_string(row.level));
    fill<UIStatsInfo>(*panel.find("Stats"), bonusesOf(row),
                      [](UIStatsInfo& line, const StatComparison& stat) { line.Setup(stat.name, stat.now); });
}

// Called after the attempt, so levelOf already gives the resulting level, while the row passed in
// still describes the level before. After a failure no second row is given and the bonuses stand
// alone. The slot must have a kind, which the button's handler checks before the purchase starts.
static void SetupReinforcePlayerSlot(bool success, ETRANSCENDANCE_TYPE slot, const Level& before) {
    EnhanceResultPanel::Show({.kind = "name_enhance",
                              .badge = "+" + twoDigits(levelOf(slot)),
                              .before = before.level,
                              .after = levelOf(slot),
                              .rows = bonusesOf(before, success ? rowOf(levelOf(slot)) : nullptr),
                              .success = success,
                              .icon = kindOf(slot)->icon_name,
                              .explain = DataManager::GetPlayerTranscendanceTypeName(slot)});
}

void UITranscendanceSlot::Setup(ETRANSCENDANCE_TYPE slot) {
    const PlayerTranscendanceData* kind = kindOf(slot);
    // For an unknown slot the icon and level stay as they were.
    if (!kind) return;
    node().find("Icon")->get<Image>()->setSprite(iconOf(kind->icon_name));
    node().find("LevelText")->get<Text>()->setText("+" + std::to_string(levelOf(slot)));
}

void UIReinforcePopup::parts(Binder& b) {
    b.each("Content/Slots", toggles_);
    b("Content/Chosen/Slot", centre_);
    b("Content/Chosen/NameText", nameText_);
    b("Content/Chosen/LevelText", levelText_);
    b("Content/Levels/Now", now_);
    b("Content/Levels/Arrow", arrow_);
    b("Content/Levels/Next", next_);
    b("Content/Materials", materials_);
    b("Content/Probability", probability_);
    b("Content/Probability/Text", probabilityText_);
    b("Content/MaxLevel", maxLevel_);
    b("Content/TranscendanceButton", button_);
}

void UIReinforcePopup::Init() {
    node().find("TouchPanel")->get<Button>()->clicked.add(this, [this] { ClosePopup(); });
    node().find("Content/CloseButton")->get<Button>()->clicked.add(this, [this] { OnClickCloseButton(); });
    button_->clicked.add(this, [this] { OnClickTranscendanceButton(); });
    for (size_t i = 0; i < toggles_.size(); i++)
        toggles_[i]->changed.add(this, [this, i](bool on) { OnClickTranscendanceSlot(on, int(i)); });
}

void UIReinforcePopup::ShowPopup(ETRANSCENDANCE_TYPE slot) {
    // The index is later used for slots 0 to 9, so other values go to the nearest end: 12 opens
    // slot 9.
    m_curItemSlotIdx = std::clamp(int(slot), 0, slots - 1);
    ShowPopup();
}

void UIReinforcePopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UIReinforcePopup::OnClickTranscendanceSlot(bool on, int index) {
    // The toggle that goes off reports too; only the one that goes on may change the choice.
    if (!on || index < 0 || index >= slots) return;
    m_curItemSlotIdx = index;
    Setup();
}

void UIReinforcePopup::SetupTranscendanceSlots() {
    for (size_t i = 0; i < toggles_.size(); i++) {
        // Set silently, as the change handler calls Setup and would start another redraw from
        // within this one.
        toggles_[i]->setSilently(int(i) == m_curItemSlotIdx);
        // The position of a toggle is taken as its slot type, so the toggles in the scene must
        // stand in the order of ETRANSCENDANCE_TYPE.
        toggles_[i]->node().get<UITranscendanceSlot>()->Setup(ETRANSCENDANCE_TYPE(i));
    }
    SetupDisplayedTranscendanceSlot();
}

void UIReinforcePopup::SetupDisplayedTranscendanceSlot() {
    const auto slot = ETRANSCENDANCE_TYPE(m_curItemSlotIdx);
    centre_->Setup(slot);
    nameText_->setText(DataManager::GetPlayerTranscendanceTypeName(slot));
    // At the highest level there is no next row. That null decides below whether the next level,
    // the materials, the chance and the button are shown or the notice of the maximum.
    const Level *now = rowOf(levelOf(slot)), *next = rowOf(levelOf(slot) + 1);
    if (!now) return;
    levelText_->setText("Lv." + std::to_string(now->level));
    showLevel(*now_, *now);
    if (next) showLevel(*next_, *next);
    for (Node* piece : {next_.get(), arrow_.get(), probability_.get(), materials_.get(), &button_->node()})
        piece->show(next);
    maxLevel_->show(!next);
    // The chance comes from the current row: at level 3, row 3 describes the step to level 4.
    probabilityText_->setText(numberText(now->upgrade_probability, Measure::Percent));
    // Both counts are measured against the full requirement, though substitutes only fill the gap.
    // With 10 required, 7 materials and 4 substitutes, both numbers are coloured as short, yet the
    // price of 7 and 3 can be paid and the button stays possible.
    for (auto [name, id] : {std::pair{"Material", now->required_item_id}, {"Substitute", itemId::substitute}}) {
        const ItemDataBase& item = *game().DataManager()->GetItemData(id);
        Text& count = *materials_->find(name)->find("CountText")->get<Text>();
        const std::string owned = plainNumber(Cost::owned(item));
        materials_->find(name)->first<UIItemCard>()->Setup(&item);
        count.setText((Cost::owned(item) < now->required_item_count ? "<color=#FF7A70>" + owned + "</color>" : owned) +
                      "/" + std::to_string(now->required_item_count));
    }
    showState(button_->node(), possibleIf(priceOf(*now).isAffordable()));
}

void UIReinforcePopup::OnClickTranscendanceButton() {
    const auto slot = ETRANSCENDANCE_TYPE(m_curItemSlotIdx);
    const int level = levelOf(slot);
    // These checks also serve attempt and the result panel, which use the row and the kind without
    // testing them.
    if (!kindOf(slot) || !rowOf(level)) return;
    // The level is captured by value, so the limit is judged for the level at the click. The limit
    // text is empty while a next row exists.
    Purchase{.limit = [level] { return rowOf(level + 1) ? "" : notificationOf("notice_already_max_level"); },
             .cost = priceOf(*rowOf(level)),
             .whenShort = "강화 재료가 부족합니다.",
             .done = [this] { attempt(); }}
        .start();
}

void UIReinforcePopup::attempt() {
    const auto slot = ETRANSCENDANCE_TYPE(m_curItemSlotIdx);
    // This refers to the table row, not to the saved record, so it keeps the old level when the
    // attempt raises the slot. It has to be taken before that call.
    const Level& before = *rowOf(levelOf(slot));
    const bool success = game().UserManager()->m_UserCharacterData.EnhanceTranscendance(slot, 1);
    if (success) {
        // Only a success changes the bonuses, so only then are the characters' stats worked out
        // again and an open hub redrawn.
        game().InGameManager()->CharacterManager->SetupAllCharacterStatus(true);
        if (auto& hub = *game().SubPopupPanel()->m_UICharacterTotalPopup; hub.isOpen()) hub.Setup();
    }
    // The popup is redrawn after a failure as well, since the materials are spent either way.
    Setup();
    SetupReinforcePlayerSlot(success, slot, before);
}
