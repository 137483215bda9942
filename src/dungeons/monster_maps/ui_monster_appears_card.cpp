/*
 * Draws one monster map as a card: world, difficulty, level, name, stars, and the boss as an
 * animated figure. Setup refreshes it all from a fresh MonsterMap, and setInView switches the
 * costly figure on or off as the card scrolls. Both end in showPreview, which decides whether
 * there is a figure to show. SetupData must have supplied the row before either is called.
 */
#include "dungeons/monster_maps/ui_monster_appears_card.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIMonsterAppearsCard);

void UIMonsterAppearsCard::parts(Binder& b) {
    b("", m_CardBtn);
    b("Window/Stand/Preview", skeletonAnimation);
    b("World/Text", m_RatingText);
    b("DifficultText", m_DifficultText);
    b("LevelText", m_LevelText);
    b("NameText", m_NameText);
    b("Stars", stars_);
    b("SelectedImage", m_SelectedImage);
    b("ClearPanel", m_ClearPanel);
    b("Lock", lock_);
}

void UIMonsterAppearsCard::Setup() {
    const MonsterMap map = this->map();
    const int stage = map.CurrentTargetMapLevel();
    m_RatingText->setText(std::to_string(map.row.target_world_level));
    m_DifficultText->setText(ownText("난이도 {0}", {std::to_string(map.CurrentLevel())}));
    // The displayed level is ten times the stage: stage 12 reads "LV 120".
    m_LevelText->setText("LV " + std::to_string(stage * 10));
    m_NameText->setText(map.UnLockMap() ? game().DataManager()->GetStageMonsterName(stage, true) : "???");
    m_ClearPanel->show(map.Complate());
    lock_->show(!map.UnLockMap());
    // Sibling indices start at 0, so with two difficulties won the stars 0 and 1 are lit and star
    // 2 stays dark.
    for (Node* star : stars_->children())
        star->get<Image>()->setSprite(star->siblingIndex() < map.difficultiesWon() ? "ui/collection-star:on"
                                                                                   : "ui/collection-star");
    showPreview();
}

void UIMonsterAppearsCard::setInView(bool inView) {
    // Dresses or hides the figure only when the state really changes, so repeated calls with the
    // same value cost nothing.
    if (std::exchange(inView_, inView) != inView) showPreview();
}

void UIMonsterAppearsCard::showPreview() {
    const MonsterMap map = this->map();
    // Being out of view is treated like having no boss: the figure is hidden and no skeleton is
    // set up.
    const MonsterData* boss = inView_ ? map.RefBossCharacterData() : nullptr;
    skeletonAnimation->node().show(boss);
    if (!boss) return;
    skeletonAnimation->SetupSkeletonDataAsset(boss->spine_name);
    skeletonAnimation->SetupSkin(boss->skin_name_base, {boss->attachment_skin_name, map.MonsterColorSkinName(),
                                                        map.MonsterWeaponSkinName(), map.MonsterArmorSkinName()});
    skeletonAnimation->SetAnimation(0, boss->animation_name_idle, true);
    // The lock is tested first: a locked map's boss is black, a completed one's is half grey, and
    // one still to be fought keeps the default colour.
    skeletonAnimation->SetColor(!map.UnLockMap() ? Colour{0, 0, 0}
                                : map.Complate() ? Colour{0.5f, 0.5f, 0.5f}
                                                 : Colour{});
    skeletonAnimation->node().setScale(boss->standard_scale);
}
