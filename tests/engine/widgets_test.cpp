/*
 * Plays the user with simulated touches and typed words, and checks what widgets report and how
 * large they become. Markup is wrapped in a canvas by onCanvas(), handlers count or note the
 * events, and frames pass between pressing and releasing. Sizes and line counts are asked for
 * right after a text changes, with no frame between, so layout has to be up to date on demand. Two
 * tests leave the tree aside for part of their work: one calls layOut() directly and one resizes
 * the shared screen.
 */
#include "engine/draw/screen.h"
#include "engine/input/input.h"
#include "engine/widgets/button.h"
#include "engine/widgets/input_field.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/slider.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "stage.h"

using namespace engine;

namespace {

struct WidgetsTest : StageTest {
    Node& onCanvas(const std::string& inside) { return make("<canvas>" + inside + "</canvas>"); }
    Vec2 middle(const Node& node) { return node.screenRect().center(); }
    // Press and release get a frame each, so that the widget sees the pointer down before it goes
    // up. The middle is measured again for the release, in case the widget has moved.
    void tap(const Node& node) {
        input().press(1, middle(node));
        frames(1);
        input().release(1, middle(node));
        frames(1);
    }
    Object me;
};

}  // namespace

TEST_F(WidgetsTest, ATapClicksADragScrollsAndAHoldRepeats) {
    Node& canvas =
        onCanvas(R"(<scroll name="List" width="400" height="300"><column name="Content" left="0" right="0" top="0">
        <button name="A" width="400" height="200" repeat-after="0.5" repeat-every="0.2"/>
        <button name="B" width="400" height="200"/></column></scroll>)");
    Scroll& list = *canvas.find("List")->get<Scroll>();
    Node& a = *canvas.find("List/Content/A");
    int clicks = 0, repeats = 0;
    a.get<Button>()->clicked.add(&me, [&] { clicks++; });
    a.get<Button>()->repeated.add(&me, [&] { repeats++; });

    tap(a);
    EXPECT_EQ(clicks, 1);

    const Vec2 start = middle(a);
    input().press(1, start);
    frames(1);
    // Moving 60 turns the press into a scroll, so the later release is no click although it began
    // on the button.
    input().drag(1, start + Vec2{0, 60});
    frames(8);  // long enough not to throw it
    input().release(1, start + Vec2{0, 60});
    frames(1);
    EXPECT_EQ(clicks, 1) << "a drag is no click";
    EXPECT_NEAR(list.offset().y, 60, 1);
    // Two buttons of 200 in a window of 300 leave 400 - 300 = 100 to scroll, which is where 999 is
    // cut.
    list.setOffset({0, 999});
    EXPECT_EQ(list.offset().y, 100) << "not beyond its end";
    // Takes away any motion left in the list, so that the button stays under the pointer during
    // the hold.
    list.speed = {};

    input().press(1, middle(a));
    // Ten frames make one second. Repeats are due at about 0.5, 0.7 and 0.9, and asking for at
    // least two leaves room for rounding.
    frames(10);
    input().release(1, middle(a));
    frames(1);
    EXPECT_GE(repeats, 2);
    EXPECT_EQ(clicks, 1) << "a hold that repeated is no click";
}

TEST_F(WidgetsTest, AWidgetBehindALockedOrCoveredScreenIsNotTouched) {
    // Cover stands after the button in the markup and so lies over it. It starts hidden and is
    // shown just for the first tap.
    Node& canvas = onCanvas(
        R"(<button name="Behind" width="200" height="200"/><node name="Cover" width="300" height="300" hidden="true"><Touchable/></node>)");
    int clicks = 0;
    Node& button = *canvas.find("Behind");
    button.get<Button>()->clicked.add(&me, [&] { clicks++; });
    canvas.find("Cover")->show();
    tap(button);
    canvas.find("Cover")->hide();
    Object first, second;
    // The lock counts its holders separately: when the first lets go, the second still keeps the
    // input locked.
    input().lock.hold(&first, true);
    input().lock.hold(&second, true);
    input().lock.hold(&first, false);
    tap(button);
    EXPECT_EQ(clicks, 0);
    input().lock.hold(&second, false);
    tap(button);
    EXPECT_EQ(clicks, 1);
}

