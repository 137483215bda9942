#pragma once
#include "engine/scene/markup.h"
#include "engine/tree/node.h"

namespace engine {

/// The description that a node was made from; copies are made from it again.
struct Blueprint {
    Markup markup;
};

/// Makes the nodes that a markup describes below a parent. Hooks run only once everything stands and every component
/// has its pieces.
Node& build(const Markup& markup, Node& parent);
/// The same for a file's root element: "ui/UINoticePopup".
Node* buildFile(const std::string& scene, Node& parent);
/// A fresh copy of a node from a scene file, as the file has it, at the end of the parent's children.
Node* copyOf(const Node& original, Node& parent);

}  // namespace engine
