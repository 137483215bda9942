/*
 * Loads XML files and answers what an element says once its looks, templates and includes are
 * taken together. A Markup holds a list of sources, nearest first: the element, its looks, then
 * the element its template begins with, and so on. follow() builds that list, get() takes the
 * first source that has the attribute, and fill() replaces "$name" by what the user of the
 * template wrote. Documents stay in a cache because sources hold bare pointers and XML handles
 * into them. Reads are recorded so that attributes nobody asked for can be reported.
 */
#include "engine/scene/markup.h"

#include <cstring>

#include "engine/base/log.h"
#include "engine/platform/files.h"

namespace engine {

// --- files ---

static std::unordered_map<std::string, std::unique_ptr<Document>>& documents() {
    static std::unordered_map<std::string, std::unique_ptr<Document>> all;
    return all;
}

const Document* Document::fromText(const std::string& name, const std::string& text) {
    auto document = std::make_unique<Document>();
    document->name_ = name;
    // The text is kept beside the parsed tree because where() counts its line breaks.
    document->text_ = text;
    auto result = document->xml_.load_buffer(document->text_.data(), document->text_.size(),
                                             pugi::parse_default | pugi::parse_trim_pcdata);
    if (!result) {
        auto line = 1 + std::count(text.begin(), text.begin() + std::min(result.offset, ptrdiff_t(text.size())), '\n');
        engine::complain(name + ":" + std::to_string(line) + ": " + result.description());
        return nullptr;
    }
    // The map owns the document through a pointer, so its address survives growth of the map.
    // Loading another text under the same name frees the earlier document; no Markup may still
    // refer to it.
    return (documents()[name] = std::move(document)).get();
}

const Document* Document::load(const std::string& asset) {
    // Only documents that parsed are found here, so a file that failed is read and reported again
    // on the next request.
    if (auto known = documents().find(asset); known != documents().end()) return known->second.get();
    auto text = readAsset(asset);
    if (text) return fromText(asset, *text);
    engine::complain("there is no file " + asset);
    return nullptr;
}

std::string Document::where(pugi::xml_node element) const {
    // pugixml gives a negative offset when the position is unknown; the line is then reported as
    // 0.
    auto offset = element.offset_debug();
    auto line =
        offset < 0 ? 0 : 1 + std::count(text_.begin(), text_.begin() + std::min(offset, ptrdiff_t(text_.size())), '\n');
    return name_ + ":" + std::to_string(line);
}

// --- the style sheet ---

namespace style {
namespace {

struct Sheet {
    const Document* document = nullptr;
    // These are handles into the sheet's document, not copies. When a name occurs twice within a
    // kind, the later entry replaces the earlier.
    std::unordered_map<std::string, pugi::xml_node> looks, templates;
    std::unordered_map<std::string, std::string> colours;