TEST_F(WidgetsTest, TogglesReportRealChangesOnceAndTheChosenTabAgain) {
    Node& canvas = onCanvas(
        R"(<row><ToggleGroup/><toggle name="A" width="100" height="100" on="true"/><toggle name="B" width="100" height="100"/></row>)");
    ToggleGroup& group = *canvas.first<ToggleGroup>();
    std::string heard;
    for (Toggle* toggle : group.toggles())
        toggle->changed.add(&me, [&heard, toggle](bool on) { heard += toggle->node().name + (on ? "+" : "-"); });
    // The group turns the old toggle off before the new one reports, hence "A-" ahead of "B+".
    group.toggles()[1]->set(true);
    EXPECT_EQ(heard, "A-B+");
    // Setting the value it already has reports nothing, and neither does setSilently(). A tap on
    // the chosen tab does report "B+" again, as does select(1) below.
    group.toggles()[1]->set(true);
    group.toggles()[0]->setSilently(false);
    EXPECT_EQ(heard, "A-B+");
    tap(*canvas.find("row/B"));
    EXPECT_EQ(heard, "A-B+B+");
    heard.clear();
    group.select(1);
    group.select(0);
    EXPECT_EQ(heard, "B+B-A+");
    EXPECT_EQ(group.selected(), 0);
}

TEST_F(WidgetsTest, ASliderMayBeCorrectedByItsOwnHandler) {
    Slider& slider = *onCanvas(R"(<slider name="S" width="200" height="50" most="10" whole="true"/>)").first<Slider>();
    std::vector<float> heard;
    slider.changed.add(&me, [&](float v) {
        heard.push_back(v);
        // Sets the value from inside its own report. The nested call brings 6, which is not above
        // 6, so it ends there. Since v is noted first, heard reads 9 (8.7 rounded), then 6.
        if (v > 6) slider.set(6);
    });
    slider.set(8.7f);
    EXPECT_EQ(slider.value(), 6);
    EXPECT_EQ(heard, (std::vector<float>{9, 6}));
}

TEST_F(WidgetsTest, TextTakesTheRoomItNeedsAndBreaksWhereItsLanguageAllows) {
    Node& canvas = onCanvas(
        R"(<row name="Row" left="100" top="100" height="60" spacing="10"><text name="A" size="40">가나</text><node name="B" width="50" height="20"/></row>
        <text name="Wrapped" width="170" height="200" size="40" wrap="true"/>)");
    Node& row = *canvas.find("Row");
    const float before = row.size().x, left = row.screenRect().x;
    // Two letters of 40, the spacing of 10 and B's 50. The tolerance is for the font's real letter
    // widths.
    EXPECT_NEAR(before, 80 + 10 + 50, 8);
    row.find("A")->get<Text>()->setText("가나다라");
    EXPECT_NEAR(row.size().x, before + 80, 8);
    EXPECT_NEAR(row.screenRect().x, left, 0.1) << "it hangs on the left";
    row.find("A")->hide();
    // A hidden child takes up neither its width nor the spacing beside it.
    EXPECT_EQ(row.size().x, 50);

    Text& text = *canvas.find("Wrapped")->get<Text>();
    // A width of 170 holds about four full letters of 40. Korean breaks at its space, Japanese
    // breaks without one, and a line break in the text begins a new line.
    for (auto [words, lines] :
         {std::pair{"가나다 라마바", 2}, {"한국어", 1}, {"ひらがなです。", 2}, {"one two", 1}, {"a\nb\nc", 3}}) {
        text.setText(words);
        EXPECT_EQ(text.lineCount(), lines) << words;
    }
    text.setTags(true);
    // The colour tags vanish, which leaves "12", "3" and the unclosed "<b": 2 + 1 + 2 = 5 letters.
    text.setText("<color=#FF0000>12</color>3<b");
    EXPECT_EQ(text.letterCount(), 5) << "an unknown tag is just text";
}

