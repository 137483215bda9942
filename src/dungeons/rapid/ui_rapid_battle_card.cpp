/*
 * Shows one rapid-battle scroll and handles its two ways of use, the free one and the one that
 * costs a scroll. SetupData must come first, since the other methods read the scroll through the
 * pointer it stores. Both uses record themselves in the saved dungeon data and then meet in
 * payKills, which gathers the drops, redraws all sibling cards and shows what was received. The
 * cards hold little state of their own: Setup derives counts and button states from the save each
 * time.
 */
#include "dungeons/rapid/ui_rapid_battle_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIRapidBattleCard);

static UserDungeonData& saved() { return game().UserManager()->m_UserDungeonData; }

void UIRapidBattleCard::parts(Binder& b) {
    b("UIItemCard", m_UIItemCard);
    b("FrameImage", m_FrameImage);
    b("RatingText", m_RatingText);
    b("DescText", m_DescText);
    b("CountText", m_CountText);
    b("HasCountText", m_HasCountText);
    b("Buttons/FreeUseButton", m_FreeUseBtn);
    b("Buttons/FreeUseButton/Face/Lights", m_RectBorderParticleCtrl);
    b("Buttons/UseButton", m_UseBtn);
}

void UIRapidBattleCard::onCreated() {
    // The check sits in the handler because OnClickFreeUse itself does not refuse a second use.
    m_FreeUseBtn->clicked.add(this, [this] { m_bCanFree ? OnClickFreeUse() : refuse(nameOf("name_again_tomorrow")); });
    m_UseBtn->clicked.add(this, [this] { OnClickUse(); });
}

void UIRapidBattleCard::SetupData(const RapidBattleScrollItemData& scroll) {
    // Only the address is kept, so the scroll data must outlive the card.
    m_RapidBattleScrollItemData = &scroll;
    // A scroll without a free use never shows that button; Setup only changes the button's state,
    // not whether it is there.
    m_FreeUseBtn->node().show(scroll.freeUse);
    m_FrameImage->setSprite(game().ResourcesManager()->GetItemCardBackFrameSprite(scroll.rating_type));
    Setup();
}

int UIRapidBattleCard::usesToday() const {
    const UserDetailItemData* record = saved().GetRapidBattleUseUserDetailItemData(m_RapidBattleScrollItemData->id);
    // No record means that the scroll has not been used.
    return record ? record->count : 0;
}

bool UIRapidBattleCard::canBeUsed() const {
    // Both conditions must hold: with a limit of 3, the third use is allowed at a count of 2 and
    // refused at 3, however many scrolls are owned.
    return usesToday() < m_RapidBattleScrollItemData->max_daily_usage_amount &&
           Cost::owned(*m_RapidBattleScrollItemData) > 0;
}

void UIRapidBattleCard::Setup() {
    const RapidBattleScrollItemData& scroll = *m_RapidBattleScrollItemData;
    m_UIItemCard->Setup(&scroll);
    m_RatingText->setText(ownText("등급 : {0}", {DataManager::GetRatingTypeName(scroll.rating_type)}));
    m_RatingText->colourBelow = game().ResourcesManager()->GetRatingGradient(scroll.rating_type);
    m_DescText->setText(ownText("처치몬스터\n{0}마리", {std::to_string(scroll.monster_kill_count)}));
    m_CountText->setText(
        ownText("사용횟수 : ({0}/{1})", {std::to_string(usesToday()), std::to_string(scroll.max_daily_usage_amount)}));
    m_HasCountText->setText(ownText("보유갯수 : {0}", {std::to_string(int(Cost::owned(scroll)))}));
    // The flag in the save is shared by all scrolls, so using one card's free use ends it for the
    // others too.
    m_bCanFree = scroll.freeUse && !saved().rapidbattlefreeUsed;
    showState(m_FreeUseBtn->node(), possibleIf(m_bCanFree));
    showState(m_UseBtn->node(), possibleIf(canBeUsed()));
    // Must follow the update of m_bCanFree, which decides together with the stored wish whether
    // the lights show.
    CheckRectBorderCtrl(m_bCanActiveBordRectCtrl);
}

void UIRapidBattleCard::CheckRectBorderCtrl(bool bActive) {
    // The wish is remembered even while no free use is left, so a later Setup can bring the lights
    // back without being told again.
    m_bCanActiveBordRectCtrl = bActive;
    m_RectBorderParticleCtrl->show(bActive && m_bCanFree);
}

// --- use ---

void UIRapidBattleCard::OnClickFreeUse() {
    // Set before payKills, because that redraws the cards from this flag and would otherwise show
    // the free use as still available.
    saved().rapidbattlefreeUsed = true;
    saved().send({"rapidbattlefreeUsed"});
    payKills();
}

void UIRapidBattleCard::OnClickUse() {
    const RapidBattleScrollItemData& scroll = *m_RapidBattleScrollItemData;
    // The limit covers only the daily count; a lack of scrolls is handled by the cost and its own
    // message.
    Purchase{.limit = [&] { return usesToday() < scroll.max_daily_usage_amount ? "" : nameOf("name_again_tomorrow"); },
             .cost = Cost::of({&scroll, 1}),
             .whenShort = nameOf(scroll.textcode_name) + ownText(" 아이템이 부족 합니다."),
             .done =
                 [&] {
                     // The use is recorded before payKills so that the redrawn cards already show
                     // the new count.
                     saved().UseRapidBattleScroll(scroll.id, 1);
                     saved().send({"UsedRapidbattleScrollList"});
                     payKills();
                 }}
        .complete();
}

void UIRapidBattleCard::payKills() {
    // Free and paid uses both pass here, so each counts once for the quests.
    game().QuestManager()->UpdateUseRapidBattleScroll(1);
    std::vector<DropItemData> cards;  // equal items as one
    for (const DropItemData& drop :
         game().ItemManager()->GetRapidBattleDropItems(m_RapidBattleScrollItemData->monster_kill_count)) {
        // Items are matched by the address of their data, and a linear search keeps the order of
        // first appearance. Drops of 2, 3 and 1 of the same item become one card with 6.
        const auto same = std::ranges::find(cards, drop.itemDataBase, &DropItemData::itemDataBase);
        if (same == cards.end()) cards.push_back(drop);
        else same->count += drop.count;
    }
    // The free use is one for all scrolls.
    for (UIRapidBattleCard* card : node().parent()->all<UIRapidBattleCard>()) card->Setup();
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", cards);
}
