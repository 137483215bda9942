#pragma once
#include "engine/tree/node.h"

class BackgroundController;
class CameraManager;
class SkeletonAnimController;
class UIOpeningPopup;
struct Speaker;
namespace engine {
class Camera;
}

/// The stage of the prologue, and the three scenes that are played there rather than told.
class OpeningManager : public engine::Component {
  public:
    using Then = std::function<void()>;

    /// The heroine runs through the evening, late as always, and falls over.
    void RunCharacter(Then then) { run(runIn(std::move(then))); }
    void StartMoveEnemy(Then then) { run(walkIn(std::move(then))); }
    /// The fairy lends her light, and the player strikes with every touch.
    void StartGiveEffectFairy(Then then) { run(battle(std::move(then))); }
    void TouchAttack();
    /// Dresses the heroine for the battle style that was chosen.
    void SetupCharacterSkin();
    /// Whoever speaks has to be there.
    void enter(const Speaker& who);

    void parts(engine::Binder& b) override;
    void onStarted() override;

  private:
    engine::Routine runIn(Then then);
    engine::Routine walkIn(Then then);
    engine::Routine battle(Then then);
    void strike(int stroke);
    void glow(bool on);
    void clearStage();
    engine::Vec2 heroine() const;

    engine::Part<UIOpeningPopup> m_UIOpeningPopup;
    engine::Part<engine::Camera> m_InGameCarmera;
    engine::Part<CameraManager> m_CameraManager;
    engine::Part<SkeletonAnimController> m_CharacterAnimController, m_FairyAnimController;
    engine::Part<engine::Node> m_EnermyListTR, m_VesperinTR, m_FairyTR;
    std::vector<engine::Part<SkeletonAnimController>> m_EnermySkeletonAnimController;
    int taps_ = 0;
};
