/*
 * Drives the spine figures and the icon around the heroine. A stroke shows its figure and fits the
 * clip to the given seconds; a blessing starts two figures together, while its icon waits for an
 * event in the clip.
 */
#include "battle/units/hero_effects.h"

#include "battle/units/character.h"
#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(HeroEffects);

void HeroEffects::parts(Binder& b) {
    b("Stroke", stroke_);
    b("BlessingYouSpine", blessing_);
    b("BlessingYouStartSpine", blessingStart_);
    b("BlessingYouSpriteRenderer", m_BlessingYouSpriteRenderer);
}

void HeroEffects::onCreated() {
    // The trail runs on the time of the character above this node, so it follows her own time
    // scale.
    stroke_->clock = &node().above<Character>()->time;
    blessing_->news.add(this, [this](ClipNews, const PlayingClip&, const std::string& event) {
        if (event == "change") m_BlessingYouSpriteRenderer->node().show();
    });
}

void HeroEffects::PlayEffectAnimation(const std::string& animName, float seconds) {
    stroke_->node().show();
    // Undoes what setStrokeSpeed left from the stroke before.
    stroke_->speed = 1;
    stroke_->playFor(animName, seconds, [] {});
}

void HeroEffects::setStrokeSpeed(float speed) { stroke_->speed = speed; }
void HeroEffects::StopAllEffectAnimation() { stroke_->node().hide(); }

void HeroEffects::showBlessing(const BlessingYouBuffData* blessing) {
    // Hidden even for a new blessing, since the clip's "change" event is what reveals the icon.
    m_BlessingYouSpriteRenderer->node().hide();
    for (Figure* figure : {blessing_.get(), blessingStart_.get()}) figure->node().show(blessing);
    if (!blessing) return;
    m_BlessingYouSpriteRenderer->setSprite("icon/" + blessing->character_sprite_icon_name);
    blessingStart_->play("start");
    blessing_->play(blessing->character_effect_spine_ani_name);
}
