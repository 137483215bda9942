#include "engine/tree/tree.h"

namespace engine {

struct Tree {
    static Node& top() {
        static Node* node = [] {
            auto* n = new Node("");  // never freed: components may still ask for it while the program ends
            n->visible_ = true;
            return n;
        }();
        return *node;
    }
};

Node& tree() { return Tree::top(); }

}  // namespace engine
