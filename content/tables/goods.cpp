// Money, tickets and materials.
#include "content.h"

namespace {

using namespace itemId;
using enum EITEM_TYPE;
using enum ERATING_TYPE;

// One kind of money. It has no rating field, since addGoods gives each coin RT_NONE.
struct Coin {
    // The number by which other tables name the item: the rewards for closeness, for example, hand
    // out ruby and townCoin by it. The entry here gives that number its name and picture.
    int id;
    // Tells the kinds of money apart within the goods table. Each coin in the list has its own
    // value.
    EGOODS_TYPE type;
    const char* icon;
    // Each Text is written in the order Korean, English, Japanese. Swapping two of them compiles
    // just as well but shows the wrong language.
    Text name, explain;
};
// clang-format off
const Coin coins[] = {
    {gold, EGOODS_TYPE::GT_GOLD, "gold", {"골드", "Gold", "ゴールド"},
     {"레벨을 올리는 데 쓴다.", "Buys levels.", "レベルを上げるのに使う。"}},
    {ruby, EGOODS_TYPE::GT_RUBY, "ruby", {"루비", "Rubies", "ルビー"},
     {"소환과 특별한 일에 쓴다.", "For draws and special occasions.", "ガチャや特別な買い物に使う。"}},
    {townCoin, EGOODS_TYPE::GT_COIN_TOWN, "coin-town", {"마을 코인", "Town Coin", "町コイン"},
     {"마을 사람들이 고마움 대신 준다.", "The townsfolk's way to say thanks.", "町の人のお礼のしるし。"}},
    {arenaCoin, EGOODS_TYPE::GT_COIN_ARENA, "coin-arena", {"아레나 코인", "Arena Coin", "闘技場コイン"},
     {"박수만큼 쌓인다.", "As many as there was applause.", "拍手の数だけたまる。"}},
    {occupationCoin, EGOODS_TYPE::GT_COIN_OCCUPATION, "coin-occupation", {"해방지 코인", "Liberation Coin", "解放コイン"},
     {"되찾은 마을이 찍은 동전.", "Minted by towns that are free again.", "取り戻した町で造られたコイン。"}},
    {demonCoin, EGOODS_TYPE::GT_COIN_DEMONSOLIDER, "coin-demon", {"마왕 코인", "Demon King Coin", "魔王コイン"},
     {"앞면에 마왕, 뒷면에도 마왕.", "Demon king on one side, demon king on the other.", "表は魔王、裏も魔王。"}},
    {caravanFood, EGOODS_TYPE::GT_CARAVAN_FOOD, "food", {"카라반 식량", "Caravan Food", "隊商の食料"},
     {"먼 길에는 도시락.", "No long road without lunch.", "長い道には弁当を。"}},
};
// clang-format on

struct Thing {
    // Comes from itemId like the id of a coin. Things are also asked for as a price: memoryPiece
    // pays for awakenings, transcendentalStone for slot levels.
    int id;
    const char* icon;
    // Set by hand for each thing. Pieces and the fairy's materials are RT_C here, the draws RT_B,
    // and the substitute alone is RT_S.
    ERATING_TYPE rating;
    Text name, explain;
};
// clang-format off
const Thing things[] = {
    {memoryPiece, "memory", RT_C, {"기억의 조각", "Piece of Memory", "記憶のかけら"},
     {"함께 들여다보면 친해진다.", "Look at it together and grow closer.", "一緒に眺めると仲良くなる。"}},
    {magicStonePiece, "stone-piece", RT_C, {"매직스톤 조각", "Magic Stone Piece", "魔石のかけら"},
     {"연금술사가 매직스톤으로 빚는다.", "The alchemist makes stones of them.", "錬金術師が魔石に変えてくれる。"}},
    {raidTicket, "ticket-monster", RT_B, {"레이드 입장 티켓", "Raid Ticket", "レイドの入場券"},
     {"무서운 자리일수록 인기가 많다.", "The scariest seats sell first.", "怖い席ほど人気。"}},
    {labyrinthTicket, "ticket-labyrinth", RT_B, {"미궁 입장 티켓", "Labyrinth Ticket", "迷宮の入場券"},
     {"탑과 지하 어디든 한 번.", "One visit, up the tower or down below.", "塔か地下迷宮に一回入れる。"}},
    {cardPiece, "card-piece", RT_C, {"마왕군 카드 조각", "Demon Card Piece", "魔王軍カードのかけら"},
     {"열 장이면 한 장이 된다.", "Ten make one.", "十枚で一枚になる。"}},
    {transcendentalStone, "transcendental", RT_A, {"초월석", "Transcendental Stone", "超越石"},
     {"한계를 조금 접어 올린다.", "Folds a limit a little higher.", "限界を少し折り上げる。"}},
    {brewingTicket, "ticket-potion", RT_C, {"포션 제조권", "Brewing Ticket", "調合券"},
     {"솥 앞에 한 번 선다.", "One turn at the cauldron.", "釜の前に一度立てる。"}},
    {dart, "dart", RT_C, {"다트", "Dart", "ダーツ"},
     {"행운상점에서 던진다.", "Throw it at the Lucky Store.", "幸運の店で投げる。"}},
    {rouletteTicket, "ticket-roulette", RT_C, {"룰렛 이용권", "Roulette Ticket", "ルーレット券"},
     {"한 번 돌린다.", "One spin.", "一度回せる。"}},
    {slotMachineTicket, "ticket-slot", RT_C, {"슬롯머신 이용권", "Slot Machine Ticket", "スロット券"},
     {"한 번 당긴다.", "One pull.", "一度引ける。"}},
    {magicCube, "cube", RT_A, {"매직 큐브", "Magic Cube", "マジックキューブ"},
     {"코스튬의 추가 능력을 바꾼다.", "Changes what a costume can do.", "衣装の追加能力を変える。"}},
    {furnaceFuel, "furnace", RT_B, {"용광로 재료", "Furnace Fuel", "溶鉱炉の燃料"},
     {"장비를 녹여 새것으로.", "Melts old gear into new.", "装備を溶かして新しく。"}},
    {equipmentDraw, "ticket-equipment", RT_B, {"장비 소환권", "Equipment Draw", "装備ガチャ券"},
     {"장비나 악세사리를 한 번 뽑는다.", "Draws one piece of equipment or an accessory.", "装備か装飾品を一度引く。"}},
    {fairyGearDraw, "ticket-fairy", RT_B, {"요정 장비 소환권", "Fairy Gear Draw", "妖精装備ガチャ券"},
     {"요정 장비를 한 번 뽑는다.", "Draws one piece of fairy gear.", "妖精装備を一度引く。"}},
    {caravanPartDraw, "ticket-caravan", RT_B, {"카라반 장비 소환권", "Caravan Part Draw", "隊商装備ガチャ券"},
     {"카라반 장비를 한 번 뽑는다.", "Draws one caravan part.", "隊商装備を一度引く。"}},
    {magicStoneDraw, "ticket-stone", RT_B, {"매직스톤 소환권", "Magic Stone Draw", "魔石ガチャ券"},
     {"매직스톤을 한 번 뽑는다.", "Draws one magic stone.", "魔石を一度引く。"}},
    {essenceDraw, "ticket-essence", RT_B, {"정수 소환권", "Essence Draw", "精髄ガチャ券"},
     {"요정 정수를 한 번 뽑는다.", "Draws one fairy essence.", "妖精の精髄を一度引く。"}},
    {breakthroughDraw, "ticket-scroll", RT_B, {"돌파의 서 소환권", "Breakthrough Draw", "突破の書ガチャ券"},
     {"돌파의 서를 한 번 뽑는다.", "Draws one breakthrough scroll.", "突破の書を一度引く。"}},
    {substitute, "substitute", RT_S, {"만능 초월 재료", "Transcendence Substitute", "万能の超越素材"},
     {"모자란 재료를 대신한다.", "Stands in for what is missing.", "足りない素材の代わりになる。"}},
};
// clang-format on

/// What strengthens the lines of the fairy.
// clang-format off
const Thing materials[] = {
    {fairyFeather, "feather", RT_C, {"요정 깃털", "Fairy Feather", "妖精の羽根"},
     {"떨어질 때 소리가 난다. 탑에서 얻는다.", "It rings when it falls. Found in the tower.",
      "落ちるとき音がする。塔で手に入る。"}},
    {primrosePetal, "petal", RT_C, {"앵초 꽃잎", "Primrose Petal", "桜草の花びら"},
     {"프림이 모자를 고칠 때 쓴다. 매직스톤 지하던전에서 얻는다.",
      "Prim mends her cap with these. Found in the Magic Stone Underground.",
      "プリムが帽子を直すのに使う。魔石の地下迷宮で手に入る。"}},
};
// clang-format on

}  // namespace

