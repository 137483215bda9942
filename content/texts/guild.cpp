// The adventurers' guild.
#include "texts.h"

// Supplies the guild board's wording, from the states of a request to the daily council reward.
// Two replies explain why the reward is withheld: it was already taken today, or some requests are
// still open. The reset label puts "{0}" on a second line.
static const Add names{Name, {
    {"길드게시판", "Guild Board", "ギルド掲示板"},
    {"이미 오늘의 길드 의회 보상을 획득 하였습니다.", "Today's council reward is yours already.",
     "今日の報酬は受け取り済みです。"},
    {"모든 의뢰를 달성하면 수령할 수 있습니다.", "Finish every request first.", "すべての依頼を終えると受け取れます。"},
    {"순찰완료", "Patrol done", "見回り完了"},
    {"찾기완료", "Search done", "捜索完了"},
    {"채굴완료", "Mining done", "採掘完了"},
    {"RESET\n{0}", "RESET\n{0}", "リセット\n{0}"},
    {"name_keeper_guild", "오늘의 의뢰가 들어왔어요!", "Today's requests are in!", "今日の依頼が届きました！"},
    {"name_guild_accept", "수락", "Accept", "受ける"},
    {"name_guild_finished", "완료한 의뢰", "Requests done", "達成した依頼"},
    {"name_guild_council_reward", "오늘의 길드 의뢰 보상", "Today's council reward", "今日の評議会報酬"},
    {"name_guild_claimed", "수령 완료", "Claimed", "受け取り済み"},
}};
