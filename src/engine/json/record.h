#pragma once
// A record whose keys are the names of its fields lists them once, in the order of the file:
//
//     struct Coin : Item {
//         int worth = 0;
//         FIELDS_AFTER(Item, worth)
//     };

/// The template member `fields(v)` of a record.
#define FIELDS(...) \
    template <class V> void fields(V& v) { v FIELDS_REPEAT(FIELDS_EACH(__VA_ARGS__)); }

/// The same, after the fields of the record it extends.
#define FIELDS_AFTER(Base, ...)                    \
    template <class V> void fields(V& v) {         \
        Base::fields(v);                           \
        v FIELDS_REPEAT(FIELDS_EACH(__VA_ARGS__)); \
    }

// The preprocessor has no loops: each rescan expands one more field, up to 85 fields.
#define FIELDS_EACH(field, ...) (#field, field) __VA_OPT__(FIELDS_AGAIN FIELDS_NOTHING(__VA_ARGS__))
#define FIELDS_AGAIN() FIELDS_EACH
#define FIELDS_NOTHING ()
#define FIELDS_REPEAT(...) FIELDS_SCAN2(FIELDS_SCAN2(FIELDS_SCAN2(FIELDS_SCAN2(__VA_ARGS__))))
#define FIELDS_SCAN2(...) FIELDS_SCAN1(FIELDS_SCAN1(FIELDS_SCAN1(FIELDS_SCAN1(__VA_ARGS__))))
#define FIELDS_SCAN1(...) FIELDS_SCAN0(FIELDS_SCAN0(FIELDS_SCAN0(FIELDS_SCAN0(__VA_ARGS__))))
#define FIELDS_SCAN0(...) __VA_ARGS__
