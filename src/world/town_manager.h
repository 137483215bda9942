#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

class CaravanManager;
class DungeonManager;
class OccupationManager;
class StoreManager;
class TownMapCtrl;
class TradeManager;
class UIPopupTopUI;
class UITownCharacter;
struct CharacterData;

/// The town: the second view of the battle scene, and where its managers are found.
///
/// The managers run for as long as the scene is loaded. Hiding the town hides only its street and header.
class TownManager : public engine::Component {
  public:
    // Each is defined in its manager's .cpp file (see `TOWN_MANAGER`).
    ::CaravanManager* CaravanManager();
    ::DungeonManager* DungeonManager();
    ::OccupationManager* OccupationManager();
    ::StoreManager* StoreManager();
    ::TownMapCtrl* TownMapCtrl();
    ::TradeManager* TradeManager();

    /// Only the view; `MainUIManager::MoveInGameToTown` also switches HUD, music and game type.
    void SetActiveTown(bool show) { show ? ShowTown() : HideTown(); }
    void ShowTown();
    void HideTown();
    engine::Event<> OnMovedTown;  ///< each time the town is shown
    /// Pans once along the whole street.
    void FirstOpenTown();
    void OnClickMoveToInGameButton();

    // --- the characters in the street (town/walkers.cpp) ---
    /// Dresses all of them anew: after anything was put on or taken off, or somebody joined.
    void SetupTownCharactersSpine();
    void SetupMainCharacterSpine();
    void SetupFairyCharacterSkin();
    void SetupPartyCharacterSpine();
    void AddAvailableTownCharacter(UITownCharacter& walker);
    void SetupCharacterState();
    void CharacterStateUpdate();
    engine::Vec2 GetRandomMovePostion();
    float GetRandomMoveTargetTime() const;

    void onStarted() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void Setup();
    void dress(UITownCharacter& walker, const CharacterData* row);

    engine::Part<engine::Node> view_;
    engine::Part<UIPopupTopUI> m_UIPopupTopUI;
    engine::Part<UITownCharacter> m_UIMainCharacterSpine, m_UIFairyCharacterSpine;
    std::vector<engine::Part<UITownCharacter>> m_UIPartyCharacterSpine, m_UITownCharacterAvailableList;
    float m_fCharacterMoveSpeed = 15, m_fArriveDst = 15;  ///< in canvas units
    float m_fMinCoolTime = 1, m_fMaxCoolTime = 5;         ///< seconds from one departure to the next
    float walkTime_ = 0;                                  ///< seconds that the street has been in view
    bool introPlayed_ = false;
};

/// Defines the accessor of a manager in `world/Town.xml`; write it once in its .cpp file: TOWN_MANAGER(StoreManager);
#define TOWN_MANAGER(Type)                      \
    ::Type* TownManager::Type() {               \
        static engine::Part<::Type> one;        \
        if (!one) one = node().first<::Type>(); \
        return one;                             \
    }                                           \
    static_assert(true)
