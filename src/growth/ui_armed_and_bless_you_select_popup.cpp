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
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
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
    ECAMP_TYPE camp;
    EBATTLE_STYLE_TYPE style;
    std::string notes;
};

UserCharacterData& mine() { return game().UserManager()->m_UserCharacterData; }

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

std::vector<Value> valuesOf(bool styles) {
    using enum EBATTLE_STYLE_TYPE;
    if (!styles) return {camp(ECAMP_TYPE::CT_LIGHT), camp(ECAMP_TYPE::CT_DARK)};
    return {
        style(BST_ONE_HANDED_SWORD, {"#체력 <color=#79D415>+100</color>", "#방어율 <color=#79D415>+100</color>"}),
        style(BST_DOUBLE_HANDED_SWORD, {"#공격력 <color=#79D415>+100</color>", "#치명타 <color=#79D415>+100</color>"})};
}

void dress(UICharacterSpine& spine, const Value& value) {
    for (const PlayerData& row : game().DataManager()->serializablePlayerData.datas)
        if (row.camp_type == value.camp && row.battle_style_type == value.style) {
            const Outfit outfit = outfitOf(row);
            spine.SetupSkin(outfit.base, outfit.pieces);
        }
}
}  // namespace

void UIArmedAndBlessYouSelectPopup::parts(Binder& b) {
    b("Title/Text", m_TitleText);
    b("Cards", m_Cards);
    b("Buttons/OkButton", m_OkButton);
    b("BackButton", m_BackButton);
    b("ResetRemainTime/Time", m_ResetRemainTime);
}

void UIArmedAndBlessYouSelectPopup::Init() {
    m_OkButton->clicked.add(this, [this] { OnClickOkButton(); });
    m_BackButton->clicked.add(this, [this] { ClosePopup(); });
}

void UIArmedAndBlessYouSelectPopup::show(Page page, bool opening) {
    page_ = page;
    m_bIsOpeing = opening;
    shown_ = current();
    ShowPopup();
}

int UIArmedAndBlessYouSelectPopup::current() const {
    return page_ == Style ? int(mine().battleStyleType) : int(mine().campType);
}
int64_t& UIArmedAndBlessYouSelectPopup::nextChange() const {
    return page_ == Style ? mine().battleResetTimeStamp : mine().campResetTimeStamp;
}

void UIArmedAndBlessYouSelectPopup::Setup() {
    m_TitleText->setText(nameOf(page_ == Style ? "name_choose_arms" : "name_choose_camp"));
    int number = 0;
    fill(*m_Cards, valuesOf(page_ == Style), [&](Node& card, const Value& value) {
        const int i = number++;
        const bool on = i == shown_;
        card.find("Chosen")->show(on);
        card.find("NameText")->get<Text>()->setText(value.name);
        card.find("NameText")->get<Text>()->colour = Colour::hex(on ? "FFD368" : "FFF3DA");
        card.find("ExplainText")->get<Text>()->setText(value.explain);
        card.find("StatNotice")->get<Text>()->setText(value.notes);
        card.find("IconImage")
            ->get<Image>()
            ->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, value.icon));
        auto& spine = *card.find("Figure")->get<UICharacterSpine>();
        dress(spine, value);
        spine.SetAnimation(0, on ? "victory" : "idle", true, 1, 0.2f);
        auto& button = *card.get<Button>();
        button.clicked.clear();
        button.clicked.add(this, [this, i] {
            game().SoundManager()->PlayEffectSound("2. UI_select", false);
            shown_ = i;
            Setup();
        });
    });
    m_BackButton->node().show(!m_bIsOpeing);
    m_OkButton->node().show(m_bIsOpeing || shown_ != current());
    Node& wait = *m_ResetRemainTime->node().parent();
    wait.show(!m_bIsOpeing && game().TimeManager()->GetRemainTime(nextChange()) >= 0);
    m_ResetRemainTime->until(nextChange(), 3, [&wait] { wait.hide(); });
}

void UIArmedAndBlessYouSelectPopup::ClosePopup() {
    if (!m_bIsOpeing) UIPopupBase::ClosePopup();
}

void UIArmedAndBlessYouSelectPopup::OnClickOkButton() {
    game().SoundManager()->PlayEffectSound("2. UI_select", false);
    if (m_bIsOpeing) return select();
    if (game().TimeManager()->GetRemainTime(nextChange()) >= 0)
        return refuse(ownText("변경은 하루에 한번 가능합니다."));
    const std::string name = valuesOf(page_ == Style)[size_t(shown_)].name;
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup(page_ == Style ? "notice_change_battle" : "notice_change_camp", "", {name})
        ->ShowOKButton([this] { select(); }, "name_confirm")
        ->ShowCancelButton(nullptr, "name_cancel");
}

void UIArmedAndBlessYouSelectPopup::select() {
    if (page_ == Style) mine().ChangeBattleStyle(EBATTLE_STYLE_TYPE(shown_));
    else mine().ChangeCampType(ECAMP_TYPE(shown_));
    nextChange() = game().TimeManager()->GetTimeStampAddDays(1);
    const bool celebrates = !std::exchange(m_bIsOpeing, false);
    ClosePopup();
    if (celebrates) {
        UIProductionTotalPopup& gain = *game().SubPopupPanel()->m_UIProductionTotalPopup.get();
        if (page_ == Style) gain.ShowPopup_Battle(mine().battleStyleType);
        else gain.ShowPopup_Camp(mine().campType);
    }
    OnClickSelect();
}
