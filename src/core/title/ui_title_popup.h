#pragma once
#include "core/loads.h"
#include "engine/tree/node.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

class TitleLoginPanel;

/// The title screen: connects to the service, logs the player in, loads the game behind a progress bar and waits for a
/// touch.
class UITitlePopup : public engine::Component {
  public:
    engine::Part<engine::Node> m_CharacterPanelTR, m_TitlePanelTR, m_LoadingPanelTR, m_LoadingGagueTR, m_TouchPanelTR;
    engine::Part<engine::Image> m_LoadingGagueImage;
    engine::Part<engine::Text> m_LoadingExplainText, m_VersionText;
    engine::Part<engine::Button> m_TouchBtn;
    engine::Part<TitleLoginPanel> m_TitleLoginPanel;
    bool m_IngLoading = false;  ///< the next scene is loading

    void Setup();
    void LoadAllData();
    void OnCheckVersion(bool latestVersion);
    void OnBackendInitializeFailed();
    void ShowTouchPanel();
    void OnClickTouchButton();
    void OnStartLoadScene();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void RaiseCurtain();
    engine::Routine IELoadData();
    engine::Routine Load(Loads* what, float from);
};
