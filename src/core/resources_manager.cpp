/*
 * Maps game values such as ratings, characters and names to the sprites, figures, colours and
 * sounds that present them. The sprite getters build a name and end in GetSprite or byLetter,
 * which add the path in front of it. Several tables are indexed directly by an enum value, so
 * their order has to follow that enum.
 */
#include "core/resources_manager.h"

#include "core/game_manager.h"
#include "core/sound_names.h"
#include "data/data_manager.h"
#include "engine/draw/sprites.h"
#include "engine/platform/files.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(ResourcesManager);
MANAGER(ResourcesManager, "ResourcesManager");

const Sprite* ResourcesManager::GetSprite(E_RESOURCE_TYPE type, const std::string& spriteName) const {
    // Indexed by the type: value 1 looks below "ui/". A value past the end gives null, and so does
    // a negative one, which becomes a huge number as size_t.
    constexpr const char* shelves[] = {"icon/", "ui/", "land/"};
    const size_t shelf = size_t(type);
    return shelf < std::size(shelves) ? findSprite(shelves[shelf] + spriteName) : nullptr;
}

const FigureAsset* ResourcesManager::GetSkeletonDataAsset(const std::string& keyName) const {
    // The list is made at the first call and kept for later ones. Checking it first keeps names
    // without a figure file away from FigureAsset::find.
    static const std::vector<std::string> drawn = listAssets("figures", ".json");
    return std::find(drawn.begin(), drawn.end(), keyName) == drawn.end() ? nullptr : FigureAsset::find(keyName);
}

void ResourcesManager::LoadSkeletonDataAsset() {
    for (const std::string& name : listAssets("figures", ".json")) FigureAsset::find(name);
}

Clip* ResourcesManager::GetAudioClip(eSoundType type) {
    // Just eSound_BGM leads to a clip, named by the first entry of soundNames; other types give
    // null.
    return type == eSoundType::eSound_BGM ? GetAudioClip(std::string(soundNames[0])) : nullptr;
}

// The table is static, so the returned reference stays valid after the call.
const ResourcesManager::Rating& ResourcesManager::ratingOf(ERATING_TYPE rating) {
    static const Rating ratings[] = {
        {Colour::hex("FFFFFF"), Colour::hex("99AAAA")}, {Colour::hex("5FF398"), Colour::hex("779944")},
        {Colour::hex("76D5FF"), Colour::hex("007DD5")}, {Colour::hex("C8A5FF"), Colour::hex("B062EA")},
        {Colour::hex("FFB300"), Colour::hex("EA9600")}, {{}, {}},
    };
    // Entry 5 holds default colours for a rating outside RT_D to RT_S. The five entries before it
    // count on those ratings being numbered 0 to 4.
    return ratings[rating >= ERATING_TYPE::RT_D && rating <= ERATING_TYPE::RT_S ? size_t(rating) : 5];
}

Colour ResourcesManager::GetCharacterColor(eCharacterType character, ePartyType party) const {
    if (character == eCharacterType::CT_PLAYER) return Colour::hex("B8D1FF");
    if (character == eCharacterType::CT_FAIRY) return Colour::hex("A3D9E5");
    // The party type matters from here on, for CT_PARTY alone; other characters get the default
    // colour.
    if (character != eCharacterType::CT_PARTY) return {};
    switch (party) {
        case ePartyType::PT_WIZARD: return Colour::hex("E78F8D");
        case ePartyType::PT_WARRIOR: return Colour::hex("FFE09B");
        case ePartyType::PT_SHOOTER: return Colour::hex("ADADAD");
        case ePartyType::PT_SUMMONER: return Colour::hex("C2AAE2");
        default: return {};
    }
}

Colour ResourcesManager::GetCharacterColor(const CharacterData* character) const {
    if (!character) return {};
    // A character that is not PartyData has no party type to read and passes PT_NONE, which the
    // switch answers with the default colour.
    const auto* member = dynamic_cast<const PartyData*>(character);
    return GetCharacterColor(character->character_type, member ? member->party_type : ePartyType::PT_NONE);
}

