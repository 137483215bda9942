/*
 * Fills the profile tab for the current favorability level: the header, a table of facts and one
 * line of the character's words. Setup gets the facts from factsOf, each with the level that opens
 * it, and gives each a row that stays locked below that level.
 */
#include "core/language_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "favorability/affection_header.h"
#include "favorability/favorability_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

/// The profile tab: facts that unlock with the favorability level, and the character's word for that level.
class UIFavorabilityPopup_Profile : public FavorabilityPanel {
  public:
    void parts(Binder& b) override {
        b("LeftPanel/Favorability", header_);
        b("LeftPanel/ProfilePanel/Rows", m_ProfileStatsInfos);
        b("RightPanel/OneWord/Text", m_OneWordText);
    }

  private:
    void Setup() override;
    Part<AffectionHeader> header_;
    Part<Node> m_ProfileStatsInfos;
    Part<Text> m_OneWordText;
};
COMPONENT(UIFavorabilityPopup_Profile);

namespace {

struct Fact {
    // A text key, translated only when the row is filled.
    const char* label;
    std::string value;
    // The lowest level that shows the value. The name has 0, so it is not held back.
    int level;
};

/// `ownText` shows a value as it is written unless it has a translation.
std::vector<Fact> factsOf(const CharacterData& who, const CharacterFavorabilityData& row) {
    // Fairies are weighed in grams, all other characters in kilograms.
    const char* weightUnit = who.character_type == eCharacterType::CT_FAIRY ? "g" : "kg";
    return {
        {"name_name", nameOf(who.textcode_name), 0},
        {"name_personality", nameOf(row.personality), row.age_unlock_level},
        {"name_height", plainNumber(row.height) + "cm", row.height_unlock_level},
        {"name_body_weight", plainNumber(row.weight) + weightUnit, row.weight_unlock_level},
        {"name_blood_type", ownText(row.blood_type), row.blood_type_unlock_level},
        {"name_constellation", nameOf(row.constellation), row.constellation_unlock_level},
        {"name_birthday", row.birthday, row.birthday_unlock_level},
        {"name_body_size", ownText(row.body_size), row.body_size_unlock_level},
    };
}

}  // namespace

void UIFavorabilityPopup_Profile::Setup() {
    const Friendship mine = friendship();
    if (!mine.rating() || !mine.profile) return;
    header_->show(mine);
    const int level = mine.record.level;
    fill<UIStatsInfo>(
        *m_ProfileStatsInfos, factsOf(*m_CharacterData, *mine.profile), [level](UIStatsInfo& row, const Fact& fact) {
            // A locked value is never handed to the row. A fact for level 3 is blank at level 2,
            // under a lock that reads Lv.3; at level 3 the value appears and the lock goes.
            row.Setup(nameOf(fact.label), level < fact.level ? "" : fact.value);
            Node& lock = *row.node().find("LockPanel");
            lock.show(level < fact.level);
            lock.first<Text>()->setText(nameOf("name_favorability") + " Lv." + std::to_string(fact.level));
        });
    const auto& words = mine.profile->textcode_one_words;
    // The words are stored in order from level 1, so level 3 reads index 2. A level beyond the end
    // of the list shows no text.
    m_OneWordText->setText(level <= int(words.size()) ? nameOf(words[size_t(level - 1)]) : "");
}
