#pragma once
#include <string>

#include <rapidjson/document.h>

#include "engine/base/event.h"
#include "engine/base/ref.h"

/// The backend's view of a save table: one row on the service.
class BackEndData : public engine::Object {
  public:
    std::string tableName;  ///< the name of its class
    std::string inDate;     ///< the id of its row; empty while there is none

    /// Fills the table from a row: a plain JSON object of its columns. It may be another player's.
    virtual void Load(const rapidjson::Value& row) = 0;
    /// All its columns as the text of a plain JSON object.
    virtual std::string GetParam() const = 0;

  private:
    friend class BackEndGameInfomation;
    bool read_ = false;          ///< the row was read from the service; nothing may be written before that
    bool inserting_ = false;     ///< the insert request is pending
    engine::OneShot<> waiting_;  ///< writes that wait for the insert
};
