#pragma once
#include <optional>

#include "core/loads.h"
#include "data/calculate_data.h"
#include "data/numerical.h"
#include "data/player_state.h"
#include "data/tables.h"
#include "engine/base/event.h"
#include "engine/base/manager.h"
#include "engine/platform/files.h"
#include "engine/tree/component.h"

/// The skins that a stage monster wears.
struct MonsterSkins {
    std::string color, weapon, armor;
};

/// One line of a draw box's odds.
struct BoxOdds {
    std::string name;
    double percent = 0;
};

/// A rating's share of a box level: a span between 0 and 1.
struct ProbabilityCalculateTable {
    int rate = 0;
    double rate_cur_value_percent = 0, rate_cur_value_calcu_percent = 0;  ///< where the span begins and ends
};

/// Holds the static tables for the whole run and provides the look-ups on them. A look-up that finds nothing returns
/// null, an empty list or an empty text.
class DataManager : public engine::Component, public Tables, public Manager, public Loads {
  public:
    DataManager();
    ~DataManager() override;
    /// Gives the formulas access to the player's state and the stat modifiers.
    void connect(PlayerState& player, NumericalControlManager& modifiers);

    const CalculateData calcData{*this};

    // --- loading ---

    /// Loads the texts; in developer mode all other tables too.
    void Init(eUserDataType mode);
    void Init() override;
    /// Reads all other tables, one step a frame.
    void LoadInGameDataBySequence();
    /// The same at once.
    void LoadInGameDatas();
    /// Counts one finished step; the last one ends the loading.
    void CheckLoadCount();

    // The steps. False when a file cannot be read: `loadingError` names it.
    bool LoadLocalizeData() { return load(TableGroup::Localize); }
    bool LoadCharacterData();
    bool LoadPlayerData() { return load(TableGroup::Player); }
    bool LoadFairyData() { return load(TableGroup::Fairy); }
    bool LoadPartyData();
    bool LoadFormationData() { return load(TableGroup::Formation); }
    bool LoadMapData() { return load(TableGroup::Map); }
    bool LoadItemData() { return load(TableGroup::Item); }
    bool LoadFavorabilityData() { return load(TableGroup::Favorability); }
    bool LoadAdventurerData() { return load(TableGroup::Adventurer); }
    bool LoadQuestData() { return load(TableGroup::Quest); }
    bool LoadWorldMapData() { return load(TableGroup::WorldMap); }
    bool LoadMapReferenceData() { return load(TableGroup::MapReference); }
    bool LoadReferenceData() { return load(TableGroup::Reference); }
    bool LoadAttendanceData() { return load(TableGroup::Attendance); }
    bool LoadSkillData() { return load(TableGroup::Skill); }
    bool LoadProbabilityData() { return load(TableGroup::Probability); }
    bool LoadTownBuildingData() { return load(TableGroup::TownBuilding); }
    bool LoadAdventurersGuildData() { return load(TableGroup::AdventurersGuild); }
    bool LoadStoreData() { return load(TableGroup::Store); }
    bool LoadBMData() { return load(TableGroup::BM); }
    bool LoadDungeonData() { return load(TableGroup::Dungeon); }
    bool LoadRaidData() { return load(TableGroup::Raid); }
    bool LoadStatusData() { return load(TableGroup::Status); }
    bool LoadEncyclopediaData() { return load(TableGroup::Encyclopedia); }
    bool LoadBuffData();

    bool m_bIsLoadInGameData = false;
    void startLoading() override { LoadInGameDataBySequence(); }
    bool isLoaded() const override { return m_bIsLoadInGameData; }
    engine::Event<> OnInGameLoadDataComplate;
    std::function<std::optional<std::string>(const std::string& path)> openTable = engine::readAsset;

    // --- rows by id: the id's range selects the table ---

    const ItemDataBase* GetItemData(int id) const;
    /// Ids without a row are left out.
    std::vector<const ItemDataBase*> GetItemDatas(const std::vector<int>& ids) const;
    /// The hero's row is the one of the player's camp and battle style.
    const CharacterData* GetCharacterData(int id) const;
    const SkillDataBase* GetSkillData(int id) const;

