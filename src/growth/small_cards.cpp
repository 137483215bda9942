/*
 * Puts table rows and player records onto small cards that share SmallCard's icon, name and value.
 * Cards are drawn by Setup; the charge and fairy cards also compare the number they last drew with
 * the record on every frame and redraw when it differs. Two kinds act as well: the jump button
 * buys levels and the job card changes the hero's camp or battle style. Cards that keep a pointer
 * to their row need that row to outlive them.
 */
#include "growth/small_cards.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/authority/ui_character_total_popup_player_transcendence_job.h"
#include "growth/fairy/essences.h"
#include "growth/level_up.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UISkillCard);
COMPONENT(UICharacterLevelCard);
COMPONENT(UIEnhanceCard);
COMPONENT(UIFairyMaterialCard);
COMPONENT(UIFairyButton);
COMPONENT(UIPartyButton);
COMPONENT(UIPartySelectCard);
COMPONENT(UISkill_Change);
COMPONENT(UISkill_RangeAttack);
COMPONENT(UICharacterLevelUpJumpButton);
COMPONENT(UITranscendenceJobCard);
COMPONENT(UIAdventuterListCard);

static UserManager& saved() { return *game().UserManager(); }

// Parts bound with maybe can be absent, which is why the show functions test them before use.
// Derived cards that override parts() call this one first to keep the three common parts.
void SmallCard::parts(Binder& b) {
    b.maybe("IconImage", m_IconImage);
    b.maybe("NameText", m_NameText);
    b.maybe("ValueText", m_ValueText);
}

// An empty name hides the image and leaves its sprite alone, so iconOf is never asked for an empty
// name.
void SmallCard::showIcon(const std::string& icon) {
    if (!m_IconImage) return;
    m_IconImage->node().show(!icon.empty());
    if (!icon.empty()) m_IconImage->setSprite(iconOf(icon));
}

void SmallCard::showName(const std::string& name) {
    if (m_NameText) m_NameText->setText(name);
}

void SmallCard::showValue(const std::string& value) {
    if (m_ValueText) m_ValueText->setText(value);
}

// --- skills ---

void UISkillCard::Setup(const SkillDataBase& skill) { showIcon(skill.icon_name); }

void UISkill_Change::parts(Binder& b) {
    SmallCard::parts(b);
    b("OnImage", m_onImage);
    b("OffImage", m_offImage);
}

// A missing record counts as 0 charges. Exactly one of the two images shows: 3 charges light the
// first with "x3", 0 shows the other with no text.
void UISkill_Change::Setup() {
    m_curCount = m_userSkillData ? m_userSkillData->count : 0;
    m_onImage->show(m_curCount > 0);
    m_offImage->show(m_curCount <= 0);
    showValue(m_curCount > 0 ? "x" + std::to_string(m_curCount) : "");
}

// Compares against the number last drawn, so the texts are rewritten only on a change. Setting the
// pointer back to null is not noticed here; that takes a call to Setup.
void UISkill_Change::onFrame() {
    if (m_userSkillData && m_userSkillData->count != m_curCount) Setup();
}

// --- the fairy ---

void UIFairyMaterialCard::Setup(const FairyResearchData* essence, int requiredMaterialCount) {
    showIcon(essence ? essence->icon_name : "");
    showName(essence ? nameOf(essence->textcode_name) : "");
    // Icon and name are already blank for a null essence; the value is cleared too, before the
    // record is looked up through the pointer.
    if (!essence) return showValue("");
    const int owned = essences::recordOf(*essence).count;
    // Owning 2 of 5 writes the 2 in red; 5 of 5 is enough and stays plain.
    showValue(filledIn(owned < requiredMaterialCount ? "<color=#ff0000>{0}</color> / {1}" : "{0} / {1}",
                       {std::to_string(owned), std::to_string(requiredMaterialCount)}));
}

void UIFairyButton::Setup() {
    m_level = saved().m_UserFairyData.level;
    showValue("Lv." + std::to_string(m_level));
}

// m_level starts at -1, so the first frame draws any level from 0 up even if nobody has called
// Setup.
void UIFairyButton::onFrame() {
    if (m_level != saved().m_UserFairyData.level) Setup();
}

// --- characters ---

void UIPartySelectCard::parts(Binder& b) {
    SmallCard::parts(b);
    b("UIStatsInfo", m_PowerInfo);
}

// The button is looked up on the card's own node and is not one of the bound parts.
Button& UIPartySelectCard::GetButton() const { return node().need<Button>(); }

