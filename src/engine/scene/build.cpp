/*
 * Turns markup into a live tree of nodes. Building has two passes below a hidden node: construct()
 * makes nodes and components recursively and applies their attributes, then bind() lets each
 * component find its partners by path. Only after that does the tree move to its real parent.
 * Components are made through a table of kinds filled by name, and each node keeps its markup so
 * that copyOf() can run the same path again.
 */
#include "engine/scene/build.h"

#include "engine/base/log.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/place.h"
#include "engine/scene/settings.h"

namespace engine {
namespace {

std::map<std::string, ComponentKind, std::less<>>& kinds() {
    // Inside a function because components register from static objects in other source files,
    // whose order of construction is not fixed; the map is made by whoever comes first.
    static std::map<std::string, ComponentKind, std::less<>> all;
    return all;
}

void addComponent(const std::string& name, const Markup& markup, Node& node) {
    const ComponentKind* kind = findComponent(name);
    if (!kind) return markup.complain("no component is called '" + name + "'");
    Component& component = kind->add(node);
    Settings settings(markup);
    component.settings(settings);
    bool on = true;
    // Read after the component's own settings and applied last. For a widget with two components,
    // such as a button, both read it from the same element.
    settings("enabled", on);
    component.enable(on);
}

Node& construct(const Markup& given, Node& parent);

void addAll(const std::vector<Markup>& children, Node& node) {
    for (const Markup& child : children) {
        if (!child.isComponent()) {
            construct(child, node);
            continue;
        }
        addComponent(child.tag(), child, node);
        // A component element has one reader, so its unread attributes can be reported at once. A
        // widget's are shared by its components and place(), so construct() waits until its end.
        child.complainOfUnread();
    }
}

/// What a scene file writes in small letters, and the components behind it.
const std::map<std::string, std::vector<const char*>, std::less<>> widgets = {
    {"node", {}},   // a box for others
    {"thing", {}},  // has a place in the world instead of a box
    {"canvas", {"Canvas"}},
    {"image", {"Image"}},
    {"text", {"Text"}},
    {"button", {"Image", "Button"}},
    {"toggle", {"Image", "Toggle"}},
    {"slider", {"Slider"}},
    {"scroll", {"Scroll"}},
    {"input", {"Image", "InputField"}},
    {"dropdown", {"Image", "Dropdown"}},
    {"row", {"Row"}},
    {"column", {"Column"}},
    {"grid", {"Grid"}},
    {"figure", {"Figure"}},
};

Node& construct(const Markup& markup, Node& parent) {
    if (markup.tag() == "include") {
        const Document* document = Document::load("scenes/" + markup.get("file", "") + ".xml");
        // The merged markup is built as if the file's root stood here, with the include's
        // attributes taking precedence. If the file fails to load, a node named "missing" takes
        // its place and the rest is still built.
        return document ? construct(markup.including(*document), parent) : parent.addChild("missing");
    }
    Node& node = parent.addChild(markup.get("name", markup.tag()));
    // Kept for copyOf() and for the Binder, which takes file and line from it.
    node.blueprint = std::make_shared<Blueprint>(Blueprint{markup});
    auto widget = widgets.find(markup.tag());
    if (widget == widgets.end()) markup.complain("is no widget and no template");
    else
        for (const char* name : widget->second) addComponent(name, markup, node);
    place(node, markup);

    // The template's children must exist first, since "content" is a path to one of the nodes they
    // create. Children written inside the element then go there, or directly below the node if no
    // path is given. A path that leads nowhere drops them with a complaint.
    addAll(markup.children(Markup::Whose::Template), node);
    Node* inside = &node;
    if (auto path = markup.get("content")) inside = node.find(*path);
    if (!inside) markup.complain("has no place for its content");
    else addAll(markup.children(Markup::Whose::Added), *inside);
    markup.complainOfUnread();
    return node;
}

void bind(Node& node) {
    // The size is read again in each round, so the walk copes with a list that grows while parts()
    // runs.
    for (size_t i = 0; i < node.components().size(); i++) {
        Component& component = *node.components()[i];
        Binder binder(node);
        component.parts(binder);
    }
    for (size_t i = 0; i < node.children().size(); i++) bind(*node.children()[i]);
}

}  // namespace

// emplace keeps the first kind under a name; a later one with the same name is ignored.
void addComponentKind(std::string_view name, ComponentKind kind) { kinds().emplace(name, kind); }

const ComponentKind* findComponent(std::string_view name) {
    auto found = kinds().find(name);
    return found == kinds().end() ? nullptr : &found->second;
}

Node& build(const Markup& markup, Node& parent) {
    // Below a hidden node, so that no hook runs before all nodes exist and are bound.
    Node& hidden = parent.addChild("being built");
    hidden.hide();
    Node& node = construct(markup, hidden);
    bind(node);
    // Must come before the hidden node is destroyed, which would otherwise take the new tree with
    // it.
    node.moveTo(parent);
    hidden.destroy();
    return node;
}

Node* buildFile(const std::string& scene, Node& parent) {
    const Document* document = Document::load("scenes/" + scene + ".xml");
    return document ? &build(Markup(*document, document->root()), parent) : nullptr;
}

Node* copyOf(const Node& original, Node& parent) {
    if (original.blueprint) return &build(original.blueprint->markup, parent);
    complain(original.path() + " does not come from a scene file and cannot be copied");
    return nullptr;
}

}  // namespace engine
