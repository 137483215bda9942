#pragma once
#include <set>

#include "engine/scene/scenes.h"

/// The black fade between two scenes, in a small scene of its own.
class UILoadingPopup : public engine::Component {
  public:
    using Mode = engine::Scenes::Mode;

    /// Leaves the active scene. One switch at a time.
    static void LoadScene(const std::string& strSceneName, Mode loadSceneMode = Mode::Additive);
    /// Only for a scene that the switch still has to unload.
    static void UnloadSubSceneAsync(const std::string& keyName);
    static void UnloadAllSubSceneAsync();

    void FadeOut() { fade(0, 1); }
    void FadeIn() { fade(1, 0); }

    void parts(engine::Binder& b) override;
    void onStarted() override;

  private:
    engine::Routine IELoadSceneAsync();
    void fade(float from, float to);

    // Static: they outlive the scene that asks for the switch.
    static inline std::string m_PrevSceneName, m_NextSceneName;
    static inline Mode m_loadSceneMode = Mode::Additive;
    static inline std::set<std::string> m_DicSubScene;

    engine::Part<engine::Node> m_FadeInOutPanel;
    engine::Running fading_;
};
