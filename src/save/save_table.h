#pragma once
#include "backend/back_end_data.h"
#include "save/columns.h"

/// A table of the saved game: a row on the service, or a file.
class SavedTable : public BackEndData {
  public:
    /// Sets the defaults that depend on the current time; all others are field initializers.
    virtual void Init() {}
    std::string GetParam() const final { return text(Kept::OnService); }
    /// All fields kept in one place (see `Kept`), or only some columns, as the text of a plain JSON object.
    virtual std::string text(Kept place, const ColumnWriter::Names* only = nullptr) const = 0;

    // One value of a plain JSON object; `Load` reads whole tables.
    static bool CheckCorrectData(const rapidjson::Value& json, const char* key);
    /// The type's zero when the value is missing or of another type.
    template <class T> static T ParseToType(const rapidjson::Value& json, const char* key) {
        T value{};
        if (CheckCorrectData(json, key)) engine::JsonReader(json, nullptr)(key, value);
        return value;
    }

    /// Marks columns as changed; none given means the whole table. All marked columns are sent at the end of the frame
    /// and stored together or not at all. Offline they wait for the next full save.
    void send(std::initializer_list<const char*> columns = {});
    /// The same, but the column is only sent when something else is.
    void sendAlong(const char* column);

  protected:
    /// After `Load`.
    virtual void onLoaded() {}
    /// Keeps a copy of a row that could not be read completely.
    void keepOriginal(const rapidjson::Value& row, std::vector<std::string> problems);

  private:
    friend class UserManager;
    ColumnWriter::Names changed_;
    bool allChanged_ = false;
    std::vector<std::string> problems_;  ///< what was not understood of the original
    std::string original_;
    bool canSave_ = true;  ///< false if the original could be neither read nor kept
};

/// A save table is named after its class and lists its columns in `fields(v)`. A new one is also a member of
/// `UserManager` and a line of `save_table_io.cpp`.
template <class Self> class SaveTable : public SavedTable {
  public:
    SaveTable() { tableName = className(); }

    void Load(const rapidjson::Value& row) final;
    std::string text(Kept place, const ColumnWriter::Names* only) const final;

  private:
    Self& self() { return static_cast<Self&>(*this); }
    static constexpr std::string_view className() {
        std::string_view text = __PRETTY_FUNCTION__;  // "... [with Self = UserGoodsData; ...]"
        text.remove_prefix(text.find("Self = ") + 7);
        return text.substr(0, text.find_first_of(";]"));
    }
};
