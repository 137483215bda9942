#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "data/rows.h"

/// Owns records without knowing their type. A `std::vector<std::unique_ptr<T>>` for each of the fifty record types
/// would be instantiated in every file that sees the saved game, which doubles the time of a build.
class RecordStore {
  public:
    RecordStore(RecordStore&& other) noexcept;
    RecordStore& operator=(RecordStore&& other) noexcept;
    virtual ~RecordStore();

    size_t size() const { return records_.size(); }
    bool empty() const { return records_.empty(); }
    void clear();

  protected:
    explicit RecordStore(void (*destroy)(void*)) : destroy_(destroy) {}
    /// Returns how many were removed.
    size_t erase(const std::function<bool(void*)>& test);
    void stableSort(const std::function<bool(void*, void*)>& before);

    std::vector<void*> records_;

  private:
    void (*destroy_)(void*);
};

/// A list of records of one kind. A pointer to a record stays valid until that record is removed, whatever else is
/// added, removed or sorted. A screen that waits for the player should still remember a record's key, not its address.
template <class Base> class RecordsOf : public RecordStore {
  public:
    RecordsOf() : RecordStore([](void* record) { delete static_cast<Base*>(record); }) {}

    template <class T> struct Walk {
        void* const* at;
        T& operator*() const { return static_cast<T&>(of(*at)); }
        Walk& operator++() { return ++at, *this; }
        bool operator==(const Walk&) const = default;
    };
    Walk<Base> begin() const { return {records_.data()}; }
    Walk<Base> end() const { return {records_.data() + size()}; }

    /// The first record with these values, or none: `find(&Coin::worth, 5, &Coin::metal, GOLD)`.
    template <class... Match> Base* find(const Match&... match) const {
        return findIf([&](const Base& record) { return has(record, match...); });
    }
    template <class Test> Base* findIf(Test test) const {
        for (void* record : records_)
            if (test(of(record))) return &of(record);
        return nullptr;
    }

    /// Creates a record of this list's type without adding it.
    std::unique_ptr<Base> make() const { return std::unique_ptr<Base>(create()); }
    /// Makes a record of this list equal to another of its type.
    virtual void assign(Base& to, const Base& from) const = 0;
    Base& take(std::unique_ptr<Base> record) { return of(records_.emplace_back(record.release())); }

    /// False when it is not in the list.
    bool remove(const Base* record) {
        return erase([&](void* mine) { return mine == record; }) != 0;
    }
    template <class Test> void removeIf(Test test) {
        erase([&](void* record) { return test(of(record)); });
    }
    /// Sorts in descending order; the sort is stable.
    template <class By> void sortDown(By by) {
        stableSort([&](void* a, void* b) { return std::invoke(by, of(a)) > std::invoke(by, of(b)); });
    }

  protected:
    virtual Base* create() const = 0;
    static Base& of(void* record) { return *static_cast<Base*>(record); }
};

template <class T, class Base = T> class Records : public RecordsOf<Base> {
  public:
    using value_type = T;
    template <class U> using Walk = typename RecordsOf<Base>::template Walk<U>;

    Walk<T> begin() const { return {this->records_.data()}; }
    Walk<T> end() const { return {this->records_.data() + this->size()}; }
    T& operator[](size_t i) const { return static_cast<T&>(this->of(this->records_[i])); }

    template <class... Match> T* find(const Match&... match) const {
        for (T& record : *this)
            if (has(record, match...)) return &record;
        return nullptr;
    }
    /// Every record with these values, in the order of the list.
    template <class... Match> std::vector<T*> all(const Match&... match) const {
        std::vector<T*> found;
        for (T& record : *this)
            if (has(record, match...)) found.push_back(&record);
        return found;
    }

    T& add() { return static_cast<T&>(this->of(this->records_.emplace_back(create()))); }
    T& add(T record) { return add() = std::move(record); }
    /// The record with these values. A missing one is made with them.
    template <class... Match> T& findOrMake(const Match&... match) {
        if (T* mine = find(match...)) return *mine;
        T& made = add();
        set(made, match...);
        return made;
    }
    void assign(Base& to, const Base& from) const override {
        if constexpr (std::is_copy_assignable_v<T>) static_cast<T&>(to) = static_cast<const T&>(from);
    }

  private:
    Base* create() const override { return new T(); }
    static void set(T&) {}
    template <class Field, class Value, class... More>
    static void set(T& record, Field field, const Value& value, const More&... more) {
        record.*field = value;
        set(record, more...);
    }
};
