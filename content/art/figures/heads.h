#pragma once
#include "body.h"

namespace art {

// The six who can be chosen, for portraits as well.
Head heroHead();
Head fairyHead();
Head wizardHead();
Head warriorHead();
Head shooterHead();
Head summonerHead();

/// The head's layers as parts, from back to front; `collar` lies over the back hair.
void addHead(Puppet& puppet, const Head& head, const std::vector<Part>& collar = {});

}  // namespace art
