#pragma once
#include "data/skills.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

/// The hero's fever gauge, and the duration of her last fever.
struct CharacterFeverData {
    const FeverDataBase* fever_data_base = nullptr;
    float fever_count = 0;  ///< from 0 to 99; the next step starts the fever
    float fever_time = 0;
};

/// The hero's two timed boosts: fever, which her attacks and the player's taps charge, and her camp's blessing, which
/// the player activates.
class FeverManager : public engine::Component {
  public:
    void Setup();

    // --- fever ---
    /// Fever is locked until the fairy has joined.
    bool UnLockFever() const;
    bool IngFeverTime() const;
    /// Adds one step to the gauge, unless fever is active.
    void AddFeverCount();
    /// Fills the gauge so that the next step starts the fever.
    void MustAddPlayerFeverCount();
    void ResetFeverCount() { m_PlayerFever.fever_count = 0; }
    const CharacterFeverData& GetPlayerFever() const { return m_PlayerFever; }
    engine::Event<> OnActiveFever;

    // --- blessing ---
    /// The blessing of the camp that the hero now belongs to.
    const BlessingYouBuffData* CurrentBlessingYouBuffData() const;
    /// After a change of camp.
    void SetupBlessingYou(bool canCallBack);
    engine::Event<> OnChangeSomethingBlessingYouBuff;
    void ActiveBlessingYou();
    void InActiveBlessingYou();
    void ComplateBlessingYouCoolTime() { BlessingYouRemainCoolTime = 0; }
    bool IngBlessingYouActiveTime() const { return BlessingYouRemainActiveTime > 0; }
    bool IngBlessingYouCoolTime() const { return BlessingYouRemainCoolTime > 0; }
    float BlessingYouRemainActiveTime = 0, BlessingYouRemainCoolTime = 0;

    void onCreated() override;
    void onFrame() override;

  private:
    void kindle();
    CharacterFeverData m_PlayerFever;
    /// The blessing that runs, also when the hero has changed camps since.
    const BlessingYouBuffData* given_ = nullptr;
    bool m_bUnlockFever = false;
};
