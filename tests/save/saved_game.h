/*
 * Runs the game's data and user managers on a service inside the process, so that a test can load,
 * save and restart a game. Listening is the client that the back end talks to: it notes which
 * columns are updated and hands every call to LocalService. The fixture replaces both managers at
 * each start, connects the client and plays frames so that replies can arrive. A restart saves
 * first and then starts again in the same mode.
 */
#pragma once
// A game with its root object and the managers that the saved game works with, but without screens.
#include "backend/back_end_authentication.h"
#include "backend/back_end_game_infomation.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_manager.h"
#include "core/running_game.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "service/cells.h"
#include "service/local_service.h"

/// Passes everything on to the service in the process and remembers what was written together.
struct Listening : service::Client {
    // The clock goes through a lambda, so each reading calls the wallClock set at that moment.
    explicit Listening(const std::string& folder)
        : service(service::LocalSettings::inFolder(folder, [] { return wallClock(); })) {}
    void initialize(service::OnReply onReply) override { service.initialize(std::move(onReply)); }
    bool isInitialized() const override { return service.isInitialized(); }
    // Names are collected before the move gives the calls away. One send makes one entry: updates
    // of a and b sent together give "a b ", while a send without updated columns adds none.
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

struct SavedGameTest : RunningGame {
    int64_t now = 1'800'000'000;
    DataManager* data = nullptr;
    UserManager* saved = nullptr;
    Listening* service = nullptr;

    /// Starts the game and loads what is there.
    void start(eUserDataType mode) {
        wallClock = [this] { return now; };
        RunningGame::start(mode);
        engine::Node& root = game().node();
        // Inside this condition, data is the node that was found and not the field of that name.
        if (engine::Node* data = root.find("DataManager")) data->destroy();
        if (engine::Node* saved = root.find("UserManager")) saved->destroy();
        data = &root.addChild("DataManager").add<DataManager>();
        fillTables();
        BackEndManager& hub = *game().BackEndManager();
        service = new Listening(folder);
        // The unique_ptr hands the client over to the hub; the plain pointer is kept for reading
        // units.
        hub.Connect(std::unique_ptr<service::Client>(service), hub.surroundings());
        saved = &root.addChild("UserManager").add<UserManager>();
        saved->Init();
        if (mode == eUserDataType::eBackEndServerData) {
            hub.BackEndInit->BackendServerInitialize({}, {});
            frames(1);
            hub.BackEndAuth->GuestLogin({});
            frames(2);
        }
        if (mode != eUserDataType::eNone) saved->startLoading();
        frames(30);
        // What was written while loading is dropped, so units starts empty for the test.
        service->units.clear();
    }
    // The mode is read while the game still exists, and two frames pass before the end so that the
    // save can go out.
    void restart() {
        const eUserDataType mode = game().m_UserDataType;
        saved->SaveAllData();
        frames(2);
        end();
        start(mode);
    }
    void frames(int count) {
        while (count--) engine::playFrame(engine::steadyStep);
    }

    template <class Row> static Row item(int id, EITEM_TYPE type) {
        Row row;
        row.id = id;
        row.item_type = type;
        return row;
    }
    virtual void fillTables() {
        for (int id : {340001, 340002, 340003, 340004, 340007, 340008, 340009, 340010, 340012}) {
            data->serializableETCItemData.datas.push_back(item<ETCItemDataBase>(id, EITEM_TYPE::IT_ETC));
            data->serializableETCItemData.datas.back().etc_item_type = EETC_ITEM_TYPE::ET_MATERIAL;
        }
        data->serializableCaravanItemData.datas = {item<CaravanItemData>(370000, EITEM_TYPE::IT_CARAVAN)};
    }
    int count(int id) {
        auto* mine = saved->m_UserItemData.GetUserDetailItemData(data->GetItemData(id));
        return mine ? mine->count : 0;
    }
};
