// Evolution: other items are fed to an item as EXP until it reaches a higher tier.
#include "core/game_manager.h"
#include "core/texts.h"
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

double experienceOf(const Bench& bench) { return bench.target->exp + bench.CalcuSelecteItemExpectedExp(); }

/// The tier that so much experience leads to: the item itself while it is not enough.
const TierItemDataBase* reached(const TierItemDataBase& item, double experience) {
    const auto *last = data().GetMaxTierItemToTargetItem(item),
               *tier = data().GetTierItemToTargetItemToEXP(item, experience);
    if (last && experience >= last->target_eveloution_exp_min) tier = last;
    return tier && tier->level > item.level ? tier : &item;
}

/// The tier whose range the gauge shows. Fill does not move it, so a filled bench evolves no further than was shown.
const TierItemDataBase& shownTier(const Bench& bench) {
    const double fed = bench.expBeforeFill.value_or(bench.CalcuSelecteItemExpectedExp());
    return *reached(*rowOf(*bench.target), bench.target->exp + fed);
}

/// The tier that the work button aims at.
const TierItemDataBase& nextTier(const Bench& bench) {
    const TierItemDataBase &item = *rowOf(*bench.target), &shown = shownTier(bench);
    return &shown == &item ? *data().GetNextTierItemToTargetItem(item) : shown;
}

void SetupEvolutionTierItem(const TierItemDataBase& before, const TierItemDataBase& after) {
    EnhanceResultPanel::Show({.kind = "name_evolution",
                              .item = &after,
                              .before = before.level,
                              .after = after.level,
                              .rows = forge::compare(before, 0, &after, 0),
                              .levelPrefix = "T"});
}

bool IsMaxEvolutionLevel(const TierItemDataBase& item) {
    return item.level >= item.max_level || !data().GetNextTierItemToTargetItem(item);
}

class UIBlacksmithPopup_Evolution : public ForgeWork {
  public:
    UIBlacksmithPopup_Evolution() {
        kinds = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_CARAVAN_EQUIPMENT};
        hasTarget = true;
    }

    const char* whyNot(const Bench& bench, const UserDetailItemData& more) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        if (IsMaxEvolutionLevel(item)) return "";
        if (game().ItemManager()->GetUserDetailItemEquippedItem(more)) return "장착중인 아이템입니다.";
        const auto* last = data().GetMaxTierItemToTargetItem(item);
        return last && experienceOf(bench) > last->target_eveloution_exp_max ? "아이템을 더 추가 할 수 없습니다."
                                                                             : nullptr;
    }

    /// Until the materials alone are worth more than the gauge's end. What is over stays on the item.
    bool fills(const Bench& bench, const UserDetailItemData& more) const override {
        return bench.CalcuSelecteItemExpectedExp() <= shownTier(bench).target_eveloution_exp_max &&
               !game().ItemManager()->GetUserDetailItemEquippedItem(more);
    }

    ForgePreview preview(const Bench& bench) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        ForgePreview preview;
        preview.before = {&item, "", bench.target};
        preview.isLast = IsMaxEvolutionLevel(item);
        preview.note = ownText("티어등급") + " " + std::to_string(item.level);
        if (preview.isLast) {
            preview.text = "(MAX LEVEL)";
            preview.gauge = 1;
            preview.rows = forge::compare(item, 0, nullptr, 0);
            return preview;
        }
        const double experience = experienceOf(bench);
        const TierItemDataBase &shown = shownTier(bench), &next = nextTier(bench);
        const double from = shown.target_eveloution_exp_min, until = shown.target_eveloution_exp_max;
        preview.text = numberText(experience, Measure::Amount) + " / " + numberText(until, Measure::Amount);
        preview.start = numberText(from, Measure::Amount);
        preview.gauge = std::clamp((experience - from) / (until - from), 0., 1.);
        preview.note += " → " + std::to_string(next.level);
        preview.after = {&next, ""};
        preview.rows = forge::compare(item, 0, &next, 0);
        // Nobody should lose a bag full of gear to a button that promised a new tier.
        if (!bench.materials.empty() && experience < next.target_eveloution_exp_min) preview.action = "name_feed";
        return preview;
    }

    std::string work(const Bench& bench) const override {
        const TierItemDataBase& item = *rowOf(*bench.target);
        if (IsMaxEvolutionLevel(item)) return "현재 아이템은 최대 레벨이라 더 이상 합성할수 없습니다.";
        if (bench.materials.empty()) return "투입된 아이템이 없습니다.";
        const double experience = experienceOf(bench);
        const TierItemDataBase& next = nextTier(bench);
        if (!forge::materialsOf(bench).pay()) return nothingToFill;
        bench.target->exp = experience;
        if (experience < next.target_eveloution_exp_min) return "";  // the EXP is kept for a later try
        game().ItemManager()->EvolutionItem(next, *bench.target);
        game().TownManager()->SetupTownCharactersSpine();
        SetupEvolutionTierItem(item, next);
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> evolution() { return std::make_unique<UIBlacksmithPopup_Evolution>(); }
