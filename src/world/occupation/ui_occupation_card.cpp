/*
 * Draws one liberation site and works out which foe holds it. SetUpData must come first, as it
 * stores the address of the site's row, through which the freed state is later read. SetUp can
 * then be repeated whenever that state may have changed; it touches the state colour and the freed
 * mark but not the defence text.
 */
#include "world/occupation/ui_occupation_card.h"

#include "battle/hud/boss/foe_panel.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "world/occupation/occupation_manager.h"

using namespace engine;

COMPONENT(UIOccupationCard);

Foe garrisonOf(const OccupationStageMapData& site) {
    const DataManager& tables = *game().DataManager();
    Foe foe{.stage = site.target_boss_stage_level, .caption = nameOf(site.textcode_name)};
    // The stage leads to its composition row, and that row to the monster. A gap at either step
    // gives a foe without a monster, which defenceOf turns into a power of 0 and the challenge
    // panel into an unusable battle button.
    foe.effects = tables.GetKingdomCompositionStageMapData(foe.stage);
    foe.monster = foe.effects ? tables.GetBossMonsterData(*foe.effects) : nullptr;
    if (!foe.monster) return foe;
    using enum eStageMonsterType;
    const eStageMonsterType type = foe.monster->stage_monster_type;
    // These three types take their name from the stage, with the flag true for SMT_NORMAL_BOSS
    // alone; for other types the name is left as it was.
    if (type == SMT_NORMAL || type == SMT_BODYGUARD || type == SMT_NORMAL_BOSS)
        foe.name = tables.GetStageMonsterName(foe.stage, type == SMT_NORMAL_BOSS);
    return foe;
}

static double defenceOf(const OccupationStageMapData& site) {
    const Foe foe = garrisonOf(site);
    return foe.monster ? game().DataManager()->GetMonsterPower(foe.monster, foe.stage) : 0;
}

void UIOccupationCard::parts(Binder& b) {
    b("", m_CardBtn);
    b("Face/StateImage", m_StateImage);
    b("Face/IconImage", m_IconImage);
    b("Face/Freed", freedMark_);
    b("Defence/Text", m_DefeceText);
}

void UIOccupationCard::SetUpData(const OccupationStageMapData& site) {
    m_OccupationStageMapData = &site;
    m_IconImage->setSprite("icon/" + site.icon_name);
    m_DefeceText->setText(UtilsClass::DoubleToString(defenceOf(site)));
}

bool UIOccupationCard::bOccupied() const { return OccupationManager::isFreed(site()); }

void UIOccupationCard::SetUp() { SetOccupationClear(bOccupied()); }

void UIOccupationCard::SetOccupationClear(bool freed) {
    m_StateImage->colour = Colour::hex(freed ? "4FA9EE" : "F0413E");
    freedMark_->show(freed);
}
