#pragma once
#include "engine/scene/scenes.h"

/// A component that exists once. It is found or made when somebody first asks, and survives every change of scenes; a
/// later copy removes itself.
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
    /// False when another one was there before: this one is gone.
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
