// The flashbacks.
#include "texts.h"

// Translates flashback speech whose first string is the Korean sentence itself, with no
// identifier. Line breaks, doubled dots and the space after a break all count as part of that
// string. Tidying the Korean would make it a different string, while the translations can be
// reworded freely.
static const Add names{Name, {
    {"드디어, 여기서 만났구나\n 마왕!!", "At last we meet,\n demon king!!", "ついに会えたね、\n魔王！！"},
    {"그렇다면 사라져라!\n데스핸드!!", "Then vanish!\nDeath Hand!!", "ならば消えろ！\nデスハンド！！"},
    {"어떻게 된 일이지..\n마탑이 무너졌다니..", "What happened…\nThe mage tower has fallen…",
     "どうして…\n魔塔が崩れるなんて…"},
    {"가만두지 않겠어!!\n메테오!!", "You'll pay for this!!\nMeteor!!", "許さない！！\nメテオ！！"},
    {"어쩌자고 그런것이지?", "Why would you do that?", "なぜそんなことを？"},
    {"이곳인가...", "So this is the place…", "ここか…"},
    {"다들 도망쳐!\n아레나가 무너진다.", "Run, everyone!\nThe arena is coming down.",
     "みんな逃げろ！\n闘技場が崩れる。"},
    {"안됩니다. 마왕님, 더이상 무리하시면...", "No, my king. You must not overdo it…",
     "いけません、魔王様。これ以上ご無理は…"},
    {"마왕님, 괜찮으신건가요?", "My king, are you all right?", "魔王様、大丈夫ですか？"},
    {"절대자님이 요즘 계속 울적하시다!", "Our lord has been so gloomy of late!",
     "我が君が近頃ずっと沈んでおられる！"},
    {"이럴수가...\n이렇게 강력한 힘이라니..", "It cannot be…\nSuch power…", "まさか…\nこれほどの力とは…"},
}};
