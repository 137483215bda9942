#pragma once
// The enumerations that the static tables, the saved game and all features share. Table and save files store a member's
// number, so never renumber one.
#include <cstdint>

// --- the game as a whole ---

/// What the player is doing; scenes and battle modes set it.
enum class EGAME_TYPE : int32_t {
    GT_TITLE = 0,
    GT_OPENING = 1,
    GT_INGAME = 2,
    GT_INGAME_TUTORIAL = 3,
    GT_INGAME_BOSS = 4,
    GT_INGAME_OCCUPIED = 5,
    GT_INGAME_DUNGEON = 6,
    GT_INGAME_RAID = 7,
    GT_TOWN = 8,
    GT_ARENA = 9,
    GT_LOADING = 10,
};

/// Where the saved game lives: in files, in the service, or nowhere (for developers).
enum class eUserDataType : int32_t { eLocalData = 0, eBackEndServerData = 1, eNone = 2 };

// --- items and equipment ---

/// The category of an item.
enum class EITEM_TYPE : int32_t {
    IT_EQUIPMENT = 0,
    IT_ACC = 1,
    IT_FAIRY_EQUIPMENT = 2,
    IT_COSTUME = 3,
    IT_ETC = 4,
    IT_FAIRY_RESEARCH = 5,
    IT_MAGIC_STONE = 6,
    IT_CARAVAN = 7,
    IT_CARAVAN_EQUIPMENT = 8,
    IT_DEMONSOLDIER_CARD = 9,
    IT_GOODS = 10,
    IT_SCRIPT = 11,
    IT_NONE = 12,
};

/// The kind of an etc item.
enum class EETC_ITEM_TYPE : int32_t {
    ET_BOX = 0,
    ET_MATERIAL = 1,
    ET_POTION = 2,
    ET_TRADE = 3,
    ET_REINFORCEMENTSTONE = 4,
    ET_BREAKTHROUGHSCROLL = 5,
    ET_RAPIDBATTLESCROLL = 6,
    ET_TIER_ITEM_PIECE = 7,
    ET_ITEM_BAG = 8,
    ET_ANDIENT_SUMMONS_SCROLL = 9,
    ET_GODS_BAC = 10,
    ET_NONE = 11,
};

/// The currencies.
enum class EGOODS_TYPE : int32_t {
    GT_GOLD = 0,
    GT_RUBY = 1,
    GT_COIN_TOWN = 2,
    GT_COIN_ARENA = 3,
    GT_COIN_OCCUPATION = 4,
    GT_COIN_DEMONSOLIDER = 5,
    GT_CARAVAN_FOOD = 6,
};

/// The rating of items, stones and rewards.
enum class ERATING_TYPE : int32_t { RT_D = 0, RT_C = 1, RT_B = 2, RT_A = 3, RT_S = 4, RT_NONE = 5 };

/// The six equipment slots of the hero.
enum class EEQUIP_ITEM_TYPE : int32_t {
    ET_WEAPON = 0,
    ET_SHIELD = 1,
    ET_HELMET = 2,
    ET_COAT = 3,
    ET_SHOES = 4,
    ET_BELT = 5,
    ET_NONE = 6,
};

/// The four accessory slots.
enum class EACC_ITEM_TYPE : int32_t { AT_EARRING = 0, AT_NECKLACE = 1, AT_BRACELET = 2, AT_RING = 3, AT_NONE = 4 };

/// The fairy's four equipment slots.
enum class EFAIRY_EQUIP_ITEM_TYPE : int32_t { FET_WINGS = 0, FET_BODY = 1, FET_ETHER = 2, FET_DEW = 3, FET_NONE = 4 };

/// The caravan's four equipment slots.
enum class ECARAVAN_EQUIP_ITEM_TYPE : int32_t {
    CET_HANDLE = 0,
    CET_WHEEL = 1,
    CET_SUSPENSION = 2,
    CET_BOOSTER = 3,
    CET_NONE = 4,
};

