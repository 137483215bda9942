#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct RapidBattleScrollItemData;
class UIItemCard;

/// A rapid-battle scroll: using it pays the rewards of many kills on the current stage at once.
class UIRapidBattleCard : public engine::Component {
  public:
    void SetupData(const RapidBattleScrollItemData& scroll);
    void Setup();
    /// Whether lights may run around the free-use button while it can be used.
    void CheckRectBorderCtrl(bool bActive);
    /// Does not check the daily limit: the button does that, and the tutorial must be able to bypass it.
    void OnClickFreeUse();
    void OnClickUse();
    bool canBeUsed() const;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    int usesToday() const;
    void payKills();

    const RapidBattleScrollItemData* m_RapidBattleScrollItemData = nullptr;
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Text> m_RatingText, m_DescText, m_CountText, m_HasCountText;
    engine::Part<engine::Image> m_FrameImage;
    engine::Part<engine::Button> m_FreeUseBtn, m_UseBtn;
    engine::Part<engine::Node> m_RectBorderParticleCtrl;
    bool m_bCanActiveBordRectCtrl = false, m_bCanFree = false;
};
