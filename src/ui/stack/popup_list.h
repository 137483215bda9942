#pragma once
// Every popup that is reached by its name, one row each: its class, the group it lives in, and what its title says
// while it has no scene file of its name. The last column names its node where that is not the class.

// clang-format off
#define IN_GAME_POPUPS(POPUP) \
    POPUP(UIMagicStonePopup,                    FULL_SCREEN_POPUP, "name_magic_stone") \
    POPUP(UIInventoryPopup,                     FULL_SCREEN_POPUP, "name_inventory") \
    POPUP(UIGameMapPopup,                       FULL_SCREEN_POPUP, "name_game_map") \
    POPUP(UIPotionStorePopup,                   FULL_SCREEN_POPUP, "name_potion_store") \
    POPUP(UIEncyclopediaPopup,                  FULL_SCREEN_POPUP, "name_encyclopedia") \
    POPUP(UIAlchemyPopup,                       FULL_SCREEN_POPUP, "name_alchemy") \
    POPUP(UIOccupationMapPopUp,                 FULL_SCREEN_POPUP, "name_occupation_map") \
    POPUP(UILuckyStorePopup,                    FULL_SCREEN_POPUP, "name_lucky_store") \
    POPUP(UIItemBoxStorePopup,                  FULL_SCREEN_POPUP, "name_item_box_store") \
    POPUP(UIBlacksmithPopup,                    FULL_SCREEN_POPUP, "name_blacksmith") \
    POPUP(UIBossRaidPopup,                      FULL_SCREEN_POPUP, "name_boss_raid") \
    POPUP(UIArmedAndBlessYouSelectPopup,        FULL_SCREEN_POPUP, "name_camp_and_style") \
    POPUP(UIQuestPopup,                         FULL_SCREEN_POPUP, "name_quest") \
    POPUP(UIMonsterAppearsPopup,                FULL_SCREEN_POPUP, "name_monster_appears") \
    POPUP(UIDungeonSelectPopup,                 FULL_SCREEN_POPUP, "name_dungeon") \
    POPUP(UICharacterTotalPopup,                FULL_SCREEN_POPUP, "name_character") \
    POPUP(UIFormationPopup,                     FULL_SCREEN_POPUP, "name_formation") \
    POPUP(UITowerDungeonPopup,                  FULL_SCREEN_POPUP, "name_tower_dungeon") \
    POPUP(UIMagicStoneUnderGroundDungeonPopup,  FULL_SCREEN_POPUP, "name_underground_dungeon") \
    POPUP(UIFavorabilityPopup,                  FULL_SCREEN_POPUP, "name_favorability") \
    POPUP(UIStorePopup,                         FULL_SCREEN_POPUP, "name_store") \
    POPUP(UIBackStreetStorePopup,               FULL_SCREEN_POPUP, "house-backstreet") \
    POPUP(UIAdventurersGuildPopup,              FULL_SCREEN_POPUP, "name_adventurers_guild") \
    POPUP(UIRankingPopup,                       FULL_SCREEN_POPUP, "name_ranking") \
    POPUP(UICostumeStatusResetPopup,        NONE_FULL_SCREEN_POPUP, "name_costume_status_reset") \
    POPUP(UIBossChallengePopup,             NONE_FULL_SCREEN_POPUP, "name_boss_challenge") \
    POPUP(UIBossResultPopup,                NONE_FULL_SCREEN_POPUP, "name_boss_result") \
    POPUP(UINoticePopup,                    NONE_FULL_SCREEN_POPUP, "name_notice") \
    POPUP(UIAdventurersGuildPrograssPopup,  NONE_FULL_SCREEN_POPUP, "name_adventurers_guild") \
    POPUP(UIMiniGamePotionPopUp,            NONE_FULL_SCREEN_POPUP, "name_mini_game_potion") \
    POPUP(UIMagicStoneSynthesizePopup,      NONE_FULL_SCREEN_POPUP, "name_magic_stone_synthesize") \
    POPUP(UIEquipmentHelperPopup,           NONE_FULL_SCREEN_POPUP, "name_equipment_helper") \
    POPUP(UIProductionTotalPopup,           NONE_FULL_SCREEN_POPUP, "name_production") \
    POPUP(UIEnhancePopup,                   NONE_FULL_SCREEN_POPUP, "name_enhance") \
    POPUP(UIInfoPopup,                      NONE_FULL_SCREEN_POPUP, "name_information") \
    POPUP(UIAddProbabilityPopup,            NONE_FULL_SCREEN_POPUP, "name_add_probability") \
    POPUP(UICalculatorPopup,                NONE_FULL_SCREEN_POPUP, "name_calculator") \
    POPUP(UISlotMachinePopup,               NONE_FULL_SCREEN_POPUP, "name_slot_machine") \
    POPUP(UIRouletteePopUp,                 NONE_FULL_SCREEN_POPUP, "name_roulette", "UIRouletteePopup") \
    POPUP(UIRapidBattlePopup,               NONE_FULL_SCREEN_POPUP, "name_rapid_battle") \
    POPUP(UIItemInformationPopup,           NONE_FULL_SCREEN_POPUP, "name_item_information") \
    POPUP(UIReinforcePopup,                 NONE_FULL_SCREEN_POPUP, "name_reinforce") \
    POPUP(UIBuffStorePopup,                 NONE_FULL_SCREEN_POPUP, "name_buff_store") \
    POPUP(UIUserInfoPopup,                  NONE_FULL_SCREEN_POPUP, "name_user_info") \
    POPUP(UIMiniGameDartPopUp,              NONE_FULL_SCREEN_POPUP, "name_mini_game_dart") \
    POPUP(UINarrationPopup,                 NONE_FULL_SCREEN_POPUP, "name_narration") \
    POPUP(UISettingPopup,                   NONE_FULL_SCREEN_POPUP, "name_setting") \
    POPUP(UINightRaidPopup,                 NONE_FULL_SCREEN_POPUP, "name_night_raid") \
    POPUP(UITradeManagePopup,               NONE_FULL_SCREEN_POPUP, "name_trade") \
    POPUP(UIEventLogListPopup,              NONE_FULL_SCREEN_POPUP, "name_trade") \
    POPUP(UITotalHelpPopup,                 NONE_FULL_SCREEN_POPUP, "name_help") \
    POPUP(UIAdventurerRatingPopup,          NONE_FULL_SCREEN_POPUP, "name_adventurer_rating") \
    POPUP(UIEventStorePopup,                NONE_FULL_SCREEN_POPUP, "name_event_store") \
    POPUP(UWorldStagePopup,                 NONE_FULL_SCREEN_POPUP, "name_world_stage") \
    POPUP(UIPostPopup,                      NONE_FULL_SCREEN_POPUP, "name_post") \
    POPUP(UICouponPopup,                    NONE_FULL_SCREEN_POPUP, "name_coupon") \
    POPUP(UIFirstAttendancePopup,           NONE_FULL_SCREEN_POPUP, "name_first_attendance") \
    POPUP(UILevelupEventPopup,              NONE_FULL_SCREEN_POPUP, "name_levelup_event") \
    POPUP(UIContentLoadingPopup,            NONE_FULL_SCREEN_POPUP, "name_loading") \
    POPUP(UIChatMessagePopup,           ALWAYS_OPEN_POPUP, "name_chat") \
    POPUP(UIMainQuestProductionPopup,   ALWAYS_OPEN_POPUP, "name_main_quest") \
    POPUP(UIQuestNoticePopup,           ALWAYS_OPEN_POPUP, "name_quest") \
    POPUP(UISkillCutPopup,              ALWAYS_OPEN_POPUP, "name_skill") \
    POPUP(UIRewardFlyItemPanel,         ALWAYS_OPEN_POPUP, "name_reward", "UIRewardFlyItemPopUp") \
    POPUP(UIOfflineRewardsPopup,        ALWAYS_OPEN_POPUP, "name_offline_reward") \
    POPUP(UIAutoChallangeNoticePopup,   ALWAYS_OPEN_POPUP, "name_auto_challenge") \
    POPUP(UIDisplayReceivedItemPopup,   ALWAYS_OPEN_POPUP, "보상획득") \
    POPUP(UIDailyAttendancePopup,       ALWAYS_OPEN_POPUP, "name_daily_attendance") \
    POPUP(UIEffectPopup,                ALWAYS_OPEN_POPUP, "name_effect") \
    POPUP(UIAlertMessagePopup,          ALWAYS_OPEN_POPUP, "name_notice")

// Above every scene, also where there is no battle yet.
#define SYSTEM_POPUPS(POPUP) \
    POPUP(UISystemNoticePopup,  NONE_POPUP, "name_notice") \
    POPUP(UIScreenLockPopup,    NONE_POPUP, "name_screen_lock") \
    POPUP(UISystemLoadingPopup, NONE_POPUP, "name_loading") \
    POPUP(UISystemTouchPopup,   NONE_POPUP, "")
// clang-format on
