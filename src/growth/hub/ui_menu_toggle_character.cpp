/*
 * Shows a character's level on both faces of the toggle, and on the lock the stage of the quest
 * that unlocks a companion.
 */
#include "growth/hub/ui_menu_toggle_character.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "growth/level_up.h"

using namespace engine;

COMPONENT(UIMenuToggle_Character);

void UIMenuToggle_Character::parts(Binder& b) {
    UIMenuToggle::parts(b);
    b("On/Text", onLevel_);
    b("Off/Text", offLevel_);
    b("LockPanel/StageText", m_stageText);
}

void UIMenuToggle_Character::Setup(const CharacterData* row) {
    if (!row) return;
    // Only a companion's row brings an unlock keyword; for others it stays as it was. It is stored
    // before the inherited Setup runs.
    if (auto* member = dynamic_cast<const PartyData*>(row))
        m_strUnLockMainQuestKeyword = member->unlock_main_quest_keyword;
    Setup();
    const std::string level = "Lv." + std::to_string(levelUp::levelOf(*row));
    onLevel_->setText(level);
    offLevel_->setText(level);
    // An unknown keyword finds no quest and leaves the stage text empty.
    const auto* quest = first(game().DataManager()->serializableMainQuestData.datas, &MainQuestData::keyword,
                              m_strUnLockMainQuestKeyword);
    m_stageText->setText(quest ? ownText("STAGE {0}", {std::to_string(quest->target_stage)}) : "");
}
