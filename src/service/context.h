#pragma once
#include "service/database.h"
#include "service/device.h"
#include "service/local_service.h"

namespace service {

/// Thrown by an operation: its reply is a failure, and nothing that it wrote stays.
struct Refusal {
    std::string status, error, message;
};

/// What a service operation works with: the database, the settings and the calling device.
class Context {
  public:
    explicit Context(const LocalSettings& settings);

    const LocalSettings& settings;
    Device device;
    Database database;

    /// The account that this device's token stands for. Refuses when another login took it over.
    std::string account();
    std::string setting(const std::string& name);
    std::string now() const { return std::to_string(settings.now()); }
};

/// One operation. It finds its arguments by name and fills the reply, or throws a refusal.
using Operation = void (*)(Context&, const Arguments&, Reply&);

/// An argument, or "" when it was not given.
const std::string& argument(const Arguments& arguments, const char* name);

// accounts.cpp
void loginByToken(Context&, const Arguments&, Reply&);
void loginAsGuest(Context&, const Arguments&, Reply&);
void loginByPassword(Context&, const Arguments&, Reply&);
void loginByFederation(Context&, const Arguments&, Reply&);
void signUp(Context&, const Arguments&, Reply&);
void accountRecord(Context&, const Arguments&, Reply&);
void setRecoveryAddress(Context&, const Arguments&, Reply&);
void setPushToken(Context&, const Arguments&, Reply&);
void nicknameFree(Context&, const Arguments&, Reply&);
void setNickname(Context&, const Arguments&, Reply&);
// rows.cpp
void readOwnRows(Context&, const Arguments&, Reply&);
void readRowsOf(Context&, const Arguments&, Reply&);
void insertRow(Context&, const Arguments&, Reply&);
void updateRow(Context&, const Arguments&, Reply&);
// server.cpp
void serverTime(Context&, const Arguments&, Reply&);
void serverStatus(Context&, const Arguments&, Reply&);
void latestVersion(Context&, const Arguments&, Reply&);

}  // namespace service
