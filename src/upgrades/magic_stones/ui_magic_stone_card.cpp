/*
 * Fills the widgets that show magic stones: the card of an owned stone, the slot used in
 * synthesis, the result card and the set card. Each setup method looks up the static data behind
 * the record it gets and writes names, colours, icons and stat rows into bound parts or into child
 * nodes found by path. Clicks are handed on through callbacks that the owner sets, so these
 * widgets change no saved data themselves.
 */
#include "upgrades/magic_stones/ui_magic_stone_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "items/bag/item_properties.h"
#include "items/item_manager.h"
#include "save/owned_items.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIMagicStoneCard);
COMPONENT(UIMagicStoneItemSlot);
COMPONENT(UIMagicStoneInforamtionCard);
COMPONENT(UIMagicStoneSetEffectInformationCard);

void UIMagicStoneCard::parts(Binder& b) {
    b("UIItemCard", m_UIItemCard);
    b("NameText", nameText_);
    b("Lines", lines_);
    b("SelectedPanel", selected_);
}

/// A touch is meant for the whole card.
void UIMagicStoneCard::onCreated() {
    m_UIItemCard->GetInfoButton()->enable(false);
    if (auto* button = node().get<Button>())
        button->clicked.add(this, [this] {
            // The callback is copied before the call, since setting the card up again assigns a
            // new function to touched while the old one is still running.
            if (const auto act = touched) act();  // which sets this card up again
        });
}

// The mark starts hidden, so a card that is set up again does not keep the socket icon of its
// former stone. A stone is recognised by its sub id, as several stones can share one item id.
static void showSocket(Node& mark, const UserDetailMagicStoneData& stone) {
    mark.hide();
    for (const SlotAddress& socket : ItemManager::magicStoneSockets()) {
        const UserDetailItemData* set = game().UserManager()->worn(socket);
        if (!set || set->subid != stone.subid) continue;
        mark.get<Image>()->setSprite("icon/" + outlineOf(socket));
        mark.show();
    }
}

// The sub id is stored before the lookup, so subId() answers for this stone even if its item data
// is missing; the rest of the card then stays as it was.
void UIMagicStoneCard::SetUp(const UserDetailMagicStoneData& stone) {
    subId_ = stone.subid;
    const ItemDataBase* item = game().DataManager()->GetItemData(stone.id);
    if (!item) return;
    m_UIItemCard->Setup(item, stone);
    m_UIItemCard->SetActiveEquipped(game().ItemManager()->GetUserDetailItemEquippedItem(stone));
    if (Node* mark = node().find("SocketIcon")) showSocket(*mark, stone);
    nameText_->setText(nameOf(item->textcode_name));
    nameText_->colour = game().ResourcesManager()->GetRatingColor(stone.ratingType);
    fill<UIStatsInfo>(*lines_, statsOf(*item, stone),
                      [](UIStatsInfo& row, const ItemProperty::Line& line) { row.Setup(line.name, line.value); });
}

// --- synthesis ---

void UIMagicStoneItemSlot::onCreated() {
    node().first<UIItemCard>()->SetActiveItemCardButton(false);
    // The slots of the circle have no buttons. A callback is copied because it sets this slot up again.
    auto forward = [this](const char* path, const std::function<void()>& callback) {
        // The reference leads to the member itself, so a function assigned to touched or cancelled
        // after onCreated is the one that runs.
        if (Node* button = node().find(path))
            button->get<Button>()->clicked.add(this, [&callback] {
                const auto copy = callback;
                copy();
            });
    };
    forward("Touch", touched);
    forward("Chosen/CancelButton", cancelled);
}

void UIMagicStoneItemSlot::SetUp(const UserDetailMagicStoneData* stone) {
    UIItemCard& card = *node().first<UIItemCard>();
    card.node().show(stone);
    if (stone) card.Setup(game().DataManager()->GetItemData(stone->id), *stone);
}

void UIMagicStoneItemSlot::SetActiveEquipped(bool on, int number) {
    node().find("Chosen")->show(on);
    node().find("Chosen/Number")->get<Text>()->setText(std::to_string(number));
}

void UIMagicStoneInforamtionCard::highlight() { node().get<Motion>()->play(); }

// --- sets ---

void showSet(Node& rows, const MagicStoneSetEffectData& row) {
    // The order here is the order of the rows: strength, then health. An amount of 0 still gets
    // its row.
    const std::pair<ESTATUS_TYPE, int> stats[] = {{ESTATUS_TYPE::ST_STRENGTH, row.strength_addtive_amount},
                                                  {ESTATUS_TYPE::ST_HEALTH_POINT, row.health_addtive_amount}};
    fill<UIStatsInfo>(rows, stats, [](UIStatsInfo& line, auto& stat) {
        line.Setup(stat.first, changeText(stat.second, Measure::Amount));
    });
}

void UIMagicStoneSetEffectInformationCard::parts(Binder& b) {
    b("NameText", nameText_);
    b("ExplainText", explainText_);
    b("Stats", stats_);
    b("Marks", marks_);
    b("Active", active_);
}

void UIMagicStoneSetEffectInformationCard::Setup(const MagicStoneSetEffectData& row) {
    nameText_->setText(nameOf(row.textcode_name));
    explainText_->setText(explanationOf(row.textcode_explain));
    showSet(*stats_, row);
    std::vector<ERATING_TYPE> wanted;
    // The index is the rating and the value is how many stones of it are needed. Counts of 0, 2, 1
    // become the ratings 1, 1, 2, and so three marks.
    for (size_t rating = 0; rating < row.rating_count.size(); rating++)
        wanted.insert(wanted.end(), size_t(row.rating_count[rating]), ERATING_TYPE(rating));
    fill(*marks_, wanted, [](Node& mark, ERATING_TYPE rating) {
        mark.get<Image>()->setSprite(game().ResourcesManager()->GetItemCardSprite(rating));
        mark.first<Text>()->setText(DataManager::GetRatingTypeName(rating));
    });
    // Setup clears the active mark, so SetupActiveSetEffect has to be called after it.
    active_->hide();
}
