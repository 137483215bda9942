#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// A chapter on the world's map: the island of its kingdom.
class UIChapterPointCard : public engine::Component {
  public:
    int m_iChapter = 0, m_iWorld = 0;
    std::vector<int> m_StageLevelList;

    void SetUp(int world, int chapter);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> island_;
    engine::Part<engine::Text> number_;
};
