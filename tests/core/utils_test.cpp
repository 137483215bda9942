/*
 * Pins down the text, colour, parsing and random helpers by comparing their results with expected
 * values. Most tests walk a table of inputs and texts, and print the input on failure where the
 * text alone would not show which row broke. The random test reseeds the shared dice first, so its
 * counts repeat from run to run. The edge rows (zero, negatives, infinity, unreadable text, empty
 * lists) fix what callers get instead of an error.
 */
#include "core/utils.h"

#include <set>

#include "core/texts.h"

using engine::dice;

TEST(Utils, LargeNumbersHaveALetter) {
    // The texts fit rounding to three decimals and then cutting at five characters, sign included:
    // 12345678 is 12.346 and then 12.34, and -1.235 becomes -1.23. Letters count groups of three
    // zeros, so 1e78 is group 26, Z, and 1e126 is group 42, AP. Group 43 shows its number instead.
    // Fractions below one and non-finite values give an empty text.
    const std::pair<double, const char*> cases[] = {
        {0, "0"},
        {999, "999"},
        {999.9, "999"},
        {-5.5, "-5"},
        {1000, "1.000 A"},
        {1234, "1.234 A"},
        {1234567, "1.235 B"},
        {12345678, "12.34 B"},
        {123456789, "123.4 B"},
        {999999999, "1.000 C"},
        {999.99996, "1.000 A"},
        {999999.6, "1.000 B"},
        {-1234567, "-1.23 B"},
        {-624500000, "-624 B"},
        {5e6, "5.000 B"},
        {1e78, "1.000 Z"},
        {1e81, "1.000 AA"},
        {1e126, "1.000 AP"},
        {1e129, "1.000 43"},
        {0.5, ""},
        {INFINITY, ""},
        {NAN, ""},
    };
    for (auto& [value, text] : cases) EXPECT_EQ(UtilsClass::DoubleToString(value), text) << value;
}

TEST(Utils, LargeNumbersHaveKoreanUnits) {
    // From 10000 on, two groups of four digits are shown and the lower one is rounded: 123456789
    // is 1억 2345만 6789, which becomes 1억 2346만.
    const std::pair<double, const char*> cases[] = {
        {9999, "9999"},
        {10000, "1만 0000"},
        {12345, "1만 2345"},
        {-12345, "-1만 2345"},
        {123456, "12만 3456"},
        {12340000, "1234만 0000"},
        {123456789, "1억 2346만"},
        {5e12, "5조 0000억"},
        {1e72, "1 0000무량대수"},
        {0.5, ""},
    };
    for (auto& [value, text] : cases) EXPECT_EQ(UtilsClass::DoubleToUnitString(value), text) << value;
}

TEST(Utils, AKoreanParticleFitsTheWordThatIsFilledIn) {
    // The particle depends on the last sound of the word: 검 ends in a consonant and takes 을, 방패
    // takes 를. A final ㄹ takes 로 as a vowel does, hence 서울로. Digits count as they are read in
    // Korean, so 12 takes 가. 이상 is a word of its own and must stay whole, and after Latin letters
    // the format is left as written.
    struct {
        const char *format, *word, *text;
    } cases[] = {
        {"{0}을 장착", "방패", "방패를 장착"},
        {"{0}를 획득", "검", "검을 획득"},
        {"{0}로 출발", "성", "성으로 출발"},
        {"{0}으로 출발", "서울", "서울로 출발"},
        {"{0}이(가) 부족", "12", "12가 부족"},
        {"{0}으로 올랐", "10", "10으로 올랐"},
        {"{0}이상", "나무", "나무이상"},
        {"{0}을", "Ann", "Ann을"},
        {"{0}(으)로 바꾸", "양손 검", "양손 검으로 바꾸"},
    };
    for (auto& [format, word, text] : cases) EXPECT_EQ(filledIn(format, {word}), text);
}

