/*
 * Shows one world's chapters as points on a picture and stands the hero on the current one, or
 * walks her there from the point before. Setup() derives chapter and world from the saved stage;
 * SetNextChapter() then moves her one point back and starts the walk, which onFrame() advances
 * until she arrives and the map closes. Card index, road index and chapter index all count from 0
 * in the same order.
 */
#include "battle/stage_map/ui_game_map_popup.h"

#include "battle/scenery/map_manager.h"
#include "battle/stage_map/chapter_road.h"
#include "battle/stage_map/ui_chapter_point_card.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/ui_content_loading_popup.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIGameMapPopup);

void UIGameMapPopup::parts(Binder& b) {
    b.each("Heaven", heaven_);
    b("MapScrollView", m_ContentTR);
    b("MapScrollView/Content/World/List", m_WorldList);
    b("MapScrollView/Content/World/Hero", m_Target);
    b("MapScrollView/Content/World/Hero/UICharacterSpine", m_characterSpine);
    b("WorldName/Text", m_WorldNameText);
    b("ExitButton", m_ExitBtn);
}

void UIGameMapPopup::Init() {
    m_TargetSpineOriginScale = m_characterSpine->node().scale();
    m_ExitBtn->clicked.add(this, [this] { ClosePopup(); });
}

void UIGameMapPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    m_ExitBtn->node().show();
}

void UIGameMapPopup::Setup() {
    const int stage = game().UserManager()->m_UserMapData.stage;
    // Must be set before ShowWorldMap(), which ends by placing the hero on this chapter.
    m_CurChapterIdx = DataManager::GetWorldCompositionChapterLevel(stage) - 1;
    const Outfit outfit = outfitOf(heroRow());
    m_characterSpine->SetupSkin(outfit.base, outfit.pieces);
    walk(false);
    ShowWorldMap(DataManager::GetWorldCompositionLevel(stage) - 1);
}

void UIGameMapPopup::ShowWorldMap(int worldIdx) {
    m_WorldNameText->setText(DataManager::GetWorldCompositionName(worldIdx + 1));
    // The pictures take turns; the sky is the one over the last chapter, where the world's ruler lives.
    const auto& pictures = m_WorldList->children();
    // With 3 pictures, world index 4 uses picture 1.
    Node& picture = *pictures[size_t(worldIdx) % pictures.size()];
    for (Node* one : pictures) one->show(one == &picture);
    const std::string land = "land/" + MapManager::landOf((worldIdx + 1) * 100) + "/";
    for (auto& sheet : heaven_) sheet->setSprite(land + sheet->node().name);

    m_WorldMapPointCardList = picture.all<UIChapterPointCard>();
    for (size_t i = 0; i < m_WorldMapPointCardList.size(); i++)
        m_WorldMapPointCardList[i]->SetUp(worldIdx + 1, int(i) + 1);
    const int furthest = game().UserManager()->m_UserMapData.maxStage;
    // With maxStage 135 and world index 1 this is 13 - 10 = 3, so three stretches are golden. A
    // completed world gives a number past its last child, a world ahead a negative one; the road
    // draws both correctly.
    picture.first<ChapterRoad>()->reached = (furthest - 1) / 10 - worldIdx * 10;
    SetCharaterPostion(m_CurChapterIdx);
}

void UIGameMapPopup::SetCharaterPostion(int patroll) {
    m_PatrollIdx = patroll;
    m_Target->setPosition(m_WorldMapPointCardList[size_t(patroll)]->node().position());
    m_ContentTR->show(*m_Target);
}

// --- the way to a new chapter ---

void UIGameMapPopup::SetNextChapter() {
    ShowPopup();
    // Comes after ShowPopup(), which shows the button again.
    m_ExitBtn->node().hide();
    // A world's first chapter has no earlier point on this map to walk from, so the travel popup
    // takes over and the map closes with it.
    if (m_CurChapterIdx == 0) {
        auto& travel = *game().SubPopupPanel()->m_UIContentLoadingPopup;
        travel.ShowMoveNextWorldPopup();
        travel.m_OnClose.add([map = Part<UIGameMapPopup>(this)] {
            if (map && map->isOpen()) map->ClosePopup();
        });
        return;
    }
    SetCharaterPostion(m_CurChapterIdx - 1);
    // SetCharaterPostion() has just set the index to the point she starts from, so the destination
    // must be written after it.
    m_PatrollIdx = m_CurChapterIdx;
    walk(true);
}

void UIGameMapPopup::walk(bool on) {
    m_bMoveTarget = on;
    m_characterSpine->ChangeAnimation(on ? heroRow().animation_name_move : heroRow().animation_name_idle, true, 0);
}

void UIGameMapPopup::onFrame() {
    // Runs every frame, also without a walk; SetNextWorld() relies on this to put off closing
    // until the next frame.
    OnComplateMoveNextWorld();
    if (!m_bMoveTarget) return;
    MoveTarget();
    m_ContentTR->show(*m_Target);
}

void UIGameMapPopup::MoveTarget() {
    const Vec2 way = m_WorldMapPointCardList[size_t(m_PatrollIdx)]->node().position() - m_Target->position();
    if (way.length() < m_PatrollArriveDist) return ExitPopUp();
    // The step depends on frame time, 5 units for 0.05 s, and is capped at the remaining distance
    // so that she cannot overshoot.
    m_Target->setPosition(m_Target->position() +
                          way.normalized() * std::min(way.length(), m_PatrollSpeed * frameTime().step()));
    // Multiplying the scale saved in Init() keeps her size while she is mirrored for a walk to the
    // left.
    m_characterSpine->node().setScale(m_TargetSpineOriginScale * Vec2{way.x < 0 ? -1.f : 1.f, 1});
}

void UIGameMapPopup::ExitPopUp() {
    // Arrival handlers run while the map is still open.
    OnArriveNextChapterPoint();
    ClosePopup();
}

void UIGameMapPopup::SetNextWorld() {
    OnComplateMoveNextWorld.add([this] { ClosePopup(); });
}

void UIGameMapPopup::onDisabled() {
    UIPopupBase::onDisabled();
    OnAfterDisable();
}

void UIGameMapPopup::Release() { walk(false); }
