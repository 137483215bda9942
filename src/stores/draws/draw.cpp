/*
 * Answers what a draw from a box costs, whether it can be made now and what it hands out. A
 * DrawBox ties a box type to its ticket, and looks up its table row and the player's record on
 * demand. A Draw is one option of such a box; the free one costs nothing but then has to rest.
 * purchase() bundles the answers into a Purchase, whose deliver step draws the items and whose
 * done step starts the rest and passes the items on to be shown.
 */
#include "stores/draws/draw.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "data/rows.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"

using enum EBOX_TYPE;

static ItemManager& items() { return *game().ItemManager(); }
static UserManager& saved() { return *game().UserManager(); }

const std::vector<DrawBox>& DrawBox::all() {
    // Built once and kept, so a Draw can hold a pointer to an entry. The first two boxes share one
    // kind of ticket.
    static const std::vector<DrawBox> boxes = {
        {BT_EQUIPMENT, "장비", itemId::equipmentDraw, "캐릭터 무기, 방패, 헬멧, 갑옷, 벨트, 신발 획득 가능"},
        {BT_ACC, "악세사리", itemId::equipmentDraw, "캐릭터 귀걸이, 목걸이, 팔찌, 반지 획득 가능"},
        {BT_FAIRY_EQUIPMENT, "요정 장비", itemId::fairyGearDraw, "요정 날개, 몸체, 광배, 이슬 획득 가능"},
        {BT_CARAVAN_EQUIPMENT, "카라반 장비", itemId::caravanPartDraw, "카라반 핸들, 바퀴, 서스펜션, 부스터 획득 가능"},
        {BT_MAGICSTONE, "매직스톤", itemId::magicStoneDraw, "매직 스톤 획득 가능"},
        {BT_FAIRY_MATERIAL, "요정정수", itemId::essenceDraw, "요정 정수 획득 가능"},
        {BT_BREAKTHROUGHSCROLL, "돌파의서", itemId::breakthroughDraw, "돌파의 서 획득 가능"},
    };
    return boxes;
}

const BoxItemData* DrawBox::row() const {
    return first(game().DataManager()->serializableBoxItemData.datas, &BoxItemData::box_type, kind);
}

// Null without a table row, and the record itself may be missing as well, so callers test the
// result.
UserDetailBoxItemData* DrawBox::record() const {
    const BoxItemData* box = row();
    return box ? saved().m_UserItemData.GetUserDetailBoxItemData(box->id) : nullptr;
}

bool DrawBox::hasLevelRewardWaiting() const {
    // With level 5 and receive_step 3, rewards are still waiting; once both are equal, none are.
    return !levelsGiveBonus() && record() && record()->receive_step < record()->level;
}

int Draw::extra() const {
    const auto* record = box->record();
    const auto* level = record ? game().DataManager()->GetBoxLevelPerData(box->kind, record->level) : nullptr;
    // Only the last option gets the level's bonus items. Without a record or a level row there are
    // none.
    return level && option == options - 1 ? level->addtive_box_item_amount : 0;
}

int64_t Draw::restsUntil() const {
    // Paid options return 0, a time long past, so rests() is false for them.
    return isFree() ? saved().m_UserStoreData.GetItemBoxStoreResetTimeStamp(box->row()->id) : 0;
}
bool Draw::rests() const { return restsUntil() > game().TimeManager()->GetTimeStamp(); }

DropItemData Draw::price() const {
    const ItemDataBase* ruby = game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_RUBY);
    // Zero rubies and not an empty item, because purchase() reads the item's id and name.
    if (isFree()) return {ruby, 0};
    const UserDetailItemData* tickets = items().GetUserDetailItemData(box->ticket);
    // Tickets must cover the whole draw: with 9 tickets, a draw of 10 is priced fully in rubies.
    // Bonus items need no tickets.
    if (tickets && tickets->count >= amount()) return {items().GetItemData(box->ticket), double(amount())};
    // The option is also the index of its price, and at() throws if the row has no such entry.
    return {ruby, box->row()->prices.at(size_t(option))};
}

bool Draw::isAffordable() const { return Cost::of(price()).isAffordable(); }

bool Draw::hasRoom(int spare) const {
    const EITEM_TYPE kind = ItemManager::GetBoxTypeTargetItemType(box->kind);
    return items().GetItenInventoryAvailableQuantity(kind) >= amount() + spare;
}

Purchase Draw::purchase(std::function<void(const std::vector<const ItemDataBase*>&)> show) const {
    // Settled once here, so the question and the cost name the same currency even if the number of
    // tickets changes later.
    const DropItemData cost = price();
    const char* question = cost.itemDataBase->id == box->ticket ? "notice_spend_tickets" : "notice_purchase_item_00";
    // Shared, because deliver fills the list and done reads it, and each lambda holds its own copy
    // of what it captures.
    const auto drawn = std::make_shared<std::vector<const ItemDataBase*>>();
    return {
        .limit = [*this] { return rests() ? "이미 무료 뽑기를 사용하셨습니다." : ""; },
        .cost = Cost::of(cost),
        .room = {ItemManager::GetBoxTypeTargetItemType(box->kind), amount()},
        .question = {isFree() ? "" : question, {nameOf(cost.itemDataBase->textcode_name), plainNumber(cost.count)}},
        .deliver =
            [*this, drawn] {
                *drawn = items().PurchaseItemBox(*box->row(), amount() + extra());
                // A draw that gave nothing is reported as false.
                return !drawn->empty();
            },
        .done =
            [*this, drawn, show] {
                const BoxItemData& row = *box->row();
                // Sets the time that restsUntil() reads back, so the limit above refuses the next
                // free draw until then.
                if (isFree())
                    saved().m_UserStoreData.SetItemBoxStoreResetTimeStamp(
                        row.id, game().TimeManager()->GetTimeStampAdd(row.free_reset_time_day, row.free_reset_time_hour,
                                                                      row.free_reset_time_min, 0));
                items().drawn(*drawn);
                show(*drawn);
            },
    };
}

bool drawWaitsIn(const DrawBox& box) {
    // Both draws below read the row without a test.
    if (!box.row()) return false;
    const Draw free{&box, 0}, single{&box, 1};
    // True if the free draw is ready or the single draw can be paid with a ticket. The latter
    // shows in the item type: price() names the ticket if there are enough and otherwise falls
    // back to rubies, which are goods.
    return !free.rests() || single.price().itemDataBase->item_type != EITEM_TYPE::IT_GOODS;
}
