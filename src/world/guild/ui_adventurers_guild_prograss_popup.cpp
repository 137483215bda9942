/*
 * Runs one guild request from opening to prize. ShowPopup picks the request, Setup prepares its
 * panel and gauge, and onFrame then advances it until the progress reaches the target and finish()
 * shows the rubies. What differs between the kinds comes from the Kind row, whose steps are called
 * through runStep. m_bIngAdventurers marks that a request is under way and gates the frame work.
 */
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
using Popup = UIAdventurersGuildPrograssPopup;

COMPONENT(UIAdventurersGuildPrograssPopup);

void Popup::parts(Binder& b) {
    PlayScreen::parts(b);
    b("ExplainText", explanation_);
    b("CenterPanel", panels_);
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
    // Set before the screen opens, because Setup and the helpers behind it dereference request_
    // without a check.
    request_ = request;
    PlayScreen::ShowPopup();
}

void Popup::Setup() {
    const Kind& kind = kindOf(*request_);
    // Setup also runs in the middle of play, when the guild renews, so routines left from the
    // earlier run are ended first.
    stopRoutines();
    m_TopUI->SetupTitle(request_->textcode_name);
    explanation_->setText(explanationOf(request_->textcode_explain));
    // Panels and gauges are matched by node name, so renaming a node in the scene hides it unless
    // the Kind row follows.
    for (Node* panel : panels_->children()) panel->show(panel->name == kind.panel);
    for (Node* gauge : {gauge_.get(), catGauge_.get()}) gauge->show(gauge->name == kind.gauge);
    showGauge();
    runStep(&Kind::setUp);
    // Raised last: runs() is still false during the setUp step on a first opening.
    m_bIngAdventurers = true;
}

void Popup::Release() {
    PlayScreen::Release();
    m_bIngAdventurers = false;
    guild::store();
}

bool Popup::runs(EADVENTURERS_GUILD_TYPE kind) const {
    // The flag is tested first, which keeps request_ from being read before a request was chosen.
    return m_bIngAdventurers && request_->adventurers_guild_type == kind;
}

void Popup::runStep(Kind::Step Kind::*step) {
    // The argument names a field of Kind, and the field holds a method of this class or null; a
    // null step is skipped.
    if (const Kind::Step work = kindOf(*request_).*step) (this->*work)();
}

double Popup::progress() const { return guild::progressOf(*request_); }

void Popup::onFrame() {
    if (!m_bIngAdventurers) return;
    runStep(&Kind::eachFrame);
    showGauge();
    // finish() lowers the flag, so this is reached once per run.
    if (progress() >= request_->reward_target_count) finish();
}

void Popup::showGauge() {
    using std::to_string;
    // For 5 of 20 the share is 0.25: the text reads 5/20(25%), and of 8 cats the first 2 keep
    // their colour while the rest turn grey.
    const double total = request_->reward_target_count, share = progress() > 0 ? progress() / total : 0;
    gaugeFill_->amount = float(share);
    gaugeText_->setText(to_string(int(progress())) + "/" + to_string(int(total)) + "(" +
                        to_string(std::lround(100 * share)) + "%)");
    const int found = int(double(catGauge_->children().size()) * share);
    for (Node* cat : catGauge_->children()) cat->get<Image>()->setGrey(cat->siblingIndex() >= found);
}

void Popup::finish() {
    // Runs while the flag is still up, so runs() holds true inside the step.
    runStep(&Kind::atFinish);
    m_bIngAdventurers = false;
    explanation_->setText(ownText(kindOf(*request_).finishingText));
    if (!guild::finish(*request_)) return;
    // Locked until the prize is closed; the unlocking comes from PlayScreen::Release.
    lockExit(true);
    showPrize(goodsPrize(EGOODS_TYPE::GT_RUBY, request_->max_reward_amount));
}
