// Every stage has a monster with a name of its own, put together from these parts, and looks of its own.
#include "content.h"

namespace {

using Parts = std::vector<Text>;

// Hands each part to c.texts.name under a key made from the list's name and the part's place, and
// collects what comes back in the same order. The number is the result's size before the push,
// plus one, so the first temper is foe_temper_1 and the twelfth foe_temper_12. Putting a part in
// the middle of a list therefore renumbers every part after it. An empty list gives an empty
// result.
std::vector<std::string> keys(Content& c, const std::string& list, const Parts& parts) {
    std::vector<std::string> keys;
    for (auto& part : parts) keys.push_back(c.texts.name(list + "_" + std::to_string(keys.size() + 1), part));
    return keys;
}

// Soldiers: how they are changes with the chapter, what they are with the stage.
// clang-format off
const Parts tempers = {
    {"졸린", "Sleepy", "眠そうな"}, {"투덜대는", "Grumbling", "ぼやく"}, {"배고픈", "Hungry", "腹ぺこの"},
    {"으스대는", "Strutting", "いばった"},
    {"비에 젖은", "Rain-soaked", "雨にぬれた"}, {"삐걱대는", "Creaking", "きしむ"}, {"길 잃은", "Lost", "道に迷った"},
    {"노래하는", "Humming", "歌う"},
    {"구겨진", "Crumpled", "しわくちゃの"}, {"성난", "Angry", "怒れる"}, {"재빠른", "Nimble", "すばしこい"},
    {"별난", "Peculiar", "風変わりな"},
};
// A soldier's name has just two parts, a temper and one of these. Every Text here holds the
// Korean, English and Japanese wording in that order.
const Parts soldiers = {
    {"문지기", "Gatekeeper", "門番"}, {"북치기", "Drummer", "太鼓打ち"}, {"등불지기", "Lampbearer", "灯り持ち"},
    {"짐꾼", "Porter", "荷運び"},
    {"나팔수", "Bugler", "ラッパ吹き"}, {"파수꾼", "Watchman", "見張り"}, {"요리사", "Cook", "料理番"},
    {"심부름꾼", "Errand Runner", "使い走り"},
    {"깃발지기", "Flagbearer", "旗持ち"}, {"청소부", "Sweeper", "掃除番"}, {"목수", "Carpenter", "大工"},
    {"재봉사", "Tailor", "仕立屋"},
    {"우편배달부", "Postman", "郵便配達"}, {"광대", "Jester", "道化"}, {"보초", "Sentry", "歩哨"},
    {"검표원", "Ticket Taker", "もぎり"},
    {"소품 담당", "Prop Master", "小道具係"}, {"무대 담당", "Stagehand", "大道具係"},
};
// clang-format on

// The boss of a stage. The last of the middle parts belongs to the ninth stage of every chapter.
const Parts fames = {
    {"악명 높은", "Infamous", "悪名高き"}, {"무뚝뚝한", "Gruff", "無愛想な"},      {"콧수염", "Moustached", "口ひげの"},
    {"불같은", "Fiery", "炎のような"},     {"철면피", "Brazen", "鉄面皮の"},       {"교활한", "Sly", "ずる賢い"},
    {"우렁찬", "Thundering", "大声の"},    {"꺾이지 않는", "Unbending", "折れぬ"},
};
// The Japanese forms end in の, so that the title can follow without a joining word, as in 城壁の隊長. A
// new duty needs the same ending, and has to go in before Intermission, which must stay last.
const Parts duties = {
    {"성벽", "Rampart", "城壁の"},     {"다리", "Bridge", "橋の"},         {"종탑", "Belfry", "鐘楼の"},
    {"숲길", "Forest Road", "森道の"}, {"길목", "Intermission", "幕間の"},
};
// These close a boss's name, so unlike the Japanese duties they are plain nouns with nothing
// trailing.
const Parts titles = {
    {"대장", "Captain", "隊長"},   {"우두머리", "Chief", "頭領"},   {"감독관", "Overseer", "監督官"},
    {"반장", "Foreman", "親方"},   {"큰형님", "Big Brother", "兄貴"}, {"두목", "Master", "主"},
    {"고참", "Strongman", "怪力男"},
};

// The last stage of a chapter.
const Parts generalPlaces = {
    {"노을 언덕", "Sunset Hill", "夕焼け丘の"}, {"사탕 나루", "Candy Ferry", "飴の渡しの"},
    {"장미 골목", "Rose Lane", "薔薇小路の"},   {"달 없는 들", "Moonless Field", "月のない野の"},
    {"붉은 깃발", "Red Banner", "赤旗の"},      {"꿀 저수지", "Honey Reservoir", "蜜の池の"},
    {"가시 장벽", "Thorn Wall", "茨の壁の"},    {"까마귀 탑", "Crow Tower", "鴉の塔の"},
    {"낡은 극장", "Old Theatre", "古い劇場の"},
};
// The Japanese ranks carry no の, because they run straight into the general's title: 守備 and 将軍
// make 守備将軍.
const Parts generalRanks = {
    {"수비대", "Garrison", "守備"},   {"돌격대", "Vanguard", "突撃"}, {"친위대", "Household", "親衛"},
    {"원정대", "Expedition", "遠征"}, {"별동대", "Field", "野戦"},
};
// clang-format off
const Parts generals = {
    {"장군", "General", "将軍"}, {"대장군", "Marshal", "大将軍"}, {"사령관", "Commander", "司令官"},
};
// clang-format on

// The last stage of a world.
const Parts guardPlaces = {{"왕좌의", "Throne", "玉座の"},
                           {"휘장의", "Curtain", "緞帳の"},
                           {"왕관의", "Crown", "王冠の"},
                           {"심연의", "Abyss", "深淵の"}};
// A guard's name ends here: his place and one of these are all it has.
const Parts guards = {{"호위병", "Guard", "護衛兵"}, {"기사", "Knight", "騎士"}, {"그림자", "Shade", "影"}};
// clang-format off
const Parts reigns = {
    {"황금갈기", "Goldenmaned", "黄金のたてがみ"}, {"설탕심장", "Sugarhearted", "砂糖の心"},
    {"천 개의 가시", "Thousand-thorned", "千の茨"}, {"영원한 밤", "Ever-night", "永遠の夜"},
};
// clang-format on
const Parts crowns = {
    {"대륙의", "Continental", "大陸の"}, {"세계의", "Worldly", "世界の"}, {"막 너머의", "Offstage", "幕の向こうの"}};
// A ruler's name takes three parts, a reign, a crown and one of these, and the last is again a
// bare noun in all three languages.
const Parts rulers = {{"지배자", "Ruler", "支配者"}, {"폭군", "Tyrant", "暴君"}, {"제왕", "Emperor", "帝王"}};

/// Every monster figure has these looks: four colours besides its own, and five weapons and helmets that grow with the
/// world.
void addSkins(MonsterSkinReferenceData& skins) {
    // Number 0 gives an empty name, which stands for the figure's own look without a skin; 3 with
    // "color/" gives "color/3". The to_string branch makes the whole expression a std::string, so
    // the empty literal is turned into one too.
    auto look = [](const char* kind, int number) { return number ? kind + std::to_string(number) : ""; };
    // All the lists run in parallel: entry n of each belongs to entry n of stages. Each pass must
    // therefore push exactly once to every one of them, or all later stages would get the looks of
    // a neighbour.
    for (int stage = 1; stage <= 150; stage++) {
        // Both count from 0, hence the stage - 1. Stage 26 has chapter 25 / 10 = 2 and grade 25 /
        // 25 = 1; stage 150 reaches chapter 14 and grade 5, the highest weapon and helmet.
        const int chapter = (stage - 1) / 10, grade = (stage - 1) / 25;
        skins.stages.push_back(stage);
        // The colour runs through 0 to 4 and starts over every fifty stages, whatever the grade
        // does.
        skins.normal_monster_color_skin_names.push_back(look("color/", chapter % 5));
        // Two steps ahead of the soldiers in a cycle of five, so a boss never shares their colour
        // on his stage. In chapter 2 they wear color/2 and he wears color/4; in chapter 3 he is at
        // (3 + 2) % 5 = 0 and keeps his own.
        skins.boss_monster_color_skin_names.push_back(look("color/", (chapter + 2) % 5));
        skins.normal_monster_weapon_skin_name.push_back(look("weapon/", grade));
        // A boss is one grade ahead of his soldiers, so he has a weapon from the first stage on.
        // From stage 126 the soldiers are at grade 5 themselves, and the cap keeps him from asking
        // for a sixth weapon.
        skins.boss_monster_weapon_skin_name.push_back(look("weapon/", std::min(grade + 1, 5)));
        skins.normal_monster_armor_skin_name.push_back(look("helmet/", grade));
        skins.boos_monster_armor_skin_name.push_back(look("helmet/", std::min(grade + 1, 5)));
    }
    skins.loop_start_stage = 1;
}

}  // namespace

