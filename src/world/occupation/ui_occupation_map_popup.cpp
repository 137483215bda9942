/*
 * Runs the realm's map and switches between its liberation and trade panels. Opening goes through
 * showOn and Setup to OnClickMenuButton and SetupPanel, which builds the towns on first use,
 * resets what both panels share and then sets up the chosen one. The shared state is
 * m_iCurPanelIdx, which stands for a menu button, a panel and a title alike. Touches on sites come
 * up from the town cards and open the challenge panel, whose closing refreshes the liberation
 * panel.
 */
#include "world/occupation/ui_occupation_map_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"
#include "ui/widgets/pan_zoom.h"
#include "ui/widgets/ui_goods.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "world/caravan/caravan_manager.h"
#include "world/caravan/caravan_marker.h"
#include "world/caravan/realm_roads.h"
#include "world/occupation/occupation_manager.h"
#include "world/occupation/safety_panel.h"
#include "world/occupation/ui_occupation_card.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/occupation/ui_occupation_map_popup_challenge.h"
#include "world/occupation/ui_occupation_map_popup_continu_reward_panel.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopUp);

// Indexed by panel, so the order must follow the Panel enum.
static const char* const title_key_names[] = {"도시해방", "도시거래"};

void UIOccupationMapPopUp::parts(Binder& b) {
    b("TopUI", m_UIPopupTopUI);
    b("MapScrollView", view_);
    b.each("MapScrollView/MapContent/BackGroundList", areas_);
    b.each("MapScrollView/MapContent/List", m_TotalChapterCards);
    b.each("Menu", menu_);
    // The order of these two lines gives the panels their indices: 0 for liberation, 1 for trade.
    b("OccupationPanel", panels_.emplace_back());
    b("TradePanel", panels_.emplace_back());
    b("OccupationPanel/Hint", siteHint_);
    b("OccupationStatus", safety_);
    b("OccupationStatus/SafeButton", safeButton_);
    b("OccupationChallenge", challenge_);
    b("OccupationSafeInformation", safetyTable_);
    b("OccupationContinueRewardPanel", dailyReward_);
    bindTradePanel(b);
}

void UIOccupationMapPopUp::Init() {
    using enum EGOODS_TYPE;
    for (auto goods : {GT_CARAVAN_FOOD, GT_COIN_OCCUPATION, GT_GOLD, GT_RUBY}) m_UIPopupTopUI->ShowGoods(goods);
    m_UIPopupTopUI->backCloses(*this);
    for (int i = 0; i < int(menu_.size()); i++)
        menu_[size_t(i)]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButton(i); });
    safeButton_->clicked.add(this, [this] { OnClickSafeBtn(); });
    game().TownManager()->OccupationManager()->OnReceivedReward.add(this, [this] { SetupReceivedReward(); });
    game().UserManager()->m_UserGoodsData.OnChangedGoods.add(this, [this](EGOODS_TYPE goods) {
        // Changes while the map is closed can be passed over, because the safety panel is set up
        // afresh whenever the liberation panel is.
        if (isOpen() && goods == GT_CARAVAN_FOOD) SetupStatePanel();
    });
    initTradePanel();
}

/// At the first opening, not with the scene: eighty site cards take their time.
void UIOccupationMapPopUp::setUpTowns() {
    // The exchange returns the old value, so only the first call gets past it. A repeat would add
    // the click handlers again.
    if (std::exchange(townsSetUp_, true)) return;
    const auto& towns = game().DataManager()->serializableOccupationChapterMapData.datas;
    // Towns, pieces of land and cards are paired by index, so the shortest list sets the count.
    // With 10 towns, 9 pieces and 12 cards it is 9, and cards 9 to 11 are hidden and dropped.
    const size_t count = std::min({towns.size(), areas_.size(), m_TotalChapterCards.size()});
    // The spare cards must be hidden before the resize, as the list no longer reaches them
    // afterwards.
    for (size_t i = count; i < m_TotalChapterCards.size(); i++) m_TotalChapterCards[i]->node().hide();
    m_TotalChapterCards.resize(count);
    for (size_t i = 0; i < count; i++) {
        UIOccupationChapterCard& card = *m_TotalChapterCards[i];
        card.SetUpData(towns[i], *areas_[i]);
        card.button().clicked.add(this, [this, i] { OnClickChapterCardBtn(int(i)); });
        card.siteTouched.add(this, [this](const UIOccupationCard& site) { OnClickOccupationCard(site); });
    }
}

// --- opening ---

void UIOccupationMapPopUp::showOn(Panel panel) {
    // Must be set before Setup, which reads it to choose the panel.
    m_iCurPanelIdx = panel;
    open();
    view_->setZoom(1);
    safetyTable_->node().hide();
    Setup();
}

void UIOccupationMapPopUp::ShowPopup() {
    showOn(liberation);
    // Has to follow showOn, since it does nothing while the map is closed.
    SetupReceivedReward();
}

