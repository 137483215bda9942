/*
 * Checks two promises of the drawing code: a partly filled image stays within its sprite's part of
 * the page, and a glyph does not move during a frame. The first test records draw calls and
 * examines their corners; the second keeps requesting new letters.
 */
#include "engine/draw/font.h"
#include "engine/draw/graphics.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprite.h"
#include "engine/widgets/image.h"
#include "stage.h"

using namespace engine;

using Drawing = StageTest;

TEST_F(Drawing, ARoundFillOfATrimmedSpriteReadsOnlyItsOwnPixels) {
    // Without a page, texture coordinates are pixels.
    const Sprite ring{.page = -1, .x = 1, .y = 20, .w = 80, .h = 80, .width = 86, .height = 86, .left = 3, .top = 3};
    Image& image = *make(R"(<canvas><image fill="Round" width="86" height="86"/></canvas>)").first<Image>();
    image.setSprite(&ring);

    std::vector<Graphics::Call> calls;
    graphics().recording = &calls;
    Painter painter;
    image.onDraw(painter);
    // Flushed while recording is still on, so that the batched corners arrive in the list.
    painter.flush();
    graphics().recording = nullptr;

    ASSERT_EQ(calls.size(), 1u);
    const auto [left, right] = std::ranges::minmax(calls[0].corners, {}, &Corner::u);
    const auto [top, bottom] = std::ranges::minmax(calls[0].corners, {}, &Corner::v);
    EXPECT_NEAR(left.u, 1, 0.01);
    EXPECT_NEAR(right.u, 81, 0.01);
    EXPECT_NEAR(top.v, 20, 0.01);
    EXPECT_NEAR(bottom.v, 100, 0.01);
}

TEST_F(Drawing, ALetterKeepsItsPlaceOnThePageForAWholeFrame) {
    char32_t letter = U'\uAC00';
    for (int frame = 0; frame < 200; frame++) {
        // Room is made only at the start of a frame. The 20 new letters that follow may not
        // displace the A already placed.
        font().makeRoom();
        const Rect before = font().glyph(U'A', 48, 0).onPage;
        for (int i = 0; i < 20; i++) font().glyph(letter++, 48, 0);
        ASSERT_EQ(font().glyph(U'A', 48, 0).onPage, before) << "in frame " << frame;
    }
}
