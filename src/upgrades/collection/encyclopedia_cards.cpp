/*
 * Draws the library's three kinds of cards from the saved collection, the encyclopedia rows and
 * the bonuses held by `EncyclopediaManager`. The summary card adds up stars over one or all
 * categories, while a tier card lists its items and hands each row of its tier to a
 * `UIEncyclopediaStatsInfo`. Tier cards work in two stages: `Setup()` just remembers what to show,
 * and `onFrame()` fills the content when the card comes into view.
 */
#include "upgrades/collection/encyclopedia_cards.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/draw/screen.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"
#include "upgrades/collection/encyclopedia_manager.h"

using namespace engine;
using Row = EncyclopediaBaseData;

COMPONENT(UIEncyclopediaInfoCard);
COMPONENT(UIEncyclopediaStatsInfo);
COMPONENT(UIEncyclopediaCard);

// The summary uses rows of this step alone, so that a tier with several steps is not counted
// several times.
static constexpr int completeStep = 3;

static const std::vector<Row>& rows() { return game().DataManager()->serializableEncyclopediaData.datas; }
static int rank() { return game().UserManager()->m_UserInfoData.level; }
static Text& textOf(Node& node, const char* path) { return *node.find(path)->get<Text>(); }
static Image& imageOf(Node& node, const char* path) { return *node.find(path)->get<Image>(); }

void UIEncyclopediaInfoCard::Setup(const CollectionCategory* category) {
    // Null if the table has no such row for the current rank; `most` then stays 0 and the gauge is
    // empty.
    const Row* top = first(rows(), &Row::level, rank(), &Row::step, completeStep);
    int stars = 0, most = 0, highest = 0;
    for (const CollectionCategory& one : CollectionCategory::all()) {
        if (category && category != &one) continue;
        // Each tier up to the rank adds one star per slot that has reached it. Take rank 3, 4
        // required, and best tiers 3, 3, 2 and 1: the tiers give 4 + 3 + 2 = 9 stars out of 3 * 4
        // = 12.
        for (const Row* row : all(rows(), &Row::step, completeStep))
            if (row->level <= rank()) stars += one.countAt(row->level), highest = std::max(highest, row->level);
        if (top) most += top->level * top->*one.required;
    }
    const EncyclopediaData sum = game().EncyclopediaManager()->total(category);
    Node& card = node();
    textOf(card, "TitleText").setText(nameOf(category ? category->title : "name_encyclopedia_info"));
    imageOf(card, "Icon").setSprite(iconOf(category ? category->icon : "icon_t_library"));
    card.find("Strength")
        ->get<UIStatsInfo>()
        ->Setup(nameOf("name_strength"), "+" + UtilsClass::DoubleToString(sum.strength));
    card.find("Stamina")->get<UIStatsInfo>()->Setup(nameOf("name_stamina"),
                                                    "+" + UtilsClass::DoubleToString(sum.stamina));

    // A single category without stars is shown as unknown. The summary of all categories is not
    // masked, even at 0.
    const bool unknown = category && stars == 0;
    // Guards the division when no maximum was found.
    const float share = most > 0 ? float(stars) / float(most) : 0;
    imageOf(card, "Gauge/Fill").amount = share;
    // The percentage is cut down to a whole number and the decimals are fixed text: 9 of 12 stars
    // reads "75.00%", and 7 of 16 reads "43.00%".
    textOf(card, "Gauge/Text")
        .setText(unknown ? "0%" : std::to_string(int(share * 100)) + (stars ? ".00" : "") + "<size=25>%</size>");
    textOf(card, "Stars/Text")
        .setText(unknown ? "???" : std::to_string(stars) + " / <color=#B7C9FA>" + std::to_string(most) + "</color>");
    card.find("HighRating")->show(category);
    textOf(card, "HighRating/Text").setText(unknown ? "???" : "T " + twoDigits(highest));
}

void UIEncyclopediaStatsInfo::Setup(const CollectionCategory& category, const Row& row) {
    const int count = category.countAt(row.level), required = row.*category.required;
    const bool reachable = rank() >= row.level, bCanActivated = reachable && count >= required;
    // Null while the part is not active; the row then shows a bonus of 0. Rows above the rank are
    // masked altogether.
    const EncyclopediaData* part = game().EncyclopediaManager()->activePart(category.type, row.level, row.step);
    Text& bonus = textOf(node(), "BonusText");
    bonus.setText(reachable ? nameOf("name_strength") + ", " + nameOf("name_stamina") + " +" +
                                  plainNumber(part ? part->stamina : 0)
                            : "????? +?????");
    bonus.colour = Colour::hex(bCanActivated ? "7FE6B0" : "FFFFFF");
    // The count is capped, so 7 slots of 5 required reads "5 / 5".
    textOf(node(), "ProgressText")
        .setText(std::to_string(std::min(count, required)) + " / " + std::to_string(required));
    node().find("Active")->show(bCanActivated);
}

// Keeps the address of the category, which therefore has to outlive the card, as the entries of
// `CollectionCategory::all()` do. Hiding the content marks it as not yet drawn, so a card that is
// reused for another tier gets filled again.
void UIEncyclopediaCard::Setup(const CollectionCategory& category, int level) {
    category_ = &category;
    m_encyclopediaLevel = level;
    node().find("Content")->hide();
}

void UIEncyclopediaCard::onFrame() { showIfOnScreen(); }

void UIEncyclopediaCard::showIfOnScreen() {
    Node& content = *node().find("Content");
    // Visible content means that the card is already filled, which makes the check in each frame
    // cheap.
    if (!category_ || content.isShown()) return;
    // Skips a card that lies wholly beyond one of the two vertical screen edges; one that is
    // partly visible is filled.
    if (const Rect place = node().screenRect(); place.top() < 0 || place.y > screen().pixels().y) return;
    content.show();
    const int level = m_encyclopediaLevel;
    imageOf(content, "Badge").setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(level));
    textOf(content, "Badge/Text").setText(std::to_string(level));
    // Read once for the whole card, because each call builds a new map.
    const auto best = category_->bestTiers();
    fill(*content.find("Items"), category_->itemsOfTier(level), [&](Node& place, const TierItemDataBase* item) {
        // `contains()` has to come before `at()`, which throws for a slot that has no record. A
        // best tier of 6 also unlocks the tier 4 item of that slot, provided the rank is at least
        // 4.
        const bool unlocked = level <= rank() && best.contains(item->slot()) && best.at(item->slot()) >= item->level;
        UIItemCard& card = *place.first<UIItemCard>();
        card.Setup(item);
        card.SetEncyclopediaItemCard(unlocked);
        place.find("Star/On")->show(unlocked);
    });
    fill<UIEncyclopediaStatsInfo>(*content.find("Rows"), all(rows(), &Row::level, level),
                                  [this](auto& line, const Row* row) { line.Setup(*category_, *row); });
}