    Sheet() {
        static const char* const empty = "<style/>";
        document = Document::load("style.xml");
        // With an empty sheet all lookups simply find nothing, so scenes can be built without
        // style.xml.
        if (!document) document = Document::fromText("no style sheet", empty);
        for (pugi::xml_node n : document->root().children()) {
            std::string kind = n.name(), name = n.attribute("name").value();
            if (kind == "colour") colours[name] = n.attribute("value").value();
            else if (kind == "look") looks[name] = n;
            else if (kind == "template" && n.first_child()) templates[name] = n;
            else complain(document->where(n) + ": expected a colour, a look or a template with an element");
        }
    }
    static const pugi::xml_node* in(const std::unordered_map<std::string, pugi::xml_node>& map,
                                    const std::string& name) {
        auto found = map.find(name);
        return found == map.end() ? nullptr : &found->second;
    }
};

const Sheet& sheet() {
    // Made on first use and constant from then on, which keeps the pointers returned by look() and
    // templateFor() valid.
    static const Sheet one;
    return one;
}

}  // namespace

const pugi::xml_node* look(const std::string& name) { return Sheet::in(sheet().looks, name); }
const pugi::xml_node* templateFor(const std::string& tag) { return Sheet::in(sheet().templates, tag); }
const Document& document() { return *sheet().document; }
std::optional<std::string> colour(const std::string& name) {
    auto found = sheet().colours.find(name);
    return found == sheet().colours.end() ? std::nullopt : std::optional(found->second);
}

}  // namespace style

// --- elements ---

Markup::Markup(const Document& document, pugi::xml_node element, std::shared_ptr<const Markup> user)
    : tag_(element.name()), sources_{{&document, element, std::move(user), {}}} {
    follow();
}

Markup Markup::including(const Document& file) const {
    // The copy shares read_, so "file", already read from the include element, still counts as
    // read. The root is added without a user, so a "$" in its attributes stays as written.
    Markup whole = *this;
    whole.tag_ = file.root().name();
    whole.sources_.push_back({&file, file.root(), nullptr, {}});
    whole.follow();
    return whole;
}

void Markup::follow() {
    // An element's own looks come after its own attributes; then its template, if it stands for one, and so on.
    for (int depth = 0; depth < 9; depth++) {
        // A copy, because addLooks() appends to sources_ and could move the element that a
        // reference points to.
        const Source now = sources_.back();
        markRead("style");
        if (auto names = now.element.attribute("style")) addLooks(now, fill(now, names.value()));
        const pugi::xml_node* found = style::templateFor(tag_);
        if (!found) return;
        // The user is a snapshot of everything gathered so far, so "$name" in the template also
        // sees values from the element's looks and from outer templates.
        auto user = std::make_shared<Markup>(*this);
        // Parameters that the template declares count as known even if its inside never uses them.
        // The mark reaches this markup too, as the snapshot shares read_.
        for (pugi::xml_attribute given : found->attributes()) user->markRead(given.name());
        tag_ = found->first_child().name();
        sources_.push_back({&style::document(), found->first_child(), std::move(user), *found});
    }
    // Reached after nine templates in a row, as when two stand for each other. The limit ends such
    // a circle, and the sources gathered until then remain.
    complain("its template stands for itself");
}

void Markup::addLooks(const Source& source, const std::string& names) {
    for (size_t from = 0; from < names.size();) {
        size_t to = std::min(names.find(' ', from), names.size());
        std::string name = names.substr(from, to - from);
        // Looks are added in the order written, so for "title big" an attribute in both comes from
        // "title". They take the user of the element that names them, which lets a look contain
        // "$name" as well. A "style" attribute on a look itself is not followed.
        if (const pugi::xml_node* look = style::look(name))
            sources_.push_back({&style::document(), *look, source.user, {}});
        else if (!name.empty()) complain("no look is called '" + name + "'");
        // Steps over the space. Two spaces in a row yield an empty name, which is skipped without
        // complaint.
        from = to + 1;
    }
}

std::string Markup::fill(const Source& source, std::string value) const {
    if (!source.user) return value;
    for (size_t at = value.find('$'); at != value.npos; at = value.find('$', at)) {
        size_t end = at + 1;
        while (end < value.size() && (std::isalnum(uint8_t(value[end])) || value[end] == '-')) end++;
        std::string name = value.substr(at + 1, end - at - 1);
        // The user resolves its own looks and templates in turn, so a value can pass through
        // several nested templates.
        auto given = source.user->get(name.c_str());
        if (!given) {
            // The template itself tells what holds when the element says nothing.
            pugi::xml_node declaration = source.element;
            // A look has no template above it, so the climb ends at a null handle. pugixml answers
            // that with an empty value, and the "$name" vanishes.
            while (declaration && std::string_view(declaration.name()) != "template")
                declaration = declaration.parent();
            given = declaration.attribute(name.c_str()).value();
        }
        value.replace(at, end - at, *given);
        // Continues behind the inserted value, so a "$" inside it is not expanded again. With who
        // = "Ann", "Hi $who!" becomes "Hi Ann!" and the search goes on at position 6.
        at += given->size();
    }
    return value;
}

std::optional<std::string> Markup::get(const char* name) const {
    markRead(name);
    // What a template can be told is meant for its inside, not for the widget that it begins with.
    size_t first = sources_.size();
    // Walks back to the innermost template that declares this attribute and starts there; with
    // none it ends at 0, the element itself. If "card" declares "title", then get("title") on a
    // card skips the card's own value, which is reached through "$title" instead. "name" is exempt
    // because it is the template's own name; otherwise a node's name would be lost.
    while (--first > 0 && (!sources_[first].declaration.attribute(name) || !std::strcmp(name, "name"))) {
    }
    for (size_t i = first; i < sources_.size(); i++) {
        const Source& source = sources_[i];
        // Presence decides, not content: an empty attribute hides the same one in later sources.
        if (auto attribute = source.element.attribute(name)) return fill(source, attribute.value());
        // The words between the tags are the attribute "text".
        if (!std::strcmp(name, "text") && *source.element.child_value())
            return fill(source, source.element.child_value());
    }
    return {};
}

std::vector<Markup> Markup::children(Whose whose) const {
    size_t last = sources_.size();
    // Looks have no children to build, so this finds the last source that is a real element.
    while (std::string_view(sources_[--last].element.name()) == "look") {
    }
    std::vector<Markup> all;
    // With sources card, look, image, last is 2: Template visits 2, Added visits 1 and 0, inner
    // ones first. Without a template or include last is 0, so an element's own children count as
    // Template and Added is empty.
    for (size_t i = whose == Whose::Template ? last + 1 : last; i-- > (whose == Whose::Template ? last : 0);) {
        if (std::string_view(sources_[i].element.name()) == "look") continue;
        // The children inherit the user, so "$name" works at any depth of a template.
        for (pugi::xml_node child : sources_[i].element.children())
            if (child.type() == pugi::node_element) all.emplace_back(*sources_[i].document, child, sources_[i].user);
    }
    return all;
}

void Markup::complain(const std::string& what) const { engine::complain(where() + ": <" + tag_ + "> " + what); }

void Markup::markRead(const char* name) const {
    // Once the report is done nothing more is recorded, so the freed list does not fill up again.
    if (!read_->checked) read_->names.insert(name);
}

void Markup::complainOfUnread() const {
    if (std::exchange(read_->checked, true)) return;
    // Freed here: every node keeps its markup, and these lists were a third of the game's memory.
    const std::set<std::string> read = std::exchange(read_->names, {});
    // Only the attributes on the scene file's own element are checked, not those of looks or
    // templates. Call this after the last reader, or attributes still to be read would be
    // reported.
    for (pugi::xml_attribute attribute : sources_.front().element.attributes())
        if (!read.count(attribute.name()))
            complain(std::string("does not know '") + attribute.name() + "'; it knows " + [&] {
                std::string known;
                for (auto& name : read) known += (known.empty() ? "" : ", ") + name;
                return known;
            }());
}

}  // namespace engine
