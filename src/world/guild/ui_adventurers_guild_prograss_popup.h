#pragma once
#include <set>

#include "data/town.h"
#include "world/minigames/play_screen.h"

namespace engine {
class Button;
class Image;
class Particles;
class Text;
}  // namespace engine
class UIMinner;

/// Where a guild request is played: a patrol by waiting, a search by opening boxes, a collection by tapping. The
/// progress lives in the request's saved record, so leaving keeps it and midnight starts it over.
class UIAdventurersGuildPrograssPopup : public PlayScreen {
  public:
    /// What differs between the kinds of request. The rows stand in request_kinds.cpp.
    struct Kind {
        using Step = void (UIAdventurersGuildPrograssPopup::*)();
        const char *panel, *gauge;  ///< node names
        const char* picture;        ///< on the board's card
        const char* finishingText;
        Step setUp, eachFrame, atFinish;  ///< each may be null
    };
    static const Kind& kindOf(const AdventurersGuildData& request);

    void ShowPopup() override {}
    /// Opens nothing for a null or finished request.
    void ShowPopup(const AdventurersGuildData* request);
    void OnClickRequestTouchBtn(int idx);
    void OnClickMinerButton();

    void Init() override;
    void Setup() override;
    void Release() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    bool runs(EADVENTURERS_GUILD_TYPE kind) const;
    double progress() const;
    void runStep(Kind::Step Kind::*step);
    void showGauge();
    void finish();

    // --- the three kinds (request_kinds.cpp) ---
    void initKinds();
    void setUpPatrol();
    void patrol();
    void endPatrol();
    void SetCutShake();
    engine::Routine IECutShake();
    void setUpSearch();

    const AdventurersGuildData* request_ = nullptr;
    bool m_bIngAdventurers = false;
    engine::Part<engine::Node> panels_;
    engine::Part<engine::Text> explanation_, gaugeText_;
    engine::Part<engine::Image> gaugeFill_;
    engine::Part<engine::Node> gauge_, catGauge_;

    engine::Part<engine::Node> positions_, cut_;
    engine::Part<engine::Image> cutImage_;
    engine::Running shake_;
    float m_fNextPatrollTime = 0, dotTime_ = 0;
    float m_fCutShakeLength = 0.5f, m_fPatrollDelayTime = 1, m_fShakePower = 15, m_fDotTimeLenth = 0.5f;
    int m_iDotMaxCount = 5;

    std::vector<engine::Part<engine::Button>> boxes_;
    std::set<int> hidden_;  ///< the boxes with a cat in them

    engine::Part<engine::Button> mine_;
    std::vector<engine::Part<UIMinner>> miners_;
    std::vector<engine::Part<engine::Particles>> chips_;
};
