// Words and questions that the screens ask for by their keys.
#include "content.h"

namespace {

// Registers fixed texts for the screens, the prologue and the alchemy lines in Korean, English and
// Japanese. Four constant tables hold the rows, and addLabels walks them one after another,
// handing each row to the texts of the Content it is given. The table a row stands in decides its
// kind: name, explanation, notice or script, with explanations going in as notices too. Nothing
// here changes at run time, so a new text of a known kind needs a new row and no new code. Some
// keys are used by heroes.cpp, which stores "name_wizard" and the other companion roles without
// registering them.
struct Label {
    // Plain pointers to string literals, which live as long as the program, so nothing is owned or
    // freed. Rows are filled by position: key, Korean, English, Japanese. All four share one type,
    // so the compiler accepts two languages in the wrong order, and a row with only three strings
    // compiles as well and leaves jpn null. The language order must stay the one used for a Text
    // elsewhere, as in the fairy's {"프림", "Prim", "プリム"} in heroes.cpp.
    const char *key, *kor, *eng, *jpn;
};

// Other code holds on to the keys, so a wording can change freely, but a key only together with
// its users. Rows that look like doubles are separate entries: name_magic_stone and
// name_magicstone share their Korean but are singular and plural in English, while name_bagitem
// and name_inventory are both "Bag" in English and differ in Korean and Japanese. Numbers in the
// mission texts are fixed words: name_stage_mission_02 says 3 seconds and name_stage_mission_03
// says 6, so a changed limit has to be edited here by hand, in three languages.
const Label names[] = {
    // --- what is worn and carried ---
    {"name_weapon", "무기", "Weapon", "武器"}, {"name_shield", "방패", "Shield", "盾"}, {"name_helmet", "투구", "Helmet", "兜"}, {"name_coat", "갑옷", "Armour", "鎧"}, {"name_shoes", "장화", "Boots", "長靴"},
    {"name_belt", "허리띠", "Belt", "帯"}, {"name_earring", "귀걸이", "Earring", "耳飾り"}, {"name_necklace", "목걸이", "Necklace", "首飾り"}, {"name_bracelet", "팔찌", "Bracelet", "腕輪"}, {"name_ring", "반지", "Ring", "指輪"},
    {"name_hair", "머리", "Hair", "髪"}, {"name_face", "얼굴", "Face", "顔"}, {"name_box", "상자", "Box", "箱"}, {"name_potionitem", "물약", "Potion", "薬"}, {"name_tradeitem", "교역품", "Trade Good", "交易品"},
    {"name_reinforcementstone", "강화석", "Whetstone", "強化石"}, {"name_breakthroughscroll", "돌파의 서", "Breakthrough Scroll", "突破の書"}, {"name_rapidbattlescroll", "빠른 전투 두루마리", "Rapid Battle Scroll", "早送り戦闘の巻物"},
    {"name_bagitem", "꾸러미", "Bag", "包み"}, {"name_material", "재료", "Material", "材料"}, {"name_handle", "손잡이", "Handle", "ハンドル"}, {"name_wheel", "바퀴", "Wheel", "車輪"}, {"name_suspension", "완충기", "Suspension", "緩衝器"}, {"name_booster", "추진기", "Booster", "推進器"},
    {"name_reducedurationtime", "이동 시간 감소", "Shorter trips", "移動時間減少"}, {"name_increaseweight", "적재량 증가", "More load", "積載量増加"}, {"name_increasetradelevelexp", "교역 경험치 증가", "Trade experience", "交易経験値増加"}, {"name_increaseexchange", "판매가 증가", "Better prices", "売値増加"},
    {"name_equipment", "장비", "Equipment", "装備"}, {"name_acc", "장신구", "Accessories", "装身具"}, {"name_fairy", "요정", "Fairy", "妖精"}, {"name_costume", "의상", "Costume", "衣装"}, {"name_etc", "기타", "Other", "その他"},
    {"name_fairy_essence", "요정 정수", "Essence", "妖精の精髄"}, {"name_magic_stone", "매직스톤", "Magic Stone", "魔石"}, {"name_magicstone", "매직스톤", "Magic Stones", "魔石"}, {"name_caravan", "카라반", "Caravan", "隊商"}, {"name_caravan_equipment", "카라반 장비", "Caravan Part", "隊商装備"},
    {"name_demon_soldier_card", "마왕군 카드", "Demon Card", "魔王軍カード"}, {"name_goods", "재화", "Currency", "通貨"}, {"name_tier", "티어", "Tier", "ティア"}, {"name_rating", "등급", "Rating", "等級"},

    // --- who and how ---
    {"name_light_camp", "빛의 진영", "Camp of Light", "光の陣営"}, {"name_darkness_camp", "어둠의 진영", "Camp of Dark", "闇の陣営"}, {"name_one_hand_sword", "한손검", "One-handed Sword", "片手剣"}, {"name_double_hand_sword", "양손검", "Two-handed Sword", "両手剣"},
    {"name_wizard", "마도사", "Wizard", "魔導士"}, {"name_warrior", "무투가", "Fighter", "武闘家"}, {"name_shooter", "사수", "Shooter", "射手"}, {"name_summoner", "소환사", "Summoner", "召喚士"},
    {"name_wizard_skill", "마도사 필살기", "Wizard's special", "魔導士の必殺技"}, {"name_warrior_skill", "무투가 필살기", "Fighter's special", "武闘家の必殺技"}, {"name_shooter_skill", "사수 필살기", "Shooter's special", "射手の必殺技"}, {"name_summoner_skill", "소환사 필살기", "Summoner's special", "召喚士の必殺技"},
    {"name_character", "기사", "Knight", "騎士"}, {"name_party", "동료", "Companions", "仲間"}, {"name_fairy_sword", "요정류 검술", "Fairy Swordplay", "妖精流剣術"},

    // --- places to fight ---
    {"name_tower_dungeon", "무너진 마탑", "Fallen Mage Tower", "崩れた魔塔"}, {"name_monster_appears_dungeon", "강적출현", "Mighty Foes", "強敵出現"}, {"name_magicstone_underground_dungeon", "매직스톤 지하미궁", "Magic Stone Underground", "魔石の地下迷宮"},
    {"name_subjugation_dungeon", "토벌", "Subjugation", "討伐"}, {"name_raid_dungeon", "레이드", "Raid", "レイド"}, {"name_night_raid", "야습", "Night Raid", "夜襲"}, {"name_expedition", "원정", "Expedition", "遠征"}, {"name_boss_challenge", "보스 도전", "Boss Challenge", "ボス挑戦"},
    {"name_stage", "스테이지", "Stage", "ステージ"}, {"name_my_combat_power", "나의 전투력", "My power", "自分の戦闘力"}, {"name_recommanded_combat_power", "권장 전투력", "Suggested power", "推奨戦闘力"}, {"name_power", "전투력", "Power", "戦闘力"},
    {"name_stage_mission_01", "보스 처치", "Defeat the boss", "ボスを倒す"}, {"name_stage_mission_02", "3초 이상 남기기", "3 seconds to spare", "3秒以上残す"}, {"name_stage_mission_03", "6초 이상 남기기", "6 seconds to spare", "6秒以上残す"},
    {"name_stage_mission_04", "생명력 절반 이상", "Half your health left", "生命力半分以上"}, {"name_stage_mission_05", "기술 3회 이하", "No more than 3 skills", "技3回以下"},

    // --- growth ---
    {"name_info", "정보", "Info", "情報"}, {"name_research", "연구", "Research", "研究"}, {"name_transcendence", "초월", "Transcendence", "超越"}, {"name_skill", "기술", "Skills", "技"}, {"name_active", "액티브", "Active", "アクティブ"}, {"name_passive", "패시브", "Passive", "パッシブ"}, {"name_status_effect", "상태이상", "Effect", "状態異常"},
    {"name_skill_count", "보유 횟수", "Charges", "所持回数"}, {"name_number_of_triggers", "사용 횟수", "Uses", "使用回数"}, {"name_active_chance", "발동 확률", "Chance", "発動率"}, {"name_fairy_potential", "요정 잠재력", "Potential", "妖精の潜在力"}, {"name_research_point", "연구 점수", "Research points", "研究ポイント"},
    {"name_fever", "피버", "Fever", "フィーバー"}, {"name_fever_damage", "피버 피해", "Fever damage", "フィーバーダメージ"}, {"name_fever_attack_count", "피버 공격 횟수", "Fever attacks", "フィーバー攻撃回数"}, {"name_get_gold", "골드 획득", "Gold earned", "獲得ゴールド"},
    {"name_enhance", "강화", "Reinforce", "強化"}, {"name_evolution", "진화", "Evolution", "進化"}, {"name_awakening", "각성", "Awakening", "覚醒"}, {"name_success", "성공", "Success", "成功"}, {"name_failed", "실패", "Failed", "失敗"}, {"name_upgrade_success_rate", "성공 확률", "Success rate", "成功率"}, {"name_equipment_stats", "장비 능력", "Equipment stats", "装備能力"},
    {"name_alchemy", "연금술", "Alchemy", "錬金術"}, {"name_automata", "태엽 인형", "Automata", "ぜんまい人形"}, {"name_magicrunaway", "마력 폭주", "Magic Runaway", "魔力の暴走"}, {"name_encyclopedia_info", "도감 효과", "Collection bonuses", "図鑑の効果"}, {"name_authority_terminate", "권능 해제", "Remove the card", "権能の解除"},

    // --- friendship ---
    {"name_favorability", "호감도", "Friendship", "好感度"}, {"name_profile", "프로필", "Profile", "プロフィール"}, {"name_reward", "보상", "Rewards", "報酬"}, {"name_gift", "선물", "Gifts", "贈り物"}, {"name_story", "이야기", "Stories", "物語"}, {"name_memory_awakening", "기억각성", "Awakening", "記憶覚醒"},
    {"name_current_awakening_level", "현재 각성", "Now", "現在の覚醒"}, {"name_next_awakening_level", "다음 각성", "Next", "次の覚醒"}, {"name_name", "이름", "Name", "名前"}, {"name_height", "키", "Height", "身長"}, {"name_body_weight", "몸무게", "Weight", "体重"}, {"name_body_size", "체형", "Build", "体型"}, {"name_blood_type", "혈액형", "Blood type", "血液型"},
    {"name_birthday", "생일", "Birthday", "誕生日"}, {"name_constellation", "별자리", "Star sign", "星座"}, {"name_personality", "성격", "Character", "性格"},

    // --- buttons and small words ---
    {"name_confirm", "확인", "OK", "確認"}, {"name_cancel", "취소", "Cancel", "キャンセル"}, {"name_notice", "알림", "Notice", "お知らせ"}, {"name_all", "전체", "All", "すべて"}, {"name_inventory", "가방", "Bag", "かばん"}, {"name_shortcut", "바로가기", "Go there", "移動する"}, {"name_app_update", "업데이트", "Update", "更新"},
    {"name_exit_game", "게임 종료", "Quit", "ゲーム終了"}, {"name_sec", "초", "s", "秒"}, {"name_minute", "분", "min", "分"},
};

/// Also asked for as notices, where a dialog shows them.
const Label explains[] = {
    {"explain_camp_light", "새벽을 믿는 이들. 방어와 회복이 뛰어나다.", "Those who trust in dawn. Strong in armour and recovery.", "夜明けを信じる者たち。防御と回復に優れる。"},
    {"explain_camp_dark", "황혼을 걷는 이들. 관통과 치명타가 뛰어나다.", "Those who walk at dusk. Strong in penetration and great hits.", "黄昏を歩む者たち。貫通と会心に優れる。"},
    {"explain_battle_style_one_hand", "검과 방패로 오래 버티며 빠르게 벤다.", "Sword and shield: lasting, with quick cuts.", "剣と盾で長く耐え、素早く斬る。"},
    {"explain_battle_style_two_hand", "큰 검으로 느리지만 무겁게 내려친다.", "One great sword: slow, and heavy.", "大きな剣で遅くとも重く打つ。"},
    {"explain_fever", "공격을 이어 가면 요정과 함께 타오른다.", "Keep striking, and you and the fairy catch fire.", "攻撃を続けると妖精と共に燃え上がる。"},
    {"explain_advancement_notice", "모험가 등급을 올리시겠습니까?", "Raise your adventurer rating?", "冒険者等級を上げますか？"},
    {"explain_automata", "태엽 인형이 잠시 당신을 돕습니다.", "Clockwork dolls help you for a while.", "ぜんまい人形がしばらく手伝います。"},
    {"explain_magicrunaway", "넘치는 마력으로 모든 것이 빨라집니다.", "With magic running over, everything is faster.", "あふれる魔力ですべてが速くなります。"},
    {"explain_cannot_battle_in_the_town_notice", "마을에서는 싸울 수 없습니다.", "No fighting in town.", "町では戦えません。"},
    {"explain_exit_battle", "전투를 그만두시겠습니까?", "Leave the fight?", "戦闘をやめますか？"},
    {"explain_exit_game", "게임을 종료하시겠습니까?", "Quit the game?", "ゲームを終了しますか？"},
    {"explain_favorability_level_01", "호감도 Lv.{0}에 열립니다.", "Opens at friendship Lv.{0}.", "好感度Lv.{0}で開きます。"},
    {"explain_increase_favorability", "호감도 +{0}", "Friendship +{0}", "好感度+{0}"},
    {"explain_not_enough_materials", "재료가 부족합니다.", "Not enough materials.", "材料が足りません。"},
    {"explain_reset_enhancement_probabilty", "각성 확률이 초기화되었습니다.", "The chance starts over.", "覚醒確率がリセットされました。"},
};

// Slots such as {0} and {1} are numbered by argument, not by their place in the sentence, so each
// language can order them as its grammar asks. In notice_purchase_formation the price is {0} and
// the formation {1}: Korean and Japanese name the price first, English says "Buy {1} for {0}
// rubies?". All three versions of a row must use the same numbers with the same meaning. Korean
// endings come in pairs, such as 을(를), 이(가) and (으)로, because the right one depends on the last
// sound of a word that is not known until the slot is filled.
const Label notices[] = {
    {"notice_acquire_player_skill", "{0}을(를) 배웠습니다.", "Learned {0}.", "{0}を覚えました。"},
    {"notice_cant_acquire_player_skill", "스킬 포인트가 부족합니다.", "Not enough skill points.", "スキルポイントが足りません。"},
    {"notice_equipped_player_skill", "{0}을(를) 장착했습니다.", "{0} is ready.", "{0}を装着しました。"},
    {"notice_skll_reset", "{0}을(를) 초기화하시겠습니까?", "Reset {0}?", "{0}をリセットしますか？"},
    {"notice_recharge_skill", "기술을 다시 채우시겠습니까?", "Recharge this skill?", "技をチャージしますか？"},
    {"notice_not_enough_skillpoint", "요정 스킬 포인트가 부족합니다.", "No fairy skill points left.", "妖精スキルポイントが足りません。"},
    {"notice_already_max_level", "이미 최고 레벨입니다.", "Already at the highest level.", "すでに最高レベルです。"},
    {"notice_change_battle", "{0}(으)로 바꾸시겠습니까?", "Change to {0}?", "{0}に変更しますか？"},
    {"notice_change_camp", "{0}(으)로 옮기시겠습니까?", "Join the {0}?", "{0}に移りますか？"},
    {"notice_change_representative_character", "대표 캐릭터를 바꾸시겠습니까?", "Change your favourite?", "代表キャラクターを変更しますか？"},
    {"notice_complete_advancement", "모험가 등급이 올랐습니다!", "Your rating has risen!", "冒険者等級が上がりました！"},
    {"notice_use_new_authorization", "이 카드에 권능을 부여하시겠습니까?", "Place this card?", "このカードに権能を与えますか？"},
    {"notice_use_change_authorization", "원래 카드는 사라집니다. 바꾸시겠습니까?", "The old card will be lost. Replace it?", "元のカードは失われます。替えますか？"},
    {"notice_decomposition_demon_soldier_card", "카드를 조각으로 나누시겠습니까?", "Take the card apart?", "カードを分解しますか？"},
    {"notice_decomposition_items", "고른 아이템을 분해하시겠습니까?", "Take these items apart?", "選んだアイテムを分解しますか？"},
    {"notice_demon_solider_card_piece_alchemy", "카드 조각으로 연금술을 하시겠습니까?", "Make cards of these pieces?", "カードのかけらで錬金しますか？"},
    {"notice_magic_stone_piece_alchemy", "매직스톤 조각으로 연금술을 하시겠습니까?", "Make stones of these pieces?", "魔石のかけらで錬金しますか？"},
    {"notice_fairy_transcendance", "요정을 초월시키시겠습니까?", "Let the fairy transcend?", "妖精を超越させますか？"},
    {"notice_formation_to_no_has", "아직 없는 진형입니다.", "You do not own this formation.", "まだ持っていない陣形です。"},
    {"notice_failed_reinforce_formation_to_not_enough_experience", "진형 경험치가 부족합니다.", "This formation needs more experience.", "陣形の経験値が足りません。"},
    {"notice_purchase_formation", "루비 {0}개로 {1}을(를) 구매하시겠습니까?", "Buy {1} for {0} rubies?", "ルビー{0}個で{1}を購入しますか？"},
    {"notice_purchase_item_00", "{0} {1}개를 사용하시겠습니까?", "Spend {1} {0}?", "{0}を{1}個使いますか？"},
    {"notice_purchase_item_01", "이 아이템을 구매하시겠습니까?", "Buy this item?", "このアイテムを購入しますか？"},
    {"notice_not_enough_item_00", "{0}이(가) 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
    {"notice_not_enough_inventory_slot", "가방에 자리가 없습니다.", "There is no room in your bag.", "かばんに空きがありません。"},
    {"notice_reset_backstore_item", "루비 {0}개로 새 물건을 보시겠습니까?", "See new goods for {0} rubies?", "ルビー{0}個で商品を入れ替えますか？"},
    {"notice_use_magic_cube", "의상의 추가 능력을 바꾸시겠습니까?", "Change the costume's extra ability?", "衣装の追加能力を変えますか？"},
    {"notice_map_move", "이 스테이지로 이동하시겠습니까?", "Go to this stage?", "このステージへ移動しますか？"},
    {"notice_enter_the_raid_dungeon", "레이드에 들어가시겠습니까?", "Enter the raid?", "レイドに入りますか？"},
    {"notice_enter_the_night_raid_dungeon", "야습에 맞서시겠습니까?", "Face the night raid?", "夜襲に立ち向かいますか？"},
    {"notice_max_favorability_level", "호감도가 가장 높습니다.", "You could not be closer.", "好感度は最高です。"},
    {"notice_not_enough_favorability_level", "호감도가 부족합니다.", "You are not close enough yet.", "好感度が足りません。"},
    {"notice_not_have_gift available_item", "선물할 물건이 없습니다.", "You have nothing to give.", "贈れる物がありません。"},
    {"notice_minigame_exit", "게임을 그만두시겠습니까?", "Leave the game?", "ゲームをやめますか？"},
    {"notice_minigame_need_tick_to_play", "{0}이(가) 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
    {"notice_duplicated_nickname", "이미 누군가 쓰는 이름입니다.", "Somebody already has this name.", "すでに使われている名前です。"},
};

/// The prologue, before the first curtain. The chosen sword is named in the twenty-first line.
const Label scripts[] = {
    {"opening_caption_01", "불이 꺼지고, 막이 오른다.", "The lights go out. The curtain rises.", "灯りが消え、幕が上がる。"},
    {"opening_caption_02", "옛날, 종이로 만든 세계가 있었다.", "Once there was a world made of paper.", "昔、紙でできた世界があった。"},
    {"opening_caption_03", "네 왕국이 해 질 녘마다 노래를 불렀다.", "Four kingdoms sang there every dusk.", "四つの王国が夕暮れごとに歌っていた。"},
    {"opening_caption_04", "그러던 어느 날, 마왕이 마지막 관객을 데려갔다.", "Then, one day, the demon king took the last of the audience.", "ある日、魔王が最後の観客を連れ去った。"},
    {"opening_caption_05", "박수가 멎자 왕들은 마음을 잃었고, 해는 지평선에 걸려 멈췄다.", "Without applause the kings lost heart, and the sun stopped on the horizon.", "拍手がやむと王たちは心を失い、太陽は地平線で止まった。"},
    {"opening_caption_06", "그 끝나지 않는 황금시간에, 한 아이가 문을 연다.", "In that unending golden hour, a girl opens a door.", "その終わらない黄金時に、ひとりの子が扉を開ける。"},
    {"opening_caption_08", "누가 있어요? 극장은 오늘 쉬는데요.", "Is someone there? The theatre is closed today.", "誰かいますか？劇場は今日お休みですよ。"},
    {"opening_caption_09", "목소리가 좋구나. 무대에 서 본 적 있니?", "You have a good voice. Have you ever stood on a stage?", "いい声だ。舞台に立ったことは？"},
    {"opening_caption_10", "청소할 때 빼고는 없어요.", "Only to sweep it.", "掃除の時しかありません。"},
    {"opening_caption_11", "그럼 됐다. 주인공이 비었거든.", "That will do. We are missing the lead.", "それで十分。主役が空いているのでね。"},
    {"opening_caption_12", "찾았다! 빨간 목도리! 틀림없어요, 아마도!", "Found you! The red scarf! No doubt about it, probably!", "見つけた！赤いマフラー！間違いない、たぶん！"},
    {"opening_caption_13", "꽃이… 말을 하네?", "That flower… is talking?", "花が…しゃべってる？"},
    {"opening_caption_14", "꽃이 아니라 요정이에요! 프림이라고 해요.", "I'm no flower, I'm a fairy! My name is Prim.", "花じゃなくて妖精です！プリムといいます。"},
    {"opening_caption_15", "네 왕국을 되찾을 기사를 찾고 있어요.", "I'm looking for a knight to win back four kingdoms.", "四つの王国を取り戻す騎士を探しています。"},
    {"opening_caption_16", "난 기사가 아닌걸.", "But I'm not a knight.", "私、騎士じゃないよ。"},
    {"opening_caption_17", "처음부터 기사인 사람은 없어요. 검부터 골라 봐요!", "Nobody starts out as one. Let's begin with a sword!", "最初から騎士の人はいません。まず剣を選びましょう！"},
    {"opening_caption_18", "이거, 소품 아니야?", "Isn't this a prop?", "これ、小道具じゃないの？"},
    {"opening_caption_19", "믿는 사람이 들면 진짜가 돼요.", "In the hand of someone who believes, it is real.", "信じる人が持てば本物になるんです。"},
    {"opening_caption_20", "…좋아. 골라 볼게.", "…All right. I'll choose.", "…わかった。選んでみる。"},
    {"opening_caption_21", "{0}, 너로 정했어.", "{0}. This one.", "{0}、これに決めた。"},
    {"opening_caption_22", "잘 어울려요! 그런데… 뒤에 누가 와요!", "It suits you! But… someone is behind you!", "お似合いです！でも…後ろに誰か来ます！"},
    {"opening_caption_23", "기사가 남아 있었다니! 막을 내려라!", "A knight, still? Lower the curtain!", "まだ騎士がいたとは！幕を下ろせ！"},
    {"opening_caption_24", "겁내지 말아요. 내가 비출게요!", "Don't be afraid. I'll light the way!", "怖がらないで。私が照らします！"},
    {"opening_caption_25", "해냈어… 내가 해냈어!", "I did it… I really did it!", "やった…私、やったよ！"},
    {"opening_caption_26", "말했잖아요. 주인공이라고.", "I told you. You're the lead.", "言ったでしょ。主役だって。"},
    {"opening_caption_27", "첫 번째 왕국은 저 노을 너머예요. 아마도!", "The first kingdom lies beyond that sunset. Probably!", "最初の王国はあの夕焼けの向こうです。たぶん！"},
    {"opening_caption_28", "가자, 프림. 해가 지기 전에.", "Come on, Prim. Before the sun goes down.", "行こう、プリム。日が沈む前に。"},

    {"alchemy_script_magicstone_00", "오늘은… 돌이 돌로 보이는군.", "Today… a stone is just a stone.", "今日は…石が石に見えるな。"},
    {"alchemy_script_magicstone_01", "뭐, 나쁘지 않은 아침일세.", "Well, not a bad morning.", "まあ、悪くない朝だ。"},
    {"alchemy_script_magicstone_02", "솥이 콧노래를 부르는군!", "The cauldron is humming!", "釜が鼻歌を歌っておる！"},
    {"alchemy_script_magicstone_03", "느껴지는가? 돌이 빛나고 싶어 해!", "Can you feel it? The stones want to shine!", "感じるか？石が光りたがっている！"},
    {"alchemy_script_magicstone_04", "나는 천재다! 오늘만은 확실해!", "I am a genius! Today I am certain!", "わしは天才だ！今日だけは確かだ！"},
    {"alchemy_script_demonsolidercard_00", "카드가 나를 비웃는 것 같군…", "The cards are laughing at me…", "カードが笑っておる気がする…"},
    {"alchemy_script_demonsolidercard_01", "섞기나 하세. 섞기나.", "Let's just shuffle. Just shuffle.", "混ぜるだけ混ぜよう。"},
    {"alchemy_script_demonsolidercard_02", "오, 이 그림은 마음에 드는걸.", "Oh, I like this picture.", "おお、この絵は気に入った。"},
    {"alchemy_script_demonsolidercard_03", "마왕군도 내 솜씨엔 줄을 서지!", "Even the demon army queues for my work!", "魔王軍もわしの腕には並ぶ！"},
    {"alchemy_script_demonsolidercard_04", "온다, 온다! 최고의 한 장이!", "It's coming! The finest card of all!", "来る、来るぞ！最高の一枚が！"},
};

}  // namespace

// Only writes to c.texts and looks at no result, so a key that was refused or given twice would
// pass unnoticed here. Nothing compares keys between tables either: check a new one by hand
// against its own table and against those that heroes.cpp registers, such as name_town_girl,
// illustration_hero and job_fairy. No loop uses anything from another, and addCompanion merely
// writes down its role keys without looking them up, so what ties the two files together is the
// spelling of the keys.
void addLabels(Content& c) {
    // The inner braces build a Text, so the first row becomes name("name_weapon", {"무기", "Weapon",
    // "武器"}). Companion roles get their words here: "name_wizard" reads "Wizard", while Tania's
    // own name is registered by addCompanion under "name_party_wizard". Keep the two apart, or a
    // job would show up where a person's name belongs.
    for (auto& label : names) c.texts.name(label.key, {label.kor, label.eng, label.jpn});
    // Each row makes two calls, so the 15 rows give 30 entries, and a description and its dialog
    // cannot drift apart in wording. A text that must read differently in the two places cannot
    // stay in this table as one row.
    for (auto& label : explains) {
        // The key goes in whole, with its "explain_" in front, whereas heroes.cpp passes bare keys
        // such as "hero", "fairy" and "party_wizard" to the same function. Both forms are in use,
        // so whoever asks for a text has to use the exact form it was registered with.
        c.texts.explain(label.key, {label.kor, label.eng, label.jpn});
        // Registered under the unchanged key, so the dialog for leaving a fight is asked for as
        // "explain_exit_battle", not under a name that begins with "notice_". Rows with a slot
        // need a value in both uses: explain_increase_favorability given 5 should read "Friendship
        // +5", and without a value the reader would see the bare {0}.
        c.texts.notice(label.key, {label.kor, label.eng, label.jpn});
    }
    // These go in as notices alone, so notice_map_move gets no entry among the explanations from
    // here. A text that is needed as both belongs in the explains table, where one row serves the
    // two calls; copying it into this one as well would register the same notice key twice.
    for (auto& label : notices) c.texts.notice(label.key, {label.kor, label.eng, label.jpn});
    for (auto& label : scripts) c.texts.script(label.key, {label.kor, label.eng, label.jpn});
}
