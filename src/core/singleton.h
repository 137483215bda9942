#pragma once
#include "engine/scene/scenes.h"

/// A component that exists once. It is found or created on first use and survives scene changes; a later copy destroys
/// itself.
template <class T> class Singleton : public engine::Component {
  public:
    static T* Instance() {
        if (!instance()) {
            for (T* found : engine::scenes().template all<T>())
                if (found->node().isVisible() && !instance()) instance() = found;
            if (!instance()) engine::scenes().kept().addChild(T::typeName).template add<T>();
        }
        return instance();
    }
    static bool IsNull() { return !instance(); }

    void onCreated() override { keepOnlyMe(); }

  protected:
    /// False if an instance exists already; this one is then destroyed.
    bool keepOnlyMe() {
        if (instance() && instance().get() != this) {
            node().destroy();
            return false;
        }
        instance() = static_cast<T*>(this);
        if (node().parent() != &engine::scenes().kept()) node().moveTo(engine::scenes().kept());
        return true;
    }

  private:
    static engine::Part<T>& instance() {
        static engine::Part<T> one;
        return one;
    }
};
