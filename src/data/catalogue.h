/*
 * Binds each static table to its JSON file by calling a visitor with a load group, a path and a
 * pointer to a member of Tables. Nothing is opened or parsed here: the visitor decides what to do
 * and applies the member pointer to a Tables object of its own. Since reading and writing go
 * through the same list, a path and its member cannot drift apart between the two programs. The
 * members differ in type, so the visitor's call has to be generic. eachTable passes one visitor
 * through all four parts, so state it gathers carries over.
 */
#pragma once
// The files of the static tables. The game reads them, the content program writes them.
#include "data/tables.h"

// Each of these calls `table` for some of the files, with the load group, the path (without ".json") and the member
// that holds the rows. They are split in four so that they compile in parallel.

template <class V> void fighterTables(V& table) {
    using enum TableGroup;
    // The texts form a group of their own, so that DataManager::Init can load them without the
    // other tables.
    table(Localize, "Data/Localize/LocalizeData", &Tables::serializableLocalizeData);
    table(Player, "Data/Character/Player/PlayerData", &Tables::serializablePlayerData);
    // Row order in this file carries meaning: a level takes the first band that covers it, and the
    // last band sets the level cap. With bands 1 to 100 and 101 to 200 the cap is 200; swapping
    // the two rows would make it 100.
    table(Player, "Data/Character/Player/PlayerLevelData", &Tables::serializablePlayerLevelData);
    table(Player, "Data/Character/Player/PlayerTranscendanceData", &Tables::serializablePlayerTranscendanceData);
    table(Player, "Data/Character/Player/PlayerLevelPerTranscendanceData",
          &Tables::serializablePlayerLevelPerTranscendanceData);
    // Path and member both spell Transcendence with an e here, unlike the tables around them. The
    // path has to match the file's name letter for letter, because a file that cannot be read
    // makes its loading step return false.
    table(Player, "Data/Character/Player/PlayerTranscendenceJobData", &Tables::serializablePlayerTranscendenceJobData);
    table(Player, "Data/Character/Player/AuthoritySlotData", &Tables::serializableAuthoritySlotData);
    table(Fairy, "Data/Character/Fairy/FairyData", &Tables::serializableFairyData);
    table(Fairy, "Data/Character/Fairy/FairyLevelData", &Tables::serializableFairyLevelData);
    table(Fairy, "Data/Character/Fairy/FairyUpgradeData", &Tables::serializableFairyUpgradeData);
    table(Fairy, "Data/Character/Fairy/FairyTranscendanceData", &Tables::serializableFairyTranscendanceData);
    table(Fairy, "Data/Character/Fairy/FairyTranscendanceUpgradeData",
          &Tables::serializableFairyTranscendanceUpgradeData);
    table(Party, "Data/Character/Party/PartyData", &Tables::serializablePartyData);
    table(Party, "Data/Character/Party/PartyLevelData", &Tables::serializablePartyLevelData);
    table(Party, "Data/Character/Party/PartyTranscendanceData", &Tables::serializablePartyTranscendanceData);
    table(Party, "Data/Character/Party/PartyTranscendancePerLevelData",
          &Tables::serializablePartyTranscendancePerLevelData);
    // The group is given explicitly and does not follow from the folder: hero, fairy and party
    // also lie under Data/Character but load as groups of their own, while monsters, portraits and
    // status effects share Character.
    table(Character, "Data/Character/Monster/MonsterData", &Tables::serializableMonsterData);
    table(Character, "Data/Character/Monster/RaidMonsterData", &Tables::serializableRaidMonsterData);
    table(Character, "Data/Character/Monster/MonsterScriptData", &Tables::serializableMonsterScriptData);
    table(Character, "Data/Character/Monster/MonsterBuffData", &Tables::serializableMonsterBuffData);
    table(Character, "Data/Character/Monster/MonsterBuffReferenceData", &Tables::serializableMonsterBuffReferenceData);
    table(Character, "Data/Character/CharacterIllustrationData", &Tables::serializableCharacterIllustrationData);
    table(Character, "Data/Character/StatusEffectData", &Tables::serializableStatusEffectData);
    table(Formation, "Data/Formation/FormationData", &Tables::serializableFormationData);
    table(Formation, "Data/Formation/FormationLevelPerData", &Tables::serializableFormationLevelPerData);
    table(Map, "Data/Map/MapData", &Tables::serializableMapData);
    table(Map, "Data/Map/WorldCompositionData", &Tables::serializableWorldCompositionData);
    table(Map, "Data/Map/KingdomCompositionChapterStageMapData",
          &Tables::serializableKingdomCompositionChapterStageMapData);
}

