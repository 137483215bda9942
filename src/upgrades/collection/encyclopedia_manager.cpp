/*
 * Turns the saved collection into active parts, one per category and row whose tier is within the
 * rank and whose required count is met, and puts their sum on the hero's strength and stamina. A
 * full rebuild in `Setup()` runs at creation and whenever the rank or the amplifier changes.
 * Between rebuilds, newly obtained items go through `AddEncyclopediaData()`, which may append a
 * part and raise `changed_`; `onLateFrame()` then publishes the new sum.
 */
#include "upgrades/collection/encyclopedia_manager.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

using Row = EncyclopediaBaseData;

COMPONENT(EncyclopediaManager);
MANAGER(EncyclopediaManager, "EncyclopediaManager");

static const std::vector<Row>& rows() { return game().DataManager()->serializableEncyclopediaData.datas; }
static UserEncyclopediaData& collection() { return game().UserManager()->m_UserEncyclopediaData; }
static int rank() { return game().UserManager()->m_UserInfoData.level; }
// Parts store amplified values, so a change in this calculation makes all of them outdated.
static double amplify(double base) { return game().NumericalControlManager()->m_Encyclopedia.GetCalculateValue(base); }

// The inventory has to be registered before `Setup()`, which counts what the saved collection
// holds. The subscription covers items obtained from then on.
void EncyclopediaManager::onCreated() {
    ItemManager& items = *game().ItemManager();
    // For saves from before the collection, and for what the prologue gave.
    for (const CollectionCategory& category : CollectionCategory::all())
        for (const UserDetailItemData* owned : items.GetUserDetailItemInInventory(category.kind))
            collection().AddEncyclopediaData(items.GetItemData(owned->id));
    items.added.add(this, [this](const ItemDataBase& item, double) { AddEncyclopediaData(&item); });
    Setup();
}

void EncyclopediaManager::onLateFrame() {
    // Amplifying a fixed 100 gives a number to compare without tracking what feeds the amplifier.
    // `Setup()` publishes the bonuses itself and clears `changed_`, so the next line does not do
    // the work twice.
    if (m_adventurerLevel != rank() || amplified_ != amplify(100)) Setup();
    if (changed_) putBonuses();
}

// Starts from an empty list, so no part can be doubled. Clearing it also invalidates pointers
// obtained from `activePart()`.
void EncyclopediaManager::Setup() {
    parts_.clear();
    m_adventurerLevel = rank();
    amplified_ = amplify(100);
    for (const Row& row : rows())
        for (const CollectionCategory& category : CollectionCategory::all())
            if (row.level <= m_adventurerLevel && category.countAt(row.level) >= row.*category.required)
                CreateNewEncyclopediaData(category, &row);
    putBonuses();
}

void EncyclopediaManager::putBonuses() {
    changed_ = false;
    auto& all = *game().NumericalControlManager();
    const EncyclopediaData sum = total();
    all.put("Encyclopedia", {{all.m_PlayerStatus[ESTATUS_TYPE::ST_STRENGTH], sum.strength, EOPERATOR_TYPE::OT_PLUS},
                             {all.m_PlayerStatus[ESTATUS_TYPE::ST_STAMINA], sum.stamina, EOPERATOR_TYPE::OT_PLUS}});
}

// A null row is accepted and ignored, which lets callers pass on a failed lookup. Duplicates are
// not checked here; `AddEncyclopediaData()` does that beforehand.
void EncyclopediaManager::CreateNewEncyclopediaData(const CollectionCategory& category, const Row* row) {
    if (!row) return;
    parts_.push_back({category.type, row->level, row->step, row->*category.required, amplify(row->*category.strength),
                      amplify(row->*category.stamina)});
    changed_ = true;
}

void EncyclopediaManager::AddEncyclopediaData(const ItemDataBase* item) {
    const CollectionCategory* category = item ? CollectionCategory::of(item->item_type) : nullptr;
    if (!category) return;
    // Saved before the counting below, which would otherwise miss this item. It also comes before
    // the rank test, so an item above the rank is remembered and counts at the rebuild after the
    // rank has risen.
    collection().AddEncyclopediaData(item);
    const int level = static_cast<const TierItemDataBase*>(item)->level;
    if (level <= 0 || level > rank()) return;
    // With no requirement met the step is 0. A step without a row gives no part.
    const int step = GetAvailableEncyclopediaStep(item->item_type, level);
    if (!activePart(category->type, level, step))
        CreateNewEncyclopediaData(*category, first(rows(), &Row::level, level, &Row::step, step));
}

int EncyclopediaManager::GetCurEncyclopediaItemCount(EITEM_TYPE kind, int level) const {
    const CollectionCategory* category = CollectionCategory::of(kind);
    return category ? category->countAt(level) : 0;
}

// Counts the rows of the tier whose requirement is met and uses that number as the step. This
// relies on steps numbered from 1 with rising requirements: for 2, 4 and 6 required, a count of 5
// gives step 2.
int EncyclopediaManager::GetAvailableEncyclopediaStep(EITEM_TYPE kind, int level) const {
    const CollectionCategory* category = CollectionCategory::of(kind);
    const int count = GetCurEncyclopediaItemCount(kind, level);
    return int(std::ranges::count_if(
        rows(), [&](const Row& row) { return category && row.level == level && row.*category->required <= count; }));
}

UserDetailEncyclopediaData* EncyclopediaManager::GetUserDetailEncyclopediaData(const ItemDataBase* item) const {
    return collection().GetUserDetailEncyclopediaData(item);
}

// The pointer leads into `parts_`, so use it at once: adding a part or rebuilding can invalidate
// it.
const EncyclopediaData* EncyclopediaManager::activePart(EENCYCLOPEDIA_TYPE type, int level, int step) const {
    return first(parts_, &EncyclopediaData::encyclopedia_type, type, &EncyclopediaData::level, level,
                 &EncyclopediaData::step, step);
}

EncyclopediaData EncyclopediaManager::total(const CollectionCategory* category) const {
    EncyclopediaData sum;
    for (const EncyclopediaData& part : parts_) {
        if (category && part.encyclopedia_type != category->type) continue;
        sum.strength += part.strength;
        sum.stamina += part.stamina;
    }
    return sum;
}
