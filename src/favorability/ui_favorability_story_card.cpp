/*
 * Shows a character's two stories as cards and plays them line by line in the narration popup. A
 * line is found by character, step and branch; the one at step 0, branch 0 starts the story and
 * also holds its title, unlock level and reward. Each line shown hands the popup a callback that
 * plays the next step, until no line is found and finish pays the reward. The saved reward flag
 * also decides whether a story counts as unread.
 */
#include "favorability/ui_favorability_story_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "favorability/affection_header.h"
#include "favorability/favorability_panel.h"
#include "save/user_manager.h"
#include "story/ui_narration_popup.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using StoryLine = FavorabilityStoryData;

/// The story tab: the header and two story cards.
class UIFavorabilityPopup_Story : public FavorabilityPanel {
    void Setup() override {
        node().first<AffectionHeader>()->show(friendship());
        int index = 0;
        // The order in which the cards are found decides their story: the first gets index 0, the
        // second 1.
        for (auto* card : node().all<UIFavorabilityStoryCard>()) card->Setup(*m_CharacterData, index++);
    }
};
COMPONENT(UIFavorabilityPopup_Story);
COMPONENT(UIFavorabilityStoryCard);

namespace {

const std::vector<StoryLine>& linesOfStory(int index) {
    const auto& stories = game().DataManager()->serializableFavorabilityStoryData;
    // Every index other than 0 means the second story.
    return index == 0 ? stories.datas_story1 : stories.datas_story2;
}

const StoryLine* lineAt(const CharacterData& who, int index, int step, int branch) {
    return first(linesOfStory(index), &StoryLine::target_character_id, who.id, &StoryLine::step, step,
                 &StoryLine::select_step, branch);
}

// Returns a reference into the saved user data, so that finish can set the flag through it.
bool& rewardReceived(const CharacterData& who, int index) {
    return game()
        .UserManager()
        ->m_UserCharacterFavorabilityData.GetUserDetailCharacterFavorabilityStoryData(who, index)
        .bReceivedReward;
}

bool isUnread(const Friendship& friendship, int index) {
    const StoryLine* start = lineAt(friendship.character, index, 0, 0);
    // Unread means that the story exists, its level is reached and its reward has not been taken.
    return start && friendship.record.level >= start->unlock_level && !rewardReceived(friendship.character, index);
}

DropItemData rewardOf(const StoryLine& start) {
    return {game().DataManager()->GetItemData(start.reward_item_id), start.reward_item_amount};
}

UINarrationPopup& narration() { return *game().SubPopupPanel()->m_UINarrationPopup; }

const CharacterIllustrationData* portraitOf(const StoryLine& line) {
    // Both the talker and the expression have to match; a portrait with another expression is not
    // used in its place.
    return first(game().DataManager()->serializableCharacterIllustrationData.datas,
                 &CharacterIllustrationData::target_id, line.target_talker_id,
                 &CharacterIllustrationData::expression_type, line.expression_type);
}

/// A talker without a portrait for that expression speaks under the player's nickname.
Speaker speakerOf(const CharacterIllustrationData* portrait) {
    const CharacterData* talker = portrait ? game().DataManager()->GetCharacterData(portrait->target_id) : nullptr;
    if (!talker) return {.name = game().UserManager()->m_UserInfoData.nickname.c_str(), .isNickname = true};
    return {talker->textcode_name.c_str(), "", portrait->skeleton_data_asset_name.c_str()};
}

}  // namespace

void UIFavorabilityStoryCard::parts(Binder& b) {
    b("TopPanel/Image", m_BGImage);
    b("TopPanel/UIRedDot", m_UIRedDot);
    b("CharacterPanel/LockPanel", m_LockPanelTR);
    b("CharacterPanel/LockPanel/Text", m_LockPanelText);
    b("InfoPanel/TitleText", m_TitleText);
    b("InfoPanel/ExplainText", m_ExplainText);
    b("InfoPanel/Reward", reward_);
}

void UIFavorabilityStoryCard::onCreated() {
    node().get<Button>()->clicked.add(this, [this] { OnClickButton(); });
}

bool UIFavorabilityStoryCard::anyUnread(const Friendship& friendship) {
    // Uses only the friendship passed in and none of the card's fields, so no card has to be set
    // up first.
    return isUnread(friendship, 0) || isUnread(friendship, 1);
}

