#pragma once
// The cards of the adventurer rank's screen.
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct AdventurerData;
struct CharacterData;
struct DropItemData;

/// One rank in the strip; its name is hidden until it is reached.
class UIAdventurerRatingCard : public engine::Component {
  public:
    void Setup(const AdventurerData& rank, bool selected);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> frame_;
    engine::Part<engine::Text> name_, level_;
    engine::Part<engine::Node> selectImage_, currentEffect_;
};

/// The level that one character needs for the next rank.
class UIRequiredAdventureCard : public engine::Component {
  public:
    void Setup(const CharacterData& who, const std::string& level, bool lacks);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> icon_;
    engine::Part<engine::Text> level_;
};

/// A reward of a rank, or an item that it unlocks.
class UIAdventurerItemCard : public engine::Component {
  public:
    void Setup(const DropItemData& item);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIItemCard> card_;
};
