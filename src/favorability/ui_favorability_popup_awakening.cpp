/*
 * Draws one character's awakening level as a magic circle, and lets the player put pieces into it,
 * take them back or stake them on a roll. The state lives in circle_: the item and remove buttons
 * change it and then run Setup, which redraws both halves of the tab from it. Its row() is the
 * current level, row(1) the next and row(-1) the one before; a null row(1) means that the highest
 * level is reached.
 */
#include "favorability/ui_favorability_popup_awakening.h"

#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using Row = FavorabilityAwakeningPerLevelData;

COMPONENT(UIFavorabilityPopup_Awakening);

void UIFavorabilityPopup_Awakening::parts(Binder& b) {
    const std::string circle = "LeftPanel/MagicCirclePanel/MagicCircle/", info = "RightPanel/AwakenPanel/InfoPanel/";
    b(circle + "Glow", glow_);
    b(circle + "Awakening/IconImage", m_AwakenIconImage);
    b(circle + "Awakening/LevelText", m_AwakenLevelText);
    b(circle + "Probability/ValueText", m_ProbabilityText);
    b(circle + "Probability/RemoveButton", m_RemoveButton);
    b(circle + "Item/Content", m_ItemButton);
    b(circle + "Item/Icon", pieceIcon_);
    b(circle + "Item/CountText", m_ItemCountText);
    b(info + "AwakenInfo/Name", m_AwakenNameText);
    b(info + "AwakenInfo/DescText", m_AwakenExplainText);
    b(info + "AwakenInfo/UIIconCard", m_UIIconCard);
    b(info + "CurLevelInfo/Title", m_CurLevelTitleText);
    b(info + "CurLevelInfo/UIStatsInfo", m_CurLevelStatsInfo);
    b(info + "NextLevelInfo/Title", m_NextLevelTitleText);
    b(info + "NextLevelInfo/UIStatsInfo", m_NextLevelStatsInfo);
    b(info + "NextLevelInfo/MaxLevel", m_MaxLevelTR);
    b("RightPanel/AwakenPanel/ButtonPanel/AwakenButton", m_AwakenButton);
}

void UIFavorabilityPopup_Awakening::onCreated() {
    m_ItemButton->clicked.add(this, [this] { OnClickItemButton(); });
    m_RemoveButton->clicked.add(this, [this] { OnClickRemoveButton(); });
    m_AwakenButton->clicked.add(this, [this] { OnClickAwakenButton(); });
}

// Needs m_CharacterData to be set, which is why the item and remove handlers test it before they
// call this. A character without an awakening row leaves the widgets as they were.
void UIFavorabilityPopup_Awakening::Setup() {
    circle_.bind(*m_CharacterData);
    if (!circle_.row()) return;
    showCircle(*circle_.row());
    showInformation(*circle_.row());
}

// Damage and health points are written as plain amounts, every other stat as a percentage.
static std::string valueOf(const Row& row) {
    const bool plain = row.increase_status_type == ESTATUS_TYPE::ST_DAMAGE ||
                       row.increase_status_type == ESTATUS_TYPE::ST_HEALTH_POINT;
    return numberText(row.increase_status_value, plain ? Measure::Amount : Measure::Percent);
}

void UIFavorabilityPopup_Awakening::showCircle(const Row& row) {
    m_ProbabilityText->setText(exactPercent(circle_.chance(), 1));
    // The glow grows with the chance, from 0.15 at 0% to 0.75 at 100%; 50% gives 0.15 + 0.6 * 0.5
    // = 0.45. The cap keeps a chance above 100 from going past 0.75.
    glow_->node().opacity = 0.15f + 0.6f * std::min(circle_.chance() / 100, 1.f);
    m_AwakenIconImage->setSprite(iconOf(row.icon_name));
    m_AwakenLevelText->setText("+" + std::to_string(row.target_level));
    if (circle_.piece()) pieceIcon_->setSprite(iconOf(circle_.piece()->icon_name));
    m_ItemCountText->setText(std::to_string(circle_.ownedPieces()));
    m_ItemButton->node().first<CostView>()->Show(circle_.clickPrice());
    // Another piece can go in only while there is a next level to reach, the circle has room and
    // the player owns a piece.
    showState(m_ItemButton->node(), possibleIf(circle_.row(1) && !circle_.isFull() && circle_.ownedPieces() > 0));
    m_RemoveButton->node().show(circle_.record().itemCount > 0);
}

void UIFavorabilityPopup_Awakening::showInformation(const Row& row) {
    const Row* next = circle_.row(1);
    m_AwakenNameText->setText(nameOf(row.textcode_name));
    m_AwakenExplainText->setText(explanationOf(row.textcode_explain));
    m_UIIconCard->setSprite(iconOf(row.icon_name));
    m_CurLevelTitleText->setText(nameOf("name_current_awakening_level") + " Lv." + std::to_string(row.target_level));
    m_CurLevelStatsInfo->Setup(row.increase_status_type, valueOf(row));
    // At the highest level there is no next row, so the title repeats the current level, the stats
    // go blank and the MaxLevel node appears instead.
    m_NextLevelTitleText->setText(nameOf("name_next_awakening_level") + " Lv." +
                                  std::to_string((next ? *next : row).target_level));
    if (next) m_NextLevelStatsInfo->Setup(next->increase_status_type, valueOf(*next));
    else m_NextLevelStatsInfo->Setup("", "");
    m_MaxLevelTR->show(!next);
    // One piece in the circle is enough for the waiting look. The click handler does not rely on
    // this look and tests the level and the chance itself.
    showState(m_AwakenButton->node(),
              circle_.record().itemCount > 0 ? ControlState::Waiting : ControlState::NotPossible);
}

void UIFavorabilityPopup_Awakening::OnClickItemButton() {
    // An empty string from place() means that the piece went in; any other text is the reason to
    // show the player, and nothing is redrawn.
    if (const std::string refusal = circle_.place(); !refusal.empty()) return refuse(refusal);
    playSelectSound();
    if (m_CharacterData) Setup();
}

void UIFavorabilityPopup_Awakening::OnClickRemoveButton() {
    circle_.takeBack();
    if (m_CharacterData) Setup();
}

void UIFavorabilityPopup_Awakening::OnClickAwakenButton() {
    if (!circle_.row()) return;
    if (!circle_.row(1)) return refuse(notificationOf("notice_already_max_level"));
    if (circle_.chance() <= 0) return refuse("강화확률이 부족합니다.");
    // The roll comes before Setup, so that the tab already shows the outcome when the result panel
    // opens over it.
    const bool success = circle_.roll();
    Setup();
    SetupFavorabilityAwaken(success);
}

// Must run after the roll. On success row() is already the level just reached, so the old one is
// row(-1): a rise from 3 to 4 reports 3 before and 4 after. On failure both are the same row, and
// the column for the new value stays empty.
void UIFavorabilityPopup_Awakening::SetupFavorabilityAwaken(bool success) {
    const Row& now = *circle_.row();
    const Row& before = success ? *circle_.row(-1) : now;
    EnhanceResultPanel::Show({
        .kind = "name_awakening",
        .before = before.target_level,
        .after = now.target_level,
        .rows = {{StatName(now.increase_status_type), valueOf(before), success ? valueOf(now) : ""}},
        .success = success,
        .icon = now.icon_name,
        .explain = explanationOf("explain_reset_enhancement_probabilty"),
    });
}
