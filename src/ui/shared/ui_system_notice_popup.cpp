#include "ui/shared/ui_system_notice_popup.h"

#include "engine/scene/kinds.h"

COMPONENT(UISystemNoticePopup);
