// The chat's system lines, and the events that they report.
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "online/chat/ui_chat_message_popup.h"
#include "online/ranking/ui_rank.h"
#include "save/user_manager.h"

using Chat = UIChatMessagePopup;
using Name = const std::string&;

// Init calls this once the window's own handlers are in place. From then on battle and item events
// become chat lines without those classes calling the chat.
void Chat::listenToDeeds() {
    InGameManager& battle = *game().InGameManager();
    ItemManager& items = *game().ItemManager();

    battle.worldDiscovered.add(this, [this](Name world) { OnSystemChat_DiscoveryNewWorld(world); });
    // The saved stage is already the next one here: when it reads 13, the line reports stage 12.
    // During a continuous boss battle no line is written.
    battle.OnClearStage.add(this, [this](int) {
        // The map has moved on by then.
        if (!game().m_bIsContinuousBossBattle)
            OnSystemChat_ClearNewStage(game().UserManager()->m_UserMapData.stage - 1);
    });
    // The hero goes by the player's own nickname. Anyone else has a text code, which nameOf turns
    // into a name.
    battle.CharacterManager->levelled.add(this, [this](const CharacterData& who, int level) {
        const bool isHero = who.character_type == eCharacterType::CT_PLAYER;
        const std::string& nickname = game().UserManager()->m_UserInfoData.nickname;
        OnSystemChat_CharacterLevelUp(isHero ? nickname : nameOf(who.textcode_name), level);
    });
    // A draw of ten items gives ten lines, and each item's rating decides separately whether its
    // line may go to the channel.
    items.drawn.add(this, [this](auto& drawn) {
        for (const ItemDataBase* item : drawn) OnSystemChat_BoxOpenItem(item);
    });
}

// The token "LS" makes say() keep the line on this device even while a channel is connected.
void Chat::systemLine(const char* format, const std::vector<std::string>& values) {
    say("LS", ownText(format, values));
}

// clang-format off
void Chat::OnSystemChat_CharacterLevelUp(Name who, int level)  { systemLine("{0}님의 레벨이 {1}으로 올랐습니다.", {who, std::to_string(level)}); }
void Chat::OnSystemChat_AdventurerRatingUp()                   { systemLine("모험가 등급이 상승했습니다."); }
void Chat::OnSystemChat_ClearNewStage(int stage)               { systemLine("스테이지 {0} 클리어!", {std::to_string(stage)}); }
void Chat::OnSystemChat_EquippedItem(const ItemDataBase& item) { systemLine("{0}을 장착하였습니다.", {nameOf(item.textcode_name)}); }
void Chat::OnSystemChat_StartMainQuest(Name quest)             { systemLine("메인퀘스트 시작 : [{0}]", {quest}); }
void Chat::OnSystemChat_EndMainQuest(Name quest)               { systemLine("메인퀘스트 완료 : [{0}]", {quest}); }
void Chat::OnSystemChat_PurchaseItem(const ItemDataBase& item) { systemLine("{0}을 구매하였습니다.", {nameOf(item.textcode_name)}); }
void Chat::OnSystemChat_ResultBossChellenge(Name result)       { systemLine("보스 도전에 {0} 하였습니다.", {result}); }
void Chat::OnSystemChat_CravanStart(Name destination)          { systemLine("카라반이 {0}로 출발하였습니다.", {destination}); }
void Chat::OnSystemChat_CravanArrival(Name destination)        { systemLine("카라반이 {0}에 도착하였습니다.", {destination}); }
void Chat::OnSystemChat_CravanEvent(Name event)                { systemLine("카라반 이동 중에 {0}이 발생하였습니다.", {event}); }
// clang-format on

void Chat::OnSystemChat_DiscoveryNewWorld(Name world) {
    // Goes straight to OnChat instead of through say(), because the rank is written with placeText
    // here, where say() would write a bare number. The line is therefore never sent to the
    // channel.
    const UserInfoData& me = game().UserManager()->m_UserInfoData;
    OnChat(me.nickname, ChatEventData::lineOf("LS", placeText(me.stageRank), ownText("{0} 발견!", {world})));
}

void Chat::OnSystemChat_BoxOpenItem(const ItemDataBase* item) {
    if (!item) return;
    // With a channel connected, "WS" makes say() send the line for everyone to read, while "LS"
    // keeps lower ratings local. Without a channel both are shown only here.
    const bool isRare = item->rating_type == ERATING_TYPE::RT_A || item->rating_type == ERATING_TYPE::RT_S;
    say(isRare ? "WS" : "LS",
        ownText("{0} {1}를 소환으로 획득하였습니다.",
                {DataManager::GetRatingTypeName(item->rating_type), nameOf(item->textcode_name)}));
}
