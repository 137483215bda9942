#pragma once
// What whoever runs the service can do. It works on the file, also while a game or a server has it open; no game can
// ask for any of it.
#include "service/context.h"
#include "service/first_setup.h"

namespace service {

/// All of the act is stored, or it throws a `Refusal` that says what is wrong.
void operate(Context& context, const Act& act);
/// Every verb with its options.
std::string operatorHelp();

/// Once for each file.
void takeFirstSetup(Context& context);
/// The one that ships with the game.
std::string shippedFirstSetup();

}  // namespace service
