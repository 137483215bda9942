#pragma once
// The operator's commands. They work directly on the database file, also while a game or a server has it open; a game
// cannot request them.
#include "service/context.h"
#include "service/first_setup.h"

namespace service {

/// Runs the command in one transaction, or throws a `Refusal` that says what is wrong.
void operate(Context& context, const Act& act);
/// Every verb with its options.
std::string operatorHelp();

/// Applies the first set-up, once per database.
void takeFirstSetup(Context& context);
/// The first set-up that ships with the game.
std::string shippedFirstSetup();

}  // namespace service
