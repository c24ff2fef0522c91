#pragma once

#include "stage/clip.h"

namespace quellmoor::shell {

class Shell;

/// The language chooser. On the very first launch it comes before the title.
class LanguageScreen {
public:
    explicit LanguageScreen(Shell& shell);

private:
    void enter();
    void LanguageSelect();
    void selectLanguageFun(int position);
    void closeFun22();

    Shell& shell_;
    stage::Clip panel_;
};

} // namespace quellmoor::shell
