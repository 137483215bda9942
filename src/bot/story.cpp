// From the title through the prologue, and the scenes of the main quests.
#include <unistd.h>

#include "bot/rules.h"
#include "engine/widgets/input_field.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

const std::string& typedName() {
    return findControl("UIOpeningPopup", "NickName/Panel/InputField")->get<engine::InputField>()->text();
}
bool hasNoName() { return typedName().empty(); }

/// On a shared service another player may have the name; a notice says so.
bool nameIsTaken() {
    static std::string refused;
    if (findControl("UISystemNoticePopup", "ConfirmButton")->isVisible()) refused = typedName();
    return !hasNoName() && typedName() == refused;
}

const Reflex always[] = {
    {"UISystemNoticePopup", "ConfirmButton"},
    {"UITitlePopup", "GuestButton"},
    {"UITitlePopup", "TouchPanel"},
    {"UIOpeningPopup", "NickName/Panel/InputField", hasNoName, "Vesper"},
    {"UIOpeningPopup", "Panel/InputField", nameIsTaken, std::to_string(getpid() % 100)},
    {"UIOpeningPopup", "RegisterButton", std::not_fn(hasNoName)},
    {"UIOpeningPopup", "UIArmedAndBlessYouSelectPopup/Cards/First"},
    {"UIOpeningPopup", "UIArmedAndBlessYouSelectPopup/Buttons/OkButton"},
    {"UIOpeningPopup", "SkipButton"},
    {"UIOpeningPopup", "UINarrationPopup/TouchPanel"},
    {"UIOpeningPopup", "TouchPanel"},
    {"SubPopupPanel", "UINarrationPopup/TouchPanel"},
    {"UIMainQuestProductionPopup", "StepButton"},
    {"UIMainQuestProductionPopup", "TouchButton"},
};

}  // namespace
}  // namespace bot
