/*
 * Dresses the battle's backdrop for the place the party is in and scrolls it while the hero runs.
 * Setup asks findPlace for ids, pick turns each id into a row of the map table, and the layers,
 * sky and particles are set from the result. That happens at the start and again when the mode
 * changes or the field resumes. The night flag and the darkening meet in shine, which works out
 * the light of the layers, so a change to either must be followed by a call to it.
 */
#include "battle/scenery/map_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/scenery/background_controller.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/world/particles.h"
#include "save/user_manager.h"

using namespace engine;
using enum EMAP_TYPE;

COMPONENT(MapManager);

void MapManager::parts(Binder& b) {
    // The order must stay that of EMAP_TYPE, since Setup indexes m_Layers by it.
    const char* const names[] = {"Background", "Object", "Field", "Front", "Enviorment"};
    for (size_t i = 0; i < std::size(names); i++) b(names[i], m_Layers[i]);
    b.each("Land", m_Land);
    b.each("Heaven", m_Heaven);
    b.each("Particles", m_Particles);
}

void MapManager::onStarted() {
    for (auto& effect : m_Particles) effect->clock = &battleTime();
    Setup();
    InGameManager* battle = game().InGameManager();
    // Without a battle there are no events to follow, so the scenery stays as first set up.
    if (!battle) return;
    battle->modeChanged.add(this, [this] { Setup(); });
    battle->fieldResumed.add(this, [this] { Setup(); });
}

// --- places ---

static int stageNow() { return std::max(1, game().UserManager()->m_UserMapData.stage); }

bool MapManager::findPlace(Place& place) const {
    const DataManager& data = *game().DataManager();
    const auto* stage = data.GetKingdomCompositionStageMapData(stageNow());
    const auto stageEffects = stage ? stage->map_effect_particle_names : std::vector<std::string>();
    const BattleMode& mode = battleMode();
    // A mode's own scenery comes first, then that of a raid king, and the stage's row only when
    // neither exists. An own effect replaces the stage's effects instead of joining them.
    if (const ModeScenery& own = mode.scenery; own.field) {
        place = {own.field, own.object, own.front, own.environment, stageEffects};
        if (own.effect) place.effects = {own.effect};
        return true;
    }
    if (const BossRaidData* king =
            first(data.serializableBossRaidData.datas, &BossRaidData::boss_raid_type, mode.king)) {
        place = {.field = king->map_field_id, .object = king->map_backobject_id, .hills = 1.25f};
        return true;
    }
    if (!stage) return false;
    place = {stage->map_field_id, stage->map_backobject_id, stage->map_frontobject_id, -1, stageEffects};
    place.sky = stage->map_background_color_name;
    return true;
}

static std::string landOf(const MapData* hills) {
    // "lion/hills" gives "lion"; a name without a slash is returned whole, because substr then
    // takes everything.
    return hills ? hills->material_name.substr(0, hills->material_name.find('/')) : "lion";
}

std::string MapManager::landOf(int stage) {
    const DataManager& data = *game().DataManager();
    const auto* row = data.GetKingdomCompositionStageMapData(stage);
    // Takes the first row with the stage's object id, while Setup uses the row whose turn it is.
    return ::landOf(row ? first(data.serializableMapData.datas, &MapData::id, row->map_backobject_id) : nullptr);
}

/// Rows that share an id take turns from stage to stage; the sky is drawn by lot.
const MapData* MapManager::pick(EMAP_TYPE layer, int id) const {
    std::vector<const MapData*> rows;
    // The id is ignored for the sky, so each MT_BG row is a candidate.
    for (const MapData& row : game().DataManager()->serializableMapData.datas)
        if (row.map_type == layer && (layer == MT_BG || row.id == id)) rows.push_back(&row);
    if (rows.empty()) return nullptr;
    // With three rows for one id, stage 5 takes index 4 % 3 = 1, the second row. stageNow is at
    // least 1, so the subtraction can't go below zero before the cast.
    return rows[layer == MT_BG ? size_t(visualRandom().whole(0, int(rows.size())))
                               : size_t(stageNow() - 1) % rows.size()];
}

