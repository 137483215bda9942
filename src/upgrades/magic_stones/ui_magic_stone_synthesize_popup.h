#pragma once
#include "data/enums.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// Asks which ratings an automatic synthesis may use up.
class UIMagicStoneSynthesizePopup : public UIPopupBase {
  public:
    using Ratings = std::vector<ERATING_TYPE>;  ///< entry i is rating i, or RT_NONE

    void ShowPopup() override {}  ///< there is nothing to ask without an offer
    void ShowPopup(Ratings offered);
    void OnClickRatingButton(int i);
    /// Called on OK, and forgotten when the popup closes either way.
    std::function<void(const Ratings&)> OnSelectRate;

    void Init() override;
    void Setup() override;
    void Release() override { OnSelectRate = nullptr; }
    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<engine::Button>> ratingButtons_;
    engine::Part<engine::Text> notice_;
    Ratings m_CanRatingTypes, m_SelectedRatingTypes;
};
