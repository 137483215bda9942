#pragma once
// A game without scenes: the root object with the managers that the saved game works with.
#include <filesystem>

#include "core/game_manager.h"
#include "core/popups.h"
#include "core/time_manager.h"
#include "core/wall_clock.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"
#include "engine/tree/frame.h"
#include "online/back_end_authentication.h"
#include "online/back_end_game_infomation.h"
#include "online/back_end_initialize.h"
#include "online/back_end_manager.h"
#include "save/user_manager.h"
#include "service/cells.h"
#include "service/local_service.h"

/// Passes everything on to the service in the process and remembers what was written together.
struct Listening : service::Client {
    explicit Listening(const std::string& folder)
        : service(service::LocalSettings::inFolder(folder, [] { return wallClock(); })) {}
    void initialize(service::OnReply onReply) override { service.initialize(std::move(onReply)); }
    bool isInitialized() const override { return service.isInitialized(); }
    void send(std::vector<service::Call> together) override {
        std::string unit;
        for (auto& call : together)
            if (call.operation == "rows/update") {
                rapidjson::Document columns;
                columns.Parse(call.arguments["columns"]);
                for (auto& column : columns.GetObject()) unit += std::string(column.name.GetString()) + ' ';
            }
        if (!unit.empty()) units.push_back(unit);
        service.send(std::move(together));
    }
    void poll() override { service.poll(); }
    bool isWaiting() const override { return service.isWaiting(); }
    void forgetGuest() override { service.forgetGuest(); }
    bool isReachable() const override { return true; }

    service::LocalService service;
    std::vector<std::string> units;  ///< the names of the columns of each
};

struct SavedGameTest : testing::Test {
    const std::string folder = testing::TempDir() + "saved_game_" + std::to_string(getpid());
    int64_t now = 1'800'000'000;
    DataManager* data = nullptr;
    UserManager* saved = nullptr;
    Listening* service = nullptr;
    std::vector<std::string> notices;
    decltype(engine::logSink) oldSink = std::exchange(engine::logSink, [](std::string_view) {});

    void SetUp() override {
        std::filesystem::remove_all(folder);
        std::filesystem::create_directories(folder);
        engine::setSaveFolder(folder);
        wallClock = [this] { return now; };
        popups().showNotice = [this](const Popups::Notice& notice) { notices.push_back(notice.text); };
    }
    void TearDown() override {
        stop();
        std::filesystem::remove_all(folder);
        popups().showNotice = {};
        engine::logSink = oldSink;
    }

    /// Starts the game and loads what is there.
    void start(eUserDataType mode) {
        engine::Node& hidden = engine::scenes().kept().addChild("starting");
        hidden.hide();
        hidden.addChild("GameManager").add<GameManager>().m_UserDataType = eUserDataType::eNone;
        hidden.show();
        game().m_UserDataType = mode;
        hidden.destroy();

        auto child = [](const char* name) -> engine::Node& { return game().node().addChild(name); };
        child("TimeManager").add<TimeManager>();
        data = &child("DataManager").add<DataManager>();
        fillTables();
        auto& hub = child("BackEndManager").add<BackEndManager>();
        service = new Listening(folder);
        hub.Connect(std::unique_ptr<service::Client>(service),
                    {"1", [this](const std::string& text, NoticeEnd) { notices.push_back(text); },
                     [](const std::string& key) { return key; }});
        hub.Init();
        saved = &child("UserManager").add<UserManager>();
        saved->Init();
        if (mode == eUserDataType::eBackEndServerData) {
            hub.BackEndInit->BackendServerInitialize({}, {});
            frames(1);
            hub.BackEndAuth->GuestLogin({});
            frames(3);
        }
        if (mode != eUserDataType::eNone) saved->startLoading();
        frames(40);
        service->units.clear();
    }
    void stop() {
        if (!GameManager::IsNull()) game().node().destroy();
        engine::Frame::finish();
    }
    void restart() {
        const eUserDataType mode = game().m_UserDataType;
        saved->SaveAllData();
        frames(3);
        stop();
        start(mode);
    }
    void frames(int count) {
        while (count--) {
            engine::Frame::callFrameHooks();
            engine::Frame::callLateHooks();
            engine::Frame::finish();
        }
    }

    template <class Row>
    static Row item(int id, EITEM_TYPE type) {
        Row row;
        row.id = id;
        row.item_type = type;
        return row;
    }
    virtual void fillTables() {
        for (int id : {340001, 340002, 340003, 340004, 340007, 340008, 340009, 340010, 340012})
            data->serializableETCItemData.datas.push_back(item<ETCItemDataBase>(id, EITEM_TYPE::IT_ETC));
        for (auto& ticket : data->serializableETCItemData.datas) ticket.etc_item_type = EETC_ITEM_TYPE::ET_MATERIAL;
        data->serializableCaravanItemData.datas = {item<CaravanItemData>(370000, EITEM_TYPE::IT_CARAVAN)};
    }
    int count(int id) {
        auto* mine = saved->m_UserItemData.GetUserDetailItemData(data->GetItemData(id));
        return mine ? mine->count : 0;
    }
};