// Every file here has the group Item, so the one step LoadItemData covers the whole function, and
// a file that cannot be read fails that step.
template <class V> void itemTables(V& table) {
    using enum TableGroup;
    table(Item, "Data/Item/EquipItemData", &Tables::serializableEquipItemData);
    table(Item, "Data/Item/CostumeData", &Tables::serializableCostumeData);
    table(Item, "Data/Item/CostumeSetEffectData", &Tables::serializableCostumeSetEffectData);
    // The file is ItemBoxData but the member says BoxItemData. The compiler checks the member's
    // name but not the path, so a wrong path shows up only at run time.
    table(Item, "Data/Item/ItemBoxData", &Tables::serializableBoxItemData);
    table(Item, "Data/Item/BoxItemLevelPerData", &Tables::serializableBoxItemLevelPerData);
    table(Item, "Data/Item/PotionItemData", &Tables::serializablePotionItemData);
    // Only the bases of the stones come from a file; the stones themselves are rolled by
    // GetRandomMagicStone and kept among the player's items.
    table(Item, "Data/Item/MagicStoneBaseData", &Tables::serializableMagicStoneBaseData);
    table(Item, "Data/Item/MagicStoneSetEffectData", &Tables::serializableMagicStoneSetEffectData);
    table(Item, "Data/Item/MagicStoneReferencesData", &Tables::serializableMagicStoneReferencesData);
    table(Item, "Data/Item/ETCItemData", &Tables::serializableETCItemData);
    table(Item, "Data/Item/FairyResearchData", &Tables::serializableFairyResearchData);
    table(Item, "Data/Item/TradeItemData", &Tables::serializableTradeItemData);
    table(Item, "Data/Item/CaravanItemData", &Tables::serializableCaravanItemData);
    table(Item, "Data/Item/CaravanEquipItemData", &Tables::serializableCaravanEquipItemData);
    // The Reference subfolder makes no difference to the group here; the files in
    // Data/WorldMap/Reference, by contrast, have a group of their own.
    table(Item, "Data/Item/Reference/CaravanEquipmentSetEffectData",
          &Tables::serializableCaravanEquipmentSetEffectData);
    table(Item, "Data/Item/FairyEquipItemData", &Tables::serializableFairyEquipItemData);
    // These rows are cards without a rating: GetDemonSoldierCard combines one with a rating. Their
    // order matters, since the bonus in GetRandomSynthesizeDemonSoldierCard favours the later
    // rows.
    table(Item, "Data/Item/DemonSoldierCardItemData", &Tables::serializableDemonSoldierCardItemDataBase);
    table(Item, "Data/Item/Reference/DemonSoldierCardReferenceDropData",
          &Tables::serializableDemonSoldierCardPieceItemDropPercentData);
    table(Item, "Data/Item/ReinforcementStoneItemData", &Tables::serializableReinforcementStoneItemData);
    table(Item, "Data/Item/BreakThroughScrollItemData", &Tables::serializableBreakThroughScrollItemData);
    table(Item, "Data/Item/RapidBattleScrollItemData", &Tables::serializableRapidBattleScrollItemData);
    table(Item, "Data/Item/GoodsData", &Tables::serializableGoodsItemData);
    table(Item, "Data/Item/CharacterScriptItemData", &Tables::serializableCharacterScriptItemData);
    table(Item, "Data/Item/Reference/ReinforceableItemLevelPerData",
          &Tables::serializableReinforceableItemLevelPerData);
    table(Item, "Data/Item/TierItemPieceData", &Tables::serializableTierItemPieceData);
    table(Item, "Data/Item/BagItemData", &Tables::serializableBagItemData);
    // This file and GodsBagItem have no Data at the end of their names, and neither do their
    // members; the path must keep that form, as only ".json" is left off.
    table(Item, "Data/Item/AncientSummonsScrollItem", &Tables::serializableAncientSummonsScrollItem);
    table(Item, "Data/Item/GodsBagItem", &Tables::serializableGodsBagItem);
    table(Item, "Data/Item/Reference/AncientSummonsScrollReferenceData",
          &Tables::serializableAncientSummonsScrollReferenceData);
}

