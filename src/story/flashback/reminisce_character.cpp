/*
 * Turns a stage node into an actor by giving it a figure with skins, a clip, a size and perhaps a
 * shadow. The asset must be set first, since skins, clip, shadow and size all go through the
 * figure it creates; only the scale can be set earlier. Each frame the actor's height decides its
 * draw order.
 */
#include "story/flashback/reminisce_character.h"

#include "engine/draw/world_scale.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/world/draw_order.h"

using namespace engine;

COMPONENT(ReminisceCharacter);

void ReminisceCharacter::SetupSkeletonDataAsset(const std::string& asset) {
    if (!figure_) figure_ = &node().add<Figure>();
    figure_->setAsset(asset);
}

void ReminisceCharacter::SetupSkin(const std::string& base, std::vector<std::string> equipped) {
    equipped.insert(equipped.begin(), base);
    figure_->setSkins(equipped);
}

void ReminisceCharacter::SetupAnimation(const std::string& clip, bool loops, float timeScale) {
    figure_->speed = timeScale;
    figure_->play(clip, loops, 0, 0);
}

void ReminisceCharacter::SetupScale(float scale) {
    scale_ = scale;
    // Only x takes the sign: -1.2 gives (-1.2, 1.2), mirrored but upright.
    node().setScale(Vec2{scale, std::abs(scale)} * figureScale_);
}

void ReminisceCharacter::SetupSkeletonAnimScale(float scale) {
    figureScale_ = scale;
    // Applies the remembered scale again, so the two setters may come in either order.
    SetupScale(scale_);
}

void ReminisceCharacter::SetupShadow() {
    // A repeated call keeps the one shadow and only fits its width anew.
    if (!m_Shadow) {
        m_Shadow = &node().addChild("Shadow");
        m_Shadow->order = -1;
        m_Shadow->opacity = 0.2f;
        m_Shadow->add<Image>().setSprite("ui/shadow");
    }
    // A child node, so that it takes on the actor's scale.
    const float width = figure_->naturalSize().x / m_Shadow->get<Image>()->naturalSize().x;
    m_Shadow->setScale(Vec2{width, width / 5});
}

Vec2 ReminisceCharacter::GetSize() const {
    return figure_->naturalSize() * (worldUnit * std::abs(scale_) * figureScale_);
}

void ReminisceCharacter::onFrame() { node().order = orderAt(node().worldPosition().y); }
