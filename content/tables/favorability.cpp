// How close the companions are to the hero, what that gives, and who they are.
#include "content.h"

namespace {

using namespace itemId;

// Sizes closeness and the words in each profile, while the loops read those arrays at level - 1. A
// higher lastLevel therefore needs one more name here and one more line from each character.
constexpr int lastLevel = 10, lastAwakening = 20;

const Text closeness[lastLevel] = {{"서먹한 사이", "Strangers", "よそよそしい仲"},
                                   {"인사하는 사이", "Nodding Acquaintances", "あいさつする仲"},
                                   {"차 한 잔", "A Cup of Tea", "お茶の仲"},
                                   {"길동무", "Fellow Travellers", "旅の道連れ"},
                                   {"친구", "Friends", "友だち"},
                                   {"비밀을 나누는 사이", "Keepers of Secrets", "秘密を分け合う仲"},
                                   {"믿는 친구", "Trusted Friends", "信じ合う友"},
                                   {"둘도 없는 친구", "Best Friends", "かけがえのない友"},
                                   {"한 무대의 짝", "Partners on Stage", "ひとつの舞台の相棒"},
                                   {"황금시간의 약속", "Promise of the Golden Hour", "黄金の刻の約束"}};

// One character as written down by hand; addProfile, addRewards and addAwakening turn it into
// rows. The initialisers below follow the order of these fields, so a field can't move without
// them.
struct Profile {
    int id;
    eCharacterType type;
    float height, weight;
    int age;
    // Free text that is copied as it stands, not codes: the fairy's blood is morning dew. The
    // birthday is month and day, as in 10.31.
    const char *size, *blood, *birthday;
    int favourite;  ///< the trade good that counts double
    Text personality, stars;
    // One line for each level of closeness: words[0] belongs to level 1 and words[9] to level 10.
    Text words[lastLevel];
};

// clang-format off
const Profile profiles[] = {
    {heroId, eCharacterType::CT_PLAYER, 148, 41, 14, "작고 날쌤", "O", "10.31", 355000,
     {"지고는 못 산다", "Hates to lose", "負けず嫌い"}, {"전갈자리", "Scorpio", "さそり座"},
     {{"막이 오르면 떨리지 않아.", "Once the curtain's up, I don't tremble.", "幕が上がれば震えない。"},
      {"목도리는 엄마가 떠 주셨어.", "My mother knitted this scarf.", "マフラーは母さんが編んでくれた。"},
      {"오늘도 한 스테이지 더!", "One more stage today!", "今日ももうひとステージ！"},
      {"검보다 무거운 건 약속이야.", "A promise is heavier than a sword.", "剣より重いのは約束だよ。"},
      {"프림이 또 길을 잃었어.", "Prim got lost again.", "プリムがまた迷子だ。"},
      {"무서울 땐 크게 노래해.", "When I'm scared I sing loudly.", "怖い時は大きな声で歌う。"},
      {"너랑 있으면 든든해.", "I feel safe with you.", "君といると心強い。"},
      {"혼자였으면 못 왔을 거야.", "I'd never have made it alone.", "ひとりなら来られなかった。"},
      {"마지막 장면은 같이 보자.", "Let's see the last scene together.", "最後の場面は一緒に見よう。"},
      {"고마워. 정말로.", "Thank you. Truly.", "ありがとう。本当に。"}}},
    {fairyId, eCharacterType::CT_FAIRY, 17, 60, 312, "찻잔에 쏙", "아침 이슬", "3.21", 355002,
     {"길치지만 자신만만", "Lost, but never in doubt", "方向音痴でも自信満々"}, {"양자리", "Aries", "おひつじ座"},
     {{"이쪽이에요! 아마도!", "This way! Probably!", "こっちです！たぶん！"},
      {"모자 만지지 마세요.", "Please don't touch the cap.", "帽子に触らないで。"},
      {"요정은 잠을 꽃 속에서 자요.", "Fairies sleep inside flowers.", "妖精は花の中で眠るんです。"},
      {"지도는 거꾸로 봐도 지도예요.", "An upside-down map is still a map.", "逆さでも地図は地図です。"},
      {"당신 어깨가 제일 편해요.", "Your shoulder is the best seat.", "あなたの肩が一番楽です。"},
      {"사실 저, 어둠이 무서워요.", "To be honest, the dark scares me.", "本当は暗いのが怖いんです。"},
      {"날개가 간지러우면 비가 와요.", "When my wings itch, it rains.", "羽がかゆいと雨が降ります。"},
      {"제가 없으면 심심하죠?", "You'd be bored without me.", "私がいないと退屈でしょ？"},
      {"삼백 년 중에 지금이 제일 좋아요.", "Of my three hundred years, I like this one best.",
       "三百年で今が一番好き。"},
      {"끝까지 길을 비출게요.", "I'll light your way to the end.", "最後まで道を照らします。"}}},
    {firstCompanionId, eCharacterType::CT_PARTY, 152, 43, 19, "모자가 절반", "A", "7.07", 355004,
     {"다정한 덜렁이", "Kind and clumsy", "優しいうっかり者"}, {"게자리", "Cancer", "かに座"},
     {{"불 조심하세요. 저 말이에요.", "Beware of fire. Of me, that is.", "火の用心。私のことです。"},
      {"모자 속은 비밀이에요.", "What's in the hat is secret.", "帽子の中は秘密です。"},
      {"쿠키, 반 드릴까요?", "Half my cookie?", "クッキー、半分どうぞ。"},
      {"불꽃은 접는 순서가 중요해요.", "With flames, the order of folds matters.", "炎は折る順番が大事。"},
      {"책은 태우지 않아요. 이제는요.", "I don't burn books. Any more.", "本は燃やしません。もう。"},
      {"제 마법, 무섭지 않아요?", "Doesn't my magic scare you?", "私の魔法、怖くないですか？"},
      {"같이 별을 세어요.", "Let's count stars.", "一緒に星を数えましょう。"},
      {"당신 덕분에 불이 따뜻해졌어요.", "You made my fire warm.", "あなたのおかげで火が温かい。"},
      {"이 모자, 당신한테 맡길게요.", "I'll leave the hat with you.", "この帽子、預けます。"},
      {"영원히 꺼지지 않는 불도 있어요.", "Some fires never go out.", "消えない火もあるんです。"}}},
    {firstCompanionId + 1, eCharacterType::CT_PARTY, 138, 92, 51, "술통 그 자체", "B", "1.15", 355001,
     {"호탕하고 눈물 많음", "Hearty, quick to weep", "豪快で涙もろい"}, {"염소자리", "Capricorn", "やぎ座"},
     {{"망치 들어 볼 텐가?", "Care to lift my mallet?", "槌を持ってみるか？"},
      {"수염이 곧 사나이다!", "The beard makes the man!", "ひげこそ男じゃ！"},
      {"무대는 무릎으로 드는 거야.", "Lift a stage with your knees.", "舞台は膝で持つんじゃ。"},
      {"농담 하나 들어 보겠나?", "Want to hear a joke?", "冗談をひとつどうじゃ？"},
      {"울긴 누가 울어!", "Who's crying? Not me!", "誰が泣くか！"},
      {"딸아이가 자네만 했지.", "My daughter was your size once.", "娘がお前さんくらいだった。"},
      {"자네 등은 내가 지킨다.", "I've got your back.", "背中はわしが守る。"},
      {"한 잔은 우유로 하지.", "Make mine a milk.", "わしの一杯は牛乳で頼む。"},
      {"이 망치에 자네 이름을 새겼네.", "I carved your name on my mallet.", "槌にお前さんの名を彫った。"},
      {"가족이란 이런 거지.", "This is what family is.", "家族とはこういうものじゃ。"}}},
    {firstCompanionId + 2, eCharacterType::CT_PARTY, 160, 49, 22, "갈대처럼 호리호리", "AB", "11.30", 355005,
     {"졸린 천재", "A drowsy genius", "眠たい天才"}, {"사수자리", "Sagittarius", "いて座"},
     {{"…안 자.", "…Not asleep.", "…寝てない。"},
      {"바람 소리로 다 보여.", "I see it all in the wind.", "風の音で全部見える。"},
      {"고글은 장식이야.", "The goggles are for show.", "ゴーグルは飾り。"},
      {"한 발이면 돼.", "One shot will do.", "一発でいい。"},
      {"베개, 좋은 거 알아?", "Know any good pillows?", "いい枕、知ってる？"},
      {"눈을 뜨면 꿈이 끝나잖아.", "Open your eyes and the dream ends.", "目を開けたら夢が終わる。"},
      {"네 발소리는 기억해.", "I know your footsteps.", "君の足音は覚えた。"},
      {"지켜보고 있었어. 늘.", "I was watching over you. Always.", "見守ってた。ずっと。"},
      {"너한테만 보여 줄게.", "I'll show only you.", "君にだけ見せる。"},
      {"…네 얼굴, 이렇게 생겼구나.", "…So that's your face.", "…君の顔、こうだったんだ。"}}},
    {firstCompanionId + 3, eCharacterType::CT_PARTY, 171, 55, 28, "길고 우아함", "O", "5.05", 355006,
     {"우아하고 짓궂음", "Graceful and teasing", "優雅でいたずら好き"}, {"황소자리", "Taurus", "おうし座"},
     {{"어머, 관객이 왔네.", "Oh my, an audience.", "あら、お客様ね。"},
      {"부채 뒤는 비밀이야.", "Behind the fan lies a secret.", "扇の裏は秘密よ。"},
      {"퇴장은 등장보다 어렵단다.", "An exit is harder than an entrance.", "退場は登場より難しいの。"},
      {"옛 배우들이 널 좋아하네.", "The old actors like you.", "昔の役者たちが気に入ったって。"},
      {"나도 한때는 주인공이었지.", "I played the lead once.", "私も昔は主役だったわ。"},
      {"외로움도 연기할 수 있단다.", "One can act away loneliness, too.", "寂しさも演じられるの。"},
      {"너에겐 대본이 필요 없구나.", "You need no script.", "あなたに台本はいらないわね。"},
      {"다시 무대에 서고 싶어졌어.", "You make me want the stage again.", "また舞台に立ちたくなった。"},
      {"이 부채, 네가 접어 주렴.", "Fold this fan for me.", "この扇、あなたがたたんで。"},
      {"이번 막은 끝내고 싶지 않아.", "I don't want this act to end.", "この幕は終わらせたくない。"}}},
};
// clang-format on

void addProfile(Content& c, const Profile& profile) {
    // Start of the text keys of this character. The suffixes _personality, _stars and _1 to _10
    // keep them apart; the bare key is left for the introduction.
    const std::string key = "friend_" + std::to_string(profile.id);
    CharacterFavorabilityData& row = add(c.tables.serializableCharacterFavorabilityData);
    row.target_character_id = profile.id;
    row.target_character_type = profile.type;
    // The level of closeness from which each part of the profile is open. These must stay within
    // lastLevel, since the rating table has no row for a higher level.
    row.birthday_unlock_level = 1;
    row.height_unlock_level = row.constellation_unlock_level = 2;
    row.blood_type_unlock_level = row.age_unlock_level = 3;
    row.weight_unlock_level = row.body_size_unlock_level = 5;
    row.story1_unlock_level = 3;
    row.story2_unlock_level = 6;
    row.height = profile.height;
    row.weight = profile.weight;
    row.age = profile.age;
    row.body_size = profile.size;
    row.blood_type = profile.blood;
    row.birthday = profile.birthday;
    row.personality = c.texts.name(key + "_personality", profile.personality);
    row.constellation = c.texts.name(key + "_stars", profile.stars);
    row.favorite_item_id = profile.favourite;
    // Spells out the key under which the personality was registered just above. If one of the two
    // changes, the other must follow.
    row.textcode_name = key + "_personality";
    // The personality is used twice: as a name above and here as the introduction.
    row.textcode_introduce = c.texts.explain(key, profile.personality);
    // The position in the list stands for the level, so the lines must be added in rising order.
    // The key counts from 1, the array from 0.
    for (int i = 0; i < lastLevel; i++)
        row.textcode_one_words.push_back(c.texts.name(key + "_" + std::to_string(i + 1), profile.words[i]));
}

// Splits each level into three steps with a reward at the end of each. ends must hold the last
// point of each level in order, lastLevel entries in all, which is why addFavorability fills it
// before calling this.
void addRewards(Content& c, int id, const std::vector<float>& ends) {
    // The gifts go round every six steps, which is two levels. Odd levels thus give the first
    // three and even levels the last three.
    const std::pair<int, double> gifts[] = {{ruby, 20},         {equipmentDraw, 1}, {transcendentalStone, 2},
                                            {fairyGearDraw, 1}, {townCoin, 20},     {magicStoneDraw, 1}};
    // Runs on from level to level, so each character gets steps 1 to 30 and not 1 to 3 ten times.
    int step = 0;
    for (int level = 1; level <= lastLevel; level++)
        for (int part = 1; part <= 3; part++) {
            // A level begins one point after the last one ended; level 1 has nothing before it and
            // begins at 0.
            const float from = level == 1 ? 0 : ends[size_t(level - 2)] + 1;
            FavorabilityPerRewardData& row = add(c.tables.serializableFavorabilityPerRewardData);
            row.target_id = id;
            row.step = ++step;
            row.favorability_level = level;
            // Multiplying before dividing lets the third step land exactly on the end of the
            // level. Level 2 runs from 100 to 499 and gives 233, 366 and 499. Level 3 runs from
            // 500 to 1399, where the cast drops the fractions: 799, 1099 and 1399.
            row.target_point = int(from + (ends[size_t(level - 1)] - from) * float(part) / 3);
            row.rating_reward_item_id = ruby;
            // Paid at each of the three steps besides the gift below, so level 2 brings 3 times 60
            // rubies.
            row.rating_reward_item_amount = 30 * level;
            // step has already been raised for this row, hence the - 1: step 1 takes gifts[0], and
            // step 7 takes it again.
            auto [item, amount] = gifts[size_t(step - 1) % std::size(gifts)];
            row.reward_item_id = item;
            // Whole-number division makes the gifts grow in jumps: once the amount up to level 3,
            // twice from 4 to 7, three times from 8 on. The 20 rubies of level 5 become 40.
            row.reward_item_amount = amount * (1 + level / 4);
        }
}

/// Each character's levels name one stat, so that a result can compare them.
void addAwakening(Content& c, const Profile& profile) {
    using enum ESTATUS_TYPE;
    // Value for one level of awakening. There are four stats for six profiles, so the fifth and
    // sixth characters share theirs with the first and second.
    const std::pair<ESTATUS_TYPE, float> gives[] = {
        {ST_DAMAGE, 3}, {ST_HEALTH_POINT, 3}, {ST_CRITICAL_DAMAGE, 5}, {ST_ATTACK_SPEED, 1}};
    // Level 0 is the state before the first awakening and needs its own row, since that row holds
    // the cost and the chance of reaching level 1. This makes 21 rows for each character.
    for (int level = 0; level <= lastAwakening; level++) {
        FavorabilityAwakeningPerLevelData& row = add(c.tables.serializableFavorabilityAwakeningPerLevelData);
        row.target_id = profile.id;
        row.max_level = lastAwakening;
        row.target_level = level;
        row.required_item_id = memoryPiece;
        // The + 1 keeps level 0 from being free: it costs 1000 a piece, level 1 costs 2000.
        row.cost_per_piece = 1000 * (level + 1);
        // The divisor grows by one every four levels: 0.5 for levels 0 to 3, 0.25 for 4 to 7.
        row.probability_per_piece = 0.5f / float(1 + level / 4);  // the first awakenings want a few hundred pieces
        // The place in profiles picks the stat, so profile must refer to an element of that array;
        // a copy would make the subtraction meaningless. Reordering profiles hands out the stats
        // anew.
        std::tie(row.increase_status_type, row.increase_status_value) =
            gives[size_t(&profile - profiles) % std::size(gives)];
        // Scales the value for one level that was just stored, so it has to come after the tie.
        // Level 0 gives 0, and level 20 of critical damage gives 100.
        row.increase_status_value *= float(level);
        // A new picture every five levels: awakening-1 for levels 0 to 4, and awakening-5 for
        // level 20 alone.
        row.icon_name = "awakening-" + std::to_string(1 + level / 5);
        row.textcode_name = "awakening";
        row.textcode_explain = "awakening";
    }
}

}  // namespace