// Fills the name tables and then the skins. The names are assigned, but the skins are appended, so
// a second call would list all 150 stages twice. The part lists are built during static
// initialization, so this must not be called from the initializer of a global in another source
// file.
void addMonsterNames(Content& c) {
    auto& names = c.tables.serializableMonsterNameReferenceData;
    // Each kind of monster has three slots for name parts. Soldiers, and the guards below, use
    // two, and the empty list keeps the third slot in place.
    names.normal_monster_type_names = {keys(c, "foe_temper", tempers), keys(c, "foe_soldier", soldiers), {}};
    names.normal_boss_monster_type_names = {keys(c, "foe_fame", fames), keys(c, "foe_duty", duties),
                                            keys(c, "foe_title", titles)};
    names.middle_monster_type_names = {keys(c, "foe_place", generalPlaces), keys(c, "foe_rank", generalRanks),
                                       keys(c, "foe_general", generals)};
    names.bodyguard_monster_type_names = {keys(c, "foe_guard_place", guardPlaces), keys(c, "foe_guard", guards), {}};
    names.continental_monster_type_names = {keys(c, "foe_reign", reigns), keys(c, "foe_crown", crowns),
                                            keys(c, "foe_ruler", rulers)};
    addSkins(c.tables.monsterSkinReferenceData);
}
