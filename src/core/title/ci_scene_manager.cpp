/*
 * Fades two logos in together, holds them, and then calls the completion callback that ShowLogo
 * was given.
 */
#include "core/title/ci_scene_manager.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

COMPONENT(CISceneManager);

void CISceneManager::parts(engine::Binder& b) {
    b("MorvaneLogo", m_MorvaneLogo);
    b("BackendLogo", m_BackendLogo);
}

void CISceneManager::SetLogoAlpha(float alpha) { m_MorvaneLogo->opacity = m_BackendLogo->opacity = alpha; }

void CISceneManager::ShowLogo(std::function<void()> onComplete) {
    m_OnComplete = std::move(onComplete);
    // Ends an earlier run first, so that two timelines do not set the opacity at the same time.
    stopRoutines();
    engine::Timeline()
        .ramp(1, [this](float t) { SetLogoAlpha(t); })
        .wait(2)
        .call([this] { m_OnComplete(); })
        .play(*this);
}
