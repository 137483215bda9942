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

/// The stage of the prologue and its three animated scenes. Each reports its end to `UIOpeningPopup`.
class OpeningManager : public engine::Component {
  public:
    /// The heroine runs in from the right and falls over.
    void RunCharacter() { run(runIn()); }
    void StartMoveEnemy() { run(walkIn()); }
    /// The fairy lends her light, and the player strikes with every touch.
    void StartGiveEffectFairy() { run(battle()); }
    /// `idx` is the number of touches before this one.
    void TouchAttack(int idx);
    /// Gives the heroine a sword of the theatre in place of her broom.
    void takeProp();
    /// Dresses the heroine for the battle style that was chosen.
    void SetupCharacterSkin();
    /// Brings the speaker on stage, unless already there.
    void enter(const Speaker& who);

    void parts(engine::Binder& b) override;
    void onStarted() override;

  private:
    engine::Routine runIn();
    engine::Routine walkIn();
    engine::Routine battle();
    engine::Routine fade();
    engine::Routine StartBattle();
    engine::Routine stormOfStrokes();
    void EnermyALLDie();
    void EndBattle();
    void strike(int stroke);
    engine::Vec2 heroine() const;

    engine::Part<UIOpeningPopup> m_UIOpeningPopup;
    engine::Part<engine::Camera> m_InGameCarmera;
    engine::Part<CameraManager> m_CameraManager;
    engine::Part<SkeletonAnimController> m_CharacterAnimController, m_FairyAnimController;
    engine::Part<engine::Node> m_InGameTR, m_EnermyListTR, m_VesperinTR, m_FairyTR;
    std::vector<engine::Part<SkeletonAnimController>> m_EnermySkeletonAnimController;
    std::string m_CharacterIdleName = "SnS/idle";
    int m_iCurCharacterEffectComplateCount = 0;
};
