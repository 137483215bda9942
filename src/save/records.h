#pragma once
#include <algorithm>
#include <memory>
#include <vector>

#include "data/rows.h"

/// A list of records of one kind. Each stays where it is: a pointer to it holds until that record is removed, whatever
/// else comes, goes or is sorted. Whoever waits for the player remembers a record's key all the same.
template <class Base> class RecordsOf {
  public:
    virtual ~RecordsOf() = default;
    RecordsOf() = default;
    RecordsOf(RecordsOf&&) = default;
    RecordsOf& operator=(RecordsOf&&) = default;

    template <class T> struct Walk {
        const std::unique_ptr<Base>* at;
        T& operator*() const { return static_cast<T&>(**at); }
        Walk& operator++() { return ++at, *this; }
        bool operator==(const Walk&) const = default;
    };
    auto begin() const { return Walk<Base>{records_.data()}; }
    auto end() const { return Walk<Base>{records_.data() + records_.size()}; }
    size_t size() const { return records_.size(); }
    bool empty() const { return records_.empty(); }
    void clear() { records_.clear(); }

    /// The first record with these values, or none: `find(&Coin::worth, 5, &Coin::metal, GOLD)`.
    template <class... Match> Base* find(const Match&... match) const {
        return findIf([&](const Base& record) { return has(record, match...); });
    }
    template <class Test> Base* findIf(Test test) const {
        for (auto& record : records_)
            if (test(*record)) return record.get();
        return nullptr;
    }

    /// A new record of the kind that this list holds, not yet in it.
    virtual std::unique_ptr<Base> make() const = 0;
    /// Makes a record of this list equal to another of its kind.
    virtual void assign(Base& to, const Base& from) const = 0;
    Base& take(std::unique_ptr<Base> record) { return *records_.emplace_back(std::move(record)); }

    /// False when it is not in the list.
    bool remove(const Base* record) {
        return std::erase_if(records_, [&](auto& mine) { return mine.get() == record; }) != 0;
    }
    template <class Test> void removeIf(Test test) {
        std::erase_if(records_, [&](auto& record) { return test(*record); });
    }
    /// Highest first; equals keep their order.
    template <class By> void sortDown(By by) {
        std::stable_sort(records_.begin(), records_.end(),
                         [&](auto& a, auto& b) { return std::invoke(by, *a) > std::invoke(by, *b); });
    }

  protected:
    std::vector<std::unique_ptr<Base>> records_;
};

template <class T, class Base = T> class Records : public RecordsOf<Base> {
  public:
    using value_type = T;
    template <class U> using Walk = typename RecordsOf<Base>::template Walk<U>;

    auto begin() const { return Walk<T>{this->records_.data()}; }
    auto end() const { return Walk<T>{this->records_.data() + this->size()}; }
    T& operator[](size_t i) const { return static_cast<T&>(*this->records_[i]); }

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

    T& add() { return static_cast<T&>(this->take(make())); }
    T& add(T record) { return add() = std::move(record); }
    /// The record with these values. A missing one is made with them.
    template <class... Match> T& findOrMake(const Match&... match) {
        if (T* mine = find(match...)) return *mine;
        T& made = add();
        set(made, match...);
        return made;
    }
    std::unique_ptr<Base> make() const override { return std::make_unique<T>(); }
    void assign(Base& to, const Base& from) const override {
        if constexpr (std::is_copy_assignable_v<T>) static_cast<T&>(to) = static_cast<const T&>(from);
    }

  private:
    static void set(T&) {}
    template <class Field, class Value, class... More>
    static void set(T& record, Field field, const Value& value, const More&... more) {
        record.*field = value;
        set(record, more...);
    }
};