/// The seven costume slots.
enum class ECOSTUME_ITEM_TYPE : int32_t {
    CT_HELMET = 0,
    CT_HAIR = 1,
    CT_FACE = 2,
    CT_COAT = 3,
    CT_SHOES = 4,
    CT_WEAPON = 5,
    CT_SHIELD = 6,
    CT_NONE = 7,
};

/// The costume sets.
enum class ECOSTUME_SET_TYPE : int32_t {
    CST_A_SUMMER_BREAK = 0,
    CST_MEMORIES_OF_BEACH = 1,
    CST_HATE_COLD_WATER = 2,
    CST_LAZY_SUNLIGHT = 3,
    CST_COOL_SURFER = 4,
    CST_GODDESS_OF_FIRE = 5,
    CST_JECHEON_DAESEONG = 6,
    CST_OVER_TECHNOLOGY = 7,
    CST_STARS_WILL = 8,
    CST_NONE = 9,
};

/// The kinds of draw box.
enum class EBOX_TYPE : int32_t {
    BT_EQUIPMENT = 0,
    BT_ACC = 1,
    BT_FAIRY_EQUIPMENT = 2,
    BT_CARAVAN_EQUIPMENT = 3,
    BT_MAGICSTONE = 4,
    BT_REINFORCEMENTSTONE = 5,
    BT_FAIRY_MATERIAL = 6,
    BT_BREAKTHROUGHSCROLL = 7,
    BT_GOLD = 8,
    BT_NONE = 9,
};

enum class EANCIENT_SUMMONS_SCROLL_RATING_TYPE : int32_t {
    ASSR_A = 0,
    ASSR_AA = 1,
    ASSR_AAA = 2,
    ASSR_S = 3,
    ASSR_SS = 4,
    ASSR_SSS = 5,
    ASSR_NONE = 6,
};

enum class ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE : int32_t {
    CESEAT_STRONG = 0,
    CESEAT_FAST = 1,
    CESEAT_LOYALTY = 2,
    CESEAT_IRON_WALL = 3,
    CESEAT_RECOGNITION = 4,
    CESEAT_SECLUSION = 5,
    CESEAT_ENGINEERING = 6,
    CESEAT_NONE = 7,
};

/// The ability a magic stone raises.
enum class EMAGICSTONE_REINFORCE_ABILITY_TYPE : int32_t {
    MRAT_PLAYER_STRENGTH = 0,
    MRAT_PLAYER_EQUIPMENT = 1,
    MRAT_PLAYER_ACC = 2,
    MRAT_PARTY_REINFORCE_COMMSSION_REDUCE = 3,
    MRAT_FAIRY_TRANSCENDANCE = 4,
    MRAT_FAIRY_POTENTIAL_POWER = 5,
    MRAT_PLAYER_TRANSCENDANCE_SKILL = 6,
    MRAT_PLAYER_STAMINA = 7,
    MRAT_ENCYCLOPEDIA = 8,
    MRAT_PASSIVE_SKILL = 9,
    MRAT_DEMON_SOLDIER_CARD_AMOUNT = 10,
    MRAT_PARTY_ABILITY = 11,
    MRAT_BLESSING_AMPLIFICATION = 12,
    MRAT_BLESSING_EXPLOSION = 13,
    MRAT_BLESSING_KEEP_UP = 14,
};

/// The extra damage of a magic stone against one kingdom's monsters.
enum class EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE : int32_t {
    MADPT_LIONKINGDOM_MONSTER_ADD_DAMAGE = 0,
    MADPT_SWEETKINGDOM_MONSTER_ADD_DAMAGE = 1,
    MADPT_THORNKINGDOM_MONSTER_ADD_DAMAGE = 2,
    MADPT_DARKKINGDOM_MONSTER_ADD_DAMAGE = 3,
};

