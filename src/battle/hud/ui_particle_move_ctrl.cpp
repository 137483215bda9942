/*
 * Moves a node at constant speed through a list of waypoints and starts over after the last one.
 */
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

using namespace engine;

/// Moves its child "Target" from one child of "Positions" to the next, round and round.
class UIParticleMoveCtrl : public Component {
  public:
    void onFrame() override {
        constexpr float m_fDistance = 0.5f;
        const auto& waypoints = m_MovePositions->children();
        // Without waypoints there is nothing to index, and the modulo below would divide by zero.
        if (waypoints.empty()) return;
        const Vec2 left = waypoints[m_iCurPosIdx]->position() - m_TargetTransform->position();
        // Never goes further than the waypoint, however long the frame.
        const float step = std::min(left.length(), m_fMoveSpeed * frameTime().step());
        // A zero distance has no direction to normalise.
        if (step > 0) m_TargetTransform->setPosition(m_TargetTransform->position() + left.normalized() * step);
        // Less than half a unit left counts as arrived, and the next frame heads for the next
        // waypoint.
        if (left.length() - step < m_fDistance) m_iCurPosIdx = (m_iCurPosIdx + 1) % waypoints.size();
    }
    void parts(Binder& b) override {
        b("Target", m_TargetTransform);
        b("Positions", m_MovePositions);
    }
    void settings(Settings& s) override { s("speed", m_fMoveSpeed); }

  private:
    Part<Node> m_TargetTransform, m_MovePositions;
    float m_fMoveSpeed = 50;
    size_t m_iCurPosIdx = 0;
};
COMPONENT(UIParticleMoveCtrl);