void UIPartySelectCard::Setup(const PartyData& member) {
    m_PartyData = &member;
    // The member is stored before this test, so GetPartyData answers even for one at level 0, for
    // whom nothing is drawn.
    if (levelUp::levelOf(member) == 0) return;
    const InGameManager* battle = game().InGameManager();
    const Character* unit = battle ? battle->CharacterManager->GetCharacter(member) : nullptr;
    // Power comes from the status of the unit in battle. With no battle running, or no unit for
    // this member, it is 0.
    m_Power = unit ? DataManager::GetCharacterPower({unit->characterType, &unit->status}) : 0;
    showIcon(member.icon_name);
    showName(nameOf(member.textcode_name));
    showValue("Lv." + std::to_string(levelUp::levelOf(member)) + " " +
              DataManager::GetPartyClassName(member.party_type));
    m_PowerInfo->Setup(nameOf("name_power"), m_Power, ENUMBER_TYPE::NT_ESSENCE);
}

void UICharacterLevelUpJumpButton::onCreated() {
    Button& button = node().need<Button>();
    // A click and each repeat run the same purchase, so every repeat is checked and paid for
    // separately.
    for (auto* event : {&button.clicked, &button.repeated}) event->add(this, [this] { OnPointerDown(); });
}

// The price covers all the levels together, counted from the character's present level, so it
// holds only until that level changes.
void UICharacterLevelUpJumpButton::Setup(const CharacterData& who, int levels) {
    m_CharacterData = &who;
    levels_ = levels;
    showValue(numberText(levelUp::cost(who, levelUp::levelOf(who), levels), Measure::Amount));
}

// Does nothing before Setup has named a character. Any answer but Yes leaves sound and price as
// they are; after a purchase Setup runs again, because the next levels start from a higher one.
void UICharacterLevelUpJumpButton::OnPointerDown() {
    if (!m_CharacterData || levelUp::buy(*m_CharacterData, levels_) != levelUp::Answer::Yes) return;
    game().SoundManager()->PlayEffectSound("UI_Change_Screen", false);
    Setup(*m_CharacterData, levels_);
}

void UITranscendenceJobCard::parts(Binder& b) {
    SmallCard::parts(b);
    b("EquippedText", equipped_);
}

void UITranscendenceJobCard::Setup(const PlayerTranscendenceJobData& job, std::function<void()> changed) {
    const UserCharacterData& hero = saved().m_UserCharacterData;
    job_ = &job;
    changed_ = std::move(changed);
    showIcon(job.icon_name);
    showName(nameOf(job.textcode_name));
    equipped_->show(job.camp_type == hero.campType || job.battle_style_type == hero.battleStyleType);
}

// A row with a camp changes the camp; a row with CT_NONE changes the battle style instead. The
// hero's data is written before applyJobChange, and the callback comes last, so it finds the new
// job in place. The card's own mark is redrawn only by another Setup.
void UITranscendenceJobCard::ChangeJob() {
    if (!job_) return;
    if (job_->camp_type != ECAMP_TYPE::CT_NONE) saved().m_UserCharacterData.ChangeCampType(job_->camp_type);
    else saved().m_UserCharacterData.ChangeBattleStyle(job_->battle_style_type);
    applyJobChange();
    changed_();
}

void UIAdventuterListCard::parts(Binder& b) {
    SmallCard::parts(b);
    // Bound a second time without maybe, since Setup writes the icon's colour without testing for
    // the part.
    b("IconImage", m_IconImage);
    b("Stamp", stamp_);
    b("LockImage", lock_);
    b("DescText", description_);
}

void UIAdventuterListCard::Setup(const AdventurerData* rank) {
    // A null rank hides the whole card, and a later Setup with a rank shows it again.
    node().show(rank);
    if (!rank) return;
    // For a player at level 4, rank 4 gives 0 and is reached, rank 5 gives 1 and is next, and rank
    // 7 gives 3 and lies further ahead.
    const int ahead = rank->level - saved().m_UserInfoData.level;
    showIcon(rank->icon_name);
    showName(std::to_string(rank->level) + "." + nameOf(rank->textcode_name));
    // A reached rank needs no hint. The next one asks for a level-up, and those beyond it ask for
    // the previous rank first.
    showValue(ahead <= 0 ? "" : ownText(ahead == 1 ? "레벨업 필요" : "이전 등급 획득 필요"));
    description_->setText(explanationOf(rank->textcode_explain));
    stamp_->show(ahead <= 0);
    lock_->show(ahead > 0);
    // Ranks beyond the next are blacked out. The default colour is written back in the other case,
    // so a card reused for a nearer rank does not stay black.
    m_IconImage->colour = ahead <= 1 ? Colour() : Colour{0, 0, 0};
}
