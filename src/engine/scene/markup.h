#pragma once
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include <pugixml.hpp>

namespace engine {

/// A scene file or the style sheet. Files are cached, since copies of nodes are built from them again.
class Document {
  public:
    /// Null if it cannot be read; the log then names file, line and reason.
    static const Document* load(const std::string& asset);
    /// For tests: a file that only exists in memory.
    static const Document* fromText(const std::string& name, const std::string& text);

    pugi::xml_node root() const { return xml_.document_element(); }
    std::string where(pugi::xml_node element) const;

  private:
    std::string name_, text_;
    pugi::xml_document xml_;
};

/// An element of a scene file with its attributes resolved: its own first, then those of its styles (`style="title"`),
/// then those of its template, in which "$name" is replaced by the element's attribute.
class Markup {
  public:
    Markup(const Document& document, pugi::xml_node element, std::shared_ptr<const Markup> user = nullptr);

    /// An element that stands for a whole file: its attributes come before those of the file's root.
    Markup including(const Document& file) const;

    const std::string& tag() const { return tag_; }
    /// A tag that begins with a capital letter is a component of the element around it.
    bool isComponent() const { return std::isupper(uint8_t(tag_[0])); }
    std::optional<std::string> get(const char* name) const;
    std::string get(const char* name, const std::string& otherwise) const { return get(name).value_or(otherwise); }
    /// Selects the template's own children, or those that the element and the templates around it add.
    enum class Whose { Template, Added };
    std::vector<Markup> children(Whose whose) const;
    std::string where() const { return sources_.front().document->where(sources_.front().element); }
    void complain(const std::string& what) const;
    /// Reports each attribute that no code has read; only the first time, not for every copy.
    void complainOfUnread() const;

  private:
    struct Source {
        const Document* document;
        pugi::xml_node element;
        std::shared_ptr<const Markup> user;  ///< the element that stands for this template
        pugi::xml_node declaration;          ///< the template, whose attributes are its parameters
    };
    void markRead(const char* name) const;
    void follow();
    void addLooks(const Source& source, const std::string& names);
    std::string fill(const Source& source, std::string value) const;

    std::string tag_;
    std::vector<Source> sources_;
    struct Read {
        std::set<std::string> names;  ///< the attributes that were read
        bool checked = false;
    };
    std::shared_ptr<Read> read_ = std::make_shared<Read>();
};

/// The style sheet: named colours, looks and templates for every screen.
namespace style {
const pugi::xml_node* look(const std::string& name);
const pugi::xml_node* templateFor(const std::string& tag);
const Document& document();
/// "gold" or "#FFD368".
std::optional<std::string> colour(const std::string& name);
}  // namespace style

}  // namespace engine
