/*
 * Fills the detail view of one item, or shows a notice in its place. Both Setup variants end in
 * the one that takes a record: for an item the player does not own, a temporary record is
 * described first and then displayed the same way. Name, kind and explanation are set directly,
 * while stats and bonus properties become rows filled from lists. The inner item card is also
 * where the wearer row gets its item from, so it has to be set up first.
 */
#include "items/bag/ui_item_information_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "items/bag/item_properties.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIItemInformationCard);
COMPONENT(UIItemProperty);

void UIItemInformationCard::parts(Binder& b) {
    b("NoticePanel", m_NoticeText);
    b("CardPanel", m_CardPanel);
    b("CardPanel/Picture/Icon", picture_);
    b("CardPanel/TitleText", m_TitleText);
    b("CardPanel/ItemType", m_ItemTypeText);
    b("CardPanel/ItemExplain", m_ItemExplainText);
    b("CardPanel/UIItemCard", m_UIItemCard);
    b("CardPanel/Details/Content/ItemStatusInfo", m_ItemStatsInfos);
    b("CardPanel/Details/Content/ItemCharacterAvailableInfo", m_ItemAvailableInfoPanel);
    b("CardPanel/Details/Content/ItemPropertiesPanel", m_PropertiesPanels);
}

void UIItemInformationCard::onCreated() { m_UIItemCard->GetInfoButton()->enable(false); }

void UIItemInformationCard::Setup(const UserDetailItemData& owned) {
    const ItemDataBase* item = game().DataManager()->GetItemData(owned.id);
    // An unknown id leaves the card as it was, including a notice that is showing.
    if (!item) return;
    // Undoes SetupNotice, which hides the card and shows the notice.
    m_NoticeText->node().hide();
    m_CardPanel->show();
    m_TitleText->setText(titleOf(*item, owned));
    m_TitleText->colour = game().ResourcesManager()->GetRatingColor(item->rating_type);
    m_ItemTypeText->setText(kindOf(*item));
    m_ItemExplainText->setText(explanationOf(item->textcode_explain));
    m_UIItemCard->Setup(item, owned);

    const auto stats = statsOf(*item, owned);
    m_ItemStatsInfos->show(!stats.empty());
    fill<UIStatsInfo>(*m_ItemStatsInfos, stats,
                      [](UIStatsInfo& row, const ItemProperty::Line& line) { row.Setup(line.name, line.value); });
    // Reads the item from m_UIItemCard, so it must follow that card's Setup above.
    SetupWearers();
    const auto properties = propertiesOf(*item, owned);
    fill<UIItemProperty>(*m_PropertiesPanels, properties,
                         [](UIItemProperty& panel, const ItemProperty& property) { panel.Setup(property); });
    // Scrolled back after the rows are filled, so that a new item starts at the top and not where
    // the last one was left.
    m_CardPanel->find("Details")->get<Scroll>()->toStart();
    // What has no details is shown large instead.
    picture_->node().parent()->show(stats.empty() && properties.empty());
    picture_->setSprite(iconOf(item->icon_name));
}

void UIItemInformationCard::Setup(const ItemDataBase* _data, const UserDetailItemData* _userItem) {
    if (!_data) return;
    // A real record wins over the bare item data.
    if (_userItem) return Setup(*_userItem);
    const ItemKind* kind = ItemKind::of(_data->item_type);
    // The record is made by the list of the item's kind, so it has the type that kind uses; a kind
    // without an entry gets a plain one. It is not added to the player's items here and is
    // destroyed on return. If describe fails, the card stays unchanged.
    const auto unowned =
        kind ? kind->list(game().UserManager()->m_UserItemData).make() : std::make_unique<UserDetailItemData>();
    if (unowned->describe(*_data)) Setup(*unowned);
}

void UIItemInformationCard::SetupNotice(const std::string& _notice) {
    m_CardPanel->hide();
    m_NoticeText->node().show();
    m_NoticeText->setText(_notice);
}

void UIItemInformationCard::SetActiveEquipped(bool bActive) { m_UIItemCard->SetActiveEquipped(bActive); }

/// The six stand in a row; whoever cannot wear the costume is dimmed.
void UIItemInformationCard::SetupWearers() {
    // The cast gives null for anything but a costume, and the whole row is then hidden.
    const auto* costume = dynamic_cast<const CostumeData*>(m_UIItemCard->m_itemData);
    m_ItemAvailableInfoPanel->show(costume);
    if (!costume) return;
    using enum ECOSTUME_ITEM_USE_TYPE;
    const auto use = costume->costume_item_use_type;
    // The order of the icons carries meaning: 0 is the player, 1 the fairy, and from 2 on the
    // party members in the order of their enum values.
    const auto& icons = m_ItemAvailableInfoPanel->children();
    for (int i = 0; i < int(icons.size()); i++) {
        const bool isMember = i >= 2;
        // A costume for one member suits the icon whose offset matches: icon 4 is lit for
        // CUT_PARTY_WIZARD + 2. Common costumes light all icons, and CUT_ALL_PARTY lights those
        // from 2 on.
        const bool suits = use == CUT_COMMON || (use == CUT_PLAYER && i == 0) || (use == CUT_FAIRY && i == 1) ||
                           (use == CUT_ALL_PARTY && isMember) ||
                           (isMember && int(use) == int(CUT_PARTY_WIZARD) + i - 2);
        icons[size_t(i)]->opacity = suits ? 1 : 0.25f;
    }
}

// --- a property ---

void UIItemProperty::parts(Binder& b) {
    b("TitlePanel/TitleText", title_);
    b("TitlePanel/SubText", sub_);
    b("Heading/TitleText", heading_);
    b("NoticePanel", noticePanel_);
    b("PropertiesTextPanel", lines_);
}

void UIItemProperty::Setup(const ItemProperty& property) {
    title_->setText(property.title);
    sub_->setText(property.sub);
    // The heading's parent is hidden, so that its panel does not stay behind as an empty bar.
    heading_->node().parent()->show(!property.heading.empty());
    heading_->setText(property.heading);
    // Notice and lines exclude each other: the notice takes the place of the lines when there are
    // none.
    noticePanel_->show(property.lines.empty());
    noticePanel_->first<Text>()->setText(property.notice);
    lines_->show(!property.lines.empty());
    fill<UIStatsInfo>(*lines_, property.lines, [](UIStatsInfo& row, const ItemProperty::Line& line) {
        row.Setup(line.name, line.value);
        // Here the name is coloured by its line as well, which the stats rows of the card do not
        // do.
        row.SetNameTextColor(line.colour);
    });
}
