// Flower essences that the fairy researches. Each strengthens one thing of the whole party, worn or not.
#include "content.h"

namespace {

// Turns a list of flowers into the items of the fairy's research. The entry's position gives
// nearly everything else: the id, the icon and, through a repeating pattern, the grade, from which
// the glow, the strength and the material cost follow. Moving a flower therefore changes what it
// is as an item, not only where it is shown. Only names, effect and colour are written by hand.
struct Essence {
    Text flower, effect;
    // Six hex digits without a leading sign, parsed by engine::Colour::hex when the row is made.
    const char* colour;
};

/// In the order of their effects.
const Essence essences[] = {
    {{"해바라기", "Sunflower", "ひまわり"}, {"힘 증가", "Strength", "力の増加"}, "FFB347"},
    {{"민들레", "Dandelion", "たんぽぽ"}, {"체력 증가", "Stamina", "体力の増加"}, "FFE066"},
    {{"은방울꽃", "Lily of the Valley", "すずらん"}, {"헬멧 능력 증가", "Helmet", "兜の能力増加"}, "DFF5E1"},
    {{"동백", "Camellia", "椿"}, {"갑옷 능력 증가", "Armour", "鎧の能力増加"}, "D94F5C"},
    {{"붓꽃", "Iris", "あやめ"}, {"무기 능력 증가", "Weapon", "武器の能力増加"}, "7C6BE0"},
    {{"연꽃", "Lotus", "蓮"}, {"방패 능력 증가", "Shield", "盾の能力増加"}, "F5A9C8"},
    {{"나팔꽃", "Morning Glory", "朝顔"}, {"벨트 능력 증가", "Belt", "ベルトの能力増加"}, "6FA8FF"},
    {{"토끼풀", "Clover", "クローバー"}, {"신발 능력 증가", "Boots", "ブーツの能力増加"}, "7FD17F"},
    {{"초롱꽃", "Bellflower", "ほたるぶくろ"}, {"귀걸이 능력 증가", "Earring", "耳飾りの能力増加"}, "B79CF0"},
    {{"수국", "Hydrangea", "あじさい"}, {"목걸이 능력 증가", "Necklace", "首飾りの能力増加"}, "8FB8F0"},
    {{"제비꽃", "Violet", "すみれ"}, {"팔찌 능력 증가", "Bracelet", "腕輪の能力増加"}, "8E5BD6"},
    {{"데이지", "Daisy", "デイジー"}, {"반지 능력 증가", "Ring", "指輪の能力増加"}, "FFF3C4"},
    {{"튤립", "Tulip", "チューリップ"}, {"코스튬 헬멧 증가", "Costume Helmet", "衣装（帽子）の能力増加"}, "FF6F61"},
    {{"갈대", "Reed", "葦"}, {"코스튬 머리 증가", "Costume Hair", "衣装（髪）の能力増加"}, "C9B27C"},
    {{"모란", "Peony", "牡丹"}, {"코스튬 얼굴 증가", "Costume Face", "衣装（顔）の能力増加"}, "F48FB1"},
    {{"국화", "Chrysanthemum", "菊"}, {"코스튬 갑옷 증가", "Costume Coat", "衣装（服）の能力増加"}, "FFD54F"},
    {{"엉겅퀴", "Thistle", "あざみ"}, {"코스튬 무기 증가", "Costume Weapon", "衣装（武器）の能力増加"}, "B26BC9"},
    {{"목련", "Magnolia", "木蓮"}, {"코스튬 방패 증가", "Costume Shield", "衣装（盾）の能力増加"}, "FBE9E7"},
    {{"냉이꽃", "Shepherd's Purse", "なずな"}, {"코스튬 신발 증가", "Costume Shoes", "衣装（靴）の能力増加"}, "E8F5E9"},
    {{"매화", "Plum Blossom", "梅"}, {"헬멧 슬롯 효과 증가", "Helmet Transcendence", "兜の超越効果増加"}, "FFCDD2"},
    {{"철쭉", "Azalea", "つつじ"}, {"갑옷 슬롯 효과 증가", "Armour Transcendence", "鎧の超越効果増加"}, "EC407A"},
    {{"도라지", "Balloon Flower", "桔梗"},
     {"무기 슬롯 효과 증가", "Weapon Transcendence", "武器の超越効果増加"},
     "5C6BC0"},
    {{"수선화", "Narcissus", "水仙"}, {"방패 슬롯 효과 증가", "Shield Transcendence", "盾の超越効果増加"}, "FFF59D"},
    {{"등꽃", "Wisteria", "藤"}, {"벨트 슬롯 효과 증가", "Belt Transcendence", "ベルトの超越効果増加"}, "B39DDB"},
    {{"패랭이꽃", "Pink", "なでしこ"},
     {"신발 슬롯 효과 증가", "Boots Transcendence", "ブーツの超越効果増加"},
     "F06292"},
    {{"금잔화", "Marigold", "金盞花"},
     {"귀걸이 슬롯 효과 증가", "Earring Transcendence", "耳飾りの超越効果増加"},
     "FFA726"},
    {{"물망초", "Forget-me-not", "わすれな草"},
     {"목걸이 슬롯 효과 증가", "Necklace Transcendence", "首飾りの超越効果増加"},
     "90CAF9"},
    {{"양귀비", "Poppy", "ひなげし"},
     {"팔찌 슬롯 효과 증가", "Bracelet Transcendence", "腕輪の超越効果増加"},
     "EF5350"},
    {{"채송화", "Moss Rose", "松葉牡丹"},
     {"반지 슬롯 효과 증가", "Ring Transcendence", "指輪の超越効果増加"},
     "FF8A80"},
    {{"용담", "Gentian", "りんどう"}, {"모든 스킬 증가", "All Skills", "全スキルの効果増加"}, "3F51B5"},
    {{"앵초", "Primrose", "桜草"}, {"요정 능력 증가", "Fairy", "妖精の能力増加"}, "FFF176"},
    {{"달맞이꽃", "Evening Primrose", "月見草"},
     {"요정 초월 증가", "Fairy Transcendence", "妖精の超越効果増加"},
     "FFF9C4"},
    {{"장미", "Rose", "薔薇"}, {"동료 능력 증가", "Companions", "仲間の能力増加"}, "E53935"},
    {{"눈꽃", "Snowflower", "雪の花"}, {"도감 효과 증가", "Collection", "図鑑の効果増加"}, "E3F2FD"},
};

}  // namespace

