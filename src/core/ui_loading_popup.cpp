/*
 * Switches scenes behind a fade. LoadScene notes the old and new names in static fields and adds
 * the loading scene; the component in that scene then runs the switch when it starts. It fades
 * out, unloads the old scene, loads the new one, fades in and finally unloads its own scene.
 */
#include "core/ui_loading_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(UILoadingPopup);

static const std::string ownScene = "LoadingScene_DW";

void UILoadingPopup::LoadScene(const std::string& strSceneName, Mode loadSceneMode) {
    m_PrevSceneName = scenes().activeName();
    m_NextSceneName = strSceneName;
    m_loadSceneMode = loadSceneMode;
    // The scenes this switch still has to unload. The names must be set before the load below,
    // because the routine reads them.
    m_DicSubScene = {m_PrevSceneName, ownScene};
    scenes().load(ownScene, Mode::Additive);
}

void UILoadingPopup::UnloadSubSceneAsync(const std::string& keyName) {
    // Erasing tells whether the name was still listed, so a scene is not unloaded twice.
    if (m_DicSubScene.erase(keyName)) scenes().unload(keyName);
}

void UILoadingPopup::UnloadAllSubSceneAsync() {
    for (const std::string& name : std::exchange(m_DicSubScene, {})) scenes().unload(name);
}

void UILoadingPopup::parts(Binder& b) { b("FadeInOutPanel", m_FadeInOutPanel); }

void UILoadingPopup::onStarted() { run(IELoadSceneAsync()); }

void UILoadingPopup::fade(float from, float to) {
    // A fade still running would set the same opacity as the new one.
    fading_.stop();
    fading_ =
        Timeline().ramp(1, [=, this](float t) { m_FadeInOutPanel->opacity = std::lerp(from, to, t); }).play(*this);
}

Routine UILoadingPopup::IELoadSceneAsync() {
    FadeOut();
    co_await until([this] { return !fading_; });

    // The old scene goes first: so the new one is active before its objects start.
    UnloadSubSceneAsync(m_PrevSceneName);
    auto load = scenes().load(m_NextSceneName, m_loadSceneMode);
    co_await until([&load] { return load->done(); });

    FadeIn();
    co_await until([this] { return !fading_; });
    // Only the loading scene is normally left in the set. It goes last, since this routine and the
    // fade panel live in it.
    UnloadAllSubSceneAsync();
}
