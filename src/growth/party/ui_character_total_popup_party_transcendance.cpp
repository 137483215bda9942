/*
 * Lets the player put scrolls into one of a companion's vow lines and see the outcome before
 * paying. The counts in m_AddRequiredItems are the whole state of the preview: the click handlers
 * change them, and SetupVowInfo redraws level, gauge, bonuses and buttons from them and the saved
 * progress. The inventory is untouched until the vow button hands the counts to vows::commit.
 * Setup has to supply a member first, because line() is null until then and most handlers turn
 * back on that.
 */
#include "growth/party/ui_character_total_popup_party_transcendance.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/ui_character_spine_control.h"
#include "items/item_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using VowTab = UICharacterTotalPopup_PartyTranscendance;

COMPONENT(UICharacterTotalPopup_PartyTranscendance);

void VowTab::parts(Binder& b) {
    b("LeftPanel/Stage/UICharacterSpineControl", figure_);
    b.each("LeftPanel/PartyTranscendanceCard", vowCards_);
    b("RightPanel/SimpleInfo/NameText", name_);
    b("RightPanel/SimpleInfo/LevelText", level_);
    b("RightPanel/SimpleInfo/Gauge", gauge_);
    b("RightPanel/CurInfo/Title", currentTitle_);
    b("RightPanel/CurInfo/Status", currentBonus_);
    b("RightPanel/NextInfo/Title", nextTitle_);
    b("RightPanel/NextInfo/Status", nextBonus_);
    b("RightPanel/NextInfo/MaxLevel", maxLevel_);
    b("RightPanel/RequiredItem", scrollList_);
    b("RightPanel/Buttons/ResetButton", quickFillButton_);
    b("RightPanel/Buttons/TranscendanceButton", vowButton_);
}

void VowTab::onCreated() {
    for (size_t i = 0; i < vowCards_.size(); i++)
        vowCards_[i]->Button().clicked.add(this, [this, i] { OnClickVowCard(i); });
    fill<UIPartyTranscendanceItemCard>(
        *scrollList_, game().DataManager()->serializableBreakThroughScrollItemData.datas,
        [this](UIPartyTranscendanceItemCard& card, const BreakThroughScrollItemData& scroll) {
            card.Setup(scroll);
            // Quick fill walks this list from the front, so the scroll table has to list the
            // weakest scrolls first for them to be used up first.
            scrollCards_.push_back(&card);
            // Both events share one handler, so each repeat puts in one more scroll and passes the
            // same checks as a single touch.
            for (auto* event : {&card.Button().clicked, &card.Button().repeated})
                event->add(this, [this, &card] { OnClickItemCard(card); });
            for (auto* event : {&card.CancelButton().clicked, &card.CancelButton().repeated})
                event->add(this, [this, &card] { OnClickCancelButton(card); });
        });
    quickFillButton_->clicked.add(this, [this] { OnClickQuickFillButton(); });
    vowButton_->clicked.add(this, [this] { OnClickTranscendanceButton(); });
}

const PartyTranscendanceData* VowTab::line() const {
    return member_ ? vows::lineOf(*member_, EPARTY_TRANSCENDANCE_TYPE(selected_)) : nullptr;
}

// Needs a line: callers check line() before they ask. With level 3 and 20 exp saved and two
// scrolls of 50 put in, this is the progress after adding 100 to those 20.
VowProgress VowTab::preview() const {
    return vows::after(*line(), vows::savedProgress(*line()), vows::expOf(m_AddRequiredItems));
}

// Owned minus put in, so 5 owned with 2 put in leaves 3. A scroll without a saved record counts as
// 0. The lookup adds a zero entry to the map, which is why this isn't const and why vows::commit
// skips zero counts.
int VowTab::scrollsLeft(const ItemDataBase& scroll) {
    const UserDetailItemData* mine = game().ItemManager()->GetUserDetailItemData(scroll.id);
    return (mine ? mine->count : 0) - m_AddRequiredItems[scroll.id];
}

// --- display ---

void VowTab::Setup(const CharacterData& row) {
    // Only the pointer is kept, so the row has to outlive its use by this tab.
    member_ = &row;
    figure_->Setup(&row);
    for (size_t i = 0; i < vowCards_.size(); i++)
        if (const auto* line = vows::lineOf(row, EPARTY_TRANSCENDANCE_TYPE(i))) vowCards_[i]->Setup(*line);
    // Drops what was put in for the former member and also draws the tab, since the reset ends in
    // SetupVowInfo.
    OnClickResetButton();
}

void VowTab::SetupVowInfo() {
    // Marked before the check for a line, so the selection is right even where the companion has
    // no such line.
    for (size_t i = 0; i < vowCards_.size(); i++) vowCards_[i]->SetActiveCard(i == selected_);
    if (!line()) return;
    SetupSimpleInfo();
    SetupDetailInfo();
    SetupRequiredItem();
}

