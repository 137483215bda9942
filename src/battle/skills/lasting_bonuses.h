#pragma once

/// Whether that fairy skill's row adds its value as it is, in seconds. The others give a percentage.
bool addsSeconds(int fairySkillId);
