// Other things make an item grow into its next tier.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "upgrades/forge/forge_work.h"
#include "world/town_manager.h"

using enum EITEM_TYPE;

namespace {

const DataManager& data() { return *game().DataManager(); }
const TierItemDataBase* rowOf(const UserDetailItemData& item) {
    return dynamic_cast<const TierItemDataBase*>(data().GetItemData(item.id));
}

/// With what was put in.
double experienceOf(const Bench& bench) {
    double sum = bench.target->exp;
    for (auto& put : bench.materials) sum += data().GetEvolutionItemExpTargetItem(put.item->id, put.item->level);
    return sum;
}

/// The tier that so much experience leads to: the item itself while it is not enough.
const TierItemDataBase* reached(const TierItemDataBase& item, double experience) {
    const auto *last = data().GetMaxTierItemToTargetItem(item),
               *tier = data().GetTierItemToTargetItemToEXP(item, experience);
    if (last && experience >= last->target_eveloution_exp_min) tier = last;
    return tier && tier->level > item.level ? tier : &item;
}

bool isLastTier(const TierItemDataBase& item) {
    return item.level >= item.max_level || !data().GetNextTierItemToTargetItem(item);
}

class Evolution : public ForgeWork {
  public:
    Evolution() {
        kinds = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_CARAVAN_EQUIPMENT};
        hasTarget = true;
    }

    const char* whyNot(const Bench& bench, const UserDetailItemData& more) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        if (isLastTier(item)) return "";
        if (game().ItemManager()->GetUserDetailItemEquippedItem(more)) return "장착중인 아이템입니다.";
        const auto* last = data().GetMaxTierItemToTargetItem(item);
        return last && experienceOf(bench) > last->target_eveloution_exp_max ? "아이템을 더 추가 할 수 없습니다."
                                                                             : nullptr;
    }

    /// Until the next tier is reached, and nothing beyond it.
    bool fills(const Bench& bench, const UserDetailItemData& more) const override {
        return reached(*rowOf(*bench.target), experienceOf(bench)) == rowOf(*bench.target) && !whyNot(bench, more);
    }

    ForgePreview preview(const Bench& bench) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        ForgePreview preview;
        preview.before = {&item, "", bench.target};
        preview.isLast = isLastTier(item);
        if (preview.isLast) {
            preview.text = "(MAX LEVEL)";
            preview.gauge = 1;
            preview.rows = forge::compare(item, 0, nullptr, 0);
            return preview;
        }
        const double experience = experienceOf(bench);
        const TierItemDataBase* to = reached(item, experience);
        const double from = to->target_eveloution_exp_min, until = to->target_eveloution_exp_max;
        preview.text = numberText(experience, Measure::Amount) + " / " + numberText(until, Measure::Amount);
        preview.start = numberText(from, Measure::Amount);
        preview.gauge = std::clamp((experience - from) / (until - from), 0., 1.);
        if (to == &item) to = data().GetNextTierItemToTargetItem(item);
        preview.after = {to, ""};
        preview.rows = forge::compare(item, 0, to, 0);
        return preview;
    }

    std::string work(const Bench& bench) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        if (isLastTier(item)) return "현재 아이템은 최대 레벨이라 더 이상 합성할수 없습니다.";
        if (bench.materials.empty()) return "투입된 아이템이 없습니다.";
        const auto experience = experienceOf(bench);
        if (!forge::materialsOf(bench).pay()) return nothingToFill;
        bench.target->exp = experience;
        const TierItemDataBase* to = reached(item, bench.target->exp);
        if (to == &item) return "";  // it remembers what it has learned
        game().ItemManager()->EvolutionItem(*to, *bench.target);
        game().TownManager()->SetupTownCharactersSpine();
        EnhanceResultPanel::Show({"name_evolution", to, "", item.level, to->level, forge::compare(item, 0, to, 0)});
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> evolution() { return std::make_unique<Evolution>(); }
