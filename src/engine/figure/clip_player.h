#pragma once
#include <memory>
#include <optional>

#include "engine/figure/figure_asset.h"

namespace engine {

/// A clip that is playing on a track.
struct PlayingClip {
    int track = 0;
    std::string name;  ///< "" for the empty clip, which lets the figure return to its rest
    const ClipData* clip = nullptr;
    bool loops = false;
    float time = 0;
    float mix = 0;    ///< seconds of cross-fade from the previous clip
    float since = 0;  ///< seconds since it began
};

enum class ClipNews {
    Started,
    Interrupted,  ///< another clip takes its place
    Completed,    ///< reached its end; a loop reports it on every pass
    Event,        ///< a named moment of the clip
    Ended,        ///< no longer shows at all
};

/// The current state of a figure's bones and slots.
struct Pose {
    std::vector<BoneKey> bones;  ///< offsets from the rest pose
    struct Slot {
        std::string picture;
        float opacity = 1;
    };
    std::vector<Slot> slots;
};

/// Plays clips on several tracks: a higher track moves its bones over the lower ones.
class ClipPlayer {
  public:
    using Tell = std::function<void(ClipNews, const PlayingClip&, const std::string& event)>;

    void setAsset(const FigureAsset* asset);
    /// False, and nothing changes, when the figure has no such clip. What it replaces never reports completion.
    bool play(int track, const std::string& name, bool loops, float mix, const Tell& tell);
    void playEmpty(int track, float mix, const Tell& tell);
    /// Begins when the current clip of the track completes; at once on an idle track.
    bool queue(int track, const std::string& name, bool loops, float mix, const Tell& tell);
    void clear(int track, const Tell& tell);
    PlayingClip* current(int track);

    void advance(float seconds, const Tell& tell);
    void apply(Pose& pose) const;

  private:
    struct Track {
        std::shared_ptr<PlayingClip> now, before;
        std::optional<PlayingClip> next;
    };
    void start(Track& track, PlayingClip clip, const Tell& tell);
    void run(Track& track, float seconds, const Tell& tell);
    void applyClip(const PlayingClip& clip, float weight, bool base, Pose& pose) const;

    const FigureAsset* asset_ = nullptr;
    std::map<int, Track> tracks_;
};

}  // namespace engine
