/*
 * Lets the shown character answer a touch with a random line and a short animation. The character
 * is read from the spine control beside it at the moment of the touch, so this component keeps
 * none of its own. The visible script panel doubles as the busy flag.
 */
#include "growth/illustration_control.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/ui_character_spine_control.h"

using namespace engine;

COMPONENT(IllustrationControl);

constexpr float m_fDailogueShowTime = 3, hop = 1.2f;

void IllustrationControl::parts(Binder& b) {
    b("Touch", m_IllustrationButton);
    b("ScriptPanel", m_ScriptPanelTR);
    b("ScriptPanel/ScriptText", m_ScriptText);
}

void IllustrationControl::onCreated() {
    m_SkeletonGraphicController = node().parent()->first<UICharacterSpineControl>();
    m_IllustrationButton->clicked.add(this, [this] { ShowCharacterDialogue(); });
}
// A panel left open would make ShowCharacterDialogue refuse every later touch.
void IllustrationControl::onDisabled() { m_ScriptPanelTR->hide(); }

void IllustrationControl::ShowCharacterDialogue() {
    const CharacterData* who = m_SkeletonGraphicController->character();
    if (!who || m_ScriptPanelTR->isShown()) return;
    std::vector<const CharacterScriptItemData*> lines;
    // Takes just the default lines written for this character; with none, the touch passes without
    // sound or movement.
    for (const auto& row : game().DataManager()->serializableCharacterScriptItemData.datas)
        if (row.target_id == who->id && row.is_default) lines.push_back(&row);
    if (lines.empty()) return;
    game().SoundManager()->PlayEffectSound("2. UI_select", false);
    const auto& line = *lines[size_t(visualRandom().whole(0, int(lines.size())))];
    run(answer(localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, line.textcode_script)));
}

Routine IllustrationControl::answer(const std::string& line) {
    m_ScriptText->setText(line);
    m_ScriptPanelTR->show();
    m_SkeletonGraphicController->play("victory", false);
    co_await seconds(hop);
    m_SkeletonGraphicController->play("idle", true);
    // The hop's time is taken off, so the line stands for 3 seconds in all: 1.2 and then 1.8.
    co_await seconds(m_fDailogueShowTime - hop);
    m_ScriptPanelTR->hide();
}
