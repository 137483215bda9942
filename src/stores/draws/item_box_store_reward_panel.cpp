#include "stores/draws/item_box_store_reward_panel.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "save/owned_items.h"
#include "stores/draws/box_level_gauge.h"
#include "stores/draws/ui_item_box_card.h"
#include "stores/draws/ui_item_box_store_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_scale_ctrl.h"

using namespace engine;

COMPONENT(ItemBoxStoreRewardPanel);

/// Every card glows; A gets a ring and sparks, S also a golden frame.
static void SetRatingEffect(UIItemCard& card, ERATING_TYPE rating) {
    card.ShowEffect(rating);
    Node& rare = *card.node().find("Rare");
    rare.show(rating == ERATING_TYPE::RT_A || rating == ERATING_TYPE::RT_S);
    rare.find("Ring")->get<Image>()->colour = game().ResourcesManager()->GetRatingColor(rating);
    rare.find("Frame")->show(rating == ERATING_TYPE::RT_S);
}

void ItemBoxStoreRewardPanel::parts(Binder& b) {
    b("Light/Rays", rays_);
    b("Light/Glow", glow_);
    b("Light/Sparks", backParticles_);
    b("Circle", circle_);
    b("Circle", circleBurst_);
    b("TouchPanel", touchPanel_);
    b("Box", box_);
    b("Flash", flash_);
    b("Box/Chest", chest_);
    b("One", one_);
    b("One/Card/UIItemCard", card_);
    b("One/Plate/Text", nameText_);
    b("Prompt", prompt_);
    b("SkipButton", skipButton_);
    b("All", all_);
    b("All/List/Content", cards_);
    b("All/Level", level_);
    b("All/Level", levelPulse_);
    b("All/Buttons/CloseButton", closeButton_);
    b("All/Buttons/AgainButton", againButton_);
    b("All/Buttons/AgainButton/Face/Words/Icon", priceIcon_);
    b("All/Buttons/AgainButton/Face/Words/Text", priceText_);
}

void ItemBoxStoreRewardPanel::onCreated() {
    touchPanel_->clicked.add(this, [this] { touched_ = true; });
    chest_->news.add(
        this, [this](ClipNews, const PlayingClip&, const std::string& event) { lidOpen_ |= event == "boxopen"; });
    skipButton_->clicked.add(this, [this] { skipped_ = true; });
    closeButton_->clicked.add(this, [this] {
        playSelectSound();
        ClosePanel();
    });
    againButton_->clicked.add(this, [this] {
        ClosePanel();
        node().above<UIItemBoxStorePopup>()->OnClickItemBoxStoreCardButton();
    });
}

void ItemBoxStoreRewardPanel::ShowPanel(const std::vector<const ItemDataBase*>& items, const Draw& draw, int startLevel,
                                        double startExp) {
    if (items.empty()) return;
    m_RewardItemDatas = items;
    draw_ = draw;
    m_iStartLevel = startLevel;
    m_dStartExp = startExp;
    touched_ = skipped_ = false;
    node().show();
    rerun(presenting_, present());
}

void ItemBoxStoreRewardPanel::ClosePanel() {
    presenting_.stop();
    node().hide();
    OnClosePanel();
}

// --- from the box to the last thing ---

Routine ItemBoxStoreRewardPanel::present() {
    for (Node* piece : {one_.get(), all_.get(), &skipButton_->node(), prompt_.get()}) piece->hide();
    ERATING_TYPE best = ERATING_TYPE::RT_D;
    for (auto* item : m_RewardItemDatas)
        if (item->rating_type != ERATING_TYPE::RT_NONE) best = std::max(best, item->rating_type);

    box_->show();
    chest_->play("idle", true);
    light(ERATING_TYPE::RT_D);
    co_await touch();

    lidOpen_ = false;
    chest_->play("event_" + std::string(enumName(best).substr(3)));  // the better, the longer it takes
    co_await until([this] { return lidOpen_; });
    for (size_t i = 0; i < m_RewardItemDatas.size() && !skipped_; i++) {
        const ItemDataBase& item = *m_RewardItemDatas[i];
        one_->hide();
        light(item.rating_type);
        circleBurst_->play();
        backParticles_->burst(24);
        const float delay = i == 0 ? 0.18f : 1.5f;
        co_await flash(delay);
        box_->hide();
        one_->show();
        card_->Setup(&item);
        card_->SetActiveItemCardButton(false);
        SetRatingEffect(*card_, item.rating_type);
        nameText_->setText(nameOf(item.textcode_name));
        game().SoundManager()->PlayEffectSound("UI_open_item_Card", false);
        co_await seconds(flash_->length() / 2);
        skipButton_->node().show(i + 1 < m_RewardItemDatas.size());
        co_await touch();
        skipButton_->node().hide();
    }
    one_->hide();
    co_await revealAll();
}

