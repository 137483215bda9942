// Enhancing, which the code calls `Reinforce`: three copies of an item raise its enhancement level by one.
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "upgrades/forge/forge_work.h"

using enum EITEM_TYPE;

namespace {

constexpr int copies = 3;

// Null if the item's data is not a tier item's row, which isFresh and IsMaxReinforceLevel test
// for.
const TierItemDataBase* rowOf(const UserDetailItemData& item) {
    return dynamic_cast<const TierItemDataBase*>(game().DataManager()->GetItemData(item.id));
}
bool IsEquippedItem(const UserDetailItemData& item) {
    return game().ItemManager()->GetUserDetailItemEquippedItem(item);
}

/// A fresh copy, not one that somebody has worked on.
bool isFresh(const UserDetailItemData& item) {
    // A record of another type fails the cast and is never fresh. Experience up to and including
    // the row's minimum still counts as untouched.
    const auto* copy = dynamic_cast<const UserDetailReinforceableItem*>(&item);
    const TierItemDataBase* row = rowOf(item);
    return copy && row && !copy->reinforcementlevel && copy->exp <= row->target_eveloution_exp_min &&
           !IsEquippedItem(item);
}

// Levels run from 0 to one below the maximum: with a maximum of 10, level 8 can still rise, but 8
// + 1 = 9 is the last, since 9 + 1 reaches 10. An item without a level row counts as finished too,
// so nobody goes on to read a chance that is not there.
bool IsMaxReinforceLevel(const UserDetailReinforceableItem& target) {
    const auto* item = rowOf(target);
    const auto* level =
        item ? game().DataManager()->GetReinforceableItemLevelPerData(*item, target.reinforcementlevel) : nullptr;
    return !level || target.reinforcementlevel + 1 >= level->reinforce_max_level;
}

// The level before is passed in because the target's own record has been handed to ReinforceItem
// by the time this runs.
void SetupReinforceTierItem(const ForgePreview& done, int levelBefore) {
    EnhanceResultPanel::Show({.kind = "name_enhance",
                              .item = done.after.item,
                              .badge = done.after.badge,
                              .before = levelBefore,
                              .after = levelBefore + 1,
                              .rows = done.rows,
                              .levelPrefix = "+"});
}

class UIBlacksmithPopup_Reinforce : public ForgeWork {
  public:
    UIBlacksmithPopup_Reinforce() {
        kinds = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_CARAVAN_EQUIPMENT};
        hasTarget = true;
        nothingToFill = "같은 등급의 아이템이 부족합니다.";
    }

    // A null answer lets the card in. The empty text comes first: once the bench is full or the
    // target is finished, the differences between cards no longer matter.
    const char* whyNot(const Bench& bench, const UserDetailItemData& more) const override {
        if (bench.amount() >= copies || IsMaxReinforceLevel(*bench.target)) return "";
        if (more.id != bench.target->id) return "동일한 장비로만 강화할 수 있습니다.";
        return IsEquippedItem(more) ? "장착중인 아이템입니다." : nullptr;
    }

    // Stricter than whyNot: a copy that has been enhanced, or has gained experience beyond the
    // minimum, passes there but not here.
    bool fills(const Bench& bench, const UserDetailItemData& more) const override {
        return bench.amount() < copies && more.id == bench.target->id && isFresh(more);
    }

    ForgePreview preview(const Bench& bench) const override {
        const DataManager& data = *game().DataManager();
        const TierItemDataBase* item = rowOf(*bench.target);
        const int level = bench.target->reinforcementlevel;
        ForgePreview preview;
        preview.isLast = IsMaxReinforceLevel(*bench.target);
        preview.before = {item, "+" + twoDigits(level), bench.target};
        if (preview.isLast) preview.note = nameOf("name_reinforce_at_max");
        else {
            // The level row can be read without a test here, because IsMaxReinforceLevel has
            // already answered true for a missing one.
            const float chance = data.GetReinforceableItemLevelPerData(*item, level)->reinforce_probability;
            preview.note = ownText("성공 확률 : {0}", {withDecimals(chance)});
            preview.after = {item, "+" + twoDigits(level + 1)};
            preview.text = std::to_string(bench.amount()) + " / " + std::to_string(copies);
            preview.needed = preview.slots = copies;
            preview.gauge = double(bench.amount()) / copies;
        }
        // At the last level the null item tells compare that there is no next state. Otherwise the
        // values of this level are set against those of the next, such as 3 against 4.
        preview.rows = forge::compare(*item, data.GetReinforceableItemLevelAddtiveValue(*item, level),
                                      preview.isLast ? nullptr : item,
                                      data.GetReinforceableItemLevelAddtiveValue(*item, level + 1));
        return preview;
    }

    std::string work(const Bench& bench) const override {
        if (IsMaxReinforceLevel(*bench.target)) return "현재 아이템은 최대 강화 레벨이라 더 이상 합성할수 없습니다.";
        if (bench.amount() < copies) return "같은 등급의 아이템이 부족합니다.";
        // The level and the preview are taken before the materials are paid and the target is
        // changed, because both read the live record. Taken afterwards, they could no longer
        // describe the step that the result panel shows, such as +4 to +5.
        const int level = bench.target->reinforcementlevel;
        const ForgePreview done = preview(bench);
        if (!forge::materialsOf(bench).pay()) return nothingToFill;
        game().ItemManager()->ReinforceItem(*bench.target);
        SetupReinforceTierItem(done, level);
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> reinforcement() { return std::make_unique<UIBlacksmithPopup_Reinforce>(); }
