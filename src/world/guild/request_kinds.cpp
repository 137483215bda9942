// How each kind of guild request is played.
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "save/user_manager.h"
#include "world/guild/guild.h"
#include "world/guild/ui_adventurers_guild_prograss_popup.h"
#include "world/guild/ui_minner.h"

using namespace engine;
using enum EADVENTURERS_GUILD_TYPE;
using Popup = UIAdventurersGuildPrograssPopup;

// The list must not be empty, as the result is a reference to one of its elements.
template <class List> static auto& anyOf(const List& list) {
    return list[size_t(visualRandom().whole(0, int(list.size())))];
}

// The type is used directly as the index, so a new type needs its row at the same position.
// Functions left out of a row are null: searching has only a setup, and collecting has none of the
// three, as its progress comes from taps.
const Popup::Kind& Popup::kindOf(const AdventurersGuildData& request) {
    // clang-format off
    static constexpr Kind kinds[] = {  // in the order of EADVENTURERS_GUILD_TYPE
        {"Patrol",  "DefaultPrograss", "guild/lantern",             "순찰완료", &Popup::setUpPatrol, &Popup::patrol, &Popup::endPatrol},
        {"Search",  "CatPrograss",     "icon/catched_cat_box_real", "찾기완료", &Popup::setUpSearch},
        {"Collect", "DefaultPrograss", "guild/ore",                 "채굴완료"},
    };
    // clang-format on
    return kinds[size_t(request.adventurers_guild_type)];
}

// The handlers of all kinds are connected once, whichever request is played, so each click handler
// first asks with runs whether its kind is on.
void Popup::initKinds() {
    // The index is captured by value, so each box keeps its own number while the counter moves on.
    for (int i = 0; auto& box : boxes_) box->clicked.add(this, [this, idx = i++] { OnClickRequestTouchBtn(idx); });
    mine_->clicked.add(this, [this] { OnClickMinerButton(); });
    // OnClickMinerButton takes the first free miner in the list, so the shuffle makes the order in
    // which they start work vary.
    UtilsClass::ShuffleList(miners_);
    for (auto& miner : miners_)
        miner->OnMined.add(this, [this] {
            anyOf(chips_)->burst(10);
            game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
        });
}

// --- patrol: the player's representative looks in here and there while the time passes ---

static std::string patrolCut() {
    const int id = game().UserManager()->m_UserInfoData.representativeCharacterID;
    const CharacterData* character = game().DataManager()->GetCharacterData(id);
    if (auto* hero = dynamic_cast<const PlayerData*>(character))
        return hero->battle_style_type == EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD ? "pc2_cut00" : "pc1_cut00";
    const std::string cut = DataManager::GetCharacterCutIconName(character);
    return cut.empty() ? "pc1_cut00" : cut;
}

void Popup::setUpPatrol() {
    dotTime_ = 0;
    cutImage_->setSprite("icon/" + patrolCut());
    SetCutShake();
}

// Time itself is the progress here, so each frame adds its length in seconds to the request.
void Popup::patrol() {
    guild::advance(*request_, frameTime().step());
    dotTime_ += frameTime().step();
    // The dots run from none to one less than the maximum and start over. With a step of 0.5
    // seconds and a maximum of 4, 1.7 seconds give 3 dots and 2.0 seconds give none.
    const int dots = int(dotTime_ / m_fDotTimeLenth) % m_iDotMaxCount;
    explanation_->setText(explanationOf(request_->textcode_explain) + std::string(size_t(dots), '.'));
    // Compares whole seconds: with the next look due at 7.4, a progress of 7.9 still counts as 7,
    // and the picture moves on at 8.
    if (std::floor(progress()) > m_fNextPatrollTime) SetCutShake();
}

// The shake is stopped first, because it would otherwise hide the picture when it ends.
void Popup::endPatrol() {
    shake_.stop();
    cut_->show();
}

// The new position is set before the shake starts, since IECutShake takes the position it finds as
// its point of rest.
void Popup::SetCutShake() {
    cut_->setPosition(anyOf(positions_->children())->position());
    cut_->show();
    m_fNextPatrollTime = float(progress()) + m_fPatrollDelayTime;
    rerun(shake_, IECutShake());
}

Routine Popup::IECutShake() {
    const Vec2 rest = cut_->position();
    for (float time = 0; time < m_fCutShakeLength; time += frameTime().step()) {
        // Each offset is taken from the point of rest and not from the last position, so the shake
        // cannot drift; only x changes.
        cut_->setPosition({rest.x + m_fShakePower * visualRandom().insideCircle().x, rest.y});
        co_await nextFrame();
    }
    cut_->setPosition(rest);
    cut_->hide();
}

// --- search: cats hide in some of the boxes ---

static void showBox(Button& box, const std::string& picture) {
    box.node().first<Image>()->setSprite("icon/" + picture);
}

void Popup::setUpSearch() {
    // Only the cats still to be found are hidden, so a search taken up again goes on from its
    // progress: with a target of 3 and 1 found, 2 boxes get a cat.
    const int missing = int(request_->reward_target_count) - int(progress());
    const std::vector<int> picked = UtilsClass::GetRandIdxList(missing, int(boxes_.size()));
    hidden_ = {picked.begin(), picked.end()};
    for (int i = 0; auto& box : boxes_) {
        box->setUsable(true);
        showBox(*box, hidden_.contains(i++) ? "not_catch_cat_box_real" : "not_catch_cat_box_fake");
    }
}

void Popup::OnClickRequestTouchBtn(int idx) {
    if (!runs(AGT_SEARCH)) return;
    Button& box = *boxes_[size_t(idx)];
    // Erasing is also the test: it gives 1 when the box held a cat and 0 otherwise. The index is
    // gone afterwards, so no cat counts twice.
    const bool found = hidden_.erase(idx);
    box.setUsable(false);
    showBox(box, found ? "catched_cat_box_real" : "catched_cat_box_fake");
    game().SoundManager()->PlayEffectSound(found ? "UI_open_item_Card" : "2. UI_select", false);
    if (found) guild::advance(*request_, 1);
}

// --- collection: every tap counts, whether a miner is free or not ---

void Popup::OnClickMinerButton() {
    if (!runs(AGT_COLLECT)) return;
    guild::advance(*request_, 1);
    const auto free = std::ranges::find_if(miners_, [](auto& miner) { return miner->CanMining(); });
    // The miner is only for show: with all of them busy, the tap has already counted above.
    if (free != miners_.end()) (*free)->Mining();
}
