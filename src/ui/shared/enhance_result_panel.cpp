/*
 * Shows the outcome of an upgrade and waits for a touch. Show opens the effect popup and passes
 * the result to the panel inside it, where Setup fills title, icon, levels and stat rows before
 * sound and motion start. The panel is used again for each result, so both outcomes set every
 * piece they differ in. ShowEnhancePanel takes a touch lock that ClosePanel gives back, so each
 * showing has to end there.
 */
#include "ui/shared/enhance_result_panel.h"

#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(EnhanceResultPanel);

void showChanges(Node& rows, const std::vector<StatComparison>& changes) {
    fill<UIStatsChangeInfo>(rows, changes, [](UIStatsChangeInfo& row, const StatComparison& stat) {
        // A row may have served another stat before, so it is emptied first. An empty list is
        // valid; Release uses it to clear the column.
        row.Release();
        if (stat.next.empty()) row.Setup(stat.name, stat.now);
        else row.Setup(stat.name, stat.now, stat.next);
    });
}

void EnhanceResultPanel::parts(Binder& b) {
    b("", m_TouchPanel);
    // The backdrop lies beside this node and not under it, so it is reached through the parent,
    // which must already have it when the parts are bound.
    backdrop_ = node().parent()->find("ResultBackdrop")->get<Image>();
    b("TitleText", m_TitleText);
    b("Plate", plate_);
    b("Plate/Text", m_ExplainText);
    b("Rows", rows_);
    b("Flash", success_);
    b("Rays", rays_);
    b("Failure", failure_);
    b("Icon/Image/TopText", iconBadge_);
    b("Level", level_);
    b("Level/PrevLevelText", m_PrevLevelText);
    b("Level/NextLevelText", m_NextLevelText);
    b("Icon/Image", icon_);
    b("Icon/UIItemCard", m_UIIconCard);
}

void EnhanceResultPanel::onCreated() {
    m_TouchPanel->clicked.add(this, [this] { ClosePanel(); });
    // The card is only for display here; the touch on this panel is meant to close it.
    m_UIIconCard->GetInfoButton()->enable(false);
}

void EnhanceResultPanel::Show(const UpgradeResult& result) {
    // Needs the SubPopupPanel, which is null outside the battle scene.
    auto& effects = *game().SubPopupPanel()->m_UIEffectPopup;
    // If a fade is already running, the popup is only shown and no second fade starts. The cast
    // gives both branches the type void.
    effects.isFading() ? effects.ShowPopup() : void(effects.ShowFadeInOut(0, 1, 0));
    effects.m_EnhanceResultPanel->Setup(result);
}

void EnhanceResultPanel::Setup(const UpgradeResult& result) {
    ShowEnhancePanel();
    SetTitleText(result);
    showIcon(result);
    ShowLevelText(result);
    ShowUIStatsInfo(result.rows);
    SetResult(result.success);
    PlayParticle(result.success);
}

void EnhanceResultPanel::ShowEnhancePanel() {
    node().show();
    // The lock is held under `this`, and ClosePanel lets go with the same key. Hiding the node in
    // another way would leave it held.
    InputManager::Instance()->m_bTouchLock.hold(this, true);
}

void EnhanceResultPanel::SetTitleText(const UpgradeResult& result) {
    // Joins two texts, such as those of "name_enhance" and "name_success". `kind` has no default,
    // so the caller must set it.
    m_TitleText->setText(nameOf(result.kind) + " " + nameOf(result.success ? "name_success" : "name_failed"));
    m_TitleText->colourBelow = result.success ? Colour::hex("FFB23E") : Colour::hex("8C97BC");
}

// Shows either the item card or the plain icon. Without an item the result's own `icon` and
// `explain` take its place; with one they are ignored.
void EnhanceResultPanel::showIcon(const UpgradeResult& result) {
    SetExplainText(result.item ? nameOf(result.item->textcode_name) : result.explain);
    m_UIIconCard->node().show(result.item);
    icon_->node().show(!result.item);
    if (result.item) m_UIIconCard->Setup(result.item);
    else icon_->setSprite(iconOf(result.icon));
    if (result.item && !result.badge.empty()) m_UIIconCard->SetTranscendence(result.badge);
    // Set even when the badge is empty, so that none is left from an earlier result. The text lies
    // under the icon and is hidden along with it.
    iconBadge_->setText(result.badge);
}

void EnhanceResultPanel::SetExplainText(const std::string& text) { m_ExplainText->setText(text); }

void EnhanceResultPanel::ShowLevelText(const UpgradeResult& result) {
    // Success alone is not enough, as some upgrades leave the level as it was. From 4 to 5 it
    // shows "Lv.4" and "Lv.5"; after a failure both read "Lv.4", the second in the muted colour.
    const bool rose = result.success && result.after > result.before;
    m_PrevLevelText->setText(result.levelPrefix + std::to_string(result.before));
    m_NextLevelText->setText(result.levelPrefix + std::to_string(rose ? result.after : result.before));
    m_NextLevelText->colour = rose ? game().ResourcesManager()->RiseColor : Colour::hex("C9CACA");
}

void EnhanceResultPanel::SetResult(bool success) {
    game().SoundManager()->PlayEffectSound(success ? "UI_Result_Clear" : "UI_Result_Fail", false);
    backdrop_->colour = success ? Colour() : Colour::hex("3A3F5C");  // the lights go out on a failure
    plate_->setSprite(success ? "ui/reveal-plate" : "ui/reveal-plate-blue");
}

// Shows one set and hides the other, since the last result may have ended differently. Both
// `success_` and `failure_` need a Motion.
void EnhanceResultPanel::PlayParticle(bool success) {
    success_->show(success);
    rays_->show(success);
    failure_->show(!success);
    (success ? success_ : failure_)->get<Motion>()->play();
}

void EnhanceResultPanel::ClosePanel() {
    InputManager::Instance()->m_bTouchLock.hold(this, false);
    node().hide();
    Release();
    // Comes last, because a handler may show the next result at once: hiding and emptying after it
    // would wipe that result.
    OnClosePanel();
}

// Does not give back the touch lock; only ClosePanel does. Levels and badge keep their old text
// until the next Setup overwrites them.
void EnhanceResultPanel::Release() {
    m_TitleText->setText("");
    SetExplainText("");
    ShowUIStatsInfo({});
    m_UIIconCard->node().hide();
    icon_->node().hide();
}
