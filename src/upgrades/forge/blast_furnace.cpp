// The furnace: an item and one furnace fuel become a random item of the same kind and tier.
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "upgrades/forge/forge_work.h"

using enum EITEM_TYPE;

namespace {

// Holds at most one material and never a target, so hasTarget keeps its default and the base list
// leaves out equipped items.
class BlastFurnace : public ForgeWork {
  public:
    BlastFurnace() { kinds = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_FAIRY_RESEARCH}; }

    std::vector<UserDetailItemData*> list(EITEM_TYPE kind) const override {
        auto listed = ForgeWork::list(kind);
        std::erase_if(listed, [](auto* item) { return item->count < 1; });  // an essence remembers its level
        return listed;
    }

    // The empty text refuses a second item without a message. That keeps the bench at one
    // material, which is why preview and work read only the front entry.
    const char* whyNot(const Bench& bench, const UserDetailItemData&) const override {
        return bench.materials.empty() ? nullptr : "";
    }

    ForgePreview preview(const Bench& bench) const override {
        const ItemDataBase* material = game().DataManager()->GetItemData(itemId::furnaceFuel);
        ForgePreview preview;
        const int count = int(Cost::owned(*material));
        // With three fuels the badge reads "3/1"; with none it is a red 0 followed by "/1".
        preview.before = {material, count > 0 ? std::to_string(count) + "/1" : "<color=#FF0000>0</color>/1"};
        preview.bothAreInputs = true;
        if (!bench.materials.empty())
            preview.after = {game().DataManager()->GetItemData(bench.materials.front().item->id), ""};
        return preview;
    }

    std::string work(const Bench& bench) const override {
        if (bench.materials.empty()) return "변환할 아이템을 선택해주세요.";
        const DataManager& data = *game().DataManager();
        ItemManager& items = *game().ItemManager();
        const Cost fuel = forge::furnaceFuel();
        if (!fuel.isAffordable())
            return ownText("{0}가 부족 합니다.", {nameOf(data.GetItemData(itemId::furnaceFuel)->textcode_name)});
        // This is the data row, not the player's record, so nothing below reads the record once it
        // has been paid away.
        const auto* melted = data.GetItemData(bench.materials.front().item->id);
        const auto* tiered = dynamic_cast<const TierItemDataBase*>(melted);
        // Gear with a tier rolls among rows of its own type and level. A row that is not a
        // TierItemDataBase leaves the cast null and takes the fairy research roll instead.
        const ItemDataBase* made = tiered ? data.randomTierItem(tiered->item_type, tiered->level)
                                          : static_cast<const ItemDataBase*>(data.GetRandomFairyReserch());
        if (!made) return "";
        // Tested before paying, so a full bag costs neither the fuel nor the item.
        if (!items.CheckAddableItemInInvetory(made->item_type, 1)) return "가방이 가득 찼습니다.";
        // Fuel and item are paid as one Cost. The fuel was checked alone above only so that its
        // shortage gets a message naming it.
        if (!(fuel + forge::materialsOf(bench)).pay()) return nothingToFill;
        items.AddItem(made, 1);
        game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->Setup("", {made});
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> blastFurnace() { return std::make_unique<BlastFurnace>(); }
