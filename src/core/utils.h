#pragma once
#include <array>
#include <charconv>
#include <map>
#include <string>
#include <vector>

#include "engine/base/colour.h"
#include "engine/base/names.h"
#include "engine/base/random.h"
#include "engine/base/vec.h"

/// The letters of large numbers: unit k stands for 1000 to the power k.
// clang-format off
enum class UNIT_TYPE : int32_t {
    A = 1, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    AA, AB, AC, AD, AE, AF, AG, AH, AI, AJ, AK, AL, AM, AN, AO, AP,
};
// clang-format on

/// Number and time formatting, and weighted random picks.
struct UtilsClass {
    // --- numbers and texts ---

    /// With a letter for each power of 1000: "12.34 B". Numbers between -1 and 1 but 0 have no text.
    static std::string DoubleToString(double value);
    /// With the Korean units for each power of 10,000: "1억 2346만".
    static std::string DoubleToUnitString(double value);
    /// The Korean unit of 10,000 to the power k, from 1 to 17.
    static std::string UnitToString(int k);
    /// Seconds as clock text with 1 to 4 parts ("01:40"), or only the highest part that is not 0 ("05h").
    static std::string ConvertFloatToTime(float seconds, int unitCount, bool onlyHighest = false);
    static double RoundDown(double value, int digits);
    /// "1,234,567"; 0 has no text.
    static std::string ConvertThousandUnit(int number);
    /// The texts joined, with `split` between neighbours.
    static std::string GetString(const std::vector<std::string>& param, const std::string& split = "");
    /// The lines of a shipped file of comma-separated fields, each by the names in its first line. Nothing is quoted.
    static std::vector<std::map<std::string, std::string>> ConvertCsvFileToJsonObject(const std::string& filePath,
                                                                                      const std::string& fileName);

    /// "RRGGBB" or "RRGGBBAA" with or without "#"; white when it is neither.
    static engine::Colour GetColorByHexCode(const std::string& code);
    /// "RRGGBBAA"
    static std::string GetHexCodeByColor(const engine::Colour& colour);

    /// The name of an enumeration's member; keys of texts and settings are made of it.
    template <class E> static std::string ConvertEnumValueToName(E value) {
        return std::string(engine::enumName(value));
    }

    /// A text without its quotes, a number (0 when it is none), or an enumeration's member by name or number. Only the
    /// last can fail. Any other type gives its zero.
    template <class T> static std::optional<T> ParseToType(const std::string& text) {
        T value{};
        auto parse = [&](auto& number) {
            const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
            return error == std::errc{} && end == text.data() + text.size();
        };
        if constexpr (std::is_same_v<T, std::string>) {
            return unquoted(text);
        } else if constexpr (std::is_enum_v<T>) {
            int number = 0;
            return parse(number) ? T(number) : engine::enumFrom<T>(text);
        } else if constexpr (std::is_same_v<T, int32_t> || std::is_floating_point_v<T>) {
            if (!parse(value)) return T{};
        }
        return value;
    }

    // --- random numbers ---

    /// True with this chance in percent.
    static bool GetRandomResult(float percent);
    /// From 0 up to, but not including, the count.
    static int GetRandomIndex(int count) { return engine::dice().whole(0, count); }
    /// A weighted random index; -1 for an empty list. An offset in percent favours later indexes.
    static int GetRandomIndex(const std::vector<float>& weights, float offset = 0);
    /// Up to `amount` distinct random indexes below `length`.
    static std::vector<int> GetRandIdxList(int amount, int length);
    template <class T> static void ShuffleList(std::vector<T>& list) {
        for (size_t i = 0; i < list.size(); i++)
            std::swap(list[size_t(GetRandomIndex(int(list.size())))], list[size_t(GetRandomIndex(int(list.size())))]);
    }
    /// A random point in a circle. It uses `visualRandom()` unless another generator is given.
    static engine::Vec2 GetRandomInsiceUnitCircle(engine::Vec2 around, float radius,
                                                  engine::Random& random = engine::visualRandom()) {
        return around + random.insideCircle() * radius;
    }
    /// The same in three dimensions.
    static std::array<float, 3> GetRandomInsiceUnitSphere(std::array<float, 3> around, float radius,
                                                          engine::Random& random = engine::visualRandom());
    /// The first nickname of a new account: at most 20 characters that nobody else is likely to have.
    static std::string GetUniqueID(int language, int platform, int64_t unixSeconds, float playedSeconds);

    /// A point of the curve that leaves `from` towards `control` and arrives at `to`.
    static engine::Vec2 BezierInterpolate3(engine::Vec2 from, engine::Vec2 control, engine::Vec2 to, float t) {
        return mix(mix(from, control, t), mix(control, to, t), t);
    }
    /// The same with two control points.
    static engine::Vec2 BezierInterpolate4(engine::Vec2 from, engine::Vec2 c0, engine::Vec2 c1, engine::Vec2 to,
                                           float t) {
        return mix(BezierInterpolate3(from, c0, c1, t), BezierInterpolate3(c0, c1, to, t), t);
    }

  private:
    static std::string unquoted(std::string text);
};
