/*
 * Loads the data tables if they are not loaded yet, then hands sample rows to one card of each
 * kind found through its own node. The tables used must not be empty, as their front rows are
 * taken untested.
 */
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "growth/dresser.h"
#include "growth/small_cards.h"
#include "save/user_manager.h"

/// Fills the gallery's small cards with the first rows of the tables. No saved game is read or written there.
class SmallCardSamples : public engine::Component {
  public:
    void onStarted() override {
        DataManager& data = *game().DataManager();
        if (!data.isLoaded()) data.LoadInGameDatas();
        const PlayerSkillData& skill = data.serializablePlayerSkillData.datas.front();
        const FairyResearchData& essence = data.serializableFairyResearchData.datas.front();
        const PartyData& member = data.serializablePartyData.datas.front();
        // Comes before UIPartySelectCard::Setup, which draws nothing for a member at level 0.
        game().UserManager()->m_UserPartyData.AddPartyMember(&member);
        charges_.count = 3;

        card<UISkillCard>().Setup(skill);
        card<UICharacterLevelCard>().Setup(12);
        card<UIEnhanceCard>().Setup(essence, 4);
        card<UIFairyMaterialCard>().Setup(&essence, essence.required_material_count);
        card<UICharacterLevelUpJumpButton>().Setup(heroRow(), 10);
        // Only the pointer is handed over. The card's onFrame then sees 3 against its drawn 0 and
        // shows "x3"; charges_ is a member so that it outlasts this call.
        card<UISkill_Change>().m_userSkillData = &charges_;
        card<UIPartySelectCard>().Setup(member);
        card<UITranscendenceJobCard>().Setup(data.serializablePlayerTranscendenceJobData.datas.front(), [] {});
        // Takes the second row, so this table needs at least two.
        card<UIAdventuterListCard>().Setup(&data.serializableAdventurerData.datas[1]);
    }

  private:
    template <class Card> Card& card() { return *node().first<Card>(); }
    UserDetailSkillData charges_;
};
COMPONENT(SmallCardSamples);