void MapManager::Setup() {
    Place place;
    if (!findPlace(place)) return;
    const int ids[] = {0, place.object, place.field, place.front, place.environment};
    // For hills pick depends only on id and stage, so the loop below gets this same row again and
    // the land fits what is shown.
    const MapData* hills = pick(MT_OBJ, place.object);
    // A sheet without a land is the one of the land that the hills belong to.
    const std::string land = ::landOf(hills) + "/";
    for (int i = 0; i < 5; i++) {
        const MapData* row = pick(EMAP_TYPE(i), ids[i]);
        // A layer without a row is hidden, so nothing of the previous place remains in it.
        m_Layers[i]->node().show(row);
        if (!row) continue;
        const bool hasLand = row->material_name.find('/') != row->material_name.npos;
        m_Layers[i]->Setup(hasLand ? row->material_name : land + row->material_name, row->speed);
    }
    for (auto& layer : m_Land) layer->Setup(land + layer->sheet(), layer->speed());
    // Set on each call, so that the 1.25 of a raid king doesn't carry over to the next place.
    m_Layers[int(MT_OBJ)]->SetScale({1, place.hills});
    if (battleMode().isWonByTime) m_Layers[int(MT_ENVIORMENT)]->ReleaseOffset();
    GenerateMeshColor(place.sky, land);
    SetupMapParticle(place.effects);
    // Has to come after GenerateMeshColor, which sets the night flag that shine reads.
    shine();
}

// --- lighting and weather ---

/// Night falls in any land; otherwise each has its own sky.
void MapManager::GenerateMeshColor(const std::string& colourName, const std::string& land) {
    const bool night = colourName == "background_color_night";
    // An empty name and the sunset both lead to the land's own sky; another name leaves the sky
    // sheets and the night flag as they were.
    if (!night && !colourName.empty() && colourName != "background_color_sunset") return;
    for (auto& layer : m_Heaven) layer->Setup((night ? "dark/" : land) + layer->sheet(), layer->speed());
    // Here the land still has its trailing slash. The dark land gets no night tint on top of its
    // own sheets.
    isNight_ = night && land != "dark/";
}

void MapManager::SetupMapParticle(const std::vector<std::string>& names) {
    for (auto& effect : m_Particles)
        effect->node().show(std::find(names.begin(), names.end(), effect->node().name) != names.end());
}

void MapManager::SetActiveBlackSpriteInFiel(bool bActive) {
    const float from = cover_, to = bActive ? 0.62f : 0;
    // The old ramp must stop first, or two would write cover_ at once. The new one starts from the
    // present value, so turning back halfway doesn't jump.
    covering_.stop();
    covering_ = Timeline().ramp(0.15f, [=, this](float t) { cover_ = mix(from, to, t), shine(); }).play(*this);
}

void MapManager::shine() {
    constexpr Colour dusk{0.06f, 0.1f, 0.56f};  // black would turn the golden lands to mud
    const Colour light = mix(isNight_ ? Colour{0.6f, 0.56f, 0.86f} : Colour{}, dusk, cover_);
    for (auto& layer : m_Layers) layer->light = light;
    for (auto& layer : m_Land) layer->light = light;
    for (auto& layer : m_Heaven) layer->light = mix(Colour{}, dusk, cover_);  // it has a night of its own
}

// --- scrolling ---

void MapManager::onFrame() {
    InGameManager* battle = game().InGameManager();
    const Character* hero = battle ? battle->CharacterManager->hero() : nullptr;
    if (!hero) return;
    const bool isFrozen = battleTime().scale == 0, runs = hero->state == eState::Move;
    // Compared with the last frame so that the ramp starts once per change. It stands before the
    // check for running because a freeze must darken the scene even when the hero stands still.
    if (isFrozen != isFrozen_) SetActiveBlackSpriteInFiel(isFrozen_ = isFrozen);
    for (auto& effect : m_Particles) effect->simulationSpeed = runs ? 2 : 1;
    if (!runs) return;
    // Uses the hero's own clock, so the ground keeps pace with his time and not with the frame's.
    const float ground = battle->groundSpeed() * hero->time.step();
    for (auto& layer : m_Layers) layer->slide(ground);
    for (auto& layer : m_Land) layer->slide(ground);
}
