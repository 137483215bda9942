// The kinds of page in the main store.
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/bag/item_properties.h"
#include "stores/offers.h"
#include "stores/packages/package.h"
#include "stores/packages/ui_store_panel_base.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "world/trade/trade_pass_offer.h"

using namespace engine;
using enum ESTORE_TYPE;

/// An entry of a list of goods: an item card, with the item's name where the entry has a text for it.
static void drawEntry(Node& entry, const DropItemData& goods) {
    entry.first<UIItemCard>()->Setup(goods);
    // The name is optional: an entry without a "NameText" node is drawn as the card alone.
    if (Node* name = entry.find("NameText")) name->get<Text>()->setKey(goods.itemDataBase->textcode_name);
}

/// A costume set: its wearer dressed in it, its pieces, and what wearing them together gives.
class UIStorePanel_Costume : public UIStorePanelBase {
  public:
    bool shows(const StoreData& row) const override { return row.store_type == SDT_COSTUME_SET; }
    void parts(Binder& b) override {
        UIStorePanelBase::parts(b);
        b("Stage/UICharacterSpine", preview_);
        b("Pieces", pieces_);
        b("SetEffects", effects_);
    }

  private:
    void draw(const StoreData& row) override {
        const auto costumes = game().DataManager()->GetALLCostumeDataTargetCostumeSetEffect(row.store_costume_set_type);
        fill(*pieces_, package::goodsOf(row), drawEntry);
        // A set without costume rows hides the figure, while the pieces and effects are still
        // filled in.
        preview_->node().show(!costumes.empty());
        // The coat decides whose set this is, because each costume row carries its own wearer.
        // Without a coat the wearer stays CUT_NONE, and that value goes both to the effect lookup
        // and to dress().
        const auto coat = std::ranges::find(costumes, ECOSTUME_ITEM_TYPE::CT_COAT, &CostumeData::costume_item_type);
        const auto wearer = coat == costumes.end() ? ECOSTUME_ITEM_USE_TYPE::CUT_NONE : (*coat)->costume_item_use_type;
        // Only the name of each effect line is used. The second text of the stat is passed empty,
        // so no value stands beside it.
        fill<UIStatsInfo>(*effects_, costumeSetEffect(row.store_costume_set_type, wearer).lines,
                          [](UIStatsInfo& stat, const ItemProperty::Line& line) { stat.Setup(line.name, ""); });
        dress(wearer, costumes);
    }

    void dress(ECOSTUME_ITEM_USE_TYPE wearer, const std::vector<const CostumeData*>& costumes) {
        // The wearer becomes an offset from CUT_PARTY_WIZARD, and offsets 0 to 3 select a
        // companion: offset 2 gives `firstCompanionId + 2`. Everything outside that range falls
        // back to the hero. This relies on the four companions having consecutive values in the
        // enum and consecutive character ids, both in the same order.
        const int member = int(wearer) - int(ECOSTUME_ITEM_USE_TYPE::CUT_PARTY_WIZARD);
        const CharacterData& who =
            *game().DataManager()->GetCharacterData(member >= 0 && member < 4 ? firstCompanionId + member : heroId);
        std::vector<std::string> skins;
        for (const CostumeData* costume : costumes) skins.push_back(costume->skin_name);
        // The skeleton is set first, since the skins and the idle clip that follow are looked up
        // by name for this character.
        preview_->SetupSkeletonDataAsset(who.spine_name);
        preview_->SetupSkin("", skins);
        preview_->ChangeAnimation(who.animation_name_idle, true, 0);
    }

    Part<UICharacterSpine> preview_;
    Part<Node> pieces_, effects_;
};
COMPONENT(UIStorePanel_Costume);

/// The same; its scene file names each piece.
class UIStorePanel_Costume_Best_Equipments : public UIStorePanel_Costume {
  public:
    // Only the accepted row type differs; binding, drawing and dressing are inherited.
    bool shows(const StoreData& row) const override { return row.store_type == SDT_COSTUME_SET_BEST_EQUIPMENTS; }
};
COMPONENT(UIStorePanel_Costume_Best_Equipments);

/// Items, gold and timed buffs. The row's `icon_name` also names its large picture.
class UIStorePanel_ItemPackage : public UIStorePanelBase {
  public:
    // This accepts every type but one, including rows that the trade page and the best-equipment
    // page also accept. UIStorePopup::pageOf takes the first page that matches, so this page has
    // to come after those in the scene's "Panels".
    bool shows(const StoreData& row) const override { return row.store_type != SDT_COSTUME_SET; }
    void parts(Binder& b) override {
        UIStorePanelBase::parts(b);
        b("Stage/Picture", picture_);
        b("Contents/Items", items_);
        b("Contents/Buffs", buffs_);
    }

  private:
    void draw(const StoreData& row) override {
        // A row whose `icon_name` is "gem" shows the sprite "ui/package-gem", so a new row needs a
        // picture under that name too.
        picture_->setSprite("ui/package-" + row.icon_name);
        fill(*items_, package::goodsOf(row), drawEntry);
        // Buffs have their own entry layout, and its four nodes are used without a test, so the
        // scene's entry must contain all of them.
        fill(*buffs_, package::buffsOf(row), [&](Node& entry, const package::Buff& buff) {
            entry.find("Icon")->get<Image>()->setSprite(iconOf(buff.product->icon_name));
            entry.find("NameText")->get<Text>()->setKey(buff.product->textcode_name);
            entry.find("ExplainText")->get<Text>()->setText(explanationOf(buff.product->textcode_explain));
            entry.find("TimeText")->get<Text>()->setText("+" + durationText(buff.seconds));
        });
    }

    Part<Image> picture_;
    Part<Node> items_, buffs_;
};
COMPONENT(UIStorePanel_ItemPackage);

/// A page that sells nothing: it is only shown and hidden.
class UIStorePanel_GoldPackage : public Component {};
// Not being a UIStorePanelBase, this page has no shows() to ask. UIStorePopup finds it by its node
// name, which must equal the number of its tab.
COMPONENT(UIStorePanel_GoldPackage);

/// Hosts the trade pass, which sells, pauses and redraws itself.
class UIStorePanel_TradeManage : public UIStorePanelBase {
  public:
    bool shows(const StoreData& row) const override { return row.store_type == SDT_TRADE_MANAGE; }
    // Nothing is acquired through the common purchase path here, so OnClickPurchaseButton() and
    // UIStorePopup::ForcePurchase() report false for this page.
    bool CallBackPurchase(bool) override { return false; }
    void OnClickAmountButton(int idx) { offer_->OnClickAmountButton(idx); }
    void OnClickAmountLockButton() { offer_->OnClickAmountLockButton(); }
    void OnClickPauseButton(int idx) { offer_->OnClickPauseButton(idx); }

    void parts(Binder& b) override {
        // The title, explanation and lock panel are still required in the scene; only the purchase
        // button and what belongs to it may be absent.
        UIStorePanelBase::parts(b);
        b("Pass", offer_);
    }

  private:
    // Setup() still writes the title, the explanation and the lock, so there is nothing left to
    // add per row.
    void draw(const StoreData&) override {}

    Part<TradePassOffer> offer_;
};
COMPONENT(UIStorePanel_TradeManage);
