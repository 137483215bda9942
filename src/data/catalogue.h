#pragma once
// The files of the static tables. The game reads them, the content program writes them.
#include "data/tables.h"

// Each of these tells `table` some of the files: the loading step that reads it, its path (without ".json") and where
// its rows go. They are four so that they compile side by side.

template <class V> void fighterTables(V& table) {
    table(0, "Data/Localize/LocalizeData", &Tables::serializableLocalizeData);
    table(1, "Data/Character/Player/PlayerData", &Tables::serializablePlayerData);
    table(1, "Data/Character/Player/PlayerLevelData", &Tables::serializablePlayerLevelData);
    table(1, "Data/Character/Player/PlayerTranscendanceData", &Tables::serializablePlayerTranscendanceData);
    table(1, "Data/Character/Player/PlayerLevelPerTranscendanceData",
          &Tables::serializablePlayerLevelPerTranscendanceData);
    table(1, "Data/Character/Player/PlayerTranscendenceJobData", &Tables::serializablePlayerTranscendenceJobData);
    table(1, "Data/Character/Player/AuthoritySlotData", &Tables::serializableAuthoritySlotData);
    table(1, "Data/Character/Fairy/FairyData", &Tables::serializableFairyData);
    table(1, "Data/Character/Fairy/FairyLevelData", &Tables::serializableFairyLevelData);
    table(1, "Data/Character/Fairy/FairyUpgradeData", &Tables::serializableFairyUpgradeData);
    table(1, "Data/Character/Fairy/FairyTranscendanceData", &Tables::serializableFairyTranscendanceData);
    table(1, "Data/Character/Fairy/FairyTranscendanceUpgradeData", &Tables::serializableFairyTranscendanceUpgradeData);
    table(1, "Data/Character/Party/PartyData", &Tables::serializablePartyData);
    table(1, "Data/Character/Party/PartyLevelData", &Tables::serializablePartyLevelData);
    table(1, "Data/Character/Party/PartyTranscendanceData", &Tables::serializablePartyTranscendanceData);
    table(1, "Data/Character/Party/PartyTranscendancePerLevelData",
          &Tables::serializablePartyTranscendancePerLevelData);
    table(1, "Data/Character/Monster/MonsterData", &Tables::serializableMonsterData);
    table(1, "Data/Character/Monster/RaidMonsterData", &Tables::serializableRaidMonsterData);
    table(1, "Data/Character/Monster/MonsterScriptData", &Tables::serializableMonsterScriptData);
    table(1, "Data/Character/Monster/MonsterBuffData", &Tables::serializableMonsterBuffData);
    table(1, "Data/Character/Monster/MonsterBuffReferenceData", &Tables::serializableMonsterBuffReferenceData);
    table(1, "Data/Character/CharacterIllustrationData", &Tables::serializableCharacterIllustrationData);
    table(1, "Data/Character/StatusEffectData", &Tables::serializableStatusEffectData);
    table(2, "Data/Formation/FormationData", &Tables::serializableFormationData);
    table(2, "Data/Formation/FormationLevelPerData", &Tables::serializableFormationLevelPerData);
    table(3, "Data/Map/MapData", &Tables::serializableMapData);
    table(3, "Data/Map/WorldCompositionData", &Tables::serializableWorldCompositionData);
    table(3, "Data/Map/KingdomCompositionChapterStageMapData",
          &Tables::serializableKingdomCompositionChapterStageMapData);
}

