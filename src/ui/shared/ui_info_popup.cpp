/*
 * Opens a tooltip with an icon or item card, a name and a description. The ShowPopup overloads
 * turn different kinds of game data into these parts and hand them to tell, which opens the popup
 * and resets what an earlier tooltip left behind. The item and quest overloads then show their
 * extra piece, which has to come after tell because tell hides it. Overloads that take a data
 * pointer do nothing on null, so a tooltip that is already open stays as it was.
 */
#include "ui/shared/ui_info_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/numerical.h"
#include "engine/base/names.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using Kind = ELOCALIZE_TEXT_YPE;

COMPONENT(UIInfoPopup);

const Colour UIInfoPopup::quiet = Colour::hex("2A3B78");

void UIInfoPopup::parts(Binder& b) {
    b("Content/Info/UIItemCard", m_itemCard);
    b("Content/Info/UIIconCard/BackImage", m_BackImage);
    b("Content/Info/UIIconCard/IconImage", m_IconImage);
    b("Content/Info/Desc/QuestCaption", questCaption_);
    b("Content/Info/Desc/NameText", m_nameText);
    b("Content/Info/Desc/DescText", m_descText);
    b("TouchPanel", m_confirmButton);
    b("Content/CloseButton", m_CloseButton);
}

void UIInfoPopup::Init() {
    // The card is only a picture here, so its button stays off.
    m_itemCard->SetActiveItemCardButton(false);
    m_confirmButton->clicked.add(this, [this] { ClosePopup(); });
    m_CloseButton->clicked.add(this, [this] {
        playCancelSound();
        ClosePopup();
    });
}

// Within this class the name hides the free tell() from the alert popup's header, so a call here
// opens the tooltip and not a floating message.
void UIInfoPopup::tell(const std::string& name, const std::string& explanation, const Sprite* icon, Colour behind) {
    open();
    m_itemCard->node().hide();
    questCaption_->node().hide();
    // The parent node holds both images, so a null icon removes the whole icon card.
    m_BackImage->node().parent()->show(icon);
    m_BackImage->colour = behind;
    m_IconImage->setSprite(icon);
    m_nameText->setText(name);
    m_descText->setText(explanation);
}

static std::string gain(ESTATUS_TYPE type, double value) {
    return game().DataManager()->GetStatusTypeName(type) + " +" + numberText(value, Measure::Amount);
}

// The concrete type picks the text: gear lists its stats, character scripts show their line, and
// an item that matches none of the casts gets its explanation. A strength of 120 and a stamina of
// 80 make two lines, each with the stat's name, a plus sign and the formatted amount.
static std::string describe(const ItemDataBase& item) {
    if (auto* worn = dynamic_cast<const EquipItemData*>(&item))
        return gain(ESTATUS_TYPE::ST_STRENGTH, worn->strength) + '\n' + gain(ESTATUS_TYPE::ST_STAMINA, worn->stamina);
    if (auto* worn = dynamic_cast<const FairyEquipItemData*>(&item))
        return gain(ESTATUS_TYPE::ST_GODS_GRACE, worn->gods_grace);
    if (auto* line = dynamic_cast<const CharacterScriptItemData*>(&item))
        return localizedText(Kind::LTY_SCRIPT, line->textcode_script);
    const std::string text = explanationOf(item.textcode_explain);
    return item.item_type == EITEM_TYPE::IT_FAIRY_RESEARCH ? filledIn(text, {""}) : text;
}

void UIInfoPopup::ShowPopup(const ItemDataBase* _itemData) {
    if (!_itemData) return;
    tell(nameOf(_itemData->textcode_name), describe(*_itemData), nullptr);
    m_itemCard->node().show();
    m_itemCard->Setup(_itemData);
}

void UIInfoPopup::ShowPopup(const SkillDataBase* _skillData) {
    if (_skillData)
        tell(nameOf(_skillData->textcode_name), explanationOf(_skillData->textcode_explain),
             iconOf(_skillData->icon_name));
}

void UIInfoPopup::ShowPopup(const BuffStoreProductData* _buffStoreData, Colour _color) {
    if (!_buffStoreData) return;
    const auto* speed = game().NumericalControlManager();
    std::string text = explanationOf(_buffStoreData->textcode_explain);
    // Three product types share an extra line about game speed, one shows no description at all,
    // and the rest keep their explanation unchanged.
    switch (_buffStoreData->buff_store_product_type) {
        case EBUFF_STORE_PRODUCT_TYPE::BSPT_BATTLE_SPEED_2X:
        case EBUFF_STORE_PRODUCT_TYPE::BSPT_MAGIC_RUNAWAY_NONLIMIT:
        case EBUFF_STORE_PRODUCT_TYPE::BSPT_MAGIC_RUNAWAY_LIMIT:
            // The value is passed on without scaling, so a stored 50 stands for 50%; without the
            // manager the line gets 0.
            text += '\n' + ownText("현재 게임 속도 : +{0}% 증가",
                                   {plainNumber(speed ? speed->m_IncreaseGameSpeed.m_fMultiplyNumerical : 0)});
            break;
        case EBUFF_STORE_PRODUCT_TYPE::BSPT_REINFOCE_MAGIC_RUNAWAY: text.clear(); break;
        default: break;
    }
    tell(nameOf(_buffStoreData->textcode_name), text, iconOf(_buffStoreData->icon_name), _color);
}

void UIInfoPopup::ShowPopup(const FeverDataBase* _characterFeverData, Colour _color) {
    if (_characterFeverData)
        tell(nameOf(_characterFeverData->textcode_name), explanationOf(_characterFeverData->textcode_explain),
             iconOf(_characterFeverData->icon_name), _color);
}

void UIInfoPopup::ShowPopup(const std::string& _name, const std::string& _explain, const std::string& _iconName,
                            Colour _color) {
    // Name and explanation are shown as given, so translating them is up to the caller.
    tell(_name, _explain, iconOf(_iconName), _color);
}

void UIInfoPopup::ShowPopup(E_RESOURCE_TYPE e_RESOURCE_TYPE, const std::string& icon_name, const std::string& strName,
                            const std::string& strExplain) {
    // No colour is passed, so the back image gets the default, quiet.
    tell(strName, strExplain, game().ResourcesManager()->GetSprite(e_RESOURCE_TYPE, icon_name));
}

void UIInfoPopup::ShowPopup(const MonsterBuffData* monsterBuffData) {
    // The explanation is a template that takes the name of the affected status.
    if (monsterBuffData)
        tell(nameOf(monsterBuffData->textcode_name),
             filledIn(explanationOf(monsterBuffData->textcode_explain),
                      {game().DataManager()->GetStatusTypeName(monsterBuffData->target_status_type)}),
             iconOf(monsterBuffData->icon_name));
}

void UIInfoPopup::ShowPopup(EMONSTER_TRIBE_TYPE tribeType) {
    // The enumerator's name is the key of both texts, so renaming one without its text entries
    // breaks the lookup.
    const std::string key(enumName(tribeType));
    tell(nameOf(key), explanationOf(key), iconOf(DataManager::GetMonsterTribeIconName(tribeType)));
}

void UIInfoPopup::ShowPopup(const MainQuestData* mainQuestData) {
    if (!mainQuestData) return;
    // A target_stage of 120 puts 120 in the place of {0}.
    tell(nameOf(mainQuestData->textcode_name),
         ownText("{0} 스테이지 클리어 필요", {std::to_string(mainQuestData->target_stage)}), iconOf("lock"));
    questCaption_->node().show();
}
