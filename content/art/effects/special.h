#pragma once
#include "effect.h"

// The great attacks of the companions. Each has three forms, and a clip for each that plays once where it is put.
namespace art {

/// "meteo", "meteo2", "meteo3"
inline std::string formName(const std::string& first, int form) {
    return form == 1 ? first : first + std::to_string(form);
}

void drawPhoenix(Album& album);
void drawMallet(Album& album);
void drawBullseye(Album& album);
void drawMarch(Album& album);

}  // namespace art
