#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {

/// A component with much to build. While its scene loads it builds a little each frame, so that no frame stalls.
class BuildsInSteps {
  public:
    /// Before any of the scene's hooks have run. False when nothing was left to build.
    virtual bool buildStep() = 0;

  protected:
    ~BuildsInSteps() = default;
};

/// A scene that is loading. Its nodes are built over several frames; then it waits until it may be activated.
class SceneLoad {
  public:
    const std::string name;
    bool mayActivate = true;

    /// Up to 0.9 while its nodes are built; 1 once it is activated.
    float progress() const;
    bool done() const { return done_; }

  private:
    friend class Scenes;
    explicit SceneLoad(std::string name) : name(std::move(name)) {}
    Node* root_ = nullptr;
    size_t next_ = 0, pieces_ = 0;
    std::vector<BuildsInSteps*> builders_;  ///< those that are not done yet
    bool alone_ = false, done_ = false;
};

/// The loaded scenes. Several may be loaded at once; the active one receives new objects, and one is never unloaded.
class Scenes {
  public:
    enum class Mode { Single, Additive };

    /// Loads "OpeningScene" from scenes/OpeningScene.xml. `Mode::Single` unloads all other scenes.
    std::shared_ptr<SceneLoad> load(const std::string& name, Mode mode);
    void unload(const std::string& name);
    bool isLoaded(const std::string& name) const;
    /// Raised when a scene is activated, before its components' start hooks.
    Event<const std::string&> loaded;

    Node& active();
    const std::string& activeName() const;
    bool setActive(const std::string& name);
    /// The parent of nodes that survive every change of scenes.
    Node& kept();

    /// Among the visible objects of all scenes, from their top: "Main Canvas/MainUIManager".
    Node* find(std::string_view path) const;
    /// Of every loaded scene, hidden ones included.
    template <class T> std::vector<T*> all() const { return root().all<T>(); }

    /// Advances the running loads. Called once per frame.
    void step();

  private:
    static Node& root();
    Node* scene(const std::string& name) const;
    void activate(SceneLoad& load);
    std::vector<std::shared_ptr<SceneLoad>> loads_;
    std::vector<std::string> unloads_;
    Part<Node> active_, kept_;
};

Scenes& scenes();

}  // namespace engine
