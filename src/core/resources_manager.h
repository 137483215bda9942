#pragma once
#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/base/manager.h"
#include "engine/draw/font.h"
#include "engine/draw/sprite.h"
#include "engine/figure/figure_asset.h"
#include "engine/sound/mixer.h"
#include "engine/tree/component.h"

struct CharacterData;

enum class E_RESOURCE_TYPE : int32_t { E_Icon = 0, E_UI = 1, E_InGame = 2 };
enum class E_RESOURCE_FONT : int32_t { E_ARIAL = 1 };

/// Sprites by atlas type and name, and the shared colours. Files are loaded on first use.
class ResourcesManager : public engine::Component, public Manager {
  public:
    void Init() override {}

    /// Nothing when there is no such picture.
    const engine::Sprite* GetSprite(E_RESOURCE_TYPE type, const std::string& spriteName) const;
    const engine::Sprite* GetResources(E_RESOURCE_TYPE type, const std::string& spriteName) const {
        return GetSprite(type, spriteName);
    }
    /// A material is a sheet of scenery, such as "lion/front".
    const engine::Sprite* GetMaterial(const std::string& key) const {
        return GetSprite(E_RESOURCE_TYPE::E_InGame, key);
    }
    const engine::FigureAsset* GetSkeletonDataAsset(const std::string& keyName) const;
    /// Loads every figure now instead of on its first use.
    static void LoadSkeletonDataAsset();
    static engine::Clip* GetAudioClip(const std::string& name) { return engine::findClip(name); }
    /// The first clip of a type. Clip files carry no type, so all of them count as music.
    static engine::Clip* GetAudioClip(eSoundType type);
    /// One typeface serves every kind and every language.
    engine::Font& GetFont(E_RESOURCE_FONT) const { return engine::font(); }

    /// White for anything without a rating.
    engine::Colour GetRatingColor(ERATING_TYPE rating) const { return ratingOf(rating).colour; }
    /// The bottom colour of a text gradient; the top one is white.
    engine::Colour GetRatingGradient(ERATING_TYPE rating) const { return ratingOf(rating).below; }
    engine::Colour GetCharacterColor(eCharacterType character, ePartyType party = ePartyType::PT_NONE) const;
    engine::Colour GetCharacterColor(const CharacterData* character) const;

    /// The rating's large letter; nothing without a rating.
    const engine::Sprite* GetRatingTextSprite(ERATING_TYPE rating) const;
    // Cards without a rating look like those of rating D.
    const engine::Sprite* GetItemCardBackFrameSprite(ERATING_TYPE rating) const;
    const engine::Sprite* GetItemCardRatingFrameSprite(ERATING_TYPE rating) const;
    /// Back, frame and the tab for the rating's letter in one picture.
    const engine::Sprite* GetItemCardSprite(ERATING_TYPE rating) const;
    const engine::Sprite* GetAdventurerRatingBackFrameSprite(int level) const;
    // The skill cut-in of the heroine or a companion; nothing for anybody else.
    const engine::Sprite* GetSideSkillCutBGSprite(const CharacterData* character) const;
    const engine::Sprite* GetSideSkillCutCharacterSprite(const CharacterData* character) const;

    const engine::Colour SystemColor = engine::Colour::hex("FF647E");  ///< for refusals
    const engine::Colour LargeItemsColor = engine::Colour::hex("B7C9FA");
    const engine::Colour RiseColor = engine::Colour::hex("9BFA46");  ///< for gains
    const engine::Colour System2Color = engine::Colour::hex("FFCC34");
    const engine::Colour NoItemsColor = engine::Colour::hex("898989");

  private:
    struct Rating {
        engine::Colour colour, below;
    };
    static const Rating& ratingOf(ERATING_TYPE rating);
};

/// `GetSprite` in the icon atlas.
const engine::Sprite* iconOf(const std::string& name);