// --- skill cut-ins ---

namespace {

struct CutIn {
    const char *ground = "", *face = "";
};

// The class of the character picks the table: PlayerData goes by battle style, PartyData by party
// type. A null character fails both casts and gets the default CutIn.
CutIn cutInOf(const CharacterData* character) {
    constexpr CutIn byBattleStyle[] = {{"cutbg_blue", "chrcut_pc1"}, {"cutbg_blue", "chrcut_pc2"}};
    constexpr CutIn byPartyType[] = {{"cutbg_red", "chrcut_wiz"},
                                     {"cutbg_yell", "chrcut_warr"},
                                     {"cutbg_gray", "chrcut_sho"},
                                     {"cutbg_purple", "chrcut_sum"}};
    // The comparison itself is the index: BST_DOUBLE_HANDED_SWORD gives 1 and thus "chrcut_pc2",
    // any other style 0 and "chrcut_pc1".
    if (const auto* hero = dynamic_cast<const PlayerData*>(character))
        return byBattleStyle[hero->battle_style_type == EBATTLE_STYLE_TYPE::BST_DOUBLE_HANDED_SWORD];
    const auto* member = dynamic_cast<const PartyData*>(character);
    // As size_t a negative party type lies past the table too, so one test guards both ends.
    return member && size_t(member->party_type) < std::size(byPartyType) ? byPartyType[size_t(member->party_type)]
                                                                         : CutIn{};
}

}  // namespace

const Sprite* ResourcesManager::GetSideSkillCutBGSprite(const CharacterData* character) const {
    return GetSprite(E_RESOURCE_TYPE::E_UI, cutInOf(character).ground);
}

const Sprite* ResourcesManager::GetSideSkillCutCharacterSprite(const CharacterData* character) const {
    return GetSprite(E_RESOURCE_TYPE::E_UI, cutInOf(character).face);
}

// --- ratings ---

static ERATING_TYPE onCard(ERATING_TYPE rating) {
    // Items without a rating borrow the pictures of RT_D, for the three card getters below.
    return rating == ERATING_TYPE::RT_NONE ? ERATING_TYPE::RT_D : rating;
}

static const Sprite* byLetter(const char* prefix, ERATING_TYPE rating) {
    const std::string letter = DataManager::GetRatingTypeName(rating);
    // Without a letter there is no name to search for, only the bare prefix.
    return letter.empty() ? nullptr : findSprite(prefix + letter);
}

// The rating goes in unchanged, so RT_NONE is not presented as RT_D here.
const Sprite* ResourcesManager::GetRatingTextSprite(ERATING_TYPE rating) const { return byLetter("ui/ui_", rating); }

const Sprite* ResourcesManager::GetItemCardBackFrameSprite(ERATING_TYPE rating) const {
    // These frames are named by number, not by letter: a rating of value 2 gives
    // "item_tier_back2".
    return GetSprite(E_RESOURCE_TYPE::E_UI, "item_tier_back" + std::to_string(int(onCard(rating))));
}

const Sprite* ResourcesManager::GetItemCardRatingFrameSprite(ERATING_TYPE rating) const {
    return byLetter("ui/icon_grade_", onCard(rating));
}

const Sprite* ResourcesManager::GetItemCardSprite(ERATING_TYPE rating) const {
    return byLetter("ui/card-", onCard(rating));
}

const Sprite* ResourcesManager::GetAdventurerRatingBackFrameSprite(int level) const {
    // The bounds are exclusive: level 9 is still low, 10 to 19 take "ui_level", and 20 is the
    // first to get "ui_level_top".
    return GetSprite(E_RESOURCE_TYPE::E_UI, level < 10 ? "ui_level_low" : level < 20 ? "ui_level" : "ui_level_top");
}

const engine::Sprite* iconOf(const std::string& name) {
    return game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, name);
}
