#pragma once
#include "data/stages.h"
#include "engine/scene/binder.h"

class BackgroundController;
namespace engine {
class Particles;
}

/// The battle's scenery. It follows the party's location and speed; the fight does not depend on it.
class MapManager : public engine::Component {
  public:
    /// Rebuilds the scenery for the party's current location.
    void Setup();
    /// "lion": the land in which a stage lies.
    static std::string landOf(int stage);
    /// Darkens everything but the fighting units.
    void SetActiveBlackSpriteInFiel(bool bActive);

    void parts(engine::Binder& b) override;
    void onStarted() override;
    void onFrame() override;

  private:
    /// What a place shows: ids of rows of the map table, and the names of effects.
    struct Place {
        int field = 0, object = 0, front = 0, environment = 0;
        std::vector<std::string> effects;
        std::string sky;  ///< empty: the land's default sky
        float hills = 1;  ///< height scale of the hills
    };
    bool findPlace(Place& place) const;
    const MapData* pick(EMAP_TYPE layer, int id) const;
    void GenerateMeshColor(const std::string& colourName, const std::string& land);
    void SetupMapParticle(const std::vector<std::string>& names);
    void shine();

    engine::Part<BackgroundController> m_Layers[5];            ///< by EMAP_TYPE
    std::vector<engine::Part<BackgroundController>> m_Land;    ///< what else belongs to a land: its hills, its castle
    std::vector<engine::Part<BackgroundController>> m_Heaven;  ///< the sky layers, which change with the time of day
    std::vector<engine::Part<engine::Particles>> m_Particles;
    bool isNight_ = false, isFrozen_ = false;
    float cover_ = 0;
    engine::Running covering_;
};
