/*
 * Shows the panel that precedes a fight on a monster map: the boss, the points over all maps and
 * the rewards by difficulty. ShowPoup stores the chosen card, and the setup steps and the battle
 * button then read the map through it, so progress is looked up afresh each time. The panel closes
 * by its button, by a touch on the background, or once a fight has begun.
 */
#include "dungeons/monster_maps/ui_monster_appears_popup_challenge.h"

#include "battle/hud/boss/foe_panel.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/monster_maps/ui_monster_appears_card.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIMonsterAppearsPopup_Challenge);

void UIMonsterAppearsPopup_Challenge::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Panel/CloseButton", close_);
    b("Panel/Foe", m_MonsterInfoPanel);
    b("Panel/Rating", rating_);
    b("Panel/Points", m_MonsterAppearsInfoPanel);
    b("Panel/Rewards", m_RewardItemCards);
    b("Panel/BattleButton", m_BattleButton);
}

void UIMonsterAppearsPopup_Challenge::onCreated() {
    background_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { OnClickCloseButton(); });
    m_BattleButton->clicked.add(this, [this] { OnClickBattleButton(); });
}

void UIMonsterAppearsPopup_Challenge::ShowPoup(UIMonsterAppearsCard& card) {
    // Stored first, because both setup steps below read the map through it.
    m_CurMonsterAppearsCard = &card;
    node().show();
    SetupMonsterInformation();
    SetupMonsterAppearsInfomation();
    m_BattleButton->node().show(!card.map().Complate());
}

void UIMonsterAppearsPopup_Challenge::ClosePopup() {
    node().hide();
    // Listeners run after the panel is hidden, so they can already show something else.
    OnClosePopup();
}

void UIMonsterAppearsPopup_Challenge::Release() {
    // Drops the listeners without calling them, unlike ClosePopup.
    OnClosePopup.clear();
    m_MonsterInfoPanel->Release();
}

void UIMonsterAppearsPopup_Challenge::OnClickInfoButton() { m_MonsterInfoPanel->OnClickInfoButton(); }

void UIMonsterAppearsPopup_Challenge::SetupMonsterInformation() {
    const MonsterMap map = m_CurMonsterAppearsCard->map();
    const DataManager& data = *game().DataManager();
    const int stage = map.CurrentTargetMapLevel();
    m_MonsterInfoPanel->Show({.monster = map.RefBossCharacterData(),
                              .stage = stage,
                              .name = data.GetStageMonsterName(stage, true),
                              .caption = ownText("난이도 {0}/3", {std::to_string(map.CurrentLevel())}),
                              .effects = map.RefKingdomCompositionStageMapData()});
}

void UIMonsterAppearsPopup_Challenge::SetupMonsterAppearsInfomation() {
    const MonsterAppearsRewardData* benefit = dungeons().CurrentMonsterAppearsRewardData();
    // Before any benefit is in effect there is no grade, so the text is left empty.
    rating_->get<Text>()->setText(benefit ? ownText("{0} 등급", {std::to_string(benefit->rating_index)}) : "");
    const int points = dungeons().MonsterAppearsCurrentLevelPoint(), total = dungeons().MonsterAppearsTotalLevelPoint();
    // The cast keeps the fraction: 12 of 30 points fills the gauge to 0.4, where integer division
    // would give 0.
    m_MonsterAppearsInfoPanel->show(std::to_string(points) + " / " + std::to_string(total), double(points) / total);

    const MonsterMap map = m_CurMonsterAppearsCard->map();
    const std::vector<DropItemData> rewards = map.RewardItemList();
    // Holds the difficulty numbers rather than the rewards, so a gap does not shift the labels. If
    // only 1 and 3 have an item, two cards appear, labelled 1 and 3.
    std::vector<int> paying;
    for (int difficulty = 1; difficulty <= MonsterMap::difficulties; difficulty++)
        if (rewards[size_t(difficulty - 1)].itemDataBase) paying.push_back(difficulty);
    fill(*m_RewardItemCards, paying, [&](Node& card, int difficulty) {
        card.first<UIItemCard>()->Setup(rewards[size_t(difficulty - 1)]);
        card.find("Text")->get<Text>()->setText(ownText("난이도 {0}", {std::to_string(difficulty)}));
        // With one difficulty won, card 1 is received and card 2 is current. Once all three are
        // won the current level stays at 3, so card 3 carries both marks.
        card.find("Current")->show(difficulty == map.CurrentLevel());
        card.find("Received")->show(difficulty <= map.difficultiesWon());
    });
}

void UIMonsterAppearsPopup_Challenge::OnClickBattleButton() {
    // Closes only when the fight really began; if fight() returns false the panel stays open.
    if (m_CurMonsterAppearsCard && m_CurMonsterAppearsCard->map().fight()) ClosePopup();
}