    const PlayerLevelData* GetPlayerLevelData(int level) const;
    const FairyLevelData* GetFairyLevelData(int level) const;
    const PartyLevelData* GetPartyLevelData(int characterId, int level) const;

    // --- rows by other keys ---

    const LocalizeData* GetLocalizeData(ELOCALIZE_TEXT_YPE kind, const std::string& key) const;
    const GoodsItemData* GetGoodsItemDataToGoodsType(EGOODS_TYPE type) const;
    const BreakThroughScrollItemData* GetBreakThroughScroll(ERATING_TYPE rating) const;
    const BoxItemLevelPerData* GetBoxLevelPerData(EBOX_TYPE box, int level) const;
    std::vector<const BoxItemLevelPerData*> GetBoxLevelPerAllData(EBOX_TYPE box) const;
    const MagicStoneBaseData* GetMagicStoneBaseData(int id) const;
    const MagicStoneAddtivePropertyReferenceData* GetMagicStoneAddtivePropertyReferenceData(
        EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE type) const;
    const CostumeSetEffectData* GetCostumeSetEffectData(ECOSTUME_SET_TYPE type) const;
    std::vector<const CostumeData*> GetALLCostumeDataTargetCostumeSetEffect(ECOSTUME_SET_TYPE type) const;
    const CaravanEquipItemDataBase* GetCaravanEquipItemData(int id) const;
    const CaravanEquipmentSetEffectData* GetCaravanEquipmentSetEffectData(
        ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE type) const;
    /// Only trade goods are searched; any other type gives nothing.
    std::vector<const TradeItemData*> GetETCItemFindALL(EETC_ITEM_TYPE type,
                                                        const std::function<bool(const TradeItemData&)>& test) const;

    const AdventurerData* GetAdventurerDataToLevel(int level) const;
    std::vector<const PartyData*> GetPartyDataToMainQuest(const std::string& keyword) const;
    std::vector<const PlayerSkillData*> GetAttachedCampPlayerSkillDatas(ECAMP_TYPE camp) const;
    std::vector<const PlayerSkillData*> GetAttachedBattlePlayerSkillDatas(EBATTLE_STYLE_TYPE style) const;
    const StatusEffectData* GetStatusEffectData(ESTATUS_EFFECT_CAST_TYPE caster, ESTATUS_EFFECT_TYPE type) const;
    /// The effects that a stage names for its monster.
    std::vector<const StatusEffectData*> GetMonsterStatusEffectData(const std::vector<int>& indexes) const;
    const FeverDataBase* GetFeverData(int characterId) const;
    const BuffStoreProductData* GetBuffStoreProductDataToType(EBUFF_STORE_PRODUCT_TYPE type) const;
    std::vector<const BuffStoreProductData*> BuffStoreProducts() const;

    const DungeonStageMapData* GetTowerDungeonStageMapData(int floor) const;
    const DungeonStageMapData* GetMagicStoneUnderGroundDungeonStageMapData(int floor) const;
    const auto& GetMonsterAppearsMapDataList() const { return serializableMonsterAppearsMapData.datas; }
    const auto& GetMonsterAppearsRewardDataList() const { return serializableMonsterAppearsRewardData.datas; }
    std::vector<const MonsterAppearsMapData*> GetMonsterAppearsMapDataListByTargetWorldLevel(int world) const;
    const OccupationChapterMapData* GetOccupationChapterMapData(int id) const;
    const OccupationChapterMapData* GetOccupationChapterMapDataToTargetLevel(int level) const;
    std::vector<const OccupationStageMapData*> GetOccupationStageMapDatasToOccupationChapterLevel(int level) const;
    /// The road events that are possible at this distance of a trip.
    const TradeMovingToTownEventData* GetTradeMovingToTownEventData(float distance) const;

    // --- worlds, chapters, stages ---