// The files of one group stand together, here and in the other parts, so a pass over the list
// finishes one group before it starts the next.
template <class V> void worldTables(V& table) {
    using enum TableGroup;
    table(Favorability, "Data/Favorability/FavorabilityRatingData", &Tables::serializableFavorabilityRatingData);
    table(Favorability, "Data/Favorability/FavorabilityPerRewardData", &Tables::serializableFavorabilityPerRewardData);
    table(Favorability, "Data/Favorability/CharacterFavorabilityData", &Tables::serializableCharacterFavorabilityData);
    table(Favorability, "Data/Favorability/FavorabilityAwakeningPerLevelData",
          &Tables::serializableFavorabilityAwakeningPerLevelData);
    table(Favorability, "Data/Favorability/FavorabilityStoryData", &Tables::serializableFavorabilityStoryData);
    table(Adventurer, "Data/Adventurer/AdventurerData", &Tables::serializableAdventurerData);
    table(Quest, "Data/Quest/MainQuestData", &Tables::serializableMainQuestData);
    table(Quest, "Data/Quest/DailyQuestData", &Tables::serializableDailyQuestData);
    table(Quest, "Data/Quest/DailyQuestRewardData", &Tables::serializableDailyQuestRewardData);
    table(Quest, "Data/Quest/AchievementData", &Tables::serializableAchievementData);
    table(WorldMap, "Data/WorldMap/OccupationWorldMapData", &Tables::serializableOccupationWorldMapData);
    table(WorldMap, "Data/WorldMap/OccupationChapterMapData", &Tables::serializableOccupationChapterMapData);
    table(WorldMap, "Data/WorldMap/OccupationStageMapData", &Tables::serializableOccupationStageMapData);
    table(WorldMap, "Data/WorldMap/WorldMapData", &Tables::serializableWorldMapData);
    table(WorldMap, "Data/WorldMap/ChapterMapData", &Tables::serializableChapterMapData);
    table(MapReference, "Data/WorldMap/Reference/StageRewardItemReferenceData",
          &Tables::serializableStageRewardItemReferenceData);
    table(MapReference, "Data/WorldMap/Reference/StageDropTierItemReferenceData",
          &Tables::serializableStageDropTierItemReferenceData);
    table(MapReference, "Data/WorldMap/Reference/TradeMovingToTownEventData",
          &Tables::serializableTradeMovingToTownEventData);
    table(MapReference, "Data/WorldMap/Reference/StageMonsterNameReferenceData",
          &Tables::serializableMonsterNameReferenceData);
    // The member names do not share one prefix: this one and multiplyCombatPowerData go without
    // "serializable", and two of the attendance tables start with a capital S.
    table(MapReference, "Data/WorldMap/Reference/MonsterSkinReferenceData", &Tables::monsterSkinReferenceData);
    table(MapReference, "Data/WorldMap/Reference/OccupationMapReferenceData",
          &Tables::serializableOccupationMapReferenceData);
    table(Reference, "Data/Reference/InGame/MultiplyCombatPowerData", &Tables::multiplyCombatPowerData);
    table(Attendance, "Data/Attendance/DailyAttendanceData", &Tables::SerializableDailyAttendanceData);
    table(Attendance, "Data/Attendance/FirstAttendanceData", &Tables::SerializableFirstAttendanceData);
    table(Attendance, "Data/Attendance/LevelUpEventData", &Tables::serializableLevelUpEventData);
}

