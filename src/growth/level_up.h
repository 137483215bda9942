#pragma once
struct CharacterData;

/// Levels for gold, for the hero, the fairy and the companions.
namespace levelUp {

/// 0 for a companion who has not come yet.
int levelOf(const CharacterData& who);
/// What so many levels cost from this one on, each by its own band.
double cost(const CharacterData& who, int from, int levels);

enum class Answer { Yes, NoGold, LastLevel, NotHere };
Answer canBuy(const CharacterData& who, int levels);
/// Takes the gold and gives the levels. Where the answer is not yes, nothing happens.
Answer buy(const CharacterData& who, int levels);

}  // namespace levelUp
