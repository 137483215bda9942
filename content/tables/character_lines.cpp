// What the hero, the fairy and the companions say when they are touched, met in town, or given something.
#include "content.h"

namespace {

using enum ECHARACTER_SCRIPT_TYPE;

// Everything one character says, together with the values its rows have in common.
// addCharacterLines makes a row from each entry of lines and repeats id, type and icon on it, so a
// new character needs no more than another element in people.
struct Lines {
    int id;
    eCharacterType type;
    // Goes into icon_name as it stands. Where Check meets an icon_name it looks for a sprite with
    // icon/ in front, so "hero" needs a drawing named icon/hero.
    const char* icon;
    // Pairs and not a map, because a scene may come up more than once: the hero has two entries
    // for CST_POPUP and three for CST_TOWN, and each becomes a row of its own.
    std::vector<std::pair<ECHARACTER_SCRIPT_TYPE, Text>> lines;
};

// clang-format off
const Lines people[] = {
    {100000, eCharacterType::CT_PLAYER, "hero",
     {{CST_POPUP, {"준비됐어. 막을 올려 줘!", "I'm ready. Raise the curtain!", "準備できたよ。幕を上げて！"}},
      {CST_POPUP, {"이 목도리, 절대 안 벗어.", "The scarf stays on.", "このマフラーは絶対外さない。"}},
      {CST_TOWN, {"빵 냄새다! 저쪽이야!", "I smell bread! That way!", "パンの匂いだ！あっち！"}},
      {CST_TOWN, {"오늘은 누구를 도울까?", "Who shall we help today?", "今日は誰を助けようか？"}},
      {CST_TOWN, {"갑옷은 마을에서도 안 벗어.", "The armour stays on, even in town.", "鎧は町でも脱がないよ。"}},
      {CST_BATTLE, {"내 차례야!", "My turn!", "私の番だ！"}},
      {CST_FAVORABILITY_GIFT, {"나 주는 거야? 진짜?", "For me? Really?", "私にくれるの？本当？"}},
      {CST_FAVORABILITY_REWARD, {"이건 내가 주는 선물!", "And this is from me!", "これは私からの贈り物！"}}}},
    {130000, eCharacterType::CT_FAIRY, "fairy",
     {{CST_POPUP, {"길은 제가 알아요. 아마도요.", "I know the way. Probably.", "道なら知ってます。たぶん。"}},
      {CST_POPUP, {"간지러워요! 날개는 안 돼요!", "That tickles! Not the wings!", "くすぐったい！羽はだめ！"}},
      {CST_TOWN, {"꽃집이 어디더라…", "Where was the flower shop…", "お花屋さんはどこだっけ…"}},
      {CST_TOWN, {"분수에서 목욕해도 돼요?", "May I bathe in the fountain?", "噴水で水浴びしてもいい？"}},
      {CST_TOWN, {"여기선 길을 안 잃어요. 길이 하나니까!", "I can't get lost here. It's one street!", "ここなら迷いません。一本道だから！"}},
      {CST_BATTLE, {"빛이여, 왼쪽! 아니, 오른쪽!", "Light, go left! No, right!", "光よ、左！いえ、右！"}},
      {CST_FAVORABILITY_GIFT, {"우와, 저보다 커요!", "Wow, it's bigger than me!", "わあ、私より大きい！"}},
      {CST_FAVORABILITY_REWARD,
       {"꽃가루 말고 진짜 선물이에요.", "Not just pollen. A real present.", "花粉じゃなくて本物の贈り物です。"}}}},
    {140000, eCharacterType::CT_PARTY, "wizard",
     {{CST_POPUP, {"모자 속은 보지 마세요!", "No peeking into the hat!", "帽子の中は見ないで！"}},
      {CST_TOWN, {"쿠키가 구워지는 소리예요.", "That's the sound of cookies baking.", "クッキーの焼ける音です。"}},
      {CST_TOWN, {"도서관 책, 조금 그을렸어요.", "I singed the library book. A little.", "図書館の本、少し焦がしました。"}},
      {CST_TOWN, {"저 연기는 제 탓이 아니에요!", "That smoke isn't mine!", "あの煙は私じゃないです！"}},
      {CST_BATTLE, {"접고, 접고… 날아라!", "Fold, fold… and fly!", "折って、折って…飛べ！"}},
      {CST_FAVORABILITY_GIFT, {"태우지 않고 잘 쓸게요.", "I'll try not to burn it.", "燃やさず大事にします。"}},
      {CST_FAVORABILITY_REWARD, {"따뜻할 때 받으세요.", "Take it while it's warm.", "温かいうちにどうぞ。"}}}},
    {140001, eCharacterType::CT_PARTY, "warrior",
     {{CST_POPUP, {"수염은 만지지 말게!", "Hands off the beard!", "ひげに触るな！"}},
      {CST_TOWN, {"저 무대, 내가 옮겼지.", "I carried that stage, you know.", "あの舞台はわしが運んだんじゃ。"}},
      {CST_TOWN, {"대장간 망치 소리는 자장가지.", "That hammer is my lullaby.", "槌の音はわしの子守唄じゃ。"}},
      {CST_TOWN, {"아레나는 언제 다 짓는 건가?", "When will that arena be done?", "闘技場はいつできるんじゃ？"}},
      {CST_BATTLE, {"비켜라, 무거운 거 지나간다!", "Heavy load coming through!", "どけ、重いのが通るぞ！"}},
      {CST_FAVORABILITY_GIFT, {"크흠, 눈에 먼지가…", "Ahem. Dust in my eye…", "ごほん、目にごみが…"}},
      {CST_FAVORABILITY_REWARD, {"사양하지 말고 받아!", "Take it and don't argue!", "遠慮せず受け取れ！"}}}},
    {140002, eCharacterType::CT_PARTY, "shooter",
     {{CST_POPUP, {"…안 잤어.", "…I wasn't asleep.", "…寝てない。"}},
      {CST_TOWN, {"저 지붕, 낮잠 자기 좋겠다.", "Good roof for a nap.", "あの屋根、昼寝にいい。"}},
      {CST_TOWN, {"걷는 중… 자는 중…", "Walking… sleeping…", "歩いてる…寝てる…"}},
      {CST_TOWN, {"베개 가게는 없어?", "No pillow shop?", "枕屋はないの？"}},
      {CST_BATTLE, {"하나, 둘… 쿨.", "One, two… zzz.", "いち、に…すう。"}},
      {CST_FAVORABILITY_GIFT, {"베개야? …고마워.", "A pillow? …Thanks.", "枕？…ありがと。"}},
      {CST_FAVORABILITY_REWARD, {"꿈에서 주웠어. 너 가져.", "Found it in a dream. Yours.", "夢で拾った。あげる。"}}}},
    {140003, eCharacterType::CT_PARTY, "summoner",
     {{CST_POPUP, {"어머, 앙코르니?", "Oh, an encore?", "あら、アンコール？"}},
      {CST_TOWN, {"이 마을엔 극장이 필요하구나.", "What this town needs is a theatre.", "この町には劇場が必要ね。"}},
      {CST_TOWN, {"이 거리, 조명이 훌륭해.", "This street is beautifully lit.", "この通り、照明が見事ね。"}},
      {CST_TOWN, {"사인은 나중에 해 줄게.", "Autographs later, dears.", "サインはあとでね。"}},
      {CST_BATTLE, {"등장하렴, 옛 친구들.", "Enter, old friends.", "登場なさい、旧友たち。"}},
      {CST_FAVORABILITY_GIFT, {"꽃다발보다 낫구나.", "Better than a bouquet.", "花束より素敵ね。"}},
      {CST_FAVORABILITY_REWARD,
       {"분장실에서 찾은 거란다.", "I found it in my dressing room.", "楽屋で見つけたのよ。"}}}},
};
// clang-format on

}  // namespace

