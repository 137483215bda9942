/*
 * Gathers the static tables in one struct, `Tables`, with a member for each table. TableReader
 * fills it one file at a time through pointers to members, and a TableGroup selects which files a
 * pass reads. A file with a single list uses `Serializable`, whose rows are in `datas`; files with
 * several lists, or with settings next to a list, have a struct of their own here. DataManager's
 * look-ups hand out pointers to the rows, so reading a table again leaves pointers to its old rows
 * dangling.
 */
#pragma once
// The rows of all static tables. `catalogue.h` lists the files that they come from.
#include "data/dungeons.h"
#include "data/favorability.h"
#include "data/growth.h"
#include "data/items.h"
#include "data/magic_stones.h"
#include "data/monsters.h"
#include "data/quests.h"
#include "data/rows.h"
#include "data/skills.h"
#include "data/stages.h"
#include "data/status.h"
#include "data/stores.h"
#include "data/texts.h"
#include "data/town.h"

/// The files that are loaded together.
enum class TableGroup {
    Localize,
    Player,
    Fairy,
    Party,
    Character,
    Formation,
    Map,
    Item,
    Favorability,
    Adventurer,
    Quest,
    WorldMap,
    MapReference,
    Reference,
    Attendance,
    Skill,
    Probability,
    TownBuilding,
    AdventurersGuild,
    Store,
    BM,
    Dungeon,
    Raid,
    // Shares its name with the struct Status; the enum is scoped, so the two do not clash.
    Status,
    Encyclopedia,
    Buff
};

// --- files that hold more than one list of rows ---

struct SerializableLocalizeData {
    // One entry per kind of text, each with its own key index, so a key is searched within its
    // kind and may occur again in another.
    std::vector<LocalizeListData> LocalizeListDatas;
    FIELDS(LocalizeListDatas)
};

struct SerializableChapterMapData {
    std::vector<ChapterMapListData> Arr;  ///< one entry per world
    FIELDS(Arr)
};

struct SerializableFavorabilityStoryData {
    std::vector<FavorabilityStoryData> datas_story1, datas_story2;
    FIELDS(datas_story1, datas_story2)
};

struct SerializableMagicStoneReferencesData {
    std::vector<MagicStoneRatingReferenceData> RatingDatas;
    std::vector<MagicStoneAddtivePropertyReferenceData> AddtivePropertyDatas;
    std::vector<MagicStoneReinforceAbilityReferenceData> ReinforceAbilityDatas;
    std::vector<MagicStoneSynthesizeReferenceData> SynthesizeDatas;
    FIELDS(RatingDatas, AddtivePropertyDatas, ReinforceAbilityDatas, SynthesizeDatas)
};

// Has one record per kind of monster instead of a list, so code picks a member by name and has
// nothing to search.
struct SerializableMonsterNameReferenceData {
    MonsterNameReferenceData normal_monster_type_names, normal_boss_monster_type_names, middle_monster_type_names,
        bodyguard_monster_type_names, continental_monster_type_names;
    FIELDS(normal_monster_type_names, normal_boss_monster_type_names, middle_monster_type_names,
           bodyguard_monster_type_names, continental_monster_type_names)
};

struct SerializableOccupationMapReferenceData {
    std::vector<OccupationMapRewardLevelPerData> leveldatas;
    std::vector<OccupationMapMoveKindomTollFeeData> tollfeedatas;
    FIELDS(leveldatas, tollfeedatas)
};

/// How prices move: first whether (main), then how far (sub, weights of the entries of a row).
struct SerializableStoreExchangeReferenceData {
    // Entry i is the weight of entry i in a row's decline_price_amount or increase_price_amount.
    // With weights {70, 30} and amounts {5, 10}, the second amount is drawn in 30 of 100 cases.
    // The potion renewal treats a drawn index beyond the row's amounts as no change.
    std::vector<float> sub_decline_percent, sub_increase_percent;
    // Weights of the three outcomes. The potion renewal passes them in this order and reads the
    // result as 0, 1 or 2, so swapping two of them there would turn a fall into a rise.
    float main_maintain_percent = 0, main_decline_percent = 0, main_increase_percent = 0;
    // Found by target_id. An amount is used as the row has it: the potion renewal does not negate
    // a decline, so the sign has to be in the data.
    std::vector<StoreExchangeReferenceData> datas;
    FIELDS(sub_decline_percent, sub_increase_percent, main_maintain_percent, main_decline_percent,
           main_increase_percent, datas)
};

// The two lists meet in the reward category: a running time row names a category, and sub_percent
// weighs the rewards within it.
struct SerializableFlyItemBoxRewardData {
    std::vector<FlyItemBoxRewardData> datas;
    std::vector<FlyItemBoxRewardRunningTimeData> referencedatas;
    FIELDS(datas, referencedatas)
};

struct SoundData {
    std::string clip_name;
    eSoundType sound_type{};
    FIELDS(clip_name, sound_type)
};

/// Every static table. Until a file has been read its lists are empty, and look-ups find nothing.
struct Tables {
    // Replaced as a whole when it is read, so the index inside each list goes together with the
    // rows it was built for.
    SerializableLocalizeData serializableLocalizeData;

