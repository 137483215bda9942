#pragma once
// The names of enumeration members at run time, taken from the compiler, so that nobody keeps a second list.
#include <array>
#include <optional>
#include <string_view>
#include <utility>

namespace engine {
namespace names {

/// Members are looked for from -1 to this number.
constexpr int last = 64;

template <auto Value> constexpr std::string_view pretty() { return __PRETTY_FUNCTION__; }

/// "... [with auto Value = EITEM_TYPE::IT_ACC; ...]": the value begins at the same place for all of them.
constexpr size_t start = pretty<0>().find("Value = ") + 8;

template <auto Value> constexpr std::string_view read() {
    std::string_view text = pretty<Value>().substr(start);
    if (text.front() == '(') return {};  // "(EITEM_TYPE)99": no member
    text = text.substr(0, text.find_first_of(";]"));
    return text.substr(text.rfind(':') + 1);
}

template <class E, int... I> constexpr auto list(std::integer_sequence<int, I...>) {
    return std::array<std::string_view, sizeof...(I)>{read<static_cast<E>(I - 1)>()...};
}

template <class E> inline constexpr auto of = list<E>(std::make_integer_sequence<int, last + 2>());

}  // namespace names

/// "IT_ACC", or empty for a number without a member.
template <class E> constexpr std::string_view enumName(E value) {
    int i = int(value) + 1;
    return i >= 0 && i < int(names::of<E>.size()) ? names::of<E>[i] : std::string_view{};
}

template <class E> constexpr bool enumHas(int number) { return !enumName(static_cast<E>(number)).empty(); }

template <class E> constexpr std::optional<E> enumFrom(std::string_view name) {
    for (size_t i = 0; i < names::of<E>.size(); i++)
        if (!name.empty() && names::of<E>[i] == name) return static_cast<E>(int(i) - 1);
    return {};
}

}  // namespace engine
