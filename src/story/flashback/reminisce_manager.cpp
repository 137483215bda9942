#include "story/flashback/reminisce_manager.h"

#include "core/camera_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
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

static std::map<std::string, const Flashback*>& flashbacks() {
    static std::map<std::string, const Flashback*> all;
    return all;
}

Flashback::Flashback(const char* key, const char* land, std::vector<Actor> cast, Beats beats)
    : land(land), cast(std::move(cast)), beats(std::move(beats)) {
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
    game().SoundManager()->StopBGMSound();
    m_UIReminiscePopup->Setup(key);
    flashback_ = flashbackOf(key);
    if (!flashback_) return;
    map_->SetupMaps(key);
    for (const Actor& one : flashback_->cast) enter(one);
}

/// The heroine wears her best armour, the companions the clothes of their old lives.
static std::vector<std::string> skinsOf(const std::string& figure) {
    static const std::map<std::string, std::string> oldOutfits = {
        {"wizard", "fire"}, {"warrior", "monkey"}, {"shooter", "machine"}, {"summoner", "stars"}};
    std::vector<std::string> skins;
    if (figure == "hero") {
        const Outfit armour = outfitOfTier(30);
        skins.insert(skins.end(), armour.pieces.begin(), armour.pieces.end());
    } else if (oldOutfits.contains(figure)) {
        for (const char* piece : {"helmet/", "coat/", "weapon/", "shoes/", "hair/", "face/"})
            skins.push_back(piece + oldOutfits.at(figure));
    }
    return skins;
}

void ReminisceManager::enter(const Actor& actor) {
    Node& node = cast_->addChild(actor.figure);
    node.setPosition(actor.at);
    auto& character = node.add<ReminisceCharacter>();
    character.SetupScale(actor.scale);
    character.SetupSkeletonDataAsset(actor.figure);
    character.SetupSkin("default", skinsOf(actor.figure));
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
    m_UIReminiscePopup->SetActiveSkipButton(true);
    if (flashback_) run(perform());
}

Routine ReminisceManager::perform() {
    co_await play(flashback_->beats);
    HandleComplete();
}

Routine ReminisceManager::play(const Beats& beats) {
    for (const Beat& beat : beats) co_await beat(*this);
}

void ReminisceManager::HandleComplete() {
    if (!m_OnComplete) return;
    m_UIReminiscePopup->ReleaseNarraition();
    endMusic(music);
    m_OnComplete();
}
