/*
 * Lets the player spend one magic cube to give a costume a random stat of a random grade.
 * `ShowPopup()` remembers the costume, `Setup()` draws its saved record, the cube count and the
 * possible ranges, and the change button starts a `Purchase` that calls `reroll()` to deliver.
 * Record and odds are looked up again at each step, so the code copes with a costume that has no
 * record.
 */
#include "upgrades/costumes/ui_costume_status_reset_popup.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/hub/ui_character_total_popup.h"
#include "items/bag/ui_item_information_card.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using Odds = CostumeProbabilityData;

COMPONENT(UICostumeStatusResetPopup);

// The character popup shows data that a reroll changes, but it is set up again only if it is open.
static void refreshHub() {
    if (auto& hub = *game().SubPopupPanel()->m_UICharacterTotalPopup; hub.isOpen()) hub.Setup();
}

/// One row for each stat that a reroll can give.
static std::vector<const Odds*> oddsOf(const CostumeData& costume, int level) {
    // A stat without a row for this level is left out, so the list can be shorter than the
    // costume's stat list, or empty.
    std::vector<const Odds*> rows;
    for (ESTATUS_TYPE stat : costume.addtive_status_value_types)
        if (auto* row = first(game().DataManager()->serializableCostumeProbabilityData.datas, &Odds::level, level,
                              &Odds::status_type, stat))
            rows.push_back(row);
    return rows;
}

void UICostumeStatusResetPopup::parts(Binder& b) {
    b("InnerPanel/LeftPanel/Card", m_UIItemInformationCard);
    b("InnerPanel/RightPanel/ListPanel", m_ListPanel);
    b("InnerPanel/RightPanel/EmptyPanel", m_EmptyPanel);
    b("InnerPanel/RightPanel/Material/MaterialText", m_MaterialText);
    b("InnerPanel/RightPanel/ChangeButton", m_ChangeButton);
}

void UICostumeStatusResetPopup::Init() {
    m_ChangeButton->clicked.add(this, [this] { OnClickChangeButton(); });
    for (const char* path : {"TouchPanel", "InnerPanel/RightPanel/CloseButton"})
        node().find(path)->get<Button>()->clicked.add(this, [this] { OnClickCloseButton(); });
}

// The record passed in is not used, as `record()` fetches the current one by id. The costume is
// kept by address and has to outlive its use in this popup.
void UICostumeStatusResetPopup::ShowPopup(const CostumeData& costumeData, const UserDetailItemData&) {
    m_costumeData = &costumeData;
    ShowPopup();
}

// Null before a costume has been chosen, or when the item manager has no record for it; callers
// have to test for that.
const UserDetailItemData* UICostumeStatusResetPopup::record() const {
    return m_costumeData ? game().ItemManager()->GetUserDetailItemData(m_costumeData->id) : nullptr;
}

void UICostumeStatusResetPopup::Setup() {
    const ItemDataBase& cube = *game().DataManager()->GetItemData(itemId::magicCube);
    m_MaterialText->node().parent()->first<UIItemCard>()->Setup(&cube);
    m_MaterialText->setText(std::to_string(int(Cost::owned(cube))));
    // The card is hidden without a record, and the test on the next line keeps the null pointer
    // from being dereferenced.
    m_UIItemInformationCard->node().show(record());
    if (record()) m_UIItemInformationCard->Setup(*record());
    SetupChangeValue();
}

void UICostumeStatusResetPopup::SetupChangeValue() {
    // Without a record the list is empty, which shows the empty panel and disables the change
    // button through the test below.
    const auto rows = record() ? oddsOf(*m_costumeData, m_costumeData->level) : std::vector<const Odds*>{};
    fill<UIStatsInfo>(*m_ListPanel, rows, [](UIStatsInfo& line, const Odds* row) {
        line.Setup(row->status_type,
                   std::to_string(row->change_min_value) + "% ~ " + std::to_string(row->change_max_value) + "%");
    });
    m_EmptyPanel->show(rows.empty());
    showState(m_ChangeButton->node(), possibleIf(!rows.empty() && Cost::item(itemId::magicCube, 1).isAffordable()));
}

void UICostumeStatusResetPopup::OnClickChangeButton() {
    if (!record()) return;
    // `deliver` reports through its result whether a value was written. `done` redraws both
    // popups, so the new stat and the remaining cubes appear without reopening.
    Purchase{.cost = Cost::item(itemId::magicCube, 1),
             .whenShort = "재료가 부족합니다.",
             .question = {"notice_use_magic_cube"},
             .deliver = [this] { return reroll(); },
             .done =
                 [this] {
                     tell("능력치가 부여되었습니다.");
                     refreshHub();
                     Setup();
                 }}
        .start();
}

void UICostumeStatusResetPopup::OnClickCloseButton() {
    refreshHub();
    ClosePopup();
}

bool UICostumeStatusResetPopup::reroll() {
    const auto rows = record() ? oddsOf(*m_costumeData, record()->level) : std::vector<const Odds*>{};
    if (rows.empty()) return false;
    // Each stat in the list is picked by position, without weights; the odds columns matter only
    // for the grade. The number is used as an index, so it has to stay below the list size, and
    // the empty case has returned already.
    const Odds& row = *rows[size_t(dice().whole(0, int(rows.size())))];
    // The draw gives a position among the five columns, and adding 1 turns it into a grade:
    // position 0 is grade 1, position 4 is grade 5.
    const int grade = 1 + UtilsClass::GetRandomIndex(std::vector<float>{
                              row.change_probability_1, row.change_probability_2, row.change_probability_3,
                              row.change_probability_4, row.change_probability_5});
    // A negative position, such as -1, would give a grade below 1. Returning false here leaves the
    // saved costume unchanged.
    if (grade < 1) return false;
    game().ItemManager()->ChangeCostumeValue(*record(), row.status_type, grade);
    return true;
}
