/*
 * Moves the lights along a closed path. Release measures the segments between marks and gives each
 * light its starting distance; onFrame advances those distances and turns them back into
 * positions. Release must run again when marks or lights change, since the lists are built there.
 */
#include "ui/widgets/ui_rect_border_particle_ctrl.h"

#include <numeric>
#include <sstream>

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(UIRectBorderParticleCtrl);

void UIRectBorderParticleCtrl::settings(Settings& s) {
    std::string except;
    s("length", m_fMoveTimeLength);
    s("except", except);
    std::istringstream numbers(except);
    // Reading stops at the first word that is not a number, and 0 or less is dropped.
    for (int index; numbers >> index;)
        if (index > 0) m_ExceptParticlesPartrollIndex.push_back(index);
}
void UIRectBorderParticleCtrl::parts(Binder& b) {
    b("Positions", m_Positions);
    b("Particles", m_Particles);
}

void UIRectBorderParticleCtrl::Release() {
    auto& marks = m_Positions->children();
    legs_.clear();
    for (size_t i = 0; i < marks.size(); i++)
        legs_.push_back((marks[(i + 1) % marks.size()]->position() - marks[i]->position()).length());
    ways_.clear();
    float way = 0;
    for (size_t i = 0; i < m_Particles->children().size(); i++) {
        m_Particles->children()[i]->show(i < marks.size() &&
                                         !std::ranges::count(m_ExceptParticlesPartrollIndex, int(i)));
        // With segments of 100, 50, 100 and 50 the lights start at 0, 100, 150 and 250.
        ways_.push_back(way);
        if (i < marks.size()) way += legs_[i];
    }
}

void UIRectBorderParticleCtrl::onFrame() {
    if (legs_.empty()) return;
    const float around = std::accumulate(legs_.begin(), legs_.end(), 0.f);
    // If the longest segment is 90 and the time is 3, each light moves 30 per second on every
    // segment.
    const float step = frameTime().step() * *std::max_element(legs_.begin(), legs_.end()) / m_fMoveTimeLength;
    for (size_t i = 0; i < ways_.size() && around > 0; i++) {
        ways_[i] = std::fmod(ways_[i] + step, around);
        size_t leg = 0;
        float rest = ways_[i];
        while (leg + 1 < legs_.size() && rest > legs_[leg]) rest -= legs_[leg++];
        auto& marks = m_Positions->children();
        const Vec2 from = marks[leg]->position(), to = marks[(leg + 1) % marks.size()]->position();
        // Two marks in the same place give a segment of length 0, which must not be divided by.
        m_Particles->children()[i]->setPosition(legs_[leg] > 0 ? mix(from, to, rest / legs_[leg]) : from);
    }
}
