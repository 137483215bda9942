/*
 * Fills the player's profile popup from the save, the data tables and the ranking data. The
 * bindings made in parts have to exist before Init and Setup run, since both use the bound widgets
 * without checking them. Setup writes the account and progress texts, then hands over to
 * showRankings and showCharacters. A click on a character card goes through askToRepresent, and
 * its callback redraws the cards alone, not the rest of the popup.
 */
#include "growth/ui_user_info_popup.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_ranking.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/own_characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/hub/ui_character_total_popup.h"
#include "growth/level_up.h"
#include "growth/representative.h"
#include "save/user_manager.h"
#include "story/illustration/illustration_control.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIUserInfoPopup);

// Maps a card's position to a character through ownCharacterIds, so index has to lie within that
// array. The result is null when the data has no such character.
static const CharacterData* characterAt(size_t index) {
    return game().DataManager()->GetCharacterData(ownCharacterIds[index]);
}

void UIUserInfoPopup::parts(Binder& b) {
    b("TouchPanel", m_CloseButton);
    b("InnerPanel/CloseButton", closeButton_);
    b("InnerPanel/Rank", m_RankGaugeImage);
    b("InnerPanel/Rank/ValueText", m_RankText);
    b("InnerPanel/IllustrationPanel/IllustrationControl", m_IllustrationControl);
    b("InnerPanel/NickName/Text", m_NickNameText);
    b("InnerPanel/InfomationPanel/StageInfo/Continent", continent_);
    // Bound to the node called Stage, but Setup writes the total power here; the stage number goes
    // into continent_.
    b("InnerPanel/InfomationPanel/StageInfo/Stage", power_);
    b("InnerPanel/InfomationPanel/RankingInfo/AdventurerRank", adventurerRank_);
    b("InnerPanel/InfomationPanel/RankingInfo/StageRank", stageRank_);
    b("InnerPanel/InfomationPanel/RankingInfo/ArenaRank", arenaRank_);
    // The position of a button in this list decides which character it stands for, because Init
    // and showCharacters pass that position to characterAt.
    b.each("InnerPanel/InfomationPanel/CharacterPanel", m_CharacterIconButtons);
}

void UIUserInfoPopup::Init() {
    for (Button* close : {m_CloseButton.get(), closeButton_.get()}) close->clicked.add(this, [this] { ClosePopup(); });
    // The index is captured by value, as the loop variable is gone by the time a click arrives.
    for (size_t i = 0; i < m_CharacterIconButtons.size(); i++)
        m_CharacterIconButtons[i]->clicked.add(this, [this, i] { OnClickCharacterButton(int(i)); });
}

void UIUserInfoPopup::Setup() {
    const UserManager& saved = *game().UserManager();
    const UserInfoData& account = saved.m_UserInfoData;
    const CharacterData* representative = game().DataManager()->GetCharacterData(account.representativeCharacterID);
    // Without a row for the representative nothing below runs, so the texts, rankings and cards
    // all stay as they were.
    if (!representative) return;
    m_IllustrationControl->Setup(representative);
    m_IllustrationControl->ShowCharacterIllustationSpine()->SetActiveDialogue(false);
    // Both Rank widgets show the account level, the number itself and a frame chosen by it; places
    // in the rankings are written by showRankings.
    m_RankText->setText(std::to_string(account.level));
    m_RankGaugeImage->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(account.level));
    m_NickNameText->setText(account.nickname);

    const int stage = saved.m_UserMapData.maxStage;
    // The area name is derived from the highest stage, so the name and the number always belong
    // together. For stage 120 the text is the area's name, the word for stage and 120.
    continent_->setText(DataManager::GetWorldCompositionName(DataManager::GetWorldCompositionLevel(stage)) + " " +
                        nameOf("name_stage") + " " + std::to_string(stage));
    power_->setText(ownText("총전투력 ") + UtilsClass::DoubleToString(game().DataManager()->GetTotalPower()));
    showRankings();
    showCharacters();
}

/// An empty place means that the player is not ranked.
static void showRanking(Node& row, const std::string& place, const std::string& score) {
    Text &placeText = *row.find("Place")->get<Text>(), &scoreText = *row.find("Score")->get<Text>();
    // Both the visibility and the colour are set in either case, so a row that changes between
    // ranked and unranked keeps nothing of its former look.
    placeText.node().show(!place.empty());
    placeText.setText(place);
    // For an unranked player the given score is ignored and the not-ranked text stands in its
    // place.
    scoreText.setText(place.empty() ? nameOf("name_profile_not_ranked") : score);
    scoreText.colour = place.empty() ? game().ResourcesManager()->SystemColor : Colour();
}

void UIUserInfoPopup::showRankings() {
    const BackEndRanking& rankings = *game().BackEndManager()->BackEndRank;
    // Looks up the player's own entry under a ranking title and lets the given function turn the
    // score into text, since the two scores are written differently.
    auto show = [&](Node& row, const char* title, std::string (*format)(double)) {
        const BackEndRankDetailData* mine = rankings.GetMyBackEndRankDetailData(title);
        // Rank 12 becomes "12위". With no entry, the empty place makes showRanking write the
        // unranked look.
        if (mine) showRanking(row, ownText("{0}위", {std::to_string(mine->rank)}), format(mine->score));
        else showRanking(row, "", "");
    };
    show(*adventurerRank_, BackEndRanking::m_straAventurerLevelTitle, UtilsClass::DoubleToUnitString);
    show(*stageRank_, BackEndRanking::m_strMaxStageTitle, plainNumber);
    showRanking(*arenaRank_, "", "");
}

void UIUserInfoPopup::showCharacters() {
    // Read on each call, so the crown moves to the new character when askToRepresent calls back.
    const int representative = game().UserManager()->m_UserInfoData.representativeCharacterID;
    for (size_t i = 0; i < m_CharacterIconButtons.size(); i++) {
        const CharacterData* who = characterAt(i);
        // Level 0 stands for a character not yet obtained, and one without a data row is treated
        // alike. The checks below all rest on this number.
        const int level = who ? levelUp::levelOf(*who) : 0;
        Node& card = m_CharacterIconButtons[i]->node();
        Node& icon = *card.find("IconImage");
        Text& levelText = *card.find("LevelText")->get<Text>();
        // A card of level 0 cannot be used, so only obtained characters can be offered as
        // representative.
        m_CharacterIconButtons[i]->setUsable(level > 0);
        icon.get<Image>()->setSprite(iconOf(DataManager::GetCharacterCutIconName(who)));
        icon.opacity = level > 0 ? 1 : 0.3f;
        levelText.setText(level > 0 ? "Lv." + std::to_string(level) : ownText("미획득"));
        levelText.colour = level > 0 ? Colour() : game().ResourcesManager()->SystemColor;
        // The level is tested first: above 0 it also proves that who is not null.
        card.find("CrownImage")->show(level > 0 && who->id == representative);
    }
}

void UIUserInfoPopup::OnClickCharacterButton(int index) {
    if (const CharacterData* who = characterAt(size_t(index))) askToRepresent(*who, [this] { showCharacters(); });
}
