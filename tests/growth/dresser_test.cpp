/*
 * Compares the skin that outfitOf gives the hero's coat as layers are put on and taken away. The
 * order of steps matters, because each expectation builds on what is already worn: first the bare
 * body, then mail, then a costume over it, and finally the costume hidden so that the mail
 * returns. Everything goes through the saved data, with no screen involved.
 */
#include "growth/dresser.h"

#include "core/running_game.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

struct DresserTest : RunningGame {
    DresserTest() { start(eUserDataType::eNone); }
    /// The first thing of that kind for a coat's place that can be seen.
    template <class Item, class Slot> const Item* putOn(const std::vector<Item>& all, Slot Item::*where, Slot slot) {
        auto found = std::find_if(all.begin(), all.end(),
                                  [&](auto& item) { return item.*where == slot && !item.skin_name.empty(); });
        // Null means the table has no visible item for that slot; the test asserts on it before it
        // reads the skin name.
        if (found == all.end()) return nullptr;
        UserManager& saved = *game().UserManager();
        saved.m_UserItemData.AddItem(&*found, 1);
        // The item must be added first, because wear takes the owned record and not the table row.
        saved.wear(100000, *saved.m_UserItemData.GetUserDetailItemData(&*found));
        return &*found;
    }
};

TEST_F(DresserTest, AHiddenCostumeShowsTheEquipmentBelow) {
    const DataManager& tables = *game().DataManager();
    const CharacterData& hero = *tables.GetCharacterData(100000);
    // Asks for the outfit anew at each call, so it follows every change in between.
    auto coat = [&] { return outfitOf(hero).pieces[Outfit::Coat]; };
    EXPECT_EQ(coat(), dynamic_cast<const PlayerData&>(hero).skin_name_body);
    auto* mail =
        putOn(tables.serializableEquipItemData.datas, &EquipItemData::equip_item_type, EEQUIP_ITEM_TYPE::ET_COAT);
    ASSERT_TRUE(mail);
    EXPECT_EQ(coat(), mail->skin_name);
    auto* costume =
        putOn(tables.serializableCostumeData.datas, &CostumeData::costume_item_type, ECOSTUME_ITEM_TYPE::CT_COAT);
    ASSERT_TRUE(costume);
    EXPECT_EQ(coat(), costume->skin_name);
    setShowsCostume(hero.id, ECOSTUME_ITEM_TYPE::CT_COAT, false);
    EXPECT_EQ(coat(), mail->skin_name);
}
