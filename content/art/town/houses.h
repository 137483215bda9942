#pragma once
#include "carpentry.h"

// The ten houses of the street. Each stands on zero and is at most 560 wide and 620 high.
namespace art::town {

Drawing guildHall();
Drawing library();
Drawing labyrinth();
Drawing caravanStop();
Drawing arena();

Drawing forge();
Drawing alchemistsTower();
Drawing luckyStore();
Drawing backStreet();
Drawing potionWorkshop();

}  // namespace art::town
