#pragma once

#include "services/link_question.h"
#include "services/promotion_art.h"
#include "services/promotion_list.h"

namespace quellmoor::services {

/// Shows the maker's other games in turn, during the start-up and after each level. Until the
/// server's list and pictures are there, the offer is a fixed game.
class Promotion {
public:
    Promotion(shell::Shell& shell, LinkQuestion& question);

    /// Goes to the next game and asks the server for the list, from the third launch on.
    void start();
    void show();
    /// Puts the next game on the loaded level's congratulation screen.
    void xmlfun();

private:
    void CheckPromoNum();
    void PromoteGame();
    void listArrived(const PromotionList& list);
    void artReady();
    void ChangeOrder();
    void ReleasedGame();

    /// The game whose turn it is.
    PromotedGame promoted() const;
    PromotedGame offered() const;
    void showPicture(const stage::Clip& OutMc) const;

    shell::Shell& shell_;
    LinkQuestion& question_;
    PromotionArt art_;
    std::optional<PromotionList> list_;
    int LastShownPromo_ = 1;
    bool isXmlComplete_ = false; // list and pictures are there
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::services
