/*
 * Gives service tests a store in a temporary folder, a clock they can move, and devices that call
 * the service as a game would. Devices share the store, but each keeps its own device file. Calls
 * go through together, which sends them and polls until the replies are in; ask does this for a
 * single call. Operator commands skip the client and work directly on the store.
 */
#pragma once
#include <filesystem>
#include <thread>

#include "engine/base/log.h"
#include "engine/tree/frame.h"
#include "service/operator.h"

#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

namespace fs = std::filesystem;
using namespace service;

inline std::string textOf(const rapidjson::Value& json) {
    rapidjson::StringBuffer text;
    rapidjson::Writer<rapidjson::StringBuffer> writer(text);
    json.Accept(writer);
    return text.GetString();
}

struct Answer {
    std::string error, rowId, json;
};

struct ServiceTest : testing::Test {
    // The process id keeps test programs that run at the same time out of each other's folder.
    fs::path folder = fs::temp_directory_path() / ("service-test-" + std::to_string(getpid()));
    decltype(engine::logSink) oldSink = std::exchange(engine::logSink, nullptr);
    // Atomic, because a server's worker threads can read the clock while a test moves it.
    std::atomic<int64_t> now = 1'800'000'000;  ///< a Friday
    void SetUp() override { fs::create_directories(folder); }
    void TearDown() override {
        fs::remove_all(folder);
        engine::logSink = oldSink;
    }

    /// Devices share the accounts, as on a server.
    std::unique_ptr<LocalService> device(const std::string& name, std::string* error = nullptr) {
        auto settings = LocalSettings::inFolder(folder, [this] { return now.load(); });
        settings.deviceFile = folder / (name + ".json");
        settings.passwordCost = {1, 8192};
        // The prefix is 9 characters long, so "proof of ann" proves the identity ann; other tokens
        // prove none.
        settings.verifyIdentity = [](const std::string& token) {
            return token.starts_with("proof of ") ? std::optional(token.substr(9)) : std::nullopt;
        };
        auto service = std::make_unique<LocalService>(settings);
        service->initialize([&](const Reply& reply) {
            if (error) *error = reply.error;
            else EXPECT_TRUE(reply.success) << reply.message;
        });
        // The callback refers to a parameter of device, so the reply is brought in before
        // returning.
        engine::Frame::finish();
        return service;
    }
    static std::vector<Answer> together(Client& client, std::vector<std::pair<std::string, Arguments>> requests) {
        std::vector<Answer> answers;
        std::vector<Call> calls;
        for (auto& [operation, arguments] : requests)
            calls.push_back({operation, arguments, [&](const Reply& reply) {
                                 answers.push_back({reply.error, reply.rowId, textOf(reply.json)});
                             }});
        client.send(std::move(calls));
        EXPECT_TRUE(answers.empty()) << "replies come only in the poll";
        // Polls before each check and gives up after 20,000 waits of a millisecond, at least 20
        // seconds. If no reply came, at(0) in ask throws.
        for (int tries = 0; client.poll(), client.isWaiting() && tries < 20'000; tries++)
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        return answers;
    }
    static Answer ask(Client& client, const std::string& operation, const Arguments& arguments = {}) {
        return together(client, {{operation, arguments}}).at(0);
    }
    /// A device that is logged in under this name.
    std::unique_ptr<LocalService> player(const std::string& name) {
        auto service = device(name);
        ask(*service, "login/guest");
        ask(*service, "account/nickname", {{"nickname", name}});
        return service;
    }
    LocalSettings store() {
        return LocalSettings::inFolder(folder, [this] { return now.load(); });
    }
    void act(const std::string& verb, const Arguments& options) {
        const LocalSettings settings = store();
        Context context(settings);
        operate(context, {verb, options});
    }
};

inline size_t occurrences(const std::string& text, const std::string& piece) {
    size_t count = 0;
    // Moves on by one character, so overlapping pieces count too: "aa" is in "aaa" twice.
    for (size_t at = text.find(piece); at != text.npos; at = text.find(piece, at + 1)) count++;
    return count;
}
