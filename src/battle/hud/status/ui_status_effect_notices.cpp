/*
 * Turns the battle's events into floating names and signs on hit-point bars. A received effect
 * puts a sign on the unit's bar, if there is one, and sends its name up; an ended effect takes the
 * sign away. The start of a boss fight announces the stage's buffs and debuffs by name alone.
 * Names come from the Stock on the same node, so a name is dropped when all its labels are busy,
 * while the signs do not depend on that.
 */
#include "battle/battle_mode.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/places.h"
#include "battle/hud/stock.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/in_game_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/units/character.h"
#include "battle/units/enemy.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/navigation.h"

using namespace engine;

/// The name of an effect, which rises from whoever has just received it and fades.
class UIStatusEffectText : public Component {
  public:
    void ShowStatusEffectText(const std::string& nameKey, const std::string& icon, bool harmsParty, Vec2 at) {
        const auto& pictures = *game().ResourcesManager();
        m_Text->setText(nameOf(nameKey));
        m_Text->colour = harmsParty ? pictures.SystemColor : pictures.LargeItemsColor;
        icon_->setSprite(iconOf(icon));
        m_StartAnchoredPosition = at;
        m_fCurTime = 0;
        // Places the label at once, so that it is not seen where its last use ended.
        onFrame();
    }
    void onFrame() override {
        constexpr float length = 1.2f, speed = 50;
        node().setPosition(m_StartAnchoredPosition + Vec2{0, m_fCurTime * speed});
        // Opaque for the first half, then fading: at 0.6 s the opacity is 1, at 0.9 s it is 1 -
        // (0.9 / 1.2 * 2 - 1) = 0.5, at 1.2 s it is 0.
        node().opacity = 1 - clamp01(m_fCurTime / length * 2 - 1);
        // Advances after the placing, so the first call draws the label exactly at its start.
        m_fCurTime += battleTime().step();
        if (m_fCurTime > length) node().hide();
    }
    void parts(Binder& b) override {
        b("Words/Text", m_Text);
        b("Words/Icon", icon_);
    }

  private:
    Part<Text> m_Text;
    Part<Image> icon_;
    Vec2 m_StartAnchoredPosition;
    float m_fCurTime = 0;
};
COMPONENT(UIStatusEffectText);

/// Tells of every effect that somebody receives: its name floats up, and its sign stays at his bar while it lasts.
class UIStatusEffectNotices : public Component {
  public:
    void onCreated() override {
        // The battle and its StatusEffectManager must exist before this component is created.
        auto& effects = *game().InGameManager()->StatusEffectManager;
        effects.received.add(this, [this](Character& whom, const StatusEffectData& effect) {
            if (UIHPBar* bar = barOf(whom)) bar->AddStatusEffect(effect);
            tell(whom, effect.textcode_name, effect.icon_name,
                 effect.status_effect_cast_type == ESTATUS_EFFECT_CAST_TYPE::SECT_MONSTER);
        });
        game().InGameManager()->fightBegins.add(this, [this](Enemy& boss) { ShowBuffDebuff(boss); });
        effects.ended.add(this, [](Character& whom, const StatusEffectData& effect) {
            if (UIHPBar* bar = barOf(whom)) bar->ReleaseStatusEffect(effect);
        });
    }

  private:
    /// A boss has his above the fight.
    static UIHPBar* barOf(Character& whom) {
        // Looked up on each call, since the boss's bar counts only while it is visible. Otherwise
        // an enemy is searched for among the canvas's bars like any other unit.
        const Node* boss = findControl("InGameBossPopup", "UIHPBar");
        if (whom.characterType == eCharacterType::CT_ENEMY && boss && boss->isVisible()) return boss->get<UIHPBar>();
        for (UIHPBar* bar : InGameEffectCanvas::Instance()->node().all<UIHPBar>())
            if (bar->unit() == &whom) return bar;
        // A unit without a bar gets no sign, but its effect is still told by name.
        return nullptr;
    }
    /// The stage's buffs rise from its boss, its debuffs from the heroine.
    void ShowBuffDebuff(const Enemy& boss) {
        // Announces nothing in a mode without stage effects or for a boss without a stage row,
        // whose indices are read below.
        if (!battleMode().hasStageEffects || !boss.stageRow()) return;
        const DataManager& data = *game().DataManager();
        for (auto* buff : data.GetStageMonsterBuff(boss.stageRow()->boss_buff_idx, EBUFF_TYPE::BT_BUFF))
            tell(boss, buff->textcode_name, buff->icon_name, false);
        for (auto* debuff : data.GetStageMonsterBuff(boss.stageRow()->boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF))
            tell(*game().InGameManager()->CharacterManager->hero(), debuff->textcode_name, debuff->icon_name, true);
    }
    void tell(const Character& whom, const std::string& nameKey, const std::string& icon, bool harmsParty) {
        auto* notice = node().get<Stock>()->take<UIStatusEffectText>();
        if (!notice) return;
        // The place is taken once, so the name rises from where the unit stood and does not follow
        // it. The height is capped at 190, then raised by 0, 44 or 88 in turn: three names told at
        // 150 start at 150, 194 and 238, and the fourth at 150 again.
        const Vec2 at = InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(aboveHead(whom));
        // Several at once stand over each other.
        notice->ShowStatusEffectText(nameKey, icon, harmsParty,
                                     {at.x, std::min(at.y, 190.f) + 44 * float(told_++ % 3)});
    }
    // Counts the names of all units together; only its remainder by three matters.
    int told_ = 0;
};
COMPONENT(UIStatusEffectNotices);
