#pragma once
#include "data/town.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class FoePanel;

/// One liberation site: where it lies and what it pays, and while it is garrisoned its boss and the way into the fight.
class UIOccupationMapPopup_Challenge : public engine::Component {
  public:
    void ShowPoup(const OccupationStageMapData& site);
    void ClosePopup();
    void OnClickCloseButton() { ClosePopup(); }
    void OnClickBattleButton();
    void OnClickInfoButton();
    void OnClickMonsterInfoButton() { OnClickInfoButton(); }
    void Release();
    engine::OneShot<> OnClosePopup;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showSite(bool freed);

    engine::Part<engine::Button> touchPanel_, close_, battle_;
    engine::Part<engine::Image> statePlate_, townPicture_, siteIcon_;
    engine::Part<engine::Text> state_, townName_, kind_, country_;
    engine::Part<engine::Node> firstReward_, continueReward_, claimed_, monsterPanel_;
    engine::Part<FoePanel> foe_;
    const OccupationStageMapData* site_ = nullptr;
};
