#pragma once
#include "data/items.h"
#include "data/stores.h"
#include "engine/base/event.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"
#include "growth/player_as_played.h"
#include "save/worn.h"
#include "ui/feature_calls.h"

struct AuthoritySlot;
struct MagicStoneData;
struct MagicStoneSetEffectData;
struct MonsterData;
struct UserDetailEventStoreData;

/// A character's progress on a costume set.
struct CharacterCostumeSetEffect {
    const CostumeSetEffectData* ConstumeSetEffectData = nullptr;
    std::vector<const CostumeData*> EquippedCostumeListData;
    int ActiveIndex = -1;  ///< the active step, or -1
};

/// Looks items up, grants and spends them, and tracks the room in the bag.
class ItemManager : public engine::Component, public Manager, public WornItems {
  public:
    void Init() override;
    void InGameSetup();

    const ItemDataBase* GetItemData(int id) const;
    /// Null where an id has no item.
    std::vector<const ItemDataBase*> GetItemDatas(const std::vector<int>& ids) const;
    /// The first owned record of an item, one particular copy, or all copies.
    UserDetailItemData* GetUserDetailItemData(int id) const;
    UserDetailItemData* GetUserDetailItemData(int id, int subID) const;
    std::vector<UserDetailItemData*> GetUserDetailItemDatas(int id) const;

    /// Everything of a kind that the player owns, less the first record of each id in `except`.
    std::vector<UserDetailItemData*> GetUserDetailItemInInventory(EITEM_TYPE type,
                                                                  const std::vector<int>& except = {}) const;
    /// Only what nobody wears.
    std::vector<UserDetailItemData*> GetUserDetailItemInInventoryExceptEquippedItem(EITEM_TYPE type) const;

    // --- room ---
    int GetLimitItenInventory(EITEM_TYPE type) const;
    int GetItenInventoryAvailableQuantity(EITEM_TYPE type) const;
    bool CheckAddableItemInInvetory(EITEM_TYPE type, double amount) const;
    /// Removes from the list what does not fit into the bag.
    void CheckAddableDropItemInInvetory(std::vector<DropItemData>& list) const;

    // --- granting and spending ---
    /// Returns what was stored; what did not fit goes to the player's mailbox.
    std::vector<DropItemData> AddItem(const std::vector<DropItemData>& list);
    bool AddItem(const ItemDataBase* item, int count, bool mustAutoSetup = true);
    bool AddGoods(EGOODS_TYPE type, double count);
    /// False for anything but goods.
    bool AddGoods(const ItemDataBase* item, double count);
    void UseItem(const UserDetailItemData* record, int amount);
    engine::Event<const ItemDataBase&, double> added;

    // --- what is worn ---
    /// The slot in which an item is worn. Only a costume needs `wearer`; without it, its current wearer is used.
    static SlotAddress placeOf(const UserDetailItemData& item, int wearer = 0);
    UserDetailItemData* GetUserDetailItemEquippedItem(const UserDetailItemData& owned) const override;
    /// What is worn in the place where this item would go.
    UserDetailItemData* GetUserDetailItemEquippedItem(const UserDetailItemData& item, int wearer) const;
    /// The hero's gear and accessories, the fairy's gear, then the caravan's parts.
    std::vector<const TierItemDataBase*> GetTotalEquippedItemList() const;
    /// The first owned costume for that part, worn or not.
    UserDetailItemData* GetUserDetailCostumeItemToType(ECOSTUME_ITEM_TYPE type) const;
    /// Puts an owned item on, in place of what is worn there.
    void EquipItem(const UserDetailItemData& item, int wearer = 0);
    engine::Event<const UserDetailItemData&> equipped;
    /// Essences cannot be taken off: the fairy always has one.
    void UnEquipItem(const UserDetailItemData& item);
    /// Evolves the item to a higher tier, or enhances it by a level; it stays equipped.
    void EvolutionItem(const TierItemDataBase& to, UserDetailReinforceableItem& target);
    void ReinforceItem(UserDetailReinforceableItem& target);
    engine::Event<int> evolved;  ///< with the number of tiers gained
    engine::Event<> reinforced;
    /// The slots for which the player owns an item of a higher tier, or in which she wears nothing.
    const std::vector<SlotAddress>& GetAutoEquipItemList() const { return m_AutoEquipItemList; }
    bool AvableAutoEquip() const { return !m_AutoEquipItemList.empty(); }
    void SetupAutoEquipItem();
    /// What is worn is always read from the saved game, so only the auto-equip list has to be rebuilt.
    void SetupEquippedItemList() { SetupAutoEquipItem(); }
    engine::Event<> OnAutoEquipItem;  ///< after every rebuild, so after every change of what is owned or worn
    /// The item of the same kind and slot at another tier.
    const TierItemDataBase* GetItemDataToTargetTier(const ItemDataBase* item, int targetTier) const;
    /// The best owned piece for this item's slot: by tier, then by enhancement.
    UserDetailItemData* GetBestTierUserDetailItemData(const TierItemDataBase& item) const;
    /// Puts that piece on. False when there is none, or it is worn already.
    bool BestEquipTierItem(const TierItemDataBase& item);

