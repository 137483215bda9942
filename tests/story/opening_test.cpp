/*
 * Plays the opening as a new player, from the nickname to the battle scene. The helpers look
 * controls up by path at every use, because the scene's popups come and go and the whole scene is
 * replaced at the end. The tests register a name, then either play through with goOn or skip to
 * the choice of the sword.
 */
#include "story/opening/ui_opening_popup.h"

#include "core/running_game.h"
#include "engine/input/input.h"
#include "save/user_manager.h"

using namespace engine;

namespace {

/// A new player in front of the closed curtain.
struct Opening : RunningGame {
    Opening() {
        start(eUserDataType::eNone);
        scenes().load("OpeningScene", Scenes::Mode::Single);
        run(0.5f);
    }
    template <class T> T* at(const std::string& path) {
        Node* node = scenes().find("Main Canvas/UIOpeningPopup/" + path);
        return node ? node->get<T>() : nullptr;
    }
    // A missing control is passed over, which lets goOn press its whole list without knowing which
    // popup is open.
    void press(const std::string& path) {
        if (auto* button = at<Button>(path)) button->press();
    }
    bool isOver() { return scenes().isLoaded("InGameScene_Copy"); }
    /// Goes on with everything that can be touched, for so long at most.
    void goOn(float most) {
        // Stops as soon as the battle scene is loaded.
        for (float t = 0; t < most && !isOver(); t += 0.25f) {
            press("UINarrationPopup/TouchPanel");
            press("TouchPanel");
            press("UIArmedAndBlessYouSelectPopup/Cards/First");
            press("UIArmedAndBlessYouSelectPopup/Buttons/OkButton");
            run(0.25f);
        }
    }
};

TEST_F(Opening, ANicknameKeepsLettersAndDigitsOfAnyScript) {
    auto& field = *at<InputField>("NickName/Panel/InputField");
    auto& registers = *at<Button>("NickName/Panel/RegisterButton");
    // Spaces and punctuation go, twelve letters are cut to ten, and the long vowel mark ー stays
    // while the dot ・ goes. A name with nothing left cannot be registered.
    const std::pair<const char*, const char*> names[] = {{"ab c!d", "abcd"},
                                                         {"abcdefghijkl", "abcdefghij"},
                                                         {"가 나ㅋ1", "가나ㅋ1"},
                                                         {"ヴェス・パー", "ヴェスパー"},
                                                         {"?! ", ""}};
    for (auto& [typed, kept] : names) {
        // Empties the field, so that the previous name does not count towards the limit.
        field.setText("");
        field.setText(typed);
        EXPECT_EQ(field.text(), kept);
        EXPECT_EQ(registers.usable, *kept != 0) << typed;
    }
}

TEST_F(Opening, PlayingThePrologueReachesTheRoadWithNameSwordAndFirstGold) {
    UserManager& saved = *game().UserManager();
    at<InputField>("NickName/Panel/InputField")->setText("Ann");
    press("NickName/Panel/RegisterButton");
    EXPECT_EQ(saved.m_UserInfoData.nickname, "Ann");
    const double gold = saved.m_UserGoodsData.Gold;
    input().back();  // a line that closes without an end would be the end of it all
    goOn(60);
    ASSERT_TRUE(isOver());
    EXPECT_TRUE(saved.m_UserInfoData.shownOpening);
    EXPECT_EQ(saved.m_UserGoodsData.Gold, gold + 1000);
    EXPECT_EQ(saved.m_UserCaravanData.m_EquippedCarvanItem.id, 370000);
}

TEST_F(Opening, SkippingLeadsToTheChoiceOfTheSword) {
    at<InputField>("NickName/Panel/InputField")->setText("Ann");
    press("NickName/Panel/RegisterButton");
    // Steps of a quarter second, 15 seconds at most, until the skip button exists.
    for (int i = 0; i < 60 && !at<Button>("SkipButton"); i++) goOn(0.25f);
    press("SkipButton");
    run(0.2f);
    ASSERT_TRUE(at<Button>("UIArmedAndBlessYouSelectPopup/Cards/Second"));
    // The back key must not close the choice: a sword still has to be picked below.
    input().back();
    run(0.1f);
    press("UIArmedAndBlessYouSelectPopup/Cards/Second");
    press("UIArmedAndBlessYouSelectPopup/Buttons/OkButton");
    EXPECT_EQ(game().UserManager()->m_UserCharacterData.battleStyleType, EBATTLE_STYLE_TYPE::BST_DOUBLE_HANDED_SWORD);
}

}  // namespace
