// What is said in the flashbacks. A bubble does not wrap its text.
#include "texts.h"

// Holds the spoken lines of the flashbacks, one scene per block. An identifier is the scene's name
// plus a number that starts at 01 and follows the order of the talk, so a line put in the middle
// means renumbering those after it. No row says who is speaking; only the wording shows it.
// Because bubbles do not wrap, "\n" is the only thing that keeps a line narrow, and each language
// breaks where its own sentence allows. A longer translation therefore needs its breaks set again.
// Short lines such as "My lunch!" have none.
static const Add lines{Script, {
    // piece of memory
    {"last_battle_01", "마지막 장까지 왔구나,\n작은 기사여.", "So you have reached\nthe last page, little knight.",
     "最後のページまで来たか、\n小さな騎士よ。"},
    {"last_battle_02", "어디, 보여 다오.\n너희의 피날레를!", "Come, then.\nShow me your finale!",
     "さあ見せてみろ、\nお前たちの終幕を！"},
    {"last_battle_03", "이제 막을 내려!\n해를 놓아줘!", "Let the curtain fall!\nLet go of the sun!",
     "もう幕を下ろして！\n太陽を放して！"},
    {"last_battle_04", "훌륭하다. 하지만\n끝나는 것만은 싫구나.", "Magnificent. But I\ncannot bear an ending.",
     "見事だ。だが\n終わるのだけは嫌だ。"},
    {"last_battle_05", "처음부터\n다시 하거라.", "Once more,\nfrom the top.", "最初から\nもう一度だ。"},

    // memory of fire
    {"tower_falls_01", "불빛이 거슬리더군.\n그래서 껐다.", "Its lamps annoyed me.\nSo I put them out.",
     "灯りが目障りでな。\n消してやった。"},
    {"tower_falls_02", "스승님은…\n다들 어디 있어?", "My teacher… the others…\nWhere are they?",
     "先生は…\nみんなはどこ？"},
    {"tower_falls_03", "객석에 모셨지.\n영원히.", "I showed them to their seats.\nFor ever.",
     "客席へ案内した。\n永遠にな。"},
    {"tower_falls_04", "따뜻하군.\n더 커서 오너라.", "Pleasantly warm.\nCome back when you are grown.",
     "暖かいな。\n大きくなって出直せ。"},

    // ancient memory
    {"pact_01", "해가 지면 다들\n집에 가 버리니까.", "Because when the sun sets,\nthey all go home.",
     "日が沈めば\n皆帰ってしまうからだ。"},
    {"pact_02", "막은 함께 내리기로\n약속했잖아.", "We promised to take\nthe last bow together.",
     "幕は一緒に下ろすと\n約束したでしょう。"},
    {"pact_03", "그러니 마지막은\n오지 않을 것이다.", "And so the last bow\nshall never come.",
     "だから最後は\n決して来ない。"},

    // memory of the wind
    {"arena_falls_01", "이 돌을 깨면 우승이라고?\n살살 치지.", "Crack this stone and I win?\nI'll be gentle.",
     "この石を割れば優勝か？\n軽くいこう。"},
    {"arena_falls_02", "그건 과녁이 아니라\n주춧돌이야!", "That's not the target,\nit's the foundation stone!",
     "それは的じゃない、\n土台の石だ！"},
    {"arena_falls_03", "내 도시락!", "My lunch!", "私のお弁当！"},
    {"arena_falls_04", "…바람이 세구먼.", "…Windy today, isn't it.", "…今日は風が強いのう。"},

    // sweet queen
    {"plea_01", "해가 또\n한 뼘 내려갔다.", "The sun has slipped\nanother inch.", "太陽がまた\n少し沈んだ。"},
    {"plea_02", "다시 올려야 한다.", "I must lift it again.", "持ち上げねばならん。"},
    {"plea_03", "케이크라도 한 조각\n드시고 하세요.", "At least have\na slice of cake first.",
     "せめてケーキを\n一切れどうぞ。"},
    {"plea_04", "디저트는\n끝에 먹는 것이지.", "Dessert\nis for endings.", "デザートは\n終わりに食べるものだ。"},
    {"plea_05", "…그래서 한 번도\n안 드셨군요.", "…So that is why\nyou never touch it.",
     "…だから一度も\n召し上がらないのですね。"},
    {"plea_06", "그래도 내일\n또 구울게요.", "I shall bake another\ntomorrow, all the same.",
     "それでも明日\nまた焼きます。"},

    // the power of the devil
    {"weakness_01", "크윽… 손이\n찢어지는구나.", "Ngh… My hands\nare tearing.", "ぐっ…手が\n破れていく。"},
    {"weakness_02", "벌써 밤이\n새어 들어오고 있어요.", "The night is\nseeping in already.",
     "もう夜が\n漏れてきています。"},
    {"weakness_03", "아직이다.\n그 기사가 올 때까지는.", "Not yet.\nNot until that knight comes.",
     "まだだ。\nあの騎士が来るまでは。"},

    // King of Thorns
    {"war_01", "꽃을 바쳤더니\n손을 찔리셨다!", "I brought him flowers,\nand he pricked his finger!",
     "花を捧げたら\n指を刺された！"},
    {"war_02", "그렇다면 남은\n선물은 하나뿐!", "That leaves\nonly one present!", "ならば残る\n贈り物はひとつ！"},
    {"war_03", "전쟁이다! 빨간 목도리를\n리본으로 묶어 와라!", "War! Bring me that red scarf,\ntied in a bow!",
     "戦争だ！赤いマフラーを\nリボンにして持ってこい！"},

    // Memories of the Lion King
    {"surrender_01", "좋은 포효였다,\n사자여.", "That was a fine roar,\nlion.", "良い咆哮だった、\n獅子よ。"},
    {"surrender_02", "그런데 누가\n듣고 있었지?", "But who\nwas listening?", "だが誰が\n聞いていた？"},
    {"surrender_03", "네 객석은\n오래전에 비었다.", "Your seats\nemptied long ago.", "お前の客席は\nとうに空だ。"},
    {"surrender_04", "나를 따르면\n내가 들어 주마.", "Follow me,\nand I will listen.",
     "私に従えば\n私が聞いてやろう。"},
    {"surrender_05", "…매일 말입니까?", "…Every day?", "…毎日ですか？"},
    {"surrender_06", "우는 게 아닙니다.\n갈기가 눈에 들어가서…", "I am not crying.\nMy mane is in my eyes.",
     "泣いてなどいません。\nたてがみが目に…。"},
    {"surrender_07", "일어나라.\n오늘부터 네가 왕이다.", "Rise.\nFrom today you are a king.",
     "立て。\n今日からお前が王だ。"},
}};
