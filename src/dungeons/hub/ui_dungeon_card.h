#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class Countdown;
struct DungeonData;
struct RaidData;

/// A dungeon or a raid on the hub: what it is and what it yields.
class UIDungeonCard : public engine::Component {
  public:
    void Setup(const DungeonData& dungeon);
    /// The night raid's card also counts down to the next entry.
    void Setup(const RaidData& raid);
    engine::Part<engine::Button> m_CardBtn;
    engine::Part<engine::Image> m_IconImage;

    void parts(engine::Binder& b) override;

  private:
    void show(const std::string& nameKey, const std::string& explainKey, const std::vector<int>& itemIds);

    engine::Part<engine::Text> m_NameText, m_DescText;
    engine::Part<engine::Node> m_ResetTimeTR, m_EarnItemPanel;
    engine::Part<Countdown> m_ResetTimeText;
};
