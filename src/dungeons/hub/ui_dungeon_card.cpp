/*
 * Fills one hub card from a dungeon row or a raid row. Both Setup overloads pass through show,
 * which writes the texts and reward items and hides the countdown; the raid overload may then
 * bring the countdown back.
 */
#include "dungeons/hub/ui_dungeon_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "dungeons/fight_entry.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/item_cards.h"

using namespace engine;

COMPONENT(UIDungeonCard);

void UIDungeonCard::parts(Binder& b) {
    b("", m_CardBtn);
    b("Picture", m_IconImage);
    b("NameText", m_NameText);
    b("DescText", m_DescText);
    b("ResetTime", m_ResetTimeTR);
    b("ResetTime/Text", m_ResetTimeText);
    b("EarnItems", m_EarnItemPanel);
}

void UIDungeonCard::show(const std::string& nameKey, const std::string& explainKey, const std::vector<int>& itemIds) {
    // Hidden on each fill, so a card that is set up again does not keep a countdown from before.
    m_ResetTimeTR->hide();
    m_NameText->setText(nameOf(nameKey));
    m_DescText->setText(explanationOf(explainKey));
    showItems(*m_EarnItemPanel, game().DataManager()->GetItemDatas(itemIds));
}

void UIDungeonCard::Setup(const DungeonData& dungeon) {
    // Dungeon rows hold their rewards in three separate columns, which are gathered here into the
    // list that raid rows already have.
    show(dungeon.textcode_name, dungeon.textcode_explain,
         {dungeon.reward_item_id1, dungeon.reward_item_id2, dungeon.reward_item_id3});
}

void UIDungeonCard::Setup(const RaidData& raid) {
    show(raid.textcode_name, raid.textcode_explain, raid.reward_item_ids);
    const int64_t nextEntry = game().UserManager()->m_UserDungeonData.resetNightRaidTimestamp;
    // The countdown appears only for the night raid, and only while the next entry still lies
    // ahead; otherwise it stays hidden as show left it.
    if (raid.raid_type != ERAID_TYPE::RT_NIGHT_RAID || hasPassed(nextEntry)) return;
    m_ResetTimeTR->show();
    m_ResetTimeText->until(nextEntry, 3, [this] { m_ResetTimeTR->hide(); });
}
