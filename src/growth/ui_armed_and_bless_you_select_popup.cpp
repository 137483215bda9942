/*
 * Lets the player pick one of two battle styles or one of two camps, on one popup whose page_ says
 * which pair is on offer. Setup lists the cards, and a click on a card leads to showDetails, which
 * keeps the looked-at index in shown_. The OK button ends in select, at once in the opening and
 * after a confirmation later on, and select writes the choice and a new waiting time to the user
 * data. One index serves as card position, position in valuesOf and enum value, so these orders
 * have to agree.
 */
#include "growth/ui_armed_and_bless_you_select_popup.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/radar_chart.h"
#include "growth/weapon_aura.h"
#include "save/user_manager.h"
#include "story/production/ui_production_total_popup.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"

using namespace engine;

COMPONENT(UIArmedAndBlessYouSelectPopup);

namespace {
/// What can be chosen, and what it is good for.
struct Value {
    std::string name, explain, icon;
    // Both fields are filled on either page: the one on offer from the list, the other from the
    // hero's present data, so that heroRowOf can look up a complete pair.
    ECAMP_TYPE camp;
    EBATTLE_STYLE_TYPE style;
    std::string notes;
};

UserCharacterData& mine() { return game().UserManager()->m_UserCharacterData; }

// Joins the note texts into one line, with three spaces between them and none before the first.
Value style(EBATTLE_STYLE_TYPE type, std::initializer_list<const char*> notes) {
    std::string all;
    for (const char* note : notes) all += (all.empty() ? "" : "   ") + ownText(note);
    return {DataManager::GetBattleStyleName(type),
            DataManager::GetBattleStyleExplain(type),
            DataManager::GetBattleTypeIconName(type),
            mine().campType,
            type,
            all};
}
Value camp(ECAMP_TYPE type) {
    return {DataManager::GetCampTypeName(type),
            DataManager::GetCampExplain(type),
            DataManager::GetCampIconName(type),
            type,
            mine().battleStyleType,
            ""};
}

// Both lists have exactly two entries, and the 1 - shown_ used for the next button and its icon
// relies on that.
std::vector<Value> valuesOf(bool styles) {
    using enum EBATTLE_STYLE_TYPE;
    if (!styles) return {camp(ECAMP_TYPE::CT_LIGHT), camp(ECAMP_TYPE::CT_DARK)};
    return {
        style(BST_ONE_HANDED_SWORD, {"#체력 <color=#79D415>+100</color>", "#방어율 <color=#79D415>+100</color>"}),
        style(BST_DOUBLE_HANDED_SWORD, {"#공격력 <color=#79D415>+100</color>", "#치명타 <color=#79D415>+100</color>"})};
}

/// The radar's corners for each battle style, in the order of the labels in the scene file.
const std::vector<float> m_PrograssValueArray[] = {{0.69f, 0.759f, 0.612f, 1, 0.832f},
                                                   {0.586f, 0.9f, 0.9f, 0.6f, 0.5f}};
constexpr float m_fStatPolygonTimeLength = 1;

// Null when no row has both this camp and this style; the callers test for it.
const PlayerData* heroRowOf(const Value& value) {
    return first(game().DataManager()->serializablePlayerData.datas, &PlayerData::camp_type, value.camp,
                 &PlayerData::battle_style_type, value.style);
}

void dress(UICharacterSpine& spine, const Value& value, bool asCamp) {
    const PlayerData* row = heroRowOf(value);
    // Without a row the figure keeps the skin and the clip it has.
    if (!row) return;
    const Outfit outfit = asCamp ? outfitOfCamp(*row) : outfitOf(*row);
    spine.SetupSkin(outfit.base, outfit.pieces);
    spine.SetAnimation(0, row->animation_name_idle, true, 1, 0.2f);
}
}  // namespace

using ChoicePopup = UIArmedAndBlessYouSelectPopup;

// select stores a stamp one day ahead, and the bonus moves it earlier. The cast drops the
// fraction, so a bonus of 90.7 takes off 90.
int64_t nextJobChange(bool ofCamp) {
    const double sooner = game().NumericalControlManager()->m_PlayerTranscendanceResetTimeReduce.m_fPlusNumerical;
    return (ofCamp ? mine().campResetTimeStamp : mine().battleResetTimeStamp) - int64_t(sooner);
}

