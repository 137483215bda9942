#pragma once
#include "engine/scene/markup.h"
#include "engine/tree/node.h"

namespace engine {

/// The markup that a node was built from; copies are built from it again.
struct Blueprint {
    Markup markup;
};

/// Builds the nodes of a markup below a parent. Hooks run only after all nodes exist and all components are bound.
Node& build(const Markup& markup, Node& parent);
/// The same for a file's root element: "ui/UINoticePopup".
Node* buildFile(const std::string& scene, Node& parent);
/// A fresh copy of a node from a scene file, as the file has it, at the end of the parent's children.
Node* copyOf(const Node& original, Node& parent);

}  // namespace engine
