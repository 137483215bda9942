#pragma once
#include "engine/scene/scenes.h"

/// The black fade between two scenes, in a small scene of its own.
class UILoadingPopup : public engine::Component {
  public:
    /// Leaves the active scene. One at a time.
    static void LoadScene(const std::string& strSceneName);

    void parts(engine::Binder& b) override;
    void onStarted() override;

  private:
    engine::Routine IELoadSceneAsync();
    engine::Part<engine::Node> m_FadeInOutPanel;
};