    static int GetWorldCompositionLevel(int stage);
    /// The chapter within its world.
    static int GetWorldCompositionChapterLevel(int stage);
    static std::string GetWorldCompositionName(int world);
    /// The first `count` stages of a chapter.
    static std::vector<int> GetCompositionStageLevelToChapter(int world, int chapter, int count);
    static int ConvertCompositionStartLevelToStageLevel(int world, int chapter);
    static int CovenerCompositionWorldStartLevelToStageLevel(int world) { return world * 100 - 99; }
    /// The chapter counts over all worlds.
    static int CovenerCompositionChapterStartLevelToStageLevel(int chapter) { return chapter * 10 - 9; }
    const WorldCompositionData* GetWorldCompositionData(int stage) const;
    const WorldCompositionChapterData* GetWorldCompositionChapterData(int stage) const;
    const KingdomCompositionStageMapData* GetKingdomCompositionStageMapData(int stage) const;
    const WorldMapData* GetWorldMapData(int world) const;
    const std::vector<ChapterMapData>* GetChapterMapDataListToTargetWolrd(int world) const;
    /// The chapter counts over all worlds.
    const ChapterMapData* GetChapterMapDataToTargetLevel(int chapter) const;
    const ChapterMapData* GetChapterMapDataToTargetStageLevel(int chapter) const {
        return GetChapterMapDataToTargetLevel(chapter);
    }

    const MonsterData* GetNormalMonsterData(const KingdomCompositionStageMapData& stage) const;
    const MonsterData* GetBossMonsterData(const KingdomCompositionStageMapData& stage) const;
    /// The boss of a stage.
    const MonsterData* GetMonsterDataToStage(int stage) const;
    std::string GetStageMonsterName(int stage, bool boss) const;
    MonsterSkins GetMonsterSkinNamesAtStage(bool boss, int stage) const;
    /// The text code of a line for such a monster, for the field or for the result popup.
    std::string GetMonsterScript(bool isField, bool continentalBoss, bool middleBoss, bool isNightRaid,
                                 EMONSTER_TRIBE_TYPE tribe) const;
    std::vector<const MonsterBuffData*> GetStageMonsterBuff(const std::vector<int>& indexes, EBUFF_TYPE type) const;
    const MonsterBuffReferenceData* GetMonsterBuffReferenceData(EBUFF_TYPE type) const;

    // --- tier items: equipment, accessories, fairy equipment, caravan parts ---

    /// In the order of the tables; -1 stands for every slot or tier, `IT_NONE` for every kind.
    std::vector<const TierItemDataBase*> tierItems(EITEM_TYPE kind, int slot = -1, int tier = -1) const;
    const TierItemDataBase* GetNextTierItemToTargetItem(const TierItemDataBase& item) const;
    const TierItemDataBase* GetTierItemToTargetItemToEXP(const TierItemDataBase& item, double exp) const;
    const TierItemDataBase* GetMaxTierItemToTargetItem(const TierItemDataBase& item) const;
    std::vector<const TierItemDataBase*> GetEquipItemListToTier(int tier, const std::vector<int>& except = {}) const;
    std::vector<const TierItemDataBase*> GetAccItemListToTier(int tier, const std::vector<int>& except = {}) const;
    std::vector<const TierItemDataBase*> GetALLTierItemData(int tier) const;
    std::vector<const TierItemPieceData*> GetTierItemPieceDatas(const std::vector<EITEM_TYPE>& kinds) const;
    const ReinforceableItemLevelPerData* GetReinforceableItemLevelPerData(const TierItemDataBase& item,
                                                                          int level) const;
    /// The bonus on the item's stats at an enhancement level.
    double GetReinforceableItemLevelAddtiveValue(const TierItemDataBase& item, int reinforcementlevel) const;
    /// What an owned item of this tier is worth as evolution material.
    double GetEvolutionItemExpTargetItem(int id, int tier) const;
    /// The tiers that a stage drops, lowest first.
    std::vector<int> GetStageDropTierItemTierRangeList(int stage) const;

    // --- rolls ---

