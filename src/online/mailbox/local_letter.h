#pragma once

/// Puts what the bag cannot take into the player's own mailbox, until midnight. False when that is full too.
bool mailToSelf(int itemId, double amount);
