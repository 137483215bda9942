/*
 * Switches the library between the overview and the page of one category, with one of the two
 * visible at a time. Opening the popup and tapping a tab both end in `OnClickTabButton()`, which
 * stores the index, marks the tab and fills the matching view. The tab order, the enum values and
 * the order of `CollectionCategory::all()` have to agree, since they are converted into each other
 * by number.
 */
#include "upgrades/collection/ui_encyclopedia_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "upgrades/collection/encyclopedia_cards.h"

using namespace engine;
using enum EENCYCLOPEDIA_INFO_TYPE;

COMPONENT(UIEncyclopediaPopup_ItemInfo);
COMPONENT(UIEncyclopediaPopup);

void UIEncyclopediaPopup_ItemInfo::ShowPopup(const CollectionCategory& category) {
    node().show();
    node().first<UIEncyclopediaInfoCard>()->Setup(&category);
    std::vector<int> levels;
    // Tiers start at 1 and end at the rank, so rank 3 gives three cards. The cards keep the
    // address of `category`, so pass an entry of `CollectionCategory::all()`, not a temporary.
    for (int level = 1; level <= game().UserManager()->m_UserInfoData.level; level++) levels.push_back(level);
    fill<UIEncyclopediaCard>(*node().find("Levels/Content"), levels,
                             [&](auto& card, int level) { card.Setup(category, level); });
}

void UIEncyclopediaPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("TabList", tabs_);
    b("Overview", overview_);
    b("ItemInfo", page_);
}

void UIEncyclopediaPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    for (size_t i = 0; i < tabs_.size(); i++)
        tabs_[i]->MenuButton().clicked.add(this, [this, i] { OnClickTabButton(int(i)); });
}

void UIEncyclopediaPopup::ShowPage(int page, int) {
    // The upper limit is the number of categories, not one less, because tab 0 is the overview.
    // With four categories, pages 0 to 4 are valid and 9 becomes 4.
    m_curToggleIdx = std::clamp(page, 0, int(CollectionCategory::all().size()));
    ShowPopup();
}

void UIEncyclopediaPopup::Setup() {
    m_TopUI->SetupTitle(ownText("도서관"));
    // Goes through the click handler to refill the remembered tab, which also plays the select
    // sound.
    OnClickTabButton(m_curToggleIdx);
}

void UIEncyclopediaPopup::OnClickTabButton(int index) {
    // An index without a tab leaves the current view and the remembered tab untouched.
    if (index < 0 || index >= int(tabs_.size())) return;
    playSelectSound();
    m_curToggleIdx = index;
    for (size_t i = 0; i < tabs_.size(); i++) tabs_[i]->OnClickMenuButton(int(i) == index);
    switch (EENCYCLOPEDIA_INFO_TYPE(index)) {
        case EIT_TOTAL: return SetupInfo();
        case EIT_EQUIPMENT: return SetupEquipment();
        case EIT_ACC: return SetupAcc();
        case EIT_FAIRY: return SetupFairy();
        case EIT_CARAVAN: return SetupCaravan();
    }
}

void UIEncyclopediaPopup::showCategory(EENCYCLOPEDIA_TYPE type) {
    overview_->hide();
    page_->ShowPopup(CollectionCategory::all()[size_t(type)]);
}

void UIEncyclopediaPopup::SetupInfo() {
    page_->ClosePopup();
    overview_->show();
    const auto cards = overview_->all<UIEncyclopediaInfoCard>();
    // The first card sums up everything, and card i shows category i - 1: card 3 takes entry 2,
    // the fairy gear. The overview may hold at most one card more than there are categories, or
    // the index runs past the array.
    for (size_t i = 0; i < cards.size(); i++) cards[i]->Setup(i == 0 ? nullptr : &CollectionCategory::all()[i - 1]);
}