void ChoicePopup::parts(Binder& b) {
    b("Title/Text", m_TitleText);
    b("Cards", m_Cards);
    b("SelectedPanel", details_);
    b("SelectedPanel/LeftPanel/Choices", innerButtons_);
    b("SelectedPanel/LeftPanel/Figure", figure_);
    b("SelectedPanel/CenterPanel/Illustration", illustration_);
    b("SelectedPanel/CenterPanel/CharacterBlessYouImage", campBack_);
    b("SelectedPanel/RightPanel/IconImage", icon_);
    b("SelectedPanel/RightPanel/TitleText", name_);
    b("SelectedPanel/RightPanel/ExplainText", explanation_);
    b("SelectedPanel/RightPanel/StatPanel", statPanel_);
    b("SelectedPanel/RightPanel/StatPanel/Prograss", radar_);
    b("SelectedPanel/RightPanel/StatPanel/StatNotice", statNotice_);
    b("SelectedPanel/RightPanel/NextButton", nextButton_);
    b("SelectedPanel/RightPanel/NextButton/Face/Icon", nextIcon_);
    b("SelectedPanel/RightPanel/SkillPanel", skillPanel_);
    b("SelectedPanel/RightPanel/SkillPanel/Content", skillIcons_);
    b("Buttons/OkButton", m_OkButton);
    b("BackButton", m_BackButton);
    b("ResetRemainTime", waiting_);
    b("ResetRemainTime/Time", m_ResetRemainTime);
}

void ChoicePopup::Init() {
    m_OkButton->clicked.add(this, [this] { OnClickOkButton(); });
    m_BackButton->clicked.add(this, [this] {
        playSelectSound();
        ClosePopup();
    });
    // With two values this switches to the other one: 0 gives 1, and 1 gives 0.
    nextButton_->clicked.add(this, [this] { showDetails(1 - shown_); });
    // Cards and inner buttons share one handler because their positions mean the same values. The
    // index is captured once, here, so the children have to keep their order afterwards.
    for (Node* list : {m_Cards.get(), innerButtons_.get()})
        for (Node* choice : list->children())
            choice->get<Button>()->clicked.add(this, [this, value = choice->siblingIndex()] {
                playSelectSound();
                showDetails(value);
            });
}

void ChoicePopup::show(Page page, bool opening) {
    // Both fields are set before ShowPopup because Setup reads them to choose the title, the cards
    // and the buttons.
    page_ = page;
    m_bIsOpeing = opening;
    ShowPopup();
}

int ChoicePopup::current() const { return page_ == Style ? int(mine().battleStyleType) : int(mine().campType); }

// The remaining time has to be below zero, so a change at exactly zero is still refused. The
// opening passes without a look at the clock.
bool ChoicePopup::mayChange() const {
    return m_bIsOpeing || game().TimeManager()->GetRemainTime(nextJobChange(page_ == Camp)) < 0;
}

void ChoicePopup::Setup() {
    shown_ = current();
    m_TitleText->setText(nameOf(page_ == Style ? "name_choose_arms" : "name_choose_camp"));
    m_Cards->show();
    details_->hide();
    // Nothing is looked at yet, so OK stays hidden until showDetails decides about it. The back
    // button is missing in the opening, where ClosePopup would refuse anyway.
    m_OkButton->node().hide();
    m_BackButton->node().show(!m_bIsOpeing);
    showCards();
    waiting_->show(!mayChange());
    // The waiting sign goes when the countdown ends, so a popup that stays open needs no second
    // Setup to lose it.
    m_ResetRemainTime->until(nextJobChange(page_ == Camp), 3, [this] { waiting_->hide(); });
}

void ChoicePopup::showCards() {
    fill(*m_Cards, valuesOf(page_ == Style), [this](Node& card, const Value& value) {
        // In the opening no card is marked as current, whatever the user data holds.
        card.find("Current")->show(!m_bIsOpeing && card.siblingIndex() == current());
        card.find("NameText")->get<Text>()->setText(value.name);
        card.find("ExplainText")->get<Text>()->setText(value.explain);
        card.find("IconImage")->get<Image>()->setSprite(iconOf(value.icon));
        dress(*card.find("Figure")->get<UICharacterSpine>(), value, page_ == Camp);
    });
}

