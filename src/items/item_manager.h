#pragma once
#include "core/manager.h"
#include "data/items.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"
#include "growth/player_as_played.h"
#include "save/worn.h"

struct MonsterData;

/// The one way in which the game looks items up, grants and spends them, and asks how much room there is.
class ItemManager : public engine::Component, public Manager {
  public:
    void Init() override;
    void InGameSetup();

    const ItemDataBase* GetItemData(int id) const;
    UserDetailItemData* GetUserDetailItemData(int id) const;

    /// Everything of a kind that the player owns, or only what nobody wears.
    std::vector<UserDetailItemData*> GetUserDetailItemInInventory(EITEM_TYPE type) const;
    std::vector<UserDetailItemData*> GetUserDetailItemInInventoryExceptEquippedItem(EITEM_TYPE type) const;

    // --- room ---
    int GetLimitItenInventory(EITEM_TYPE type) const;
    int GetItenInventoryAvailableQuantity(EITEM_TYPE type) const;
    bool CheckAddableItemInInvetory(EITEM_TYPE type, double amount) const;
    /// Leaves out what does not fit.
    void CheckAddableDropItemInInvetory(std::vector<DropItemData>& list) const;

    // --- granting and spending ---
    /// Tells what was stored; what did not fit goes to the player's mailbox.
    std::vector<DropItemData> AddItem(const std::vector<DropItemData>& list);
    bool AddItem(const ItemDataBase* item, int count, bool mustAutoSetup = true);
    bool AddGoods(EGOODS_TYPE type, double count);
    void UseItem(const UserDetailItemData* record, int amount);
    engine::Event<const ItemDataBase&, double> added;

    // --- what is worn ---
    /// Puts an owned item on. Only a costume needs to be told by whom it is worn.
    void EquipItem(const UserDetailItemData& owned, int wearer = 0);
    engine::Event<const UserDetailItemData&> equipped;
    /// The places for which the player owns something of a higher tier, or for which he wears nothing.
    const std::vector<SlotAddress>& GetAutoEquipItemList() const { return m_AutoEquipItemList; }
    void SetupAutoEquipItem();
    engine::Event<> OnAutoEquipItem;

    // --- what stages give ---
    std::vector<DropItemData> GetStageMonsterDropItems(int stage, bool offline) const;
    std::vector<DropItemData> GetStageBossMonsterFirstRewardItems(const MonsterData& boss) const;
    std::vector<DropItemData> GetStageBossMonsterRewardItems(const MonsterData& boss, ERATING_TYPE rating,
                                                             int stars) const;
    std::vector<DropItemData> GetRapidBattleDropItems(int kills);
    /// Everything that a stage can drop, for showing.
    std::vector<DropItemData> GetItemDropInStage(int stage) const;

    // --- while the player was away ---
    std::vector<DropItemData> GetOfflineRewards(int stage, int64_t seconds) const;
    /// Shows what the time since the last stamp is worth. Where there is no screen for it, it is paid at once.
    void SetupOfflineReward();
    /// What is still on show, as if the player had taken it.
    void PayOfflineReward();

  private:
    PlayerAsPlayed player_;
    std::vector<SlotAddress> m_AutoEquipItemList;
    bool canHold_ = false;
};
