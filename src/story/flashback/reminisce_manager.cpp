/*
 * Puts a flashback on the stage and plays it from the first beat to the return to the caller.
 * Flashbacks register themselves by key; `Setup` clears the stage, looks one up and places its
 * backdrop and cast, and `StartStep` then starts the music and a routine that awaits the beats in
 * turn. Beats get the manager itself and use it to find actors, add effects, move nodes and throw
 * sparks. The last beat and the skip button both lead to `HandleComplete`, which hands control
 * back once.
 */
#include "story/flashback/reminisce_manager.h"

#include "battle/hud/places.h"
#include "battle/hud/pooled_effects.h"
#include "core/camera_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "growth/dresser.h"
#include "story/flashback/reminisce_character.h"
#include "story/flashback/reminisce_map_manager.h"
#include "story/flashback/ui_reminisce_popup.h"
#include "story/music.h"

using namespace engine;

COMPONENT(ReminisceManager);
MANAGER(ReminisceManager, "ReminisceManager");

static constexpr const char* music = "QOV_BGM_Opening";

// Flashbacks in other source files register during static initialisation, whose order between
// files is not fixed. A map inside the function exists as soon as the first of them asks for it.
static std::map<std::string, const Flashback*>& flashbacks() {
    static std::map<std::string, const Flashback*> all;
    return all;
}

Flashback::Flashback(const char* key, const char* land, std::vector<Actor> cast, Beats beats)
    : land(land), cast(std::move(cast)), beats(std::move(beats)) {
    // Keeps the bare address, so the object must outlive every lookup, and a copy would not be
    // registered. A second flashback with the same key replaces the first.
    flashbacks()[key] = this;
}

const Flashback* flashbackOf(const std::string& key) {
    const auto found = flashbacks().find(key);
    return found == flashbacks().end() ? nullptr : found->second;
}

void ReminisceManager::parts(Binder& b) {
    b("Camera", m_MainCamera);
    b("InGame/Map", map_);
    b("InGame/Character", cast_);
    b("InGame/Skill", effects_);
    b("Canvas/UIReminiscePopup", m_UIReminiscePopup);
}

// --- setting the stage ---

void ReminisceManager::Setup(const std::string& key) {
    // Has to come before the clearing: a beat still running could otherwise go on using actors
    // that are about to be destroyed.
    stopRoutines();
    m_strKey = key;
    // The inner loop walks over a copy of the children, so destroying them cannot upset it.
    for (Node* parent : {cast_.get(), effects_.get()})
        for (Node* old : std::vector(parent->children())) old->destroy();
    game().SoundManager()->StopBGMSound();
    // Hidden until `StartStep`, so that nobody can skip during the fade-in.
    m_UIReminiscePopup->SetActiveSkipButton(false);
    m_UIReminiscePopup->Setup(key);
    flashback_ = flashbackOf(key);
    if (!flashback_) return;
    map_->SetupMaps(key);
    for (const Actor& one : flashback_->cast) enter(one);
}

/// The heroine wears her best armour, the fairy her best wings, the companions the clothes of their old lives.
static std::vector<std::string> skinsOf(const std::string& figure) {
    static const std::map<std::string, std::string> oldOutfits = {
        {"wizard", "fire"}, {"warrior", "monkey"}, {"shooter", "machine"}, {"summoner", "stars"}};
    constexpr int bestTier = 30;
    std::vector<std::string> skins;
    if (figure == "hero") {
        const Outfit armour = outfitOfTier(bestTier);
        skins.insert(skins.end(), armour.pieces.begin(), armour.pieces.end());
    } else if (figure == "fairy") {
        const DataManager& data = *game().DataManager();
        const auto* wings = firstIf(data.serializableFairyEquipItemData.datas, [](const FairyEquipItemData& row) {
            return row.level == bestTier && row.fairy_equip_item_type == EFAIRY_EQUIP_ITEM_TYPE::FET_WINGS;
        });
        if (wings) skins.push_back(wings->skin_name);
        skins.push_back(static_cast<const FairyData&>(*data.GetCharacterData(fairyId)).skin_name_glow);
    } else if (oldOutfits.contains(figure)) {
        // Each piece is joined with the outfit's name: the wizard gets "helmet/fire", "coat/fire"
        // and so on. A figure that matches no branch gets an empty list and wears just the
        // "default" skin that `enter` passes.
        for (const char* piece : {"helmet/", "coat/", "weapon/", "shoes/", "hair/", "face/"})
            skins.push_back(piece + oldOutfits.at(figure));
        if (figure == "summoner") skins.push_back("02_weapon/weapon_ex");
    }
    return skins;
}