Routine ItemBoxStoreRewardPanel::touch() {
    touched_ = false;
    prompt_->show();
    co_await until([this] { return touched_ || skipped_; });
    prompt_->hide();
}

Routine ItemBoxStoreRewardPanel::flash(float delay) {
    co_await seconds(delay);
    flash_->play();
    co_await seconds(flash_->length() / 2);
}

void ItemBoxStoreRewardPanel::light(ERATING_TYPE rating) {
    const Colour colour = game().ResourcesManager()->GetRatingColor(rating);
    rays_->colour = glow_->colour = circle_->colour = colour;
}

Routine ItemBoxStoreRewardPanel::revealAll() {
    constexpr size_t most = 50;
    const std::vector shown(m_RewardItemDatas.begin(),
                            m_RewardItemDatas.begin() + ptrdiff_t(std::min(most, m_RewardItemDatas.size())));
    all_->show();
    // Up to two rows stand large in the middle; more are smaller, and scroll.
    Node& list = *cards_->parent();
    const bool few = shown.size() <= 12;
    list.setScale(few ? 1.4f : 1);
    list.setSize({few ? 1100.f : 1600.f, 660});
    for (const char* later : {"Level", "Buttons"}) all_->find(later)->hide();
    for (Image* behind : {rays_.get(), glow_.get()}) behind->colour.a *= 0.3f;
    fill<UIItemCard>(*cards_, shown, [](UIItemCard& card, const ItemDataBase* item) {
        card.Setup(item);
        card.node().opacity = 0;
    });
    list.setSize({list.size().x, std::min(list.size().y, cards_->size().y)});
    for (size_t i = 0; i < shown.size(); i++) {
        Node& card = *cards_->children()[i];
        card.opacity = 1;
        SetRatingEffect(*card.get<UIItemCard>(), shown[i]->rating_type);
        game().SoundManager()->PlayEffectSound("UI_open_item_Card", false);
        co_await seconds(0.05f);
    }
    againButton_->node().show(!draw_.isFree());
    showPrice(*priceIcon_, *priceText_, draw_);
    showState(againButton_->node(), affordableIf(draw_.isAffordable()));
    for (const char* later : {"Level", "Buttons"}) all_->find(later)->show();
    co_await growBox();
}

Routine ItemBoxStoreRewardPanel::growBox() {
    const BoxItemData& box = *draw_.box->row();
    const auto* record = draw_.box->record();
    if (!record) co_return;
    const int endLevel = record->level;
    const double endExp = record->exp;
    int level = m_iStartLevel;
    level_->Fill().setSprite("ui/gauge-amber");
    for (float t = 0; t < 1; t += frameTime().step()) {
        const double exp = m_dStartExp + (endExp - m_dStartExp) * t;
        level_->Show(box, level, exp);
        const auto* row = game().DataManager()->GetBoxLevelPerData(box.box_type, level);
        if (row && level < endLevel && exp >= row->level_exp_max) {
            level++;
            levelPulse_->StartLoopScale(false);
            level_->Fill().setSprite("ui/gauge-white");
            co_await seconds(0.25f);
            level_->Fill().setSprite("ui/gauge-amber");
        }
        co_await nextFrame();
    }
    level_->Show(box, endLevel, endExp);
}
