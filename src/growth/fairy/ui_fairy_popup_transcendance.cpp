/*
 * Draws the fairy's transcendence tab and passes the player's attempts on to the rules in
 * fairyTranscendence. Setup stores the character row, fills the slots, refreshes the centre, lets
 * the chart grow and ends in showStep, which prices the next step. The number of chance items is
 * shared state: the probability popup sets it through UseAddProbability, showStep turns it into
 * cost and chance, and a try hands it on and then clears it. Clicks that need the character row
 * rely on an earlier Setup.
 */
#include "growth/fairy/ui_fairy_popup_transcendance.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/platform/preferences.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/fairy/fairy_transcendence.h"
#include "growth/fairy/ui_add_probability_popup.h"
#include "growth/radar_chart.h"
#include "items/purchase/cost_view.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using namespace fairyTranscendence;

COMPONENT(UIFairyTranscendanceSlot);
COMPONENT(UIFairyPopup_Transcendance);

// Holds 1 for the chart and 2 for the fairy; readers fall back to 1 when nothing is stored.
constexpr const char* showValueKey = "FairyTranscendenceShowValue";

// --- a line ---

void UIFairyTranscendanceSlot::parts(Binder& b) {
    b("NameText", m_nameText);
    b("Icon/Image", m_iconImage);
    b("Icon/TranscendanceLevel", m_transcendanceLevelText);
    b("Active", m_ActiveTR);
    b("StatusValueText", m_statusValueText);
}

// A type that has no line leaves the slot as it was. The stat text is emptied, so that a value
// from an earlier call does not stay beside a level it does not belong to.
void UIFairyTranscendanceSlot::Setup(EFAIRY_TRANSCENDANCE_TYPE type, int level) {
    const FairyTranscendanceData* line = lineOf(type);
    if (!line) return;
    m_iconImage->setSprite(iconOf(line->icon_name));
    m_nameText->setText(nameOf(line->textcode_name));
    m_transcendanceLevelText->setText("+" + twoDigits(level));
    m_statusValueText->setText("");
    m_ActiveTR->show(level > 0);
}

void UIFairyTranscendanceSlot::Setup(EFAIRY_TRANSCENDANCE_TYPE type) {
    const FairyTranscendanceData* line = lineOf(type);
    if (!line) return;
    // The other overload has to run first: it empties the stat text and writes the level with a
    // plus, and the lines below then replace these. At level 0 the label becomes a bare "00".
    Setup(type, levelOf(*line));
    if (levelOf(*line) == 0) m_transcendanceLevelText->setText("00");
    m_statusValueText->setText(game().DataManager()->GetStatusTypeName(line->increase_status_type) + " +" +
                               numberText(valueOf(*line), Measure::Percent));
}

// --- the tab ---

void UIFairyPopup_Transcendance::parts(Binder& b) {
    b.each("LeftPanel/SettingsPanel", m_UIFairyTranscendanceSlots);
    b("LeftPanel/StatPolygon", chart_);
    b("LeftPanel/Fairy", figure_);
    b("LeftPanel/SwitchButton", switchButton_);
    b("RightPanel/MaterialPanel", terms_);
    b("RightPanel/MaterialPanel/ItemList", m_RequiredMaterialCards);
    b("RightPanel/MaterialPanel/DefaultProbability/Text", m_CurProbabilityValueText);
    b("RightPanel/MaterialPanel/AddProbability", m_AddProbabilityButton);
    b("RightPanel/MaterialPanel/AddProbability/Select", m_AddProbabilitySelectTR);
    b("RightPanel/MaterialPanel/AddProbability/Select/Text", m_AddProbabilityValueText);
    b("RightPanel/MaterialPanel/AddProbability/Select/UIItemCard", m_AddProbabilityItemCard);
    b("RightPanel/MaterialPanel/TotalProbability/Text", m_TotalProbabilityValueText);
    b("RightPanel/CompleteText", complete_);
    b("RightPanel/EnhanceButton", m_EnhanceButton);
    b("RightPanel/InfoButton", m_InformationButton);
    b("InformationPanel", m_InformationPanel);
}

void UIFairyPopup_Transcendance::onCreated() {
    m_EnhanceButton->clicked.add(this, [this] { OnClickEnhanceButton(); });
    m_AddProbabilityButton->clicked.add(this, [this] { OnClickAddProbabilityButton(); });
    // The card sits inside the add-probability button's node, so its own info button is turned off
    // and a press there is meant for the larger button.
    m_AddProbabilityItemCard->GetInfoButton()->enable(false);
    switchButton_->clicked.add(this, [this] { OnClickSwitchButton(); });
    // The information panel is itself a button with the same handler, so a click on the open panel
    // closes it again.
    for (Button* button : {m_InformationButton.get(), m_InformationPanel.get()})
        button->clicked.add(this, [this] { OnClickInfoButton(); });
    game().SubPopupPanel()->m_UIAddProbabilityPopup->chosen.add(this, [this](int count) { UseAddProbability(count); });
    // One value per slot must exist before the first Setup, because SetupStatPrograss takes both
    // its start values and its loop count from this vector.
    chart_->values.assign(m_UIFairyTranscendanceSlots.size(), 0);
}

