/*
 * Computes an arc once in Play, then places the node on it each frame from the time elapsed.
 */
#include "battle/units/parabolic_motion_obj.h"

#include "battle/units/character.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(ParabolicMotionObj);

constexpr float snapsWithin = 1.1f;  // world units from the end

void ParabolicMotionObj::Play(Vec2 start, Vec2 end, bool isInGame, float throwLength, float maxHeight) {
    m_vStartPos = start;
    m_vEndPos = end;
    m_bIsInGame = isInGame;
    // The floor of 0.01 keeps gravity above zero, as it is a divisor below. `throwLength` must be
    // positive for the same reason.
    const float height = std::max(maxHeight - start.y, 0.01f), toPeak = throwLength / 2;
    m_fGravity = 2 * height / (toPeak * toPeak);
    // A rise of 2 in half a second gives gravity 16 and upward speed 8; an end at the starting
    // height is then reached after (8 + 8) / 16 = 1 second.
    const float up = m_fGravity * toPeak;
    // The later of the two moments at which the arc passes the end's height.
    m_fEndTime = (up + std::sqrt(std::max(0.f, up * up - 2 * m_fGravity * (end.y - start.y)))) / m_fGravity;
    velocity_ = {(end.x - start.x) / m_fEndTime, up};
    m_fTime = 0;
    m_Move = true;
    node().setWorldPosition(start);
}

void ParabolicMotionObj::onFrame() {
    if (!m_Move) return;
    m_fTime += (m_bIsInGame ? battleTime() : frameTime()).step();
    const Vec2 at = m_vStartPos + velocity_ * m_fTime - Vec2{0, m_fGravity * m_fTime * m_fTime / 2};
    // Stops on time or within the snapping distance, whichever comes first; the node is then put
    // exactly on the end.
    m_Move = m_fTime < m_fEndTime && (at - m_vEndPos).length() > snapsWithin;
    node().setWorldPosition(m_Move ? at : m_vEndPos);
}