    Serializable<PlayerData> serializablePlayerData;
    Serializable<PlayerLevelData> serializablePlayerLevelData;
    Serializable<PlayerTranscendanceData> serializablePlayerTranscendanceData;
    Serializable<PlayerLevelPerTranscendanceData> serializablePlayerLevelPerTranscendanceData;
    Serializable<PlayerTranscendenceJobData> serializablePlayerTranscendenceJobData;
    Serializable<AuthoritySlotData> serializableAuthoritySlotData;
    Serializable<FairyData> serializableFairyData;
    Serializable<FairyLevelData> serializableFairyLevelData;
    Serializable<FairyUpgradeData> serializableFairyUpgradeData;
    Serializable<FairyTranscendanceData> serializableFairyTranscendanceData;
    Serializable<FairyTranscendanceUpgradeData> serializableFairyTranscendanceUpgradeData;
    Serializable<PartyData> serializablePartyData;
    Serializable<PartyLevelData> serializablePartyLevelData;
    Serializable<PartyTranscendanceData> serializablePartyTranscendanceData;
    Serializable<PartyTranscendancePerLevelData> serializablePartyTranscendancePerLevelData;
    Serializable<MonsterData> serializableMonsterData;
    Serializable<RaidMonsterData> serializableRaidMonsterData;
    Serializable<MonsterScriptData> serializableMonsterScriptData;
    Serializable<MonsterBuffData> serializableMonsterBuffData;
    Serializable<MonsterBuffReferenceData> serializableMonsterBuffReferenceData;
    Serializable<CharacterIllustrationData> serializableCharacterIllustrationData;
    Serializable<StatusEffectData> serializableStatusEffectData;
    Serializable<FormationData> serializableFormationData;
    Serializable<FormationLevelPerData> serializableFormationLevelPerData;
    Serializable<MapData> serializableMapData;
    Serializable<WorldCompositionData> serializableWorldCompositionData;
    Serializable<KingdomCompositionChapterStageMapData> serializableKingdomCompositionChapterStageMapData;

    // Searched together with the fairy and the caravan equipment by `tierItems`, in that order.
    // Accessories have no table of their own; `item_type` tells the rows apart.
    Serializable<EquipItemData> serializableEquipItemData;
    Serializable<CostumeData> serializableCostumeData;
    Serializable<CostumeSetEffectData> serializableCostumeSetEffectData;
    Serializable<BoxItemData> serializableBoxItemData;
    Serializable<BoxItemLevelPerData> serializableBoxItemLevelPerData;
    // Row order matters here: potions near the top are the first to fill free places on the shelf.
    // While this table is empty, a renewal hands the player empty lists, so it has to be read
    // before the first one.
    Serializable<PotionItemData> serializablePotionItemData;
    Serializable<MagicStoneBaseData> serializableMagicStoneBaseData;
    Serializable<MagicStoneSetEffectData> serializableMagicStoneSetEffectData;
    SerializableMagicStoneReferencesData serializableMagicStoneReferencesData;
    Serializable<ETCItemDataBase> serializableETCItemData;
    Serializable<FairyResearchData> serializableFairyResearchData;
    Serializable<TradeItemData> serializableTradeItemData;
    Serializable<CaravanItemData> serializableCaravanItemData;
    Serializable<CaravanEquipItemDataBase> serializableCaravanEquipItemData;
    Serializable<CaravanEquipmentSetEffectData> serializableCaravanEquipmentSetEffectData;
    Serializable<FairyEquipItemData> serializableFairyEquipItemData;
    Serializable<DemonSoldierCardItemDataBase> serializableDemonSoldierCardItemDataBase;
    Serializable<ItemDropPercentDataBase> serializableDemonSoldierCardPieceItemDropPercentData;
    Serializable<ReinforcementStoneItemData> serializableReinforcementStoneItemData;
    Serializable<BreakThroughScrollItemData> serializableBreakThroughScrollItemData;
    Serializable<RapidBattleScrollItemData> serializableRapidBattleScrollItemData;
    Serializable<GoodsItemData> serializableGoodsItemData;
    Serializable<CharacterScriptItemData> serializableCharacterScriptItemData;
    // Keyed by level, item type and slot together. The first match wins, so a second row with the
    // same three values would never be seen.
    Serializable<ReinforceableItemLevelPerData> serializableReinforceableItemLevelPerData;
    // Holds the pieces of all kinds; GetTierItemPieceDatas filters them by tier_item_type.
    Serializable<TierItemPieceData> serializableTierItemPieceData;
    Serializable<BagItemData> serializableBagItemData;
    Serializable<AncientSummonsScrollItem> serializableAncientSummonsScrollItem;
    Serializable<GodsBagItem> serializableGodsBagItem;
    Serializable<AncientSummonsScrollReferenceData> serializableAncientSummonsScrollReferenceData;

