// The story in its order. Each quest opens something, and starts once the hero stands on its stage with its level.
// The stages set the pace: `tools/pace` tells when the bot reaches each.
// Nobody speaks in a scene before joining, and no scene tells of what a later one brings.
#include "content.h"

namespace {

using namespace itemId;
using enum EQUEST_CONDITIONS_TYPE;

// One quest as the table below writes it. The braces are filled by position, so a new field
// belongs at the end and needs a default. A quest that is only a scene can stop after the amount.
// One that counts something must write out guides to get to its condition, and puts 0 there: gold,
// 500, 0, QCT_REACH_LEVEL, 15.
struct Quest {
    // Copied to the row as it stands, capitals and spelling included. "first boss kill" is also
    // looked for by addMainQuests, so renaming that one loses its drop.
    const char* keyword;
    // Both must be reached. The stages never fall from one quest to the next, and a new quest
    // should keep that. Level 1 asks for nothing beyond the stage, as the hero starts there;
    // "Dummy" asks for stage 350 and level 400.
    int stage, level;
    // The task's wording is used for every step of the quest. Its Korean text also serves as a
    // key, so two quests with the same Korean task would share one entry for all languages.
    Text name, task;
    // An item's number. If it is ruby itself, the quest pays just the amount below; with anything
    // else, 50 rubies come on top.
    int reward;  ///< besides rubies
    double amount;
    // The number of steps the quest is split into. 0 gives one step, the same as 1.
    int guides = 1;                                ///< how often its scene moves it on; the last time ends it
    // Holds for all steps of the quest alike.
    EQUEST_CONDITIONS_TYPE condition = QCT_GUIDE;  ///< what it counts instead
    // The goal of the condition, such as 30 for thirty monsters. Each step gets the full count; it
    // is not shared out among them.
    int count = 1;
};

// clang-format off
const Quest quests[] = {
    // The first evening.
    {"Battle Start", 1, 1, {"막이 오르다", "Curtain Up", "幕が上がる"},
     {"첫 번째 적과 싸운다.", "Fight your first foe.", "最初の敵と戦う"}, gold, 100, 2},
    {"first boss kill", 1, 6, {"첫 번째 보스", "The First Boss", "最初のボス"},
     {"보스에게 도전한다.", "Challenge the boss.", "ボスに挑む"}, gold, 200},
    {"first contact", 2, 9, {"부채를 든 손님", "A Guest with a Fan", "扇を持つ客"},
     {"낯선 소환사와 함께 싸운다.", "Fight beside a stranger.", "謎の召喚士と共に戦う"}, equipmentDraw, 1},
    {"Reach character level 15", 3, 1, {"기사의 기본기", "A Knight's Basics", "騎士の基本"},
     {"기사 레벨 15를 달성한다.", "Reach level 15.", "騎士レベル15になる"}, gold, 500, 0, QCT_REACH_LEVEL, 15},
    {"golden pig gift", 3, 15, {"황금돼지의 선물", "The Golden Pig's Gift", "黄金のブタの贈り物"},
     {"황금돼지를 잡는다.", "Catch the golden pig.", "黄金のブタをつかまえる"}, gold, 800, 0, QCT_GOLDEN_PIG_KILL,
     1},
    {"equipment draw", 4, 1, {"상자 속의 무기", "Arms in a Box", "箱の中の武器"},
     {"장비를 소환한다.", "Draw some equipment.", "装備ガチャを引く"}, equipmentDraw, 5},
    {"Defeat 3 Demon Kings", 5, 1, {"길을 막는 자들", "In the Way", "道をふさぐ者"},
     {"마왕군 30마리를 물리친다.", "Defeat 30 of the demon army.", "魔王軍を30体倒す"}, gold, 1500, 0,
     QCT_MONSTER_KILL, 30},
    {"piece of memory", 6, 1, {"기억의 조각", "Piece of Memory", "記憶のかけら"},
     {"조각난 기억을 맞춘다.", "Put a memory together.", "記憶のかけらを合わせる"}, equipmentDraw, 3},
    {"god's joke", 7, 1, {"신의 장난", "A God's Joke", "神のいたずら"},
     {"날아가는 상자를 잡는다.", "Catch the flying box.", "飛ぶ箱をつかまえる"}, dart, 3},
    {"fairy equipment", 8, 1, {"앵초꽃 모자", "The Primrose Cap", "桜草の帽子"},
     {"요정 프림을 맞이한다.", "Welcome the fairy Prim.", "妖精プリムを迎える"}, fairyGearDraw, 3, 3},
    {"adventurer rating", 11, 1, {"1등급 모험가", "First-Rate Adventurer", "一級の冒険者"},
     {"모험가 등급을 얻는다.", "Earn an adventurer rank.", "冒険者になる"}, equipmentDraw, 2, 3},
    {"first party", 14, 1, {"모자 쓴 마도사", "The Wizard in the Hat", "帽子の魔導士"},
     {"마도사 타니아를 만난다.", "Meet the wizard Tania.", "魔導士タニアに会う"}, breakthroughDraw, 2},
    {"memory of fire", 20, 1, {"불의 기억", "Memory of Fire", "火の記憶"},
     {"불탄 종잇장을 들여다본다.", "Look into the burnt page.", "焼けたページをのぞく"}, gold, 5000},
    {"discovery of town", 30, 1, {"언덕 너머의 불빛", "Lights over the Hill", "丘の向こうの灯り"},
     {"마을을 찾아낸다.", "Find the town.", "町を見つける"}, townCoin, 30},

    // The town.
    {"Adventurer's Advancement", 35, 1, {"한 계단 위로", "One Step Up", "一段上へ"},
     {"모험가 등급을 올린다.", "Raise your adventurer rank.", "ランクを上げる"}, ruby, 100, 2},
    {"Guild's Call", 40, 1, {"길드의 부름", "The Guild Calls", "ギルドの呼び声"},
     {"모험가 길드에 등록한다.", "Join the adventurers' guild.", "ギルドに登録する"}, townCoin, 30, 2},
    {"visit to the blacksmith", 49, 1, {"망치 소리", "The Sound of Hammers", "槌の音"},
     {"대장간을 찾아간다.", "Visit the blacksmith.", "鍛冶場を訪ねる"}, furnaceFuel, 3},
    {"Achievements", 59, 1, {"벽에 붙은 종이", "Papers on the Wall", "壁の貼り紙"},
     {"업적을 살펴본다.", "See your achievements.", "実績を見る"}, townCoin, 30},
    {"Quests are important", 69, 1, {"매일의 부탁", "Daily Favours", "毎日の頼み"},
     {"일일 퀘스트를 살펴본다.", "See the daily quests.", "デイリークエストを見る"}, townCoin, 30},
    {"Character Transcendence", 80, 1, {"빛나는 돌", "The Shining Stone", "輝く石"},
     {"초월석을 되찾는다.", "Win back the transcendental stone.", "超越石を取り戻す"}, transcendentalStone, 10, 2},
    {"transcendence skill", 91, 1, {"요정류 검술", "Fairy Swordplay", "妖精流剣術"},
     {"스킬을 배운다.", "Learn a skill.", "スキルを覚える"}, transcendentalStone, 5},
    {"special attack", 103, 1, {"필살기 연습", "Rehearsing the Finale", "必殺技の稽古"},
     {"동료의 필살기를 살펴본다.", "See a companion's special attack.", "仲間の必殺技を見る"}, gold, 5000000},
    {"fairy skill", 115, 1, {"프림의 수업", "Prim's Lessons", "プリムの授業"},
     {"요정 스킬을 배운다.", "Learn a fairy skill.", "妖精のスキルを覚える"}, essenceDraw, 2},
    {"Lucky Store", 122, 1, {"행운을 파는 가게", "Luck for Sale", "幸運を売る店"},
     {"행운상점에 들어간다.", "Enter the Lucky Store.", "幸運の店に入る"}, slotMachineTicket, 3},
    {"second party", 129, 1, {"무대를 나르던 장사", "The Man Who Carried Stages", "舞台を運んだ力持ち"},
     {"무투가 켈리를 만난다.", "Meet the fighter Kelly.", "武闘家ケリーに会う"}, breakthroughDraw, 2},
    {"rapid battle", 136, 1, {"두루마리의 하루", "A Day in a Scroll", "巻物の一日"},
     {"빠른 전투를 해 본다.", "Try a rapid battle.", "早送り戦闘を試す"}, rapidBattleScroll, 2},
    {"party transcendence", 143, 1, {"네 개의 서약", "Four Vows", "四つの誓い"},
     {"동료와 서약을 맺는다.", "Make a vow with a companion.", "仲間と誓いを立てる"}, breakthroughScroll, 10},
    {"library", 150, 1, {"잠들지 않는 도서관", "The Sleepless Library", "眠らない図書館"},
     {"도감을 펼친다.", "Open the collection.", "図鑑を開く"}, equipmentDraw, 3},
    {"Automata", 157, 1, {"태엽 인형의 도움", "Clockwork Help", "ぜんまい人形の助け"},
     {"태엽 인형의 힘을 빌린다.", "Borrow the automata's strength.", "人形の力を借りる"}, memoryPiece, 100, 2},
    {"magic runaway", 164, 1, {"마력폭주", "Magic Runaway", "魔力暴走"},
     {"넘치는 마력을 다룬다.", "Tame the surging magic.", "あふれる魔力を扱う"}, townCoin, 50},
    {"rediscover to the blacksmith", 171, 1, {"다시 대장간으로", "Back to the Forge", "再び鍛冶場へ"},
     {"장비를 진화시킨다.", "Evolve your equipment.", "装備を進化させる"}, furnaceFuel, 5},
    {"ancient memory", 178, 1, {"오래된 기억", "An Old Memory", "古い記憶"},
     {"옛 무대를 떠올린다.", "Recall an old stage.", "昔の舞台を思い出す"}, memoryPiece, 50},

    // What the companions know.
    {"third party", 185, 1, {"눈 감은 사수", "The Shooter with Closed Eyes", "目を閉じた射手"},
     {"사수 핀치를 만난다.", "Meet the shooter Finch.", "射手フィンチに会う"}, breakthroughDraw, 2, 2},
    {"tower dungeon", 192, 1, {"무너진 마탑", "The Fallen Mage Tower", "崩れた魔塔"},
     {"탑에 오른다.", "Climb the tower.", "塔に登る"}, labyrinthTicket, 3},
    {"change formation", 200, 1, {"자리 바꾸기", "Changing Places", "立ち位置を変える"},
     {"진형을 바꾼다.", "Change the formation.", "陣形を変える"}, ruby, 100},
    {"backstreet store", 209, 1, {"뒷골목의 휘파람", "A Whistle in the Back Street", "裏通りの口笛"},
     {"뒷골목 상점을 찾는다.", "Find the back-street store.", "裏通りの店を探す"}, demonCoin, 50},
    {"lucky roulette", 218, 1, {"돌아가는 숫자", "Turning Numbers", "回る数字"},
     {"룰렛을 돌린다.", "Spin the roulette.", "ルーレットを回す"}, rouletteTicket, 3, 2},
    {"Slot Transcendence", 228, 1, {"한계 접기", "Folding a Limit", "限界を折る"},
     {"장비 슬롯을 강화한다.", "Transcend a slot.", "スロットを超越する"}, transcendentalStone, 10},
    {"fourth party", 238, 1, {"부채를 접는 사람", "She Who Folds the Fan", "扇をたたむ人"},
     {"소환사 오리엘이 돌아온다.", "The summoner Oriel returns.", "召喚士オリエルが帰ってくる"}, breakthroughDraw, 5},
    {"Legendary Magic Stone", 248, 1, {"땅 밑의 빛", "Light Below", "地の下の光"},
     {"매직스톤을 찾아 내려간다.", "Go down for a magic stone.", "魔石を求めて降りる"}, magicStoneDraw, 3},
    {"Demon King Cards and Alchemy", 258, 1, {"멘탈의 연금술사", "The Alchemist of Moods", "気分屋の錬金術師"},
     {"마왕군 카드를 만든다.", "Make a demon card.", "カードを作る"}, cardPiece, 20, 2},
    {"the secret of the book", 268, 1, {"책의 비밀", "The Secret of the Book", "本の秘密"},
     {"도감의 장비를 살펴본다.", "Study the collected gear.", "図鑑の装備を調べる"}, equipmentDraw, 5},
    {"postion store", 279, 1, {"솥이 끓는 집", "The House with the Cauldron", "釜の煮える家"},
     {"포션공방을 찾는다.", "Find the potion workshop.", "薬の工房を探す"}, brewingTicket, 5},
    {"Monster Appears", 290, 1, {"수배 전단", "Wanted Posters", "手配書"},
     {"마왕군이 나타난 곳으로 간다.", "Go where the demon army was seen.", "手配中の強敵に挑む"}, raidTicket, 3},
    {"sweet queen", 302, 1, {"달콤여왕의 눈물", "The Sweet Queen's Tears", "お菓子の女王の涙"},
     {"여왕의 과거를 본다.", "See the queen's past.", "女王の過去を見る"}, memoryPiece, 200},
    {"fairy transcendence", 314, 1, {"날개가 자라는 밤", "The Night Wings Grow", "羽が育つ夜"},
     {"요정을 초월시킨다.", "Let the fairy transcend.", "妖精を超越させる"}, fairyFeather, 20},
    {"lucky dart", 326, 1, {"세 개의 다트", "Three Darts", "三本のダーツ"},
     {"다트를 던진다.", "Throw the darts.", "ダーツを投げる"}, dart, 5},
    {"secret memories", 338, 1, {"감춰 둔 기억", "Hidden Memories", "隠された記憶"},
     {"잠긴 서랍을 연다.", "Open the locked drawer.", "秘密の引き出しを開ける"}, memoryPiece, 300},
    {"Dummy", 350, 400, {"길드 안내원의 작별", "The Guide's Farewell", "案内係の別れ"},
     {"이제 혼자서도 괜찮다.", "You can do it alone now.", "もうひとりでも大丈夫"}, ruby, 300},

    // Beyond the town.
    {"burning continent", 362, 1, {"불타는 대륙", "The Burning Continent", "燃える大陸"},
     {"먼 곳의 소식을 듣는다.", "Hear news from afar.", "遠くの知らせを聞く"}, 300000, 1},
    {"town occupation", 375, 1, {"수레가 떠나는 길", "Where the Caravan Goes", "隊商の行く道"},
     {"이웃 마을을 되찾으러 간다.", "Set out to free the next town.", "隣の町を取り戻す"}, caravanPartDraw, 5, 2},
    {"favorability", 392, 1, {"선물을 고르는 날", "A Day for Presents", "贈り物を選ぶ日"},
     {"동료와 더 친해진다.", "Grow closer to a companion.", "仲間と仲良くなる"}, memoryPiece, 200},
    {"magic cube", 410, 1, {"여섯 면의 마법", "Magic on Six Sides", "六つの面の魔法"},
     {"코스튬에 힘을 불어넣는다.", "Give a costume new power.", "衣装に力を吹き込む"}, magicCube, 3},
    {"night raid", 430, 1, {"불 꺼진 밤", "A Night without Lights", "灯りの消えた夜"},
     {"보호석을 지킨다.", "Guard the shield stone.", "守り石を守る"}, ruby, 200},
    {"the power of the devil", 452, 1, {"마왕의 힘", "The Devil's Power", "魔王の力"},
     {"마왕의 기억을 본다.", "See the demon king's memory.", "魔王の記憶を見る"}, memoryPiece, 400},
    {"Memories of the Lion King", 476, 1, {"사자왕의 기억", "Memories of the Lion King", "獅子王の記憶"},
     {"왕이 되기 전의 사자를 본다.", "See the lion before he was king.", "王になる前の獅子を見る"}, memoryPiece, 500},
    {"Lion King's Wrath", 490, 1, {"사자왕의 분노", "Lion King's Wrath", "獅子王の怒り"},
     {"보스 레이드에 나선다.", "Join the boss raid.", "ボスレイドに出る"}, ruby, 300},
    {"village festival", 540, 1, {"마을 축제", "The Village Festival", "村の祭り"},
     {"축제 가게를 둘러본다.", "Stroll past the festival stalls.", "祭りの店を見て回る"}, townCoin, 150},
    {"memory awakening", 590, 1, {"깨어나는 기억", "A Memory Awakens", "目覚める記憶"},
     {"동료의 기억을 깨운다.", "Awaken a companion's memory.", "仲間の記憶を呼び覚ます"}, memoryPiece, 1000},
    {"King of Thorns", 650, 1, {"가시왕", "The King of Thorns", "茨の王"},
     {"왕좌의 가시를 본다.", "See the thorns on the throne.", "玉座の茨を見る"}, memoryPiece, 1000},
    {"supply arrival", 720, 1, {"보급품 도착", "Supplies Arrive", "補給品の到着"},
     {"상자를 열어 본다.", "Open the crates.", "箱を開ける"}, ruby, 300},
    {"memory of the wind", 790, 1, {"바람의 기억", "Memory of the Wind", "風の記憶"},
     {"바람이 기억하는 것을 듣는다.", "Listen to what the wind recalls.", "風の記憶に耳をすます"}, memoryPiece, 2000},
    {"Arena", 870, 1, {"아레나의 소문", "Rumours of an Arena", "闘技場のうわさ"},
     {"아레나 소식을 듣는다.", "Hear about the arena.", "闘技場の知らせを聞く"}, ruby, 500},
};
// clang-format on

}  // namespace

