/*
 * Declares the component that shows two logo nodes as a pair and tells its caller when they are
 * done.
 */
#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

/// The logo screen.
class CISceneManager : public engine::Component {
  public:
    engine::Part<engine::Node> m_MorvaneLogo, m_BackendLogo;
    engine::OneShot<> m_OnComplete;

    void ShowLogo(std::function<void()> onComplete);
    void SetLogoAlpha(float alpha);
    void parts(engine::Binder& b) override;
};