    Serializable<FavorabilityRatingData> serializableFavorabilityRatingData;
    Serializable<FavorabilityPerRewardData> serializableFavorabilityPerRewardData;
    Serializable<CharacterFavorabilityData> serializableCharacterFavorabilityData;
    Serializable<FavorabilityAwakeningPerLevelData> serializableFavorabilityAwakeningPerLevelData;
    SerializableFavorabilityStoryData serializableFavorabilityStoryData;
    Serializable<AdventurerData> serializableAdventurerData;
    Serializable<MainQuestData> serializableMainQuestData;
    Serializable<DailyQuestData> serializableDailyQuestData;
    Serializable<DailyQuestRewardData> serializableDailyQuestRewardData;
    Serializable<AchievementData> serializableAchievementData;

    Serializable<WorldMapData> serializableOccupationWorldMapData;
    Serializable<OccupationChapterMapData> serializableOccupationChapterMapData;
    Serializable<OccupationStageMapData> serializableOccupationStageMapData;
    Serializable<WorldMapData> serializableWorldMapData;
    SerializableChapterMapData serializableChapterMapData;
    Serializable<StageRewardItemReferenceData> serializableStageRewardItemReferenceData;
    // Each row covers the stages from min_stage to max_stage, both included. The last row also
    // serves stages that no row covers, so new rows must not be added behind it without thought.
    Serializable<StageDropTierItemReferenceData> serializableStageDropTierItemReferenceData;
    Serializable<TradeMovingToTownEventData> serializableTradeMovingToTownEventData;
    SerializableMonsterNameReferenceData serializableMonsterNameReferenceData;
    // A single record and not a list of rows, so there is no `datas` to search. The same holds for
    // multiplyCombatPowerData.
    MonsterSkinReferenceData monsterSkinReferenceData;
    SerializableOccupationMapReferenceData serializableOccupationMapReferenceData;
    MultiplyCombatPowerData multiplyCombatPowerData;

    Serializable<AttendanceData> SerializableDailyAttendanceData;
    Serializable<AttendanceData> SerializableFirstAttendanceData;
    Serializable<LevelUpEventData> serializableLevelUpEventData;

    Serializable<PlayerSkillData> serializablePlayerSkillData;
    Serializable<FairySkillData> serializableFairySkillData;
    Serializable<PlayerLevelPerSkillData> serializablePlayerLevelPerSkillData;
    Serializable<PartySkillLevelPerData> serializablePartySkillLevelPerData;

    Serializable<CostumeProbabilityData> serializableCostumeProbabilityData;
    Serializable<ProbabilityReferenceData> serializableProbabilityReferenceData;
    Serializable<TownBuildingData> serializableTownBuildingData;
    Serializable<AdventurersGuildData> serializableAdventurersGuildData;
    Serializable<AdventurersGuildDailyRewardData> serializableAdventurersGuildDailyRewardData;

    // Here target_id is the id of a potion. The trade table below has the same shape, but its rows
    // stand for towns, so the two cannot be exchanged.
    SerializableStoreExchangeReferenceData serializablePotionStoreReferenceData;
    SerializableStoreExchangeReferenceData serializableTradeStoreReferenceData;
    Serializable<TradeLevelPerData> serializableTradeLevelPerData;
    // One table for all coins of the back street: flags in a row say which coins buy it, and each
    // coin has its own price column. A row can therefore be on several shelves.
    Serializable<BackStreetStoreData> serializableBackStreetStoreData;
    Serializable<BuffStoreProductData> serializableBuffStoreProductData;
    SerializableFlyItemBoxRewardData serializableFlyItemBoxRewardData;
    Serializable<EventStoreData> serializableEventStoreData;
    Serializable<StoreData> serializableStoreData;

    Serializable<DungeonData> serializableDungeonData;
    Serializable<DungeonStageMapData> serializableTowerDungeonStageMapData;
    Serializable<DungeonStageMapData> serializableMagicStoneDungeonStageMapData;
    Serializable<MonsterAppearsMapData> serializableMonsterAppearsMapData;
    Serializable<MonsterAppearsRewardData> serializableMonsterAppearsRewardData;
    Serializable<RaidData> serializableRaidData;
    Serializable<BossRaidData> serializableBossRaidData;
    Serializable<BossRaidRankRewardData> serializableBossRaidRankRewardData;
    Serializable<NightRaidMonsterSpawnData> serializableNightRaidMonsterSpawnData;
    Serializable<NightRaidRewardData> serializableNightRaidRewardData;
    Serializable<DailyBossRaidRewardItemData> serializableDailyBossRaidRewardItemData;

    Serializable<StatusData> serializableStatusData;
    // Keyed by the single stat, while the table above is keyed by the category that a stat comes
    // from.
    Serializable<StatusDetailData> serializableStatusDetailData;
    Serializable<EncyclopediaBaseData> serializableEncyclopediaData;
    Serializable<BlessingYouBuffData> serializableBlessingYouBuffData;

    /// Filled by the loader, not by a file.
    Serializable<FeverDataBase> serializableFeverData;
    /// Has no file and stays empty: sounds are found by their names.
    Serializable<SoundData> serializableSoundData;
};
