// The lines before and after the flashbacks. "{0}" is the player's name.
#include "texts.h"

// Registered as Script, apart from the names and notices, so these keys need to be unique only
// among scripts. A key is the memory's prefix and a two-digit place in its conversation: fire_01
// to fire_06 run in the order they stand here. A line put in between shifts the numbers after it,
// and whatever names those keys has to follow. Many lines answer the one before, as fire_05
// answers fire_04 and piece_07 answers piece_06, so a reworded line should be read with its
// neighbours in all three languages. The ScreenText rows hold views of these literals, which live
// as long as the program.
static const Add lines{Script, {
    // memory of fire
    {"fire_01", "타니아, 모자에서 뭐가 떨어졌어. 불에 탄 종잇장이네.", "Tania, this fell out of your hat. It's a burnt page.",
     "タニア、帽子から何か落ちたよ。焦げたページだ。"},
    {"fire_02", "아, 그건… 그날 탑에서 가져온 거예요.", "Oh, that's… from the tower. From that day.",
     "あ、それは…あの日、塔から持ってきた物です。"},
    {"fire_03", "글자가 빛나고 있어!", "The letters are glowing!", "文字が光ってる！"},
    {"fire_04", "제가 가진 가장 큰 불꽃이었는데, 그을리지도 못했어요.",
     "It was my biggest flame, and it didn't even singe him.", "一番大きな炎だったのに、焦げ目もつきませんでした。"},
    {"fire_05", "그땐 혼자였잖아. 다음엔 아니야.", "You were alone then. Next time you won't be.",
     "あの時はひとりだった。次は違うよ。"},
    {"fire_06", "맞아요. 다음엔 제가 부채질할게요!", "That's right. Next time I'll fan the flames!",
     "そうです。次は私があおぎます！"},

    // ancient memory
    {"ancient_01", "부채 든 손님이 이걸 떨어뜨렸어. 낡은 입장권이야.",
     "The lady with the fan dropped this. An old theatre ticket.", "扇の人がこれを落としたよ。古い入場券だ。"},
    {"ancient_02", "천 년 전 날짜예요! 앗, 빛이!", "It's dated a thousand years ago! Oh, it's shining!",
     "千年前の日付です！あっ、光が！"},
    {"ancient_03", "그 사람, 마왕이랑 아는 사이였어?", "She knows the demon king?", "あの人、魔王と知り合いなの？"},
    {"ancient_04", "다음에 만나면 물어봐요. 이름부터요.", "We'll ask her next time. Right after her name.",
     "次に会ったら聞きましょう。まず名前から。"},

    // piece of memory
    {"piece_01", "길에 편지가 떨어져 있어. 받는 사람이… 나네?", "There's a letter on the road. It's addressed to… me?",
     "道に手紙が落ちてる。宛名は…私？"},
    {"piece_02", "대본의 마지막 장이에요! 이게 왜 여기 있죠?",
     "It's the last page of the script! What is it doing here?", "台本の最後のページです！どうしてここに？"},
    {"piece_03", "결말을 미리 읽어도 돼?", "Is it all right to read the ending first?", "結末を先に読んでもいいの？"},
    {"piece_04", "그건 기억이에요. 지난번 공연의… 잠깐, 펴지 말아요!",
     "It's a memory. Of the last performance… Wait, don't open it!",
     "それは記憶です。前回の公演の…待って、開かないで！"},
    {"piece_05", "…지난번엔 그렇게 끝났어요. 다들 잊고 흩어졌죠.",
     "…That is how it ended last time. Everybody forgot, and went their separate ways.",
     "…前回はあんなふうに終わりました。みんな忘れて、散り散りに。"},
    {"piece_06", "그럼 다시 모으자. 결말은 고쳐 쓰면 돼.", "Then we'll find them again. Endings can be rewritten.",
     "じゃあ、またみんなを集めよう。結末は書き直せばいい。"},
    {"piece_07", "그래서 당신을 찾은 거예요. 이번엔 ‘아마도’ 없이요!",
     "That's why I came looking for you. And no 'probably' about it!",
     "だからあなたを探したんです。今度は「たぶん」なしで！"},

    // secret memories
    {"secret_01", "핀치, 방금 하늘에서 떨어진 거예요?", "Finch, did you just fall out of the sky?",
     "フィンチ、今、空から落ちてきた？"},

    // the power of the devil
    {"devil_01", "해를 붙잡고 있는 거였어. 저렇게 힘들어하면서.",
     "He is holding the sun in place. And it's wearing him out.", "太陽を押さえてたんだ。あんなに苦しみながら。"},

    // King of Thorns
    {"thorns_01", "기분을 풀어 주려고 전쟁을 한다고?", "He is going to war to cheer somebody up?",
     "元気づけるために戦争するの？"},
    {"thorns_02", "가시왕은 꽃다발 만드는 법을 모르거든요.", "The Thorn King never learned how to make a bouquet.",
     "茨の王は花束の作り方を知らないんです。"},
}};
