#pragma once
// Every popup that is reached by its name, one row each: its class, the group it lives in, and the name of its node
// where that is not the class. The tooltip is in the upper group, because the cards of the reward popups open it.

// clang-format off
#define IN_GAME_POPUPS(POPUP) \
    POPUP(UIMagicStonePopup,                    FULL_SCREEN_POPUP) \
    POPUP(UIInventoryPopup,                     FULL_SCREEN_POPUP) \
    POPUP(UIGameMapPopup,                       FULL_SCREEN_POPUP) \
    POPUP(UIPotionStorePopup,                   FULL_SCREEN_POPUP) \
    POPUP(UIEncyclopediaPopup,                  FULL_SCREEN_POPUP) \
    POPUP(UIAlchemyPopup,                       FULL_SCREEN_POPUP) \
    POPUP(UIOccupationMapPopUp,                 FULL_SCREEN_POPUP) \
    POPUP(UILuckyStorePopup,                    FULL_SCREEN_POPUP) \
    POPUP(UIItemBoxStorePopup,                  FULL_SCREEN_POPUP) \
    POPUP(UIBlacksmithPopup,                    FULL_SCREEN_POPUP) \
    POPUP(UIBossRaidPopup,                      FULL_SCREEN_POPUP) \
    POPUP(UIArmedAndBlessYouSelectPopup,        FULL_SCREEN_POPUP) \
    POPUP(UIQuestPopup,                         FULL_SCREEN_POPUP) \
    POPUP(UIMonsterAppearsPopup,                FULL_SCREEN_POPUP) \
    POPUP(UIDungeonSelectPopup,                 FULL_SCREEN_POPUP) \
    POPUP(UICharacterTotalPopup,                FULL_SCREEN_POPUP) \
    POPUP(UIFormationPopup,                     FULL_SCREEN_POPUP) \
    POPUP(UITowerDungeonPopup,                  FULL_SCREEN_POPUP) \
    POPUP(UIMagicStoneUnderGroundDungeonPopup,  FULL_SCREEN_POPUP) \
    POPUP(UIFavorabilityPopup,                  FULL_SCREEN_POPUP) \
    POPUP(UIStorePopup,                         FULL_SCREEN_POPUP) \
    POPUP(UIBackStreetStorePopup,               FULL_SCREEN_POPUP) \
    POPUP(UIAdventurersGuildPopup,              FULL_SCREEN_POPUP) \
    POPUP(UIRankingPopup,                       FULL_SCREEN_POPUP) \
    POPUP(UICostumeStatusResetPopup,        NONE_FULL_SCREEN_POPUP) \
    POPUP(UIBossChallengePopup,             NONE_FULL_SCREEN_POPUP) \
    POPUP(UIBossResultPopup,                NONE_FULL_SCREEN_POPUP) \
    POPUP(UINoticePopup,                    NONE_FULL_SCREEN_POPUP) \
    POPUP(UIAdventurersGuildPrograssPopup,  NONE_FULL_SCREEN_POPUP) \
    POPUP(UIMiniGamePotionPopUp,            NONE_FULL_SCREEN_POPUP) \
    POPUP(UIMagicStoneSynthesizePopup,      NONE_FULL_SCREEN_POPUP) \
    POPUP(UIEquipmentHelperPopup,           NONE_FULL_SCREEN_POPUP) \
    POPUP(UIProductionTotalPopup,           NONE_FULL_SCREEN_POPUP) \
    POPUP(UIEnhancePopup,                   NONE_FULL_SCREEN_POPUP) \
    POPUP(UIAddProbabilityPopup,            NONE_FULL_SCREEN_POPUP) \
    POPUP(UICalculatorPopup,                NONE_FULL_SCREEN_POPUP) \
    POPUP(UISlotMachinePopup,               NONE_FULL_SCREEN_POPUP) \
    POPUP(UIRouletteePopUp,                 NONE_FULL_SCREEN_POPUP, "UIRouletteePopup") \
    POPUP(UIRapidBattlePopup,               NONE_FULL_SCREEN_POPUP) \
    POPUP(UIItemInformationPopup,           NONE_FULL_SCREEN_POPUP) \
    POPUP(UIReinforcePopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UIBuffStorePopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UIUserInfoPopup,                  NONE_FULL_SCREEN_POPUP) \
    POPUP(UIMiniGameDartPopUp,              NONE_FULL_SCREEN_POPUP) \
    POPUP(UINarrationPopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UISettingPopup,                   NONE_FULL_SCREEN_POPUP) \
    POPUP(UINightRaidPopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UITradeManagePopup,               NONE_FULL_SCREEN_POPUP) \
    POPUP(UIEventLogListPopup,              NONE_FULL_SCREEN_POPUP) \
    POPUP(UITotalHelpPopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UIAdventurerRatingPopup,          NONE_FULL_SCREEN_POPUP) \
    POPUP(UIEventStorePopup,                NONE_FULL_SCREEN_POPUP) \
    POPUP(UWorldStagePopup,                 NONE_FULL_SCREEN_POPUP) \
    POPUP(UIPostPopup,                      NONE_FULL_SCREEN_POPUP) \
    POPUP(UICouponPopup,                    NONE_FULL_SCREEN_POPUP) \
    POPUP(UIFirstAttendancePopup,           NONE_FULL_SCREEN_POPUP) \
    POPUP(UILevelupEventPopup,              NONE_FULL_SCREEN_POPUP) \
    POPUP(UIContentLoadingPopup,            NONE_FULL_SCREEN_POPUP) \
    POPUP(UIChatMessagePopup,           ALWAYS_OPEN_POPUP) \
    POPUP(UIMainQuestProductionPopup,   ALWAYS_OPEN_POPUP) \
    POPUP(UIQuestNoticePopup,           ALWAYS_OPEN_POPUP) \
    POPUP(UISkillCutPopup,              ALWAYS_OPEN_POPUP) \
    POPUP(UIRewardFlyItemPanel,         ALWAYS_OPEN_POPUP, "UIRewardFlyItemPopUp") \
    POPUP(UIOfflineRewardsPopup,        ALWAYS_OPEN_POPUP) \
    POPUP(UIAutoChallangeNoticePopup,   ALWAYS_OPEN_POPUP) \
    POPUP(UIDisplayReceivedItemPopup,   ALWAYS_OPEN_POPUP) \
    POPUP(UIDailyAttendancePopup,       ALWAYS_OPEN_POPUP) \
    POPUP(UIInfoPopup,                  ALWAYS_OPEN_POPUP) \
    POPUP(UIEffectPopup,                ALWAYS_OPEN_POPUP) \
    POPUP(UIAlertMessagePopup,          ALWAYS_OPEN_POPUP)

// Above every scene, also where there is no battle yet.
#define SYSTEM_POPUPS(POPUP) \
    POPUP(UISystemNoticePopup,  NONE_POPUP) \
    POPUP(UIScreenLockPopup,    NONE_POPUP) \
    POPUP(UISystemLoadingPopup, NONE_POPUP) \
    POPUP(UISystemTouchPopup,   NONE_POPUP)
// clang-format on
