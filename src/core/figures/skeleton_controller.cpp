/*
 * Plays clips on a figure's tracks and dresses it in skins. Operations reach the figure through
 * figure(), which finds it on first use and passes its clip news on to the controller's events.
 * curAnimNames remembers the clip requested on a track, so that a loop asked for in each frame is
 * left running, and isAnimMix tells the next single clip to clear up first. The look is kept in
 * worn_, from which wearSkins builds the figure's skins.
 */
#include "core/figures/skeleton_controller.h"

#include "core/utils.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(SkeletonAnimController);
COMPONENT(SkeletonGraphicController);
COMPONENT(UICharacterSpine);

Figure& SkeletonController::figure() {
    if (figure_) return *figure_;
    figure_ = &node().need<Figure>();
    figure_->news.add(this, [this](ClipNews news, const PlayingClip& clip, const std::string& event) {
        switch (news) {
            case ClipNews::Started: return OnStart(clip);
            case ClipNews::Interrupted: return OnInterrupt(clip);
            case ClipNews::Completed: return OnComplete(clip);
            // The end of a clip raises two events, OnEnd before OnDispose.
            case ClipNews::Ended: return OnEnd(clip), OnDispose(clip);
            case ClipNews::Event: return EventFunc(clip, event);
        }
    });
    // Raised once figure_ is set, so a subscriber can call this controller without starting the
    // search again.
    OnInitialized();
    return *figure_;
}

// --- clips ---

bool SkeletonController::CheckAnimationInTrack(int trackIdx, const std::string& animName) const {
    auto known = curAnimNames.find(trackIdx);
    return known != curAnimNames.end() && known->second == animName;
}

void SkeletonController::SetAnimation(int trackIdx, const std::string& animName, bool isLoop, float timeScale,
                                      float mixDuration) {
    // Only loops are left running; a clip that plays once starts over on each request. When a
    // running loop is asked for again, a new timeScale is not applied either.
    if (!FindAnimation(animName) || runs(trackIdx, animName, isLoop)) return;
    // Has to come before play, since it clears the tracks on record and would take the new clip
    // with them.
    if (isAnimMix) ReleaseAllMixTrack();
    figure().play(animName, isLoop, trackIdx, mixDuration);
    figure().speed = timeScale;
    curAnimTrackIdx = trackIdx;
    curAnimNames[trackIdx] = AnimationName = animName;
}

void SkeletonController::SetAnimation(const std::string& animName, int trackIdx, bool isLoop, float mixDuration) {
    if (!FindAnimation(animName) || runs(trackIdx, animName, isLoop)) return;
    // Only this track is cleared. The other half of a mix plays on and keeps its name on record,
    // but no longer counts as a mix.
    if (std::exchange(isAnimMix, false)) figure().clear(trackIdx);
    figure().play(animName, isLoop, trackIdx, mixDuration);
    figure().speed = 1;
    curAnimNames[trackIdx] = animName;  // or a loop that is asked for each frame would never get further
}

void SkeletonController::PlayFor(const std::string& animName, float seconds, std::function<void()> completed,
                                 float mixDuration) {
    // There is no check for the clip, unlike in SetAnimation: playFor has to be reached without
    // one too, or completed would not run.
    if (isAnimMix) ReleaseAllMixTrack();
    figure().speed = 1;
    figure().playFor(animName, seconds, std::move(completed), mixDuration);
    curAnimTrackIdx = 0;
    curAnimNames[0] = animName;
}

// Checks nothing and clears nothing; the callers decide whether to start. The speed belongs to the
// whole figure, so both tracks of a mix run at the timeScale given last.
void SkeletonController::mixIn(int trackIdx, const std::string& animName, bool isLoop, float timeScale,
                               float mixDuration) {
    figure().play(animName, isLoop, trackIdx, mixDuration);
    figure().speed = timeScale;
    curAnimNames[trackIdx] = animName;
    isAnimMix = true;
}

void SkeletonController::SetAnimationMix(int trackIdx1, const std::string& animName1, int trackIdx2,
                                         const std::string& animName2, bool isLoop, float timeScale,
                                         float mixDuration) {
    // Both clips are checked before either starts, so that no half of a mix is left playing alone.
    if (!FindAnimation(animName1) || !FindAnimation(animName2)) return;
    if (runs(trackIdx1, animName1, isLoop) || runs(trackIdx2, animName2, isLoop)) return;
    mixIn(trackIdx1, animName1, isLoop, timeScale, mixDuration);
    mixIn(trackIdx2, animName2, isLoop, timeScale, mixDuration);
}

