/*
 * Loads the save tables, sends or writes their changes, and answers questions that span several
 * tables. Loading queues one step for each table, from the service or from local files, and the
 * last table to finish starts HandleDataLoadComplete. Nothing is saved or sent before that point,
 * since both paths test the loaded flag. Online, tables carry marks for changed columns, which are
 * gathered until the frame ends and sent as one unit; a failed send puts the marks back. The item
 * methods at the end choose which character's worn set an address belongs to.
 */
#include "save/user_manager.h"

#include "backend/back_end_authentication.h"
#include "backend/back_end_chat.h"
#include "backend/back_end_federation_auth.h"
#include "backend/back_end_game_infomation.h"
#include "backend/back_end_manager.h"
#include "backend/back_end_ranking.h"
#include "backend/back_end_user_infomation.h"
#include "core/callbacks.h"
#include "core/game_manager.h"
#include "core/popups.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"
#include "engine/scene/kinds.h"
#include "engine/tree/frame.h"
#include "save/developer_grants.h"

COMPONENT(UserManager);
MANAGER(UserManager, "UserManager");

UserManager::~UserManager() = default;

// A table has to be in this list to be initialised, loaded, found by name and included in full
// saves. The list holds addresses of members, so it is good for as long as the manager lives.
UserManager::UserManager()
    : m_UserDataList{&m_UserInfoData,      &m_UserMapData,      &m_UserCharacterData,
                     &m_UserItemData,      &m_UserTimeData,     &m_UserGoodsData,
                     &m_UserSkillData,     &m_UserFairyData,    &m_UserOccupationData,
                     &m_UserCaravanData,   &m_UserTradeData,    &m_UserEncyclopediaData,
                     &m_UserDungeonData,   &m_UserMiniGameData, &m_UserStoreData,
                     &m_UserPartyData,     &m_UserQuestData,    &m_UserCharacterFavorabilityData,
                     &m_UserFormationData, &m_UserPostData,     &m_UserAttendance,
                     &m_UserRankData} {}

void UserManager::Init() {
    data_path = engine::saveFolder() + "/Data/";
    for (SavedTable* table : m_UserDataList) table->Init();
    // With eNone neither loading path runs, so completion is started by hand below.
    if (game().m_UserDataType != eUserDataType::eNone) return;
    // The grants need the managers that come up after this one.
    engine::atFrameEnd([self = engine::Part(this)] {
        if (self) self->HandleDataLoadComplete();
    });
}

// Returns null for a name that no table has.
SavedTable* UserManager::GetUserData(std::string_view tableName) const {
    for (SavedTable* table : m_UserDataList)
        if (table->tableName == tableName) return table;
    return nullptr;
}

// --- loading ---

void UserManager::startLoading() { game().IsBackEndServerData() ? LoadAllDataInBackEndServer() : LoadAllDataInLocal(); }

void UserManager::LoadAllDataInBackEndServer() {
    BackEndManager* hub = game().BackEndManager();
    // Does nothing if the save is already loaded or the service is not ready, so it can be called
    // again later.
    if (m_bIsLoadBackEndData || !hub || !hub->Initialized() || !game().IsBackEndServerData()) return;
    loadEach([this](SavedTable& table) {
        game().BackEndManager()->BackEndGameInfo->GetMyData(table, {this, [this, &table] { finishTable(table); }});
    });
}

void UserManager::LoadAllDataInLocal() {
    if (m_bIsLoadBackEndData || game().m_UserDataType != eUserDataType::eLocalData) return;
    loadEach([this](SavedTable& table) {
        LoadDataInLocal(table);
        // Local loading is done at once, but is counted the same way as an answer from the
        // service.
        finishTable(table);
    });
}

// The counters are set before any step is queued, because finishTable compares them. Each step
// checks that the manager still exists, as the load function holds a plain pointer to it.
void UserManager::loadEach(const std::function<void(SavedTable&)>& load) {
    m_curLoadingCount = 0;
    m_maxLoadingCount = int(m_UserDataList.size());
    for (SavedTable* table : m_UserDataList)
        SequentialCallbackManager::Instance()->AddFunc([self = engine::Part(this), table, load] {
            if (self) load(*table);
        });
}

// Must be called once for each table. With 22 tables the first 21 calls return at the count, and
// the 22nd completes the load.
void UserManager::finishTable(SavedTable& table) {
    if (!table.problems_.empty()) setAside(table);
    if (++m_curLoadingCount < m_maxLoadingCount) return;
    // Set before the completion steps, because isOnline and save refuse to work without it.
    m_bIsLoadBackEndData = true;
    HandleDataLoadComplete();
}

