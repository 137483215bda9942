// What is said about the player's things.
#include "texts.h"

// Gives the bag, the furnace and the forge their button labels and prompts. The four forge prompts
// have identifiers that start with "notice", yet they are added under Name like the rest, so they
// belong to that group. Each asks the player to choose gear for a different job. Moving them to
// match their prefix would change the group they are found in.
static const Add items{Name, {
    {"name_bag_empty", "여기에는 아무것도 없어요.", "There is nothing here.", "ここには何もありません。"},
    {"name_use", "사용", "Use", "使う"},
    {"name_equip", "장착", "Wear", "装着"},
    {"name_unequip", "해제", "Take off", "外す"},
    {"name_change", "교체", "Change", "交換"},
    {"name_equip_hero", "주인공 장착", "For the hero", "主人公に装着"},
    {"name_equip_party", "동료 장착", "For a companion", "仲間に装着"},
    {"name_worn_now", "장착 중", "Worn now", "装着中"},
    {"name_decompose", "분해", "Take apart", "分解"},
    {"name_furnace", "용광로", "Furnace", "溶鉱炉"},
    {"name_melt", "녹이기", "Melt", "溶かす"},
    {"name_synthesise", "조각 합성", "Join pieces", "かけら合成"},
    {"name_fill", "채우기", "Fill", "自動投入"},
    {"name_release", "비우기", "Clear", "取り出す"},
    {"name_make_stone", "매직스톤 제작", "Make a stone", "魔石を作る"},
    {"notice_forge_evolution", "진화할 장비를 고르세요.", "Choose what is to evolve.", "進化させる装備を選んでください。"},
    {"notice_forge_reinforcement", "강화할 장비를 고르세요.", "Choose what to reinforce.", "強化する装備を選んでください。"},
    {"notice_forge_decomposition", "쓰지 않는 장비를 고르세요.", "Choose what nobody needs.", "使わない装備を選んでください。"},
    {"notice_forge_furnace", "녹일 장비를 고르세요.", "Choose what to melt.", "溶かす装備を選んでください。"},
}};
