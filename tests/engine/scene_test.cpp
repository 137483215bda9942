/*
 * Builds nodes from markup strings and switches between small scenes, then checks what comes out.
 * make() turns a string into a live tree under the stage, while scene documents are stored under a
 * path and loaded by their bare name. Loading and switching take effect as frames pass, so
 * frames() stands between a request and what is expected of it. The fixture clears the complaints
 * and takes the log sink out before a test, and puts the sink back after it.
 */
#include "engine/base/log.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/scenes.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "stage.h"

using namespace engine;

namespace {

struct Lamp : Component {
    float power = 1;
    Part<Text> label;
    Part<Node> bulb;
    bool bulbWasThere = false;
    void parts(Binder& b) override {
        b("Words/Label", label);
        b("Bulb", bulb);
    }
    void settings(Settings& s) override { s("power", power); }
    // Notes the answer inside the hook, since a look at bulb after make() could not tell whether
    // it was bound before or after the hook ran.
    void onCreated() override { bulbWasThere = bulb != nullptr; }
};
COMPONENT(Lamp);

struct SceneTest : StageTest {
    void SetUp() override {
        forgetComplaints();
        // exchange stores an empty sink and hands back the old one in a single step. Complaints
        // are still collected without a sink, and the tests read them from there.
        before = std::exchange(logSink, nullptr);
    }
    void TearDown() override {
        logSink = before;
        StageTest::TearDown();
    }
    std::function<void(std::string_view)> before;
};

}  // namespace

TEST_F(SceneTest, AComponentIsBoundAndConfiguredBeforeItsHooksRun) {
    Node& node = make(R"(<node width="100" height="50"><Lamp power="2.5"/>
        <node name="Words"><text name="Label">빛</text></node><node name="Bulb"/></node>)");
    Lamp& lamp = *node.get<Lamp>();
    EXPECT_EQ(lamp.power, 2.5f);
    EXPECT_TRUE(lamp.bulbWasThere);
    EXPECT_EQ(lamp.label->text(), "빛");
    EXPECT_EQ(complaints(), std::vector<std::string>{});

    lamp.label->setText("changed");
    Node* copy = copyOf(node, stage);
    EXPECT_EQ(copy->get<Lamp>()->label->text(), "빛") << "a copy is as the file has it";
    // The copy has to bind to its own Bulb. The same pointer here would mean that the copied Lamp
    // still works on the original's child.
    EXPECT_NE(copy->get<Lamp>()->bulb.get(), lamp.bulb.get());
}

TEST_F(SceneTest, MistakesAreReportedWithFileAndLine) {
    make("<node>\n<Lamp power='bright'/>\n<text siz='3'>a</text>\n<nonsense/>\n<Missing/></node>");
    std::string all;
    for (auto& line : complaints()) all += line + '\n';
    for (const char* expected :
         {":2: <Lamp> power expects a number, not 'bright'", ":3: <text> does not know 'siz'; it knows",
          ":4: <nonsense> is no widget and no template", ":5: <Missing> no component is called 'Missing'",
          ":1: node expects something at 'Bulb'"})
        EXPECT_NE(all.find(expected), all.npos) << expected << "\nin\n" << all;
    EXPECT_EQ(Document::fromText("broken", "<a>\n<b>\n</a>"), nullptr);
    EXPECT_NE(complaints().back().find("broken:3:"), std::string::npos) << complaints().back();
}

TEST_F(SceneTest, ATemplateSubstitutesItsParameters) {
    Node& node = make(
        R"(<node width="900" height="400"><button-loud name="OK" text="확인" width="300" height="100" left="20" top="30"/></node>)");
    Node& button = *node.find("OK");
    ASSERT_TRUE(button.get<Button>());
    EXPECT_EQ(button.size(), Vec2(300, 100));
    EXPECT_EQ(button.first<Text>()->text(), "확인");
    EXPECT_FALSE(button.find("Face/row/Icon") && button.find("Face/row/Icon")->isShown()) << "no icon was given";
}

TEST_F(SceneTest, TheTargetOfASwitchIsActiveBeforeItsObjectsWake) {
    Document::fromText("scenes/first.xml", "<scene><node name='Old'/></scene>");
    Document::fromText("scenes/second.xml",
                       "<scene><node name='Manager'/><node name='New'><SceneWatcher/></node></scene>");
    // Static because a local class cannot use the automatic variables of the function around it.
    static std::string activeThen;
    static bool foundThen;
    struct SceneWatcher : Component {
        void onCreated() override {
            activeThen = scenes().activeName();
            foundThen = scenes().find("Manager") != nullptr;
        }
    };
    addComponentKind("SceneWatcher", {[](Node& n) -> Component& { return n.add<SceneWatcher>(); }});

    scenes().load("first", Scenes::Mode::Single);
    frames(2);
    Ref<Node> old = scenes().find("Old");
    ASSERT_TRUE(old);
    // A child of kept() belongs to neither scene, so it survives the Single switch below and has
    // to be destroyed by hand.
    Node& keepsake = scenes().kept().addChild("Keepsake");

    auto load = scenes().load("second", Scenes::Mode::Single);
    // With activation held back, progress stops at 0.9 and the old scene stays alive. Once it is
    // allowed, a single frame is enough for the swap.
    load->mayActivate = false;
    frames(3);
    EXPECT_FLOAT_EQ(load->progress(), 0.9f);
    EXPECT_TRUE(old) << "held back until it may wake";
    load->mayActivate = true;
    frames(1);
    EXPECT_TRUE(load->done());
    EXPECT_EQ(activeThen, "second");
    EXPECT_TRUE(foundThen);
    EXPECT_FALSE(old);
    EXPECT_EQ(scenes().find("Keepsake"), &keepsake);
    keepsake.destroy();

    // An Additive load leaves the active scene as it was, so "first" has to be made active
    // explicitly.
    scenes().load("first", Scenes::Mode::Additive);
    frames(2);
    EXPECT_EQ(scenes().activeName(), "second");
    EXPECT_TRUE(scenes().setActive("first"));
    scenes().unload("second");
    scenes().unload("first");
    frames(1);
    EXPECT_FALSE(scenes().isLoaded("second"));
}