void UIOccupationMapPopUp::ShowTardePanel(const OccupationChapterMapData* town) {
    showOn(trade);
    // Comes after showOn, whose setup of the trade panel calls FocusOneCaravan; this way a given
    // town has the last word on where the view rests.
    if (const auto* card = town ? GetOccupationChapterCard(town->id) : nullptr) FocusOneItem(card->node());
}

// Any page other than trade leads to liberation, and the tab is ignored.
void UIOccupationMapPopUp::ShowPage(int page, int) { page == trade ? ShowTardePanel(nullptr) : ShowPopup(); }

void UIOccupationMapPopUp::Setup() { OnClickMenuButton(m_iCurPanelIdx); }

void UIOccupationMapPopUp::SetupReceivedReward() {
    // A reward can arrive while the map is closed. The state is then left as it is, and ShowPopup
    // comes back here once the map is open.
    if (!isOpen()) return;
    dailyReward_->ShowPopup();
    // The reward panel asks for this state to decide whether to show, so it is reset only after
    // that.
    game().TownManager()->OccupationManager()->ShowOccupiedContinueReward(false);
}

// --- the panels ---

void UIOccupationMapPopUp::OnClickMenuButton(int index) {
    // SetupPanel uses the index unchecked, so a bad one has to stop here.
    if (index < 0 || index >= int(menu_.size())) return;
    SetupPanel(index);
    playSelectSound();
    closeTradeScreens();
}

void UIOccupationMapPopUp::SetupPanel(int index) {
    // Must come before SetupWorld, which calls SetUp on the town cards; that reads the row stored
    // by SetUpData.
    setUpTowns();
    m_iCurPanelIdx = index;
    m_UIPopupTopUI->SetupTitle(ownText(title_key_names[index]));
    // SetupWorld below hides the goods and the point area of each town, so no selection may
    // remain.
    m_SelectedChapterCard = nullptr;
    for (size_t i = 0; i < panels_.size(); i++) panels_[i]->show(int(i) == index);
    SetClickMenuButton(index);
    SetupWorld();
    if (index == liberation) return SetupOccupationPanel();
    SetupTradePanel();
    FocusOneCaravan();
}

void UIOccupationMapPopUp::SetClickMenuButton(int index) {
    for (size_t i = 0; i < menu_.size(); i++) menu_[i]->OnClickMenuButton(int(i) == index);
}

void UIOccupationMapPopUp::SetupWorld() {
    const bool trading = m_iCurPanelIdx == trade;
    // Closing also runs a callback left by OnClickOccupationCard, so SetupOccupationPanel may run
    // here before the cards are refreshed.
    challenge_->ClosePopup();
    for (auto& card : m_TotalChapterCards) {
        card->SetUp();
        card->SetActiveStageList(!trading);
        card->SetActiveChapterBtn(trading);
        card->SetActivePointArea(false);
        card->SetActiveTradeItemList(false);
    }
    marker_->node().show(trading);
    roads_->node().show(trading);
}

void UIOccupationMapPopUp::SetupOccupationPanel() {
    SetupStatePanel();
    const OccupationManager& realm = *game().TownManager()->OccupationManager();
    // Equal counts mean that no site is left to free, and the hint goes.
    siteHint_->show(realm.GetTotalOccupiedStageCount() < realm.GetTotalOccupationStageCount());
    UserOccupationData& saved = game().UserManager()->m_UserOccupationData;
    // Later calls, such as the one after a site's panel closes, stop here, so the view jumps to
    // the caravan's town only once.
    if (!std::exchange(saved.IsFirstOpen, false)) return;
    saved.send({"IsFirstOpen"});
    if (const auto* card = currentCard()) FocusOneItem(card->node());
}

void UIOccupationMapPopUp::SetupStatePanel() {
    safety_->Setup();
    m_UIPopupTopUI->GetUIGoods(EGOODS_TYPE::GT_CARAVAN_FOOD)->SetMaxValue(foodLimit());
}

void UIOccupationMapPopUp::OnClickOccupationCard(const UIOccupationCard& card) {
    playSelectSound();
    // Set anew at each touch, as a OneShot. Closing the site then brings the safety panel and the
    // hint up to date.
    challenge_->OnClosePopup = [this] { SetupOccupationPanel(); };
    challenge_->ShowPoup(card.site());
}

void UIOccupationMapPopUp::OnClickSafeBtn() { safetyTable_->Show(); }

// --- the map ---

void UIOccupationMapPopUp::FocusOneItem(const Node& item) { view_->focusOn(item); }

// Cards without a row are passed over, so before the first opening has set up the towns the result
// is nullptr.
UIOccupationChapterCard* UIOccupationMapPopUp::GetOccupationChapterCard(int townId) const {
    for (auto& card : m_TotalChapterCards)
        if (card->ChapterMapData() && card->ChapterMapData()->id == townId) return card;
    return nullptr;
}

/// Of the town where the caravan stands, or that it left.
UIOccupationChapterCard* UIOccupationMapPopUp::currentCard() const {
    return GetOccupationChapterCard(game().TownManager()->CaravanManager()->CaravanMoveStartChapterID());
}
