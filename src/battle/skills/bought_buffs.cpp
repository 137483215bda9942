/*
 * Keeps the time of bought products in the saved records and tells the rest of the game when one
 * starts, changes or ends. A purchase adds time to a record and then starts the product, while the
 * frame update takes time away and ends what has run out. Effects are derived from the records, so
 * each path changes and sends these first, then refreshes the effect, and raises its events last.
 */
#include "battle/skills/bought_buffs.h"

#include "battle/skills/bought_buff_effects.h"
#include "battle/skills/magic_runaway.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/clock.h"
#include "save/user_manager.h"

using enum EBUFF_STORE_PRODUCT_TYPE;

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }
static auto& records() { return saved().buffStoreProductDataList; }
static void sendRecords() { saved().send({"buffStoreProductDataList"}); }

void BoughtBuffs::SetupBuffStore() {
    // By type, because starting one product can remove another's record.
    for (int type = 0; type < int(BSPT_NONE); type++) {
        // Asks again for each type whether it is in force, since an earlier turn of the loop may
        // have removed its record.
        const auto* product = game().DataManager()->GetBuffStoreProductDataToType(EBUFF_STORE_PRODUCT_TYPE(type));
        if (product && isInForce(product->buff_store_product_type)) ActiveBuffStoreProduct(*product);
    }
}

void BoughtBuffs::SetupBuffStoreInGameBoss() {
    // Paused records are announced too, so a listener has to look up the state for itself.
    for (const Record& record : records()) productChanged(record.buff_store_product_type);
}

BoughtBuffs::Record* BoughtBuffs::GetUserDetailBuffStoreProductData(EBUFF_STORE_PRODUCT_TYPE type) const {
    return records().find(&Record::buff_store_product_type, type);
}

BoughtBuffs::Record& BoughtBuffs::AddBuffStoreProductData(const BuffStoreProductData& product) {
    return records().findOrMake(&Record::buff_store_product_type, product.buff_store_product_type);
}

// --- purchases ---

void BoughtBuffs::PurchaseBuffProductByRuby(const BuffStoreProductData& product) {
    // Rubies and town coins buy the product's own duration; for the other ways of paying the
    // caller sets it.
    purchase(product, product.activation_time_sec, &rubyCoolDown);
}
void BoughtBuffs::PurchaseBuffStoreProductByTranscendentalStone(const BuffStoreProductData& product, float duration) {
    purchase(product, duration, &stoneCoolDown);
}
void BoughtBuffs::PurchaseBuffStoreProductByTownCoin(const BuffStoreProductData& product) {
    purchase(product, product.activation_time_sec, &coinCoolDown);
}
void BoughtBuffs::PurchaseBuffStoreProductByCash(const BuffStoreProductData& product, float duration) {
    purchase(product, duration, nullptr);
}
void BoughtBuffs::PurchaseBuffStoreProductByInApp(const BuffStoreProductData& product, float duration) {
    purchase(product, duration, nullptr);
}

void BoughtBuffs::purchase(const BuffStoreProductData& product, float seconds, const CoolDown* coolDown) {
    Record& record = AddBuffStoreProductData(product);
    // Time adds up: with 600 seconds left, buying 1800 gives 2400. The cool-down below is set, not
    // added, and so lasts 1800.
    record.remainTime += seconds;
    if (coolDown) {
        record.*coolDown->runs = true;
        record.*coolDown->left = seconds;
    }
    sendRecords();
    int& level = saved().m_MagicRunawayReinforceLevel;
    // At the highest level the purchase still adds time but no level. The step has to come before
    // the product is started, because the bonuses are computed from the level.
    if (product.buff_store_product_type == BSPT_REINFOCE_MAGIC_RUNAWAY && level < highestRunawayLevel) {
        level++;
        saved().send({"m_MagicRunawayReinforceLevel"});
    }
    // A paused product stays paused when topped up; its new time waits until it is resumed.
    if (record.isPause) productChanged(product.buff_store_product_type);
    else ActiveBuffStoreProduct(product);
}

// --- starting and stopping ---

void BoughtBuffs::ActiveBuffStoreProduct(const BuffStoreProductData& product) {
    const EBUFF_STORE_PRODUCT_TYPE type = product.buff_store_product_type;
    // The limited runaway takes the place of the other one. Its record goes first, so that the
    // effect refresh sees it as no longer in force.
    if (type == BSPT_MAGIC_RUNAWAY_LIMIT &&
        records().remove(GetUserDetailBuffStoreProductData(BSPT_MAGIC_RUNAWAY_NONLIMIT))) {
        sendRecords();
        InActiveBuffStoreProduct(BSPT_MAGIC_RUNAWAY_NONLIMIT);
    }
    // Refreshed before the events, so that listeners find the effect already in place.
    refreshEffectOf(type);
    productChanged(type);
    if (type != BSPT_REINFOCE_MAGIC_RUNAWAY) productStarted(product);
}

void BoughtBuffs::InActiveBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type) {
    refreshEffectOf(type);
    productChanged(type);
}

void BoughtBuffs::SetPauseBuffStoreProduct(bool pause, const BuffStoreProductData& product, const Record& record) {
    // Without this an unchanged state would start the product again and raise its events a second
    // time.
    if (record.isPause == pause) return;
    for (Record* same : records().all(&Record::buff_store_product_type, product.buff_store_product_type))
        same->isPause = pause;
    sendRecords();
    if (pause) InActiveBuffStoreProduct(product.buff_store_product_type);
    else ActiveBuffStoreProduct(product);
}

// --- time ---

void BoughtBuffs::BuffStoreProductUpdate() {
    // A float that holds days is too coarse to lose a single frame, but it loses quarter seconds exactly.
    constexpr float grain = 0.25f;
    uncounted_ += engine::frameTime().step();
    // With 0.6 seconds gathered, 0.5 are counted down and 0.1 stays for later frames, so no time
    // is lost.
    const float seconds = std::floor(uncounted_ / grain) * grain;
    uncounted_ -= seconds;
    if (seconds > 0) countDown(seconds);
}

void BoughtBuffs::countDown(float seconds) {
    std::vector<const Record*> ended;
    EBUFF_STORE_PRODUCT_TYPE counted = BSPT_NONE;
    for (Record& record : records()) {
        // A pause also holds the cool-downs, as these are counted further down in the same pass.
        if (record.bLimit || record.isPause) continue;
        const EBUFF_STORE_PRODUCT_TYPE type = record.buff_store_product_type;
        // Of neighbouring records of one type only the first loses time: for types A, A, B that is
        // the first A and B. Their cool-downs run in each record.
        if (std::exchange(counted, type) != type) record.remainTime -= seconds;
        for (const CoolDown& coolDown : {rubyCoolDown, stoneCoolDown, coinCoolDown}) {
            // The time left is lowered only while the cool-down runs, and it is over once below
            // zero, not at exactly zero.
            if (!(record.*coolDown.runs) || (record.*coolDown.left -= seconds) >= 0) continue;
            record.*coolDown.runs = false;
            productChanged(type);
        }
        if (record.remainTime < 0) ended.push_back(&record);
    }
    for (const Record* record : ended) {
        // Copied first, since the record can't be read after its removal and the calls below need
        // the type.
        const EBUFF_STORE_PRODUCT_TYPE type = record->buff_store_product_type;
        records().remove(record);
        sendRecords();
        InActiveBuffStoreProduct(type);
        OnEndBuffStoreProduct(type);
    }
}
