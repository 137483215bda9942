#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class FetchedList;
class RankingBoard;
class UIPopupTopUI;
class UIRankBarCard;
class UIRankerCharacterCard;
struct Ranker;

/// The stage ranking: the top ten, the first three on a podium, and the player's own rank.
class UIRankingPopup : public UIPopupBase {
  public:
    void OnClickRefrashButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupRank();
    void SetupMyRank();
    void showPodium(const std::vector<Ranker>& rankers);

    engine::Part<UIPopupTopUI> m_TopUI;
    std::vector<engine::Part<UIRankerCharacterCard>> m_RankerCharacterCards;  ///< the winner first
    std::vector<engine::Part<engine::Node>> m_RankerInformations;
    engine::Part<RankingBoard> board_;
    engine::Part<engine::Button> m_RefrashButton;
    engine::Part<FetchedList> myBoard_;
    engine::Part<UIRankBarCard> m_MyRankBarCard;
    std::unique_ptr<engine::Object> myRequest_;  ///< owns the callbacks: a refresh drops the old ones
};
