// What is said about the player's things.
#include "texts.h"

static const Add items{Name, {
    {"name_bag_empty", "여기에는 아무것도 없어요.", "There is nothing here.", "ここには何もありません。"},
    {"name_use", "사용", "Use", "使う"},
    {"name_equip", "장착", "Wear", "装着"},
    {"name_unequip", "해제", "Take off", "外す"},
    {"name_change", "교체", "Change", "交換"},
    {"name_equip_hero", "주인공 장착", "For the hero", "主人公に装着"},
    {"name_equip_party", "동료 장착", "For a companion", "仲間に装着"},
    {"name_worn_now", "장착 중", "Worn now", "装着中"},
}};
