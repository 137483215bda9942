/*
 * Covers what a companion gains from vows and special attacks. Vow arithmetic is checked on plain
 * values first, and then the tabs are operated with exact amounts of scrolls, gold or reward
 * levels. Prices and progress are written into and read back from the same saved party record.
 */
#include "battle/units/party_manager.h"
#include "growth/hub_screen.h"
#include "growth/party/special_attacks.h"
#include "growth/party/ui_character_total_popup_party_skill.h"
#include "growth/party/ui_character_total_popup_party_transcendance.h"

struct PartyGrowth : HubScreen {
    // The cast to a reference throws if this row is not a party member's.
    const PartyData& warrior = dynamic_cast<const PartyData&>(*data.GetCharacterData(firstCompanionId + 1));
    const PartyTranscendanceData& toTheKnight = *vows::lineOf(warrior, EPARTY_TRANSCENDANCE_TYPE::PT_SUB_1);
    static constexpr int smallScroll = 356100, largeScroll = 356102;  // 10 and 60

    // She must join before record() is used, because that dereferences her saved entry.
    PartyGrowth() { battle.PartyManager->AddPartyMember(warrior.id); }
    UserDetailPartyData& record() { return *saved.m_UserPartyData.GetUserDetailPartyData(warrior.id); }
};

TEST_F(PartyGrowth, ExperienceBecomesLevelsAndTheRestStays) {
    const auto need = [&](int level) { return float(vows::GetRequiredExp(toTheKnight, level)); };
    const int last = toTheKnight.max_level;
    // From 5 experience, need(0) - 6 ends one short of a level and need(0) - 5 reaches it with
    // nothing over. From level 3, need(3) + need(4) + 7 climbs two levels and keeps 7. At the last
    // level the surplus stays whole.
    const struct {
        VowProgress from;
        float exp;
        VowProgress to;
    } cases[] = {
        {{0, 5}, need(0) - 6, {0, need(0) - 1}},
        {{0, 5}, need(0) - 5, {1, 0}},
        {{3, 0}, need(3) + need(4) + 7, {5, 7}},
        {{last - 1, 0}, need(last - 1) + 90000, {last, 90000}},
    };
    for (auto& one : cases) EXPECT_EQ(vows::after(toTheKnight, one.from, one.exp), one.to) << one.exp;
}

TEST_F(PartyGrowth, AVowSpendsItsScrollsOnlyWhenItIsMade) {
    auto& tab = hub.panel<UICharacterTotalPopup_PartyTranscendance>();
    own(smallScroll, 2);
    own(largeScroll, 3);
    const double interval = battle.CharacterManager->hero()->status.attackSpeed;
    hub.ShowPopup(3, 3);
    tab.OnClickQuickFillButton();
    // Choosing another vow drops the scrolls that were filled in, so the button pressed next
    // spends none.
    tab.OnClickVowCard(1);  // discards the preview
    tab.OnClickTranscendanceButton();
    EXPECT_EQ(count(smallScroll), 2);

    tab.OnClickQuickFillButton();  // both small ones and one large one
    // The fill holds 10 + 10 + 60 = 80 experience. Taking back one small scroll leaves 70, which
    // is the progress expected below, and one small and two large scrolls remain.
    tab.OnClickCancelButton(*at("RequiredItem").all<UIPartyTranscendanceItemCard>()[0]);
    tab.OnClickTranscendanceButton();
    EXPECT_EQ(std::pair(count(smallScroll), count(largeScroll)), std::pair(1, 2));
    EXPECT_EQ(vows::savedProgress(toTheKnight), vows::after(toTheKnight, {}, 70));
    // The value is an interval between attacks, so a smaller one means a faster hero.
    EXPECT_LT(battle.CharacterManager->hero()->status.attackSpeed, interval);
}

TEST_F(PartyGrowth, ASpecialAttackRisesForExactlyItsPriceUpToItsLastLevel) {
    auto& tab = hub.panel<UICharacterTotalPopup_PartySkill>();
    const int last = specialAttacks::current(warrior)->max_level;
    record().skillLevel = last - 1;
    const double price = specialAttacks::current(warrior)->next_level_need_gold_amount;
    hub.ShowPopup(3, 4);
    // First 1% short, then the exact price, then rich but already at the last level. Only the
    // middle try may change the level or take gold.
    for (auto [gold, level] : {std::pair(price * 0.99, last - 1), {price, last}, {1e300, last}}) {
        saved.m_UserGoodsData.Gold = gold;
        tab.OnClickTranscendence();
        EXPECT_EQ(record().skillLevel, level);
        EXPECT_EQ(double(saved.m_UserGoodsData.Gold), gold == price ? 0 : gold);
    }
}

TEST_F(PartyGrowth, ClaimingAHigherRewardPaysTheLowerOnesOnce) {
    auto& tab = hub.panel<UICharacterTotalPopup_PartySkill>();
    const auto rewards = specialAttacks::rewardLevels(warrior);
    record().skillLevel = rewards[2]->target_level;
    saved.m_UserGoodsData.Ruby = 0;
    hub.ShowPopup(3, 4);
    // The first claim pays reward 0, index 2 pays what is still open up to there, its repetition
    // pays nothing, and index 4 lies beyond the level reached.
    for (int index : {0, 2, 2, 4}) tab.OnClickReceiveItem(index);
    EXPECT_EQ(double(saved.m_UserGoodsData.Ruby), rewards[0]->reward_item_amount + rewards[2]->reward_item_amount);
}
