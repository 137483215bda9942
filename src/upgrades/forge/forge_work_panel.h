#pragma once
#include "engine/tree/node.h"
#include "upgrades/forge/forge_work.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class CaptionedGauge;
class StoneMakingPanel;
class UIBlacksmithPopup;
class UIInvenItemCard;
class UIItemCard;

using UIItemSmityCard = UIInvenItemCard;  ///< the forge lists the same cards as the bag

/// One page of the forge: its rules and its text keys.
struct ForgePage {
    std::unique_ptr<ForgeWork> work;
    const char* action;
    const char* notice;  ///< while nothing lies on the anvil
    const char* explanation;
    const char* gaugeCaption = "";
    const char* question = "";  ///< asked before it is done
    bool makesStones = false;
};
/// In the order of the menu.
const std::vector<ForgePage>& forgePages();

/// The anvil in the middle of the forge, shared by all pages: it takes the cards that the player touches in the
/// window's list, previews the result and does the work.
class ForgeWorkPanel : public engine::Component {
  public:
    /// Turns to a page, and listens to the window's cards until it is hidden.
    void ShowPopup(const ForgePage& page);
    /// Makes this card the target, on a page that has one.
    void ShowPopup(UIItemSmityCard& target);
    void ClosePopup() { node().hide(); }
    /// Drops the target and the materials, and redraws.
    void ReSetup();
    /// Drops only the materials, and redraws.
    void Refrash();
    /// Drops both without redrawing, for a list that is being refilled.
    void clearSelection();

    void onCreated() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    const ForgeWork& work() const { return *page_->work; }
    void stopListening();
    void dropMaterials();
    void onCardClick(UIItemSmityCard& card);
    void onCardCancel(UIItemSmityCard& card);
    void SetupWorkPanel();
    void showTarget(const UserDetailItemData* target);
    void showMaterials(int slots);
    void SetupProducts();
    Bench bench() const;
    /// Clears the anvil if what lay on it was used up elsewhere meanwhile, and says so.
    bool dropLostTarget();
    void fillUp();
    void begin();
    void finish();

    engine::Part<engine::Node> rows_, products_, slots_, smith_, arrow_, plus_, targetPanel_;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<engine::Text> notice_, explanation_, nameText_, noteText_, targetName_, targetKind_;
    engine::Part<UIItemCard> before_, after_;
    engine::Part<engine::Button> workButton_, fillButton_, releaseButton_;
    engine::Part<StoneMakingPanel> stones_;
    UIBlacksmithPopup* window_ = nullptr;

    const ForgePage* page_ = nullptr;
    UIItemSmityCard* target_ = nullptr;
    std::vector<std::pair<UIItemSmityCard*, int>> m_SeletedCards;  ///< and how many of each
    const ItemDataBase* product_ = nullptr;
    std::optional<double> expBeforeFill_;
};
