/*
 * Dresses the scenery layers of the stage for the land of a flashback. `SetupMaps` looks the land
 * up by key, gives sky and ground layers their sheets, and then adjusts the foreground and the
 * layer with the buildings.
 */
#include "story/flashback/reminisce_map_manager.h"

#include "battle/scenery/background_controller.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "story/flashback/flashback.h"

COMPONENT(ReminisceMapManager);

void ReminisceMapManager::parts(engine::Binder& b) {
    b.each("Heaven", heaven_);
    b.each("Land", land_);
    b("Land/Object", m_ObjTR);
    b("Land/Front", m_FrontTR);
}

static void showLand(const std::vector<engine::Part<BackgroundController>>& layers, const std::string& land) {
    // The land is the folder of the sheet; each layer keeps its own sheet name and speed.
    for (auto& layer : layers) layer->Setup(land + "/" + layer->sheet(), layer->speed());
}

void ReminisceMapManager::SetupMaps(const std::string& key) {
    const Flashback* flashback = flashbackOf(key);
    if (!flashback) return;
    const std::string land = flashback->land;
    GenerateMeshColor(land);
    showLand(land_, land);
    m_FrontTR->show(land == "night");
    // A court's halls stand taller. The layer grows from its foot, so it needs no lifting.
    SetMeshObjPosition({});
    // "thorn-court" gets a height of 1.25 and "town" 1. The value is set every time, so a court's
    // height does not linger in the next land.
    SetMeshObjScale({1, land.ends_with("-court") ? 1.25f : 1});
}

void ReminisceMapManager::GenerateMeshColor(const std::string& land) { showLand(heaven_, land); }
