#pragma once
#include <string>

#include "engine/tree/node.h"

/// Goes where a button, a quest's shortcut or a cut-scene leads: "UIStorePopup", "UICharacterTotalPopup 0 2" (its page
/// and the tab on it), "town" or "road". False when there is no such place.
bool goTo(const std::string& place);

/// A control of a screen by its name: findControl("UINoticePopup", "ConfirmButton"). A path tells apart what has one
/// name. The screen is a popup's class or the name of a node of the scene, such as "MainUIManager".
engine::Node* findControl(const std::string& screen, const std::string& control);
/// The same as a touch on it; false when it cannot be touched now.
bool pressControl(const std::string& screen, const std::string& control);