// Fills two tables: coins go to the goods table, things and materials to the table for other
// items. A new entry in one of the three arrays is enough to get a row, since the loops run over
// whole arrays. A new array would need a loop of its own.
void addGoods(Content& c) {
    // addItem fills in what all items share and hands back the new row, so the kind of money can
    // be set on it in the same statement. The table and IT_GOODS belong together; the lambda below
    // pairs the other table with IT_ETC in the same way.
    for (auto& coin : coins)
        addItem(c, c.tables.serializableGoodsItemData, coin.id, IT_GOODS, RT_NONE, coin.icon, coin.name, coin.explain)
            .goods_type = coin.type;
    // Shared by both loops below, so that things and materials can't drift apart in how they are
    // added. It holds c by reference and is used only within this function.
    auto addThing = [&](const Thing& thing) {
        // Here the rating comes from the entry, unlike the fixed RT_NONE of the coins. Tickets and
        // draws get ET_MATERIAL as well, so this type does not tell them from real materials; the
        // id does.
        addItem(c, c.tables.serializableETCItemData, thing.id, IT_ETC, thing.rating, thing.icon, thing.name,
                thing.explain)
            .etc_item_type = EETC_ITEM_TYPE::ET_MATERIAL;
    };
    // Rows are added in the order of the arrays, things first and materials after them.
    for (auto& thing : things) addThing(thing);
    // The materials form a list of their own in the source, but their rows are made just like
    // those of the things and land in the same table.
    for (auto& material : materials) addThing(material);
}
