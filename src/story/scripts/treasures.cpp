// Draws, magic stones, demon cards and costumes.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/widgets/button.h"
#include "growth/authority/ui_character_total_popup_player_transcendence_job.h"
#include "growth/hub/ui_character_total_popup_costume.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "upgrades/alchemy/ui_alchemy_popup.h"

namespace script {
namespace {

constexpr const char* stones = "UIMagicStonePopup";
// Tabs of the character hub. The cards scene also writes the authority tab as the last number in
// "UICharacterTotalPopup 0 3", which has to change along with this constant.
constexpr int costumeTab = 2, authorityTab = 3;

// Adds one random stone. If the data manager returns none, nothing is added and the scene simply
// goes on.
void grantRandomStone() {
    if (const ItemDataBase* stone = game().DataManager()->GetRandomMagicStone(0))
        game().ItemManager()->AddItem({{stone, 1}});
}

// True when the bag holds at least one costume that is both a helmet and meant for the player; a
// helmet for another character doesn't count. An empty bag gives false.
bool ownsHelmetCostume() {
    return std::ranges::any_of(
        game().ItemManager()->GetUserDetailItemInInventory(EITEM_TYPE::IT_COSTUME), [](auto* owned) {
            // The cast relies on the filter above: the list was requested for IT_COSTUME, so the
            // data behind each id is a CostumeData. Asking for a wider item type would break this.
            const auto& costume = static_cast<const CostumeData&>(*game().DataManager()->GetItemData(owned->id));
            return costume.costume_item_type == ECOSTUME_ITEM_TYPE::CT_HELMET &&
                   costume.costume_item_use_type == ECOSTUME_ITEM_USE_TYPE::CUT_PLAYER;
        });
}

/// Without a card, as after an alchemy that lacked something, the scene ends early.
bool ownsCard() {
    // Evaluated when the scene reaches its when step, after the alchemy, so a card made a moment
    // earlier is counted.
    return !game().ItemManager()->GetUserDetailItemInInventory(EITEM_TYPE::IT_DEMONSOLDIER_CARD).empty();
}

// Needs the hub to be open with its costume page present. It returns the status card for the
// helmet position, not the costume's entry in the inventory.
engine::Node* helmetCard() {
    const auto* page = game().UIManager()->find("UICharacterTotalPopup")->node().first<UICharacterTotalPopup_Costume>();
    return &page->GetCostumeStatusInfoCard(ECOSTUME_ITEM_TYPE::CT_HELMET)->node();
}

Step alchemist(const char* text) { return ShowOnlyCutIconNarration(cast::alchemist, text, Blur::On); }
// Resolved at each use, because the scenes are constants built before the popup can be relied on.
UIAlchemyPopup& alchemy() { return *game().SubPopupPanel()->m_UIAlchemyPopup; }
// Finds the job page inside the hub, so it may be called only after the hub has been shown.
UICharacterTotalPopup_PlayerTranscendenceJob& authority() {
    return *game()
                .UIManager()
                ->find("UICharacterTotalPopup")
                ->node()
                .first<UICharacterTotalPopup_PlayerTranscendenceJob>();
}

// clang-format off
const Production draw{"equipment draw", {
    fairy("draw_01", eSerious),
    fairy("draw_02", eExcitement),
    press(menu("PickButton")),
    fairy("draw_03"),
    press(control("UIItemBoxStorePopup", "Cards/0/PurchaseButton")),
    ShowOnlyNarration("name_fairy_name", "좋아요! 획득한 장비를 장착하는 방법은 알고 있죠?"),
}};

// The stone is granted before the menu button is pressed, so that the list has an entry to choose.
// A socket is chosen first, then the first stone in the list. The equip button is pressed only if
// it is shown; otherwise the scene continues without it. The stone screen is left before the
// dungeon house is entered.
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

// Topping up the ten pieces and the alchemy itself share one once block, so they are repeated or
// skipped together. The card check stands outside it: a player who still has a card from before
// gets the authority lesson even when the alchemy is skipped. The amount and authority buttons are
// operated by calling the popups' own methods, and the empty action on the first slot turns that
// press into a mere pointer.
const Production cards{"Demon King Cards and Alchemy", {
    summoner("cards_01"),
    warrior("cards_02", eSurprised),
    fairy("cards_03", eAbsurd),
    heroine("cards_04"),
    warrior("cards_05", eShame),
    summoner("cards_06", eLaugh),
    fairy("cards_07", eExcitement),
    warrior("cards_08", eLaugh),
    alert("캐릭터 > 초월 > 권능부여 오픈"),
    openHub(),
    hubTab(authorityTab),
    alchemist("cards_09"),
    alchemist("cards_10"),
    closeScreens(),
    alert("마을 > 연금술 오픈"),
    advanceGuide(),
    enterHouse("UIAlchemyPopup"),
    once({
        topUp(itemId::cardPiece, 10),
        show("UIAlchemyPopup 1"),
        alchemist("마왕군 카드를 합성해보게나"),
        press({"the first amount", [] { return &alchemy().GetDemonSoliderAmountCardButton(0)->node(); }},
              [] { alchemy().MustClickDemonSoliderCardPanelAmountCtrlButton(0); }),
    }),
    when(ownsCard, {
        alchemist("cards_11"),
        closeScreens(),
        show("UICharacterTotalPopup 0 3"),
        ShowOnlyCutIconNarration(cast::alchemist, "cards_12"),
        // The first slot is selected already; a touch would let go of it.
        press({"the first slot", [] { return authority().GetPlayerTranscendenceJobSlotRectTransform(0); }}, [] {}),
        press({"the first card", [] { return authority().GetRightPanelItemCard(0); }}),
        press(control("UICharacterTotalPopup", "AuthorityButton"), [] { authority().MustConfirmButton(); }),
    }),
}};

// The cube is granted whether or not the player owns a helmet costume. Without one, the scene ends
// there. With one, pressing the helmet's card leads either straight to the item details or to the
// inventory, where the first entry is pressed, and both ways meet again at unlockContents.
const Production cube{"magic cube", {
    show("town"),
    shooter("cube_01", eSleepy),
    shooter("cube_02"),
    alert("코스튬 > 능력부여 오픈"),
    openHub(),
    hubTab(costumeTab),
    once({grant(itemId::magicCube)}),
    when(ownsHelmetCostume, {
        press({"the helmet's card", helmetCard}),
        // A helmet that is worn opens its details at once.
        when([] { return !game().SubPopupPanel()->m_UIItemInformationPopup->isOpen(); }, {
            press(control("UIInventoryPopup", "Cards/Content", 0)),
        }),
        unlockContents(),
        press(control("UIItemInformationPopup", "CostumeEmpowermentButton")),
        shooter("cube_03"),
    }),
}};
// clang-format on

}  // namespace
}  // namespace script
