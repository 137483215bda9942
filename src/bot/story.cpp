// From the title through the prologue, and the scenes of the main quests.
#include "bot/rules.h"
#include "engine/widgets/input_field.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

bool hasNoName() {
    return findControl("UIOpeningPopup", "NickName/Panel/InputField")->get<engine::InputField>()->text().empty();
}

const Reflex always[] = {
    {"UISystemNoticePopup", "ConfirmButton"},
    {"UITitlePopup", "GuestButton"},
    {"UITitlePopup", "TouchPanel"},
    {"UIOpeningPopup", "NickName/Panel/InputField", hasNoName, "Vesper"},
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