void UserManager::HandleDataLoadComplete() {
    Setup();
    TimeManager& time = *game().TimeManager();
    // The stored time becomes the last login and the present time takes its place in one step;
    // written the other way round, the old value would be lost.
    time.LastLoginTimeStamp = std::exchange(m_UserInfoData.lastAccessTimeStamp, time.GetTimeStamp());
    // Brings the rank table's copy into line with the map table before the rankings are set up
    // below.
    m_UserRankData.maxStage = m_UserMapData.maxStage;
    engine::log("UserManager HandleDataLoadComplete");
    tellSetAside();
    if (game().m_UserDataType == eUserDataType::eLocalData) probeFolder();
    if (BackEndManager* hub = game().BackEndManager(); hub && hub->Initialized()) {
        OnDataLoadComplete();
        hub->BackEndRank->SetupALLRank({m_UserDataList.begin(), m_UserDataList.end()});
        hub->BackEndRank->periodEnded.add(this, [this](const std::string& title) {
            if (title == BackEndRanking::m_strBossRaidTitle) m_UserRankData.bossRaidDamaged = 0;  // as on the service
        });
        hub->BackEndChat->ConectBackEndChat();
        hub->BackEndFederation->OnChangeCustomToFederationSuccess.add(
            this, [this] { m_UserInfoData.loginType = eLoginType::eLoginType_Federation; });
        hub->BackEndAuth->CheckAutoPutDeviceToken();
    }
    // Comes last, when the tables and the times are set up.
    if (game().m_UserDataType == eUserDataType::eNone) grantForDevelopers(*this);
}

void UserManager::Setup() {
    m_UserMiniGameData.Setup();
    m_UserDungeonData.Setup();
}

// --- saving ---

bool UserManager::isOnline() const {
    BackEndManager* hub = game().BackEndManager();
    // The loaded flag matters here: without it, starting values could be sent over a save that has
    // not arrived yet.
    return m_bIsLoadBackEndData && game().IsBackEndServerData() && hub && hub->Initialized();
}

void UserManager::sendAtFrameEnd() {
    // However many changes happen in a frame, the first one queues the send and the rest find the
    // flag set.
    if (sending_ || !isOnline()) return;
    sending_ = true;
    engine::atFrameEnd([self = engine::Part(this)] {
        if (self) self->sendChanges();
    });
}

void UserManager::sendChanges() {
    // Cleared first, so that the early return below cannot block later sends, and a change made
    // during sending can queue the next one.
    sending_ = false;
    if (!isOnline()) return;
    BackEndManager& hub = *game().BackEndManager();
    hub.Together([&] {
        OnBeforeSend();  // what it asks of the service joins this unit
        for (SavedTable* table : m_UserDataList) {
            // The marks are taken before the request goes out. A change made while it is under way
            // sets new marks, which the answer does not wipe.
            const auto columns = std::exchange(table->changed_, {});
            const bool all = std::exchange(table->allChanged_, false);
            if (!table->canSave_ || (columns.empty() && !all)) continue;
            // What was not stored leaves again with the next change: a later price is never stored without these goods.
            auto markAgain = [this, table, columns, all](const std::string& error) {
                // Added to whatever has been marked since, not written over it.
                table->changed_.insert(columns.begin(), columns.end());
                table->allChanged_ |= all;
                toldSaveFailed_ |= error == BackEndManager::takenOver;  // that has a notice of its own
                saveFailed();
            };
            // A null column list stands for the whole table.
            hub.BackEndGameInfo->UpdateData(*table, table->text(Kept::OnService, all ? nullptr : &columns), {},
                                            {this, markAgain});
        }
    });
}

void UserManager::SaveAllData() {
    if (!m_bIsLoadBackEndData) return;
    // Listeners write their time stamps first, so that these are part of the save.
    OnBeforeSave();
    awaitFiles();
    // Cleared after earlier file writes have ended, so that a failure reported later belongs to
    // this save.
    saveFailed_ = false;
    save(m_UserDataList);
}

void UserManager::save(const std::vector<SavedTable*>& tables) {
    if (!m_bIsLoadBackEndData) return;
    if (std::ranges::count(tables, &m_UserItemData)) engine::log("SaveItemData");
    if (isOnline()) {
        // Marks whole tables and sends them now instead of at the end of the frame. Changes
        // already marked in other tables leave with them.
        for (SavedTable* table : tables) table->allChanged_ = true;
        sendChanges();
    } else if (!game().IsBackEndServerData()) {
        if (std::ranges::count(tables, &m_UserInfoData))
            m_UserInfoData.lastAccessTimeStamp = game().TimeManager()->GetTimeStamp();
        // Only reached when the game does not use the service; if it does but is not online,
        // nothing is written here.
        SaveInLocal(tables);
    }
}

