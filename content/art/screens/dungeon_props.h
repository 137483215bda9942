#pragma once
#include "props.h"

/// What a dungeon's card in the hub shares with its own screen.
namespace art::prop {

/// One floor of the mage tower, 440 by 160.
Drawing storey(bool lighted);
/// Stands on zero.
Drawing towerRoof();
/// A cave that fills `w` by `h`.
Drawing cavern(double w, double h);
/// About 300 by 500.
Drawing singingStone();

}  // namespace art::prop
