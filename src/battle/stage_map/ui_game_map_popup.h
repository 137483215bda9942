#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Scroll;
class Text;
}  // namespace engine
class ChapterRoad;
class UIChapterPointCard;
class UICharacterSpine;

/// The map of a world with its ten chapters. It shows where the hero stands, and her walk to the next point when a new
/// chapter begins.
class UIGameMapPopup : public UIPopupBase {
  public:
    /// Walks the hero to the chapter that was just reached, then closes the map.
    void SetNextChapter();
    engine::OneShot<> OnArriveNextChapterPoint, OnComplateMoveNextWorld, OnAfterDisable;
    /// Ends the walk and closes the map.
    void ExitPopUp();
    /// Closes the map in the next frame.
    void SetNextWorld();

    void ShowPopup() override;
    void Init() override;
    void Setup() override;
    void Release() override;
    void onFrame() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    void ShowWorldMap(int worldIdx);
    void SetCharaterPostion(int patroll);
    void MoveTarget();
    void walk(bool on);

    engine::Part<engine::Scroll> m_ContentTR;
    engine::Part<engine::Node> m_WorldList, m_Target;
    std::vector<engine::Part<engine::Image>> heaven_;  ///< each named after its sheet
    engine::Part<engine::Text> m_WorldNameText;
    engine::Part<UICharacterSpine> m_characterSpine;
    engine::Part<engine::Button> m_ExitBtn;
    std::vector<UIChapterPointCard*> m_WorldMapPointCardList;
    int m_CurChapterIdx = 0, m_PatrollIdx = 0;
    bool m_bMoveTarget = false;
    engine::Vec2 m_TargetSpineOriginScale{1, 1};

    static constexpr float m_PatrollSpeed = 100, m_PatrollArriveDist = 10;
};
