#include "ui/shared/ui_system_alert_message.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UISystemAlertMessage);

void UISystemAlertMessage::parts(Binder& b) { b("Text", m_AlertText); }

void UISystemAlertMessage::ShowAlertMessage(const std::string& _strText, Colour _color, float _fShowTime,
                                            std::function<void()> _endFunc) {
    auto before = std::exchange(OnEndFunc, {});
    Release();
    node().show();
    m_AlertText->setText(_strText);
    m_AlertText->colour = _color;
    OnEndFunc = std::move(_endFunc);

    const float height = node().size().y;
    auto rise = [this, height](float t) {
        constexpr float length = 0.5f;
        node().setPosition({0, height + 10 + 3 * height * t});
        node().opacity = std::max(0.f, 1 - 30 * t * t * length * length);  // slowly first, then all at once
    };
    rise(0);
    floating_ = Timeline().wait(_fShowTime).ramp(0.5f, rise).call([this] { Release(); }).play(*this);
    before();
}

void UISystemAlertMessage::Release() {
    floating_.stop();
    node().hide();
    OnEndFunc();
}
