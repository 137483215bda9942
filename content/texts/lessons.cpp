// What is said in the scenes of the first quests. "{0}" is the player's name.
#include "texts.h"

static const Add lessons{Script, {
    {"lesson_start_01", "저기 마왕군이에요! 연습은 끝, 이제부터 본 공연이에요.", "Demon army ahead! Rehearsals are over. This is opening night.", "魔王軍です！稽古はおしまい、ここからが本番ですよ。"},
    {"lesson_start_02", "우리가 연습을 한 적이 있었어?", "Did we ever rehearse?", "稽古なんてしたっけ？"},
    {"lesson_start_03", "…검은 혼자서도 싸워요. 하지만 화면을 두드리면 훨씬 빨라져요!", "…Your sword fights by itself. But tap, and it gets a lot faster!", "…剣はひとりでも戦います。でも画面をたたくとずっと速くなります！"},
    {"lesson_start_04", "봤어요? 금화예요! 금화는 곧 근육이에요!", "Did you see that? Gold! And gold is muscle!", "見ました？金貨です！金貨はつまり筋肉です！"},
    {"lesson_start_05", "그런 계산법은 처음 듣는데.", "That is not how I learned to count.", "そんな計算、習ってないけど。"},
    {"lesson_start_06", "골드를 내면 레벨이 올라요. 이 버튼이에요. 눌러 봐요!", "Pay some gold and up goes your level. Go on, press it!", "ゴールドを払うとレベルが上がります。さあ、押してみて！"},
    {"lesson_start_07", "벌써 강해졌네요! 선물로 검을 준비했어요. 소품실에서… 빌려 왔죠.", "Stronger already! I brought you a sword. I… borrowed it from the prop room.", "もう強くなりました！お祝いの剣です。小道具部屋から…借りてきました。"},
    {"lesson_start_08", "좋아, {0}의 첫 공연이야. 해가 지기 전에 가자!", "All right. {0}'s opening night! Let's go before the sun does.", "よし、{0}の初舞台だ。日が沈む前に行こう！"},

    {"lesson_boss_01", "저 앞에 대장이 있어요! 덩치만큼 목소리도 커요.", "Their captain is up ahead! As loud as he is large.", "この先に隊長がいます！体も声も大きいです。"},
    {"lesson_boss_02", "인사만 하고 지나가면 안 될까?", "Could we just say hello and walk past?", "あいさつだけして通れないかな？"},
    {"lesson_boss_03", "위가 적의 힘, 아래가 우리 힘이에요. 숫자가 큰 쪽이 이겨요. 보통은요!", "Above is his strength, below is ours. The bigger number wins. Usually!", "上が敵の力、下が私たちの力。数字が大きいほうが勝ちます。ふつうは！"},
    {"lesson_boss_04", "휴… 다리가 떨리는 건 비밀이야.", "Phew… My knees are shaking. Don't tell anyone.", "ふう…足が震えてるのは内緒だよ。"},
    {"lesson_boss_05", "관객석에선 춤추는 걸로 보였을 거예요!", "From the stalls it looked like dancing!", "客席からは踊っているように見えましたよ！"},

    {"lesson_level_01", "다음 장면은 레벨 15부터 입장할 수 있대요.", "The next scene is for level 15 and up.", "次の場面はレベル15から入場できるそうです。"},
    {"lesson_level_02", "무대에도 키 제한이 있어?", "There is a height limit on stage?", "舞台にも身長制限があるの？"},
    {"lesson_level_03", "골드를 모아서 쑥쑥 자라면 돼요!", "Just gather gold and grow, grow, grow!", "ゴールドを集めてすくすく育ちましょう！"},

    {"lesson_pig_01", "쉿! 짤랑짤랑 소리 안 들려요? 황금돼지예요!", "Shh! Do you hear that jingle? A golden pig!", "しっ！ちゃりんちゃりん聞こえませんか？黄金のブタです！"},
    {"lesson_pig_02", "귀엽다! …근데 저 배, 전부 금화야?", "How cute! …Wait, is that belly all coins?", "かわいい！…でもあのおなか、全部金貨？"},
    {"lesson_pig_03", "전부요. 잡으면 몇 배로 돌려줘요. 미안하단 말은 나중에 해요!", "All of it. Catch it and it pays many times over. We'll say sorry later!", "全部です。つかまえれば何倍にもなります。謝るのは後にしましょう！"},

    {"lesson_road_01", "길이 꽉 막혔잖아. 누가 줄을 선 거야?", "The road is packed. Are they queueing for something?", "道がぎゅうぎゅうだ。何の行列？"},
    {"lesson_road_02", "서른 명쯤 비켜 달라고 하면 돼요. 검으로요.", "We'll ask some thirty of them to step aside. With the sword.", "三十人ほどどいてもらいましょう。剣で。"},
    {"lesson_road_03", "정중하게 말이지. 맡겨 줘!", "Politely, of course. Leave it to me!", "礼儀正しくね。まかせて！"},
}};