static bool isPlainMonster(const std::string& figure) {
    return std::ranges::any_of(game().DataManager()->serializableMonsterData.datas, [&](const MonsterData& row) {
        return row.object_key_name == figure && row.stage_monster_type == eStageMonsterType::SMT_NORMAL;
    });
}

void ReminisceManager::enter(const Actor& actor) {
    // The node is named after its figure, and `actor` finds it by that name.
    Node& node = cast_->addChild(actor.figure);
    node.setPosition(actor.at);
    auto& character = node.add<ReminisceCharacter>();
    character.SetupScale(actor.scale);
    character.SetupSkeletonDataAsset(actor.figure);
    character.SetupSkin("default", skinsOf(actor.figure));
    // Must follow the asset, because the shadow measures the figure.
    if (isPlainMonster(actor.figure)) character.SetupShadow();
    character.SetupAnimation(actor.clip, true);
}

Figure* ReminisceManager::actor(const std::string& figure) const {
    const Node* node = cast_->find(figure);
    return node ? node->get<Figure>() : nullptr;
}

Figure& ReminisceManager::addEffect(const std::string& figure, Vec2 at) {
    Node& node = effects_->addChild(figure);
    node.setPosition(at);
    Figure& effect = node.add<Figure>();
    effect.setAsset(figure);
    return effect;
}

// --- playing ---

void ReminisceManager::StartStep() {
    game().SoundManager()->PlayBGMSound(music, true);
    SetActiveSkipButton();
    // For an unknown key no routine starts, yet music and skip button are already there, so the
    // scene can still be left.
    if (flashback_) run(SetupSpeechBubbles());
}

void ReminisceManager::SetActiveSkipButton() { m_UIReminiscePopup->SetActiveSkipButton(true); }

Routine ReminisceManager::SetupSpeechBubbles() {
    co_await play(flashback_->beats);
    HandleComplete();
}

Routine ReminisceManager::play(const Beats& beats) {
    // Awaiting each beat before calling the next gives the list its order; a beat that takes no
    // time lets the next begin at once.
    for (const Beat& beat : beats) co_await beat(*this);
}

Routine ReminisceManager::MoveStart(Node& target, Vec2 from, Vec2 to, float length) {
    // A length of 0 skips the loop, so nothing is divided by it, and the node jumps to `to`. The
    // node must live until the move ends.
    for (float passed = 0; passed < length; passed += frameTime().step()) {
        target.setPosition(mix(from, to, passed / length));
        co_await nextFrame();
    }
    // The last step seldom falls exactly on `length`; this puts the node precisely on its goal.
    target.setPosition(to);
}

Routine ReminisceManager::IEHitEffect(int hitCount) {
    // Static because the returned routine holds only a span of these names and reads it after this
    // function has returned.
    static constexpr const char* party[] = {"hero", "fairy", "wizard", "warrior", "shooter", "summoner"};
    return showSparks(party, hitCount);
}

Routine ReminisceManager::IEHitEffect_Enemies(int hitCount) {
    static constexpr const char* kings[] = {"lion-king", "sweet-queen", "thorn-king", "dark-king", "demon-king"};
    return showSparks(kings, hitCount);
}

Routine ReminisceManager::showSparks(std::span<const char* const> actors, int passes) {
    for (int pass = 0; pass < passes; pass++) {
        for (const char* name : actors) {
            const Figure* struck = actor(name);
            // Actors are looked up anew in each pass, and names missing from the cast are skipped,
            // so one list serves every flashback.
            if (!struck) continue;
            // The point lies 45 percent of the way from the foot to above the head, then is
            // shifted by up to 0.7 in both directions.
            const Vec2 chest = mix(struck->node().worldPosition(), aboveHead(*struck), 0.45f);
            const Vec2 aside{visualRandom().between(-0.7f, 0.7f), visualRandom().between(-0.7f, 0.7f)};
            PoolingObject_SwordHitEffect::ShowEffect(chest + aside, 900, eDamageType::eCritical, 0.3f);
        }
        // Follows the last pass too, so 4 passes take 1 second.
        co_await seconds(0.25f);
    }
}

void ReminisceManager::HandleComplete() {
    // After a skip the beats may still run to their end and arrive here again; by then the
    // callback is used up, and the second call does nothing.
    if (!m_OnComplete) return;
    m_UIReminiscePopup->ReleaseNarraition();
    endMusic(music);
    m_OnComplete();
}
