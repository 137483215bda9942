#pragma once

/// Lets the core, which knows no popup, show notices, fades and the touch effect.
void answerCore();
