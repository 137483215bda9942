// The four kings come back as raids, and at night the demon army comes for the shield stone.
#include "content.h"

namespace {

using namespace itemId;
using enum EDAY_OF_WEEK_TYPE;

// All that sets one king apart. What he shares with the others, such as his fighting numbers and
// rewards, is written in addKing.
struct King {
    EBOSS_RAID_TYPE raid;
    // The figure names the model and goes into the text keys; the cut is used for all his icons.
    const char *figure, *cut;
    Text name, explain;
    /// Daily kings follow each other, since only one raid can be entered at a time. The weekly one has the hours left.
    std::vector<EDAY_OF_WEEK_TYPE> days;
    // Hours of the day, with 24 for its end. The lion closes at 17, just when the queen opens, so
    // moving one daily king's hours means checking his neighbours'.
    int opens, closes;
    // Both are spoken by the king: the entry line when the party comes in, the victory line when
    // the party has won.
    Text entry, victory;
    // Exactly eight are read. With fewer in the table the rest would be empty texts and still be
    // registered.
    Text lines[8];
};

// clang-format off
const King kings[] = {
    {EBOSS_RAID_TYPE::RT_BOSS_RAID_LION, "lion-king", "lion_cut01", {"사자왕", "Lion King", "獅子王"},
     {"샹들리에를 조심하라.", "Mind the chandeliers.", "シャンデリアに注意。"}, {}, 13, 17,
     {"내 홀에 발을 들이다니, 용기만은 인정하마.", "You enter my hall. I grant you courage.",
      "我が広間に入るとは、勇気だけは認めよう。"},
     {"그대의 포효가… 더 컸다.", "Your roar… was the greater.", "そなたの咆哮が…勝った。"},
     {{"북을 울려라!", "Sound the drums!", "太鼓を鳴らせ！"},
      {"샹들리에가 흔들리는군.", "The chandelier sways.", "シャンデリアが揺れるな。"},
      {"왕관은 장식이 아니다!", "A crown is no ornament!", "冠は飾りではない！"},
      {"물러서지 마라!", "Do not yield!", "退くな！"},
      {"갈기가 곤두서는구나.", "My mane stands on end.", "たてがみが逆立つ。"},
      {"좋다, 아주 좋아!", "Good. Very good!", "よい、実によい！"},
      {"이 홀이 무너져도 좋다!", "Let the hall come down!", "広間が崩れてもよい！"},
      {"마지막 포효다!", "My last roar!", "最後の咆哮だ！"}}},
    {EBOSS_RAID_TYPE::RT_BOSS_RAID_SWEET, "sweet-queen", "sweet_cut01",
     {"달콤여왕", "Sweet Queen", "お菓子の女王"},
     {"케이크는 던지는 것이다.", "Cakes are for throwing.", "ケーキは投げるもの。"}, {}, 17, 20,
     {"티타임에 초대도 없이 오다니.", "To come to tea without an invitation!", "お茶の時間に招待もなく来るなんて。"},
     {"설탕이… 짜구나.", "How salty… sugar can be.", "砂糖が…しょっぱいわ。"},
     {{"곰들아, 손님이다!", "Bears, we have guests!", "熊たち、お客様よ！"},
      {"케이크 드시겠어요?", "Care for some cake?", "ケーキはいかが？"},
      {"부스러기를 흘리지 마세요!", "Do not drop crumbs!", "くずをこぼさないで！"},
      {"크림이 굳기 전에!", "Before the cream sets!", "クリームが固まる前に！"},
      {"예의가 없군요.", "What manners.", "無作法ね。"}, {"초를 꽂아라!", "Bring the candles!", "ろうそくを立てて！"},
      {"녹지 않아… 안 녹아!", "I will not melt… I won't!", "溶けない…溶けないわ！"},
      {"디저트는 끝이에요!", "Dessert is over!", "デザートは終わりよ！"}}},
    {EBOSS_RAID_TYPE::RT_BOSS_RAID_THORN, "thorn-king", "thorn_cut01", {"가시왕", "Thorn King", "茨の王"},
     {"왕좌도 가시를 뻗는다.", "Even the throne grows thorns.", "玉座も棘を伸ばす。"},
     {}, 21, 24,
     {"만지지 마라. 다치는 건 너다.", "Do not touch. It is you who will bleed.", "触れるな。傷つくのはお前だ。"},
     {"꽃이… 피었구나.", "It has… bloomed.", "花が…咲いたか。"},
     {{"자라라.", "Grow.", "育て。"}, {"정원사는 필요 없다.", "I need no gardener.", "庭師はいらぬ。"},
      {"뿌리는 이미 네 발밑에 있다.", "The roots are already under your feet.", "根はもう足元にある。"},
      {"따끔하지?", "Stings, does it?", "チクリとするだろう？"},
      {"장미는 한 번도 날 부르지 않았다.", "No rose ever called my name.", "薔薇は一度も私を呼ばなかった。"},
      {"더 깊이!", "Deeper!", "もっと深く！"},
      {"시들 바엔 찌르겠다!", "I'd sooner stab than wither!", "枯れるくらいなら刺す！"},
      {"마지막 가시다.", "The last thorn.", "最後の棘だ。"}}},
    {EBOSS_RAID_TYPE::RT_BOSS_RAID_DARK, "dark-king", "dark_cut01", {"어둠왕", "Dark King", "闇の王"},
     {"순위가 매겨지는 단 하나의 무대.", "The one stage where ranks are given.", "順位がつく唯一の舞台。"},
     {DOWT_SATURDAY, DOWT_SUDAY}, 0, 24,
     {"불을 끈 건 너희 관객이다.", "It was you, the audience, who put out the lights.", "灯りを消したのは観客だ。"},
     {"눈부시구나… 이것이 노을인가.", "So bright… is this the golden hour?", "まぶしい…これが夕焼けか。"},
     {{"탑이여, 걸어라.", "Walk, tower.", "塔よ、歩け。"},
      {"박수 소리가 그립군.", "I miss applause.", "拍手が懐かしい。"},
      {"그림자는 거짓말하지 않는다.", "Shadows do not lie.", "影は嘘をつかない。"},
      {"막이 너무 무거웠다.", "The curtain was too heavy.", "幕が重すぎた。"},
      {"너도 언젠가 잊힌다.", "You, too, will be forgotten.", "お前もいつか忘れられる。"},
      {"달마저 껐다.", "I have put out the moon.", "月さえ消した。"},
      {"나는 끝나지 않는다!", "I do not end!", "私は終わらぬ！"}, {"조명을…!", "Lights…!", "照明を…！"}}},
};
// clang-format on

void addKing(Content& c, int number, const King& king) {
    // Adds one king to three tables: the monster, the raid in which he is met and the rewards of
    // that raid. The raid takes its id and texts from the monster's row, so that row has to be
    // filled first.
    const std::string key = std::string("raid_") + king.figure;
    RaidMonsterData& row = add(c.tables.serializableRaidMonsterData);
    setFigure(row, king.figure, "walk");
    row.id = 117000 + number;
    row.character_type = eCharacterType::CT_ENEMY;
    row.textcode_name = row.textcode_illustration_name = c.texts.name(key, king.name);
    row.textcode_explain = c.texts.explain(key, king.explain);
    row.icon_name = row.symbol_icon_name = row.cut_icon_name = king.cut;
    row.object_key_name = row.illustration_spine_name = king.figure;
    row.skin_name_rage_mode = "default";
    row.animation_name_skill = "skill";
    row.monster_type = eMonsterType::MT_RAID_MONSTER;
    row.monster_size_type = EMONSTER_SIZE_TYPE::MST_EXTRA_LARGE;
    // The king's place in the table is cast to his tribe, so kings must stay in the order of the
    // tribes. The same number also ends his id and picks his maps.
    row.monster_tribe_type = EMONSTER_TRIBE_TYPE(number);
    row.stage_monster_type = eStageMonsterType::SMT_CONTINENTAL_BOSS;
    row.target_dungeon_type = EDUNGEON_TYPE::DT_NONE;
    row.boss_raid_type = king.raid;
    row.default_scale = row.standard_scale = 1;
    row.is_attackable = true;
    // Each broken bar raises his level, soon far above the party's. With a road boss's blows nobody would see the
    // minute's end.
    row.damage = 0.1;
    // Less than the 195 he has as a boss of the road, since here his level does the rest.
    row.health_point = 150;
    row.attack_speed = 2.5f;
    row.skill_damage_multifly_amount = 2;
    row.skill_chance_amount = 20;
    row.textcode_script_at_first_entry = c.texts.script(key + "_entry", king.entry);
    row.textcode_script_end_of_the_battle_victory = c.texts.script(key + "_victory", king.victory);
    // If the party loses, he repeats his greeting. It copies the code set two lines up, so it has
    // to stay below it.
    row.textcode_script_end_of_the_battle_defeat = row.textcode_script_at_first_entry;
    for (int i = 0; i < 8; i++)
        row.textcode_script_in_battle.push_back(c.texts.script(key + "_" + std::to_string(i + 1), king.lines[i]));

    BossRaidData& raid = add(c.tables.serializableBossRaidData);
    raid.target_id = row.id;
    raid.boss_raid_type = king.raid;
    // Each king has a block of a thousand ids for his scenery, with back, field and front next to
    // each other: 41000 to 41002 for the lion, 44000 to 44002 for the Dark King.
    raid.map_backobject_id = 41000 + 1000 * number;
    raid.map_field_id = raid.map_backobject_id + 1;
    raid.map_frontobject_id = raid.map_backobject_id + 2;
    raid.textcode_name = row.textcode_name;
    raid.textcode_explain = row.textcode_explain;
    raid.day_of_week = king.days;
    // A king without days is a daily one. Giving a daily king days in the table would therefore
    // also make him a weekly one.
    raid.is_daily_raid = king.days.empty();
    raid.open_time_hour = king.opens;
    raid.close_time_hour = king.closes;
    raid.ticket_item_id = raidTicket;
    raid.ticket_item_amount = 1;

    // The same for all four kings, apart from the raid it belongs to.
    DailyBossRaidRewardItemData& reward = add(c.tables.serializableDailyBossRaidRewardItemData);
    reward.boss_raid_type = king.raid;
    reward.reward_ticket_ids = {equipmentDraw, fairyGearDraw, magicStoneDraw, essenceDraw, breakthroughDraw};
    // Matched by position with the ticket ids above, so the two lists must stay equally long. The
    // five add up to 100.
    reward.reward_ticket_probabilities = {35, 25, 15, 15, 10};
    reward.reward_ruby_id = ruby;
    reward.reward_ruby_probability = 100;
    // Relies on the three scrolls having ids in a row. Their chances below are matched by position
    // and add up to 100 as well.
    reward.reward_rapid_scroll_ids = {rapidBattleScroll, rapidBattleScroll + 1, rapidBattleScroll + 2};
    reward.reward_rapid_scroll_probabilities = {70, 25, 5};
}

}  // namespace

