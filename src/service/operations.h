#pragma once
// The operations that a game can request. A new one is a function, a name here, and a row of the table in `unit.cpp`.
#include "service/context.h"

namespace service {

// accounts.cpp
Operation loginByToken, loginAsGuest, loginByPassword, loginByFederation, signUp, federate, logOut, withdraw;
Operation accountRecord, setRecoveryAddress, setPushToken, readCountry, setCountry;
Operation nicknameFree, setNickname, createNickname, findByNickname;
/// Refuses when nobody has the name.
std::string accountNamed(Context& context, const std::string& nickname);

// rows.cpp
Operation readOwnRows, readRowsOf, listOwnTables, insertRow, updateRow;

// server.cpp
Operation serverTime, serverStatus, latestVersion, listNotices, insertLog;

// rankings.cpp
Operation listRankings, updateScore, listRanks, rankOfAccount, ranksAroundScore, listRankRewards;
/// Posts the rewards, empties the board and begins the next period.
void closePeriod(Context& context, const std::string& ranking);
void closePeriodsThatAreOver(Context& context);
/// When the period that runs now ends; 0 for a ranking without periods.
int64_t endOfPeriod(int64_t now, int64_t period);

// claims.cpp
Operation listPosts, receivePost, useCoupon, listCoupons, markTaken;

// chat.cpp
Operation chatStatus, listChannels, joinChannel, leaveChannel, sendLine, pollChat;

// friends.cpp
Operation listFriends, listReceivedRequests, listSentRequests, requestFriend, acceptFriend, rejectFriend, revokeRequest;

/// "310001/310005" as its pieces.
std::vector<std::string> split(const std::string& text, char separator);

}  // namespace service