// Turns each quest of the table into a row, in the table's order. addQuest fills in the number,
// the texts and the reward; the rest of the loop adds the conditions for starting, the rubies and
// one entry per step.
void addMainQuests(Content& c) {
    // The place in the table decides the quest's number, its index and its chapter. "Battle Start"
    // is 900000 and "Arena", the last, 900062. A quest put in between renumbers all that follow
    // it, so anything that refers to a quest by number has to move along.
    int index = 0;
    for (auto& quest : quests) {
        // A reference to the new row in the table, which the rest of this turn completes. It is
        // not used after the next call of addQuest.
        MainQuestData& row = addQuest(c, c.tables.serializableMainQuestData, 900000 + index, EQUEST_TYPE::QT_MAIN,
                                      quest.name, quest.task, quest.reward, quest.amount);
        row.index = index;
        // Eight quests make a chapter, whatever the headings in the table say. Whole-number
        // division puts indices 0 to 7 into chapter 1, so "piece of memory" at 7 closes it and
        // "god's joke" at 8 opens chapter 2. The 63 quests reach chapter 8, which has one place
        // left.
        row.chapter = 1 + index / 8;
        row.keyword = quest.keyword;
        row.target_stage = quest.stage;
        row.target_character_level = quest.level;
        row.cleared_max_count = quest.count;
        // The one quest whose boss drops something. It compares the row's keyword, because ==
        // between quest.keyword and a literal would compare two addresses and not the letters.
        if (row.keyword == "first boss kill") row.is_dropped_object_at_boss = "InGameObject_Hoard";
        // A quest that pays rubies already has them in its list from addQuest; without this test
        // it would name them twice.
        if (quest.reward != ruby) {
            // Rubies go to the front of both lists, so that an item and its amount keep the same
            // index. "Battle Start" ends up with ruby and gold, and with 50 and 100. Inserting
            // into only one of the lists would pay every reward in the wrong amount.
            row.reward_item_id.insert(row.reward_item_id.begin(), ruby);
            row.reward_item_amount.insert(row.reward_item_amount.begin(), 50);
        }
        // The quests that count something have 0 guides in the table. Without the lower bound they
        // would get no step at all, and so no condition to fulfil.
        row.quest_task_step_max = std::max(quest.guides, 1);
        // Every turn adds one entry to each of the four task lists, so they all end up as long as
        // quest_task_step_max. A new list per task has to be filled here too.
        for (int task = 0; task < row.quest_task_step_max; task++) {
            row.quest_conditions_type_tasks.push_back(quest.condition);
            row.conditions_count_tasks.push_back(quest.count);
            // Numbers the steps only when there are several: "Battle Start" with two guides gets
            // "Fight your first foe. (1/2)" and then "(2/2)", while a single step keeps its text
            // unchanged. The leading space is part of the suffix, since it is put straight behind
            // the sentence.
            const std::string part =
                quest.guides > 1 ? " (" + std::to_string(task + 1) + "/" + std::to_string(quest.guides) + ")" : "";
            const Text text{quest.task.kor + part, quest.task.eng + part, quest.task.jpn + part};
            // The suffix is already in the text at this point, so the steps of one quest get
            // different keys. With the bare wording, they would all fall on the same one.
            c.texts.name(text.kor, text);  // a task's text is its own key
            row.textcode_name_quest_tasks.push_back(text.kor);
            // No step begins at the boss, but the list still needs its entry for each of them.
            row.quest_begins_at_boss_tasks.push_back(false);
        }
        index++;
    }
}