void ChoicePopup::showDetails(int index) {
    const std::vector<Value> values = valuesOf(page_ == Style);
    // The assignment inside the index updates shown_ first, so the lines below, growRadar and a
    // later select all work on the new value.
    const Value& value = values[size_t(shown_ = index)];
    m_Cards->hide();
    details_->show();
    // Outside the opening OK appears just for a value other than the current one, so the daily
    // change can't be spent on the same value. In the opening the current one may be confirmed
    // too.
    m_OkButton->node().show(m_bIsOpeing || shown_ != current());
    fill(*innerButtons_, values, [&](Node& button, const Value& one) {
        // Compared by address, which works because value refers into the same vector that is
        // handed to fill; a copied list would never match.
        button.find("Chosen")->show(&one == &value);
        Image& icon = *button.find("IconImage")->get<Image>();
        icon.setSprite(iconOf(one.icon));
        icon.colour = &one == &value ? Colour() : Colour{0.5f, 0.5f, 0.5f};
    });
    dress(*figure_, value, page_ == Camp);
    figure_->node().first<WeaponAura>()->showFor(page_ == Style ? visibleWeapon() : nullptr);
    if (const PlayerData* row = heroRowOf(value)) showIllustration(*illustration_, *row);
    icon_->setSprite(iconOf(value.icon));
    name_->setText(value.name);
    explanation_->setText(value.explain);

    // Both groups are set on each call, because the same popup serves the two pages in turn and
    // would otherwise keep the panels of the other one.
    for (Node* piece : {statPanel_.get(), &nextButton_->node()}) piece->show(page_ == Style);
    for (Node* piece : {skillPanel_.get(), &campBack_->node()}) piece->show(page_ == Camp);
    if (page_ == Style) {
        statNotice_->setText(value.notes);
        nextIcon_->setSprite(iconOf(values[size_t(1 - shown_)].icon));
        growRadar();
    } else {
        campBack_->setSprite(iconOf(DataManager::GetCampBackIconName(value.camp)));
        fill<Image>(*skillIcons_, game().DataManager()->GetAttachedCampPlayerSkillDatas(value.camp),
                    [](Image& icon, const PlayerSkillData* skill) { icon.setSprite(iconOf(skill->icon_name)); });
    }
}

/// The first corner arrives first.
void ChoicePopup::growRadar() {
    const std::vector<float>& full = m_PrograssValueArray[shown_];
    radar_->values.assign(full.size(), 0);
    // Each corner is capped at its full value, and a lower index climbs faster. With five corners
    // the first has factor 6 and is full at t = 1/6, the last has factor 2 and is full at t = 1/2.
    // The captured reference stays valid because the table is static.
    auto grow = [this, &full](float t) {
        for (size_t i = 0; i < full.size(); i++)
            radar_->values[i] = full[i] * std::min(t * float(full.size() + 1 - i), 1.f);
    };
    // A growth still running from the previous value would write to the same corners, so it ends
    // first.
    growing_.stop();
    growing_ = Timeline().ramp(m_fStatPolygonTimeLength, grow).play(*this);
}

void ChoicePopup::ClosePopup() {
    // The opening can't be left without a choice. Later, the callbacks are dropped so that a
    // choice made on another visit doesn't run them.
    if (m_bIsOpeing) return;
    OnClickSelect.clear();
    UIPopupBase::ClosePopup();
}

void ChoicePopup::OnClickOkButton() {
    playSelectSound();
    // showDetails offers OK without asking about the waiting time, so the refusal has to happen
    // here.
    if (!mayChange()) return refuse("변경은 하루에 한번 가능합니다.");
    if (m_bIsOpeing) return select();
    const std::string name = valuesOf(page_ == Style)[size_t(shown_)].name;
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup(page_ == Style ? "notice_change_battle" : "notice_change_camp", "", {name})
        ->ShowOKButton([this] { select(); }, "name_confirm")
        ->ShowCancelButton(nullptr, "name_cancel");
}

void ChoicePopup::select() {
    if (page_ == Style) mine().ChangeBattleStyle(EBATTLE_STYLE_TYPE(shown_));
    else mine().ChangeCampType(ECAMP_TYPE(shown_));
    (page_ == Style ? mine().battleResetTimeStamp : mine().campResetTimeStamp) =
        game().TimeManager()->GetTimeStampAddDays(1);
    // Reads the flag and clears it in one step, so the production popup appears for a later change
    // but not for the opening choice.
    const bool celebrates = !std::exchange(m_bIsOpeing, false);
    // The base version is called directly, because this class's own ClosePopup would clear
    // OnClickSelect before it is called below.
    UIPopupBase::ClosePopup();
    if (celebrates) {
        UIProductionTotalPopup& gain = *game().SubPopupPanel()->m_UIProductionTotalPopup.get();
        if (page_ == Style) gain.ShowPopup_Battle(mine().battleStyleType);
        else gain.ShowPopup_Camp(mine().campType);
    }
    // Comes last, so the callbacks find the new choice stored and this popup closed.
    OnClickSelect();
}
