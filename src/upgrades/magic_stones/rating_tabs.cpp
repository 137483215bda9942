/*
 * Writes the rating tabs' labels, a rating's name followed by its number of stones, through one
 * shared format.
 */
#include "upgrades/magic_stones/rating_tabs.h"

#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"

std::string ratingTabLabel(ERATING_TYPE rating, size_t count) {
    return (rating == ERATING_TYPE::RT_NONE ? nameOf("name_all") : DataManager::GetRatingTypeName(rating)) + " " +
           std::to_string(count);
}

void labelRatingTabs(engine::Node& tabs, const std::function<size_t(ERATING_TYPE)>& countOf) {
    fill(tabs, m_eRatingTypes, [&](engine::Node& tab, ERATING_TYPE rating) {
        // countOf runs once for each look, so it must answer the same both times.
        for (const char* look : {"On", "Off"})
            tab.find(look)->get<engine::Text>()->setText(ratingTabLabel(rating, countOf(rating)));
    });
}