/// The pages of the encyclopedia.
enum class EENCYCLOPEDIA_TYPE : int32_t { ET_EQUIPMENT = 0, ET_ACC = 1, ET_FAIRY = 2, ET_CARAVAN = 3, ET_NONE = 4 };

// --- characters and growth ---

enum class eCharacterType : int32_t { CT_PLAYER = 0, CT_FAIRY = 1, CT_PARTY = 2, CT_ENEMY = 3 };

/// The four party classes.
enum class ePartyType : int32_t { PT_WIZARD = 0, PT_WARRIOR = 1, PT_SHOOTER = 2, PT_SUMMONER = 3, PT_NONE = 4 };

/// The hero's camp.
enum class ECAMP_TYPE : int32_t { CT_LIGHT = 0, CT_DARK = 1, CT_NONE = 2 };

/// The hero's battle style.
enum class EBATTLE_STYLE_TYPE : int32_t { BST_ONE_HANDED_SWORD = 0, BST_DOUBLE_HANDED_SWORD = 1, BST_NONE = 2 };

/// The stats of a unit.
enum class ESTATUS_TYPE : int32_t {
    ST_STRENGTH = 0,
    ST_STAMINA = 1,
    ST_GODS_GRACE = 2,
    ST_INTELLIGENCE = 3,
    ST_AGILITY = 4,
    ST_MAGIC_ENGINE = 5,
    ST_ANCIENT_SUMMONING = 6,
    ST_DAMAGE = 7,
    ST_HEALTH_POINT = 8,
    ST_ATTACK_SPEED = 9,
    ST_HEALTH_REGENERATION = 10,
    ST_CRITICAL_CHANCE = 11,
    ST_CRITICAL_DAMAGE_RESISTANT = 12,
    ST_CRITICAL_DAMAGE = 13,
    ST_CRITICAL_DAMAGE_REDUCTION = 14,
    ST_PENETRAION_RATE = 15,
    ST_ARMOR_RATE = 16,
    ST_HIT_RATE = 17,
    ST_DODGE_RATE = 18,
    ST_MOVE_SPEED = 19,
    ST_NONE = 20,
};

/// The hero's ten transcendence slots (six equipment slots, then four accessory slots).
enum class ETRANSCENDANCE_TYPE : int32_t {
    TT_WEAPON = 0,
    TT_SHIELD = 1,
    TT_HELMET = 2,
    TT_COAT = 3,
    TT_SHOES = 4,
    TT_BELT = 5,
    TT_EARRING = 6,
    TT_NECKLACE = 7,
    TT_BRACELET = 8,
    TT_RING = 9,
    TT_NONE = 10,
};

enum class EFAIRY_TRANSCENDANCE_TYPE : int32_t {
    FUT_MENTAL = 0,
    FUT_WINGS = 1,
    FUT_BODY = 2,
    FUT_DEW = 3,
    FUT_NONE = 4,
};

enum class EPARTY_TRANSCENDANCE_TYPE : int32_t { PT_MAIN = 0, PT_SUB_1 = 1, PT_SUB_2 = 2, PT_SUB_3 = 3 };

enum class EPLAYER_SKILL_TYPE : int32_t {
    PST_FAIRY_SWORD = 0,
    PST_LIGHT_CAMP = 1,
    PST_DARK_CAMP = 2,
    PST_ONE_HAND = 3,
    PST_DOUBLE_HAND = 4,
    PST_COMMON = 5,
    PST_NONE = 6,
};

enum class EPLAYER_SKILL_AFFILIATION_TYPE : int32_t {
    PSAT_FAIRY_SWORD = 0,
    PSAT_CAMP = 1,
    PSAT_BATTLE_STYLE = 2,
    PSAT_NONE = 3,
};

enum class EFORMATION_TYPE : int32_t {
    FT_BOND_OF_MIND = 0,
    FT_FRIENDS_SHIELD = 1,
    FT_SOARING_COURAGE = 2,
    FT_SWEET_PATIENCE = 3,
    FT_DEADLY_THORN = 4,
    FT_STRIKE_IN_THE_DARK = 5,
    FT_NONE = 6,
};