    /// A tier from 1 to 30, by the fixed odds of the draw boxes.
    static int GetRandomTierToBoxOpenProbability();
    /// For any slot of the kind; none when the drawn slot has no row of that tier.
    const TierItemDataBase* randomTierItem(EITEM_TYPE kind, int tier) const;
    auto* GetRandomEquipItemToTier(int tier) const { return randomTierItem(EITEM_TYPE::IT_EQUIPMENT, tier); }
    auto* GetRandomAccToTier(int tier) const { return randomTierItem(EITEM_TYPE::IT_ACC, tier); }
    auto* GetRandomFairyEquipItemToTier(int tier) const { return randomTierItem(EITEM_TYPE::IT_FAIRY_EQUIPMENT, tier); }
    auto* GetRandomCaravanEquipmentToTier(int tier) const {
        return randomTierItem(EITEM_TYPE::IT_CARAVAN_EQUIPMENT, tier);
    }
    const ReinforcementStoneItemData* GetRandomReinforcementStone() const;
    const BreakThroughScrollItemData* GetRandomBreakThroughScroll() const;
    /// Rolls the contents of `amount` boxes; a roll that finds no row gives nothing.
    std::vector<const ItemDataBase*> GetSelectBoxItemsToTier(EBOX_TYPE box, int amount) const;
    const FairyResearchData* GetRandomFairyReserch() const;
    const DemonSoldierCardItemDataBase* GetRandomDemonSoliderCardBase() const;
    /// The bonus in percent favours the later cards of the table.
    const DemonSoldierCardItemData* GetRandomSynthesizeDemonSoldierCard(float bonus) const;
    /// A card at one rating; the pointer is valid as long as the tables are.
    const DemonSoldierCardItemData* GetDemonSoldierCard(const DemonSoldierCardItemDataBase& card,
                                                        ERATING_TYPE rating) const;
    /// Rolls a new stone and adds it to the player's items. The bonus is added to the weight of every rating.
    const MagicStoneData* GetRandomMagicStone(float bonus) const;
    const MagicStoneData* GetSynthesizeMagicStone(ERATING_TYPE ofStones) const;
    const CaravanEquipmentSetEffectData* MakeCaravanEquipmentSetEffectAbility() const;
    int GetAncientSummonsScrollTier(EANCIENT_SUMMONS_SCROLL_RATING_TYPE rating) const;
    const TierItemPieceData* GetRandomTierItemPieceData(EITEM_TYPE kind) const;

    std::vector<BoxOdds> GetBoxItemProbabilityInformation(const BoxItemData& box) const;
    /// The odds of each rating at a box level; empty for a level without a row. The out parameters get that row's two
    /// values.
    std::vector<ProbabilityCalculateTable> GetRatingPercent(int boxLevel, float* rate_reference_value = nullptr,
                                                            float* rate_per_value = nullptr) const;

    // --- stores ---

    std::vector<const BackStreetStoreData*> GetBackStreetStoreDataToTargetGoods(EGOODS_TYPE coin) const;
    /// Restocks the shelves of one coin and returns the new products.
    std::vector<DropItemData> ResetBackStreetStoreItems(EGOODS_TYPE coin) const;
    void ResetPotionStoreExchange() const;

    // --- combat power ---

    /// How much stronger than their rows the monsters of a stage are.
    double GetMonsterMultiplyCombatPower(int stage) const;
    double GetMonsterPower(const MonsterData* monster, int stage) const;
    static double GetCharacterPower(const CharacterData* row);
    static double GetCharacterPower(const PlayerState::Unit& unit);
    /// The sum over all of the player's unlocked units.
    double GetTotalPower() const;

    // --- names ---

