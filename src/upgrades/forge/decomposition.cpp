// Dismantling: spare gear becomes points, and points buy magic stones.
#include "core/game_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "upgrades/forge/forge_work.h"

using enum EITEM_TYPE;

static UserManager& saved() { return *game().UserManager(); }

// Adds the percentage bonus and cuts off the fraction: 15 points with a bonus of 10 give 16.5,
// returned as 16.
static int withWorldBenefit(int points) {
    const double more = game().NumericalControlManager()->m_IncreaseDecompositionItemPoint.m_fMultiplyNumerical;
    return int(points * (100 + more) / 100);
}

// The range is read from the table by tier: tier 4 gives 7 and 11. Tiers past the table's end
// count as 30, its last index, and give 94 and 98. An item without a tier row, or with tier 0, is
// worth nothing.
forge::Points forge::pointsOf(const UserDetailItemData& item) {
    constexpr int least[] = {0,  1,  3,  5,  7,  9,  11, 13, 15, 17, 19, 22, 25, 28, 31, 34,
                             37, 40, 43, 46, 49, 53, 57, 61, 65, 69, 74, 79, 84, 89, 94};
    const auto* row = dynamic_cast<const TierItemDataBase*>(game().DataManager()->GetItemData(item.id));
    const int tier = row ? std::clamp(row->level, 0, int(std::size(least)) - 1) : 0;
    return tier ? Points{least[tier], least[tier] + 4} : Points{0, 0};
}

// Takes one piece of each record and rolls its points separately. The bonus is applied once to the
// sum, so only one fraction is lost: three rolls of 5 with a bonus of 10 give 16, where rounding
// item by item would give 15.
void forge::decompose(const std::vector<UserDetailItemData*>& items) {
    int points = 0;
    for (UserDetailItemData* item : items) {
        const Points worth = pointsOf(*item);
        points += engine::dice().whole(worth.least, worth.below);
        saved().m_UserItemData.UseItem(item, 1);
    }
    saved().m_UserItemData.item_decomposition_point += withWorldBenefit(points);
    saved().m_UserItemData.send({"item_decomposition_point"});
    game().ItemManager()->SetupAutoEquipItem();
}

// --- magic stones ---

const std::vector<forge::StoneMaking> forge::stoneMakings = {
    {300, {80, 15, 3, 1.5f, 0.5f}}, {500, {65, 25, 6, 3, 1}}, {1000, {27, 40, 20, 10, 3}}};

// Returns null and takes no points when the balance is too low or no stone comes out.
const ItemDataBase* forge::makeStone(const StoneMaking& making) {
    // A reference to the saved balance, so the subtraction below changes the save data itself.
    int& points = saved().m_UserItemData.item_decomposition_point;
    if (points < making.cost) return nullptr;
    // The index drawn from percents is cast straight to the rating, so the order of the
    // percentages must follow the order of ERATING_TYPE.
    const auto* stone =
        game().ItemManager()->SynthesizeMagicStone(ERATING_TYPE(UtilsClass::GetRandomIndex(making.percents)));
    if (!stone) return nullptr;
    points -= making.cost;
    saved().m_UserItemData.send({"item_decomposition_point"});
    return stone;
}

// --- the page ---

namespace {

class Decomposition : public ForgeWork {
  public:
    Decomposition() { kinds = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT}; }

    // Nothing needs refusing here, because without a target the base list already leaves out
    // equipped items.
    const char* whyNot(const Bench&, const UserDetailItemData&) const override { return nullptr; }

    ForgePreview preview(const Bench& bench) const override {
        constexpr double fullGauge = 3000;
        int expected = 0;
        // Sums the upper ends of the ranges, since the label promises a maximum; the real rolls
        // come only in decompose.
        for (auto& put : bench.materials) expected += forge::pointsOf(*put.item).below;
        expected = withWorldBenefit(expected);
        const int points = saved().m_UserItemData.item_decomposition_point;
        ForgePreview preview;
        preview.rows = {{ownText("분해시 최대 예상 포인트 : {0}", {std::to_string(expected)}), "", ""}};
        preview.text = std::to_string(points + expected) + "/" + std::to_string(int(fullGauge) + expected);
        preview.gauge = std::min((points + expected) / fullGauge, 1.);
        return preview;
    }

    std::string work(const Bench& bench) const override {
        if (bench.materials.empty()) return "변환할 아이템을 선택해주세요.";
        std::vector<UserDetailItemData*> items;
        // Only the records are passed on. The counts can be dropped because this work does not
        // stack, so a put holds one piece.
        for (auto& put : bench.materials) items.push_back(put.item);
        forge::decompose(items);
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> decomposition() { return std::make_unique<Decomposition>(); }
