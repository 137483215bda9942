// The adventurers' guild.
#include "texts.h"

static const Add names{Name, {
    {"길드게시판", "Guild Board", "ギルド掲示板"},
    {"이미 오늘의 길드 의회 보상을 획득 하였습니다.", "Today's council reward is yours already.",
     "今日の報酬は受け取り済みです。"},
    {"모든 의뢰를 달성하면 수령할 수 있습니다.", "Finish every request first.", "すべての依頼を終えると受け取れます。"},
    {"순찰완료", "Patrol done", "見回り完了"},
    {"찾기완료", "Search done", "捜索完了"},
    {"채굴완료", "Collected", "収集完了"},
}};