// Builds the levels of closeness first, because the rewards of each character are measured against
// their ends. The awakening texts are registered here once, as the rows of all characters name the
// same key.
void addFavorability(Content& c) {
    c.texts.name("awakening", {"깨어난 기억", "Awakened Memory", "目覚めた記憶"});
    c.texts.explain(
        "awakening",
        {"기억의 조각을 마법진에 놓아 잊었던 기억을 깨운다. 조각마다 확률이 오르고, 연달아 누르면 한 번에 더 많이 "
         "놓는다.",
         "Add pieces to the circle to wake a forgotten memory. Each piece raises the chance; quick touches add more at "
         "once.",
         "かけらを魔法陣に置き、忘れた記憶を呼び覚ます。かけらごとに確率が上がり、続けて押すとまとめて置ける。"});
    // Last point of each level so far; ends[0] belongs to level 1.
    std::vector<float> ends;
    for (int level = 1; level <= lastLevel; level++) {
        FavorabilityRatingData& row = add(c.tables.serializableFavorabilityRatingData);
        row.id = row.level = level;
        row.max_level = lastLevel;
        row.icon_name = "heart";
        row.textcode_name = c.texts.name("closeness_" + std::to_string(level), closeness[level - 1]);
        row.favorability_start = ends.empty() ? 0 : ends.back() + 1;
        // A level is 100 times its square wide, and both ends belong to it, hence the - 1. Level 1
        // covers 0 to 99, level 2 covers 100 to 499, level 3 covers 500 to 1399.
        row.favorability_end = row.favorability_start + float(100 * level * level) - 1;
        row.required_item_id = memoryPiece;
        row.required_item_amount = 50 * level;
        ends.push_back(row.favorability_end);
    }
    // The highest point, 38499, is known only once the last level is done, so it takes a second
    // pass to put it into the rows.
    for (auto& row : c.tables.serializableFavorabilityRatingData.datas) row.favorability_max = ends.back();
    // Must stay a reference: addAwakening works out the character's place from its address.
    for (auto& profile : profiles) {
        addProfile(c, profile);
        addRewards(c, profile.id, ends);
        addAwakening(c, profile);
    }
}
