/*
 * Moves the clips of a figure's tracks through time and turns them into a pose. A track holds the
 * clip that plays now, the one it fades from and at most one that waits. New clips enter through
 * start, advance reports what it passes on the way, and apply changes only the pose it is given.
 * Listeners are called in the midst of this and may put on other clips, so state is copied or
 * settled before they hear of it.
 */
#include "engine/figure/clip_player.h"

#include "engine/base/curve.h"

namespace engine {

void ClipPlayer::setAsset(const FigureAsset* asset) {
    // The playing clips point into the old asset's data, so they go with it, without any news.
    asset_ = asset;
    tracks_.clear();
}

PlayingClip* ClipPlayer::current(int track) {
    auto found = tracks_.find(track);
    return found == tracks_.end() ? nullptr : found->second.now.get();
}

// Settles the track first and tells afterwards, so a listener finds the new clip in place. With a
// mix of 0.1 the old clip is Interrupted now and Ended after the fade; with 0 it gets both here. A
// track fades from one clip only, so one still fading out from an earlier change ends at once.
void ClipPlayer::start(Track& track, PlayingClip clip, const Tell& tell) {
    track.next.reset();
    auto old = std::exchange(track.now, std::make_shared<PlayingClip>(std::move(clip)));
    auto now = track.now;
    auto faded = std::exchange(track.before, now->mix > 0 ? old : nullptr);
    if (old) tell(ClipNews::Interrupted, *old, "");
    if (faded) tell(ClipNews::Ended, *faded, "");
    if (old && now->mix <= 0) tell(ClipNews::Ended, *old, "");
    tell(ClipNews::Started, *now, "");
}

bool ClipPlayer::play(int track, const std::string& name, bool loops, float mix, const Tell& tell) {
    const ClipData* clip = asset_ ? asset_->clip(name) : nullptr;
    if (!clip) return false;
    start(tracks_[track], {track, name, clip, loops, 0, mix, 0}, tell);
    return true;
}

void ClipPlayer::playEmpty(int track, float mix, const Tell& tell) {
    start(tracks_[track], {track, "", nullptr, false, 0, mix, 0}, tell);
}

bool ClipPlayer::queue(int track, const std::string& name, bool loops, float mix, const Tell& tell) {
    Track& at = tracks_[track];
    const ClipData* clip = asset_ ? asset_->clip(name) : nullptr;
    if (!clip) return false;
    // An empty clip never completes, so nothing could wait behind it.
    if (!at.now || !at.now->clip) return play(track, name, loops, mix, tell);
    // There is one place to wait: a second call replaces the first.
    at.next = PlayingClip{track, name, clip, loops, 0, mix, 0};
    return true;
}

void ClipPlayer::clear(int track, const Tell& tell) {
    auto old = tracks_.extract(track);
    if (!old.empty() && old.mapped().now) tell(ClipNews::Ended, *old.mapped().now, "");
}

void ClipPlayer::run(Track& track, float seconds, const Tell& tell) {
    auto now = track.now;  // a listener may put another clip in its place
    now->since += seconds;
    if (track.before && now->since >= now->mix) tell(ClipNews::Ended, *std::exchange(track.before, nullptr), "");
    if (!now->clip) return;
    // With a length of 0 a loop would never use up `left` and would spin for ever.
    const float length = std::max(now->clip->length, 0.01f);
    const bool finished = !now->loops && now->time >= length;
    if (finished) return;
    float left = seconds;
    do {
        const float from = now->time, to = std::min(from + left, length);
        left -= to - from;
        now->time = to;
        // A step owns its start but not its end, so an event between two steps is told once: with
        // steps of 0.25, one at 0.5 belongs to the step from 0.5 to 0.75. The clip's very end is
        // the exception, as no later step would reach it.
        for (const EventKey& event : now->clip->events)
            if (event.time >= from && (event.time < to || (event.time == to && to == length))) {
                tell(ClipNews::Event, *now, event.name);
                if (track.now != now) return;
            }
        if (to < length) return;
        if (now->loops) now->time = 0;
        auto next = track.next;
        tell(ClipNews::Completed, *now, "");
        if (track.now != now) return;
        if (next) return start(track, *next, tell);
    } while (now->loops && left > 0);
}

void ClipPlayer::advance(float seconds, const Tell& tell) {
    if (seconds <= 0) return;
    // Listeners may add or remove tracks, so the numbers are copied and looked up again one by
    // one. A track added meanwhile waits for the next call.
    std::vector<int> order;
    for (auto& [number, track] : tracks_) order.push_back(number);
    for (int number : order)
        if (auto at = tracks_.find(number); at != tracks_.end() && at->second.now) run(at->second, seconds, tell);
}

// --- the pose ---

static float along(int way, float t) {
    switch (way) {
        case 1: return t;
        case 2: return 0;
        case 3: return t * t;
        case 4: return t * (2 - t);
        default: return soft(t);
    }
}

// Needs at least one key, and the keys in order of time. Outside their range the first or last one
// holds. In between, the earlier key's `way` shapes the change: for a linear one from 1 to 3
// seconds, 1.5 gives t = 0.25.
static BoneKey between(const std::vector<BoneKey>& keys, float time) {
    auto next = std::find_if(keys.begin(), keys.end(), [&](auto& k) { return k.time > time; });
    if (next == keys.begin()) return keys.front();
    if (next == keys.end()) return keys.back();
    const BoneKey &a = next[-1], &b = *next;
    const float t = along(a.way, (time - a.time) / (b.time - a.time));
    return {time,
            mix(a.angle, b.angle, t),
            mix(a.x, b.x, t),
            mix(a.y, b.y, t),
            mix(a.scaleX, b.scaleX, t),
            mix(a.scaleY, b.scaleY, t)};
}

static void blend(BoneKey& to, const BoneKey& key, float weight) {
    to = {0,
          mix(to.angle, key.angle, weight),
          mix(to.x, key.x, weight),
          mix(to.y, key.y, weight),
          mix(to.scaleX, key.scaleX, weight),
          mix(to.scaleY, key.scaleY, weight)};
}

void ClipPlayer::applyClip(const PlayingClip& playing, float weight, bool base, Pose& pose) const {
    static thread_local std::vector<bool> touched;
    touched.assign(pose.bones.size(), false);
    if (playing.clip) {
        auto& targets = asset_->targets(*playing.clip);
        for (size_t i = 0; i < targets.bones.size(); i++) {
            auto& keys = playing.clip->bones[i].keys;
            if (targets.bones[i] < 0 || keys.empty()) continue;
            blend(pose.bones[size_t(targets.bones[i])], between(keys, playing.time), weight);
            touched[size_t(targets.bones[i])] = true;
        }
        // Pictures and opacity switch at their keys, whatever the weight. The last key already
        // reached wins, so these too must be in order of time.
        for (size_t i = 0; i < targets.slots.size(); i++)
            for (auto& key : playing.clip->slots[i].keys)
                if (targets.slots[i] >= 0 && key.time <= playing.time)
                    pose.slots[size_t(targets.slots[i])] = {key.picture, key.opacity};
    }
    // On the lowest track a bone that the clip leaves alone returns to its rest.
    for (size_t i = 0; base && weight < 1 && i < pose.bones.size(); i++)
        if (!touched[i]) blend(pose.bones[i], {}, weight);
}

void ClipPlayer::apply(Pose& pose) const {
    bool base = true;
    for (auto& [number, track] : tracks_) {
        if (!track.now) continue;
        const float weight = track.now->mix > 0 ? clamp01(track.now->since / track.now->mix) : 1;
        // The outgoing clip is laid down in full and the new one blended over it: 0.05 seconds
        // into a mix of 0.2, the new one weighs a quarter.
        if (track.before && weight < 1) applyClip(*track.before, 1, base, pose);
        applyClip(*track.now, weight, base, pose);
        base = false;
    }
}

}  // namespace engine