/// The face of a character illustration.
enum class eExpressionType : int32_t {
    eNormal = 0,
    eSadness = 1,
    eAnnoying = 2,
    eShame = 3,
    eSleepy = 4,
    eSurprised = 5,
    eSerious = 6,
    eSerious2 = 7,
    eAngry = 8,
    eAsleep = 9,
    eExcitement = 10,
    eAbsurd = 11,
    eLaugh = 12,
    eLaugh2 = 13,
    eShouting = 14,
    eDifficulty = 15,
    eSorry = 16,
    eNone = 17,
};

// --- monsters, stages and content ---

/// The four monster kingdoms.
enum class EMONSTER_TRIBE_TYPE : int32_t { MTT_LION = 0, MTT_SWEET = 1, MTT_THORN = 2, MTT_DARK = 3, MTT_NONE = 4 };

/// The rank of a monster on a stage.
enum class eStageMonsterType : int32_t {
    SMT_NORMAL = 0,
    SMT_NORMAL_BOSS = 1,
    SMT_BODYGUARD = 2,
    SMT_MIDDLE_BOSS = 3,
    SMT_CONTINENTAL_BOSS = 4,
    SMT_GOLDEN_MONSTER = 5,
    SMT_NONE = 6,
};

/// The kind of a hit.
enum class eDamageType : int32_t { ePhysics = 0, eMagic = 1, eUtil = 2, eCritical = 3, eMiss = 4 };

enum class EBUFF_TYPE : int32_t { BT_BUFF = 0, BT_DEBUFF = 1, BT_NONE = 2 };

/// The timed status effects.
enum class ESTATUS_EFFECT_TYPE : int32_t {
    SET_RESTRAINT = 0,
    SET_STEAL = 1,
    SET_SILENCE = 2,
    SET_MAJOR_BLOOD = 3,
    SET_CONCUSSION = 4,
    SET_OVERDOSE = 5,
    SET_STUN = 6,
    SET_PETRIFICATION = 7,
    SET_FEAR = 8,
    SET_SLEEP = 9,
    SET_WEAKENING = 10,
    SET_CURSE = 11,
    SET_HANGOVER = 12,
    SET_SURPRISE_ATTACK = 13,
    SET_OVERCOME = 14,
    SET_REFLECT = 15,
    SET_WEAKNESS = 16,
    SET_STIFFNESS = 17,
    SET_DEFENSE = 18,
    SET_HIT = 19,
    SET_LETHARGY = 20,
    SET_SPEED_OF_ATTACK = 21,
    SET_RUNAWAY = 22,
    SET_FORESIGHT = 23,
    SET_SLOWDOWN = 24,
    SET_EVASION = 25,
    SET_TAUNT = 26,
    SET_AMBITION = 27,
    SET_WEAK = 28,
    SET_FROSTBITE = 29,
    SET_BLIND = 30,
    SET_WINKER = 31,
    SET_MAGIC_STIGMA = 32,
    SET_DESTROY_ARMOR = 33,
    SET_WEAPON_DESTRUCTION = 34,
    SET_SMITE = 35,
    SET_CRITICAL_DAMAGE = 36,
    SET_FASCINATION = 37,
    SET_NONE = 38,
};

enum class EDUNGEON_TYPE : int32_t {
    DT_TOWER_DUNGEON = 0,
    DT_MONSTER_APPEARS_DUNGEON = 1,
    DT_MAGICSTONE_UNDERGROUND_DUNGEON = 2,
    DT_NONE = 3,
};

enum class ERAID_TYPE : int32_t { RT_BOSS_RAID = 0, RT_NIGHT_RAID = 1, RT_NONE = 2 };

