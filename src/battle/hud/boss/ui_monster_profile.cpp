/*
 * Fills the foe's panel on the boss HUD. The stage overload just builds the place text and passes
 * it to the string overload, which writes both texts and the icon, while the dungeon overload
 * writes the two texts itself.
 */
#include "battle/hud/boss/ui_monster_profile.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIMonsterProfile);

void UIMonsterProfile::parts(Binder& b) {
    b("Contents/MonsterIcon/IconImage", m_IconImage);
    b("Contents/MonsterInfo/Stage/Text", m_StageText);
    b("Contents/MonsterInfo/MonsterName/Text", m_MonsterNameText);
}

void UIMonsterProfile::Setup(const std::string& place, const std::string& monster, const std::string& iconName) {
    m_StageText->setText(place);
    m_MonsterNameText->setText(monster);
    m_IconImage->setSprite(iconOf(iconName));
}

void UIMonsterProfile::Setup(int stage, const std::string& monster, const std::string& iconName) {
    // Stage 12 gives the text stored under name_stage, a space and "12".
    Setup(nameOf("name_stage") + " " + std::to_string(stage), monster, iconName);
}

void UIMonsterProfile::Setup(const DungeonStageMapDataBase& floor) {
    // The type is fixed here, so the label is that of a dungeon floor whatever mode is running.
    m_StageText->setText(floorLabel({.type = EGAME_TYPE::GT_INGAME_DUNGEON, .row = &floor}));
    m_MonsterNameText->setText(game().DataManager()->GetDungeonName(floor.target_dungeon_type));
}
