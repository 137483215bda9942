/*
 * Shows a companion's special attack, with its next level for sale, its rewards and a preview that
 * can be played. Setup redraws everything but the preview, and runs again after each purchase or
 * claim; the preview is reset when the tab is opened and when it has played out. Prices, levels
 * and claims are left to specialAttacks. A null member_ means there is nothing to show, so the
 * handlers test it first.
 */
#include "growth/party/ui_character_total_popup_party_skill.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/party/special_attacks.h"
#include "growth/skills/ui_skill_info_panel.h"
#include "growth/ui_character_spine_control.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_reward_item_card.h"

using namespace engine;
using SpecialAttackTab = UICharacterTotalPopup_PartySkill;
using specialAttacks::Reward;

COMPONENT(UICharacterTotalPopup_PartySkill);

void SpecialAttackTab::parts(Binder& b) {
    b("LeftPanel/PreviewPanel/PartySpines", figure_);
    b.each("LeftPanel/PreviewPanel/SkillSpines", effects_);
    b("LeftPanel/PlayPanel", playButton_);
    b("LeftPanel/RewardPanel/GaugeBar/Fill", gauge_);
    b("LeftPanel/RewardPanel/RewardItem", rewards_);
    b("CenterPanel/UISkillInfoPanel", m_UISkillInfoPanel);
    b("CenterPanel/TranscendenceNoticePanel", notice_);
    b("CenterPanel/Buttons/LevelUpButton", levelUpButton_);
    b("CenterPanel/Buttons/LevelUpButton/Face/Words/Price", price_);
}

void SpecialAttackTab::onCreated() {
    levelUpButton_->clicked.add(this, [this] { OnClickTranscendence(); });
    playButton_->clicked.add(this, [this] { OnClickPlayButton(); });
}

void SpecialAttackTab::ShowPopup(const CharacterData& row, bool animated) {
    HubPanel::ShowPopup(row, animated);
    // The figure is set here and not in Setup, so buying a level or claiming a reward does not
    // reset a preview that is playing. member_ is null if the character has no special attack to
    // show.
    if (member_) SetupSpines();
}

void SpecialAttackTab::Setup(const CharacterData& row) {
    member_ = dynamic_cast<const PartyData*>(&row);
    const PartySkillLevelPerData* level = member_ ? specialAttacks::current(*member_) : nullptr;
    if (!level) {
        // Reached for the hero, the fairy and a companion who has not joined. Clearing member_
        // before closing turns later clicks into no-ops.
        member_ = nullptr;
        return ClosePopup(false);
    }
    m_UISkillInfoPanel->SetupInfoPanel(infoOf(*member_, *level, specialAttacks::next(*member_)));
    // Converted before dividing, as whole numbers would give 0 until the last level: 30 of 120
    // fills a quarter.
    gauge_->amount = float(level->target_level) / float(level->max_level);
    SetupRewardPanel();
    SetupButtons();
}

void SpecialAttackTab::SetupButtons() {
    const bool grows = specialAttacks::next(*member_);
    // Exactly one of the two is shown: the button while there is a next level, the notice at the
    // last.
    levelUpButton_->node().show(grows);
    notice_->show(!grows);
    price_->setText(numberText(specialAttacks::current(*member_)->next_level_need_gold_amount, Measure::Amount));
    // The condition reads member_ each time it is asked, and tests it because Setup may have
    // cleared it since.
    watchState(levelUpButton_->node(), [this] { return affordableIf(member_ && specialAttacks::canBuy(*member_)); });
}

void SpecialAttackTab::OnClickTranscendence() {
    if (!member_) return;
    specialAttacks::buy(*member_);
    Setup(*member_);
}

// --- rewards ---

void SpecialAttackTab::SetupRewardPanel() {
    const auto levels = specialAttacks::rewardLevels(*member_);
    // Numbers run down as the points are filled: of five levels, the first gets 4 and the last 0.
    // OnClickReceiveItem counts from the end to match.
    int index = int(levels.size());
    fill(*rewards_, levels, [&](Node& point, const PartySkillLevelPerData* level) {
        const Reward state = specialAttacks::stateOf(*level);
        auto& card = *point.find("Card")->get<UIRewardItemCard>();
        if (level->is_evolution) card.Setup(*level);
        else card.Setup(level->reward_item_target_id, level->reward_item_amount);
        card.SetRedDot(state == Reward::Waiting);
        point.find("Text")->get<Text>()->setText("Lv" + std::to_string(level->target_level));
        point.find("FrontImage")->show(state != Reward::Ahead);
        point.find("ReceivedReward")->show(state == Reward::Claimed);
        // Setup runs repeatedly, and a card that is used again would otherwise collect a further
        // handler each time, still carrying its older index.
        card.GetInfoButton()->clicked.clear();
        card.GetInfoButton()->clicked.add(this, [this, index = --index] { OnClickReceiveItem(index); });
    });
}

void SpecialAttackTab::OnClickReceiveItem(int index) {
    if (!member_) return;
    const auto levels = specialAttacks::rewardLevels(*member_);
    if (index < 0 || index >= int(levels.size())) return;
    // Counts from the highest level, so with five levels index 4 is the lowest one, the same row
    // the point was filled with.
    const PartySkillLevelPerData& level = *levels.rbegin()[index];
    if (specialAttacks::stateOf(level) == Reward::Ahead && !level.is_evolution)
        game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(
            game().DataManager()->GetItemData(level.reward_item_target_id));
    // Does nothing unless the reward is waiting, so a tap on a level still ahead ends with the
    // item's information.
    specialAttacks::claim(*member_, level);
    Setup(*member_);
}

// --- the preview ---

void SpecialAttackTab::SetupSpines() {
    for (auto& effect : effects_) effect->node().hide();
    figure_->Setup(member_);
    playButton_->node().show();
}

void SpecialAttackTab::OnClickPlayButton() {
    // The button is hidden while the preview plays, so its visibility also keeps a second run from
    // starting.
    if (member_ && playButton_->node().isShown()) run(PlayPartySkillAnimation());
}

Routine SpecialAttackTab::PlayPartySkillAnimation() {
    playButton_->node().hide();
    figure_->play(member_->animation_name_special_attack, false);
    // The effects are picked by party type, so their order in the scene must follow that enum.
    Figure& effect = *effects_[size_t(member_->party_type)];
    effect.node().show();
    const std::string& effectClip = specialAttacks::current(*member_)->special_att_spine_ani_name;
    effect.play(effectClip, false, 0, 0);
    const float attack = figure_->figure().lengthOf(member_->animation_name_special_attack);
    // What the effect needs beyond the attack: 3 seconds against 2 leave 1, while a shorter effect
    // leaves 0 and never a negative wait.
    const float rest = std::max(effect.lengthOf(effectClip) - attack, 0.f);
    co_await seconds(attack);
    // The figure goes back to its usual animation as soon as the attack ends, while a longer
    // effect plays on.
    figure_->SetupAnim();
    co_await seconds(rest);
    SetupSpines();
}
