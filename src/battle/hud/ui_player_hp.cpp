/*
 * Writes a unit's current and full hit points into a text every frame. The unit is looked up once,
 * at the start, by the path from the settings.
 */
#include "battle/in_game_manager.h"
#include "battle/units/character.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

/// A unit's hit points as plain text, "120/300". The setting `unit` is its path below the battle's root.
class UIPlayerHP : public Component {
  public:
    void onStarted() override {
        // If the path leads nowhere, the target stays empty and onFrame leaves the text alone.
        if (const Node* unit = game().InGameManager()->node().find(unitPath_)) m_target = unit->get<Character>();
    }
    void onFrame() override {
        // Also guards against a unit that has gone since.
        if (m_target)
            m_hpText->setText(plainNumber(m_target->m_curHP) + "/" + plainNumber(m_target->status.healthPoint));
    }
    void parts(Binder& b) override { b("Text", m_hpText); }
    void settings(Settings& s) override { s("unit", unitPath_); }

  private:
    std::string unitPath_;
    Part<Text> m_hpText;
    Ref<Character> m_target;
};
COMPONENT(UIPlayerHP);