// The using enum declaration, which needs C++20, makes the bare group names visible. Inside the
// function Status therefore means the load group and hides the type Status that CalculateData
// fills in.
template <class V> void townTables(V& table) {
    using enum TableGroup;
    table(Skill, "Data/Skill/PlayerSkillData", &Tables::serializablePlayerSkillData);
    table(Skill, "Data/Skill/FairySkillData", &Tables::serializableFairySkillData);
    table(Skill, "Data/Skill/PlayerLevelPerSkillData", &Tables::serializablePlayerLevelPerSkillData);
    table(Skill, "Data/Skill/PartySkillLevelPerData", &Tables::serializablePartySkillLevelPerData);
    table(Probability, "Data/Probability/CostumeProbabilityData", &Tables::serializableCostumeProbabilityData);
    table(Probability, "Data/Probability/ProbabilityReferenceData", &Tables::serializableProbabilityReferenceData);
    // Three groups share the Data/Town folder: TownBuilding, AdventurersGuild and, further down,
    // Encyclopedia. Each has its own step in DataManager.
    table(TownBuilding, "Data/Town/TownBuildingData", &Tables::serializableTownBuildingData);
    table(AdventurersGuild, "Data/Town/AdventurersGuildData", &Tables::serializableAdventurersGuildData);
    table(AdventurersGuild, "Data/Town/AdventurersGuildDailyRewardData",
          &Tables::serializableAdventurersGuildDailyRewardData);
    table(Store, "Data/Store/PotionStoreReferenceData", &Tables::serializablePotionStoreReferenceData);
    table(Store, "Data/Store/TradeStorePriceReferenceData", &Tables::serializableTradeStoreReferenceData);
    table(Store, "Data/Store/TradeLevelPerData", &Tables::serializableTradeLevelPerData);
    table(Store, "Data/Store/BackStreetStoreData", &Tables::serializableBackStreetStoreData);
    table(Store, "Data/Store/BuffStoreProductData", &Tables::serializableBuffStoreProductData);
    table(BM, "Data/BM/FlyItemBoxRewardData", &Tables::serializableFlyItemBoxRewardData);
    table(BM, "Data/BM/EventStoreData", &Tables::serializableEventStoreData);
    table(BM, "Data/BM/StoreData", &Tables::serializableStoreData);
    table(Dungeon, "Data/Dungeon/DungeonData", &Tables::serializableDungeonData);
    table(Dungeon, "Data/Dungeon/TowerDungeonStageMapData", &Tables::serializableTowerDungeonStageMapData);
    // The path says UnderGround where the member does not. This table and the tower's are both
    // looked up by floor, and both look-ups return a DungeonStageMapData.
    table(Dungeon, "Data/Dungeon/MagicStoneUnderGroundDungeonStageData",
          &Tables::serializableMagicStoneDungeonStageMapData);
    table(Dungeon, "Data/Dungeon/MonsterAppearsMapData", &Tables::serializableMonsterAppearsMapData);
    table(Dungeon, "Data/Dungeon/MonsterAppearsRewardData", &Tables::serializableMonsterAppearsRewardData);
    table(Raid, "Data/Raid/RaidData", &Tables::serializableRaidData);
    table(Raid, "Data/Raid/BossRaidData", &Tables::serializableBossRaidData);
    table(Raid, "Data/Raid/BossRaidRankRewardItemData", &Tables::serializableBossRaidRankRewardData);
    table(Raid, "Data/Raid/NightRaidMonsterSpawnData", &Tables::serializableNightRaidMonsterSpawnData);
    table(Raid, "Data/Raid/NightRaidRewardData", &Tables::serializableNightRaidRewardData);
    table(Raid, "Data/Raid/DailyBossRaidRewardItemData", &Tables::serializableDailyBossRaidRewardItemData);
    table(Status, "Data/Status/StatusData", &Tables::serializableStatusData);
    table(Status, "Data/Status/StatusDetailData", &Tables::serializableStatusDetailData);
    table(Encyclopedia, "Data/Town/EncyclopediaData", &Tables::serializableEncyclopediaData);
    table(Buff, "Data/Buff/BlessingYouBuffData", &Tables::serializableBlessingYouBuffData);
}

/// Visits every file, in load order.
template <class V> void eachTable(V&& table) {
    // The parameter has a name and is therefore an lvalue, so even a temporary visitor passed to
    // eachTable binds to the V& of each part. This part has to stay first for the texts to be
    // visited first.
    fighterTables(table);
    itemTables(table);
    worldTables(table);
    // A further part needs a call here too; without it, its files would be neither read nor
    // written through eachTable.
    townTables(table);
}
