#pragma once

#include <array>

namespace quellmoor::economy {

// Every price and every reward of the game, in coins. A new player starts with 50.

inline constexpr int REQUIRED_HINT_PUZZLE_COINS = 5;
inline constexpr int REQUIRED_SKIP_PUZZLE_COINS = 15;
inline constexpr int REQUIRED_SKIP_LEVEL_COINS = 30;

inline constexpr int videoReward = 10; // also what a film adds to the daily gift
inline constexpr int interstitialReward = 5;
inline constexpr int levelReward = 5;
inline constexpr int updateReward = 50;

/// The daily gifts in their order. After the last one they go on with the second.
inline constexpr std::array BonusRewards{10, 10, 15, 10, 10, 5, 5};

/// With this much left or less, a player who has bought a hint is offered an advert.
inline constexpr int fewCoins = 15;

} // namespace quellmoor::economy
