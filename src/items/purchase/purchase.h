#pragma once
#include "items/purchase/cost.h"

/// The one way to buy or upgrade something: test the limit, the funds and the room; ask; test again; pay all or
/// nothing; grant. It all happens in one frame, so every save column that it marks is stored as one unit. Fill in only
/// the steps that apply:
///
///     Purchase{.cost = Cost::goods(GT_RUBY, 100),
///              .goods = {{ticket, 1}},
///              .question = {"notice_purchase_item_01", {nameOfRuby, "100"}},
///              .done = [this] { Setup(); }}.start();
struct Purchase {
    /// Why it cannot be bought right now (sold out, highest level), as the text to show; empty when it can.
    std::function<std::string()> limit;
    Cost cost;
    std::string whenShort;  ///< the refusal when the cost cannot be paid; empty: "Not enough {item}."

    std::vector<DropItemData> goods;  ///< granted, and tested for room
    struct Room {
        EITEM_TYPE kind = EITEM_TYPE::IT_NONE;
        int count = 0;
    } room;  ///< needed for what `deliver` grants

    struct Question {
        std::string key;  ///< of a notification text; empty: nothing is asked
        std::vector<std::string> parameters;
        std::vector<const ItemDataBase*> items;  ///< shown as cards
        bool beforeTests = false;                ///< asked even when the purchase would be refused
        std::function<void()> cancelled;
    } question;

    /// Rolls what is bought. False means that nothing came of it, and then nothing is paid.
    std::function<bool()> deliver;
    /// After paying: apply the upgrade, mark its columns, show the result.
    std::function<void()> done;

    /// The whole way, with the question.
    void start() const;
    /// The same without the question. False when it was refused.
    bool complete() const;
    /// Tests limit, funds and room, and tells the player what fails.
    bool check() const;
    /// The same tests in silence, for a button's look and for the bot.
    bool isPossible() const;

  private:
    EITEM_TYPE fullBag() const;
};