// Walks people from top to bottom and gives each line the next number, whoever speaks it. The
// number is the row's id and part of its text keys, so a line put in the middle moves the ids and
// keys of all lines after it. One added at the very end leaves the others as they are.
void addCharacterLines(Content& c) {
    // Stands outside both loops so that it runs on from one person to the next. The hero's eight
    // lines take 381000 to 381007, the fairy's eight follow from 381008, and the wizard begins at
    // 381016.
    int id = 381000;
    for (auto& person : people)
        for (auto& [scene, text] : person.lines) {
            // A spoken line has no separate name and explanation, so its text serves as both. The
            // two share the key item_381000 without a clash, because Texts keeps the kind as part
            // of the key.
            auto& row = addItem(c, c.tables.serializableCharacterScriptItemData, id, EITEM_TYPE::IT_SCRIPT,
                                ERATING_TYPE::RT_NONE, person.icon, text, text);
            row.target_id = person.id;
            row.character_type = person.type;
            row.character_script_type = scene;
            // Stores the text once more as a script, since Check looks for a textcode field with
            // "script" in its name among the scripts. The key must be made before id moves on, so
            // that line_381000 belongs to row 381000.
            row.textcode_script = c.texts.script("line_" + std::to_string(id), text);
            row.is_default = true;
            id++;
        }
}
