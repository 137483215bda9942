#pragma once
#include "engine/base/colour.h"
#include "engine/base/event.h"
#include "engine/figure/clip_player.h"
#include "engine/tree/component.h"

namespace engine {

/// A skeletal animation in the world or on a screen. Skins combine into its look; its clips run whether it is drawn or
/// not.
class Figure : public Component {
  public:
    Colour colour;
    /// Clip speed and the unit's time are two factors.
    float speed = 1;
    const Clock* clock = &frameTime();

    /// Raised for everything that happens to its clips, with the name for a clip event.
    Event<ClipNews, const PlayingClip&, const std::string&> news;

    // --- look ---
    void setAsset(const std::string& name);
    const FigureAsset* asset() const { return asset_; }
    /// Laid over each other in this order; a later skin replaces the same picture of the same slot. Unknown ones add
    /// nothing.
    void setSkins(const std::vector<std::string>& names);
    /// Shows another attachment in a slot until the skins are set again.
    void setPicture(const std::string& slot, const std::string& picture);

    // --- clips ---
    bool has(const std::string& clip) const { return asset_ && asset_->clip(clip); }
    /// In seconds at speed 1; 0 when it has no such clip.
    float lengthOf(const std::string& clip) const { return has(clip) ? asset_->clip(clip)->length : 0; }
    bool play(const std::string& clip, bool loops = false, int track = 0, float mix = 0.1f);
    /// Plays a clip stretched to `seconds`. It completes by the clock, even if the figure has no such clip.
    void playFor(const std::string& clip, float seconds, std::function<void()> completed, float mix = 0);
    bool queue(const std::string& clip, bool loops, int track = 0, float mix = 0.1f);
    void playEmpty(int track, float mix);
    void clear(int track);
    const PlayingClip* current(int track = 0) { return player_.current(track); }
    void advance(float seconds);

    // --- bones ---
    /// Where a bone is in the world or on the screen; the node's own place when there is no such bone.
    Vec2 placeOf(const std::string& bone) const;
    Matrix matrixOf(const std::string& bone) const;

    static void stepAll();
    void onEnabled() override;
    void onDisabled() override;
    void onDraw(Painter& painter) override;
    void settings(Settings& s) override;
    Vec2 naturalSize() const override;

  private:
    const std::vector<Matrix>& bones() const;
    Matrix ground() const;
    ClipPlayer::Tell teller();

    const FigureAsset* asset_ = nullptr;
    std::vector<std::string> skins_{"default"};
    std::unordered_map<std::string, const FigureAsset::Picture*> pictures_;
    ClipPlayer player_;
    mutable Pose pose_;
    mutable std::vector<Matrix> bones_;
    mutable bool stale_ = true;
    Running timed_;
    float stretch_ = 1;  ///< of a clip that is played for a given time
};

/// Keeps its node at a bone of a figure above it.
class BoneFollower : public Component {
  public:
    std::string bone;
    void onLateFrame() override;
    void settings(Settings& s) override;
};

}  // namespace engine