TEST(Utils, SecondsAsClockText) {
    // Units count upwards from seconds, and larger ones are dropped, not folded in: 3700 seconds
    // with two units is 01:40, without its hour. A leading day of zero is left out, so 3661 with
    // four units has three parts.
    struct {
        float seconds;
        int units;
        bool onlyHighest;
        const char* text;
    } cases[] = {
        {59.9f, 2, false, "00:59"}, {3700, 2, false, "01:40"},        {90000, 3, false, "01:00:00"},
        {7, 1, false, "07"},        {90061, 4, false, "01:01:01:01"}, {3661, 4, false, "01:01:01"},
        {0, 4, true, "00:00:00"},   {3600, 1, true, "01h"},           {86400 * 123.f, 4, true, "123d"},
    };
    for (auto& c : cases) EXPECT_EQ(UtilsClass::ConvertFloatToTime(c.seconds, c.units, c.onlyHighest), c.text);
}

TEST(Utils, RoundingDownAndColours) {
    EXPECT_DOUBLE_EQ(UtilsClass::RoundDown(1.239, 2), 1.23);
    // Down means towards minus infinity, so a negative number grows in size.
    EXPECT_DOUBLE_EQ(UtilsClass::RoundDown(-1.231, 2), -1.24);
    for (const char* code : {"ff0000", "#FF0000", "#FF000080", "FFC000"}) {
        std::string hex = UtilsClass::GetHexCodeByColor(UtilsClass::GetColorByHexCode(code));
        std::string given = *code == '#' ? code + 1 : code;
        for (char& c : given) c = char(std::toupper(c));
        // Six digits carry no alpha, which comes back as a full FF.
        EXPECT_EQ(hex, given.size() == 6 ? given + "FF" : given);
    }
    // Text that is no colour code gives opaque white.
    EXPECT_EQ(UtilsClass::GetHexCodeByColor(UtilsClass::GetColorByHexCode("reddish")), "FFFFFFFF");
}

TEST(Utils, RandomPicksFollowTheWeights) {
    dice().reseed(5);
    const int rolls = 20000;
    std::array<int, 3> hits{};
    int wins = 0;
    for (int i = 0; i < rolls; i++) {
        hits[size_t(UtilsClass::GetRandomIndex({10, 0, 90}))]++;
        wins += UtilsClass::GetRandomResult(25);
        EXPECT_FALSE(UtilsClass::GetRandomResult(0));
        EXPECT_TRUE(UtilsClass::GetRandomResult(100));
        EXPECT_EQ(UtilsClass::GetRandomIndex({50, 50}, 100), 1);
    }
    // About 2000 hits are expected and 200 either way are allowed, more than four standard
    // deviations.
    EXPECT_NEAR(hits[0], rolls * 0.1, rolls * 0.01);
    EXPECT_EQ(hits[1], 0);
    EXPECT_NEAR(wins, rolls * 0.25, rolls * 0.015);
    // Without any weight the last index is the answer, and an empty list gives -1.
    EXPECT_EQ(UtilsClass::GetRandomIndex({0, 0, 0}), 2);
    EXPECT_EQ(UtilsClass::GetRandomIndex(std::vector<float>()), -1);

    // Five indices are asked for where three exist: each comes once, with no repeats to fill up.
    auto some = UtilsClass::GetRandIdxList(5, 3);
    EXPECT_EQ(std::set<int>(some.begin(), some.end()), (std::set<int>{0, 1, 2}));
    EXPECT_EQ(some.size(), 3u);
}

TEST(Utils, ThousandsAreSeparatedByCommas) {
    const std::pair<int, const char*> cases[] = {
        {0, ""}, {999, "999"}, {-999, "-999"}, {1000, "1,000"}, {-1234567, "-1,234,567"}};
    for (auto [number, text] : cases) EXPECT_EQ(UtilsClass::ConvertThousandUnit(number), text);
}

TEST(Utils, TextsAreParsedByType) {
    EXPECT_EQ(UtilsClass::ParseToType<int>("12"), 12);
    EXPECT_EQ(UtilsClass::ParseToType<int>("12a"), 0);
    EXPECT_EQ(UtilsClass::ParseToType<double>("2.5"), 2.5);
    // The quotes around the text go away, and the escaped \r\n becomes a single line break.
    EXPECT_EQ(UtilsClass::ParseToType<std::string>(R"("a\r\nb\nc")"), "a\nb\nc");
    // An enum can be given by number or by name, and the name is case-sensitive.
    for (auto text : {"5", "E"}) EXPECT_EQ(UtilsClass::ParseToType<UNIT_TYPE>(text), UNIT_TYPE::E) << text;
    EXPECT_FALSE(UtilsClass::ParseToType<UNIT_TYPE>("e"));
}
