/*
 * Reads attributes into fields by the field's type. A component passes a name and a member to the
 * call operator, which fetches the text, picks the matching `read` overload and, when that returns
 * false, complains with the wording of the matching `expects`. A new field type therefore needs
 * both overloads.
 */
#pragma once
#include "engine/base/colour.h"
#include "engine/base/curve.h"
#include "engine/base/names.h"
#include "engine/base/vec.h"
#include "engine/scene/markup.h"

namespace engine {

/// Fills a component's fields from the attributes of a scene file. Enumerations are written as their member's name.
class Settings {
  public:
    // Keeps a reference, so the markup must outlive this object.
    explicit Settings(const Markup& from) : from_(from) {}

    // A missing attribute leaves the field alone, so its initial value is the default and nothing
    // is reported.
    template <class T> void operator()(const char* name, T& field) {
        auto text = from_.get(name);
        if (text && !read(*text, field)) wrong(name, expects(field), *text);
    }

    /// For components with elements of their own inside.
    const Markup& markup() const { return from_; }

    static bool read(const std::string& text, bool& to);
    static bool read(const std::string& text, int& to);
    static bool read(const std::string& text, float& to);
    static bool read(const std::string& text, double& to);
    static bool read(const std::string& text, Colour& to);
    static bool read(const std::string& text, Vec2& to);
    static bool read(const std::string& text, Curve& to) { return Curve::parse(text, to); }
    // Text is taken as it stands, so this cannot fail.
    static bool read(const std::string& text, std::string& to) { return to = text, true; }
    template <class E>
    requires std::is_enum_v<E>
    static bool read(const std::string& text, E& to) {
        // An unknown name leaves the field as it was.
        auto member = enumFrom<E>(text);
        if (member) to = *member;
        return member.has_value();
    }

  private:
    void wrong(const char* name, const std::string& expected, const std::string& text);
    static std::string expects(bool) { return "true or false"; }
    static std::string expects(int) { return "a whole number"; }
    static std::string expects(float) { return "a number"; }
    static std::string expects(double) { return "a number"; }
    static std::string expects(const Colour&) { return "a colour's name or #RRGGBB"; }
    static std::string expects(Vec2) { return "two numbers"; }
    static std::string expects(const Curve&) { return "points such as '0:1 0.5:1.2 1:1'"; }
    static std::string expects(const std::string&) { return "a text"; }
    template <class E>
    requires std::is_enum_v<E>
    static std::string expects(E) {
        // Entries without a name are skipped: A, an empty one and B give `one of A, B`.
        std::string all;
        for (auto name : names::of<E>)
            if (!name.empty()) all += (all.empty() ? "" : ", ") + std::string(name);
        return "one of " + all;
    }
    const Markup& from_;
};

}  // namespace engine
