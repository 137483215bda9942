/*
 * Checks the small moving parts of the interface and the scene: pulses, slides, fades, scrolling,
 * countdowns, movers and followers. Each test builds a little tree from markup on the main canvas,
 * starts the motion or lets it start by itself, and advances game time with run. Positions, scales
 * and colours are then compared with values worked out from the lengths and speeds in the markup.
 * Where a motion is sampled on its way the tolerances are wider, because time advances in steps.
 */
#include "core/wall_clock.h"
#include "engine/scene/build.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/small_motions.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"
#include "ui/widgets/ui_icon_card.h"
#include "ui/widgets/ui_rect_border_particle_ctrl.h"
#include "ui/widgets/ui_scale_ctrl.h"
#include "ui/widgets/ui_scroll_rect_content_move_ctrl.h"

using namespace engine;

struct Motions : BattleScreen {
    Node& make(const std::string& inside) {
        // Static, so the number goes on counting from test to test and gives each document a name
        // of its own, even for equal markup.
        static int number = 0;
        const Document* file = Document::fromText("motion" + std::to_string(number++), inside);
        return build(Markup(*file, file->root()), *scenes().find("Main Canvas"));
    }
};

TEST_F(Motions, APulseGrowsOnceAndEndsWhereItBegan) {
    Node& piece = make(
        R"(<node width="10" height="10" scale="2"><UIScaleCtrl2 length="0.5" curve="0:1 0.5:1.5 1:1" axis="eScaleY"/></node>)");
    auto& pulse = *piece.get<UIScaleCtrl>();
    int complete = 0;
    pulse.OnComplateScale.add(&pulse, [&] { complete++; });
    pulse.StartLoopScale(false);
    // Half of the length of 0.5 is the middle of the curve, where the factor is 1.5. It multiplies
    // the scale the node began with, so y goes from 2 to 3, while x is left alone by the axis.
    run(0.25f);
    EXPECT_EQ(piece.scale().x, 2);
    EXPECT_NEAR(piece.scale().y, 3, 0.05f);
    // Time enough for two more pulses: a scale back at 2 and a count of 1 show that
    // StartLoopScale(false) does not repeat.
    run(1);
    EXPECT_EQ(piece.scale(), (Vec2{2, 2}));
    EXPECT_EQ(complete, 1);
}

TEST_F(Motions, ACounterHiddenInItsPulseComesBackAtRest) {
    Node& counter = make(R"(<counter icon="icon/ruby"><UIGoods_Ruby/></counter>)");
    Node& value = *counter.find("Value");
    const Node& change = *counter.find("UIChangeStatAnim/Content");
    game().UserManager()->m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_RUBY, 5);
    run(0.1f);
    EXPECT_GT(value.scale().x, 1.05f);
    EXPECT_EQ(change.first<Text>()->text(), "+5");
    // Hidden 0.1 seconds into the pulse, while the value is still enlarged. The second gain comes
    // while nothing is visible, and showing the counter must neither resume the old pulse nor
    // announce that gain.
    counter.hide();
    game().UserManager()->m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_RUBY, 5);
    counter.show();
    run(0.1f);
    EXPECT_EQ(value.scale().x, 1);
    EXPECT_FALSE(change.isVisible()) << "what came meanwhile is no news";
}

TEST_F(Motions, ASlideIsNotDisturbedByAnother) {
    Node& panel = make(R"(<node width="100" height="50"><UIAnchoredPositionCtrl/></node>)");
    auto& slide = *panel.get<UIAnchoredPositionCtrl>();
    std::string heard;
    slide.DoAnchoredPosLeft(0.2f, [&] { heard += "a"; });
    // Asked for while the slide to the left still runs, this one is dropped together with its
    // callback, so "b" is never heard and y stays 0. Once the first slide is over, the next
    // request is accepted again.
    slide.DoAnchoredPosUp(0.2f, [&] { heard += "b"; });
    run(0.4f);
    EXPECT_EQ(panel.position(), (Vec2{-100, 0}));
    slide.DoAnchoredPosRight(0.2f, [&] { heard += "c"; });
    run(0.4f);
    EXPECT_EQ(panel.position(), slide.DefaultAnchoredPosition());
    EXPECT_EQ(heard, "ac");
}

