/*
 * Builds scenes piece by piece as children of the tree's root. `load` and `unload` just queue;
 * `step` works through the queues, unloads first, and keeps a new scene hidden until its pieces
 * and builders are finished and `mayActivate` holds. `activate` then clears other scenes if asked,
 * shows the new one and raises `loaded`. Lookups by name skip hidden scenes, so one that is
 * loading does not count as loaded.
 */
#include "engine/scene/scenes.h"

#include "engine/base/log.h"
#include "engine/scene/build.h"
#include "engine/tree/tree.h"

namespace engine {

// With 3 of 6 pieces built this gives 0.45; the builders' steps are not counted.
float SceneLoad::progress() const { return done_ ? 1 : pieces_ ? 0.9f * float(next_) / float(pieces_) : 0; }

Node& Scenes::root() { return tree(); }

Node* Scenes::scene(const std::string& name) const {
    for (Node* node : root().children())
        if (node->name == name && node->alive() && node->isShown()) return node;
    return nullptr;
}

Node& Scenes::kept() {
    if (!kept_) kept_ = &root().addChild("kept");
    return *kept_;
}

Node& Scenes::active() { return active_ ? *active_ : kept(); }
const std::string& Scenes::activeName() const {
    static const std::string none;
    return active_ ? active_->name : none;
}

bool Scenes::setActive(const std::string& name) {
    Node* found = scene(name);
    if (found) active_ = found;
    return found != nullptr;
}

bool Scenes::isLoaded(const std::string& name) const { return scene(name) != nullptr; }

std::shared_ptr<SceneLoad> Scenes::load(const std::string& name, Mode mode) {
    std::shared_ptr<SceneLoad> load(new SceneLoad(name));
    load->alone_ = mode == Mode::Single;
    loads_.push_back(load);
    return load;
}

void Scenes::unload(const std::string& name) { unloads_.push_back(name); }

void Scenes::activate(SceneLoad& load) {
    // Walks a copy, because `destroy` takes the node out of the root's children. Hidden scenes are
    // spared: other loads hold plain pointers to their roots while they build.
    if (load.alone_)
        for (Node* other : std::vector<Node*>(root().children()))
            if (other != load.root_ && other != kept_.get() && other->isShown()) other->destroy();
    // Active before its objects wake, so that what they take from the pool joins it.
    if (load.alone_ || !active_) active_ = load.root_;
    load.root_->show();
    load.done_ = true;
    loaded(load.name);
}

void Scenes::step() {
    // The queue is emptied first, so a name added by a hook during this loop waits for the next
    // step.
    for (const std::string& name : std::exchange(unloads_, {}))
        if (Node* old = scene(name)) old->destroy();

    // By index and with a copy of the pointer, since hooks run by `activate` may call `load` and
    // grow the list.
    for (size_t i = 0; i < loads_.size(); i++) {
        auto load = loads_[i];
        const Document* file = Document::load("scenes/" + load->name + ".xml");
        if (!load->root_) {
            load->root_ = &root().addChild(load->name);
            // Nodes added below a hidden root are not visible, so their hooks wait for `activate`.
            load->root_->hide();
        }
        const auto pieces =
            file ? Markup(*file, file->root()).children(Markup::Whose::Template) : std::vector<Markup>{};
        load->pieces_ = pieces.size();
        // A fixed amount a frame and not a time, so that a game with the same seed is the same.
        constexpr int stepsAFrame = 3;
        // A turn builds one piece or, once none are left, advances the last builder. Five pieces
        // without builders take two frames: three, then two and an idle turn.
        auto& builders = load->builders_;
        for (int n = 0; n < stepsAFrame; n++)
            if (load->next_ < pieces.size())
                std::ranges::copy(build(pieces[load->next_++], *load->root_).all<BuildsInSteps>(),
                                  std::back_inserter(builders));
            else if (!builders.empty() && !builders.back()->buildStep()) builders.pop_back();
        if (load->next_ == pieces.size() && builders.empty() && load->mayActivate) activate(*load);
    }
    std::erase_if(loads_, [](auto& load) { return load->done(); });
}

Node* Scenes::find(std::string_view path) const {
    for (Node* scene : root().children())
        if (scene->isVisible())
            if (Node* found = scene->find(path); found && found->isVisible()) return found;
    return nullptr;
}

Scenes& scenes() {
    static Scenes one;
    return one;
}

}  // namespace engine
