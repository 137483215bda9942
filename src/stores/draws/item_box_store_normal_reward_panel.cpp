/*
 * Takes a draw's items from the first touch to the final list. ShowPanel stores the draw and shows
 * the prompt; a touch then clears the stage, and a flash leads to showItem, which advances the
 * index and shows the prompt again. Once the index equals the item count, or when the skip button
 * is clicked, showAll hands the list to the grid, and the grid's completion brings up the footer
 * and the gauge. The prompt's visibility is the gate for touches, so a touch during a flash does
 * nothing.
 */
#include "stores/draws/item_box_store_normal_reward_panel.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "save/owned_items.h"
#include "stores/draws/box_level_gauge.h"
#include "stores/draws/item_box_store_reward_panel.h"
#include "stores/draws/ui_box_open_result_items_panel.h"
#include "stores/draws/ui_item_box_card.h"
#include "stores/draws/ui_item_box_store_popup.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fade.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_scale_ctrl.h"

using namespace engine;
using NormalPanel = ItemBoxStoreNormalRewardPanel;

COMPONENT(ItemBoxStoreNormalRewardPanel);

void NormalPanel::parts(Binder& b) {
    b("Light/Rays", rays_);
    b("Light/Glow", glow_);
    b("Light/Sparks", backParticles_);
    b("Circle", circle_);
    b("Circle", circleBurst_);
    b("Flash/Light", flash_);
    b("One", one_);
    b("One/Card/UIItemCard", card_);
    b("One/Plate/Text", nameText_);
    b("Prompt", prompt_);
    b("SkipButton", skipButton_);
    b("List", grid_);
    b("Footer", footer_);
    b("Footer/Level", level_);
    b("Footer/Level", levelPulse_);
    b("Footer/Buttons/CloseButton", closeButton_);
    b("Footer/Buttons/AgainButton", againButton_);
    b("Footer/Buttons/AgainButton/Face/Words/Icon", priceIcon_);
    b("Footer/Buttons/AgainButton/Face/Words/Text", priceText_);
}

void NormalPanel::onCreated() {
    skipButton_->clicked.add(this, [this] { showAll(); });
    closeButton_->clicked.add(this, [this] {
        playSelectSound();
        node().get<ItemBoxStoreRewardPanel>()->ClosePanel();
    });
    // The callback is taken out before the draw is repeated, since that draw may show this panel
    // again and store a new `onceMore`. Closing first means the new draw starts from a cleared
    // panel.
    againButton_->clicked.add(this, [this] {
        const auto then = std::exchange(onceMore, nullptr);
        node().get<ItemBoxStoreRewardPanel>()->ClosePanel();
        node().above<UIItemBoxStorePopup>()->OnClickItemBoxStoreCardButton();
        if (then) then();
    });
}

void NormalPanel::ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel,
                            double startExp) {
    // Resets the index and hides what an earlier draw left behind. It has to come before the
    // prompt is set below, because it switches the prompt off.
    ClosePanel();
    m_RewardItemDatas = items;
    draw_ = draw;
    m_iStartLevel = startLevel;
    m_dStartExp = startExp;
    light(ERATING_TYPE::RT_D);
    // With no items the prompt stays hidden, so a touch never gets as far as looking up a current
    // item.
    SetActiveTouchPanel(!items.empty());
}

void NormalPanel::ClosePanel() {
    m_iCurItemIdx = 0;
    clearStage();
    grid_->ClosePanel();
    footer_->hide();
    flash_->node().hide();
}

// Besides emptying the stage this blocks input: with the prompt and the skip button hidden,
// neither way forward works until showItem brings them back.
void NormalPanel::clearStage() {
    SetActiveTouchPanel(false);
    one_->hide();
    skipButton_->node().hide();
}

// The whole colour is replaced, alpha included, which also undoes the dimming that showAll leaves
// on the rays and the glow.
void NormalPanel::light(ERATING_TYPE rating) {
    rays_->colour = glow_->colour = circle_->colour = game().ResourcesManager()->GetRatingColor(rating);
}

// --- one by one ---

void NormalPanel::OnClickTouchPanel() {
    if (!prompt_->isShown()) return;
    // The index counts the items already shown, so with 3 items the first three touches reveal and
    // the fourth shows the list. This must precede CurrentOpenItemData(), whose `at` throws when
    // the index equals the size.
    if (m_iCurItemIdx == m_RewardItemDatas.size()) return showAll();
    clearStage();
    // The light takes the colour of the coming item before its card is visible, so the rating is
    // hinted at ahead of the flash.
    light(CurrentOpenItemData()->rating_type);
    circleBurst_->play();
    if (m_iCurItemIdx == 0) return;  // its flash comes when the chest's lid opens
    PlayBackParticle(0.5f);
    ShowFadeInOutAndShowItemPanel(1.5f, 0);
}

