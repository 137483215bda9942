/*
 * Fills and plays the cut-ins that announce a skill. ShowSkillCut reactivates the node and lets
 * Setup choose texts and artwork and start the motion, whose end calls CloseSkillCut. While the
 * cut-in is shown, every late frame shifts the skeleton so that its head sits on the face marker.
 * The full-screen kind adds a completion callback, which has to be registered after the base class
 * has started the cut-in.
 */
#include "story/skill_cut/ui_skill_cut.h"

#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "story/illustration/illustration.h"

using namespace engine;

COMPONENT(UISideSkillCut);
COMPONENT(UIFullSkillCut);

void UISkillCut::parts(Binder& b) {
    b("", motion_);
    b("Window/Spine", m_SkeletonGraphicController);
    b("Window/Picture", m_CharacterImage);
    b("Window/Face", face_);
    b("Words/NameText", m_CharacterNameText);
    b("Words/ExplainText", m_SkillNameText);
}

void UISkillCut::ShowSkillCut(const CharacterData& who, const std::string& skill) {
    node().hide();
    node().show();
    Setup(who, skill);
}

void UISkillCut::Setup(const CharacterData& who, const std::string& skill) {
    const std::string& nickname = game().UserManager()->m_UserInfoData.nickname;
    // The player's own nickname replaces the translated name, but only once one has been set.
    const bool isPlayer = who.character_type == eCharacterType::CT_PLAYER && !nickname.empty();
    m_CharacterNameText->setText(isPlayer ? nickname : nameOf(who.textcode_name));
    m_SkillNameText->setText(skill);
    const ResourcesManager& resources = *game().ResourcesManager();
    node().find("Window/Ground")->get<Image>()->setSprite(resources.GetSideSkillCutBGSprite(&who));

    // showOn reports whether the character has a skeleton to draw. If not, the still picture takes
    // its place, so exactly one of the two is visible.
    const bool isDrawn = illustrationOf(who).showOn(*m_SkeletonGraphicController);
    m_SkeletonGraphicController->node().show(isDrawn);
    m_CharacterImage->node().show(!isDrawn);
    if (isDrawn) {
        m_SkeletonGraphicController->SetAnimationMix(0, "idle", 1, "face_shouting", true);
    } else {
        m_CharacterImage->setSprite(resources.GetSideSkillCutCharacterSprite(&who));
    }
    motion_->play();
    // The call is virtual, so the full-screen cut-in also runs its completion callback here.
    motion_->finished.add([this] { CloseSkillCut(); });
}

void UISkillCut::Release() {
    if (isActive()) motion_->play();
}

void UISkillCut::onLateFrame() {
    Node& spine = m_SkeletonGraphicController->node();
    // Moves the figure by the gap between marker and head: with the marker at height 5 and the
    // head at 7, it drops by 2.
    spine.setWorldPosition(spine.worldPosition() + face_->worldPosition() -
                           m_SkeletonGraphicController->figure().placeOf("head"));
}

void UIFullSkillCut::ShowSkillCut(const CharacterData& who, const std::string& skill, std::function<void()> completed) {
    UISkillCut::ShowSkillCut(who, skill);
    // Clearing first discards the callback of an interrupted cut-in without running it.
    m_OnComplete.clear();
    m_OnComplete.add(std::move(completed));
}

void UIFullSkillCut::Release() {
    // Dropped before the motion restarts, so its end closes the cut-in without reporting
    // completion.
    m_OnComplete.clear();
    UISkillCut::Release();
}

void UIFullSkillCut::CloseSkillCut() {
    // Runs before the node is hidden.
    m_OnComplete();
    UISkillCut::CloseSkillCut();
}
