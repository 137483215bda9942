#pragma once
#include "data/stores.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"
#include "save/user_store_data.h"

/// The part of `BuffManager` that keeps the timed products of the buff store: adds time, pauses, counts down and ends
/// them. The saved records are the only state; `bought_buff_effects.cpp` says what follows from them.
class BoughtBuffs : public engine::Component {
  public:
    using Record = UserDetailBuffStoreProductData;

    /// After a purchase, that currency cools down for as long as the time it bought.
    struct CoolDown {
        bool Record::*runs;
        float Record::*left;
    };
    static constexpr CoolDown rubyCoolDown{&Record::bPurchasedRuby, &Record::rubyresetremainTime},
        stoneCoolDown{&Record::bPurchasedTranscendentalStone, &Record::transcendentalstoneresetremainTime},
        coinCoolDown{&Record::bPurchasedTownCoin, &Record::towncoinresetremainTime};

    /// Starts what was running when the game was saved.
    void SetupBuffStore();
    /// Announces what runs, for the signs of a boss HUD that has just come up.
    void SetupBuffStoreInGameBoss();

    Record* GetUserDetailBuffStoreProductData(EBUFF_STORE_PRODUCT_TYPE type) const;
    Record& AddBuffStoreProductData(const BuffStoreProductData& product);

    // --- purchases; the store has taken the price ---
    void PurchaseBuffProductByRuby(const BuffStoreProductData& product);
    void PurchaseBuffStoreProductByTranscendentalStone(const BuffStoreProductData& product, float duration);
    void PurchaseBuffStoreProductByTownCoin(const BuffStoreProductData& product);
    void PurchaseBuffStoreProductByCash(const BuffStoreProductData& product, float duration);
    void PurchaseBuffStoreProductByInApp(const BuffStoreProductData& product, float duration);
    /// Products without a time limit are not sold: nothing happens.
    void PurchaseBuffLimitProduct(const BuffStoreProductData&) {}

    void SetPauseBuffStoreProduct(bool pause, const BuffStoreProductData& product, const Record& record);
    void BuffStoreProductUpdate();

    /// A product was bought, paused, resumed or ended, or one of its cool-downs is over.
    engine::Event<EBUFF_STORE_PRODUCT_TYPE> productChanged;
    engine::Event<const BuffStoreProductData&> productStarted;      ///< also when topped up or resumed
    engine::Event<EBUFF_STORE_PRODUCT_TYPE> OnEndBuffStoreProduct;  ///< after its record is gone

  private:
    void purchase(const BuffStoreProductData& product, float seconds, const CoolDown* coolDown);
    void ActiveBuffStoreProduct(const BuffStoreProductData& product);
    /// After the record was paused or removed.
    void InActiveBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type);
    void countDown(float seconds);

    float uncounted_ = 0;  ///< seconds
};
