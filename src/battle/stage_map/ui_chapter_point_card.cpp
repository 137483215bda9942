/*
 * Shows one chapter as an island with its number, coloured if the player has reached it and greyed
 * if not. SetUp() does all the work and can be called again for another chapter.
 */
#include "battle/stage_map/ui_chapter_point_card.h"

#include "battle/scenery/map_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UIChapterPointCard);

void UIChapterPointCard::parts(Binder& b) {
    b("Island", island_);
    b("Number/Text", number_);
}

void UIChapterPointCard::SetUp(int world, int chapter) {
    m_iWorld = world;
    m_iChapter = chapter;
    m_StageLevelList = DataManager::GetCompositionStageLevelToChapter(world, chapter, 10);
    // The chapter's first stage decides. A maxStage of 0 is read as 1, so a chapter beginning at
    // stage 1 counts as reached.
    const bool isReached = m_StageLevelList.front() <= std::max(1, game().UserManager()->m_UserMapData.maxStage);
    island_->setSprite("icon/world_" + MapManager::landOf(m_StageLevelList.front()));
    island_->setGrey(!isReached);
    island_->colour = isReached ? Colour() : Colour{0.62f, 0.66f, 0.9f};
    number_->setText(std::to_string(world) + "-" + std::to_string(chapter));
    number_->colour = isReached ? Colour::hex("FFD368") : Colour::hex("B4C0E4");
}
