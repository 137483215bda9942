#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
}
struct MonsterAppearsRewardData;

/// The list of world benefits, with those that are in effect marked.
class UIMonsterAppearsPopup_Information : public engine::Component {
  public:
    void ShowPoup();
    void ClosePopup();
    void OnClickCloseButton() { ClosePopup(); }
    engine::OneShot<> OnClosePopup;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> rows_;
    engine::Part<engine::Button> background_, close_;
};

/// What a benefit gives, in the player's language.
std::string benefitText(const MonsterAppearsRewardData& benefit);