/// The boss raid of each kingdom.
enum class EBOSS_RAID_TYPE : int32_t {
    RT_BOSS_RAID_LION = 0,
    RT_BOSS_RAID_SWEET = 1,
    RT_BOSS_RAID_THORN = 2,
    RT_BOSS_RAID_DARK = 3,
    RT_NONE = 4,
};

/// The kind of a stage of the occupation map.
enum class EOCCUPATION_TYPE : int32_t {
    OT_MONSTER_GARRISON = 0,
    OT_COMMERCE = 1,
    OT_SPECIALTIES = 2,
    OT_HISTORIC_SITE = 3,
    OT_NONE = 4,
};

/// The road events of a caravan trip.
enum class ECARAVAN_MOVE_TO_TOWN_EVENT : int32_t {
    CMTTE_INTERIMDEAL = 0,
    CMTTE_FINDBOX = 1,
    CMTTE_TOLLPAYMENT = 2,
    CMTTE_RESCUE = 3,
    CMTTE_FINDSHORTCUT = 4,
};

// --- stores, rewards, formulas and texts ---

enum class EBUFF_STORE_PRODUCT_TYPE : int32_t {
    BSPT_AUTO_ATTACK = 0,
    BSPT_AUTO_LEVEL_UP = 1,
    BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME = 2,
    BSPT_BATTLE_SPEED_2X = 3,
    BSPT_MAGIC_RUNAWAY_NONLIMIT = 4,
    BSPT_MAGIC_RUNAWAY_LIMIT = 5,
    BSPT_REINFOCE_MAGIC_RUNAWAY = 6,
    BSPT_INCREASE_ATTACK_SPEED_2X = 7,
    BSPT_INCREASE_DAMAGE_2X = 8,
    BSPT_INCREASE_EARN_GOLD_AMOUNT_2X = 9,
    BSPT_NONE = 10,
};

/// The reward categories of the flying reward box.
enum class EFLYBOXITEM_REWARD_CATEGORY : int32_t { FRC_STAGE_GOLD = 0, FRC_RUBY = 1, FRC_BUFF = 2, FRC_TICKET = 3 };

/// The single rewards of the flying reward box.
enum class EFLYBOXITEM_REWARD_TYPE : int32_t {
    FRT_STAGE_GOLD_00 = 0,
    FRT_STAGE_GOLD_01 = 1,
    FRT_RUBY_00 = 2,
    FRT_RUBY_01 = 3,
    FRT_RUBY_02 = 4,
    FRT_RUBY_03 = 5,
    FRT_RUBY_04 = 6,
    FRT_BUFF_00 = 7,
    FRT_BUFF_01 = 8,
    FRT_BUFF_02 = 9,
    FRT_BUFF_03 = 10,
    FRT_TICKET_00 = 11,
    FRT_TICKET_02 = 12,
    FRT_TICKET_03 = 13,
    FRT_TICKET_04 = 14,
};

enum class EDAY_OF_WEEK_TYPE : int32_t {
    DOWT_SUDAY = 0,
    DOWT_MONDAY = 1,
    DOWT_TUESDAY = 2,
    DOWT_WEDNESDAY = 3,
    DOWT_THURSDAY = 4,
    DOWT_FRIDAY = 5,
    DOWT_SATURDAY = 6,
};

enum class EOPERATOR_TYPE : int32_t { OT_PLUS = 0, OT_MINUS = 1, OT_MULTIPLY = 2, OT_DIVISION = 3, OT_NONE = 4 };

enum class ENUMBER_TYPE : int32_t { NT_ESSENCE = 0, NT_PERCENT = 1 };

/// Music, an effect or a voice.
enum class eSoundType : int32_t { eSound_BGM = 0, eSound_Effect = 1, eSound_CV = 2 };

/// The kinds of localized text.
enum class ELOCALIZE_TEXT_YPE : int32_t {
    LTY_NAME = 0,
    LTY_EXPLAIN = 1,
    LTY_NOTIFICATION = 2,
    LTY_SCRIPT = 3,
    LTY_NONE = 4,
};
