// The controls of story scenes.
#include "texts.h"

// The nickname hint states the limit of 10 characters in each language, so a new limit means three
// edits here. The keys are separate from the Korean, which can be reworded freely.
static const Add names{Name, {
    {"name_starring_tonight", "오늘 밤의 주인공", "Starring tonight", "今宵の主役"},
    {"name_who_are_you", "당신의 이름은?", "What is your name?", "あなたの名前は？"},
    {"name_nickname_hint", "문자와 숫자, 최대 10자", "Letters and digits, up to 10", "文字と数字、10文字まで"},
    {"name_on_stage", "무대에 오르기", "Take the stage", "舞台に上がる"},
    {"name_tap_to_strike", "화면을 두드려요!", "Touch to strike!", "タッチして攻撃！"},
    {"name_choose_arms", "어떤 검을 들까?", "Which sword will it be?", "どの剣を手にする？"},
    {"name_choose_camp", "누구의 편에 설까?", "Whose side are you on?", "どちらの陣営につく？"},
    {"name_this_one", "이걸로 할래!", "This one!", "これにする！"},
}};
