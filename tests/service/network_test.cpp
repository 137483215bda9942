/*
 * Checks the service over HTTP, with a server and a client in one process, and the units that
 * travel between them. The first test takes the server away while updates are waiting and brings
 * it back on the same port and store. The others hand units straight to answer or readUnit, or
 * check which addresses are accepted.
 */
#include "service/http/http_server.h"
#include "service/http/remote_service.h"
#include "service/unit.h"
#include "service_fixture.h"

namespace {

TEST_F(ServiceTest, UnitsWaitForAServerThatWasGoneAndKeepTheirOrder) {
    // Port 0 lets the system pick a free port; the address tells which one it was.
    std::optional<HttpServer> server(std::in_place, store(), ServerSettings{.port = 0, .workers = 2});
    const std::string address = server->address();
    RemoteService phone(address, folder);
    phone.initialize([](const Reply&) {});
    engine::Frame::finish();
    ask(phone, "login/guest");
    const std::string row = ask(phone, "rows/insert", {{"table", "T"}, {"columns", "{}"}}).rowId;

    server.reset();
    // Order shows in the result: a ends as 2 because the second update comes last, and b keeps the
    // 1 from the first.
    for (const char* columns : {R"({"a":{"N":"1"},"b":{"N":"1"}})", R"({"a":{"N":"2"}})"})
        phone.send({{"rows/update", {{"table", "T"}, {"row", row}, {"columns", columns}}, [](const Reply&) {}}});
    for (int tries = 0; phone.isReachable() && tries < 2000; tries++)
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    EXPECT_FALSE(phone.isReachable());

    // The phone still holds the old address, so the new server has to listen on the port at its
    // end.
    server.emplace(store(), ServerSettings{.port = std::stoi(address.substr(address.rfind(':') + 1)), .workers = 2});
    EXPECT_EQ(occurrences(ask(phone, "rows/own", {{"table", "T"}}).json, R"("a":{"N":"2"},"b":{"N":"1"})"), 1u);
    EXPECT_TRUE(phone.isReachable());
    EXPECT_EQ(ask(phone, "log/insert", {{"columns", std::string(5 << 20, ' ')}}).error, "RequestTooLargeException");
    EXPECT_EQ(ask(phone, "account/record").error, "");
}

TEST_F(ServiceTest, AResentUnitIsAppliedOnce) {
    const LocalSettings settings = store();
    Context context(settings);
    const std::string token = newToken();
    answer(context, {"", {{"login/guest", {{"guest", newToken()}, {"isNew", "y"}, {"newToken", token}}}}, "game", 1});
    // Number 2 sent twice is answered twice with row 1. The same calls as number 3 are a new unit
    // and meet the row that already exists.
    const Unit insert{token, {{"rows/insert", {{"table", "T"}, {"columns", "{}"}}}}, "game", 2};
    for (int i = 0; i < 2; i++) EXPECT_EQ(answer(context, *readUnit(writeUnit(insert))).at(0).rowId, "1");
    EXPECT_EQ(answer(context, {token, insert.calls, "game", 3}).at(0).error, "DuplicatedParameterException");
}

TEST_F(ServiceTest, WhatIsMalformedOrUnencryptedIsRefused) {
    for (const std::string& text : {std::string("[]"), std::string(1'000'000, '['), std::string(R"({"session":"s"})"),
                                    std::string(R"({"session":"s","calls":[{"arguments":{"a":1}}]})")})
        EXPECT_FALSE(readUnit(text)) << text.substr(0, 60);
    // The second and third addresses begin like the local machine but lead elsewhere: what stands
    // before an @ is not the host.
    for (const char* address : {"http://example.com", "http://127.0.0.1.example.com", "http://127.0.0.1:1@x.y", "x.y"})
        EXPECT_FALSE(RemoteService::isSoundAddress(address)) << address;
    EXPECT_TRUE(RemoteService::isSoundAddress("https://example.com:7420"));
    EXPECT_THROW(HttpServer(store(), {.host = "0.0.0.0", .port = 0}), std::runtime_error);
}

}  // namespace
