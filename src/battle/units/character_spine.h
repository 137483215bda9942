#pragma once
#include "core/figures/skeleton_controller.h"

/// A figure that is dressed and animated by whoever owns it. The fighting units use `SkeletonAnimController` instead.
class CharacterSpine : public SkeletonController {
  public:
    std::string AnimationName;

    void SetupAnimation() { SetAnimation(0, AnimationName, false); }
    /// Nothing happens while the first track plays that clip.
    void ChangeAnimation(int trackIdx, const std::string& animName, bool isLoop, float timeScale, float mixDuration) {
        if (!CheckAnimationInTrack(0, animName)) SetAnimation(trackIdx, animName, isLoop, timeScale, mixDuration);
    }
    void ChangeAnimation(const std::string& animName1, const std::string& animName2, bool isLoop) {
        SetAnimation(animName1, animName2, isLoop);
    }
    /// Starts over, also with the clip that is playing.
    void ChangeAnimation(const std::string& animName, bool isLoop, float mixDuration) {
        StopCurAnimation();
        SetAnimation(0, animName, isLoop, 1, mixDuration);
    }
    void ChangeColor(engine::Colour color) { SetColor(color); }
};
