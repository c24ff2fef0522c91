#pragma once

#include "stage/clip.h"

namespace quellmoor::shell {

class Shell;

/// The buttons that lead to the maker's pages: `fbPnx`, `instaPnx`, `tweetPnx` and `watsappPnx`.
void wireSocialButtons(Shell& shell, const stage::Clip& buttons, bool withSound);

/// How to reach the maker: a mail that is ready to be written, and the maker's pages.
class ContactPage {
public:
    enum class Face { feedback = 1, settings = 2 };

    explicit ContactPage(Shell& shell);

    void show(Face face);

private:
    void wire();
    void writeMail();

    Shell& shell_;
    stage::Clip page_;
};

} // namespace quellmoor::shell
