#pragma once
#include "data/town.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct Foe;

/// A liberation site on the map, with the power of its boss: red while garrisoned, blue when freed.
class UIOccupationCard : public engine::Component {
  public:
    void SetUpData(const OccupationStageMapData& site);
    void SetUp();
    void SetOccupationClear(bool freed);
    bool bOccupied() const;
    const OccupationStageMapData& site() const { return *m_OccupationStageMapData; }
    engine::Button& button() const { return *m_CardBtn; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_CardBtn;
    engine::Part<engine::Image> m_StateImage, m_IconImage;
    engine::Part<engine::Text> m_DefeceText;
    engine::Part<engine::Node> freedMark_;
    const OccupationStageMapData* m_OccupationStageMapData = nullptr;
};

/// Who garrisons a site. It has no monster when the site's stage has no boss.
Foe garrisonOf(const OccupationStageMapData& site);
