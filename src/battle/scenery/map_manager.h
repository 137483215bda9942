#pragma once
#include "data/stages.h"
#include "engine/scene/binder.h"

class BackgroundController;
namespace engine {
class Particles;
}

/// The scenery of the battle. It follows where the party is and how fast it runs; the fight does not know it.
class MapManager : public engine::Component {
  public:
    /// Builds the place anew in which the party is now.
    void Setup();
    /// "lion": the land in which a stage lies.
    static std::string landOf(int stage);
    /// A dark cover over everything but those who fight.
    void SetActiveBlackSpriteInFiel(bool bActive);

    void parts(engine::Binder& b) override;
    void onStarted() override;
    void onFrame() override;

  private:
    /// What a place shows: ids of rows of the map table, and the names of effects.
    struct Place {
        int field = 0, object = 0, front = 0, environment = 0;
        std::vector<std::string> effects;
        std::string sky;  ///< where the stages do not tell it, the land has its own
        float hills = 1;  ///< how high they are
    };
    bool findPlace(Place& place) const;
    const MapData* pick(EMAP_TYPE layer, int id) const;
    void GenerateMeshColor(const std::string& colourName, const std::string& land);
    void SetupMapParticle(const std::vector<std::string>& names);
    void shine();

    engine::Part<BackgroundController> m_Layers[5];            ///< by EMAP_TYPE
    std::vector<engine::Part<BackgroundController>> m_Land;    ///< what else belongs to a land: its hills, its castle
    std::vector<engine::Part<BackgroundController>> m_Heaven;  ///< what changes with the light
    std::vector<engine::Part<engine::Particles>> m_Particles;
    bool isNight_ = false, isFrozen_ = false;
    float cover_ = 0;
    engine::Running covering_;
};
