#pragma once
#include "data/items.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"
#include "world/caravan/event_log.h"
#include "world/caravan/route.h"

struct UserDetailItemData;

/// The number of equipped parts that belong to one set.
struct CaravanEquipmentSetEffect {
    const CaravanEquipmentSetEffectData* m_SetEffectData;
    int m_ActiveCount;
};

/// The player's caravan: its wagon and parts, its cargo, and its trips between the towns of the occupation map.
///
/// A trip is its two towns and two time stamps in the saved game, so it goes on while the game is closed.
class CaravanManager : public engine::Component {
  public:
    /// Resumes a saved trip, or ends it when its time has passed.
    void Setup();
    void onFrame() override;

    // --- wagon and parts (equipment.cpp) ---
    /// Computes the stats and the set bonuses anew from what is equipped.
    void CaravanSetup();
    void AddCaravan(int id);
    /// Equips a wagon that the player owns.
    void EquipCaravan(int id);
    void UnEquipCaravan(int id);
    void EquipCaravanEquipment(const UserDetailItemData& part);
    void UnEquipCaravanEquipment(const UserDetailItemData& part);
    engine::Event<> equipmentChanged;
    const CaravanEquipmentSetEffect* GetActiveCaravanEquipmentSetEffect(
        ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE type) const;

    const CaravanItemData* EquippedCaravanItemData() const { return m_CaravanData; }
    float MoveSpeed() const { return m_fMoveSpeed; }
    float AddExchangeAmount() const { return m_fAdd_Exchange_Amount; }        ///< a fraction
    float IncreaseTradeLevelExp() const { return m_fIncreaseTradeLevelExp; }  ///< a fraction
    int SlotCount() const { return m_iSlotCount; }
    int GrossWeight() const { return m_iGrossWeight + m_iAddGrossWeight; }

    // --- cargo (cargo.cpp) ---
    int CurrentWeight() const;
    int CurrentSlotCount() const;
    bool MaxSlot() const { return CurrentSlotCount() >= SlotCount(); }
    bool FullWeight() const { return CurrentWeight() >= GrossWeight(); }
    /// How many of the units on offer fit, by weight and by slots.
    int CheckCanPurchaseCount(const TradeItemData& good, int totalamount) const;
    /// How many units are loaded.
    int CheckCanSaleCount(int item_id) const;
    /// Loads them without asking whether they fit. To pay for them as well, see `TradeManager::PurchaseTradeItem`.
    void PurchasedTradeItem(const TradeItemData& good, int amount);
    /// Unloads `amount`, or all if there are fewer.
    void RemoveTradeItem(const TradeItemData& good, int amount);
    /// Sorts and stores the cargo: each good keeps its places, its fullest slot first.
    void UpdateCaravanInfomation();

    // --- trips (travel.cpp) ---
    bool IngCaravanMove() const;
    int CaravanMoveStartChapterID() const;  ///< where it stands, or where it left from
    int CaravanMoveEndChapterID() const;
    const OccupationChapterMapData* StartChapterMapData() const;
    const OccupationChapterMapData* DestinationChapterMapData() const;
    const Route& GetOccupationChapterNodeList() const { return m_PathOccupationChapterNodeList; }
    float MoveTimeDuration() const;      ///< the trip's whole cost
    float CurrentMoveTime() const;       ///< how much of it is covered
    float EstimatedTime() const;         ///< the trip's seconds
    float CurrentEstimatedTime() const;  ///< seconds left
    /// Seconds to a town, without the speed that the pass adds; 1 where no route leads.
    float CalculateDuration(int targetId) const;
    /// Departs. False when it is on the road already, has no wagon, or no route leads there.
    bool SetCaravanMoveChapter(int endId);
    void SetPathNodeList(int start_id, int end_id) { m_PathOccupationChapterNodeList = GetPath(start_id, end_id); }
    /// Starts the trip along that path now, and stores it.
    void CheckCaravanMoveChater(int endId);
    void ArriveCarravan(bool bOffline);
    engine::Event<> OnArriveCaravan;

    // --- what happens on the road (road_events.cpp) ---
    /// Selects the odds for the distance covered.
    void SetupMoveToTownEvent();
    void NextChapterCheck() { SetupMoveToTownEvent(); }  ///< on entering a new leg
    /// Rolls once for a road event.
    void UpdateMoveToTownEvent();
    /// The shortcut event: takes `amount` off the rest of the trip.
    void ReduceMoveToTownTime(float amount);
    const std::vector<EventLog>& MoveTownEventList() const { return m_MoveTownEventList; }

    // --- automatic trading, for the pass (auto_trade.cpp) ---
    bool AutoTradeMove() const { return m_bAutoTradeMove; }
    /// Switching it on zeroes both totals.
    void SetAutoCaravanMove(bool bActive);
    /// Off, with both totals zeroed.
    void SetCantAutoMove();
    float TotalMoveTimeAtTradeManage() const { return m_fTotalMoveTimeAtTradeManage; }
    int TotalTradeCountAtTradeManage() const { return m_TotalTradeCountAtTradeManage; }

  private:
    float travelSpeed() const;
    bool isTripOver() const;
    void travel();
    void writeLog(const std::string& name, const std::string& text, const std::string& icon);
    void tradeAutomatically();
    bool takeTradeStep();

    const CaravanItemData* m_CaravanData = nullptr;
    std::vector<CaravanEquipmentSetEffect> m_ActiveCaravanEquipmentSetEffectList;
    float m_fAdd_Exchange_Amount = 0, m_fMoveSpeed = 0, m_fIncreaseTradeLevelExp = 0;
    int m_iSlotCount = 0, m_iGrossWeight = 0, m_iAddGrossWeight = 0;

    Route m_PathOccupationChapterNodeList;
    int64_t m_PassedTime = 0;  ///< whole seconds of the trip, as last counted
    size_t leg_ = 0;
    const TradeMovingToTownEventData* m_CurTradeMovingToTownEventData = nullptr;
    std::vector<EventLog> m_MoveTownEventList;

    bool m_bAutoTradeMove = false;
    float m_fTotalMoveTimeAtTradeManage = 0;
    int m_TotalTradeCountAtTradeManage = 0;
    float retryIn_ = 0;  ///< seconds until automatic trading tries again
};
