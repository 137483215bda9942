#pragma once
#include "engine/base/curve.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

/// Makes a piece of a screen swell and shrink along a curve, once or for ever.
class UIScaleCtrl : public engine::Component {
  public:
    float OnceCycleTimeLength = 1.5f;
    engine::Event<> OnStartScale, OnComplateScale;  ///< each time

    void StartLoopScale(bool _isLoop);
    /// Rewinds a pulse that is running; it starts none.
    void StartLoopScale() { ReleaseLoopScale(); }
    void EndLoopScale();
    /// Back to the original scale and the start of the cycle.
    void ReleaseLoopScale();
    void ReleaseScaleCallback();

    void onEnabled() override;
    void onFrame() override;
    void onDisabled() override { scaleTo(1); }
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  protected:
    virtual engine::Vec2 factor(float t) const { return {m_AnimationCurve.at(t), m_AnimationCurve.at(t)}; }
    engine::Curve m_AnimationCurve{"0:1 0.4:1.2 1:1"};

  private:
    void scaleTo(engine::Vec2 factor) { m_TargetRect->setScale(m_OriginScale * factor); }
    void scaleTo(float factor) { scaleTo({factor, factor}); }

    engine::Part<engine::Node> m_TargetRect;
    engine::Vec2 m_OriginScale{1, 1};
    float m_fCurOnceCycleTime = 0;
    bool m_bIsLoop = false, m_bingScaling = false, m_bAutoEnableStart = false;
};

/// The same for one direction only, or backwards.
class UIScaleCtrl2 : public UIScaleCtrl {
  public:
    enum class eScaleCtrlType { eAll, eScaleX, eScaleY, eScaleZ };
    bool ReverseEvaluate = false;
    void SetReverseEvaluate(bool bRevers) { ReverseEvaluate = bRevers; }

    void settings(engine::Settings& s) override;

  private:
    engine::Vec2 factor(float t) const override;
    eScaleCtrlType m_ScaleCtrlType = eScaleCtrlType::eAll;
};
