#include "world/guild/ui_adventurers_guild_prograss_popup.h"

#include "core/language_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "world/guild/guild.h"
#include "world/guild/ui_minner.h"

using namespace engine;
using enum EADVENTURERS_GUILD_TYPE;
using Popup = UIAdventurersGuildPrograssPopup;

COMPONENT(UIAdventurersGuildPrograssPopup);

/// By kind.
static constexpr const char* finishingTexts[] = {"순찰완료", "찾기완료", "채굴완료"};

void Popup::parts(Binder& b) {
    PlayScreen::parts(b);
    b("ExplainText", explanation_);
    b.each("CenterPanel", panels_);
    b("CenterPanel/Patrol/Positions", positions_);
    b("CenterPanel/Patrol/PlayerCut", cut_);
    b("CenterPanel/Patrol/PlayerCut/CutImage", cutImage_);
    b.each("CenterPanel/Search/Boxes", boxes_);
    b("CenterPanel/Collect", mine_);
    b.each("CenterPanel/Collect", miners_);
    b.each("CenterPanel/Collect/Particles", chips_);
    b("DefaultPrograss", gauge_);
    b("DefaultPrograss/Fill", gaugeFill_);
    b("DefaultPrograss/GaugeText", gaugeText_);
    b("CatPrograss", catGauge_);
}

void Popup::settings(Settings& s) {
    s("shake-seconds", m_fCutShakeLength);
    s("shake-power", m_fShakePower);
    s("patrol-delay", m_fPatrollDelayTime);
    s("dots", m_iDotMaxCount);
    s("dot-seconds", m_fDotTimeLenth);
}

void Popup::Init() {
    PlayScreen::Init();
    initKinds();
    guild::renewed().add(this, [this] {
        if (m_bIngAdventurers) Setup();
    });
}

void Popup::ShowPopup(const AdventurersGuildData* request) {
    if (!request || guild::isFinished(*request)) return;
    request_ = request;
    PlayScreen::ShowPopup();
}

void Popup::Setup() {
    const EADVENTURERS_GUILD_TYPE kind = request_->adventurers_guild_type;
    stopRoutines();
    m_TopUI->SetupTitle(request_->textcode_name);
    explanation_->setText(explanationOf(request_->textcode_explain));
    for (size_t i = 0; i < panels_.size(); i++) panels_[i]->show(i == size_t(kind));
    gauge_->show(kind != AGT_SEARCH);
    catGauge_->show(kind == AGT_SEARCH);
    showGauge();
    if (kind == AGT_PATROL) setUpPatrol();
    if (kind == AGT_SEARCH) setUpSearch();
    m_bIngAdventurers = true;
}

void Popup::Release() {
    PlayScreen::Release();
    m_bIngAdventurers = false;
    guild::store();
}

bool Popup::runs(EADVENTURERS_GUILD_TYPE kind) const {
    return m_bIngAdventurers && request_->adventurers_guild_type == kind;
}

double Popup::progress() const { return guild::progressOf(*request_); }

void Popup::onFrame() {
    if (!m_bIngAdventurers) return;
    if (runs(AGT_PATROL)) patrol();
    showGauge();
    if (progress() >= request_->reward_target_count) finish();
}

void Popup::showGauge() {
    using std::to_string;
    const double total = request_->reward_target_count, share = progress() > 0 ? progress() / total : 0;
    gaugeFill_->amount = float(share);
    gaugeText_->setText(to_string(int(progress())) + "/" + to_string(int(total)) + "(" +
                        to_string(std::lround(100 * share)) + "%)");
    const int found = int(double(catGauge_->children().size()) * share);
    for (Node* cat : catGauge_->children()) cat->get<Image>()->setGrey(cat->siblingIndex() >= found);
}

void Popup::finish() {
    if (runs(AGT_PATROL)) {
        shake_.stop();
        cut_->show();
    }
    m_bIngAdventurers = false;
    explanation_->setText(ownText(finishingTexts[size_t(request_->adventurers_guild_type)]));
    if (!guild::finish(*request_)) return;
    lockExit(true);
    showPrize(goodsPrize(EGOODS_TYPE::GT_RUBY, request_->max_reward_amount));
}
