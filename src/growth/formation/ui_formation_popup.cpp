/*
 * Runs the popup in which the player views, equips, buys and reinforces formations. Init builds
 * one card per formation, and ShowPopup selects the equipped one and dresses the companions. The
 * selected index is the shared state: the panels and click handlers reach the formation through
 * selected(), which makes the card the source for both the data row and the saved progress.
 * Handlers that change the selection or the saved data end in Setup, which redraws the cards, the
 * marking, the information and the places.
 */
#include "growth/formation/ui_formation_popup.h"

#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/own_characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/formation/ui_formation_card.h"
#include "growth/level_up.h"
#include "items/item_manager.h"
#include "items/purchase/cost_view.h"
#include "items/purchase/purchase.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIFormationPopup);

/// What the three bonuses are called, in the order of EFORMATION_TYPE.
static const std::array<const char*, 3> bonusNames[] = {
    {"골드 획득증가", "어둠 계열 피해 증가", "몬스터 디버프 효과 감소"},
    {"회피율 증가", "달콤 계열 피해 증가", "몬스터 버프 효과 감소"},
    {"관통율 증가", "용기 계열 피해 증가", "동료 필살기 데미지 증가"},
    {"방어율 증가", "가시 계열 피해 증가", "몬스터 상태이상 시간 감소"},
    {"치명타 피해 증가", "모든 계열 피해 증가", "플레이어 상태이상 시간 증가"},
    {"무기 공격력 추가 데미지", "어둠 계열 피해 증가", "동료 필살기 발동 확률 상승"},
};

static FormationManager& formations() { return *game().InGameManager()->FormationManager; }

static Cost priceOf(const FormationData& row) { return Cost::goods(EGOODS_TYPE::GT_RUBY, row.purchase_ruby_price); }

/// Of a formation's row or of one of its levels.
static std::array<double, 3> bonusesOf(const auto& row) {
    // Both kinds of row carry these fields under the same names, which is what lets one template
    // serve them.
    return {row.take_effect_start_amount_01, row.take_effect_start_amount_02, row.take_effect_start_amount_03};
}

void UIFormationPopup::parts(Binder& b) {
    b("TopUI", m_UIPopupTopUI);
    b("CharacterFormationPanel/FormationPositions", m_FormationPositions);
    b("CardList", m_CardList);
    b("LeftPanel/IconImage", m_IconImage);
    b("LeftPanel/NameText", m_NameText);
    b("LeftPanel/LevelInformation/LevelText", m_LevelText);
    b("LeftPanel/LevelInformation/Gauge/Fill", m_GaugeImage);
    b("LeftPanel/LevelInformation/Gauge/Start", startText_);
    b("LeftPanel/LevelInformation/GaugeText", m_GaugeText);
    b("LeftPanel/StageClear", m_StageClearTR);
    b("LeftPanel/StageClear/AmountText", m_StageClearAmountText);
    for (int i = 0; i < 3; i++) b("LeftPanel/StatusInformation/" + std::to_string(i), m_UIStatsInfos.emplace_back());
    b("LeftPanel/Bottom/EquipButton", m_EquipButton);
    b("LeftPanel/Bottom/PurchaseButton", m_PurchaseButton);
    b("LeftPanel/Bottom/ReinforceButton", m_ReinforceButton);
    b("LeftPanel/Bottom/ReinforceButton/Face/UIRedDot", m_ReinforceRedDot);
}

// Meant to run once: each run appends its cards to m_UIFormationCards, and their indices are fixed
// in the click handlers.
void UIFormationPopup::Init() {
    m_UIPopupTopUI->SetupTitle("진형")->showGoldAndRubies()->backCloses(*this);
    m_EquipButton->clicked.add(this, [this] { OnClickEquipButton(); });
    m_PurchaseButton->clicked.add(this, [this] { OnClickPurchaseButton(); });
    m_ReinforceButton->clicked.add(this, [this] { OnClickReinforceButton(); });
    fill<UIFormationCard>(*m_CardList, formations().FormationDataList(),
                          [this](UIFormationCard& card, const FormationData& row) {
                              card.Setup(row);
                              // Taken before the push_back, so the size is the index that this
                              // card is about to get: 0 for the first one. The handler captures it
                              // by value.
                              const int idx = int(m_UIFormationCards.size());
                              card.GetCardButton().clicked.add(this, [this, idx] { OnClickCard(idx); });
                              m_UIFormationCards.push_back(&card);
                          });
}

void UIFormationPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    SetupEquipFormation();
    // The figures are dressed once per opening. Setup, which also runs after clicks, only moves
    // them.
    SetupCharacterFormationSpines();
}

void UIFormationPopup::SetupEquipFormation() {
    // If no card is equipped, the index keeps its former value.
    for (size_t i = 0; i < m_UIFormationCards.size(); i++)
        if (m_UIFormationCards[i]->IsEquipped()) m_iSelectedIdx = int(i);
    Setup();
}

void UIFormationPopup::Setup() {
    SetupCards();
    SetupSelectedCard();
    SetupInformation();
    SetupCharacterFormation();
}

void UIFormationPopup::SetupCards() {
    // Each card is set up again with its own row, which makes it read ownership, level and
    // equipped state anew.
    for (auto& card : m_UIFormationCards) card->Setup(*card->GetFormationData());
}

void UIFormationPopup::SetupSelectedCard() {
    for (auto& card : m_UIFormationCards) card->SetActiveSelected(&selected() == card.get());
}

void UIFormationPopup::SetupCharacterFormation() {
    // The same function places the small dots on the cards with a unit of 22; here the figures
    // stand further apart.
    arrange(*m_FormationPositions, *selected().GetFormationData(), 116);
}

void UIFormationPopup::SetupInformation() {
    const UIFormationCard& card = selected();
    const FormationData& row = *card.GetFormationData();
    const auto* owned = card.GetUserDetailFormationData();
    const auto* level = card.GetFormationLevelPerData();
    // Exactly one of the three buttons is shown: purchase if not owned, equip if owned but not in
    // use, reinforce if in use. IsEquipped() includes ownership, so the cases cannot overlap.
    m_EquipButton->node().show(card.IsPurchased() && !card.IsEquipped());
    m_PurchaseButton->node().show(!card.IsPurchased());
    m_ReinforceButton->node().show(card.IsEquipped());
    // The dot lies inside the reinforce button, so it is visible only while that button is, even
    // if an unequipped formation is ready for its next level.
    m_ReinforceRedDot->show(card.IsCanReinforce());
    m_PurchaseButton->node().first<CostView>()->Show(priceOf(row));
    showState(m_ReinforceButton->node(), possibleIf(card.IsCanReinforce()));
    m_NameText->setText(nameOf(row.textcode_name));
    m_IconImage->setSprite(iconOf(row.icon_name));

    // A level row is found only through a saved record, so testing `level` also protects the reads
    // of `owned` in this function.
    m_LevelText->setText(level ? "Lv." + std::to_string(owned->level) : ownText("미보유"));
    m_LevelText->colour = level ? Colour() : game().ResourcesManager()->SystemColor;
    // False both for an unowned formation and for one at its highest level. These two differ in
    // the gauge, which is empty for the first and full for the second.
    const bool grows = level && owned->level < row.max_level;
    m_StageClearTR->show(grows);
    m_GaugeText->setText("");
    startText_->setText(grows ? numberText(level->level_up_exp_min, Measure::Amount) : "");
    m_GaugeImage->amount = level ? 1 : 0;
    if (grows) {
        // The gauge measures only the part gained within this level. With limits 100 and 300 and
        // experience 150 it shows 50 / 200 = 0.25, while the text still names 150 and 300.
        // Experience below the lower limit counts as 0, and a level without a span shows a full
        // gauge.
        const double span = level->level_up_exp_max - level->level_up_exp_min;
        m_GaugeImage->amount = span > 0 ? float(std::max(owned->exp - level->level_up_exp_min, 0.) / span) : 1;
        m_GaugeText->setText("EXP " + withDecimals(owned->exp, 2) + "/" + plainNumber(level->level_up_exp_max));
        m_StageClearAmountText->setText("+" + withDecimals(row.battle_clear_reward_exp, 3));
    }
    // Without a level the amounts come from the formation's own row, so the player sees bonuses
    // before buying.
    const auto amounts = level ? bonusesOf(*level) : bonusesOf(row);
    // The formation type's number picks the row of names and i the column, so the names and the
    // enum have to keep the same order. The three entries made in parts() keep i within both
    // arrays.
    for (size_t i = 0; i < m_UIStatsInfos.size(); i++)
        m_UIStatsInfos[i]->Setup(ownText(bonusNames[int(row.formation_type)][i]), amounts[i], ENUMBER_TYPE::NT_PERCENT);
}

