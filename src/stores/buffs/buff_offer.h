#pragma once
#include "data/stores.h"
#include "items/purchase/purchase.h"

/// One button of a card in the buff store: what it costs and how much time it adds.
struct BuffOffer {
    /// Which purchase of the buff manager delivers it, and so which cool-down it starts.
    enum class Route { Ruby, Stone, Coin, Free };

    const BuffStoreProductData* product = nullptr;
    Route route = Route::Free;
    int currency = 0;  ///< an item id
    double price = 0;
    float seconds = 0;

    /// The three currencies of an automaton, or of the runaway's enhancement.
    static std::vector<BuffOffer> of(const BuffStoreProductData& product);
    /// The four ways to buy runaway time, from the four rows of that product.
    static std::vector<BuffOffer> ofRunaway(const std::vector<const BuffStoreProductData*>& rows);

    bool isOffered() const { return route == Route::Free || price >= 1; }
    /// Seconds until it can be bought again; none when it can now.
    std::optional<float> coolDown() const;
    Cost cost() const;
    Purchase purchase() const;

  private:
    bool enhances() const;
    std::string refusal() const;
    void deliver() const;
};
