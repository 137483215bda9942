/*
 * Shows one card for each rapid-battle scroll in the data and keeps weak references to the cards,
 * so that later events can be passed on to them. Init builds the cards and connects the callbacks,
 * and from then on a renewal reported by the dungeon manager reaches every card through Setup.
 * ShowPopup starts the scale animation, whose start and end switch the cards' CheckRectBorderCtrl
 * off and on again.
 */
#include "dungeons/rapid/ui_rapid_battle_popup.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/rapid/ui_rapid_battle_card.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_scale_ctrl.h"

using namespace engine;

COMPONENT(UIRapidBattlePopup);

void UIRapidBattlePopup::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Content", opening_);
    b("Content/CloseButton", m_CloseBtn);
    b("Content/Scrolls", m_ItemScrollListTR);
}

void UIRapidBattlePopup::Init() {
    // The popup is also the owner of these subscriptions, so none of the captured pointers is used
    // after it is destroyed.
    background_->clicked.add(this, [this] { ClosePopup(); });
    m_CloseBtn->clicked.add(this, [this] { ClosePopup(); });
    opening_->OnStartScale.add(this, [this] { OnStartScaleCtrl(); });
    opening_->OnComplateScale.add(this, [this] { OnComplateScaleCtrl(); });
    dungeons().rapidBattleRenewed.add(this, [this] { Setup(); });
    fill<UIRapidBattleCard>(*m_ItemScrollListTR, game().DataManager()->serializableRapidBattleScrollItemData.datas,
                            [this](UIRapidBattleCard& card, const RapidBattleScrollItemData& scroll) {
                                // The number is the list's size before the push below, so counting
                                // starts at 0.
                                card.node().name = "RapidBattleCard" + std::to_string(m_RapidBattleCards.size());
                                card.SetupData(scroll);
                                m_RapidBattleCards.push_back(&card);
                            });
}

void UIRapidBattlePopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    opening_->StartLoopScale(false);
}

void UIRapidBattlePopup::Setup() {
    for (auto& card : m_RapidBattleCards) card->Setup();
}

void UIRapidBattlePopup::OnStartScaleCtrl() {
    for (auto& card : m_RapidBattleCards) card->CheckRectBorderCtrl(false);
}

void UIRapidBattlePopup::OnComplateScaleCtrl() {
    for (auto& card : m_RapidBattleCards) card->CheckRectBorderCtrl(true);
    // Raised after the cards are switched back on, so its callbacks find them in that state. Each
    // callback runs for one opening only.
    OnComplateScale();
}

bool UIRapidBattlePopup::MustClickRapidBattleCardInFreeUse() {
    // front() on an empty vector is undefined, so this test has to come first.
    if (m_RapidBattleCards.empty()) return false;
    m_RapidBattleCards.front()->OnClickFreeUse();
    return true;
}
