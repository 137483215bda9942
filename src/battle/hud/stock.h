#pragma once
#include "engine/tree/node.h"

/// Keeps ready-made copies of its node's first child. Whoever needs one shows it; hiding it gives it back. None is made
/// while a fight is on: when all are in use, there is none.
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
    /// The newest one stands in front.
    template <class T> static T* use(engine::Node& one) {
        one.toFront();
        one.show();
        return one.get<T>();
    }
    int count_ = 8;
};
