// Two evenings with each companion. A choice decides only what is answered.
#include "content.h"

namespace {

using enum eExpressionType;

// Lines are listed in the order they are spoken. Choices come one after another, and their answers
// follow in the same order.
struct Line {
    int talker;  ///< 0 the companion, 1 Vesperin
    eExpressionType face;
    Text text;
    // Counts from 1 in the order the choices are listed. With 0 the line is said whatever was
    // chosen.
    int branch = 0;  ///< said only after this choice
    bool choice = false;
};
// An evening with one companion. The number, 1 or 2, settles which list its lines go to, the level
// that unlocks it and the size of the reward.
struct Story {
    // Together they form the text key, so a pair must not occur twice.
    int id, number;
    const char* land;
    Text title;
    std::vector<Line> lines;
};

// clang-format off
const Story stories[] = {
    {130000, 1, "thorn/view", {"거꾸로 된 지도", "The Upside-down Map", "逆さの地図"},
     {{0, eSerious, {"고백할 게 있어요. 저, 지도를 못 읽어요.", "I have a confession. I can't read maps.",
      "告白があります。私、地図が読めません。"}},
      {1, eSurprised,
       {"삼백 년이나 길잡이였다며!", "You said you'd been a guide for three hundred years!",
        "三百年も道案内だったんでしょ！"}},
      {1, eNormal, {"괜찮아, 같이 헤매자.", "That's fine. We'll get lost together.", "いいよ、一緒に迷おう。"}, 0,
       true},
      {1, eLaugh, {"알고 있었어.", "I knew.", "知ってたよ。"}, 0, true},
      {0, eShame, {"…그 말이 제일 좋은 길이네요.", "…That is the best road I know.", "…その言葉が一番いい道ですね。"},
       1},
      {0, eAbsurd, {"네? 언제부터요?", "What? Since when?", "えっ？いつから？"}, 2}}},
    {130000, 2, "lion/view", {"앵초가 피는 날", "The Day Primroses Bloom", "桜草の咲く日"},
     {{0, eNormal, {"요정은 처음 만난 꽃으로 모자를 만들어요.",
      "A fairy makes her cap from the first flower she meets.", "妖精は最初に出会った花で帽子を作るんです。"}},
      {1, eNormal, {"그럼 프림은 앵초였구나.", "So yours was a primrose.", "じゃあプリムは桜草だったんだ。"}},
      {0, eLaugh,
       {"다음 모자는 당신의 목도리 색으로 할래요.", "My next one shall be the colour of your scarf.",
        "次はあなたのマフラーの色にします。"}}}},
    {140000, 1, "lion/view", {"불탄 책장", "The Burnt Page", "焼けたページ"},
     {{0, eSadness, {"어릴 때, 도서관을 태운 적이 있어요.", "I burned down a library once, when I was small.",
      "小さい頃、図書館を燃やしたことがあるの。"}},
      {1, eSerious, {"일부러 그런 건 아니잖아.", "You didn't mean to.", "わざとじゃないでしょ。"}, 0, true},
      {1, eNormal, {"남은 책은 있었어?", "Were any books left?", "残った本はあった？"}, 0, true},
      {0, eSorry,
       {"그래서 불을 접는 법을 배웠어요. 다시는 번지지 않게.",
        "That is why I learned to fold fire. So that it never spreads.",
        "だから炎の折り方を覚えたの。二度と広がらないように。"},
       1},
      {0, eShame,
       {"한 권요. 지금도 모자 속에 있어요.", "One. I still keep it in my hat.", "一冊だけ。今も帽子の中に。"}, 2}}},
    {140000, 2, "dark/view", {"별을 세는 밤", "Counting Stars", "星を数える夜"},
     {{0, eExcitement, {"저 별, 제가 접은 불꽃이랑 닮았어요!", "That star looks like one of my folded flames!",
      "あの星、私の折った炎に似てる！"}},
      {1, eLaugh,
       {"그럼 이름을 붙이자. 타니아 별.", "Then let's name it. Tania's star.", "じゃあ名前をつけよう。タニア星。"}},
      {0, eShame,
       {"…옆의 작은 별은 당신 거예요.", "…The little one beside it is yours.", "…隣の小さい星はあなたの。"}}}},
    {140001, 1, "sweet/view", {"무거운 농담", "A Heavy Joke", "重い冗談"},
     {{0, eLaugh, {"망치가 왜 무거운지 아나? 책임감이 실려서!", "Why is a mallet heavy? It carries responsibility!",
      "槌がなぜ重いか知ってるか？責任を背負ってるからさ！"}},
      {1, eLaugh2, {"하하하!", "Hahaha!", "あはは！"}, 0, true},
      {1, eAbsurd, {"…음.", "…Hm.", "…うーん。"}, 0, true},
      {0, eExcitement, {"자네, 사람 볼 줄 아는군!", "You know good company!", "お前さん、分かってるな！"}, 1},
      {0, eDifficulty,
       {"딸아이도 그렇게 대답했지. 똑같구먼.", "My daughter said just that. Just the same.",
        "娘もそう答えたもんだ。そっくりだ。"},
       2}}},
    {140001, 2, "lion/view", {"딸의 편지", "A Letter from Home", "娘の手紙"},
     {{0, eNormal, {"편지가 왔는데… 눈에 먼지가 들어가서 못 읽겠네.", "A letter came… but there's dust in my eyes.",
      "手紙が来たが…目にごみが入って読めん。"}},
      {1, eNormal, {"제가 읽어 드릴게요.", "I'll read it to you.", "読んであげるよ。"}},
      {0, eSadness,
       {"천천히 부탁하네. 아주 천천히.", "Slowly, please. Very slowly.", "ゆっくり頼む。うんとゆっくりな。"}}}},
    {140002, 1, "dark/view", {"감은 눈", "Closed Eyes", "閉じた目"},
     {{0, eSleepy, {"눈을 뜨면 너무 많이 보여.", "With my eyes open I see too much.", "目を開けると見えすぎる。"}},
      {1, eSurprised, {"그래서 늘 감고 있는 거야?", "Is that why they're always closed?", "だからいつも閉じてるの？"}},
      {0, eNormal, {"응. 과녁만 보이면 되니까.", "Mm. The target is all I need.", "うん。的だけ見えればいい。"}}}},
    {140002, 2, "thorn/view", {"꿈속의 명중", "Bullseye in a Dream", "夢の中の的中"},
     {{0, eSerious, {"딱 한 번, 빗나간 적이 있어.", "I missed once. Only once.", "一度だけ、外したことがある。"}},
      {1, eNormal, {"무엇을 쐈는데?", "What was the target?", "何を撃ったの？"}},
      {0, eShame,
       {"작별 인사. …너한테는 안 쏠 거야.", "A goodbye. …I won't aim one at you.", "さよなら。…君には撃たない。"}}}},
    {140003, 1, "dark/view", {"부채 뒤의 얼굴", "The Face behind the Fan", "扇の裏の顔"},
     {{0, eNormal, {"내가 부르는 배우들은 모두 내 동료였단다.", "The actors I call were all my friends.",
      "私が呼ぶ役者は、みんな仲間だったの。"}},
      {1, eSadness, {"보고 싶겠다.", "You must miss them.", "会いたいよね。"}},
      {0, eLaugh, {"그래서 매일 부르는 거지.", "That is why I call them every day.", "だから毎日呼ぶのよ。"}}}},
    {140003, 2, "sweet/view", {"마지막 앙코르", "The Last Encore", "最後のアンコール"},
     {{0, eSerious, {"막이 내리면 나는 떠나려고 했단다.", "I meant to leave when the curtain fell.",
      "幕が下りたら去るつもりだったの。"}},
      {1, eShouting, {"안 돼! 다음 공연도 있잖아!", "No! There's the next show!", "だめ！次の公演もあるんだよ！"}},
      {0, eLaugh2,
       {"어머, 앙코르를 받으면 어쩔 수 없지.", "Well then. One cannot refuse an encore.",
        "あら、アンコールなら仕方ないわね。"}}}},
};
// clang-format on

}  // namespace

