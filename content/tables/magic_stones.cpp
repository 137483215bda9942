// Magic stones: what they can do, and how much at which rating.
#include "content.h"

namespace {

/// The ability in the order of its kind, and the least and the most it gives at rating D. Ratings double it.
struct Stone {
    // Completes a text key: "player_acc" files the ability's name under
    // "name_magicstone_reinforce_ability_player_acc". A change of spelling here moves the text to
    // another key.
    const char* key;
    Text name;
    float least, most;
};
// A stone's place here is its kind. It is cast to the ability type and also gives the item number
// and the picture: "player_stamina" stands at 7 and becomes item 360007 with "stone-8". A stone
// put in the middle would therefore shift every later one; the order has to follow the enum.
const Stone stones[] = {
    {"player_strength", {"힘 증가", "Strength", "力の増加"}, 5, 12},
    {"player_equipment", {"장비 능력 증가", "Equipment", "装備能力の増加"}, 2, 4},
    {"player_acc", {"악세사리 능력 증가", "Accessories", "装飾品能力の増加"}, 2, 4},
    {"party_reinforce_commssion_reduce", {"동료 강화 비용 감소", "Cheaper Companions", "仲間の強化費用の減少"}, 1, 2},
    {"fairy_transcendance", {"요정 초월 증가", "Fairy Transcendence", "妖精の超越効果増加"}, 1, 3},
    {"fairy_potential_power", {"요정 잠재력 증가", "Fairy Potential", "妖精の潜在力増加"}, 1, 2},
    {"player_transcendance_skill", {"초월 스킬 증가", "Transcendent Skills", "超越スキルの効果増加"}, 1, 3},
    {"player_stamina", {"체력 증가", "Stamina", "体力の増加"}, 5, 12},
    {"encyclopedia", {"도감 효과 증가", "Collection", "図鑑効果の増加"}, 2, 5},
    {"passive_skill", {"요정류 검술 증가", "Fairy Swordplay", "妖精流剣術の効果増加"}, 2, 4},
    {"demon_soldier_card_amount", {"마왕군 카드 효과 증가", "Demon Cards", "魔王軍カード効果の増加"}, 2, 4},
    {"party_ability", {"동료 능력 증가", "Companions", "仲間の能力の増加"}, 2, 4},
    {"blessing_amplification", {"축복 증폭", "Blessing's Might", "祝福の増幅"}, 2, 5},
    {"blessing_explosion", {"축복 폭발", "Blessing's Burst", "祝福の爆発"}, 1, 2},
    {"blessing_keep_up", {"축복 유지", "Blessing's Length", "祝福の持続"}, 1, 3},
};

// The place is the property type here as well. The loop below runs to a fixed 4, so a row added
// here needs that bound raised too.
const std::pair<const char*, Text> properties[] = {
    {"lion", {"용기왕국 추가 피해", "Damage to Lion Kingdom", "勇気の王国への追加ダメージ"}},
    {"sweet", {"달콤왕국 추가 피해", "Damage to Sweet Kingdom", "お菓子の王国への追加ダメージ"}},
    {"thorn", {"가시왕국 추가 피해", "Damage to Thorn Kingdom", "茨の王国への追加ダメージ"}},
    {"dark", {"어둠왕국 추가 피해", "Damage to Dark Kingdom", "闇の王国への追加ダメージ"}},
};

}  // namespace

void addMagicStones(Content& c) {
    auto& odds = c.tables.serializableMagicStoneReferencesData;
    for (int kind = 0; kind < int(std::size(stones)); kind++) {
        const Stone& stone = stones[kind];
        const Text name = {"매직스톤: " + stone.name.kor, "Stone: " + stone.name.eng, "魔石：" + stone.name.jpn};
        auto& row = addItem(c, c.tables.serializableMagicStoneBaseData, 360000 + kind, EITEM_TYPE::IT_MAGIC_STONE,
                            ERATING_TYPE::RT_NONE, "stone-" + std::to_string(kind + 1), name, stone.name);
        row.reinforce_abillity_type = EMAGICSTONE_REINFORCE_ABILITY_TYPE(kind);
        c.texts.name(std::string("name_magicstone_reinforce_ability_") + stone.key, stone.name);

        auto& range = odds.ReinforceAbilityDatas.emplace_back();
        range.reinforce_abillity_type = row.reinforce_abillity_type;
        // Five steps, 1, 2, 4, 8 and 16, one for each rating from the lowest up. Strength, 5 to
        // 12, thus gets the minima 5, 10, 20, 40, 80 and the maxima 12, 24, 48, 96, 192. Both
        // lists grow together, so that one index reads a pair.
        for (float worth = 1; worth <= 16; worth *= 2) {
            range.min.push_back(stone.least * worth);
            range.max.push_back(stone.most * worth);
        }
    }
    for (int kind = 0; kind < 4; kind++) {
        auto& row = odds.AddtivePropertyDatas.emplace_back();
        row.addtive_property = EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE(kind);
        // The same for all four kingdoms, which together make 100.
        row.addtive_property_probability_percent = 25;
        row.min_value = 1;
        row.max_value = 10;
        // The first row gives
        // "name_magicstone_addtive_damage_property_lionkingdom_monster_add_damage".
        c.texts.name(std::string("name_magicstone_addtive_damage_property_") + properties[kind].first +
                         "kingdom_monster_add_damage",
                     properties[kind].second);
    }
    // In the order of the ratings; they add up to 100.
    const float ratings[] = {55, 28, 12, 4, 1};
    // One row for each rating, with a share for each of the five ratings in it. Every row adds up
    // to 100 and has its largest share at its own rating. Keep both lists at five entries, because
    // the loop below reads them by rating.
    const std::vector<float> merged[] = {
        {60, 35, 5, 0, 0}, {10, 55, 30, 5, 0}, {0, 15, 57, 25, 3}, {0, 0, 20, 65, 15}, {0, 0, 0, 25, 75}};
    for (int rating = 0; rating < 5; rating++) {
        odds.RatingDatas.push_back({ERATING_TYPE(rating), ratings[rating], ""});
        odds.SynthesizeDatas.push_back({ERATING_TYPE(rating), merged[rating]});
    }

    // Whoever wears five stones of a rating is rewarded for it; the last set that holds counts.
    const Text sets[] = {{"돌무더기", "Cairn", "石塚"},
                         {"조약돌 길", "Pebble Path", "小石の道"},
                         {"별자리", "Constellation", "星座"},
                         {"왕관", "Crown", "王冠"},
                         {"황금시간", "Golden Hour", "黄金の刻"}};
    for (int rating = 0; rating < 5; rating++) {
        auto& row = add(c.tables.serializableMagicStoneSetEffectData);
        // Sets are numbered from 1, while the ratings they stand for count from 0.
        row.index = row.id = rating + 1;
        const std::string key = "stone_set_" + std::to_string(rating + 1);
        row.textcode_name = c.texts.name(key, sets[rating]);
        row.textcode_explain =
            c.texts.explain(key, {"같은 등급의 매직스톤 다섯 개", "Five stones of one rating", "同じ等級の魔石五つ"});
        // Only the set's own rating is asked for; the other counts stay as add left them.
        row.rating_count[size_t(rating)] = 5;
        // Fourfold from rating to rating: 20, 80, 320, 1280, 5120, for strength and health alike.
        row.strength_addtive_amount = row.health_addtive_amount = int(20 * std::pow(4, rating));
    }
}
