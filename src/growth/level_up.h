#pragma once
struct CharacterData;

/// Levels for gold, for the hero, the fairy and the companions.
namespace levelUp {

/// 0 for a companion who has not come yet.
int levelOf(const CharacterData& who);
/// What so many levels cost from this one on, each by its own band.
double cost(const CharacterData& who, int from, int levels);
/// Takes the gold and gives the levels, or does nothing: too little gold, nobody there, or beyond the last level.
bool buy(const CharacterData& who, int levels);

}  // namespace levelUp