TEST_F(WidgetsTest, JapaneseLinesEndWithAPhraseAndKeepTheirPunctuation) {
    // The bar marks where a line should end. At size 10 a width of 70 holds seven letters. A line
    // may end earlier to keep a phrase together, and "き" goes down with its full stop because that
    // may not begin a line.
    const std::pair<const char*, const char32_t*> cases[] = {
        {"騎士は今日も冒険に出る", U"騎士は今日も|冒険に出る"},
        {"そうですね。いきましょう", U"そうですね。|いきましょう"},
        {"あいうえおかき。", U"あいうえおか|き。"},
        {"あいうえおかき…", U"あいうえおか|き…"},
        {"魔王軍隊長格「獅子」", U"魔王軍隊長格|「獅子」"},
        {"進もうか。剣を取れ", U"進もうか。|剣を取れ"},
        {"スロット強化完了", U"スロット|強化完了"},
        {"剣と魔王軍親衛隊長", U"剣と魔王軍親衛|隊長"},
    };
    for (auto [words, expected] : cases) {
        std::u32string lines;
        for (const PlacedLetter& letter : layOut(words, {.size = 10, .width = 70}).letters) {
            // A letter at pen position 0 begins a line. The very first one gets no bar.
            if (letter.pen.x == 0 && !lines.empty()) lines += U'|';
            lines += letter.letter;
        }
        EXPECT_TRUE(lines == expected) << words;
    }
}

TEST_F(WidgetsTest, ShrinkingTextStopsAtAReadableSizeAndStillFits) {
    Node& canvas = onCanvas(R"(<text name="Low" size="40" width="120" fit="Shrink">Magic stones</text>
        <text name="High" size="40" width="120" height="80" fit="Shrink">Magic stones</text>
        <text name="Least" size="24">Magic stones</text>)");
    const Text &low = *canvas.find("Low")->get<Text>(), &high = *canvas.find("High")->get<Text>();
    EXPECT_LE(low.textSize().x, 120.5f);
    // Least is drawn at 24 without shrinking, so equal heights show that Low stopped at 24 on its
    // way down from 40. High has a height of 80 to use and breaks into two lines.
    EXPECT_FLOAT_EQ(low.textSize().y, canvas.find("Least")->get<Text>()->textSize().y);
    EXPECT_EQ(high.lineCount(), 2);
}

TEST_F(WidgetsTest, ScreensNarrowerThan16To9GetBarsWiderOnesShowMore) {
    Node& canvas = onCanvas("<node name='Corner' right='0' top='0' width='10' height='10'/>");
    const Node& corner = *canvas.find("Corner");
    const struct {
        int w, h;
        Vec2 corner;
        float scale;
    } cases[] = {{1920, 1080, {1920, 1080}, 1},
                 {2400, 1080, {2400, 1080}, 1},
                 {1280, 720, {1280, 720}, 2 / 3.f},
                 {1920, 1440, {1920, 1260}, 1}};
    for (auto& c : cases) {
        screen().resize(c.w, c.h);
        frames(1);
        EXPECT_NEAR(corner.screenRect().right(), c.corner.x, 0.1) << c.w;
        EXPECT_NEAR(corner.screenRect().top(), c.corner.y, 0.1) << c.w;
        EXPECT_FLOAT_EQ(screen().scale(), c.scale);
    }
    // The screen is shared with the other tests, so its usual size is put back.
    screen().resize(1920, 1080);
}

TEST_F(WidgetsTest, WordsGoToTheFieldThatWasTouched) {
    Node& canvas =
        onCanvas(R"(<input name="F" width="300" height="96" most="3"><text name="Text" width="280"/></input>)");
    InputField& field = *canvas.first<InputField>();
    std::string finished;
    field.finished.add(&me, [&](const std::string& text) { finished = text; });
    // Typed while no field has been touched. If it were kept for later, the "x" would show up in
    // the text below.
    input().type("x");
    tap(field.node());
    // The field takes at most 3 letters, so the fourth is dropped. Erase removes one whole letter,
    // not one byte, and Enter reports the text and gives up the focus.
    input().type("가나다라");
    frames(1);
    EXPECT_EQ(field.text(), "가나다");
    input().key(Input::Key::Erase);
    input().key(Input::Key::Enter);
    frames(1);
    EXPECT_EQ(finished, "가나");
    EXPECT_EQ(InputField::focused(), nullptr);
}
