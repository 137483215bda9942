// The adventurer's rating: thirty steps from the stalls to the stage.
#include "content.h"

namespace {

// clang-format off
const Text ratings[30] = {
    {"구경꾼", "Onlooker", "見物人"}, {"검표원", "Ticket Taker", "もぎり"},
    {"심부름꾼", "Errand Runner", "使い走り"}, {"소품 담당", "Prop Hand", "小道具係"},
    {"막 담당", "Curtain Hand", "緞帳係"},
    {"조명 담당", "Lamplighter", "照明係"}, {"단역", "Walk-on", "端役"}, {"대사 한 줄", "One Line", "セリフひとつ"},
    {"조연", "Supporting Role", "脇役"}, {"이름 있는 조연", "Named Role", "名のある脇役"},
    {"작은 마을의 기사", "Village Knight", "小さな町の騎士"}, {"길 위의 기사", "Knight of the Road", "道の騎士"},
    {"다리의 기사", "Knight of the Bridge", "橋の騎士"}, {"숲의 기사", "Knight of the Wood", "森の騎士"},
    {"성문의 기사", "Knight of the Gate", "城門の騎士"},
    {"깃발의 기사", "Knight of the Banner", "旗の騎士"}, {"은빛 기사", "Silver Knight", "銀の騎士"},
    {"황금 기사", "Golden Knight", "黄金の騎士"}, {"왕국의 벗", "Friend of Kingdoms", "王国の友"},
    {"주연", "Leading Role", "主役"},
    {"사자의 주연", "Lead of the Lion", "獅子の主役"}, {"설탕의 주연", "Lead of the Sweet", "お菓子の主役"},
    {"가시의 주연", "Lead of the Thorn", "茨の主役"}, {"어둠의 주연", "Lead of the Dark", "闇の主役"},
    {"네 왕국의 주연", "Lead of Four Kingdoms", "四王国の主役"},
    {"무대의 전설", "Legend of the Stage", "舞台の伝説"}, {"막을 여는 자", "Opener of Curtains", "幕を開ける者"},
    {"막을 닫는 자", "Closer of Curtains", "幕を閉じる者"}, {"별을 접는 자", "Folder of Stars", "星を折る者"},
    {"황금시간", "Golden Hour", "黄金の刻"}};
/// One for every five ranks.
const Text stations[6] = {
    {"막 뒤에서 일을 배우는 무명 시절.", "Learning the trade backstage. Nobody knows your name yet.", "舞台裏で仕事を覚える。まだ誰も名前を知らない。"},
    {"처음으로 무대에 오른다. 맨 앞줄이 눈치챘다.", "Your first steps on the stage. The front row has noticed.", "初めて舞台に立つ。最前列が気づいた。"},
    {"길가의 마을들이 당신의 이야기를 한다.", "The towns along the road tell stories of you.", "街道の町々があなたの噂をする。"},
    {"왕국들이 당신의 깃발을 알아본다.", "The kingdoms know your banner from afar.", "王国は遠くからあなたの旗を見分ける。"},
    {"왕들도 당신의 등장을 기다린다.", "Even kings wait for your entrance.", "王さえもあなたの登場を待つ。"},
    {"이야기는 이제 당신을 따라온다.", "The story follows you now.", "物語はもうあなたについて来る。"}};

}  // namespace
// clang-format on

void addAdventurers(Content& c) {
    // Levels count from 1 and the name tables from 0, hence the many `level - 1`. The 30 here, in
    // `max_level` and in the size of `ratings` belong together: a higher level would read past the
    // end of both name tables.
    for (int level = 1; level <= 30; level++) {
        AdventurerData& row = add(c.tables.serializableAdventurerData);
        row.level = row.unlock_item_level = level;
        row.max_level = 30;
        row.fairy_research_point = 30 * level;
        row.fairy_skill_point = 20 * level;
        // A companion is asked for only once he must have joined.
        row.character_required_level = 30 * level + level * (level - 1) / 2;
        // The requirement above widens by one more with each level (30, 61, 93), while these grow
        // evenly. Before its starting level each of them asks only for 1, which keeps it from
        // holding the adventurer back: the fourth party asks for 1 up to level 10, then for 8 * 11
        // = 88. The later a party starts, the smaller its factor, so at level 30 the four ask for
        // 450, 360, 300 and 240.
        row.fairy_required_level = level < 2 ? 1 : 20 * level;
        row.party1_required_level = level < 3 ? 1 : 15 * level;
        row.party2_required_level = level < 5 ? 1 : 12 * level;
        row.party3_required_level = level < 8 ? 1 : 10 * level;
        row.party4_required_level = level < 11 ? 1 : 8 * level;
        // The bonuses are totals for the level, not steps to be added up. Level 1 gives nothing;
        // at level 30 this one has reached 5 * 29 = 145, the potential 29, the encyclopedia 87 and
        // the gold 290.
        row.add_character_status = float(5 * (level - 1));
        row.add_equipment_status = row.add_acc_status = float(5 * (level - 1));
        row.add_fairy_status = row.add_party_status = float(5 * (level - 1));
        row.add_fairy_potential = float(level - 1);
        row.add_encyclopedia_status = float(3 * (level - 1));
        row.add_earned_gold_amount = float(10 * (level - 1));
        // Whole division puts five levels under one icon: 1 to 5 share rating-1, 26 to 30 share
        // rating-6. The explanations below change at the same levels, but their index starts at 0.
        row.icon_name = "rating-" + std::to_string(1 + (level - 1) / 5);
        const std::string key = "adventurer_" + std::to_string(level);
        // Name and explanation are filed under the same key, so it must be different for each
        // level.
        row.textcode_name = c.texts.name(key, ratings[level - 1]);
        row.textcode_explain = c.texts.explain(key, stations[(level - 1) / 5]);
    }
}
