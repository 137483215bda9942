#pragma once
#include "service/database.h"
#include "service/device.h"
#include "service/local_service.h"

namespace service {

/// Thrown by an operation: its reply is a failure, and nothing that it wrote stays.
struct Refusal {
    std::string status, error, message;
};

/// Where the operations of the service in the process do their work.
class Desk {
  public:
    explicit Desk(const LocalSettings& settings);

    const LocalSettings& settings;
    Database database;
    Device device;

    /// The account that this device's token stands for. Refuses when another login took it over.
    std::string account();
    std::string setting(const std::string& name);
    std::string now() const { return std::to_string(settings.now()); }
};

/// One operation. It finds its arguments by name and fills the reply, or throws a refusal.
using Operation = void (*)(Desk&, const Arguments&, Reply&);

/// An argument, or "" when it was not given.
const std::string& argument(const Arguments& arguments, const char* name);

// accounts.cpp
void loginByToken(Desk&, const Arguments&, Reply&);
void loginAsGuest(Desk&, const Arguments&, Reply&);
void loginByPassword(Desk&, const Arguments&, Reply&);
void loginByFederation(Desk&, const Arguments&, Reply&);
void signUp(Desk&, const Arguments&, Reply&);
void accountRecord(Desk&, const Arguments&, Reply&);
void setRecoveryAddress(Desk&, const Arguments&, Reply&);
void setPushToken(Desk&, const Arguments&, Reply&);
void nicknameFree(Desk&, const Arguments&, Reply&);
void setNickname(Desk&, const Arguments&, Reply&);
// rows.cpp
void readOwnRows(Desk&, const Arguments&, Reply&);
void readRowsOf(Desk&, const Arguments&, Reply&);
void insertRow(Desk&, const Arguments&, Reply&);
void updateRow(Desk&, const Arguments&, Reply&);
// server.cpp
void serverTime(Desk&, const Arguments&, Reply&);
void serverStatus(Desk&, const Arguments&, Reply&);
void latestVersion(Desk&, const Arguments&, Reply&);

}  // namespace service
