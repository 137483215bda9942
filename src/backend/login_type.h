#pragma once
#include <cstdint>

/// How the player logged in.
enum class eLoginType : int32_t { eLoginType_Guest = 0, eLoginType_CustomSignUp = 1, eLoginType_Federation = 2 };