void UserManager::saveFailed() {
    saveFailed_ = true;
    // The first failure shows the notice; while the flag stays set, later ones are only recorded.
    if (!std::exchange(toldSaveFailed_, true)) popups().showNotice(Popups::Notice{cannotSaveText});
}

// --- the account ---

void UserManager::setAccount(const BackEndUserInfoData& account) {
    m_UserInfoData.nickname = account.nickname;
    m_UserInfoData.loginType = account.loginType();
}

// Averages the progress of each required character from the previous level's requirement to this
// one. At level 25 between 20 and 30 a character counts 0.5; with a second one finished the result
// is 0.75. A level without a row counts as full.
float UserManager::GetAdventurerFillAmount(int adventurerLevel) const {
    const auto& levels = game().DataManager()->serializableAdventurerData.datas;
    const AdventurerData* now = first(levels, &AdventurerData::level, adventurerLevel);
    const AdventurerData* before = first(levels, &AdventurerData::level, adventurerLevel - 1);
    if (!now) return 1;

    auto levelOf = [&](int id) {
        // The hero and the fairy have tables of their own; others are looked up in the party, and
        // one that is not owned counts as level 1.
        if (id == heroId) return m_UserCharacterData.level;
        if (id == fairyId) return m_UserFairyData.level;
        auto* mine = m_UserPartyData.GetUserDetailPartyData(id);
        return mine ? mine->level : 1;
    };
    int asked = 0;
    float done = 0;
    for (auto [character, required] : ratingRequirements) {
        const int level = levelOf(character), to = now->*required, from = before ? before->*required : 0;
        // Level 1 is met by everyone, so such a requirement is left out of the average.
        if (to <= 1) continue;
        asked++;
        // If the requirement did not rise there is no span to divide by, so it counts as 1 when
        // reached and 0 when not.
        done += to > from ? std::clamp(float(level - from) / float(to - from), 0.f, 1.f) : float(level >= to);
    }
    return asked ? done / float(asked) : 1;
}

// --- items ---

Worn* UserManager::wornBy(int wearer, EITEM_TYPE kind) {
    // Costumes of everyone but the hero share the party's set, and stones not worn by the hero are
    // the fairy's. For the remaining kinds the wearer makes no difference.
    switch (kind) {
        case EITEM_TYPE::IT_COSTUME: return wearer == heroId ? &m_UserCharacterData.worn : &m_UserPartyData.worn;
        case EITEM_TYPE::IT_MAGIC_STONE: return wearer == heroId ? &m_UserCharacterData.worn : &m_UserFairyData.worn;
        case EITEM_TYPE::IT_FAIRY_EQUIPMENT: return &m_UserFairyData.worn;
        case EITEM_TYPE::IT_CARAVAN_EQUIPMENT: return &m_UserCaravanData.worn;
        default: return &m_UserCharacterData.worn;
    }
}

// Party members share one worn set, so a costume there carries its wearer's id to tell them apart.
// Everything else uses 0.
static int nameOnCostume(int wearer, EITEM_TYPE kind) {
    return kind == EITEM_TYPE::IT_COSTUME && wearer != heroId ? wearer : 0;
}

UserDetailItemData* UserManager::worn(const SlotAddress& a) {
    // The research in use is kept by the fairy table itself, not in a worn set.
    if (a.kind == EITEM_TYPE::IT_FAIRY_RESEARCH) return m_UserFairyData.GetCurEquippedResearchData();
    return wornBy(a.wearer, a.kind)->at(a.kind, a.slot, nameOnCostume(a.wearer, a.kind));
}
void UserManager::wear(int wearer, const UserDetailItemData& owned) {
    wornBy(wearer, owned.itemType)->wear(owned, nameOnCostume(wearer, owned.itemType));
}
void UserManager::takeOff(const SlotAddress& address) {
    // An empty slot is left alone.
    if (auto* item = worn(address)) wornBy(address.wearer, address.kind)->takeOff(address.kind, item->id);
}

void UserManager::costumeCountChanged(const UserDetailItemData& costume) {
    // Both sets are told, since the hero and the party can each hold copies of the same costume.
    m_UserCharacterData.worn.countChanged(costume);
    m_UserPartyData.worn.countChanged(costume);
}