void SkeletonController::SetAnimation(const std::string& animName1, const std::string& animName2, bool isLoop) {
    if (isAnimMix && CheckAnimationInTrack(0, animName1) && CheckAnimationInTrack(1, animName2)) return;
    mixIn(0, animName1, isLoop, 1, 0);
    mixIn(1, animName2, isLoop, 1, 0);
    // A blank name matches no named clip, so the same pair starts over next time. The tracks stay
    // as keys, which ReleaseAllMixTrack needs to clear them.
    if (!isLoop) curAnimNames[0] = curAnimNames[1] = "";
}

void UICharacterSpine::SetAnimationMix(int trackIdx1, const std::string& animName1, int trackIdx2,
                                       const std::string& animName2, bool isLoop, float timeScale, float mixDuration,
                                       bool bForced) {
    if (!FindAnimation(animName1) || !FindAnimation(animName2)) return;
    // Each track is decided by itself, also for clips that play once. With "walk" already on track
    // 0 and "smile" new on track 1, only track 1 is started.
    for (auto& [track, name] : {std::pair{trackIdx1, animName1}, {trackIdx2, animName2}})
        if (bForced || !CheckAnimationInTrack(track, name)) mixIn(track, name, isLoop, timeScale, mixDuration);
    if (!isLoop) SetupTimeScale(timeScale);  // also when neither track changed
}

void SkeletonController::AddAnimation(int trackIndex, const std::string& animName, bool isLoop, float delay) {
    if (delay <= 0) return void(figure().queue(animName, isLoop, trackIndex));
    // With a delay of 2 and a clip that began 0.5 ago, the wait is 1.5. On an idle track it is the
    // full delay.
    const PlayingClip* current = figure().current(trackIndex);
    Timeline()
        .wait(delay - (current ? current->since : 0))
        .call([=, this] { figure().play(animName, isLoop, trackIndex); })
        .play(*this);
}

void SkeletonController::ReleaseAllMixTrack() {
    // Clears just the tracks that have an entry, so the names may be dropped only afterwards.
    for (auto& [track, name] : curAnimNames) figure().clear(track);
    curAnimNames.clear();
    isAnimMix = false;
}

void SkeletonController::StopCurAnimation() {
    if (isAnimMix) return ReleaseAllMixTrack();
    SetEmptyAnimation(curAnimTrackIdx, 0);
    // Names on other tracks are forgotten too, so a loop still playing there starts over when it
    // is next requested.
    curAnimNames.clear();
}

// --- look ---

void SkeletonController::SetupSkin(const std::string& baseSkinName, const std::vector<std::string>& equpSkinName) {
    SetupSkin(baseSkinName, equpSkinName, SlotName, KeyName);
}

void SkeletonController::SetupSkin(const std::string& baseSkinName, const std::vector<std::string>& equipSkinNames,
                                   std::vector<std::string> slotNames, std::vector<std::string> keyNames) {
    // Part i lies at worn_[i + 1], behind the base skin. worn_ is overwritten before baseSkinName
    // is read, so a caller must pass a copy of worn_.front(), not the element itself.
    worn_ = SkinNames = equipSkinNames;
    worn_.insert(worn_.begin(), baseSkinName.empty() ? "default" : baseSkinName);
    SlotName = std::move(slotNames);
    KeyName = std::move(keyNames);
    wearSkins();
}

void SkeletonController::ChangeEquip(int equipType) {
    const size_t part = size_t(equipType);
    // SkinNames is public and may have changed its length since worn_ was built, so both are
    // checked. A negative type becomes a huge index and is refused as well.
    if (part >= SkinNames.size() || part + 1 >= worn_.size()) return;
    worn_[part + 1] = SkinNames[part];
    wearSkins();
}

void SkeletonController::wearSkins() {
    std::vector<std::string> skins = worn_;
    // Blanks are dropped from the copy only: {"body", "", "boots"} is worn as "body" and "boots",
    // while worn_ keeps its positions for ChangeEquip.
    std::erase(skins, "");
    figure().setSkins(skins);
    SetAttachmentsSkin();
}

void SkeletonController::SetAttachmentsSkin() {
    // Slots and keys pair up by index, and the surplus of the longer list is ignored.
    for (size_t i = 0; i < SlotName.size() && i < KeyName.size(); i++)
        if (forcesAttachment(i)) figure().setPicture(SlotName[i], KeyName[i]);
}

void SkeletonController::SetColor(const std::string& hexCode) { SetColor(UtilsClass::GetColorByHexCode(hexCode)); }

void SkeletonController::SetupSkeletonDataAsset(const std::string& asset, const std::string& initSkinName) {
    // Names left over from the old asset would make a loop of the same name seem to be running on
    // the new one.
    ReleaseAllMixTrack();
    figure().setAsset(asset);
    SetupSkin(initSkinName, {});
}
