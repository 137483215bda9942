#pragma once
#include "service/database.h"
#include "service/local_service.h"

namespace service {

/// Thrown by an operation: its reply is a failure, and its writes are rolled back.
struct Refusal {
    std::string status, error, message;
};

/// What a service operation works with: the database, the settings and the calling device.
class Context {
  public:
    /// Opens and migrates the database, and applies the first set-up to a new one.
    explicit Context(const LocalSettings& settings, bool usedBefore = false);

    const LocalSettings& settings;
    Database database;
    std::string token;  ///< of the caller whose unit is being answered

    /// In memory, because a refusal rolls back what it wrote. By account.
    struct WrongPasswords {
        int count = 0;
        int64_t waitUntil = 0;
    };
    std::map<std::string, WrongPasswords> wrongPasswords;

    /// The caller's account. Refuses when another login took the token over, or the account is blocked.
    std::string account();
    std::string setting(const std::string& name);
    void setSetting(const std::string& name, const std::string& value);
    std::string now() const { return std::to_string(settings.now()); }
    /// The first column of the first row; "" without one.
    std::string one(const char* statement, const std::vector<std::string>& values = {});
    /// Stores all that `work` writes, or nothing when it throws.
    void transaction(const std::function<void()>& work);
};

/// One operation. It finds its arguments by name and fills the reply, or throws a refusal.
using Operation = void(Context&, const Arguments&, Reply&);

/// An argument, or "" when it was not given.
const std::string& argument(const Arguments& arguments, const char* name);
/// A whole number from `least` to `most`. One that was not given is `otherwise`; anything else is refused.
int64_t number(const Arguments& arguments, const char* name, int64_t least, int64_t most,
               std::optional<int64_t> otherwise = {});
Refusal badArgument(const std::string& message);
Refusal notFound(const std::string& message);

/// Adds the members of a JSON object to the reply's body.
void addMembers(Reply& reply, const std::string& jsonObject);
enum class Form { Cells, Plain };
/// Adds a list to the reply's body, from a query whose one column is a JSON object.
void addList(Reply& reply, const char* name, const std::vector<Database::Row>& rows, Form form = Form::Cells);

}  // namespace service
