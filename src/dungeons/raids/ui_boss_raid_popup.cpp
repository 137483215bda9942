/*
 * Runs the boss raid screen, where a menu of kings selects whose raid is shown. Init wires the
 * buttons once; after that, a menu click or a change in the dungeons leads to SetupInnerPanel,
 * which redraws everything from m_CurRaidType. That function compares the selected king with the
 * one dungeons() reports as open, and the outcome decides between the entrance button and the
 * reason for being closed. The fight itself is left to bossRaidEntry.
 */
#include "dungeons/raids/ui_boss_raid_popup.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/raids/boss_raid_rank_panel.h"
#include "dungeons/raids/raid_entry.h"
#include "dungeons/raids/raid_rewards.h"
#include "dungeons/raids/raid_schedule.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/item_cards.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_speechbubble.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;
using enum EBOSS_RAID_TYPE;

COMPONENT(UIBossRaidPopup);

// The order matters: the two lists below are indexed by the king's enum value, so all three must
// follow the enum from 0 to 3.
static constexpr EBOSS_RAID_TYPE kings[] = {RT_BOSS_RAID_LION, RT_BOSS_RAID_SWEET, RT_BOSS_RAID_THORN,
                                            RT_BOSS_RAID_DARK};
static constexpr const char* backgrounds[] = {"BG_Lion", "BG_Sweet", "BG_Thorn", "BG_Dark"};
static constexpr const char* entry_scripts[] = {"누군가,\n누가 자꾸 시끄럽게 구는가?", "호호,\n이제 곧 출정이에요.",
                                                "무지한 것들!\n내 친히 나서리라!", "움하하하하하핫!!"};

void UIBossRaidPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Background", background_);
    b("Menu", menu_);
    b("Court/King", king_);
    b("Court/UISpeechbubble", bubble_);
    b("Court/Plate/Text", nameText_);
    b("Court/ExplainText", explainText_);
    b("Panel/DailyPanel", dailyPanel_);
    b("Panel/DailyPanel/Hours/Value", hoursText_);
    b("Panel/DailyPanel/Rewards", rewardCards_);
    b("Panel/WeeklyPanel", weeklyPanel_);
    b("Panel/EntranceButton", entrance_);
    b("Panel/Closed", closed_);
}

void UIBossRaidPopup::Init() {
    // The ticket display belongs to the top bar, so it is fetched here instead of being bound in
    // parts().
    tickets_ = m_TopUI->showGoldAndRubies()->GetUITopETCItem();
    m_TopUI->backCloses(*this);
    entrance_->clicked.add(this, [this] { OnClickEntranceButton(); });
    // Makes one button per king. Each handler captures its king by value, so it does not depend on
    // the loop's variable.
    fill<Button>(*menu_, kings, [this](Button& button, EBOSS_RAID_TYPE king) {
        button.node().name = "King" + std::to_string(int(king));
        button.clicked.add(this, [this, king] { OnClickMenuButton(king); });
    });
    // The dungeons can change while this screen is hidden; it is then left alone.
    dungeons().OnChangedDungeons.add(this, [this] {
        if (isOpen()) Setup();
    });
}

void UIBossRaidPopup::Setup() {
    m_TopUI->SetupTitle(ownText("레이드 던전"));
    SetupInnerPanel();
}

/// On its own days the weekly raid still has to wait while a daily one is open.
static std::string whyClosed(EBOSS_RAID_TYPE king) {
    // Three cases: no raid is open at all; this king's raid is due too but another king comes
    // first; or only another king's raid is open. The last two name the king who is open now.
    const RaidMonsterData* open = dungeons().GetOpenedBossRaidMonstData();
    const std::string closed = ownText("던전이 오픈되지 않았습니다.");
    if (!open) return closed;
    if (dungeons().GetOpenedBossRaidData(king)) return ownText("name_opens_after_king", {nameOf(open->textcode_name)});
    return closed + "\n" + ownText("name_king_is_open", {nameOf(open->textcode_name)});
}