TEST_F(Motions, TwoPanelsChangePlaces) {
    Node& both = make(R"(<node><UISwitchPanelCtrl/><node name="Panels"><node name="Back" x="100" width="9" height="9"/>
                         <node name="Front" x="-100" width="9" height="9"/></node></node>)");
    auto& ctrl = *both.get<UISwitchPanelCtrl>();
    EXPECT_EQ(ctrl.FrontPanelName(), "Front");
    ctrl.SwitchPanel();
    // The name changes as soon as the switch is asked for, but the order of the children only
    // later: after one second Front is still the last child, after three Back is last and stands
    // at -100, where Front was.
    EXPECT_EQ(ctrl.FrontPanelName(), "Back");
    run(1);
    EXPECT_EQ(both.find("Panels")->children().back()->name, "Front") << "not before they meet";
    run(2);
    EXPECT_EQ(both.find("Panels")->children().back()->name, "Back");
    EXPECT_EQ(both.find("Panels/Back")->position().x, -100);
}

TEST_F(Motions, LightsRunAlongABorderAtOneSpeed) {
    Node& card = make(R"(<node><UIRectBorderParticleCtrl length="2"/>
        <node name="Positions"><node x="0" y="0" width="1" height="1"/><node x="200" y="0" width="1" height="1"/><node x="200" y="-100" width="1" height="1"/></node>
        <node name="Particles"><node width="1" height="1"/><node width="1" height="1"/><node width="1" height="1"/><node name="Spare" width="1" height="1"/></node></node>)");
    // There are four particles for three marks; the one without a mark to start from is hidden.
    EXPECT_FALSE(card.find("Particles/Spare")->isShown());
    run(1);
    // The longest way is the slant back to the first mark: 223.6 units in 2 seconds.
    EXPECT_NEAR(card.find("Particles")->children()[0]->position().x, 111.8f, 3);
    // The shared speed is 111.8 a second. This light starts at the second mark, goes 100 down to
    // the third and has 11.8 left for the slant, which rises 100 in 223.6. That lifts it by about
    // 5.3, to nearly -94.7.
    EXPECT_NEAR(card.find("Particles")->children()[1]->position().y, -94.5f, 1.5f) << "around the corner";
}

TEST_F(Motions, AHintFadesAndAnArrowPointsForthAndBack) {
    Text& hint = *make("<text><UITextAlphaCtrl/></text>").get<Text>();
    Node& arrow = make(R"(<node width="9" height="9" turn="90"><UIPointtoArrow distance="10" length="1"/></node>)");
    // One second is the turning point of both motions: the hint is at its faintest and the arrow
    // at its full distance of 10. After the second one both are back where they began.
    run(1);
    EXPECT_NEAR(hint.colour.a, 0.2f, 0.03f);
    EXPECT_NEAR(arrow.position().x, 10, 0.5f) << "turned left, its down is to the right";
    run(1);
    EXPECT_NEAR(hint.colour.a, 1, 0.05f);
    EXPECT_NEAR(arrow.position().length(), 0, 0.5f);
}

TEST_F(Motions, AListScrollsJustFarEnoughForAnEntry) {
    Node& view =
        make(R"(<scroll width="100" height="250"><column name="Content" left="0" right="0" top="0" spacing="10">
        <UIScrollRectContentMoveCtrl/><node width="100" height="100"/><node width="100" height="100"/>
        <node width="100" height="100"/><node width="100" height="100"/></column></scroll>)");
    run(steadyStep);
    // Entries count from 0 and take 110 each with their spacing, in a view of 250. Entry 2 ends at
    // 330, which gives 80. Entry 1 would give -30 and is held at 0; entry 3 would give 190 and is
    // held at 180, as the content is 430 long. There is no entry 4 or -1, so these leave the
    // offset as it was. The order of the pairs matters, since each starts from the offset before
    // it.
    for (auto [entry, offset] : {std::pair{2, 80.f}, {4, 80.f}, {1, 0.f}, {3, 180.f}, {-1, 180.f}}) {
        view.first<UIScrollRectContentMoveCtrl>()->MoveContent(entry);
        EXPECT_NEAR(view.get<Scroll>()->offset().y, offset, 0.01f) << entry;
    }
    Node& strip =
        make(R"(<scroll width="100" height="50" across="true"><node name="Content" left="0" width="900" height="50">
        <UIScrollRectContentMoveCtrl horizontal="true" stops="0 300 650"/></node></scroll>)");
    run(steadyStep);
    // With stops given, the number picks a stop instead of a child: index 2 is 650, within the 800
    // that a content of 900 can move in a view of 100.
    strip.first<UIScrollRectContentMoveCtrl>()->MoveContent(2);
    EXPECT_NEAR(strip.get<Scroll>()->offset().x, 650, 0.01f);
}

