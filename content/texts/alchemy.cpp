// Alchemy.
#include "texts.h"

// Hands the texts for alchemy to Add in two groups, the questions asked before pieces are used up
// and the alchemist's own remarks. Each row holds an identifier, then Korean, English and
// Japanese. The compiler does not check identifiers, so one changed letter still builds and simply
// makes a different row.
static const Add notifications{Notification, {
    {"notice_demon_solider_card_piece_alchemy", "카드 조각으로 연금술을 하시겠습니까?", "Make cards of these pieces?",
     "カードのかけらで錬金しますか？"},
    {"notice_magic_stone_piece_alchemy", "매직스톤 조각으로 연금술을 하시겠습니까?", "Make stones of these pieces?",
     "魔石のかけらで錬金しますか？"},
}};

// Two runs, one for stones and one for cards, each numbered 00 to 04. The mood climbs with the
// number, from gloomy at 00 to elated at 04, so the order carries meaning.
static const Add lines{Script, {
    {"alchemy_script_magicstone_00", "오늘은… 돌이 돌로 보이는군.", "Today… a stone is just a stone.",
     "今日は…石が石に見えるな。"},
    {"alchemy_script_magicstone_01", "뭐, 나쁘지 않은 아침일세.", "Well, not a bad morning.", "まあ、悪くない朝だ。"},
    {"alchemy_script_magicstone_02", "솥이 콧노래를 부르는군!", "The cauldron is humming!", "釜が鼻歌を歌っている！"},
    {"alchemy_script_magicstone_03", "느껴지는가? 돌이 빛나고 싶어 해!", "Can you feel it? The stones want to shine!",
     "感じるか？石が光りたがっている！"},
    {"alchemy_script_magicstone_04", "나는 천재다! 오늘만은 확실해!", "I am a genius! Today I am certain!",
     "私は天才だ！今日だけは確かだ！"},
    {"alchemy_script_demonsolidercard_00", "카드가 나를 비웃는 것 같군…", "The cards are laughing at me…",
     "カードが笑っている気がする…"},
    {"alchemy_script_demonsolidercard_01", "섞기나 하세. 섞기나.", "Let's just shuffle. Just shuffle.",
     "混ぜるだけ混ぜよう。"},
    {"alchemy_script_demonsolidercard_02", "오, 이 그림은 마음에 드는걸.", "Oh, I like this picture.",
     "おお、この絵は気に入った。"},
    {"alchemy_script_demonsolidercard_03", "마왕군도 내 솜씨엔 줄을 서지!", "Even the demon army queues for my work!",
     "魔王軍も私の店には行列を作る！"},
    {"alchemy_script_demonsolidercard_04", "온다, 온다! 최고의 한 장이!", "It's coming! The finest card of all!",
     "来る、来るぞ！最高の一枚が！"},
}};