    std::string GetStatusTypeName(ESTATUS_TYPE type) const;
    static std::string GetItemTypeName(const ItemDataBase* item);
    std::string GetItemTypeName(int id) const { return GetItemTypeName(GetItemData(id)); }
    static std::string GetItemCategoryName(EITEM_TYPE type);
    static std::string GetEquipItemTypeName(EEQUIP_ITEM_TYPE type);
    static std::string GetAccItemTypeName(EACC_ITEM_TYPE type);
    static std::string GetFairyEquipItemTypeName(EFAIRY_EQUIP_ITEM_TYPE type);
    static std::string GetCaravanEquipItemTypeName(ECARAVAN_EQUIP_ITEM_TYPE type);
    /// The stat that this caravan part improves.
    static std::string GetCaravanEquipItemStatusName(ECARAVAN_EQUIP_ITEM_TYPE type);
    static std::string GetCostumeItemTypeName(ECOSTUME_ITEM_TYPE type);
    static std::string GetETCItemTypeName(EETC_ITEM_TYPE type);
    static std::string GetPlayerTranscendanceTypeName(ETRANSCENDANCE_TYPE type);
    static std::string GetMagicStoneReinforceAbilityTypeName(EMAGICSTONE_REINFORCE_ABILITY_TYPE type);
    static std::string GetMagicStoneAddtivePropertyTypeName(EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE type);
    static std::string GetRatingTypeName(ERATING_TYPE rating);
    static std::string GetCampTypeName(ECAMP_TYPE camp);
    static std::string GetCampExplain(ECAMP_TYPE camp);
    static std::string GetBattleStyleName(EBATTLE_STYLE_TYPE style);
    static std::string GetBattleStyleExplain(EBATTLE_STYLE_TYPE style);
    static std::string GetPartyClassName(ePartyType type);
    static std::string GetMonsterKingdomName(EMONSTER_TRIBE_TYPE tribe);
    static std::string GetMonsterCampTypeName(const MonsterData* monster);
    static std::string GetOccupationStageMapTypeName(EOCCUPATION_TYPE type);
    static std::string GetDungeonName(EDUNGEON_TYPE type);
    static std::string GetCaravanMoveToTownEventTypeName(ECARAVAN_MOVE_TO_TOWN_EVENT event);
    /// With a place "{0}" for what was won or paid.
    static std::string GetCaravanMoveToTownEventTypeExplain(ECARAVAN_MOVE_TO_TOWN_EVENT event);

    // --- icons and skins ---

    /// The icon of an item's kind, as an empty slot shows it.
    static std::string GetItemMainIconName(const ItemDataBase* item);
    std::string GetItemMainIconName(int id) const { return GetItemMainIconName(GetItemData(id)); }
    static std::string GetEquipItemMainIconName(EEQUIP_ITEM_TYPE type);
    static std::string GetAccItemMainIconName(EACC_ITEM_TYPE type);
    static std::string GetFairyEquipItemMainIconName(EFAIRY_EQUIP_ITEM_TYPE type);
    static std::string GetCaravanEquipItemMainIconName(ECARAVAN_EQUIP_ITEM_TYPE type);
    static std::string GetCoustumeItemMainIcon(ECOSTUME_ITEM_TYPE type);
    static std::string GetETCItemMainIconName(EETC_ITEM_TYPE type);
    static std::string GetETCItemMainIconName(const ETCItemDataBase& item);
    static std::string GetFairyResearchItemMainIconName() { return "icon_chr_research"; }
    static std::string GetMagicStoneMainIconName() { return "rare_00"; }
    static std::string GetDemonSoliderMainIconName() { return "defalut_demonsolidercard"; }
    static std::string GetMonsterTribeIconName(EMONSTER_TRIBE_TYPE tribe);
    static std::string GetCampIconName(ECAMP_TYPE camp);
    static std::string GetCampBackIconName(ECAMP_TYPE camp);
    static std::string GetBattleTypeIconName(EBATTLE_STYLE_TYPE style);
    static std::string GetCharacterCutIconName(const CharacterData* character);
    /// The glow of a weapon, by its tier.
    static std::string GetCharacterWeaponFXSpineSkinName(const EquipItemData* weapon);

  private:
    friend class CalculateData;
    bool load(TableGroup group);
    const MagicStoneData* makeMagicStone(ERATING_TYPE rating) const;

    PlayerState nobody_;
    PlayerState* player_ = &nobody_;
    const NumericalControlManager* modifiers_ = nullptr;
    mutable std::map<std::pair<int, ERATING_TYPE>, DemonSoldierCardItemData> cards_;
};
