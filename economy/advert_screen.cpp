/*
 * Places the film panel when the advert opens, writes the countdown into it and empties the holder
 * on closing; the handlers hold the advert by reference, so it must outlive them.
 */
#include "economy/advert_screen.h"

#include "economy/panels.h"

namespace quellmoor::economy {

void AdvertScreen::follow(platform::RewardedAdvert& advert) {
    advert.observe(life_, {
        .onOpened =
            [this, &advert] {
                const stage::Clip screen = shell_.place("advertmc", "advertScreen");
                screen["close"].onClick([&advert](const auto&) { advert.close(); });
            },
        .onCountdown =
            [this](int seconds) {
                panelIn(shell_, "advertmc")["count"].setText(std::to_string(seconds));
            },
        .onClosed = [this] { shell_["advertmc"].empty(); },
    });
}

} // namespace quellmoor::economy
