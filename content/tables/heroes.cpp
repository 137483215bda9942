// Who walks the road: Vesperin, her fairy and the four companions.
#include "content.h"
#include "levels.h"

// Fills the character tables with the hero, her fairy and the four companions, and adds the
// portrait rows for their faces. addHeroes drives it all. For a fighter's row, setFigure lays down
// spine, skin and clip defaults, basics adds the critical values, and addHero, addFairy or
// addCompanion then overwrites what differs, so the defaults have to come first. Everything lands
// in one Content: its tables take the rows, its texts take the words, and a row points to a text
// by key. setFigure stands outside the unnamed namespace, so other sources can link to it.
void setFigure(CharacterData& row, const std::string& figure, const char* walk) {
    row.spine_name = figure;
    row.skin_name_base = row.illustration_initial_skin_name = "default";
    row.animation_name_idle = "idle";
    row.animation_name_move = walk;
    row.animation_name_die = "die";
    row.animation_name_attack = "attack";
    row.animation_name_damaged = "hit";
    row.hit_rate = 100;
    row.move_speed = 1;
}

namespace {

/// A plain blow does nothing special; what makes a fighter special is in the rows below.
void basics(CharacterData& row, const std::string& figure) {
    setFigure(row, figure, "run");
    // Only the fairy and the companions keep these two values; addHero replaces both.
    row.critical_rate = 5;
    row.critical_damage = 50;
}

// Filled by position in the table below, so a new or moved field means changing each row there.
// The four neighbouring C strings need care: two of them swapped still compile and only give wrong
// keys or assets.
struct Companion {
    int id;
    ePartyType type;
    // The figure does the most work: "wizard" becomes the spine name and the icon, and is the tail
    // of "symbol_wizard", "name_party_wizard" and "party_wizard".
    const char *role, *figure, *illustration, *quest;
    Text name, explain;
    ESTATUS_TYPE stat;
    eDamageType damage;
    double start;    ///< main stat at level 1
    float interval;  ///< seconds between two attacks
    float specialChance, specialDamage;
};

// clang-format off
const Companion companions[] = {
    {140000, ePartyType::PT_WIZARD, "name_wizard", "wizard", "Character_Illustration_Wizard", "first party",
     {"타니아", "Tania", "タニア"},
     {"불꽃을 접어 날리는 마도사. 모자 속에 간식을 숨겨 둔다.",
      "She folds flames and lets them fly. Snacks live in her hat.",
      "炎を折って飛ばす魔導士。帽子の中におやつを隠している。"},
     ESTATUS_TYPE::ST_INTELLIGENCE, eDamageType::eMagic, 8, 1.6f, 10, 250},
    {140001, ePartyType::PT_WARRIOR, "name_warrior", "warrior", "Character_Illustration_Warrior", "second party",
     {"켈리", "Kelly", "ケリー"},
     {"망치는 무겁고 농담은 더 무겁다. 무대 장치를 혼자 옮기던 장사.",
      "His mallet is heavy, his jokes heavier. He used to carry whole stage sets.",
      "槌は重く、冗談はもっと重い。舞台装置をひとりで運んだ力持ち。"},
     ESTATUS_TYPE::ST_AGILITY, eDamageType::ePhysics, 14, 1.9f, 12, 220},
    {140002, ePartyType::PT_SHOOTER, "name_shooter", "shooter", "Character_Illustration_Shooter", "third party",
     {"핀치", "Finch", "フィンチ"},
     {"눈을 감고도 맞힌다고 한다. 눈을 뜬 걸 본 사람이 없다.",
      "Hits with eyes closed, they say. Nobody has seen them open.",
      "目を閉じても当てるという。開けたところを見た者はいない。"},
     ESTATUS_TYPE::ST_MAGIC_ENGINE, eDamageType::ePhysics, 16, 1.2f, 8, 300},
    {140003, ePartyType::PT_SUMMONER, "name_summoner", "summoner", "Character_Illustration_Summoner", "fourth party",
     {"오리엘", "Oriel", "オリエル"},
     {"부채를 펴면 옛 배우들이 돌아온다. 퇴장은 언제나 우아하게.",
      "She opens her fan and old actors return. Her exits are always graceful.",
      "扇を開けば昔の役者たちが帰ってくる。退場はいつも優雅に。"},
     ESTATUS_TYPE::ST_ANCIENT_SUMMONING, eDamageType::eMagic, 24, 1.5f, 9, 320},
};
// clang-format on

void addHero(Content& c, ECAMP_TYPE camp, EBATTLE_STYLE_TYPE style) {
    // Two yes-or-no questions settle every choice below: a camp other than light gets the dark
    // values, and a style other than the one-handed sword gets the great sword's.
    const bool light = camp == ECAMP_TYPE::CT_LIGHT, oneHand = style == EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD;
    PlayerData& row = add(c.tables.serializablePlayerData);
    basics(row, "hero");
    // All four hero rows share this id. Only camp_type and battle_style_type tell them apart, so a
    // search by id alone is ambiguous.
    row.id = 100000;
    row.character_type = eCharacterType::CT_PLAYER;
    // Keys only. addHeroes registers the words once, since the four rows share them.
    row.textcode_name = "name_town_girl";
    row.textcode_explain = "hero";
    row.icon_name = "hero";
    row.symbol_icon_name = oneHand ? "icon_chr_sns" : "icon_chr_th";
    row.illustration_spine_name = "Character_Illustration_Hero";
    row.textcode_illustration_name = "illustration_hero";
    row.camp_type = camp;
    row.battle_style_type = style;
    // The shield makes a steady fighter, the great sword one of few, heavy blows.
    row.strength = oneHand ? firstStrength : 1.25 * firstStrength;
    row.stamina = oneHand ? 12 : 10;
    // Copied, not linked: strength must be set before this line, and a later change to it would
    // not reach damage.
    row.damage = row.strength;
    // 12 stamina gives 360 health with the shield, 10 gives 300 with the great sword.
    row.health_point = row.stamina * 30;
    // A level adds eight times as much power by stamina as by strength, yet only strength beats a boss's clock. Quick
    // strokes keep damage a fifth of her power, which is what the suggested power takes for granted.
    row.attack_speed = oneHand ? 0.75f : 0.9f;
    row.armor_rate = oneHand ? 5 : 0;
    // Critical hits add no power: they are her margin.
    row.critical_rate = oneHand ? 15 : 25;
    row.critical_damage = 100;
    // The camp trades recovery for penetration: light has 2 and 0, dark has 1 and 5.
    row.health_regeneration = light ? 2 : 1;
    row.penetration_rate = light ? 0 : 5;
    if (oneHand) row.skin_name_shield = "shield/1";  // everything else is what she was born with
    // Each style has its own folder of clips within the one hero spine, and every clip name set
    // below needs this prefix.
    const std::string clips = oneHand ? "SnS/" : "TH/";
    row.animation_name_attack = row.animation_name_attack_down_strike = clips + "attack_1";
    row.animation_name_attack_up_strike = clips + "attack_2";
    row.animation_name_attack_thrust = clips + "attack_3";
    row.animation_name_attack_turning_strike = clips + "attack_4";
    row.animation_name_win = clips + "victory";
    // Goes through pointers to change the names in place, so basics must have run: "idle" becomes
    // "SnS/idle" or "TH/idle". The attack clips are left out because they already carry the prefix
    // and would get it twice.
    for (std::string* clip :
         {&row.animation_name_idle, &row.animation_name_move, &row.animation_name_die, &row.animation_name_damaged})
        *clip = clips + *clip;
}

void addFairy(Content& c) {
    FairyData& row = add(c.tables.serializableFairyData);
    basics(row, "fairy");
    row.id = 130000;
    row.character_type = eCharacterType::CT_FAIRY;
    // Apart from "name_fairy", which labels.cpp uses for the word "Fairy"; this key holds her own
    // name.
    row.textcode_name = c.texts.name("name_fairy_name", {"프림", "Prim", "プリム"});
    row.textcode_explain =
        c.texts.explain("fairy", {"앵초꽃 모자를 쓴 요정. 길을 안내하지만 가끔 지도를 거꾸로 든다.",
                                  "A fairy in a primrose cap. She knows the way, though the map may be upside down.",
                                  "桜草の帽子の妖精。道案内は得意だが、ときどき地図が逆さま。"});
    row.textcode_job_name = c.texts.name("job_fairy", {"길잡이 요정", "Guiding Fairy", "道しるべの妖精"});
    row.icon_name = "fairy";
    row.symbol_icon_name = "wing";
    row.illustration_spine_name = "Character_Illustration_Fairy";
    row.textcode_illustration_name = c.texts.name("illustration_fairy", {"앵초꽃 모자", "Primrose Cap", "桜草の帽子"});
    row.gods_grace = 12;
    row.damage = 60;
    row.attack_speed = 1.4f;
    // She throws her own symbol, "wing", so this must follow the line that sets it.
    row.attack_object_sprite_name = row.symbol_icon_name;
    row.animation_name_fever_attack = "fever_attack";
}

void addCompanion(Content& c, const Companion& companion) {
    const std::string figure = companion.figure;
    PartyData& row = add(c.tables.serializablePartyData);
    basics(row, figure);
    row.id = companion.id;
    row.character_type = eCharacterType::CT_PARTY;
    row.party_type = companion.type;
    // The other three leave the weapon skin as add handed it over.
    if (companion.type == ePartyType::PT_SUMMONER) row.skin_name_weapon = "02_weapon/weapon_00";
    row.textcode_name = c.texts.name("name_party_" + figure, companion.name);
    row.textcode_explain = c.texts.explain("party_" + figure, companion.explain);
    // Stored as a key without registering a text; the words for "name_wizard" and the other roles
    // are in labels.cpp.
    row.textcode_job_name = companion.role;
    row.icon_name = figure;
    row.symbol_icon_name = "symbol_" + figure;
    row.illustration_spine_name = companion.illustration;
    row.textcode_illustration_name = row.textcode_name;
    row.damage_type = companion.damage;
    row.status_type = companion.stat;
    // One number fills both fields, so at the start a companion hits for exactly the main stat:
    // Tania for 8, Oriel for 24.
    row.default_status_value = row.damage = companion.start;
    row.attack_speed = companion.interval;
    row.special_attack_chance = companion.specialChance;
    row.special_attack_damage = companion.specialDamage;
    // The same clip as the plain attack that setFigure chose.
    row.animation_name_special_attack = "attack";
    row.animation_name_win = "victory";
    row.unlock_main_quest_keyword = companion.quest;
}

/// Portraits with every face that a story can ask for.
void addPortraits(Content& c, int id, eCharacterType type, ePartyType party, const std::string& figure) {
    // The position in this list is the expression's number, so the order must match
    // eExpressionType. A face put in the middle would shift all those after it.
    const char* faces[] = {"normal",  "sad",       "annoyed",  "shy",      "sleepy",  "surprised",
                           "serious", "serious_2", "angry",    "asleep",   "excited", "absurd",
                           "laugh",   "laugh_2",   "shouting", "strained", "sorry"};
    for (int face = 0; face < int(std::size(faces)); face++) {
        CharacterIllustrationData& row = add(c.tables.serializableCharacterIllustrationData);
        row.target_id = id;
        row.character_type = type;
        row.party_type = party;
        // Portraits are not tied to a sword, so one set serves both styles of the hero.
        row.player_battle_style_type = EBATTLE_STYLE_TYPE::BST_NONE;
        // The cast checks nothing: face 13 is stored as expression 13 and plays "face_laugh_2".
        row.expression_type = eExpressionType(face);
        row.skeleton_data_asset_name = figure;
        row.skin_name_base = "default";
        row.animation_name_idle = "idle";
        row.animation_name_motion = "idle";
        row.animation_name_expression = std::string("face_") + faces[face];
    }
}

}  // namespace

