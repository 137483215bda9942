#pragma once
#include "engine/tree/component.h"

class CISceneManager;
class UITitlePopup;

/// Runs the first scene: the logos, then the title.
class TitleManager : public engine::Component {
  public:
    engine::Part<CISceneManager> m_CIManager;
    engine::Part<UITitlePopup> m_UITitlePopup;

    void Setup();
    void onStarted() override { Setup(); }
    void parts(engine::Binder& b) override;
};
