#pragma once

namespace engine {

class Markup;
class Node;

/// Gives a node the position, size and look from its element's attributes.
///
/// A box is anchored to the sides that it names: `left="20" width="100"` keeps its distance from the left, `left="20"
/// right="20"` stretches, and with neither it is centred (`x="-40"` moves it from there). The same holds for `top`,
/// `bottom`, `height` and `y`. Without any size it takes its content's, and without that it fills its parent.
///
/// `needs="$icon"` hides a piece of a template for which nothing is given.
void place(Node& node, const Markup& markup);

}  // namespace engine
