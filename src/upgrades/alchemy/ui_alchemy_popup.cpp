/*
 * Runs the alchemy page: the selected tab index picks an `AlchemyRecipe`, and `narrate()` and
 * `refresh()` redraw the widgets from that recipe and the saved user data. `Init()` wires the
 * buttons and a daily reset for each tab; `ShowPopup()` stores the tab before the base class opens
 * the popup. Buying a batch ends in `made()` and claiming a reward in `OnClickRewardButton()`, and
 * both finish with `refresh()`, so the view keeps no copy of amounts or points that could go
 * stale.
 */
#include "upgrades/alchemy/ui_alchemy_popup.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "story/ui_narration_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_top_etc_item.h"
#include "upgrades/alchemy/alchemy_recipe.h"

using namespace engine;

COMPONENT(UIAlchemyPopup);

// Indexed by the tab, so the order has to match that of `AlchemyRecipe::all()`: stones at 0, cards
// at 1.
static constexpr const char* productIcons[] = {"icon/stone", "icon/defalut_demonsolidercard"};

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }
static Button& buttonOf(Node& node, const char* name) { return *node.find(name)->get<Button>(); }

// Looked up anew on each call, so whatever runs after a tab change sees the new recipe. The index
// is not checked here; it has to be valid already.
const AlchemyRecipe& UIAlchemyPopup::recipe() const { return AlchemyRecipe::all()[size_t(m_iItemListTabIdx)]; }

void UIAlchemyPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("TabList", tabs_);
    b("UINarrationPanel", narration_);
    b("WorkPanel/Material/Icon", pieceIcon_);
    b("WorkPanel/Material/NameText", pieceName_);
    b("WorkPanel/Material/AmountText", amountText_);
    b.each("WorkPanel/Batches", batches_);
    b("WorkPanel/Progress/Gauge", gauge_);
    b.each("WorkPanel/Progress/Rewards", steps_);
}

void UIAlchemyPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    pieceCounter_ = m_TopUI->GetUITopETCItem();
    pieceCounter_->node().show();
    // Both lists need at least three entries, because the loop indexes them without a check.
    for (int i = 0; i < 3; i++) {
        // The lambda captures the button number but not the recipe, so one subscription serves
        // both tabs: the recipe is resolved at the moment of the click.
        buttonOf(*batches_[size_t(i)], "AmountButton").clicked.add(this, [this, i] {
            recipe().batch(i, [this] { made(); }).start();
        });
        buttonOf(*steps_[size_t(i)], "RewardButton").clicked.add(this, [this, i] { OnClickRewardButton(i); });
    }
    for (size_t tab = 0; tab < tabs_.size(); tab++) {
        tabs_[tab]->MenuButton().clicked.add(this, [this, tab] {
            m_iItemListTabIdx = int(tab);
            Setup();
        });
        // A tab begins its new day only while it is shown.
        const AlchemyRecipe& one = AlchemyRecipe::all()[tab];
        // `one` is captured by reference and used long after `Init()` has returned, so the recipes
        // have to stay at the same address for as long as the reset is registered.
        auto newDay = [this, &one] {
            one.beginDay();
            narrate();
            refresh();
        };
        // The condition compares addresses: the reset applies while the popup is open and this
        // very recipe is the one shown. That is why switching tabs goes through `Setup()`, which
        // checks the resets again.
        clockResets().add(this, {saved(), one.stampColumn, saved().*one.stamp, newDay, nextMidnight,
                                 [this, &one] { return isOpen() && &recipe() == &one; }});
    }
}

void UIAlchemyPopup::ShowPopup(int tab) {
    // Other pages may pass any number here; 7 becomes 1 and -1 becomes 0, which keeps `recipe()`
    // and `productIcons` within range.
    m_iItemListTabIdx = std::clamp(tab, 0, 1);
    UIPopupBase::ShowPopup();
}

void UIAlchemyPopup::Setup() {
    m_TopUI->SetupTitle(nameOf("name_alchemy"));
    for (size_t i = 0; i < tabs_.size(); i++) tabs_[i]->OnClickMenuButton(int(i) == m_iItemListTabIdx);
    // Checked after the tab index is set, since the reset conditions depend on it, and before
    // drawing, so that the lines and numbers below are read after the check.
    clockResets().check();
    narrate();
    refresh();
}