// Fills the tables of both raids: the kings, the two cards that present the raids, the rewards by
// rank, and then the waves and rewards of the night raid.
void addRaids(Content& c) {
    Tables& t = c.tables;
    for (int i = 0; i < 4; i++) addKing(c, i, kings[i]);

    const std::tuple<ERAID_TYPE, const char*, Text, Text, std::vector<int>> cards[] = {
        {ERAID_TYPE::RT_BOSS_RAID,
         "raid_boss",
         {"보스 레이드", "Boss Raid", "ボスレイド"},
         {"돌아온 왕들에게 맞선다.", "Face the kings who came back.", "帰ってきた王たちに挑む。"},
         {ruby, equipmentDraw, rapidBattleScroll}},
        {ERAID_TYPE::RT_NIGHT_RAID,
         "raid_night",
         {"야습", "Night Raid", "夜襲"},
         {"해가 뜰 때까지 보호석을 지킨다.", "Guard the shield stone until sunrise.", "日の出まで守り石を守る。"},
         {transcendentalStone}}};
    // Bound by reference, so the texts and item lists aren't copied before the row takes them.
    for (auto& [type, key, name, explain, items] : cards) {
        RaidData& row = add(t.serializableRaidData);
        row.raid_type = type;
        row.textcode_name = c.texts.name(key, name);
        row.textcode_explain = c.texts.explain(key, explain);
        row.reward_item_ids = items;
    }

    int rank = 1, index = 0;
    // Each number is the last rank of a band, and the next band starts right after it: 1, 2, 3, 4
    // to 10, 11 to 50, and so on to 1001 to 10000. The numbers must rise, or a band would end
    // before it starts.
    for (int last : {1, 2, 3, 10, 50, 100, 500, 1000, 10000}) {
        // Both rewards shrink by a tenth of the first with every band, from 3000 rubies and 500
        // coins down to 600 and 100 in the ninth. An eleventh band would get nothing.
        t.serializableBossRaidRankRewardData.datas.push_back(
            {index, rank, last, {ruby, demonCoin}, {3000 - 300 * index, 500 - 50 * index}});
        rank = last + 1;
        index++;
    }

    // The clock alone brings the first 18 waves: the party that opens the raid can just outlast them. Only kills bring
    // the later, much steeper ones, so a stronger party stalls later and earns more.
    constexpr int waves = 44, wavesByTheClock = 18;
    for (int wave = 1; wave <= waves; wave++) {
        NightRaidMonsterSpawnData& row = add(t.serializableNightRaidMonsterSpawnData);
        row.target_wave_step = wave;
        row.end_of_wave_step = waves;
        // Runs from 1 to 4 and never gives 0, so raiders always wear another colour than the
        // soldiers of the road.
        row.skin_name_color = "color/" + std::to_string(1 + wave % 4);
        // A better weapon every sixth wave: 1 up to wave 5, 2 from wave 6, and from wave 24 on the
        // fifth and last.
        row.skin_name_weapon = "weapon/" + std::to_string(std::min(1 + wave / 6, 5));
        // The tribe changes with every wave and the kind with every fourth, so all twelve raiders
        // come round in twelve waves. Wave 11 has tribe 3 and kind 11 / 4 % 3 = 2, which makes
        // 118023. The ids must be those that addNightRaiders gives out.
        row.target_monster_id = 118000 + wave % 4 + wave / 4 % 3 * 10;
        // Two in the first three waves, one more with every fourth wave, and never more than eight
        // from wave 24 on.
        row.required_wave_monster_count = std::min(2 + wave / 4, 8);
        row.target_monster_size = 1;
        // Each wave adds 17 levels, and 48 once the clock no longer brings them: 330 at wave 1,
        // 619 at wave 18, 667 at wave 19 and 1867 at wave 44. Without the max, the second term
        // would pull the early waves down.
        row.target_level = 313 + 17 * wave + 31 * std::max(wave - wavesByTheClock, 0);
        row.kill_count = 5 * wave;
    }
    int from = 0;
    for (int band = 0; band < 10; band++) {
        // Bands of twenty, from 0 to 19 up to the tenth, which starts at 180 and is left open up
        // to 9999. The amount is always even, from 2 to 20, so the half of it given below loses
        // nothing to whole division.
        const int to = band == 9 ? 9999 : from + 19, amount = 2 + 2 * band;
        t.serializableNightRaidRewardData.datas.push_back(
            {from, to, transcendentalStone, amount, 2 * amount, amount / 2});
        from = to + 1;
    }
}