// Flattens each story into one row per line. What belongs to the whole story, such as reward,
// background and unlock level, is repeated in every row.
void addStories(Content& c) {
    for (auto& story : stories) {
        // The first evening of companion 130000 becomes story_130000_1. Title, sprite and the keys
        // of the lines are all built on it.
        const std::string key = "story_" + std::to_string(story.id) + "_" + std::to_string(story.number);
        c.texts.name(key, story.title);
        auto& list = c.tables.serializableFavorabilityStoryData;
        // Two counters: step can stay the same for several lines, while number grows with each and
        // keeps the script keys distinct.
        int step = 0, number = 0;
        bool choosing = false;
        for (auto& line : story.lines) {
            // Choices stand at the same step, and so do the answers to them.
            const bool answer = line.branch > 1;
            // The first line stays at step 0, and later ones advance unless they share a step. The
            // Upside-down Map runs 0, 1, 2, 2, 3, 3: two lines, two choices, two answers. The
            // answer to choice 1 opens the new step and the answer to choice 2 joins it, so this
            // works for answers of one line each. A second line for choice 1 would push the answer
            // to choice 2 a step further.
            if (number && !(line.choice && choosing) && !answer) step++;
            // Set only after the test above, which needs to know about the line before.
            choosing = line.choice;
            FavorabilityStoryData& row = (story.number == 1 ? list.datas_story1 : list.datas_story2).emplace_back();
            // The first evening opens at level 3, the second at 6.
            row.unlock_level = story.number == 1 ? 3 : 6;
            row.story_step = story.number;
            row.target_character_id = story.id;
            row.reward_item_id = 310001;
            // 100 for the first evening and 200 for the second, of the same item.
            row.reward_item_amount = 100 * story.number;
            row.ui_background_name = story.land;
            row.ui_sprite_name = key;
            row.step = step;
            row.is_select = line.choice;
            row.select_step = line.branch;
            // The companion speaks under the story's own id, and talker 1 always under 100000.
            row.target_talker_id = line.talker ? 100000 : story.id;
            row.expression_type = line.face;
            // The number is raised here, after the step test has used it to recognise the first
            // line. Keys therefore start at 1, as in story_130000_1_1.
            row.textcode_script = c.texts.script(key + "_" + std::to_string(++number), line.text);
            // Holds the key of the story's title, registered above, and not the name of the
            // speaker.
            row.textcode_name = key;
        }
    }
}
