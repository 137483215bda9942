// Draws, magic stones and costumes.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/hub/ui_character_total_popup_costume.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

namespace script {
namespace {

constexpr const char* stones = "UIMagicStonePopup";
constexpr int costumeTab = 2, magicCube = 340010;

void grantRandomStone() {
    if (const ItemDataBase* stone = game().DataManager()->GetRandomMagicStone(0))
        game().ItemManager()->AddItem({{stone, 1}});
}

bool ownsHelmetCostume() {
    return std::ranges::any_of(
        game().ItemManager()->GetUserDetailItemInInventory(EITEM_TYPE::IT_COSTUME), [](auto* owned) {
            const auto& costume = static_cast<const CostumeData&>(*game().DataManager()->GetItemData(owned->id));
            return costume.costume_item_type == ECOSTUME_ITEM_TYPE::CT_HELMET &&
                   costume.costume_item_use_type == ECOSTUME_ITEM_USE_TYPE::CUT_PLAYER;
        });
}

engine::Node* helmetCard() {
    const auto* page = game().UIManager()->find("UICharacterTotalPopup")->node().first<UICharacterTotalPopup_Costume>();
    return &page->GetCostumeStatusInfoCard(ECOSTUME_ITEM_TYPE::CT_HELMET)->node();
}

// clang-format off
const Production draw{"equipment draw", {
    fairy("draw_01", eSerious),
    fairy("draw_02", eExcitement),
    press(menu("PickButton")),
    fairy("draw_03"),
    press(control("UIItemBoxStorePopup", "Cards/0/PurchaseButton")),
    fairy("좋아요! 획득한 장비를 장착하는 방법은 알고 있죠?"),
}};

const Production magicStones{"Legendary Magic Stone", {
    markerAtEnemy("InGameObject_TutoMov_MagicStone"),
    meetEnemy(),
    touchFight(),
    releaseMarker(),
    wizard("stone_01", eSurprised),
    summoner("stone_02"),
    warrior("stone_03", eExcitement),
    warrior("stone_04", eSorry),
    summoner("stone_05", eLaugh),
    heroine("stone_06", eExcitement),
    alert("매직스톤 오픈"),
    once({call(grantRandomStone)}),
    press(menu("MagicStoneButton")),
    fairy("stone_07"),
    press(control(stones, "Sockets", 0)),
    press(control(stones, "ListPanel/List/Content", 0)),
    when(isShown(control(stones, "EquipButton")), {press(control(stones, "EquipButton"))}),
    heroine("stone_08", eSurprised),
    summoner("stone_09"),
    fairy("stone_10"),
    fairy("stone_11", eExcitement),
    leave(stones),
    enterHouse("UIDungeonSelectPopup"),
    alert("매직스톤 지하던전 오픈"),
    press(control("UIDungeonSelectPopup", "DungeonCard2")),
}};

const Production cube{"magic cube", {
    show("town"),
    shooter("cube_01", eSleepy),
    shooter("cube_02"),
    alert("코스튬 > 능력부여 오픈"),
    openHub(),
    hubTab(costumeTab),
    once({grant(magicCube)}),
    when(ownsHelmetCostume, {
        press({"the helmet's card", helmetCard}),
        // A helmet that is worn opens its details at once.
        when([] { return !game().SubPopupPanel()->m_UIItemInformationPopup->isOpen(); }, {
            press(control("UIInventoryPopup", "Cards/Content", 0)),
        }),
        press(control("UIItemInformationPopup", "CostumeEmpowermentButton")),
        shooter("cube_03"),
    }),
}};
// clang-format on

}  // namespace
}  // namespace script
