#pragma once
struct CharacterData;

/// Levels for gold, for the hero, the fairy and the companions.
namespace levelUp {

/// 0 for a companion who has not joined yet.
int levelOf(const CharacterData& who);
/// The price of `levels` levels starting at `from`, each priced by its own band.
double cost(const CharacterData& who, int from, int levels);

enum class Answer { Yes, NoGold, LastLevel, NotHere };
Answer canBuy(const CharacterData& who, int levels);
/// Takes the gold and adds the levels. Nothing happens unless the answer is `Yes`.
Answer buy(const CharacterData& who, int levels);

}  // namespace levelUp
