/*
 * Steps, poses and draws skeletal figures, and ties other nodes to their bones. stepAll advances
 * the enabled figures, which marks their bones stale; bones() then works out pose and matrices
 * when they are next asked for, and drawing and placeOf share the result. What a slot looks like
 * comes from `pictures_`, a map from "slot/picture" that the skins fill. An asset must be set
 * before skins and clips, because setAsset resets both.
 */
#include "engine/figure/figure.h"

#include "engine/draw/painter.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Figure);
COMPONENT(BoneFollower);

static std::vector<Figure*>& active() {
    static std::vector<Figure*> list;
    return list;
}

void Figure::onEnabled() { active().push_back(this); }
// The entry is emptied, not erased, because stepAll may be walking the list by index; it drops the
// gaps when it is done.
void Figure::onDisabled() { *std::find(active().begin(), active().end(), this) = nullptr; }

void Figure::stepAll() {
    auto& list = active();
    // Figures that a listener enables during the walk lie beyond `n` and first move on the next
    // call.
    for (size_t i = 0, n = list.size(); i < n; i++)
        if (Figure* f = list[i]) f->advance(f->clock->step() * f->speed * f->stretch_);
    std::erase(list, nullptr);
}

void Figure::settings(Settings& s) {
    std::string name, skins, clip;
    s("figure", name);
    s("skins", skins);
    s("clip", clip);
    s("colour", colour);
    s("speed", speed);
    if (!name.empty()) setAsset(name);
    if (!skins.empty()) {
        std::vector<std::string> list;
        // "default red" gives two names. Two spaces in a row give an empty name between them.
        for (size_t from = 0; from <= skins.size();) {
            size_t to = std::min(skins.find(' ', from), skins.size());
            list.push_back(skins.substr(from, to - from));
            from = to + 1;
        }
        setSkins(list);
    }
    if (!clip.empty()) play(clip, true, 0, 0);
}

// --- look ---

void Figure::setAsset(const std::string& name) {
    asset_ = FigureAsset::find(name);
    player_.setAsset(asset_);
    setSkins({"default"});
}

void Figure::setSkins(const std::vector<std::string>& names) {
    skins_ = names;
    pictures_.clear();
    for (auto& name : names)
        if (const auto* skin = asset_ ? asset_->skin(name) : nullptr)
            for (auto& [key, picture] : skin->pictures) pictures_[key] = &picture;
    stale_ = true;
}

// Files the wanted picture under the key of the slot's rest picture. If slot "hand" rests with
// "open", asking for "fist" makes "hand/open" lead to the fist. A clip key that names some third
// picture still shows that one. Nothing happens unless a current skin has the wanted picture.
void Figure::setPicture(const std::string& slot, const std::string& picture) {
    int i = asset_ ? asset_->slot(slot) : -1;
    auto found = pictures_.find(slot + '/' + picture);
    if (i < 0 || found == pictures_.end()) return;
    pictures_[slot + '/' + asset_->data().slots[size_t(i)].picture] = found->second;
}

Vec2 Figure::naturalSize() const { return asset_ ? Vec2{asset_->data().width, asset_->data().height} : Vec2{}; }

// --- clips ---

ClipPlayer::Tell Figure::teller() {
    return [this](ClipNews what, const PlayingClip& clip, const std::string& event) { news(what, clip, event); };
}

bool Figure::play(const std::string& clip, bool loops, int track, float mix) {
    stale_ = true;
    // A countdown left over from playFor would otherwise reset the stretch and call its
    // `completed` in the midst of the new clip.
    timed_.stop();
    stretch_ = 1;
    return player_.play(track, clip, loops, mix, teller());
}

void Figure::playFor(const std::string& clip, float length, std::function<void()> completed, float mix) {
    play(clip, false, 0, mix);
    // Has to follow play, which sets the stretch back to 1. A clip of 1 second that shall last 0.5
    // gets a stretch of 2.
    if (const ClipData* data = asset_ ? asset_->clip(clip) : nullptr; data && length > 0)
        stretch_ = data->length / length;
    // The values are parameters because a coroutine keeps its own copies of those, while captures
    // would vanish with the lambda. It counts the clock's steps times `speed`, the same factors as
    // in stepAll, so a change of speed affects clip and countdown alike. The small tolerance
    // absorbs rounding in the sum of the steps.
    auto wait = [](Figure* self, float left, std::function<void()> done) -> Routine {
        for (; left > 1e-4f; left -= self->clock->step() * self->speed) co_await nextFrame();
        self->stretch_ = 1;
        if (done) done();
    };
    rerun(timed_, wait(this, length, std::move(completed)));
}

