#pragma once
#include "engine/base/event.h"
#include "engine/figure/figure.h"

/// Controls a figure's clips and skins. A loop that is already playing is not restarted.
class SkeletonController : public engine::Component {
  public:
    /// Finds the figure and raises `OnInitialized`. The first showing and every operation do that by themselves.
    void Init() { figure(); }
    void onStarted() override { Init(); }
    void Setup() { Init(); }
    bool Initialized() const { return bool(figure_); }
    engine::OneShot<> OnInitialized;

    // --- clips ---
    std::string AnimationName;  ///< the default clip, then the last one that played alone
    bool IsAnimLoop = false;
    void SetupAnimation() { SetAnimation(0, std::string(AnimationName), IsAnimLoop); }
    /// Does nothing when the figure has no such clip.
    void SetAnimation(int trackIdx, const std::string& animName, bool isLoop, float timeScale = 1,
                      float mixDuration = 0);
    /// Replaces one track only, also during a mix.
    void SetAnimation(const std::string& animName, int trackIdx, bool isLoop, float mixDuration);
    /// On tracks 0 and 1. Both start over, unless both already loop.
    void SetAnimation(const std::string& animName1, const std::string& animName2, bool isLoop);
    /// Once, stretched to this many seconds. `completed` runs by the clock, also when the figure has no such clip.
    void PlayFor(const std::string& animName, float seconds, std::function<void()> completed, float mixDuration = 0);
    /// Two at once, such as a walk and a smile. The next single clip ends both. Looping, nothing happens when either
    /// track already has its clip.
    void SetAnimationMix(int trackIdx1, const std::string& animName1, int trackIdx2, const std::string& animName2,
                         bool isLoop, float timeScale = 1, float mixDuration = 0);
    void SetEmptyAnimation(int trackIdx, float mixDuration) { figure().playEmpty(trackIdx, mixDuration); }
    /// After the track's current clip, or `delay` seconds after that one began.
    void AddAnimation(int trackIndex, const std::string& animName, bool isLoop, float delay = 0);
    void ReleaseAllMixTrack();
    /// Ends a mix, or else the clip that was started last. A clip on another track plays on.
    void StopCurAnimation();
    bool CheckAnimationInTrack(int trackIdx, const std::string& animName) const;
    bool FindAnimation(const std::string& animName) { return figure().has(animName); }
    void SetupTimeScale(float timeScale) { figure().speed = timeScale; }
    float GetTimeScale() { return figure().speed; }

    // --- look ---
    /// A base skin and what is worn over it; an empty name is a part that is not shown.
    void SetupSkin(const std::string& baseSkinName, const std::vector<std::string>& equpSkinName);
    /// The same, and also sets the attachment of each listed slot.
    void SetupSkin(const std::string& baseSkinName, const std::vector<std::string>& equipSkinNames,
                   std::vector<std::string> slotNames, std::vector<std::string> keyNames);
    /// Builds the look again from `SkinNames`.
    void SetupSkin() { SetupSkin(std::string(worn_.front()), std::vector(SkinNames)); }
    void SetAttachmentsSkin();
    /// The parts of the look. After changing one, `ChangeEquip` with its index puts it on.
    std::vector<std::string> SkinNames;
    void ChangeEquip(int equipType);
    /// Replaces the figure's asset.
    void SetupSkeletonDataAsset(const std::string& asset, const std::string& initSkinName = {});
    void SetColor(engine::Colour colour) { figure().colour = colour; }
    void SetColor(const std::string& hexCode);

    /// The figure's clip events. They keep their subscribers.
    engine::Event<const engine::PlayingClip&> OnStart, OnInterrupt, OnEnd, OnDispose, OnComplete;
    engine::Event<const engine::PlayingClip&, const std::string&> EventFunc;

    engine::Figure& figure();

  protected:
    virtual bool forcesAttachment(size_t /*part*/) const { return true; }
    /// One track of a mix.
    void mixIn(int trackIdx, const std::string& animName, bool isLoop, float timeScale, float mixDuration);
    /// Forgets what the track plays, so that the next request starts it over.
    void forget(int trackIdx) { curAnimNames.erase(trackIdx); }

  private:
    bool runs(int trackIdx, const std::string& animName, bool isLoop) const {
        return isLoop && CheckAnimationInTrack(trackIdx, animName);
    }
    engine::Part<engine::Figure> figure_;
    std::map<int, std::string> curAnimNames;  ///< what was last started on each track
    int curAnimTrackIdx = 0;                  ///< where a clip last played alone
    bool isAnimMix = false;
    void wearSkins();
    std::vector<std::string> worn_{"default"};  ///< the base skin, then the parts
    std::vector<std::string> SlotName, KeyName;
};

/// The controller of a figure in the world.
class SkeletonAnimController : public SkeletonController {
  public:
    engine::Figure& SkeletonAnim() { return figure(); }
};

/// The controller of a figure on a screen.
class SkeletonGraphicController : public SkeletonController {};

/// A hero, party member or fairy on a screen.
class UICharacterSpine : public SkeletonController {
  public:
    /// Starts only the track whose clip changes, so a face can change while the body goes on. Forced, both start over.
    void SetAnimationMix(int trackIdx1, const std::string& animName1, int trackIdx2, const std::string& animName2,
                         bool isLoop, float timeScale = 1, float mixDuration = 0, bool bForced = false);
    /// At its own pace, such as from walking to standing. It starts over, also with the clip that is playing.
    void ChangeAnimation(const std::string& animName, bool isLoop, float mixDuration) {
        forget(0);
        SetAnimation(0, animName, isLoop, 1, mixDuration);
    }
    void ChangeAnimation(const std::string& animName1, const std::string& animName2, bool isLoop) {
        SetAnimation(animName1, animName2, isLoop);
    }
    using SkeletonController::SetupSkin;
    /// Changes the base skin and keeps the parts.
    void SetupSkin(const std::string& baseSkinName) { SetupSkin(baseSkinName, std::vector(SkinNames)); }
    engine::Figure& Skeleton() { return figure(); }

  protected:
    bool forcesAttachment(size_t part) const override { return part < SkinNames.size() && !SkinNames[part].empty(); }
};
