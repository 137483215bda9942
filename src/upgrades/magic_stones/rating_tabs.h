#pragma once
// The tabs above both lists of magic stones.
#include "data/enums.h"
#include "engine/tree/node.h"

/// In the order of the tabs; RT_NONE lists every rating.
inline constexpr ERATING_TYPE m_eRatingTypes[] = {ERATING_TYPE::RT_NONE, ERATING_TYPE::RT_S, ERATING_TYPE::RT_A,
                                                  ERATING_TYPE::RT_B,    ERATING_TYPE::RT_C, ERATING_TYPE::RT_D};

/// "All 12", "S 3"
std::string ratingTabLabel(ERATING_TYPE rating, size_t count);
/// Writes each tab's label, with the number of stones that `countOf` finds for its rating.
void labelRatingTabs(engine::Node& tabs, const std::function<size_t(ERATING_TYPE)>& countOf);
