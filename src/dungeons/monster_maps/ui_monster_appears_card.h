#pragma once
#include "dungeons/monster_maps/monster_map.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class SkeletonGraphicController;

/// A wanted poster: the boss of one monster map at the difficulty that comes next.
class UIMonsterAppearsCard : public engine::Component {
  public:
    void SetupData(const MonsterAppearsMapData& row) { m_MonsterAppearsMapData = &row; }
    void Setup();
    void SetActiveSeleted(bool bActive) { m_SelectedImage->show(bActive); }
    /// The boss is only dressed and animated while the card is in view.
    void setInView(bool inView);
    MonsterMap map() const { return {*m_MonsterAppearsMapData}; }
    engine::Part<engine::Button> m_CardBtn;

    void parts(engine::Binder& b) override;

  private:
    void showPreview();

    const MonsterAppearsMapData* m_MonsterAppearsMapData = nullptr;
    engine::Part<SkeletonGraphicController> skeletonAnimation;
    engine::Part<engine::Text> m_RatingText, m_DifficultText, m_LevelText, m_NameText;
    engine::Part<engine::Node> m_SelectedImage, m_ClearPanel, lock_, stars_;
    bool inView_ = false;
};
