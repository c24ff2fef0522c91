#pragma once

#include "shell/contact_page.h"

namespace quellmoor::shell {

class Shell;

/// Asks now and then how the player likes the game, and leads to the store page or to a mail.
class Rating {
public:
    Rating(Shell& shell, ContactPage& contact);

    /// Asks after some levels.
    void RateStrategy(int level);
    /// Takes the question away, answered or not.
    void hide() const;
    /// Opens the game's store page; `source` tells the maker from where.
    void rate(const std::string& source);

private:
    Shell& shell_;
    ContactPage& contact_;
    stage::Clip FeedPanel_;
    stage::Clip RatePanel_;
};

} // namespace quellmoor::shell