    // --- costume sets ---
    /// The set of which this character wears the most pieces.
    CharacterCostumeSetEffect GetActiveCostumeSetEffectData(const CharacterData& wearer) const;
    /// The set as worn by its first wearer; without pieces if nobody wears it.
    CharacterCostumeSetEffect GetActiveCostumeSetEffectData(ECOSTUME_SET_TYPE type) const;
    /// Recomputes the bonuses of all sets from what everybody wears.
    void SetActiveCostumeSetData();
    /// Equips every owned piece of the costume's set.
    void EquipCostumeSetItems(int wearer, const CostumeData& costume);
    /// Gives a costume another rolled bonus.
    void ChangeCostumeValue(const UserDetailItemData& costume, ESTATUS_TYPE statusType, int value);

    // --- magic stones ---
    /// The hero's ten sockets, then the fairy's four.
    static const std::vector<SlotAddress>& magicStoneSockets();
    /// Moves a stone out of its old socket into this one, replacing the stone that was there.
    void EquipMagicStone(const SlotAddress& socket, int subId);
    void UnEquipMagicStone(const SlotAddress& socket);
    // The same by socket index.
    void EquipCharacterMagicStone(int slotIdx, int subId);
    void EquipFairyMagicStone(int slotIdx, int subId);
    void UnEquipCharacterMagicStone(int slotIdx, int /*subId*/);  ///< whatever stone is there
    void UnEquipFairyMagicStone(int slotIdx, int /*subId*/);
    // Take this stone out of whichever of the hero's or the fairy's sockets holds it.
    void UnEquipCharacterMagicStone(int subId);
    void UnEquipFairyMagicStone(int subId);
    const UserDetailMagicStoneData* GetEquippedCharacterMagicStone(int slotIdx) const;
    const UserDetailMagicStoneData* GetEquippedFairyMagicStone(int slotIdx) const;
    /// Recomputes the bonuses of the socketed stones.
    void SetupMagicStone();
    void SetupMagicStoneSetEffect();
    /// The owned stones, highest rating first.
    void SortingMagicStoneList();
    // A stone is stored when it is rolled; these only sort the new ones into the list.
    void AddMagicStone(const MagicStoneData* stone);
    void AddMagicStone(const std::vector<const MagicStoneData*>& stones);
    void CheckMagicStoneTempList() { SortingMagicStoneList(); }
    /// The set bonus from the ratings of all socketed stones; none if they are too few.
    const MagicStoneSetEffectData* MagicStoneSetEffect() const;