template <class V> void itemTables(V& table) {
    table(4, "Data/Item/EquipItemData", &Tables::serializableEquipItemData);
    table(4, "Data/Item/CostumeData", &Tables::serializableCostumeData);
    table(4, "Data/Item/CostumeSetEffectData", &Tables::serializableCostumeSetEffectData);
    table(4, "Data/Item/ItemBoxData", &Tables::serializableBoxItemData);
    table(4, "Data/Item/BoxItemLevelPerData", &Tables::serializableBoxItemLevelPerData);
    table(4, "Data/Item/PotionItemData", &Tables::serializablePotionItemData);
    table(4, "Data/Item/MagicStoneBaseData", &Tables::serializableMagicStoneBaseData);
    table(4, "Data/Item/MagicStoneSetEffectData", &Tables::serializableMagicStoneSetEffectData);
    table(4, "Data/Item/MagicStoneReferencesData", &Tables::serializableMagicStoneReferencesData);
    table(4, "Data/Item/ETCItemData", &Tables::serializableETCItemData);
    table(4, "Data/Item/FairyResearchData", &Tables::serializableFairyResearchData);
    table(4, "Data/Item/TradeItemData", &Tables::serializableTradeItemData);
    table(4, "Data/Item/CaravanItemData", &Tables::serializableCaravanItemData);
    table(4, "Data/Item/CaravanEquipItemData", &Tables::serializableCaravanEquipItemData);
    table(4, "Data/Item/Reference/CaravanEquipmentSetEffectData", &Tables::serializableCaravanEquipmentSetEffectData);
    table(4, "Data/Item/FairyEquipItemData", &Tables::serializableFairyEquipItemData);
    table(4, "Data/Item/DemonSoldierCardItemData", &Tables::serializableDemonSoldierCardItemDataBase);
    table(4, "Data/Item/Reference/DemonSoldierCardReferenceDropData",
          &Tables::serializableDemonSoldierCardPieceItemDropPercentData);
    table(4, "Data/Item/ReinforcementStoneItemData", &Tables::serializableReinforcementStoneItemData);
    table(4, "Data/Item/BreakThroughScrollItemData", &Tables::serializableBreakThroughScrollItemData);
    table(4, "Data/Item/RapidBattleScrollItemData", &Tables::serializableRapidBattleScrollItemData);
    table(4, "Data/Item/GoodsData", &Tables::serializableGoodsItemData);
    table(4, "Data/Item/CharacterScriptItemData", &Tables::serializableCharacterScriptItemData);
    table(4, "Data/Item/Reference/ReinforceableItemLevelPerData", &Tables::serializableReinforceableItemLevelPerData);
    table(4, "Data/Item/TierItemPieceData", &Tables::serializableTierItemPieceData);
    table(4, "Data/Item/BagItemData", &Tables::serializableBagItemData);
    table(4, "Data/Item/AncientSummonsScrollItem", &Tables::serializableAncientSummonsScrollItem);
    table(4, "Data/Item/GodsBagItem", &Tables::serializableGodsBagItem);
    table(4, "Data/Item/Reference/AncientSummonsScrollReferenceData",
          &Tables::serializableAncientSummonsScrollReferenceData);
}

template <class V> void worldTables(V& table) {
    table(5, "Data/Favorability/FavorabilityRatingData", &Tables::serializableFavorabilityRatingData);
    table(5, "Data/Favorability/FavorabilityPerRewardData", &Tables::serializableFavorabilityPerRewardData);
    table(5, "Data/Favorability/CharacterFavorabilityData", &Tables::serializableCharacterFavorabilityData);
    table(5, "Data/Favorability/FavorabilityAwakeningPerLevelData",
          &Tables::serializableFavorabilityAwakeningPerLevelData);
    table(5, "Data/Favorability/FavorabilityStoryData", &Tables::serializableFavorabilityStoryData);
    table(6, "Data/Adventurer/AdventurerData", &Tables::serializableAdventurerData);
    table(7, "Data/Quest/MainQuestData", &Tables::serializableMainQuestData);
    table(7, "Data/Quest/DailyQuestData", &Tables::serializableDailyQuestData);
    table(7, "Data/Quest/DailyQuestRewardData", &Tables::serializableDailyQuestRewardData);
    table(7, "Data/Quest/AchievementData", &Tables::serializableAchievementData);
    table(8, "Data/WorldMap/OccupationWorldMapData", &Tables::serializableOccupationWorldMapData);
    table(8, "Data/WorldMap/OccupationChapterMapData", &Tables::serializableOccupationChapterMapData);
    table(8, "Data/WorldMap/OccupationStageMapData", &Tables::serializableOccupationStageMapData);
    table(8, "Data/WorldMap/WorldMapData", &Tables::serializableWorldMapData);
    table(8, "Data/WorldMap/ChapterMapData", &Tables::serializableChapterMapData);
    table(9, "Data/WorldMap/Reference/StageRewardItemReferenceData", &Tables::serializableStageRewardItemReferenceData);
    table(9, "Data/WorldMap/Reference/StageDropTierItemReferenceData",
          &Tables::serializableStageDropTierItemReferenceData);
    table(9, "Data/WorldMap/Reference/TradeMovingToTownEventData", &Tables::serializableTradeMovingToTownEventData);
    table(9, "Data/WorldMap/Reference/StageMonsterNameReferenceData", &Tables::serializableMonsterNameReferenceData);
    table(9, "Data/WorldMap/Reference/MonsterSkinReferenceData", &Tables::monsterSkinReferenceData);
    table(9, "Data/WorldMap/Reference/OccupationMapReferenceData", &Tables::serializableOccupationMapReferenceData);
    table(10, "Data/Reference/InGame/MultiplyCombatPowerData", &Tables::multiplyCombatPowerData);
    table(11, "Data/Attendance/DailyAttendanceData", &Tables::SerializableDailyAttendanceData);
    table(11, "Data/Attendance/FirstAttendanceData", &Tables::SerializableFirstAttendanceData);
    table(11, "Data/Attendance/LevelUpEventData", &Tables::serializableLevelUpEventData);
}

