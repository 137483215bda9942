/*
 * Writes records by recursion, as the counterpart of the reader: fields() calls the writer with
 * each name and field, and the value overloads pick the JSON form by type. Lists and maps go
 * through two shared helpers that call value again for their entries.
 */
#pragma once
#include <array>
#include <map>
#include <memory>
#include <string>
#include <type_traits>
#include <unordered_map>
#include <vector>

namespace engine {

/// Visits a record's fields and writes each as a member.
class JsonWriter {
  public:
    explicit JsonWriter(bool pretty = false);
    ~JsonWriter();

    template <class T, class... More> JsonWriter& operator()(const char* name, T& field, const More&...) {
        key(name);
        value(field);
        return *this;
    }

    void value(bool v);
    void value(int64_t v);
    void value(int32_t v) { value(int64_t(v)); }
    void value(float v);
    /// Infinity and NaN are written as null.
    void value(double v);
    void value(const std::string& v);
    template <class T> void value(const T& v) {
        if constexpr (std::is_enum_v<T>) {
            // Enums are written as numbers, so renaming a member does not change the text.
            value(int64_t(v));
        } else {
            open('{');
            // fields() is not const because the same list also serves reading; the writer changes
            // nothing through it.
            const_cast<T&>(v).fields(*this);
            close('}');
        }
    }
    template <class T>
    requires requires(T& list) { list.add(); }
    // The constraint makes this overload win over the general one, which would look for fields().
    void value(const T& v) { list(v); }
    template <class T> void value(const std::vector<T>& v) { list(v); }
    template <class T, size_t N> void value(const std::array<T, N>& v) { list(v); }
    template <class T> void value(const std::map<std::string, T>& v) { members(v); }
    template <class T> void value(const std::unordered_map<std::string, T>& v) {
        members(std::map<std::string, T>(v.begin(), v.end()));  // the same record always gives the same text
    }

    // Inside an object, each key must be followed by one value before the next key or the closing
    // bracket.
    void key(std::string_view name);
    void open(char bracket);
    void close(char bracket);
    std::string text() const;

  private:
    template <class L> void list(const L& v) {
        open('[');
        // The cast turns a proxy element, as vector<bool> may give, into the real type, so that
        // the right overload is chosen.
        for (const auto& item : v) value(static_cast<const typename L::value_type&>(item));
        close(']');
    }
    template <class M> void members(const M& v) {
        open('{');
        for (auto& [name, item] : v) {
            key(name);
            value(item);
        }
        close('}');
    }
    struct Output;
    std::unique_ptr<Output> out_;
};

}  // namespace engine
