/*
 * Brings a game into the battle scene and gives UI tests short ways to its popups, buttons and
 * texts. RunningBattle does all the loading in its constructor. BattleScreen binds its references
 * afterwards, because a base is constructed before the members of the derived class, and the panel
 * must exist by then. Tests begin with the startup popups closed, so open() starts from an empty
 * list.
 */
#pragma once
#include "core/running_game.h"
#include "engine/input/input.h"
#include "engine/widgets/text.h"
#include "quests/main_quest_result_panel.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/system_popup_panel.h"
#include "ui/stack/ui_manager.h"

struct RunningBattle : RunningGame {
    RunningBattle() {
        fakePopups.reset();
        start(eUserDataType::eNone);
        engine::scenes().load("InGameScene_Copy", engine::Scenes::Mode::Single);
        // Waits for at most 50 steps of 0.1, five seconds of game time, and goes on as soon as the
        // panel is there.
        for (int tries = 0; tries < 50 && !game().SubPopupPanel(); tries++) run(0.1f);
        run(0.1f);
        game().UIManager()->CloseAllPopup();       // the gift of the day
        MainQuestResultPanel::one().ClosePanel();  // the first quest is done at once
    }
};

/// A game that stands in the battle scene, with the popups as the core finds them.
struct BattleScreen : RunningBattle {
    UIManager& stack = *game().UIManager();
    SubPopupPanel& panel = *game().SubPopupPanel();

    // Compares className(), not the node's name. A type that is not in the scene throws, so the
    // test fails with that name in its message.
    UIPopupBase& popup(const std::string& type) {
        for (auto* one : engine::scenes().all<UIPopupBase>())
            if (one->className() == type) return *one;
        throw std::runtime_error("there is no " + type);
    }
    std::vector<std::string> open() {
        std::vector<std::string> names;
        for (auto& one : stack.m_UICallBackFuncList) names.push_back(one.Name);
        return names;
    }
    void pressBack() {
        engine::input().back();
        run(engine::steadyStep);
    }
    // The path must lead to a node with a Button; the result of find is used without a check.
    engine::Button& button(engine::Component& of, const std::string& path) {
        return *of.node().find(path)->get<engine::Button>();
    }
    std::string words(engine::Component& of, const std::string& path) {
        return of.node().find(path)->first<engine::Text>()->text();
    }
};
using Names = std::vector<std::string>;
