#pragma once
#include "data/town.h"
#include "engine/base/colour.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIOccupationCard;

/// A town on the map: its sites while liberating, its button and its goods while trading.
class UIOccupationChapterCard : public engine::Component {
  public:
    /// Once. `area` is the town's piece of the land.
    void SetUpData(const OccupationChapterMapData& town, engine::Image& area);
    void SetUp();
    const OccupationChapterMapData* ChapterMapData() const { return m_OccupationChapterMapData; }

    void SetActiveStageList(bool on) { m_StageListTR->show(on); }
    void SetActiveChapterBtn(bool on);
    void SetActiveTradeItemList(bool on) { m_TradeItemList->show(on); }
    void SetActivePointArea(bool on, engine::Colour colour = {});

    engine::Button& button() const { return *m_ChapterBtn; }
    engine::Event<const UIOccupationCard&> siteTouched;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_AreaImage, m_PointImage, castle_;
    engine::Part<engine::Text> m_ChapterTiteText;
    engine::Part<engine::Node> m_StageListTR, m_TradeItemList;
    engine::Part<engine::Button> m_ChapterBtn;
    std::vector<engine::Part<UIOccupationCard>> m_ChildUIOccupationCards;
    const OccupationChapterMapData* m_OccupationChapterMapData = nullptr;
};

/// The picture of a town, dark until it is liberated.
const char* townSprite(int townId);
/// Empty for none.
std::string townName(const OccupationChapterMapData* town);
