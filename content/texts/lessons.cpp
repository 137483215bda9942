// What is said in the scenes of the first quests. "{0}" is the player's name.
#include "texts.h"

// Holds the dialogue that introduces the game's features, one block for each scene. Numbers in an
// identifier start at 01 in each scene and run without a gap in speaking order. Rows do not name
// the speaker, so a reordered line can end up as the wrong person's reply. Some lines point at the
// screen, such as the one saying the enemy's strength is above and ours below, and must follow the
// layout. The level 15 in the entry scene is plain text, not a placeholder, so it does not move
// with the real requirement.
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

    {"lesson_rating_01", "길에서 편지를 주웠어. ‘모험가 협회’래.", "I found a letter on the road. From the 'Adventurers' Society'.", "道で手紙を拾ったよ。「冒険者協会」だって。"},
    {"lesson_rating_02", "축하해요! 이제 정식 모험가예요! 무급이지만요.", "Congratulations! You are a real adventurer now! Unpaid, though.", "おめでとう！これで正式な冒険者です！無給ですけど。"},
    {"lesson_rating_03", "등급이 오르면 모두가 강해져요. 별을 채워 나가요!", "Each rank makes all of us stronger. Let's climb!", "ランクが上がると全員が強くなります。どんどん上げましょう！"},
    {"lesson_rating_04", "맨 밑에서 시작이네. 바닥은 익숙하지. 늘 쓸었으니까.", "So I start at the bottom. I know floors. I used to sweep them.", "一番下からか。床なら慣れてる。いつも掃いてたから。"},
    {"lesson_rating_05", "방패까지 들었네요! 이제 누가 봐도 기사예요. 거의!", "And a shield! Now anybody can see you're a knight. Almost!", "盾まで！もう誰が見ても騎士です。ほとんど！"},

    {"lesson_feats_01", "저 벽 좀 봐요! 전부 우리 얘기가 적혀 있어요!", "Look at that wall! All those notes are about us!", "あの壁を見て！全部私たちのことが書いてあります！"},
    {"lesson_feats_02", "‘몬스터 백 마리’… 누가 세고 있었던 거야?", "'One hundred monsters'… Who was counting?", "「モンスター百体」…誰が数えてたの？"},
    {"lesson_feats_03", "박수 대신 루비를 준대요. 사양하지 말고 받아요!", "They pay in rubies instead of applause. Don't be shy!", "拍手の代わりにルビーをくれるそうです。遠慮なくどうぞ！"},

    {"lesson_daily_01", "문 앞에 쪽지가 왔어. 어제도 왔고, 그제도 왔어.", "There is a note at my door. Like yesterday. And the day before.", "扉に手紙が来てる。昨日も、おとといも。"},
    {"lesson_daily_02", "팬레터… 는 아니고, 부탁이에요. 매일 새로 와요.", "Fan mail! …No, favours. New ones every day.", "ファンレター…ではなく、お願いです。毎日新しく届きます。"},
    {"lesson_daily_03", "하루에 조금씩만 도와도 선물이 쌓여요.", "A little help a day, and the presents pile up.", "一日少しずつ手伝えば、贈り物が積もります。"},
    {"lesson_daily_04", "주인공도 출근을 하는구나.", "So even the lead has a day job.", "主役にも日々の仕事があるんだね。"},

    {"lesson_places_01", "자꾸 발을 밟히는구먼. 내 발이 아니라 다른 사람 발이.", "People keep getting their toes crushed. Not mine. Theirs.", "どうも足を踏んでしまう。わしのではなく、皆の足をな。"},
    {"lesson_places_02", "그럼 자리를 바꿔요! 선 자리가 달라지면 힘도 달라져요!", "Then let's change places! Where we stand decides how strong we are!", "では立ち位置を変えましょう！並び方で強さも変わります！"},
    {"lesson_places_03", "마음에 드는 대형을 고르고, 싸울수록 익숙해지면 돼요.", "Pick one you like. The more we fight in it, the better we get.", "好きな隊形を選んで、戦うほど上達します。"},
    {"lesson_places_04", "난 늘 맨 앞. 목도리가 잘 보이는 곳!", "I stay in front. Where the scarf can be seen!", "私はいつも一番前。マフラーがよく見える所！"},

    {"lesson_road_01", "길이 꽉 막혔잖아. 누가 줄을 선 거야?", "The road is packed. Are they queueing for something?", "道がぎゅうぎゅうだ。何の行列？"},
    {"lesson_road_02", "서른 명쯤 비켜 달라고 하면 돼요. 검으로요.", "We'll ask some thirty of them to step aside. With the sword.", "三十人ほどどいてもらいましょう。剣で。"},
    {"lesson_road_03", "정중하게 말이지. 맡겨 줘!", "Politely, of course. Leave it to me!", "礼儀正しくね。まかせて！"},
}};

