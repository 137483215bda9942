#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

struct DungeonStageMapDataBase;

/// The foe's icon, stage and name on the boss HUD.
class UIMonsterProfile : public engine::Component {
  public:
    void Setup(const std::string& place, const std::string& monster, const std::string& iconName);
    void Setup(int stage, const std::string& monster, const std::string& iconName);
    /// The floor or difficulty and the dungeon's name. The icon stays.
    void Setup(const DungeonStageMapDataBase& floor);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_StageText, m_MonsterNameText;
};
