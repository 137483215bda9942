#include "story/flashback/reminisce_character.h"

#include "engine/draw/world_scale.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"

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
    node().setScale(Vec2{scale, std::abs(scale)} * figureScale_);
}

void ReminisceCharacter::SetupSkeletonAnimScale(float scale) {
    figureScale_ = scale;
    SetupScale(scale_);
}

Vec2 ReminisceCharacter::GetSize() const {
    return figure_->naturalSize() * (worldUnit * std::abs(scale_) * figureScale_);
}

void ReminisceCharacter::onFrame() { node().order = int(100 - 100 * node().worldPosition().y); }