/// Companions who have not come yet are shadows.
void UIFormationPopup::SetupCharacterFormationSpines() {
    // The position in ownCharacterIds decides which child a companion fills, and these children
    // are the ones that arrange moves. An id without a data row, or a place without a figure, is
    // skipped.
    for (size_t i = 0; i < std::size(ownCharacterIds); i++) {
        const CharacterData* row = game().DataManager()->GetCharacterData(ownCharacterIds[i]);
        auto* figure = m_FormationPositions->find(std::to_string(i))->first<UICharacterSpine>();
        if (!row || !figure) continue;
        const Outfit outfit = outfitOf(*row);
        figure->SetupSkin(outfit.base, outfit.pieces);
        figure->SetColor(levelUp::levelOf(*row) > 0 ? Colour() : Colour{0.25f, 0.22f, 0.4f});
    }
}

// --- what the player does ---

void UIFormationPopup::OnClickCard(int idx) {
    // Choosing a card only changes what is displayed; the formation in use stays until the equip
    // button is pressed.
    m_iSelectedIdx = idx;
    playSelectSound();
    Setup();
}

void UIFormationPopup::OnClickEquipButton() {
    playSelectSound();
    if (!selected().IsPurchased()) return refuse(notificationOf("notice_formation_to_no_has"));
    // The change comes before Setup, so that the redraw can replace the equip button with the
    // reinforce button.
    formations().ChangeFormation(*selected().GetFormationData());
    tell("진형이 창작되었습니다.");
    Setup();
}

static void SetupReinforceFormation(const FormationData& row, const FormationLevelPerData& from,
                                    const FormationLevelPerData& to) {
    UpgradeResult result{.kind = "name_enhance",
                         .before = from.target_level,
                         .after = to.target_level,
                         .icon = row.icon_name,
                         .explain = nameOf(row.textcode_name)};
    // The names are the ones that the information panel uses, so each row pairs a bonus with its
    // amounts before and after in the same order.
    for (size_t i = 0; i < 3; i++)
        result.rows.push_back({ownText(bonusNames[int(row.formation_type)][i]),
                               numberText(bonusesOf(from)[i], Measure::Percent),
                               numberText(bonusesOf(to)[i], Measure::Percent)});
    EnhanceResultPanel::Show(result);
}

void UIFormationPopup::OnClickReinforceButton() {
    playSelectSound();
    if (!selected().IsPurchased()) return refuse(notificationOf("notice_formation_to_no_has"));
    // Passing this test also means that the current level has a row, so `from` below can be read
    // without a check.
    if (!selected().IsCanReinforce())
        return refuse(notificationOf("notice_failed_reinforce_formation_to_not_enough_experience"));
    const FormationData& row = *selected().GetFormationData();
    // Both rows are fetched before ReinforceFormation, because the card looks its level up afresh
    // and would answer for the raised level afterwards. From level 4, `from` is the row of 4 and
    // `to` the row of 5.
    const FormationLevelPerData* from = selected().GetFormationLevelPerData();
    const FormationLevelPerData* to = formations().GetFormationLevelPerData(row.formation_type, from->target_level + 1);
    if (!to) return;
    formations().ReinforceFormation(row);
    SetupReinforceFormation(row, *from, *to);
    Setup();
}

Purchase UIFormationPopup::purchase() {
    // A reference to the formation's own data row, not to a local copy, so `done` can still use it
    // after this function has returned. The question takes the name from the panel's text, which
    // SetupInformation must have filled for the selected card.
    const FormationData& row = *selected().GetFormationData();
    return {
        .cost = priceOf(row),
        .whenShort = "루비가 부족합니다.",
        .question = {.key = "notice_purchase_formation",
                     .parameters = {std::to_string(int(row.purchase_ruby_price)), m_NameText->text()},
                     .beforeTests = true,
                     .cancelled = [this] { CallBackPurchase(false); }},
        .deliver = [this] { return !selected().IsPurchased(); },
        .done =
            [this, &row] {
                formations().PurchaseFormation(row);
                tell("진형을 구매하셨습니다.");
                game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false);
                Setup();
            },
    };
}

void UIFormationPopup::OnClickPurchaseButton() {
    playSelectSound();
    purchase().start();
}

// Cancelling the question arrives here with false and leads only to a message. With true the
// purchase is built anew from the current selection and completed directly, without start().
void UIFormationPopup::CallBackPurchase(bool bPurcahs) {
    if (bPurcahs) purchase().complete();
    else refuse("구매를 취소하셨습니다.");
}
