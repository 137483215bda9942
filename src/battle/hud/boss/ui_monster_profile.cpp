#include "battle/hud/boss/ui_monster_profile.h"

#include "core/resources_manager.h"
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
