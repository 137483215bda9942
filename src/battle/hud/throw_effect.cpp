/*
 * Throws the pieces of a pooled object out of one point, each in an arc to its own random landing,
 * lets them rest, and then either fades them or flies them to a HUD control. show takes the object
 * and dresses it, start resets it and draws the landings, and onFrame derives everything from
 * time_ until it releases the object. Whether button_ is empty decides the ending. Landings and
 * child nodes are matched by index, so the children must not be added, removed or reordered during
 * a throw.
 */
#include "battle/hud/throw_effect.h"

#include "battle/hud/flip_book.h"
#include "battle/hud/places.h"
#include "battle/in_game_manager.h"
#include "battle/units/character.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/resources_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/world/camera.h"
#include "engine/world/draw_order.h"
#include "items/item_manager.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(ThrowEffect);

void ThrowEffect::settings(Settings& s) {
    PoolingObject::settings(s);
    s("least", m_RandomMin);
    s("most", m_RandomMax);
    s("flight", flight_);
    s("rest", rest_);
    s("last", last_);
    s("to", button_);
}

ThrowEffect* ThrowEffect::show(const std::string& key, Vec2 from, float scale, const ItemDataBase* item) {
    auto* thrown = game().ObjectPoolManager()->GetObject<ThrowEffect>(key);
    if (!thrown) return nullptr;
    // Without an item the object keeps the pictures that it has.
    if (item) thrown->showItem(*item);
    thrown->start(from, scale);
    return thrown;
}

void ThrowEffect::showItem(const ItemDataBase& item) {
    const auto& pictures = *game().ResourcesManager();
    if (auto* icon = node().find("Object/Icon")) icon->get<Image>()->setSprite(iconOf(item.icon_name));
    if (auto* glow = node().find("Object/Glow")) glow->get<Image>()->colour = pictures.GetRatingColor(item.rating_type);
}

void ThrowEffect::start(Vec2 from, float scale) {
    time_ = 0;
    // The control is looked up once and kept for later throws; if it was not found, the next throw
    // tries again.
    if (!button_.empty() && !bag_) bag_ = findControl("MainUIManager", button_);
    node().setWorldPosition(from);
    // An earlier throw may have left the object faded out.
    node().opacity = 1;
    node().order = orderAt(from.y) + 5;  // in front of whoever stands there
    landings_.clear();
    for (Node* piece : node().children()) {
        piece->setScale(scale);
        landings_.push_back({visualRandom().between(m_RandomMin.x, m_RandomMax.x),
                             visualRandom().between(m_RandomMin.y, m_RandomMax.y)});
    }
    // Puts the pieces at their start now, so that none shows up where the last throw left it.
    onFrame();
}

/// In an arc, with a small hop after the landing.
static Vec2 arc(Vec2 to, float t) {
    constexpr float high = 1.6f, hop = 0.25f, hopFrom = 0.78f;
    // The flight is a up to 78 % of the time and the hop is b for the rest. They cover 90 % and 10
    // % of the way, and 4 * x * (1 - x) peaks at 1 halfway through each: the height is 1.6 at t =
    // 0.39 and 0.25 at t = 0.89.
    const float a = std::min(t / hopFrom, 1.f), b = clamp01((t - hopFrom) / (1 - hopFrom));
    return to * (a * 0.9f + b * 0.1f) + Vec2{0, 4 * (high * a * (1 - a) + hop * b * (1 - b))};
}

Vec2 ThrowEffect::goal() const {
    const Camera* camera = Camera::main();
    // Converted anew on each call, as the control is fixed on the screen and not in the world.
    // Without a control or camera the pieces gather at the node itself.
    return bag_ && camera ? camera->toWorld(bag_->screenRect().center()) : node().worldPosition();
}

void ThrowEffect::onFrame() {
    // Stays 0 through flight and rest. With flight 0.5, rest 1 and last 0.5, it is (1.75 - 1.5) /
    // 0.5 = 0.5 at 1.75 s. Both flight_ and last_ are divisors and must be above zero.
    const float out = clamp01((time_ - flight_ - rest_) / last_);
    const bool fliesOn = !button_.empty();
    // The node passes with the ground only until the last phase begins.
    if (out == 0) passWithGround(node());
    const Vec2 bag = fliesOn && out > 0 ? goal() - node().worldPosition() : Vec2{};
    const float flown = clamp01(time_ / flight_);
    for (size_t i = 0; i < landings_.size(); i++) {
        Node& piece = *node().children()[i];
        const Vec2 at = arc(landings_[i], flown);
        // The square makes the pieces set off slowly: halfway through the phase they have covered
        // a quarter of the way.
        piece.setPosition(fliesOn ? mix(at, bag, out * out) : at);
        if (auto* spins = piece.get<FlipBook>()) spins->enable(flown < 1);
    }
    if (!fliesOn) node().opacity = 1 - out;
    // Comes after the placing, so the last frame is drawn complete before the object goes back.
    if (out >= 1) return Release();
    time_ += battleTime().step();
}

// --- the throws by name ---

void ThrowCoinEffect::ShowEffect(Vec2 from, bool isPigGold) {
    ThrowEffect::show(isPigGold ? "ThrowGoldEffect" : "ThrowCoinEffect", from, isPigGold ? 1.6f : 0.8f);
}

void ThrowItemEffect::ShowEffect(Vec2 from) { ThrowEffect::show("ThrowItemEffect", from); }

void ThrowItemEffect::ShowEffect(const std::vector<DropItemData>& dropItemDatas, Vec2 from) {
    const ThrowEffect* burst = ThrowEffect::show("ThrowItemEffect", from);
    if (!burst) return;
    for (Image* icon : burst->node().all<Image>()) {
        // The icon's place among its siblings picks the item. With two items and five icons, icons
        // 0 and 1 show the items and the rest a coin, as does an entry without item data.
        const size_t i = size_t(icon->node().siblingIndex());
        const ItemDataBase* item = i < dropItemDatas.size() ? dropItemDatas[i].itemDataBase : nullptr;
        item ? icon->setSprite(iconOf(item->icon_name)) : icon->setSprite("fx/coin-1");
    }
}

void InGameObject_DropItem::ThrowItem(const ItemDataBase* itemData, Vec2 from) {
    ThrowEffect::show("InGameObject_DropItem", from, 1, itemData);
}

void InGameObject_DropItem::DropItem(const ItemDataBase* itemData, Vec2 at) {
    // Differs from ThrowItem only in the template, whose settings give the spread and the times.
    ThrowEffect::show("LyingItem", at, 1, itemData);
}
