/*
 * Fills the rows below "List" with the options and shows the chosen one in "Label". A click on a
 * row closes the list and calls set(), which reports only a real change; setSilently() updates the
 * label without reporting.
 */
#include "engine/widgets/dropdown.h"

#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"

namespace engine {

COMPONENT(Dropdown);

void Dropdown::setOptions(const std::vector<std::string>& options) {
    options_ = options;
    Node* list = node().find("List");
    if (!list || list->children().empty()) return;
    const Node& pattern = *list->children().front();
    // The first row serves as the pattern for as many copies as are lacking.
    while (list->children().size() < options.size())
        if (!copyOf(pattern, *list)) return;
    for (size_t i = 0; i < list->children().size(); i++) {
        Node& row = *list->children()[i];
        // Surplus rows are hidden, not removed, so a longer list can use them again.
        row.show(i < options.size());
        if (i >= options.size()) continue;
        if (Text* words = row.first<Text>()) words->setText(options[i]);
        Button& button = row.need<Button>();
        // Rows are reused, so the handler of an earlier call has to go before a new one is added.
        button.clicked.remove(this);
        button.clicked.add(this, [this, i] {
            open(false);
            set(int(i));
        });
    }
    setSilently(value_);
}

void Dropdown::setSilently(int value) {
    if (value < 0 || value >= int(options_.size())) return;
    value_ = value;
    if (Node* label = node().find("Label"))
        if (Text* words = label->first<Text>()) words->setText(options_[size_t(value)]);
}

void Dropdown::set(int value) {
    if (value == value_ || value < 0 || value >= int(options_.size())) return;
    setSilently(value);
    changed(value);
}

bool Dropdown::isOpen() const {
    const Node* list = node().find("List");
    return list && list->isShown();
}

void Dropdown::open(bool on) {
    if (Node* list = node().find("List")) list->show(on && usable);
}

}  // namespace engine
