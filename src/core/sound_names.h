#pragma once
#include <string_view>

/// Every sound that the game asks for by name, and when.
inline constexpr std::string_view soundNames[] = {
    // music
    "QOV_BGM_Start",      // title and town
    "QOV_BGM_Battle_03",  // the road
    "QOV_BGM_Boss",
    "QOV_BGM_Quest",
    "QOV_BGM_Opening",  // opening story and flashbacks
    "QOV_BGM_Favorability",
    "QOV_BGM_LuckyStore",
    "QOV_BGM_LuckyStore_MiniGame",  // the reels turn; looped as an effect
    // screens
    "2. UI_select",         // tabs, arrows, most buttons
    "QOV_Effect_Click",     // a button that names no other
    "Bexa_dialog_Type_A",   // closed, or refused
    "Bexa_dialog_Type_C",   // each letter of a dialogue
    "UI_Change_Screen",     // a level up
    "UI_open_item_Card",    // each card from an opened box
    "UI_Inven_Button_Buy",  // paid or received
    "UI_Inven_Button_Equip",
    "UI_Inven_Select_Costume",
    "UI_Result_Clear",
    "UI_Result_Fail",
    "UI_Dungeon_Result",
    // battle
    "UI_Warning",               // a boss comes
    "Bexa_Dead_Drop",           // a monster falls and drops its gold
    "Boss_Tiger_Walk_Forward",  // the hero runs; looped
    "InGame_Girl_Sword",        // the hero strikes
    "InGame_Girl_Sword_Skill",
    "UI_Electro_Attack",           // the fairy
    "Boss_SweetQueen_BrushHair",   // fever begins
    "Bexa_Rabbit_Skill_fireball",  // the wizard, then the special attacks
    "Bexa_Rabbit_Skill_Explosion",
    "InGame_Magician_Skill_1-1",
    "InGame_Fighter_Default_01",  // the warrior
    "Boss_Tiger_Attack_01",
    "Boss_Tiger_Skill_Tiger",
    "InGame_Gunner_Default",  // the shooter
    "InGame_Gunner_Skill_1-1",
    "InGame_Gunner_Skill_1",
    "InGame_Summoner_Default",  // the summoner
    "InGame_Summoner_Skill_1-1",
    "InGame_Summoner_Skill_1",
};
