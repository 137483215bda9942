/*
 * Shows one town of the map with its picture, name, site cards and trade goods. SetUpData builds
 * the children from the tables, and SetUp then refreshes what depends on liberation and passes the
 * call on to the site cards. The map popup decides which parts are visible. A touch on a site
 * travels up through siteTouched, so this card need not know what it opens.
 */
#include "world/occupation/ui_occupation_chapter_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "world/occupation/occupation_manager.h"
#include "world/occupation/ui_occupation_card.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(UIOccupationChapterCard);

const char* townSprite(int townId) {
    return OccupationManager::isLiberated(townId) ? "realm/town-freed" : "realm/town-garrisoned";
}

std::string townName(const OccupationChapterMapData* town) { return town ? nameOf(town->textcode_name) : ""; }

void UIOccupationChapterCard::parts(Binder& b) {
    b("PointImage", m_PointImage);
    b("Castle", castle_);
    b("NamePanel/NameText", m_ChapterTiteText);
    b("ChapterBtn", m_ChapterBtn);
    b("StageList", m_StageListTR);
    b("ItemList", m_TradeItemList);
}

void UIOccupationChapterCard::SetUpData(const OccupationChapterMapData& town, Image& area) {
    m_OccupationChapterMapData = &town;
    // The land lies outside this card's own nodes, so it is handed in instead of being bound in
    // parts.
    m_AreaImage = &area;
    node().name = std::to_string(town.id);
    // Sites are looked up by the town's target_level, not by its id.
    const auto sites = game().DataManager()->GetOccupationStageMapDatasToOccupationChapterLevel(town.target_level);
    fill<UIOccupationCard>(*m_StageListTR, sites, [this](UIOccupationCard& card, const OccupationStageMapData* site) {
        card.node().name = std::to_string(site->id);
        card.SetUpData(*site);
        card.button().clicked.add(this, [this, &card] { siteTouched(card); });
        // The list is only ever appended to, which is why SetUpData may run just once: a second
        // run would enter the sites again.
        m_ChildUIOccupationCards.push_back(&card);
    });
    fill<UIItemCard>(*m_TradeItemList, TradeManager::goodsOf(town.id),
                     [](UIItemCard& card, const TradeItemData* good) { card.Setup(good); });
}

void UIOccupationChapterCard::SetUp() {
    const OccupationChapterMapData& town = *m_OccupationChapterMapData;
    m_ChapterTiteText->setText(townName(&town));
    castle_->setSprite(townSprite(town.id));
    // A garrisoned town has its land tinted grey; the default colour takes the tint away again.
    m_AreaImage->colour = OccupationManager::isLiberated(town.id) ? Colour() : Colour::hex("8C8A9E");
    for (auto& site : m_ChildUIOccupationCards) site->SetUp();
}

void UIOccupationChapterCard::SetActiveChapterBtn(bool on) { m_ChapterBtn->node().show(on); }

void UIOccupationChapterCard::SetActivePointArea(bool on, Colour colour) {
    m_PointImage->node().show(on);
    m_PointImage->colour = colour;
}
