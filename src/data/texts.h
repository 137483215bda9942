#pragma once
// The table of everything the game says, in its three languages.
#include <string>
#include <vector>

#include "data/enums.h"
#include "data/rows.h"

struct LocalizeData {
    ELOCALIZE_TEXT_YPE localize_text_type{};
    std::string key, text_kor, text_eng, text_jpn;
    std::string font_kor, font_eng, font_jpn;                     ///< not used
    int font_size_kor = 0, font_size_eng = 0, font_size_jpn = 0;  ///< not used
    FIELDS(localize_text_type, key, text_kor, text_eng, text_jpn, font_kor, font_eng, font_jpn, font_size_kor,
           font_size_eng, font_size_jpn)
};

/// The texts of one kind.
struct LocalizeListData {
    ELOCALIZE_TEXT_YPE localize_text_type{};
    std::vector<LocalizeData> Datas;
    FIELDS(localize_text_type, Datas)

    const LocalizeData* find(const std::string& key) const;

  private:
    Index<std::string> index_;
};