void UIBossRaidPopup::SetupInnerPanel() {
    const BossRaidData* raid = raidOf(m_CurRaidType);
    // The rows are compared by address. The null checks come first because with no open raid both
    // sides could be null, which would count as a match.
    m_bCurrentRaidOpened =
        raid && kingOf(m_CurRaidType) && kingOf(m_CurRaidType) == dungeons().GetOpenedBossRaidMonstData();
    entrance_->node().show(m_bCurrentRaidOpened);
    closed_->show(!m_bCurrentRaidOpened);
    // The reason is filled in even for an open raid, where it does no harm because its node was
    // just hidden.
    closed_->first<Text>()->setText(whyClosed(m_CurRaidType));
    // Drawn before the early return, so the menu stays usable when the selected king lacks data.
    SetupMenuPanel();
    if (!raid || !kingOf(m_CurRaidType)) return;
    // Uses the purchase's own test, so the button's look follows the same conditions as the entry,
    // not just the opening hours.
    showState(entrance_->node(), possibleIf(bossRaidEntry(m_CurRaidType).isPossible()));
    tickets_->Setup(game().DataManager()->GetItemData(raid->ticket_item_id));
    tickets_->ShowETCItem();
    nameText_->setText(nameOf(raid->textcode_name));
    explainText_->setText(explanationOf(raid->textcode_explain));
    SetupBGImage();
    SetupSpine();
    // The panel is chosen by king, not by is_daily_raid: the dark king gets the ranking, the
    // others get hours and rewards.
    m_CurRaidType == RT_BOSS_RAID_DARK ? SetupWeeklyPanel() : SetupDailyPanel(*raid);
}

void UIBossRaidPopup::SetupMenuPanel() {
    const RaidMonsterData* m_TodayRaidMonsterData = dungeons().GetOpenedBossRaidMonstData();
    // Goes over the same list as Init, so each button meets the same king again and keeps its
    // click handler.
    fill(*menu_, kings, [&](Node& button, EBOSS_RAID_TYPE type) {
        const RaidMonsterData* king = kingOf(type);
        // Without the null check, a king lacking data would count as today's whenever no raid is
        // open.
        const bool isToday = king && king == m_TodayRaidMonsterData;
        if (king) button.find("Image")->get<Image>()->setSprite(iconOf(king->cut_icon_name));
        button.find("Selected")->show(type == m_CurRaidType);
        button.find("Active")->show(isToday);
        // Only a king who is not open now shows his schedule; for the open one the text is
        // cleared, since the button is reused.
        button.find("Inactive")->get<Text>()->setText(!isToday && raidOf(type) ? scheduleText(*raidOf(type)) : "");
    });
}

void UIBossRaidPopup::SetupBGImage() {
    background_->setSprite(
        game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_UI, backgrounds[int(m_CurRaidType)]));
}

void UIBossRaidPopup::SetupSpine() {
    // Dereferenced without a check, so call this only after SetupInnerPanel has made sure that the
    // king's row exists.
    const RaidMonsterData& king = *kingOf(m_CurRaidType);
    king_->SetupSkeletonDataAsset(king.spine_name);
    king_->SetupSkin(king.skin_name_base, {king.attachment_skin_name_base});
    king_->SetAnimation(0, king.animation_name_idle, true);
    bubble_->say(ownText(entry_scripts[int(m_CurRaidType)]), Speech::Dark, {0, 230}, 2);
}

void UIBossRaidPopup::SetupDailyPanel(const BossRaidData& raid) {
    weeklyPanel_->node().hide();
    dailyPanel_->show();
    hoursText_->setText(std::to_string(raid.open_time_hour) + ":00 ~ " + std::to_string(raid.close_time_hour) + ":00");
    showItems(*rewardCards_, possibleRewards(raid));
}

void UIBossRaidPopup::SetupWeeklyPanel() {
    dailyPanel_->hide();
    // The ranking panel is told whether the raid is open, so m_bCurrentRaidOpened must be up to
    // date by now.
    weeklyPanel_->Setup(m_bCurrentRaidOpened);
}

// --- buttons ---

void UIBossRaidPopup::OnClickMenuButton(EBOSS_RAID_TYPE raid_type) {
    playSelectSound();
    // The cast also rejects negative values. Clicking the king already shown plays the sound but
    // skips the redraw, so his animation and speech do not restart.
    if (size_t(raid_type) >= std::size(kings) || raid_type == m_CurRaidType) return;
    m_CurRaidType = raid_type;
    SetupInnerPanel();
}

void UIBossRaidPopup::OnClickRankTabButton(int a) { weeklyPanel_->selectTab(a); }

// Builds a fresh purchase for the king selected at this moment, so nothing is carried over from
// the last redraw.
void UIBossRaidPopup::OnClickEntranceButton() { bossRaidEntry(m_CurRaidType).start(); }
