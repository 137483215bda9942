#pragma once
#include "core/saved_game.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"
#include "save/user_attendance.h"
#include "save/user_caravan_data.h"
#include "save/user_character_data.h"
#include "save/user_character_favorability_data.h"
#include "save/user_dungeon_data.h"
#include "save/user_encyclopedia_data.h"
#include "save/user_fairy_data.h"
#include "save/user_formation_data.h"
#include "save/user_goods_data.h"
#include "save/user_info_data.h"
#include "save/user_item_data.h"
#include "save/user_map_data.h"
#include "save/user_mini_game_data.h"
#include "save/user_occupation_data.h"
#include "save/user_party_data.h"
#include "save/user_post_data.h"
#include "save/user_quest_data.h"
#include "save/user_rank_data.h"
#include "save/user_skill_data.h"
#include "save/user_store_data.h"
#include "save/user_time_data.h"
#include "save/user_trade_data.h"

/// The saved game: holds the save tables, and loads and saves them.
class UserManager : public engine::Component, public Manager, public SavedGame {
  public:
    UserManager();
    ~UserManager() override;
    void Init() override;

    UserInfoData m_UserInfoData;
    UserMapData m_UserMapData;
    UserCharacterData m_UserCharacterData;
    UserItemData m_UserItemData;
    UserTimeData m_UserTimeData;
    UserGoodsData m_UserGoodsData;
    UserSkillData m_UserSkillData;
    UserFairyData m_UserFairyData;
    UserOccupationData m_UserOccupationData;
    UserCaravanData m_UserCaravanData;
    UserTradeData m_UserTradeData;
    UserEncyclopediaData m_UserEncyclopediaData;
    UserDungeonData m_UserDungeonData;
    UserMiniGameData m_UserMiniGameData;
    UserStoreData m_UserStoreData;
    UserPartyData m_UserPartyData;
    UserQuestData m_UserQuestData;
    UserCharacterFavorabilityData m_UserCharacterFavorabilityData;
    UserFormationData m_UserFormationData;
    UserPostData m_UserPostData;
    UserAttendance m_UserAttendance;
    UserRankData m_UserRankData;
    const std::vector<SavedTable*> m_UserDataList;  ///< all of them, in the order in which they load

    SavedTable* GetUserData(std::string_view tableName) const;

    // --- loading: one table per frame ---
    void startLoading() override;
    bool isLoaded() const override { return m_bIsLoadBackEndData; }
    void LoadAllDataInBackEndServer();
    void LoadAllDataInLocal();
    void LoadDataInLocal(SavedTable& table);
    void HandleDataLoadComplete();
    void Setup();  ///< registers the daily ticket refills
    bool m_bIsLoadBackEndData = false;
    engine::Event<> OnDataLoadComplete;  ///< the online services that need the saved game begin here

    // --- saving ---
    void SaveAllData() override;
    void awaitFiles() override;
    bool hasSaveFailed() const override { return saveFailed_; }
    engine::Event<> OnBeforeSave;  ///< the moment to write time stamps before a full save
    engine::Event<> OnBeforeSend;  ///< changed columns are about to be sent: the last moment for `sendAlong`
    /// Whether a change is sent at once.
    bool isOnline() const;
    void sendAtFrameEnd();

    // One whole table. A purchase touches several, which `send` stores together.
    void SaveUserInfoData() { save({&m_UserInfoData}); }
    void SaveUserMapData() { save({&m_UserMapData}); }
    void SaveUserCharacterData() { save({&m_UserCharacterData}); }
    void SaveUserItemData() { save({&m_UserItemData}); }
    void SaveUserTimeData() { save({&m_UserTimeData}); }
    void SaveUserGoodsData() { save({&m_UserGoodsData}); }
    void SaveUserSkillData() { save({&m_UserSkillData}); }
    void SaveUserFairyData() { save({&m_UserFairyData}); }
    void SaveUserPartyData() { save({&m_UserPartyData}); }
    void SaveUserOccupationData() { save({&m_UserOccupationData}); }
    void SaveUserCaravanData() { save({&m_UserCaravanData}); }
    void SaveUserTradeData() { save({&m_UserTradeData}); }
    void SaveUserEncyclopediaData() { save({&m_UserEncyclopediaData}); }
    void SaveUserMiniGameData() { save({&m_UserMiniGameData}); }
    void SaveUserStoreData() { save({&m_UserStoreData}); }
    void SaveUserDungeonData() { save({&m_UserDungeonData}); }
    void SaveQuestData() { save({&m_UserQuestData}); }
    void SaveCharacterFavorabilityData() { save({&m_UserCharacterFavorabilityData}); }
    void SaveFormationData() { save({&m_UserFormationData}); }
    void SavePostData() { save({&m_UserPostData}); }
    void SaveAttendanceData() { save({&m_UserAttendance}); }
    void SaveRankData() { save({&m_UserRankData}); }

    // --- the account ---
    void setAccount(const BackEndUserInfoData& account) override;
    bool hasShownOpening() const override { return m_UserInfoData.shownOpening; }
    /// From 0 to 1: how much of what the next adventurer level asks for is done.
    float GetAdventurerFillAmount(int adventurerLevel) const;

    // --- items ---
    /// What is worn at an address, and the best owned copy for it.
    UserDetailItemData* worn(const SlotAddress& address);
    UserDetailItemData* best(const SlotAddress& address) { return m_UserItemData.best(address.kind, address.slot); }
    void wear(int wearer, const UserDetailItemData& owned);
    void takeOff(const SlotAddress& address);
    /// Updates the worn copies of a costume after its count changed; at zero it is taken off.
    void costumeCountChanged(const UserDetailItemData& costume);

  private:
    void loadEach(const std::function<void(SavedTable&)>& load);
    void finishTable(SavedTable& table);
    void save(const std::vector<SavedTable*>& tables);
    void SaveInLocal(const std::vector<SavedTable*>& tables);
    std::string fileOf(const SavedTable& table) const;
    void setAside(SavedTable& table);
    void tellSetAside();
    void probeFolder();
    void saveFailed();
    void sendChanges();
    Worn* wornBy(int wearer, EITEM_TYPE kind);

    std::string data_path;
    bool m_bSetAside = false;  ///< damaged data was set aside; the player must be told
    bool sending_ = false;
    bool saveFailed_ = false, toldSaveFailed_ = false;
    struct Writing;
    std::shared_ptr<Writing> files_;  ///< the files that are being written
};