    // --- making stones and cards; a stone is named by its sub id ---
    std::vector<const ItemDataBase*> OpenMagicStoneBox(int Amount, float add_probability);
    /// One new stone by the synthesis odds of that rating; none is used up.
    const MagicStoneData* SynthesizeMagicStone(ERATING_TYPE ratings);
    /// Uses the stones up in groups and makes a new one of each group; the rest is kept.
    std::vector<const MagicStoneData*> SynthesizeMagicStone(const std::vector<int>& stones, ERATING_TYPE eRating,
                                                            int groupSize);
    void SynthesizedMagicStone(int stone);
    /// The owned stones that are in no socket; RT_NONE stands for all ratings.
    std::vector<int> spareMagicStones(ERATING_TYPE rating) const;
    /// Entry i stands for rating i, which is left out when the entry is RT_NONE.
    std::vector<std::vector<int>> GetAutoSynthesizeTargetMagicStones(const std::vector<ERATING_TYPE>& ratings) const;
    std::vector<const MagicStoneData*> AutoSynthesizeMagicStone(const std::vector<ERATING_TYPE>& ratings,
                                                                int groupSize);
    std::vector<const ItemDataBase*> SynthesizeDemonSoldierCard(int Amount, float add_probability);

    // --- demon soldier cards ---
    /// Puts a copy of an owned card into a slot of the current camp or style and spends one. The old card is lost.
    void UseDemonSoliderCard(const AuthoritySlot& slot, const UserDetailDemonSoldierCardData& card);
    void UseDemonSoliderCard(int id, ERATING_TYPE rating, int amount);
    /// What breaking up the slot's card would give; no item for an empty slot.
    DropItemData piecesOf(const AuthoritySlot& slot) const;
    DropItemData DecompositionDemonSoldierCard(const AuthoritySlot& slot);
    /// Highest rating first.
    static void SortingUserDemonSoldierCardList(ItemList<UserDetailDemonSoldierCardData>& cards);

    // --- draw boxes and store state ---
    /// Draws from a box and grants the contents; drawing also levels that box up.
    std::vector<const ItemDataBase*> PurchaseItemBox(const BoxItemData& box, int amount, float addProbability = 0);
    engine::Event<const std::vector<const ItemDataBase*>&> drawn;  ///< raised for draws at the store
    /// The same with boxes that the player owns.
    std::vector<const ItemDataBase*> UseItemBox(const BoxItemData& box, int amount);
    /// Recomputes the bonuses of the boxes' levels.
    void SetupBoxItem();
    void BoxItemLevelUp() { SetupBoxItem(); }
    static EITEM_TYPE GetBoxTypeTargetItemType(EBOX_TYPE boxType);
    /// New tickets for the potion workshop, once every quarter of an hour.
    void ResetPotionStore();
    UserDetailEventStoreData& MakeEventStore(const EventStoreData& product);

    // --- what stages give ---
    std::vector<DropItemData> GetStageMonsterDropItems(int stage, bool offline) const;
    std::vector<DropItemData> GetStageBossMonsterFirstRewardItems(const MonsterData& boss) const;
    std::vector<DropItemData> GetStageBossMonsterRewardItems(const MonsterData& boss, ERATING_TYPE rating,
                                                             int stars) const;
    std::vector<DropItemData> GetRapidBattleDropItems(int kills);
    /// Everything that a stage can drop, for display.
    std::vector<DropItemData> GetItemDropInStage(int stage) const;

    // --- while the player was away ---
    std::vector<DropItemData> GetOfflineRewards(int stage, int64_t seconds) const;
    /// Shows the offline reward for the time since the last stamp; without its popup it is paid at once. The callback
    /// runs when the popup closes, or at once when nothing is due.
    void SetupOfflineReward(std::function<void()> OnPopupClose = nullptr);
    /// Pays an offline reward that is still shown, as if the player had claimed it.
    void PayOfflineReward();
    bool IsOfflineRewardWaiting() const;

  private:
    void changed(UserDetailReinforceableItem& target, bool isWorn);
    UserDetailItemData* ownedOf(const UserDetailItemData& item) const;
    PlayerAsPlayed player_;
    std::vector<SlotAddress> m_AutoEquipItemList;
    bool canHold_ = false;
};