// Makes one item for each flower through addItem, whose name is the flower's with the word for
// essence joined on in each language, then adds what only research items have.
void addEssences(Content& c) {
    // A box holds every essence equally often, so the fewer there are of a grade, the rarer it is.
    constexpr int grades[] = {0, 1, 0, 2, 1, 0, 3, 1, 2, 4};
    // The id counts from 330000 but the icon from 1, so the sunflower is 330000 with essence-1.
    // New flowers go at the end, or the later ones change their ids, icons and grades.
    for (int i = 0; i < int(std::size(essences)); i++) {
        const Essence& essence = essences[i];
        // The pattern of ten repeats over the 34 flowers and breaks off after four in the last
        // round. That leaves 11, 10, 7, 3 and 3 flowers in grades 0 to 4; the three of the highest
        // are Hydrangea, Plum Blossom and Gentian.
        const int grade = grades[size_t(i) % std::size(grades)];
        auto& row =
            addItem(c, c.tables.serializableFairyResearchData, 330000 + i, EITEM_TYPE::IT_FAIRY_RESEARCH,
                    ERATING_TYPE(grade), "essence-" + std::to_string(i + 1),
                    {essence.flower.kor + " 정수", essence.flower.eng + " Essence", essence.flower.jpn + "の精髄"},
                    essence.effect);
        // Grades count from 0 and the glow pictures from 1, so glow/1 to glow/5 are needed.
        row.skin_name = "glow/" + std::to_string(grade + 1);
        // From 1.2 for grade 0 to 3.6 for grade 4, so a level of the rarest is worth three of the
        // commonest.
        row.level_per_value = 1.2f + 0.6f * float(grade);
        // Must agree with lastEssenceLevel in fairy_growth.cpp, which lays out the chances for
        // just as many levels.
        row.max_level = 50;
        // Whole division makes the cost rise at every second grade: 1, 1, 2, 2, 3.
        row.required_material_count = 1 + grade / 2;
        row.color = engine::Colour::hex(essence.colour);
    }
}
