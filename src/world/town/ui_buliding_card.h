#pragma once
#include "ui/widgets/content_lock.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
struct MainQuestData;
struct TownBuildingData;

/// A house of the town: it opens its popup once its quest is done. Its node has the name of that popup.
class UIBulidingCard : public ContentLock {
  public:
    void Setup(const ::TownBuildingData& row);
    const ::TownBuildingData* TownBuildingData() const { return m_TownBuildingData; }
    void OnClickBuilding();
    void OnLockButton();
    bool bAfterEnable() const { return isActive(); }
    engine::OneShot<> OnAfterEnable;  ///< the next time the house is shown

    void onCreated() override;
    void onEnabled() override { OnAfterEnable(); }  // the street sets its houses up
    void parts(engine::Binder& b) override;

  private:
    void explain() override { OnLockButton(); }
    void showLock();

    engine::Part<engine::Button> m_BuildingBtn;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_NameText, lockText_;
    engine::Part<engine::Node> lock_;
    const ::TownBuildingData* m_TownBuildingData = nullptr;
    const MainQuestData* m_MainQuestData = nullptr;
    bool m_bGettingReadyContent = false;  ///< still being built: no quest opens it
};
