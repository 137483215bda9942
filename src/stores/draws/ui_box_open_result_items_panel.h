#pragma once
#include "data/items.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "engine/tree/routine.h"

/// An item card of a draw's result, `<drawn-card/>`.
class UIBoxOpenResultItemCard : public engine::Component {
  public:
    void Setup(const ItemDataBase& item);
    /// Every card lights up once; A and S also get their particles.
    void SetRatingEffect();
    /// A ring and sparks in the rating's colour, for S also a golden frame.
    void PlayParticle(ERATING_TYPE rating);
    void StopPariticle() { node().find("Rare")->hide(); }
};

/// The grid of all items of a draw. Its cards appear one after another.
class UIBoxOpenResultItemsPanel : public engine::Component {
  public:
    engine::OneShot<> m_OnComplete;  ///< the last card has appeared
    engine::OneShot<> OnClosePanel;

    void Setup(const std::vector<const ItemDataBase*>& items);
    void ClosePanel();

  private:
    engine::Routine revealCards(size_t count);
};
