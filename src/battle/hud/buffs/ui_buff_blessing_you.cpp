/*
 * Draws the blessing's icon from the fever manager's state and passes touches on to it. The icon
 * keeps no timer of its own: onFrame() reads the remaining times anew, so a blessing started by a
 * touch shows up on the next frame drawn.
 */
#include "battle/hud/buffs/ui_buff.h"
#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"

/// The blessing of the hero's camp: a touch calls it, then it rests.
class UIBuff_BlessingYou : public UIBuff {
  public:
    void onCreated() override {
        m_Button->clicked.add(this, [this] { OnClickBuffButton(); });
    }
    void onFrame() override;

  private:
    void OnClickBuffButton();
    const BlessingYouBuffData* m_BlessingYouBuffData = nullptr;
};

COMPONENT(UIBuff_BlessingYou);

static FeverManager& fever() { return *game().InGameManager()->FeverManager; }

void UIBuff_BlessingYou::onFrame() {
    const BlessingYouBuffData* now = fever().CurrentBlessingYouBuffData();
    if (!now) return;
    // The exchange remembers the data last drawn, so the sprite is looked up again only when the
    // blessing changes.
    if (std::exchange(m_BlessingYouBuffData, now) != now) m_IconImage->setSprite(iconOf(now->icon_name));
    const bool rests = fever().IngBlessingYouCoolTime(), helps = fever().IngBlessingYouActiveTime();
    // Resting wins if both states hold. With 30 seconds left of a 120-second cool-down the ring
    // stands at 0.25; when neither state holds it is full and the label is empty.
    const float left = rests ? fever().BlessingYouRemainCoolTime : fever().BlessingYouRemainActiveTime;
    m_IconImage->node().opacity = rests ? 0.4f : 1;
    show(rests || helps ? left / (rests ? now->cooltime_duration : now->duration) : 1,
         rests || helps ? UtilsClass::ConvertFloatToTime(left, rests ? 2 : 1) : "");
}

void UIBuff_BlessingYou::OnClickBuffButton() {
    // Either state turns the touch down with its own message, so a blessing can't be restarted
    // while it helps or rests.
    if (fever().IngBlessingYouCoolTime()) return refuse("쿨타임이 끝나야 사용할 수 있습니다.");
    if (fever().IngBlessingYouActiveTime()) return refuse("이미 활성화 되어있습니다. ");
    fever().ActiveBlessingYou();
}