// Tells how the companions join, in blocks numbered like the lessons and added to the same group.
// The scenes lean on each other. The stranger of the contact scene leaves without giving her name,
// and gives it only in the summoner scene, so no earlier line may reveal it. That last scene also
// recalls the wizard's snacks, the warrior's stage and the shooter's naps, and makes sense only
// after their blocks. Only two wizard lines take the player's name through "{0}"; a name that is
// dropped from one translation would be missing in that language alone.
static const Add company{Script, {
    {"party_contact_01", "거기, 잠시만요. 그 검, 무대 소품이죠?", "You there, one moment. That sword is a stage prop, isn't it?", "そこのあなた、少しよろしい？その剣、舞台の小道具でしょう？"},
    {"party_contact_02", "진짜예요! …지난주부터는요.", "It's real! …Since last week.", "本物です！…先週からは。"},
    {"party_contact_03", "후후. 저도 저 앞의 대장에게 볼일이 있답니다. 함께 등장할까요?", "Is it now. I have business with the captain up ahead myself. Shall we make an entrance together?", "ふふ。私もこの先の隊長に用があるの。ご一緒に登場しましょうか？"},
    {"party_contact_04", "보는 사람이 있으면 더 잘 싸우는 편이에요!", "I fight better with an audience!", "見てくれる人がいると強くなるんです！"},
    {"party_contact_05", "훌륭한 막이었어요. 하지만 제 장면은 여기까지.", "A splendid act. But this is where my scene ends.", "すばらしい幕でした。でも私の場面はここまで。"},
    {"party_contact_06", "벌써요? 아직 이름도 못 들었는데!", "Already? I never even heard your name!", "もう？まだ名前も聞いてないのに！"},
    {"party_contact_07", "퇴장은 언제나 우아하게. 앙코르에서 만나요.", "One should always leave gracefully. I'll see you at the encore.", "退場はいつも優雅に。アンコールで会いましょう。"},

    {"party_wizard_01", "조심해요, {0}! 뒤에서 뭔가 타는 냄새가 나요!", "Careful, {0}! Something is burning behind us!", "気をつけて、{0}！後ろで何か焦げてます！"},
    {"party_wizard_02", "내 목도리 아니지? 아니라고 해 줘!", "Not my scarf! Tell me it isn't my scarf!", "私のマフラーじゃないよね？違うって言って！"},
    {"party_wizard_03", "죄, 죄송해요! 접어 둔 불꽃이 펴져 버렸어요!", "S-sorry! One of my folded flames came undone!", "ご、ごめんなさい！折っておいた炎が開いちゃいました！"},
    {"party_wizard_04", "…불을 접는다고?", "…You fold fire?", "…炎を、折る？"},
    {"party_wizard_05", "네. 모자에 넣고 다니기 좋거든요. 간식 옆에요.", "Yes. It keeps nicely in a hat. Next to the snacks.", "はい。帽子にしまいやすいんです。おやつの隣に。"},
    {"party_wizard_06", "{0}만 괜찮다면 저는 좋아요. 간식이 있다잖아요!", "If {0} doesn't mind, I'm all for it. She has snacks!", "{0}さえよければ私は賛成です。おやつがあるんですよ！"},

    {"party_warrior_01", "저기… 무대가 이쪽으로 걸어와요.", "Um… There is a stage walking towards us.", "あの…舞台がこっちに歩いてきます。"},
    {"party_warrior_02", "무대가? 걸어서?", "A stage? Walking?", "舞台が？歩いて？"},
    {"party_warrior_03", "비켜라! 아, 미안하네. 내려놓을 자리를 찾고 있었지.", "Make way! Ah, pardon me. I was looking for a place to put this down.", "どいたどいた！おっと失礼。下ろす場所を探しておった。"},
    {"party_warrior_04", "방금 적 위에 내려놓으셨어요.", "You just put it down on the enemy.", "今、敵の上に下ろしましたよ。"},
    {"party_warrior_05", "허허! 이런 걸 두고 무대를 휘어잡는다고 하지!", "Ha! That is what I call bringing the house down!", "はっは！これぞ舞台の重みというやつじゃ！"},
    {"party_warrior_06", "…제 불보다 무서운 농담이 왔어요.", "…His jokes are scarier than my fire.", "…私の炎より怖い冗談が来ました。"},

    {"party_shooter_01", "…쿨.", "…Zzz.", "…すう。"},
    {"party_shooter_02", "저기요? 여기 길 한가운데인데요.", "Hello? You are in the middle of the road.", "あのー？ここ、道の真ん中ですけど。"},
    {"party_shooter_03", "…안 잤어. 조준하는 중이야.", "…I wasn't asleep. I'm taking aim.", "…寝てない。狙ってるところ。"},
    {"party_shooter_04", "눈을 감고요?!", "With your eyes closed?!", "目を閉じて？！"},
    {"party_shooter_05", "맞았어! 한가운데야!", "A hit! Right in the middle!", "当たった！ど真ん中だ！"},
    {"party_shooter_06", "…그럼 같이 갈게. 도착하면 깨워 줘.", "…I'll come along, then. Wake me when we get there.", "…じゃあ一緒に行く。着いたら起こして。"},

    {"party_summoner_01", "앙코르를 외치는 소리가 들려서요.", "I thought I heard somebody call for an encore.", "アンコールの声が聞こえましたので。"},
    {"party_summoner_02", "돌아왔다! 이번엔 이름을 꼭 들을 거예요!", "You came back! And this time I want your name!", "帰ってきた！今度こそ名前を聞きますからね！"},
    {"party_summoner_03", "오리엘. 혼자 하는 퇴장은 오늘로 끝이랍니다.", "Oriel. And I am done with leaving alone.", "オリエル。ひとりで退場するのは今日でおしまい。"},
    {"party_summoner_04", "간식, 나눠 드릴게요!", "I'll share my snacks with you!", "おやつ、分けてあげます！"},
    {"party_summoner_05", "무대는 내가 옮기지!", "I'll carry the stage!", "舞台はわしが運ぼう！"},
    {"party_summoner_06", "…낮잠 자리, 넓혀 둘게.", "…I'll make room. For naps.", "…昼寝の場所、空けとく。"},
    {"party_summoner_07", "이제 우리, 진짜 극단이네!", "Now we are a proper company!", "これで私たち、本物の一座だね！"},
}};