void UIAlchemyPopup::narrate() {
    const int mood = saved().*recipe().mood;
    // The mood is the suffix of the text key. A saved value outside 0 to 4 falls back to 0, so the
    // key stays within the five numbered lines.
    const std::string key = recipe().lines + std::to_string(mood >= 0 && mood <= 4 ? mood : 0);
    narration_->ShowNarration(localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, key), ownText("멘탈의 연금술사"),
                              "icon/alc_cut00", nullptr);
}

void UIAlchemyPopup::refresh() {
    const ItemDataBase& piece = *game().ItemManager()->GetItemData(recipe().piece);
    pieceCounter_->Setup(&piece);
    pieceIcon_->setSprite(iconOf(piece.icon_name));
    pieceName_->setText(nameOf(piece.textcode_name));
    amountText_->setText("x" + std::to_string(int(Cost::owned(piece))));
    // The third threshold is the full length of the gauge. If it were 100, 130 points would read
    // "130 / 100" while the fill stops at 1. The cast to double matters, as integer division would
    // leave the gauge empty until the end.
    const int points = saved().*recipe().points, full = AlchemyRecipe::reward_per_point[2];
    gauge_->show(std::to_string(points) + " / " + std::to_string(full), std::min(1., double(points) / full));
    for (int i = 0; i < 3; i++) {
        Node &batch = *batches_[size_t(i)], &step = *steps_[size_t(i)];
        batch.find("Product")->get<Image>()->setSprite(productIcons[m_iItemListTabIdx]);
        batch.find("Units")->get<Text>()->setText("x" + std::to_string(AlchemyRecipe::synthesis_units[i]));
        batch.first<CostView>()->Show(Cost::item(recipe().piece, AlchemyRecipe::amounts_ctrl_per_point[i]));
        step.first<UIItemCard>()->Setup(recipe().reward(i));
        // Reached, claimable and received are asked of the recipe separately: a step that has been
        // claimed can remain reached while its red dot is gone.
        step.find("Bubble")->get<Image>()->colour = Colour::hex(recipe().isReached(i) ? "7F98D4" : "FFFFFF");
        step.find("Bubble/Text")->get<Text>()->setText(std::to_string(AlchemyRecipe::reward_per_point[i]));
        step.find("Reached")->show(recipe().isReached(i));
        step.find("UIRedDot")->show(recipe().canClaim(i));
        step.find("Received")->show(recipe().isClaimed(i));
    }
}

// Plays the happy animation once and queues the looping idle behind it on the same track, so the
// keeper does not freeze on the last frame. The refresh then shows the new piece count and points.
void UIAlchemyPopup::made() {
    auto& keeper = *node().find("Keeper")->first<UICharacterSpine>();
    keeper.SetAnimation(0, "happy", false);
    keeper.AddAnimation(0, "idle", true);
    refresh();
}

void UIAlchemyPopup::OnClickRewardButton(int step) {
    // A refused claim is not an error: the tap then opens the information popup for the reward
    // item.
    if (!recipe().claim(step))
        return game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(recipe().reward(step).itemDataBase);
    tell("보상 획득");
    refresh();
}

// Works on recipe 1 whichever tab is shown. The button lookup comes first because `&&` stops there
// for a number out of range, so `batch()` is not called with it.
bool UIAlchemyPopup::MustClickDemonSoliderCardPanelAmountCtrlButton(int button) {
    return GetDemonSoliderAmountCardButton(button) &&
           AlchemyRecipe::all()[1].batch(button, [this] { made(); }).complete();
}

// Null for a negative number or one past the last batch, so callers have to test the result. The
// same buttons serve both tabs.
Button* UIAlchemyPopup::GetDemonSoliderAmountCardButton(int button) const {
    return button >= 0 && button < int(batches_.size()) ? &buttonOf(*batches_[size_t(button)], "AmountButton")
                                                        : nullptr;
}