TEST_F(Motions, AnIconCardsTextsScaleWithItsWidth) {
    Node& card = make(R"(<reward-card width="64" height="64"/>)");
    for (const char* path : {"Top/TopText", "Center/CenterText", "Bottom/BottomText"})
        EXPECT_EQ(card.find("UIIconCard")->find(path)->get<Text>()->size(), 16) << "half of the top text's 32";
}

TEST_F(Motions, AReusedRewardCardShowsOnlyItsNewReward) {
    Node& card = make(R"(<reward-card/>)");
    const ItemDataBase item;
    // The order leads from an item to points and back, so each kind has to clear away what the
    // other one showed.
    for (bool points : {false, true, false}) {
        points ? card.get<UIRewardCard>()->SetRewardSkillPoint(3, true)
               : card.get<UIRewardCard>()->SetRewardItem(&item, false);
        EXPECT_EQ(card.find("UIIconCard/UIItemCard")->isShown(), !points);
        EXPECT_EQ(card.find("UIIconCard/Bottom/BottomText")->isShown(), points);
    }
}

TEST_F(Motions, ACountdownCallsBackWhenItIsOver) {
    int64_t now = 1000;
    // From here on time moves only when the test changes now, which the clock reads by reference.
    wallClock = [&] { return now; };
    auto& timer = *make("<text><Countdown/></text>").get<Countdown>();
    int over = 0;
    // 61 seconds remain, shown as "01:01" at once, without a step in between.
    timer.until(1000 + 61, 2, [&] { over++; });
    EXPECT_EQ(timer.node().get<Text>()->text(), "01:01");
    // This jumps 39 seconds beyond the end. The text must stop at "00:00" instead of going below
    // it, and the callback must run once.
    now += 100;
    run(0.1f);
    EXPECT_EQ(timer.node().get<Text>()->text(), "00:00");
    EXPECT_EQ(over, 1);
}

TEST_F(Motions, AMoverTurnsAtItsWaypointsAndAFlipBookGoesRound) {
    Node& mover = make(R"(<thing><UIParticleMoveCtrl speed="10"/><thing name="Target"/>
        <thing name="Positions"><thing at="10 0"/><thing at="10 10"/></thing></thing>)");
    Node& book = make(R"(<thing><UnitRunnerEffect/><thing/><thing/><thing/><thing/></thing>)");
    // At speed 10 the target covers 14 units in 1.4 seconds: 10 to the first mark and 4 up towards
    // the second, so it is near (10, 4).
    run(1.4f);
    EXPECT_NEAR(mover.find("Target")->position().x, 10, 0.5f);
    EXPECT_NEAR(mover.find("Target")->position().y, 4, 1);
    // Exactly one page may be shown, the one with index 1, and the other three must be hidden.
    for (Node* page : book.children()) EXPECT_EQ(page->isShown(), page->siblingIndex() == 1);
}

TEST_F(Motions, AFollowerSettlesBesideItsTarget) {
    Node& scene =
        make(R"(<thing><thing name="Hero" at="5 1"/><thing name="Eye"><FollowCamera target="Hero"/></thing></thing>)");
    run(1);
    // The follower keeps 3 to the right of its target and 3 above it. With Hero at (5, 1) it comes
    // to rest at (8, 4).
    EXPECT_NEAR((scene.find("Eye")->worldPosition() - scene.find("Hero")->worldPosition() - Vec2{3, 3}).length(), 0,
                0.01f);
}
