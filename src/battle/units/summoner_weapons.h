#pragma once
#include "engine/tree/node.h"

class Party;

/// The two weapons that circle the summoner in opposite directions, one behind her and one in front. Each throws a
/// shot.
class SummonerWeapons : public engine::Component {
  public:
    /// Takes the look of her weapon costume, and hides the weapon that is part of her figure.
    void dress(std::vector<std::string>& skins);
    /// Each weapon throws half of the damage.
    void fire(Party& by, float flightTime);
    void onFrame() override;

  private:
    float degrees_ = 0;
};
