/*
 * Fills in the magic runaway's card, which plays one of two roles on top of TimedProductCard.
 * SetupPurchaseData makes it sell time, and SetupReinforceData makes it raise the level and
 * compare the stats of this level with the next. Both set m_bIsPurchasCard before they call
 * show(), because show() runs the virtual Setup, which chooses the drawing by that flag.
 */
#include "stores/buffs/product_cards.h"

#include "battle/skills/buff_manager.h"
#include "battle/skills/magic_runaway.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using RunawayCard = UIBuffStoreMagicRunawayProductCard;

COMPONENT(UIBuffStoreProductCard);
COMPONENT(UIBuffStoreMagicRunawayProductCard);

namespace {

// Pairs a caption with the member to read, so a new line in the card needs only a new entry here.
const struct Stat {
    const char* name;
    float MagicRunawayLevelPerData::*value;
    bool inMinutes = false;

    std::string at(int level) const {
        const float amount = MagicRunawayLevelPerData(level).*value;
        // Minutes are cut to whole ones: 5400 seconds give 90, and 5430 give 90 too.
        return inMinutes ? std::to_string(int(amount / 60)) : numberText(amount, Measure::Percent);
    }
} stats[] = {
    {"마왕군 등장속도", &MagicRunawayLevelPerData::MonsterRespawnTime},
    {"게임 속도", &MagicRunawayLevelPerData::IncreaseGameSpeed},
    {"골드, 아이템 드랍률", &MagicRunawayLevelPerData::ItemDropChance},
    {"피버게이지 획득", &MagicRunawayLevelPerData::ReduceFeverGaugeAmount},
    {"오프라인 보상 시간 증가(분)", &MagicRunawayLevelPerData::OfflineTimeLength, true},
};

}  // namespace

void RunawayCard::parts(Binder& b) {
    TimedProductCard::parts(b);
    // These parts are optional because one class serves both roles. drawLevel uses them without a
    // test, so the card that gets SetupReinforceData must have them all.
    b.maybe("Level", gauge_);
    b.maybe("Stats", stats_);
    b.maybe("IconImage/UpgradeMark", upgradeMark_);
    b.maybe("MaxText", maxMark_);
}

void RunawayCard::onCreated() {
    TimedProductCard::onCreated();
    buffs().OnEndBuffStoreProduct.add(this, [this](EBUFF_STORE_PRODUCT_TYPE type) { OnEndBuffStoreProduct(type); });
}

void RunawayCard::OnEndBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE) {
    // A hidden card is skipped. The popup sets the runaway cards up again when their tab is
    // chosen.
    if (isActive()) Setup();
}

void RunawayCard::SetupPurchaseData(const std::vector<const BuffStoreProductData*>& rows) {
    m_bIsPurchasCard = true;
    // No rows leave the card as it was. One to three rows still show the product, but without
    // buttons, since ofRunaway then returns no offers.
    if (!rows.empty()) show(*rows.front(), BuffOffer::ofRunaway(rows));
}

void RunawayCard::SetupReinforceData(const BuffStoreProductData& product) {
    m_bIsPurchasCard = false;
    show(product, BuffOffer::of(product));
}

void RunawayCard::Setup() {
    if (!m_BuffStoreProductData) return;
    TimedProductCard::Setup();
    if (!m_bIsPurchasCard) return drawLevel();
    // Must come after the base's Setup, which hides this panel when there is no record. Here it
    // stays visible to carry the text that invites to buy.
    m_TopPanel->show();
    if (!record()) m_RemainTimeText->setKey("마력폭주 구매");
}

std::string RunawayCard::remainingText(float seconds) const { return UtilsClass::ConvertFloatToTime(seconds, 1, true); }

void RunawayCard::drawLevel() {
    // The clamp keeps the gauge between 0 and 1 and makes sure that level + 1 below never passes
    // the highest level.
    const int level =
        std::clamp(game().UserManager()->m_UserStoreData.m_MagicRunawayReinforceLevel, 0, highestRunawayLevel);
    const bool isHighest = level == highestRunawayLevel;
    gauge_->show(
        ownText(isHighest ? "현재 <color=#B7C9FA>Lv.</color> {0} (MAX)" : "현재 <color=#B7C9FA>Lv.</color> {0}",
                {std::to_string(level)}),
        double(level) / highestRunawayLevel);
    // At the highest level there is no next one to compare with, so a line gets a single value.
    fill<UIStatsInfo>(*stats_, stats, [&](UIStatsInfo& line, const Stat& stat) {
        if (isHighest) line.Setup(ownText(stat.name), stat.at(level));
        else line.Setup(ownText(stat.name), stat.at(level), stat.at(level + 1));
    });
    // Runs after the base's Setup and so has the last word on whether the offers are visible.
    options_->show(!isHighest);
    upgradeMark_->show(!isHighest);
    maxMark_->show(isHighest);
}