void VowTab::SetupSimpleInfo() {
    const PartyTranscendanceData* vow = line();
    const auto [level, exp] = preview();
    const int required = vows::GetRequiredExp(*vow, level);
    name_->setText(nameOf(vow->textcode_name));
    level_->setText("Lv. " + outOf(level, vow->max_level));
    // The first colour marks a level that the scrolls put in would gain, the second one the saved
    // level.
    level_->colour = Colour::hex(level > vows::savedProgress(*vow).level ? "7FE6B0" : "FFD368");
    // 30 exp of 120 fills a quarter. A level without a requirement shows a full gauge, which also
    // avoids dividing by zero, and surplus exp is capped at full.
    gauge_->show(outOf(int(exp), required), required > 0 ? std::min(exp / float(required), 1.f) : 1);
}

void VowTab::SetupDetailInfo() {
    const PartyTranscendanceData* vow = line();
    const int level = preview().level;
    // The bonus grows in proportion to the level: 1.5 per level makes 6 at level 4.
    auto showLevel = [vow](Text& title, const char* format, UIStatsInfo& bonus, int level) {
        title.setText(ownText(format, {std::to_string(level)}));
        bonus.Setup(explanationOf(vow->textcode_explain), vow->percent_value_per_transcendance_level * float(level),
                    ENUMBER_TYPE::NT_PERCENT);
    };
    const bool isLast = level + 1 >= vow->max_level;
    showLevel(*currentTitle_, "현재 레벨 Lv.{0}", *currentBonus_, level);
    showLevel(*nextTitle_, "다음 레벨 Lv.{0}", *nextBonus_, std::min(level + 1, vow->max_level));
    nextBonus_->node().show(!isLast);
    maxLevel_->show(isLast);
}

void VowTab::SetupRequiredItem() {
    bool anyLeft = false;
    for (UIPartyTranscendanceItemCard* card : scrollCards_) {
        card->showCounts(scrollsLeft(card->scroll()), m_AddRequiredItems[card->scroll().id]);
        anyLeft |= scrollsLeft(card->scroll()) > 0;
    }
    // Needs a scroll still to put in and room to rise in the preview, not just in the saved level.
    showState(quickFillButton_->node(), possibleIf(anyLeft && preview().level < line()->max_level));
    // Goes by experience instead of by count, the same condition that OnClickTranscendanceButton
    // checks.
    showState(vowButton_->node(), possibleIf(vows::expOf(m_AddRequiredItems) > 0));
}

// --- the preview ---

void VowTab::OnClickVowCard(size_t index) {
    playSelectSound();
    // The exchange stores the new index and returns the old one. Touching the card that is already
    // selected therefore keeps the scrolls put in, while another line starts empty.
    if (std::exchange(selected_, index) != index) OnClickResetButton();
}

void VowTab::OnClickResetButton() {
    m_AddRequiredItems.clear();
    SetupVowInfo();
}

void VowTab::OnClickItemCard(UIPartyTranscendanceItemCard& card) {
    if (!line()) return;
    // Never having had this scroll and having none left are refused with different messages, so
    // this check comes first.
    if (!game().ItemManager()->GetUserDetailItemData(card.scroll().id))
        return refuse("투입할 수 있는 재료가 없습니다.");
    if (scrollsLeft(card.scroll()) <= 0) return refuse("재료를 투입할 수 없습니다.");
    if (preview().level >= line()->max_level) return refuse(notificationOf("notice_already_max_level"));
    m_AddRequiredItems[card.scroll().id]++;
    card.PlayEffect();
    SetupVowInfo();
}

void VowTab::OnClickCancelButton(const UIPartyTranscendanceItemCard& card) {
    // A scroll never put in gets a zero entry here, and the next check turns it away before the
    // count could go negative.
    int& putIn = m_AddRequiredItems[card.scroll().id];
    if (!line() || putIn == 0 || preview().level >= line()->max_level) return;
    putIn--;
    SetupVowInfo();
}

void VowTab::OnClickQuickFillButton() {
    if (!line()) return;
    const VowProgress before = preview();
    if (before.level >= line()->max_level) return refuse(notificationOf("notice_already_max_level"));
    // Goes through the normal click one scroll at a time and stops once the level rises. If 100
    // exp are missing, two scrolls of 30 and one of 50 go in, which makes 110 and carries 10 over.
    // The loop ends because each click lowers scrollsLeft.
    for (UIPartyTranscendanceItemCard* card : scrollCards_)
        while (preview().level == before.level && scrollsLeft(card->scroll()) > 0) OnClickItemCard(*card);
    // Scrolls that fall short of the next level still stay in, so the refusal appears only when
    // nothing changed at all.
    if (preview() == before) refuse("재료를 투입할 수 없습니다.");
}

void VowTab::OnClickTranscendanceButton() {
    if (!line() || vows::expOf(m_AddRequiredItems) <= 0) return;
    vows::commit(*line(), m_AddRequiredItems);
    // Reads the new saved levels into the cards and clears the counts, so the same scrolls can't
    // be committed twice. It has to follow the commit, which takes those counts by reference.
    Setup(*member_);
}
