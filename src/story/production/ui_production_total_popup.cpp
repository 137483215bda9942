/*
 * Fills a popup with a camp, a battle style or a card, unfolds it and then waits for a touch. The
 * ShowPopup_ methods go through reveal, which starts the showing and picks one of two panels; the
 * contents are set right after it, in the same call. ShowPopup first calls Release, which empties
 * m_OnComplete and disables the touch panel, so listeners have to be added after a ShowPopup_
 * call. When the 0.4 second timeline ends, touches are enabled and m_OnComplete fires.
 */
#include "story/production/ui_production_total_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/base/curve.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIProductionTotalPopup);

void UIProductionTotalPopup::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("Card", m_PlayerTrandencePanel);
    b("BackPanel/RotationImage", m_RotationImage);
    b("TouchText", m_TouchTextRect);
    b("Card/ItemPanel", m_ItemPanel);
    b("Card/ItemPanel/UIItemCard", m_ItemCard);
    b("Card/ItemPanel/UIStatsInfo", m_StatsInfo);
    b("Card/ArmedAndBlessYouPanel", m_ArmedAndBlessYouPanel);
    b("Card/ArmedAndBlessYouPanel/SkillList", m_SkillList);
    b("Card/ArmedAndBlessYouPanel/IconImage", m_IconImage);
    b("Card/ArmedAndBlessYouPanel/NameText", m_NameText);
    b("Card/ArmedAndBlessYouPanel/ExplainText", m_ExplainText);
}

void UIProductionTotalPopup::Init() {
    m_TouchPanel->clicked.add(this, [this] { ClosePopup(); });
}

void UIProductionTotalPopup::ShowPopup_Camp(ECAMP_TYPE camp) {
    showChoice(DataManager::GetCampIconName(camp), DataManager::GetCampTypeName(camp),
               DataManager::GetCampExplain(camp), game().DataManager()->GetAttachedCampPlayerSkillDatas(camp));
}

void UIProductionTotalPopup::ShowPopup_Battle(EBATTLE_STYLE_TYPE battle) {
    showChoice(DataManager::GetBattleTypeIconName(battle), DataManager::GetBattleStyleName(battle),
               DataManager::GetBattleStyleExplain(battle),
               game().DataManager()->GetAttachedBattlePlayerSkillDatas(battle));
}

void UIProductionTotalPopup::ShowPopup_Authority(const DemonSoldierCardItemData* card) {
    // Without a card reveal is not reached, so this call starts no timeline and m_OnComplete does
    // not fire from it.
    if (!card) return ClosePopup();
    reveal(*m_ItemPanel);
    m_ItemCard->Setup(card);
    m_ItemCard->SetActiveItemCardButton(false);  // a touch anywhere closes the popup
    m_StatsInfo->Setup(explanationOf(card->textcode_explain), card->value_amount, ENUMBER_TYPE::NT_PERCENT);
}

void UIProductionTotalPopup::showChoice(const std::string& icon, const std::string& name, const std::string& explain,
                                        std::vector<const PlayerSkillData*> skills) {
    reveal(*m_ArmedAndBlessYouPanel);
    auto picture = [](const std::string& of) { return iconOf(of); };
    m_IconImage->setSprite(picture(icon));
    m_NameText->setText(name);
    m_ExplainText->setText(explain);
    // std::min keeps the resize from growing the list, which would add null pointers that the
    // lambda below dereferences: 9 skills become 6, while 4 stay 4.
    skills.resize(std::min<size_t>(skills.size(), 6));
    fill<Image>(*m_SkillList, skills,
                [&](Image& image, const PlayerSkillData* skill) { image.setSprite(picture(skill->icon_name)); });
}

void UIProductionTotalPopup::reveal(const Node& panel) {
    ShowPopup();
    // The panels are compared by address, so one of the two is shown and the other hidden; a node
    // that is neither would hide both.
    for (Node* one : {m_ArmedAndBlessYouPanel.get(), m_ItemPanel.get()}) one->show(one == &panel);
}

/// The card unfolds upwards. Until then touches are ignored: whoever still taps at the screen before must not miss it.
void UIProductionTotalPopup::ShowPopup() {
    constexpr float m_fShowTimeLength = 0.4f;
    Release();
    UIPopupBase::ShowPopup();
    // A second showing within the 0.4 seconds must not leave the first timeline running, as its
    // last step would enable touches while the new card is still unfolding.
    growing_.stop();
    growing_ = Timeline()
                   .ramp(m_fShowTimeLength,
                         [this](float t) {
                             m_PlayerTrandencePanel->setScale({1, soft(t)});
                         })
                   .call([this] {
                       m_RotationImage->show();
                       m_TouchPanel->setUsable(true);
                       m_TouchTextRect->show();
                       m_OnComplete();
                   })
                   .play(*this);
}

void UIProductionTotalPopup::Release() {
    m_OnComplete.clear();
    // Before the parts are bound there are no nodes to reset, but the listeners are dropped all
    // the same.
    if (!m_TouchPanel) return;
    m_RotationImage->hide();
    m_TouchPanel->setUsable(false);
}