void UIFavorabilityStoryCard::Setup(const CharacterData& character, int idx) {
    m_CharacterData = &character;
    m_iStoryIdx = idx;
    const Friendship mine(character);
    const StoryLine* start = lineAt(character, idx, 0, 0);
    // The level for the lock text comes from the story's first line, or from the character's
    // profile if there is no such line, or is 0 if there is neither.
    const int level = start           ? start->unlock_level
                      : !mine.profile ? 0
                      : idx == 0      ? mine.profile->story1_unlock_level
                                      : mine.profile->story2_unlock_level;
    m_TitleText->setText("STORY " + twoDigits(idx + 1));
    m_ExplainText->setText(start ? nameOf(start->textcode_name) : "");
    m_LockPanelText->setText(explanationOf("explain_favorability_level_01", {std::to_string(level)}));
    // A story without a first line stays locked at any level.
    m_LockPanelTR->show(!start || mine.record.level < level);
    m_UIRedDot->show(isUnread(mine, idx));
    reward_->show(start && !rewardReceived(character, idx));
    // The picture and the reward are read from the first line, so they keep their old content
    // without one.
    if (!start) return;
    m_BGImage->setSprite(iconOf(start->ui_sprite_name));
    reward_->first<UIItemCard>()->Setup(rewardOf(*start));
}

void UIFavorabilityStoryCard::OnClickButton() {
    const StoryLine* start = m_CharacterData ? lineAt(*m_CharacterData, m_iStoryIdx, 0, 0) : nullptr;
    if (!start) return;
    if (Friendship(*m_CharacterData).record.level < start->unlock_level)
        return refuse(notificationOf("notice_not_enough_favorability_level"));
    // Forgets the portrait of an earlier playing, which could otherwise appear in this one before
    // anyone with a portrait has spoken.
    m_PrevCharacterIllustraionData = nullptr;
    play(0, 0);
}

void UIFavorabilityStoryCard::play(int step, int branch) {
    const StoryLine* line = lineAt(*m_CharacterData, m_iStoryIdx, step, branch);
    // There is no end mark in the data: the first step without a line for this branch ends the
    // story.
    if (!line) return finish();
    if (line->is_select) return offerChoices(step);
    const CharacterIllustrationData* portrait = portraitOf(*line);
    const Speaker speaker = speakerOf(portrait);
    // The callback keeps its own copies of step and branch, as this call has long returned when
    // the player moves on.
    narration().ShowPopup(Line{&speaker, line->textcode_script, line->expression_type, true},
                          [=, this] { play(step + 1, branch); });
    narration().UseBGImage(line->ui_background_name);
    // A line with a portrait is remembered. During one without, such as the player's own, the last
    // portrait stays in view.
    if (portrait) m_PrevCharacterIllustraionData = portrait;
    else if (m_PrevCharacterIllustraionData)
        narration().ShowSpineCenterPostion(m_PrevCharacterIllustraionData->skeleton_data_asset_name, false);
}

// Offers all choice lines of this step and numbers them from 1 in table order, whatever branch
// they are stored under. The number becomes the branch that the story follows: the second choice
// at step 4 goes on at step 5, branch 2. It holds until the next choice.
void UIFavorabilityStoryCard::offerChoices(int step) {
    std::vector<UINarrationPopup::Choice> choices;
    for (const StoryLine* choice : all(linesOfStory(m_iStoryIdx), &StoryLine::target_character_id, m_CharacterData->id,
                                       &StoryLine::step, step, &StoryLine::is_select, true))
        choices.push_back({localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, choice->textcode_script),
                           [this, step, branch = int(choices.size()) + 1] { play(step + 1, branch); }});
    narration().UseSelectPanel(std::move(choices));
}

void UIFavorabilityStoryCard::finish() {
    narration().ClosePopup();
    // The first line is there, because OnClickButton starts no story without it.
    const DropItemData reward = rewardOf(*lineAt(*m_CharacterData, m_iStoryIdx, 0, 0));
    // The exchange sets the flag and returns its old value in one step, so the reward is paid the
    // first time and not when the story is played again.
    if (reward.itemDataBase && !std::exchange(rewardReceived(*m_CharacterData, m_iStoryIdx), true))
        Friendship::pay(reward);
    // Fills the card again, so that the red dot and the reward go away once it is taken.
    Setup(*m_CharacterData, m_iStoryIdx);
}
