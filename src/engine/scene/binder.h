#pragma once
#include "engine/tree/node.h"

namespace engine {

/// Binds a component's members to nodes and components by path below its node. A missing path is reported with the
/// scene file's line.
class Binder {
  public:
    explicit Binder(Node& from) : from_(from) {}

    /// A node, or a component of the node at that path.
    template <class T> void operator()(std::string_view path, Part<T>& piece) {
        if (piece) return;  // already set by the scene file
        Node* node = from_.find(path);
        piece = pick<T>(node);
        if (!piece) missing(path, node != nullptr);
    }
    /// Binds every child of that node, in child order; children without the component are skipped.
    template <class T> void each(std::string_view path, std::vector<Part<T>>& pieces) {
        pieces.clear();
        Node* node = from_.find(path);
        if (!node) missing(path, false);
        else
            for (Node* child : node->children())
                if (T* found = pick<T>(child)) pieces.push_back(found);
    }
    /// Binds an optional piece; a missing path is no error.
    template <class T> void maybe(std::string_view path, Part<T>& piece) {
        if (!piece) piece = pick<T>(from_.find(path));
    }

  private:
    template <class T> static T* pick(Node* node) {
        if constexpr (std::is_same_v<T, Node>) return node;
        else return node ? node->get<T>() : nullptr;
    }
    void missing(std::string_view path, bool nodeIsThere);
    Node& from_;
};

}  // namespace engine
