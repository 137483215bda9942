#pragma once
#include "battle/hud/buffs/ui_buff.h"
#include "data/stores.h"
#include "engine/base/colour.h"

struct UserDetailBuffStoreProductData;

/// The colour of a product's store card and of its HUD sign.
engine::Colour colourOf(EBUFF_STORE_PRODUCT_TYPE type);

/// The sign of a running product of the buff store, with its remaining time.
class UIBuff_BuffStoreProduct : public UIBuff {
  public:
    void Setup(const BuffStoreProductData* product, const UserDetailBuffStoreProductData& record);
    void Release();
    /// None while the sign is free.
    const BuffStoreProductData* CurrentBuffStoreProductData() const { return m_BuffStoreProductData; }
    void OnClickBuffStoreProductCard();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    const BuffStoreProductData* m_BuffStoreProductData = nullptr;
    engine::Part<engine::Node> infinity_;
    int shownSeconds_ = -1;
};

/// A row of such signs that follows the buff manager by itself. Every HUD includes `battle/BuffStoreSigns`.
class BuffStoreSigns : public engine::Component {
  public:
    /// Shows it on the first free sign, unless it has one already.
    void SetBuffStoreProduct(const BuffStoreProductData& product, const UserDetailBuffStoreProductData& record);
    void ReleaseBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type);

    void onCreated() override;

  private:
    void follow(EBUFF_STORE_PRODUCT_TYPE type);
    /// The first sign that shows this type; BSPT_NONE finds a free one.
    UIBuff_BuffStoreProduct* signOf(EBUFF_STORE_PRODUCT_TYPE type) const;
};
