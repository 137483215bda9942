/*
 * Counts the damage dealt to enemies for each fighter and shows it as a ranking. Blows arrive
 * through `struck` and go into records that `TakeDamage` keeps sorted; they only mark the bars as
 * stale, and `onFrame` redraws them at most once a frame while the panel is shown. `Release` sets
 * the counts to zero when the mode changes, on reset and on closing.
 */
#include "battle/hud/meter/ui_dps_checker.h"

#include "battle/hud/meter/ui_dps_card.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/widgets/fill.h"

using namespace engine;
using enum EGAME_TYPE;

COMPONENT(UIDPSChecker);

void UIDPSChecker::parts(Binder& b) {
    b("DPSPanel", m_DPSPanelTR);
    b("DPSPanel/List", list_);
    b("DPSPanel/EmptyHint", emptyHint_);
    b("DPSPanel/Buttons/ResetButton", m_ResetButton);
    b("DPSPanel/Buttons/CloseButton", m_CloseButton);
}

void UIDPSChecker::Init() {
    m_bCantClosePopup = true;
    m_ResetButton->clicked.add(this, [this] { OnClickResetButton(); });
    m_CloseButton->clicked.add(this, [this] { OnClickCloseButton(); });
    InGameManager& battle = *game().InGameManager();
    battle.modeChanged.add(this, [this] { Release(); });
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character& by) {
        if (whom.characterType == eCharacterType::CT_ENEMY) TakeDamage(blow.amount, blow.type, &by);
    });
}

// --- counting ---

void UIDPSChecker::TakeDamage(double DamageAmount, eDamageType, const Character* EventInstigator) {
    // Blows without a known source are left out. On the road a hidden panel stops the count, while
    // in other modes, such as a boss fight, it goes on unseen.
    if (!EventInstigator || (game().m_GameType == GT_INGAME && !isPanelShown())) return;
    auto& records = m_CharacterDamage;
    auto own = std::ranges::find(records, EventInstigator->ID, &CharacterDamageCheckData::characterID);
    if (own == records.end()) own = records.insert(own, {EventInstigator->ID});
    own->damage += DamageAmount;
    own->bestdamage = std::max(own->bestdamage, DamageAmount);
    m_dTotalDamage += DamageAmount;
    // Only this record has grown, so moving it up is enough to keep the largest first. With 500,
    // 300 and 200, a blow of 150 by the third makes 350, which passes 300 and stops below 500.
    // Equal totals keep their order.
    for (; own != records.begin() && own->damage > (own - 1)->damage; --own) std::iter_swap(own, own - 1);
    barsAreStale_ = true;
    OnChangedValue();
}

void UIDPSChecker::Release() {
    // The records stay in the list with zero damage, and `drawBars` leaves them out until their
    // fighter strikes again.
    for (CharacterDamageCheckData& record : m_CharacterDamage) record.damage = record.bestdamage = 0;
    m_dTotalDamage = 0;
    barsAreStale_ = true;
}

const CharacterDamageCheckData* UIDPSChecker::GetTheCharacterWithTheHighestDPS() const {
    // Null only before the first recorded blow; after a reset it is a record with zero damage.
    return m_CharacterDamage.empty() ? nullptr : &m_CharacterDamage.front();
}

// --- the panel ---

void UIDPSChecker::StartDamageCheck() {
    if (m_bHideContent) ShowContent();
}

void UIDPSChecker::ShowContent() {
    m_bHideContent = false;
    m_DPSPanelTR->show();
}

void UIDPSChecker::HideContent() {
    // Remembers that the meter hid the panel itself, so that `StartDamageCheck` brings it back.
    // `CloseContent` clears this mark, which keeps a panel closed by the player from returning in
    // the next frame.
    m_bHideContent = true;
    m_DPSPanelTR->hide();
}

void UIDPSChecker::CloseContent() {
    m_bHideContent = false;
    m_DPSPanelTR->hide();
    Release();
}

void UIDPSChecker::onFrame() {
    const bool nobodyFights = game().m_GameType == GT_TOWN || game().m_GameType == GT_LOADING;
    if (!nobodyFights) StartDamageCheck();
    else if (isPanelShown()) HideContent();
    // The order of the two conditions matters: while the panel is hidden the mark is not used up,
    // so the bars are redrawn once it is shown again.
    if (isPanelShown() && std::exchange(barsAreStale_, false)) drawBars();
}

void UIDPSChecker::drawBars() {
    std::vector<std::pair<const CharacterData*, double>> bars;
    for (const CharacterDamageCheckData& record : m_CharacterDamage) {
        const CharacterData* who = game().DataManager()->GetCharacterData(record.characterID);
        // Leaves out ids without data, enemies and records that are empty since a reset. As each
        // bar has damage above 0, the total it is divided by below is above 0 too.
        if (who && who->character_type != eCharacterType::CT_ENEMY && record.damage > 0)
            bars.emplace_back(who, record.damage);
    }
    emptyHint_->show(bars.empty());
    fill<UIDPSCard>(*list_, bars, [this](UIDPSCard& card, const auto& bar) {
        card.Setup(bar.first);
        // The share of all recorded damage: 300 out of 1200 gives 0.25.
        card.SetDamage(bar.second, float(bar.second / m_dTotalDamage));
    });
}
