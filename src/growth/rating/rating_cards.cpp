/*
 * Fills the cards for a rank, for a companion's required level and for a reward item. The callers
 * decide what is selected or lacking and pass it to Setup; only the rank card looks into the save,
 * to compare its rank with the one reached.
 */
#include "growth/rating/rating_cards.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIAdventurerRatingCard);
COMPONENT(UIRequiredAdventureCard);
COMPONENT(UIAdventurerItemCard);

void UIAdventurerRatingCard::parts(Binder& b) {
    b("Rating", frame_);
    b("Rating/ValueText", level_);
    b("NameText", name_);
    b("SelectImage", selectImage_);
    b("CurrentRatingEffectSpine", currentEffect_);
}

void UIAdventurerRatingCard::Setup(const AdventurerData& rank, bool selected) {
    const int reached = game().UserManager()->m_UserInfoData.level;
    frame_->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(rank.level));
    // With rank 4 reached, ranks 1 to 4 are bright, while rank 5 and above are faded and have
    // their names hidden.
    frame_->node().opacity = rank.level <= reached ? 1 : 0.55f;
    level_->setText(std::to_string(rank.level));
    name_->setText(rank.level <= reached ? nameOf(rank.textcode_name) : "???");
    selectImage_->show(selected);
    // Marks only the rank the player holds now, whichever card is selected.
    currentEffect_->show(rank.level == reached);
}

void UIRequiredAdventureCard::parts(Binder& b) {
    b("IconImage", icon_);
    b("LevelText", level_);
}

void UIRequiredAdventureCard::Setup(const CharacterData& who, const std::string& level, bool lacks) {
    icon_->setSprite(iconOf(DataManager::GetCharacterCutIconName(&who)));
    level_->setText(level);
    // The plain colour is set as well when nothing is lacking, so a card that is set up again
    // loses its earlier tint.
    icon_->colour = level_->colour = lacks ? game().ResourcesManager()->SystemColor : Colour();
}

void UIAdventurerItemCard::parts(Binder& b) { b("UIItemCard", card_); }
void UIAdventurerItemCard::Setup(const DropItemData& item) { card_->Setup(item); }
