/*
 * Presents a finished dungeon or raid from the FightResult it keeps. ShowPopup settles which
 * blocks are visible, then fills the buttons and either shows the rewards at once or reveals them
 * in steps. The next button runs the callback stored in the result; the others go through the
 * popup that holds this panel.
 */
#include "battle/hud/boss/ui_boss_result_popup_dungeon_result_panel.h"

#include "battle/hud/boss/ui_boss_result_popup.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "ui/widgets/item_cards.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIBossResultPopup_DungeonResultPanel);

constexpr float revealStep = 0.5f;  // seconds

void UIBossResultPopup_DungeonResultPanel::parts(Binder& b) {
    b("Cleared", cleared_);
    b("Failed", failed_);
    b("Card/Title/Text", m_floorText);
    b("Card/Rewards", rewards_);
    b("Card/Rewards", rewardsPop_);
    b("Card/Rewards/Items", rewardCards_);
    b("Card/Rewards/ExplainText", m_RewardExplainText);
    b("Card/Support", support_);
    b.each("Card/Support/Buttons", m_FailedSupportBtns);
    b("Card/NextPower", m_NextBattleRequetPowerText);
    b("Card/MyPower", m_MyCombatPower);
    b("Card/TicketNotice", ticketNotice_);
    b("Card/Buttons/ReturnButton", m_ReturnBtn);
    b("Card/Buttons/NextButton", m_NextBtn);
}

// Dereferenced unchecked: the panel has to sit below a UIBossResultPopup in the tree.
UIBossResultPopup& UIBossResultPopup_DungeonResultPanel::popup() const { return *node().above<UIBossResultPopup>(); }

void UIBossResultPopup_DungeonResultPanel::onCreated() {
    m_ReturnBtn->clicked.add(this, [this] { OnClickReturnBtn(); });
    m_NextBtn->clicked.add(this, [this] { OnClickNextBtn(); });
    for (size_t i = 0; i < m_FailedSupportBtns.size(); i++)
        m_FailedSupportBtns[i]->clicked.add(this, [this, i] { popup().OnClickFailedSupprtBtn(int(i)); });
}

void UIBossResultPopup_DungeonResultPanel::ShowPopup(FightResult result) {
    result_ = std::move(result);
    // A lost fight offers no next one. Clearing the callback here lets SetupBtns decide by its
    // presence alone.
    if (!result_.won) result_.next = nullptr;
    // Support buttons take the place of the rewards after a loss, but only where a power is given
    // to compare with; a raid has none.
    const bool needsHelp = result_.nextPower && !result_.won;
    node().show();
    cleared_->show(result_.won);
    failed_->show(!result_.won);
    m_floorText->setText(result_.title);
    support_->show(needsHelp);
    rewards_->show(!needsHelp && !result_.rewards.empty());
    m_RewardExplainText->setText("");
    SetupBtns();
    // A reveal still running from an earlier result would write over the new cards, so it stops
    // before they are filled.
    reveal_.stop();
    result_.revealPercent ? revealRewards() : SetupRewardItems(result_.rewards);
    const bool isRaid = !result_.nextPower;
    if (!isRaid) game().SoundManager()->PlayEffectSound("UI_Dungeon_Result", false);
}

void UIBossResultPopup_DungeonResultPanel::SetupBtns() {
    const bool goesOn = bool(result_.next);
    m_NextBtn->node().show(goesOn);
    // The notice needs both: no next fight on offer, and a missing ticket.
    ticketNotice_->show(!goesOn && result_.lacksTicket);
    m_NextBattleRequetPowerText->node().show(goesOn);
    m_NextBattleRequetPowerText->Setup(nameOf("name_recommanded_combat_power"),
                                       UtilsClass::DoubleToString(result_.nextPower.value_or(0)));
    // Unlike the needed power, the player's own also shows after a loss, as long as the result
    // carries a power.
    m_MyCombatPower->node().show(result_.nextPower.has_value());
    m_MyCombatPower->Setup(nameOf("name_my_combat_power"),
                           UtilsClass::DoubleToString(game().DataManager()->GetTotalPower()));
}

void UIBossResultPopup_DungeonResultPanel::SetupRewardItems(const std::vector<DropItemData>& rewards) {
    showItems(*rewardCards_, rewards);
    // Depends on ShowPopup having set the visibility of rewards_ first; a hidden block gets its
    // cards without the motion.
    if (rewards_->isShown()) rewardsPop_->play();
}

void UIBossResultPopup_DungeonResultPanel::revealRewards() {
    // Starts from no cards. The base rewards come at 0.5 s, the percentage at 1 s and the final
    // rewards at 1.5 s; with revealPercent at 150 the text reads "x 150%".
    SetupRewardItems({});
    reveal_ = Timeline()
                  .wait(revealStep)
                  .call([this] { SetupRewardItems(result_.baseRewards); })
                  .wait(revealStep)
                  .call([this] { m_RewardExplainText->setText("x " + std::to_string(result_.revealPercent) + "%"); })
                  .wait(revealStep)
                  .call([this] { SetupRewardItems(result_.rewards); })
                  .play(*this);
}

void UIBossResultPopup_DungeonResultPanel::OnClickReturnBtn() { popup().OnClickConfirmButton(); }

void UIBossResultPopup_DungeonResultPanel::OnClickNextBtn() {
    // Taken out of the result before it runs, so one result can start the next fight only once,
    // and the callback outlives a change of result_ while it runs.
    const auto next = std::exchange(result_.next, nullptr);
    // If there is no callback, or it answers false, the player goes back to the road instead.
    if (next && next()) ClosePopup();
    else OnClickReturnBtn();
}

void UIBossResultPopup_DungeonResultPanel::ClosePopup() {
    popup().ClosePopup();
    Release();
}
