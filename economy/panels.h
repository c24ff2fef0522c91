#pragma once

#include "shell/shell.h"

namespace quellmoor::economy {

/// The panel that is open in one of the shell's holders; an empty clip when none is.
inline stage::Clip panelIn(const shell::Shell& shell, std::string_view holder) {
    const auto panels = shell[holder].added();
    return panels.empty() ? stage::Clip() : panels.back();
}

} // namespace quellmoor::economy
