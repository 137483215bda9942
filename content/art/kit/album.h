#pragma once
#include "pixels.h"
#include "puppet.h"

namespace art {

/// A drawing that becomes a sprite.
struct Picture {
    std::string name;
    Drawing drawing;
    double sharp = 1;             ///< points a unit of the drawing
    std::optional<Box> frame;     ///< what counts as its size; empty: just what is painted
    int cut[4] = {0, 0, 0, 0};    ///< borders that keep their size: left, top, right, bottom
    std::optional<Box> filled;    ///< painted up to the edges of this area, to be stretched or repeated without a seam
    std::optional<Shape> window;  ///< only what lies inside is kept
    bool greyTwin = false;        ///< also as "name:grey"
};

/// Everything that was drawn, sorted by the pages it goes to.
class Album {
  public:
    void add(const std::string& page, const Picture& picture);
    void add(const Puppet& puppet);
    void add(const Album& other);
    const std::vector<Puppet>& puppets() const { return puppets_; }
    /// What has been drawn under this name on this page.
    const Drawing& drawing(const std::string& page, const std::string& name) const;
    /// Writes "atlas/PAGE.pixels", "atlas/PAGE.json" and "figures/NAME.json".
    void write(const std::string& folder) const;

  private:
    std::map<std::string, std::vector<Picture>> pages_;
    std::vector<Puppet> puppets_;
};

/// Does `work(0)` to `work(count - 1)` on all cores.
void onAllCores(size_t count, const std::function<void(size_t)>& work);

}  // namespace art
