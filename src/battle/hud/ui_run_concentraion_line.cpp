/*
 * Emits wind particles while the hero is in the moving state, and scales their speed and number
 * with the game speed bonus.
 */
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/numerical.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/world/particles.h"

/// Lines of wind while the hero runs, the more the faster the game goes.
class UIRunConcentraionLine : public engine::Component {
  public:
    void onFrame() override {
        const auto* hero = game().InGameManager()->CharacterManager->hero();
        const float faster = float(game().NumericalControlManager()->m_IncreaseGameSpeed.m_fMultiplyNumerical) * 0.01f;
        auto& wind = *node().get<engine::Particles>();
        wind.emit(hero->state == eState::Move);
        // A bonus of 0 gives speed 0.5 and rate 5; a bonus of 100 gives 1 and 17.5.
        wind.simulationSpeed = 0.5f + faster * 0.5f;
        wind.rate = 5 + faster * 12.5f;
    }
};

COMPONENT(UIRunConcentraionLine);