template <class V> void townTables(V& table) {
    table(12, "Data/Skill/PlayerSkillData", &Tables::serializablePlayerSkillData);
    table(12, "Data/Skill/FairySkillData", &Tables::serializableFairySkillData);
    table(12, "Data/Skill/PlayerLevelPerSkillData", &Tables::serializablePlayerLevelPerSkillData);
    table(12, "Data/Skill/PartySkillLevelPerData", &Tables::serializablePartySkillLevelPerData);
    table(13, "Data/Probability/CostumeProbabilityData", &Tables::serializableCostumeProbabilityData);
    table(13, "Data/Probability/ProbabilityReferenceData", &Tables::serializableProbabilityReferenceData);
    table(14, "Data/Town/TownBuildingData", &Tables::serializableTownBuildingData);
    table(15, "Data/Town/AdventurersGuildData", &Tables::serializableAdventurersGuildData);
    table(15, "Data/Town/AdventurersGuildDailyRewardData", &Tables::serializableAdventurersGuildDailyRewardData);
    table(16, "Data/Store/PotionStoreReferenceData", &Tables::serializablePotionStoreReferenceData);
    table(16, "Data/Store/TradeStorePriceReferenceData", &Tables::serializableTradeStoreReferenceData);
    table(16, "Data/Store/TradeLevelPerData", &Tables::serializableTradeLevelPerData);
    table(16, "Data/Store/BackStreetStoreData", &Tables::serializableBackStreetStoreData);
    table(16, "Data/Store/BuffStoreProductData", &Tables::serializableBuffStoreProductData);
    table(17, "Data/BM/FlyItemBoxRewardData", &Tables::serializableFlyItemBoxRewardData);
    table(17, "Data/BM/EventStoreData", &Tables::serializableEventStoreData);
    table(17, "Data/BM/StoreData", &Tables::serializableStoreData);
    table(18, "Data/Dungeon/DungeonData", &Tables::serializableDungeonData);
    table(18, "Data/Dungeon/TowerDungeonStageMapData", &Tables::serializableTowerDungeonStageMapData);
    table(18, "Data/Dungeon/MagicStoneUnderGroundDungeonStageData", &Tables::serializableMagicStoneDungeonStageMapData);
    table(18, "Data/Dungeon/MonsterAppearsMapData", &Tables::serializableMonsterAppearsMapData);
    table(18, "Data/Dungeon/MonsterAppearsRewardData", &Tables::serializableMonsterAppearsRewardData);
    table(19, "Data/Raid/RaidData", &Tables::serializableRaidData);
    table(19, "Data/Raid/BossRaidData", &Tables::serializableBossRaidData);
    table(19, "Data/Raid/BossRaidRankRewardItemData", &Tables::serializableBossRaidRankRewardData);
    table(19, "Data/Raid/NightRaidMonsterSpawnData", &Tables::serializableNightRaidMonsterSpawnData);
    table(19, "Data/Raid/NightRaidRewardData", &Tables::serializableNightRaidRewardData);
    table(19, "Data/Raid/DailyBossRaidRewardItemData", &Tables::serializableDailyBossRaidRewardItemData);
    table(20, "Data/Status/StatusData", &Tables::serializableStatusData);
    table(20, "Data/Status/StatusDetailData", &Tables::serializableStatusDetailData);
    table(21, "Data/Town/EncyclopediaData", &Tables::serializableEncyclopediaData);
    table(22, "Data/Buff/BlessingYouBuffData", &Tables::serializableBlessingYouBuffData);
}

/// Tells every file, in the order in which they are read.
template <class V> void eachTable(V&& table) {
    fighterTables(table);
    itemTables(table);
    worldTables(table);
    townTables(table);
}
