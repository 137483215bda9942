/*
 * Finds a text of one kind by key, through index_.
 */
#include "data/texts.h"

const LocalizeData* LocalizeListData::find(const std::string& key) const {
    return index_.find(Datas, &LocalizeData::key, key);
}
