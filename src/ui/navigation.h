#pragma once
#include <string>

#include "engine/tree/node.h"

/// Opens the place that a button, a quest's shortcut or a cut-scene names: "UIStorePopup", "UICharacterTotalPopup 0 2"
/// (with page and tab), "town" or "road". False when there is no such place.
bool goTo(const std::string& place);

/// Finds a control by name: findControl("UINoticePopup", "ConfirmButton"). Give a path where several have the same
/// name. The screen is a popup's class or the name of a node of the scene, such as "MainUIManager".
engine::Node* findControl(const std::string& screen, const std::string& control);
/// The same as a touch on it; false when it cannot be touched now.
bool pressControl(const std::string& screen, const std::string& control);
