// The demon king's soldiers as cards. One that is slotted lends its strength.
#include "content.h"

namespace {

using namespace itemId;

/// In the order of what they give; the amount is in percent at rating D and grows with the rating.
struct Card {
    const char* icon;
    Text name, explain;
    float amount;
    float weight;  ///< how often it turns up in a synthesis
};
// clang-format off
const Card cards[] = {
    {"card-drummer", {"북치는 사자", "Drumming Lion", "太鼓の獅子"}, {"힘 증가", "Strength", "力の増加"}, 3, 12},
    {"card-baker", {"빵 굽는 쿠키", "Baking Cookie", "焼き菓子職人"}, {"체력 증가", "Stamina", "体力の増加"}, 3, 12},
    {"card-fencer", {"가시 검객", "Thorn Fencer", "茨の剣客"},
     {"치명타 피해 증가", "Critical Damage", "会心ダメージ増加"}, 5, 9},
    {"card-snail", {"달팽이 보초", "Snail Sentry", "かたつむりの歩哨"},
     {"치명타 저항 증가", "Critical Resistance", "会心耐性増加"}, 1, 9},
    {"card-nurse", {"설탕 간호사", "Sugar Nurse", "砂糖の看護師"},
     {"치명타 피해 감소", "Critical Reduction", "会心ダメージ軽減"}, 2, 9},
    {"card-wall", {"와플 성벽", "Waffle Wall", "ワッフルの壁"}, {"방어율 증가", "Armour", "防御率増加"}, 1, 8},
    {"card-courier", {"까마귀 배달부", "Crow Courier", "鴉の配達人"},
     {"공격 속도 증가", "Attack Speed", "攻撃速度増加"}, 2, 7},
    {"card-needle", {"덩굴 바늘", "Vine Needle", "つるの針"}, {"관통율 증가", "Penetration", "貫通率増加"}, 1, 7},
    {"card-general", {"갈기 장군", "General Mane", "たてがみ将軍"}, {"공격력 증가", "Damage", "攻撃力増加"}, 4, 5},
    {"card-queen", {"달콤여왕의 초상", "Portrait of the Sweet Queen", "お菓子の女王の肖像"},
     {"생명력 증가", "Hit Points", "HP増加"}, 4, 5},
    {"card-dancer", {"그림자 무희", "Shadow Dancer", "影の踊り子"}, {"회피율 증가", "Dodge", "回避率増加"}, 1, 6},
    {"card-archer", {"외눈 궁수", "One-eyed Archer", "片目の弓手"}, {"명중률 증가", "Accuracy", "命中率増加"}, 1, 6},
    {"card-treasurer", {"욕심쟁이 재무관", "Greedy Treasurer", "欲張りな財務官"},
     {"골드 획득 증가", "Gold Earned", "獲得ゴールド増加"}, 5, 3},
    {"card-moth", {"달빛 나방", "Moonlit Moth", "月光の蛾"}, {"신의 은총 증가", "Grace", "神の恩寵増加"}, 3, 2},
};
// clang-format on

}  // namespace

void addCards(Content& c) {
    // The place of a card in the table gives it its type and its id, so the rows must stay in the
    // order of EDEMONSOLDIER_CARD_TYPE. A card moved elsewhere would lend a different strength
    // from the one its text names.
    for (int kind = 0; kind < int(std::size(cards)); kind++) {
        const Card& card = cards[kind];
        auto& row =
            addItem(c, c.tables.serializableDemonSoldierCardItemDataBase, 380000 + kind,
                    EITEM_TYPE::IT_DEMONSOLDIER_CARD, ERATING_TYPE::RT_NONE, card.icon, card.name, card.explain);
        row.demon_solider_card_type = EDEMONSOLDIER_CARD_TYPE(kind);
        // One amount for each of five ratings, lowest first: a card with 3 gives 3, 4.8, 7.5, 12
        // and 21 percent.
        for (float worth : {1.f, 1.6f, 2.5f, 4.f, 7.f}) row.rate_value_amount.push_back(card.amount * worth);
        // Five chances in the same order as the amounts above, adding up to 100. Earning and
        // synthesis start with equal chances, but each row holds its own two lists.
        row.rate_value_earn_percent = row.rate_value_synthesize_percent = {55, 28, 12, 4, 1};
        // The weights of the table add up to 100, so each can be read as a percentage: 12 for the
        // drummer, 2 for the moth. A new card needs its share taken from the others to keep that.
        row.value_synthesize_percent = card.weight;
    }
    // How likely a stage gives pieces, by world.
    for (int world = 0; world < 4; world++) {
        // Each world covers a hundred stages without gap or overlap: world 0 has 1 to 100, world 3
        // has 301 to 400. Later worlds give more: the chance climbs from 5 to 8 percent and the
        // largest find from 2 to 5 pieces, while the smallest stays 1.
        auto& row = add(c.tables.serializableDemonSoldierCardPieceItemDropPercentData);
        row.target_id = cardPiece;
        row.itemdrop_percent = 5 + float(world);
        row.itemdrop_stage_target_level_start = world * 100 + 1;
        row.itemdrop_stage_target_level_end = world * 100 + 100;
        row.earn_amount_min = 1;
        row.earn_amount_max = 2 + world;
    }
}
