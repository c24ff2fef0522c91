#include "shell/save_warning.h"

#include "shell/shell.h"

namespace quellmoor::shell {

SaveWarning::SaveWarning(Shell& shell) : shell_(shell) {
    shell.state.onWritten = [this](bool success) { written(success); };
}

void SaveWarning::written(bool success) {
    // The start-up has its own use for the message.
    if (success || told_ || !shell_.states.past(State::preloader)) return;
    told_ = true;
    const stage::Clip message = shell_["ConfirmPopupClip"];
    message["txt"].setTextKey("cannot_save");
    message["yes_btn1"].setTextKey("try_again");
    message["no_btn1"].setTextKey("ok");
    message.setVisible(true);
    shell_.button(message["no_btn1"], [message] { message.setVisible(false); });
    shell_.button(message["yes_btn1"], [this, message] {
        message.setVisible(false);
        told_ = false; // asked for, so it is worth another answer
        shell_.state.MainStorage();
    });
}

} // namespace quellmoor::shell
