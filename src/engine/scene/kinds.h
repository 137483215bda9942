#pragma once
#include <string_view>

#include "engine/tree/node.h"

namespace engine {

/// How a scene file makes components by name.
struct ComponentKind {
    Component& (*add)(Node&);
};
const ComponentKind* findComponent(std::string_view name);
void addComponentKind(std::string_view name, ComponentKind kind);

template <class T> struct ComponentName {
    explicit ComponentName(std::string_view name) {
        addComponentKind(name, {[](Node& node) -> Component& { return node.add<T>(); }});
    }
};

/// Registers a component so that scene files can name it; write it once in its .cpp file: COMPONENT(UINoticePopup);
#define COMPONENT(Type) static const ::engine::ComponentName<Type> nameOf##Type(#Type)

}  // namespace engine
