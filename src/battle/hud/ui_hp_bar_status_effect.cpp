/*
 * Fills one icon slot from a buff or a status effect, and empties it again. The slot keeps only a
 * pointer to the data, which must outlive its use here; at most one of the two pointers is set.
 */
#include "battle/hud/ui_hp_bar_status_effect.h"

#include "core/resources_manager.h"
#include "data/monsters.h"
#include "data/skills.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(UIHPBarStatusEffect);

void UIHPBarStatusEffect::parts(Binder& b) {
    b("BGImage", m_BGImage);
    b("IconImage", m_IconImage);
}

// Within the class the method's name hides the widget's type, hence the namespace.
Button& UIHPBarStatusEffect::Button() const { return node().need<engine::Button>(); }

void UIHPBarStatusEffect::Setup(const MonsterBuffData& buff) {
    m_MonsterBuffData = &buff;
    effect_ = nullptr;
    show(buff.buff_type == EBUFF_TYPE::BT_BUFF ? "0070C0" : "FF0000", buff.icon_name);
}

void UIHPBarStatusEffect::Setup(const StatusEffectData& effect) {
    m_MonsterBuffData = nullptr;
    effect_ = &effect;
    show("BD13A5", effect.icon_name);
}

void UIHPBarStatusEffect::show(const char* colour, const std::string& icon) {
    node().show();
    m_BGImage->colour = Colour::hex(colour);
    m_IconImage->setSprite(iconOf(icon));
}

void UIHPBarStatusEffect::Release() {
    m_MonsterBuffData = nullptr;
    effect_ = nullptr;
    // A hidden slot counts as free.
    node().hide();
}
