/*
 * Lets the player choose one of several prices, shows the odds for each rating and makes a stone
 * at that price. A toggle calls Setup, which remembers the choice, writes the odds and updates the
 * button's look; the button calls make, which uses the remembered choice. After a success the
 * stone is displayed and the owner is told through its callback.
 */
#include "upgrades/forge/stone_making_panel.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "upgrades/forge/forge_work.h"

using namespace engine;

COMPONENT(StoneMakingPanel);

void StoneMakingPanel::parts(Binder& b) {
    b("Choices", choices_);
    b("Odds", odds_);
    b("MakeButton", makeButton_);
}

void StoneMakingPanel::onCreated() {
    makeButton_->clicked.add(this, [this] { make(); });
    const auto toggles = choices_->toggles();
    for (size_t i = 0; i < toggles.size(); i++) {
        for (const char* look : {"On", "Off"})
            toggles[i]->node().find(look)->first<Text>()->setText(std::to_string(forge::stoneMakings[i].cost));
        // A change of choice also switches the old toggle off; only the one that goes on may set
        // the choice.
        toggles[i]->changed.add(this, [this, i](bool on) { on ? Setup(int(i)) : void(); });
    }
}

void StoneMakingPanel::Setup(int choice) {
    choice_ = choice;
    choices_->toggles()[size_t(choice)]->setSilently(true);
    // The percentages carry no rating of their own: their position is the rating's enum value, so
    // the table must keep the enum's order from 0.
    int rating = 0;
    fill(*odds_, forge::stoneMakings[size_t(choice)].percents, [&](Node& place, float percent) {
        Text& words = *place.first<Text>();
        const auto kind = ERATING_TYPE(rating++);
        words.colour = game().ResourcesManager()->GetRatingColor(kind);
        words.setText(DataManager::GetRatingTypeName(kind) + ":" + exactPercent(percent));
    });
    const int points = game().UserManager()->m_UserItemData.item_decomposition_point;
    showState(makeButton_->node(), possibleIf(points >= forge::stoneMakings[size_t(choice)].cost));
}

void StoneMakingPanel::make() {
    const ItemDataBase* stone = forge::makeStone(forge::stoneMakings[size_t(choice_)]);
    // A null stone means that nothing was made, so neither the result nor the callback follows.
    if (!stone) return refuse("아이템 분해 포인트가 부족합니다.");
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->Setup("", {stone});
    if (made) made();
}
