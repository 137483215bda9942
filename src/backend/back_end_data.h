#pragma once
#include <string>

#include <rapidjson/document.h>

#include "engine/base/event.h"
#include "engine/base/ref.h"

/// A save table, as far as its row on the service is concerned.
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
    bool read_ = false;          ///< the service told what it has. Only then may anything be written.
    bool inserting_ = false;     ///< the row is on its way
    engine::OneShot<> waiting_;  ///< what was to be written meanwhile
};
