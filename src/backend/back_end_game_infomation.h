#pragma once
#include "backend/back_end_data.h"
#include "backend/sub_client.h"

/// Reads and writes the save tables on the service: one row for each table and account.
class BackEndGameInfomation : public SubClient {
  public:
    using Row = std::shared_ptr<const rapidjson::Document>;  ///< a plain JSON object
    using Rows = std::vector<Row>;

    /// Fills the table from the player's own row, or makes that row from the table.
    void GetMyData(BackEndData& table, Then<> next, int limit = 1);
    /// Makes sure that the account has a row of "UserInfoData", and keeps nothing of it.
    void GetMyData();
    /// Asks for the names of the account's tables, and ignores the answer.
    void GetTableList() { request(operations::GetTableList, {}); }
    /// A write always calls `next`; if it was not stored, `failed` is called first with the reason.
    void InsertData(BackEndData& table, Then<> next = {}, Then<const std::string&> failed = {});
    /// Writes all columns.
    void UpdateData(BackEndData& table, Then<> next = {});
    /// Writes only these columns: the text of a plain JSON object.
    void UpdateData(BackEndData& table, const std::string& columns, Then<> next = {},
                    Then<const std::string&> failed = {});

    /// The row of any account, by the account's id. Of others only what the rankings show can be read.
    void GetData(const std::string& tableName, const std::string& ownerInDate, Then<const Rows&> next,
                 Then<const std::string&> failed = {});
    /// Every row that `GetData` brought since it was last called.
    Rows CurrentUserDatas;
    /// Another player's record from such a row. Its `inDate` is then the account's id.
    static void CovertJsonToUserInfoData(const rapidjson::Value& row, BackEndData* userInfo);

  private:
    static Rows RowsOf(const service::Reply& reply);
};