void addHeroes(Content& c) {
    c.texts.name("name_town_girl", {"베스페린", "Vesperin", "ヴェスペリン"});
    c.texts.name("illustration_hero", {"빨간 목도리의 기사", "Knight of the Red Scarf", "赤いマフラーの騎士"});
    c.texts.explain(
        "hero", {"해 질 녘 극장에서 태어난 어린 기사. 막이 내리기 전에 네 왕국을 되찾아야 한다.",
                 "A young knight, born in a theatre at dusk. Four kingdoms must be won back before the curtain falls.",
                 "夕暮れの劇場で生まれた若き騎士。幕が下りる前に四つの王国を取り戻す。"});
    // Makes four rows in a fixed order: light with shield, light with great sword, then the same
    // two for dark.
    for (auto camp : {ECAMP_TYPE::CT_LIGHT, ECAMP_TYPE::CT_DARK})
        for (auto style : {EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD, EBATTLE_STYLE_TYPE::BST_DOUBLE_HANDED_SWORD})
            addHero(c, camp, style);
    // Kept outside the loops, which would otherwise add the same 17 portraits four times.
    addPortraits(c, 100000, eCharacterType::CT_PLAYER, ePartyType::PT_NONE, "Character_Illustration_Hero");
    addFairy(c);
    addPortraits(c, 130000, eCharacterType::CT_FAIRY, ePartyType::PT_NONE, "Character_Illustration_Fairy");
    for (auto& companion : companions) {
        addCompanion(c, companion);
        // The portrait uses the illustration's skeleton, not the small battle figure.
        addPortraits(c, companion.id, eCharacterType::CT_PARTY, companion.type, companion.illustration);
    }
}