void UIFairyPopup_Transcendance::Setup(const CharacterData& row) {
    // Only the address is kept, for the later clicks that run Setup again, so the row has to
    // outlive the tab's use of it. The chosen number of chance items is not reset here and
    // survives a switch of the centre.
    m_fairyData = &row;
    // A slot's position is cast straight to the enum, so the order of the slots in the scene has
    // to follow the enum's values.
    for (size_t i = 0; i < m_UIFairyTranscendanceSlots.size(); i++)
        m_UIFairyTranscendanceSlots[i]->Setup(EFAIRY_TRANSCENDANCE_TYPE(i));
    SetupCharacterPanel();
    SetupStatPrograss();
    showStep();
}

/// The circle's centre: the chart, or the fairy herself.
void UIFairyPopup_Transcendance::SetupCharacterPanel() {
    // Every stored number other than 2 shows the chart.
    const bool showsChart = preferences().number(showValueKey, 1) != 2;
    chart_->node().show(showsChart);
    figure_->node().show(!showsChart);
    SetupCharacterSpine();
}

void UIFairyPopup_Transcendance::SetupCharacterSpine() {
    SetupCharacterSkin();
    SetupCharacterAnim();
}

void UIFairyPopup_Transcendance::SetupCharacterSkin() {
    const Outfit outfit = outfitOf(*m_fairyData);
    figure_->SetupSkin(outfit.base, outfit.pieces);
}

void UIFairyPopup_Transcendance::SetupCharacterAnim() {
    figure_->SetAnimation(0, m_fairyData->animation_name_idle, true);
}

/// An empty line still shows a tenth.
void UIFairyPopup_Transcendance::SetupStatPrograss() {
    // The growth starts from the values now on the chart, so a call during a running animation
    // goes on from where it stands.
    const std::vector<float> from = chart_->values;
    std::vector<float> to = from;
    // Level 5 of 10 gives 5 / 10 * 0.9 + 0.1 = 0.55, and a full line gives 1. A type without a
    // line keeps its present value.
    for (size_t i = 0; i < to.size(); i++)
        if (const FairyTranscendanceData* line = lineOf(EFAIRY_TRANSCENDANCE_TYPE(i)))
            to[i] = float(levelOf(*line)) / float(line->max_level) * 0.9f + 0.1f;
    // Both vectors are captured by copy, since the timeline calls this after the function has
    // returned.
    auto grow = [this, from, to](float t) {
        for (size_t i = 0; i < to.size(); i++) chart_->values[i] = std::lerp(from[i], to[i], t);
    };
    // The earlier run is stopped first, so that two runs do not write to the same values.
    growing_.stop();
    growing_ = Timeline().ramp(0.25f, grow).play(*this);
}

void UIFairyPopup_Transcendance::showStep() {
    const FairyUpgradeData* step = nextStep();
    terms_->show(step);
    complete_->show(!step);
    // With no step left the price panel stays hidden, so its contents are not filled; the item
    // count goes back to 0 because there is nothing left to spend the items on.
    if (!step) {
        m_AddMaterialItemCount = 0;
        return showState(m_EnhanceButton->node(), possibleIf(false));
    }
    // The count serves directly as the index here. UseAddProbability clamps it and the other
    // writers set 0, which keeps it inside the table.
    const float bonus = bonusChances[m_AddMaterialItemCount];
    m_RequiredMaterialCards->Show(costOf(*step, m_AddMaterialItemCount));
    m_CurProbabilityValueText->setText(numberText(step->transcendance_probability, Measure::Percent));
    m_TotalProbabilityValueText->setText(numberText(step->transcendance_probability + bonus, Measure::Percent));
    m_AddProbabilitySelectTR->show(m_AddMaterialItemCount > 0);
    m_AddProbabilityValueText->setText(numberText(bonus, Measure::Percent));
    m_AddProbabilityItemCard->Setup(game().DataManager()->GetItemData(chanceItemId), m_AddMaterialItemCount);
    // canTry gets the same count that the cost above was built from, so the button's look and the
    // price shown belong together.
    showState(m_EnhanceButton->node(), canTry(m_AddMaterialItemCount) ? waitingIf(true) : possibleIf(false));
}

void UIFairyPopup_Transcendance::OnClickEnhanceButton() {
    // When askToTry calls back, the count is cleared before Setup, so the following step is priced
    // without chance items. The redraw is left out if the tab is no longer active, but the count
    // is cleared even then.
    askToTry(m_AddMaterialItemCount, [this] {
        m_AddMaterialItemCount = 0;
        if (isActive()) Setup(*m_fairyData);
    });
}

void UIFairyPopup_Transcendance::OnClickAddProbabilityButton() {
    // The popup's answer does not return here: it arrives through the `chosen` signal, which
    // onCreated connects to UseAddProbability.
    if (const ItemDataBase* item = game().DataManager()->GetItemData(chanceItemId))
        game().SubPopupPanel()->m_UIAddProbabilityPopup->ShowPopup(*item);
}

void UIFairyPopup_Transcendance::UseAddProbability(int count) {
    // The largest count is the last index of the bonus table. With four entries, 7 would become 3
    // and -1 would become 0.
    m_AddMaterialItemCount = std::clamp(count, 0, int(std::size(bonusChances)) - 1);
    showStep();
}

void UIFairyPopup_Transcendance::OnClickInfoButton() {
    m_InformationPanel->node().show(!m_InformationPanel->node().isShown());
}

void UIFairyPopup_Transcendance::OnClickSwitchButton() {
    const int64_t shown = preferences().number(showValueKey, 1);
    // 3 - shown swaps the two choices: 1 becomes 2 and 2 becomes 1. The new choice is stored
    // before Setup, which reads it back to decide what to show.
    if (shown == 1 || shown == 2) preferences().setNumber(showValueKey, 3 - shown);
    Setup(*m_fairyData);
}
