// From the logos to the first scene, and what can go wrong on the way.
#include "texts.h"

// Each row here has a key apart from its Korean. "name_presents" is the second half of a phrase:
// the Japanese opens with the particle "が" and makes sense only right after a name. The password
// hint spells out the minimum of 8 in three languages, so another limit means three edits here.
static const Add names{Name, {
    {"name_game_title", "베스페린", "Vesperin", "ヴェスペリン"},
    {"name_game_subtitle", "해 질 녘의 기사", "Knight of the golden hour", "黄昏の騎士"},
    {"name_loading", "무대를 준비하는 중", "Setting the stage", "舞台を準備しています"},
    {"name_touch_to_start", "화면을 터치해 시작하세요", "Touch to begin", "タッチしてはじめる"},
    {"name_presents", "선보이는 이야기", "presents", "がお届けする物語"},
    {"name_login", "로그인", "Log in", "ログイン"},
    {"name_sign_up", "회원가입", "Sign up", "新規登録"},
    {"name_login_question", "누가 모험을 떠나나요?", "Who sets out today?", "冒険に出るのは？"},
    {"name_login_apple", "애플로 시작", "Continue with Apple", "Appleではじめる"},
    {"name_login_google", "구글로 시작", "Continue with Google", "Googleではじめる"},
    {"name_login_email", "이메일로 시작", "Continue with e-mail", "メールではじめる"},
    {"name_login_guest", "게스트로 시작", "Play as a guest", "ゲストではじめる"},
    {"name_email", "이메일 주소", "E-mail address", "メールアドレス"},
    {"name_password", "비밀번호 (8자리 이상)", "Password, 8 letters or more", "パスワード（8文字以上）"},
    {"name_language", "언어", "Language", "言語"},
}};

// Breaks differ by language: the notice about another device has two lines in English and one in
// Korean and Japanese. The guest notice tells the player that the adventure stays on this device,
// so it has to change if guests ever become portable.
static const Add notifications{Notification, {
    {"notice_network_connection_error", "네트워크 연결이 끊어졌습니다.\n연결을 확인한 뒤 다시 시도해 주세요.",
     "The connection was lost.\nPlease check it and try again.", "ネットワーク接続が切れました。\n接続を確認して、もう一度お試しください。"},
    {"notice_token_error_another_device_login", "다른 기기에서 로그인하여 게임을 종료합니다.",
     "Your account was opened on another device.\nThe game ends here.", "別の端末でログインされたため、ゲームを終了します。"},
    {"notice_guest_login", "게스트 계정은 이 기기에만 남습니다.\n게스트로 시작할까요?",
     "A guest's adventure stays on this device.\nPlay as a guest?", "ゲストの冒険はこの端末にだけ残ります。\nゲストではじめますか？"},
    {"notice_not_correct_email", "올바르지 않은 이메일 형식입니다.", "That is not an e-mail address.", "メールアドレスの形式が正しくありません。"},
    {"notice_load_failed", "게임 데이터를 읽을 수 없습니다.", "The game's data cannot be read.", "ゲームデータを読み込めません。"},
}};