bool Figure::queue(const std::string& clip, bool loops, int track, float mix) {
    return player_.queue(track, clip, loops, mix, teller());
}
void Figure::playEmpty(int track, float mix) {
    stale_ = true;
    player_.playEmpty(track, mix, teller());
}
void Figure::clear(int track) {
    stale_ = true;
    player_.clear(track, teller());
}
void Figure::advance(float seconds) {
    stale_ = true;
    player_.advance(seconds, teller());
}

// --- bones ---

const std::vector<Matrix>& Figure::bones() const {
    if (!stale_ || !asset_) return bones_;
    stale_ = false;
    auto& data = asset_->data();
    // Each pose starts from rest, so a bone or slot that no clip touches any more keeps nothing of
    // the last one.
    pose_.bones.assign(data.bones.size(), {});
    pose_.slots.resize(data.slots.size());
    for (size_t i = 0; i < data.slots.size(); i++) pose_.slots[i] = {data.slots[i].picture, 1};
    player_.apply(pose_);
    bones_.resize(data.bones.size());
    // Parents must stand before their children in the list, since a bone builds on its parent's
    // finished matrix. Places and angles add to the rest, scales multiply: 2 at rest and 1.5 in
    // the clip make 3.
    for (size_t i = 0; i < data.bones.size(); i++) {
        const BoneData& rest = data.bones[i];
        const BoneKey& now = pose_.bones[i];
        Matrix own = Matrix::place({rest.x + now.x, rest.y + now.y}, rest.angle + now.angle,
                                   {rest.scaleX * now.scaleX, rest.scaleY * now.scaleY});
        const int parent = asset_->parentOf(i);
        bones_[i] = parent < 0 ? own : bones_[size_t(parent)] * own;
    }
    return bones_;
}

/// From the figure's own space to its node's: it stands on the lower edge of its box.
Matrix Figure::ground() const {
    // In the world 300 units of the figure become 3; in a box they stay 300.
    if (!node().isBox()) return Matrix::place({}, 0, {worldUnit, worldUnit});
    const Rect box = node().rect();
    return Matrix::place({box.center().x, box.y});
}

Matrix Figure::matrixOf(const std::string& bone) const {
    const int i = asset_ ? asset_->bone(bone) : -1;
    // Read from the right: bone to figure, figure to node, node to world or screen. Without the
    // bone, this is the spot the figure stands on.
    return node().matrix() * (i < 0 ? ground() : ground() * bones()[size_t(i)]);
}
Vec2 Figure::placeOf(const std::string& bone) const {
    const Matrix m = matrixOf(bone);
    return {m.tx, m.ty};
}

void Figure::onDraw(Painter& painter) {
    if (!asset_) return;
    // Must come before `pose_` is read below, as it brings the slots up to date too.
    const auto& all = bones();
    const Matrix base = ground();
    auto& slots = asset_->data().slots;
    std::string key;
    const bool fades = painter.opacity < 0.98f;  // or its limbs would show through its body
    if (fades) painter.beginGroup();
    for (size_t i = 0; i < slots.size(); i++) {
        const Pose::Slot& slot = pose_.slots[i];
        if (slot.picture.empty() || slot.opacity <= 0) continue;
        key.assign(slots[i].name).append(1, '/').append(slot.picture);
        auto picture = pictures_.find(key);
        if (picture == pictures_.end()) continue;
        const Colour tint = slot.opacity < 1 ? colour.withAlpha(colour.a * slot.opacity) : colour;
        painter.sprite(*picture->second->sprite, base * all[size_t(asset_->boneOf(i))] * picture->second->place, tint);
    }
    if (fades) painter.endGroup();
}

// --- followers ---

void BoneFollower::settings(Settings& s) { s("bone", bone); }

void BoneFollower::onLateFrame() {
    // The search starts at the parent, and only the place is passed on, not the bone's angle or
    // scale.
    if (const Figure* figure = node().parent() ? node().parent()->above<Figure>() : nullptr)
        node().setWorldPosition(figure->placeOf(bone));
}

}  // namespace engine
