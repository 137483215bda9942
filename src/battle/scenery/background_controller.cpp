/*
 * Turns a picture name into sprites and draws them as one scrolling layer. Setup fills pieces_,
 * either with the clouds of a known sky or with a single sheet; slide moves m_offset, driven from
 * outside or by the wind in onFrame. onDraw converts the camera's view into the layer's own
 * coordinates, then either fixes the first sprite to the view or lets repeat place every piece
 * once per lap.
 */
#include "battle/scenery/background_controller.h"

#include "battle/scenery/clouds.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(BackgroundController);

constexpr Vec2 lap{2040, 1080};
constexpr float horizon = 710;  ///< from the upper edge

void BackgroundController::settings(Settings& s) {
    s("sheet", sheet_);
    s("speed", m_defaultSpeed);
    s("stand", stand_);
    s("wind", wind_);
}

// The scroll offset is kept, so a new picture goes on from where the old one stood.
void BackgroundController::Setup(const std::string& materialName, float speed) {
    if (materialName.empty()) return;
    picture_ = materialName;
    isCovered_ = false;
    m_defaultSpeed = speed;
    pieces_.clear();
    // "lion/clouds-1" splits into "land/lion/" and "clouds-1". Without a slash find gives npos,
    // and npos + 1 wraps round to 0, so the land part is empty and the whole name is taken as the
    // sheet.
    const size_t slash = materialName.find('/');
    const std::string land = "land/" + materialName.substr(0, slash + 1);
    if (const auto* clouds = cloudsOf(materialName.substr(slash + 1)))
        for (const Cloud& cloud : *clouds)
            pieces_.push_back({&sprite(land + cloud.sprite), cloud.at, cloud.size, cloud.at.y < horizon / 2});
    else pieces_.push_back({&sprite("land/" + materialName), lap / 2});
}

void BackgroundController::slide(float ground) {
    m_offset += ground * m_defaultSpeed / (lap.x * worldUnit);
    // Taking off the floor keeps the offset from 0 up to 1 in both directions: 1.25 becomes 0.25,
    // and -0.25 becomes 0.75.
    m_offset -= std::floor(m_offset);
}

void BackgroundController::onFrame() {
    // The wind goes through slide, so m_defaultSpeed scales it as well.
    if (wind_ != 0) slide(wind_ * frameTime().step());
}

/// What the camera sees, in the layer's own coordinates.
struct BackgroundController::View {
    Rect seen;
    float unit;    ///< own units a unit of the sheet
    float middle;  ///< where the sheet's middle lies

    View(const Camera& camera, const Node& node, float speed) : seen(camera.seen()) {
        const Vec2 here = node.worldPosition(), scale = node.scale();
        seen = {(seen.x - here.x) / scale.x, (seen.y - here.y) / scale.y, seen.w / scale.x, seen.h / scale.y};
        // What is far away looks the same from wherever the camera stands.
        const float away = 1 - std::min(speed, 1.f);
        // At speed 1 the sheet keeps its size and its place in the world. At speed 0 it grows with
        // the camera's distance and stays centred on the view, which cancels both zoom and travel.
        unit = worldUnit * mix(1, camera.distance / Camera::usualDistance, away);
        middle = seen.center().x * away;
    }
};

void BackgroundController::onDraw(Painter& painter) {
    const Camera* camera = Camera::main();
    if (!camera || pieces_.empty()) return;
    const View view(*camera, node(), m_defaultSpeed);
    const Colour light = isCovered_ ? this->light * Colour{0.4f, 0.4f, 0.4f} : this->light;
    const Sprite& first = *pieces_.front().sprite;
    const float tall = lap.y * worldUnit, low = (horizon - lap.y) * worldUnit;
    switch (stand_) {
        case Stand::Fills: {
            // The picture reaches at least up to its usual upper edge; a higher view stretches it
            // further.
            const float top = std::max(view.seen.top(), horizon * worldUnit);
            return painter.sprite(first, Rect{view.seen.x, low, view.seen.w, top - low}, light);
        }
        case Stand::Left: return painter.sprite(first, Rect{view.seen.x, low, first.width * worldUnit, tall}, light);
        case Stand::Right: {
            const float wide = first.width * worldUnit;
            return painter.sprite(first, Rect{view.seen.right() - wide, low, wide, tall}, light);
        }
        default: break;
    }
    // Threads lie on another page: all of them first.
    const Sprite& thread = sprite("land/thread");
    for (const Piece& piece : pieces_)
        if (piece.hangs)
            repeat(view, piece, [&](const Rect& at) {
                // The thread starts at the cloud's middle, so the cloud, drawn later, covers its
                // lower end.
                const Vec2 knot = at.center();
                const float wide = thread.width * view.unit;
                painter.sprite(thread, Rect{knot.x - wide / 2, knot.y, wide, view.seen.top() - knot.y}, light);
            });
    for (const Piece& piece : pieces_)
        repeat(view, piece, [&](const Rect& at) {
            const Sprite& s = *piece.sprite;
            painter.sprite(s, at, light);
            // Where a sheet reaches down to the edge, its last row goes on below.
            if (s.width == lap.x && s.top + float(s.h) >= lap.y && at.y > view.seen.y)
                painter.quad(s.page, {float(s.x), float(s.y + s.h) - 0.5f, float(s.w), 0},
                             {at.x, view.seen.y, at.w, at.y - view.seen.y}, light, light);
        });
}

template <class Draw> void BackgroundController::repeat(const View& view, const Piece& piece, Draw draw) const {
    const Sprite& s = *piece.sprite;
    const float k = view.unit, step = lap.x * k;
    const Vec2 size = Vec2{s.width, s.height} * (piece.size * k);
    // Sheet heights count downwards and world heights upwards, hence the subtraction: a piece at
    // 710 lies at height zero, one at 540 lies 170 units above it.
    const Vec2 at{view.middle + (piece.at.x - lap.x / 2) * k - m_offset * step, (horizon - piece.at.y) * k};
    const bool alone = stand_ == Stand::Alone;
    // The first and last copies that still touch the view, half a width included. With at.x 0,
    // width 4, step 10 and a view from -12 to 12, these are ceil(-1.4) = -1 and floor(1.4) = 1, so
    // three copies are drawn.
    const int from = alone ? 0 : int(std::ceil((view.seen.x - at.x - size.x / 2) / step));
    const int to = alone ? 0 : int(std::floor((view.seen.right() - at.x + size.x / 2) / step));
    for (int i = from; i <= to; i++) draw(Rect{at.x + float(i) * step - size.x / 2, at.y - size.y / 2, size.x, size.y});
}
