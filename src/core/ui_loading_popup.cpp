#include "core/ui_loading_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(UILoadingPopup);

namespace {

const std::string ownScene = "LoadingScene_DW";

/// Outlives the scene that asks for the switch.
struct {
    std::string previous, next;
} way;

}  // namespace

void UILoadingPopup::LoadScene(const std::string& strSceneName) {
    way = {scenes().activeName(), strSceneName};
    scenes().load(ownScene, Scenes::Mode::Additive);
}

void UILoadingPopup::parts(Binder& b) { b("FadeInOutPanel", m_FadeInOutPanel); }

void UILoadingPopup::onStarted() { run(IELoadSceneAsync()); }

Routine UILoadingPopup::IELoadSceneAsync() {
    Running fade = Timeline().ramp(1, [this](float t) { m_FadeInOutPanel->opacity = t; }).play(*this);
    co_await until([&fade] { return !fade; });

    // The old scene goes first: so the new one is active before its objects start.
    scenes().unload(way.previous);
    auto load = scenes().load(way.next, Scenes::Mode::Additive);
    co_await until([&load] { return load->done(); });

    fade = Timeline().ramp(1, [this](float t) { m_FadeInOutPanel->opacity = 1 - t; }).play(*this);
    co_await until([&fade] { return !fade; });
    scenes().unload(ownScene);
}
