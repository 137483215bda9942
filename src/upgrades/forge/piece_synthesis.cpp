// Piece synthesis: any thirty pieces become the tier-1 item that the player picks.
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "upgrades/forge/forge_work.h"

namespace {

using forge::piecesForAnItem;

// A piece card stands for a whole stack, so whyNot and work count pieces by amount and not by
// card.
class UIBlacksmithPopup_PieceSynthesis : public ForgeWork {
  public:
    UIBlacksmithPopup_PieceSynthesis() { stacks = true; }

    std::vector<UserDetailItemData*> list(EITEM_TYPE) const override {
        std::vector<UserDetailItemData*> owned;
        // The result keeps the order of the piece table and leaves out pieces for which the player
        // has no record.
        for (auto& piece : game().DataManager()->serializableTierItemPieceData.datas)
            if (auto* mine = game().ItemManager()->GetUserDetailItemData(piece.id)) owned.push_back(mine);
        return owned;
    }

    const char* whyNot(const Bench& bench, const UserDetailItemData& more) const override {
        // What this stack has left is its count minus what already lies on the bench. A stack of
        // 12 with 12 put in has 0 left and gets the message, even while the bench still has room.
        int left = more.count;
        for (auto& put : bench.materials) left -= put.item == &more ? put.count : 0;
        if (left == more.count && bench.amount() >= piecesForAnItem) return "";  // a card that takes no part yet
        return left < 1 || bench.amount() >= piecesForAnItem ? "더 이상 투입할 수 없습니다." : nullptr;
    }

    ForgePreview preview(const Bench& bench) const override {
        ForgePreview preview;
        preview.needed = piecesForAnItem;
        preview.after = {bench.product, ""};
        preview.text =
            std::to_string(bench.amount()) + " / <color=#79AFDF>" + std::to_string(piecesForAnItem) + "</color>";
        // The cast keeps the fraction: 12 of 30 pieces give 0.4, where a whole-number division
        // would give 0.
        preview.gauge = double(bench.amount()) / piecesForAnItem;
        return preview;
    }

    std::string work(const Bench& bench) const override {
        ItemManager& items = *game().ItemManager();
        // Every check that can refuse comes before pay(), so a missing choice or a full bag costs
        // no pieces. The item is added only once pay() has succeeded.
        if (!bench.product) return "합성할 아이템을 선택해주세요.";
        if (bench.materials.empty()) return "합성에 사용될 재료를 선택해주세요.";
        if (bench.amount() < piecesForAnItem) return "합성에 사용될 재료가 부족합니다.";
        if (!items.CheckAddableItemInInvetory(bench.product->item_type, 1)) return "가방이 가득 찼습니다.";
        if (!forge::materialsOf(bench).pay()) return nothingToFill;
        items.AddItem({{bench.product, 1}});
        game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem(ownText("합성 완료"), {{bench.product, 1}});
        return "";
    }
};

}  // namespace

std::unique_ptr<ForgeWork> pieceSynthesis() { return std::make_unique<UIBlacksmithPopup_PieceSynthesis>(); }