void NormalPanel::PlayBackParticle(float startDelay) {
    Timeline().wait(startDelay).call([this] { backParticles_->burst(24); }).play(*this);
}

// `fadeOutDelay` is the wait before the flash starts to rise, and `fadeInDelay` is how long it
// stays full before it clears. The item is shown from the flash's `atEnd`, so this call is also
// what makes the next touch possible.
void NormalPanel::ShowFadeInOutAndShowItemPanel(float fadeOutDelay, float fadeInDelay) {
    const Fade flash{.colour = Colour::hex("F1DDB8"),
                     .delay = fadeOutDelay,
                     .rise = flashRamp,
                     .hold = fadeInDelay,
                     .fall = flashRamp,
                     .atEnd = [this] { showItem(); }};
    flash.play(*this, *flash_);
}

void NormalPanel::showItem() {
    one_->show();
    card_->Setup(*CurrentOpenItemData());
    card_->SetRatingEffect();
    card_->node().need<UIItemCard>().SetActiveItemCardButton(false);  // a touch on it goes on, as anywhere else
    nameText_->setKey(CurrentOpenItemData()->textcode_name);
    game().SoundManager()->PlayEffectSound("UI_open_item_Card", false);
    // The increment comes after the card and the name were filled, as both read the current item.
    // With 3 items the skip button is offered after the first (1 < 3) and the second, but not
    // after the third; a single item never offers it.
    skipButton_->node().show(++m_iCurItemIdx < m_RewardItemDatas.size());
    SetActiveTouchPanel(true);
}

// --- all together ---

void NormalPanel::showAll() {
    // Also keeps this from running twice for one draw, since both the prompt and the skip button
    // lead here and both are now hidden.
    clearStage();
    for (Image* behind : {rays_.get(), glow_.get()}) behind->colour.a *= 0.3f;
    // Added before Setup, which starts the reveal that raises the event. The grid's ClosePanel
    // clears it again, so closing early brings no footer.
    grid_->m_OnComplete.add([this] { showButtons(); });
    grid_->Setup(m_RewardItemDatas);
}

void NormalPanel::showButtons() {
    footer_->show();
    // A free draw can't be repeated at once because of its cool-down.
    againButton_->node().show(!draw_.isFree());
    const DropItemData price = draw_.price();
    priceIcon_->setSprite(iconOf(price.itemDataBase->icon_name));
    priceText_->setText(UtilsClass::DoubleToString(price.count));
    // Affordability is asked for at this moment and not remembered from the purchase, so it
    // reflects what the player has left.
    showState(againButton_->node(), affordableIf(draw_.isAffordable()));
    run(ShowBoxGauge());
}

// Runs the gauge from the values before the draw to those in the record, pausing at each level
// passed. EXP is a running total that isn't reset by a level: from 90 to 130 with a maximum of
// 100, the level rises once t reaches 0.25.
Routine NormalPanel::ShowBoxGauge() {
    const BoxItemData& box = *draw_.box->row();
    const auto* record = draw_.box->record();
    if (!record) co_return;
    // Copied before the first wait, so the target stays fixed even if the record changes while the
    // gauge moves.
    const int endLevel = record->level;
    const double endExp = record->exp;
    int level = m_iStartLevel;
    level_->Fill().setSprite("ui/gauge-amber");
    for (float t = 0; t < 1; t += frameTime().step()) {
        const double exp = m_dStartExp + (endExp - m_dStartExp) * t;
        level_->Show(box, level, exp);
        const auto* row = game().DataManager()->GetBoxLevelPerData(box.box_type, level);
        // Rises at most one level per pass and not beyond the recorded one. Without a row for the
        // level it simply stops rising.
        if (row && level < endLevel && exp >= row->level_exp_max) {
            level++;
            levelPulse_->StartLoopScale(false);
            level_->Fill().setSprite("ui/gauge-white");
            co_await seconds(0.25f);
            level_->Fill().setSprite("ui/gauge-amber");
        }
        co_await nextFrame();
    }
    // The loop ends without showing t = 1 and may have levels left to pass, so the exact end state
    // is set here.
    level_->Show(box, endLevel, endExp);
}
