#include "story/flashback/reminisce_map_manager.h"

#include "battle/scenery/background_controller.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "story/flashback/flashback.h"

COMPONENT(ReminisceMapManager);

void ReminisceMapManager::parts(engine::Binder& b) { b("Object", m_ObjTR); }

void ReminisceMapManager::SetupMaps(const std::string& key) {
    const Flashback* flashback = flashbackOf(key);
    if (!flashback) return;
    for (auto* layer : node().all<BackgroundController>())
        layer->Setup(std::string(flashback->land) + "/" + layer->sheet(), layer->speed());
}
