#pragma once
#include "engine/tree/node.h"

/// A fixed-size pool of copies of its node's first child: showing one takes it, hiding returns it. It never grows, so
/// `take` can return none.
class Stock : public engine::Component {
  public:
    template <class T> T* take() const {
        for (engine::Node* one : node().children())
            if (!one->isShown()) return use<T>(*one);
        return nullptr;
    }
    void releaseAll();

    void onCreated() override;
    void settings(engine::Settings& s) override;

  private:
    /// Shows a copy, in front of the others.
    template <class T> static T* use(engine::Node& one) {
        one.toFront();
        one.show();
        return one.get<T>();
    }
    int count_ = 8;
};
