#include "level_framework/level.h"

#include "level_framework/scene.h"
#include "platform/audio.h"

#include <algorithm>
#include <utility>

namespace quellmoor::level {

using stage::Clip;

namespace {
// tools/loudness.py counts on these.
constexpr double musicVolume = 0.4;
constexpr double effectVolume = 0.8;
constexpr double keepTime = 50; // between two writes of the progress, at least
} // namespace

Level::Level(shell::LevelHost& host, stage::Library& assets, Design design)
    : host_(host), assets_(assets), design_(std::move(design)),
      branch_(host.stage(), [this] { return covered(); }),
      scope_(branch_), keeper_(host.stage()) {
    auto root = std::make_shared<stage::ClipArt>();
    root->name = "QLM_" + std::to_string(design_.number);
    root_ = host.stage().create(root);
    branch_.take(root_);
    root_.setName("level");
    scene_ = root_.add(host.stage().create(makeScene(design_)));
    scene_.setName("gameMc");
    bindLabels();
    progress_.onChange = [this](std::string_view key) {
        if (key != "timeCount") keepSoon(); // a second of play alone is not worth a write
    };
    progress_.onStep = [this] {
        hints_.stepTaken();
        bag_.dress();
    };
}

Level::~Level() {
    letGo();
    root_.discard();
}

bool Level::covered() const {
    // A story may be told over the goal's panel first.
    return host_.paused() || settings_.isOpen() || (objective_.isOpen() && views_.inPlay());
}

void Level::bindLabels() {
    scene_.onFrame("start", [this] { title_.startHandler(); });
    scene_.onFrame("game", [this] { gameHandler(); });
    views_.bind();
    puzzleView_.bind();
    stories_.bind();
    for (const OwnView& view : design_.ownViews)
        scene_.onFrame(view.label, [this, &view] {
            views_.rest();
            enabletrue();
            view.show(*this);
        });
    scene_.onFrame("zoom55", [this] { completion_.zoom55Handler(); });
    scene_.onFrame("cong", [this] { completion_.congHandler(); });
    scene_.onFrame("empty", [this] { show("start"); });
}

void Level::getAccess(const platform::Value& levelState) {
    progress_.adopt(levelState);
    if (!progress_.saved()) progress_.reset();
}

void Level::clear() {
    progress_.reset();
    host_.storeData1(progress_.record());
}

void Level::show(const std::string& viewLabel) {
    if (viewLabel == "zoom45") return tellGoal();
    scene_.gotoAndStop(viewLabel);
}

/// What the player has reached is on the disk once the present step is whole, whatever film follows it,
/// so that even a sudden end takes nothing away.
void Level::keepSoon() {
    if (std::exchange(keeping_, true)) return;
    const platform::Clock& clock = host_.stage().clock();
    keeper_.after(std::max(0.0, kept_ + keepTime - clock.now()), [this, &clock] {
        keeping_ = false;
        kept_ = clock.now();
        host_.keepProgress();
    });
}

// ---- play

void Level::gameHandler() {
    hud_.build();
    bag_.build();
    hints_.build();
    taking_.build();
    startgame();
}

void Level::startgame() {
    views_.forget();
    paused_ = false;
    hud_.startTimer();
    gamesound();
    bag_.fill(!progress_.saved());
    bag_.inerwindowfun();
    listen();
    updateCoins();
    hud_.refreshProgress();
    design_.playStarted(*this);
    resume();
}

void Level::resume() {
    // Chosen before anything is shown: the saved view may be the end, which empties the record.
    const auto rule = std::ranges::find_if(
        design_.resume, [this](const Resume& each) { return each.when.holds(*this); });
    if (rule == design_.resume.end()) return show(whereLeft());
    const std::string label = rule->label;
    if (isWindow(label) || design_.savedLabelFirst) show(whereLeft());
    isWindow(label) ? views_.openWindow(label) : show(label);
}

/// The view that was left. Once the goal has been told it is the first part of the end that has not
/// been seen yet.
std::string Level::whereLeft() const {
    const std::string saved = views_.currentlabel();
    if (!scene_.hasLabel(saved)) return home;
    if (!views_.inPlay(saved) || !finished() || !goalTold()) return saved;
    std::string end = design_.objective.next;
    for (const Story& story : design_.stories)
        if (story.label == end && progress_.flag(story.flag)) end = story.next;
    return end.empty() || end.starts_with("main") ? saved : end;
}

void Level::tellGoal() {
    if (!views_.inPlay()) scene_.gotoAndStop(home);
    if (!objective_.isOpen()) objective_.open();
}

bool Level::goalTold() const { return progress_.flag(design_.objective.closedFlag); }

bool Level::endIsDue() const { return design_.objective.done.holds(*this) && !goalTold(); }

bool Level::finished() const {
    return (design_.finished ? design_.finished : design_.objective.done).holds(*this);
}

void Level::settled() {
    bag_.inerwindowfun();
    hud_.refreshProgress();
    design_.settled(*this);
    objective_.goalReached();
}

void Level::enablefalse() {
    letGo();
    scene_.setInput(false);
}

/// The release of what the player holds may never reach a scene without input.
void Level::letGo() {
    use_.upFun1();
    bag_.stopScrolling();
}

void Level::pressItem(int slot, int item) {
    if (!views_.inPlay()) return;
    hints_.GlowVisFalseFun();
    const auto& windows = design_.inspect;
    const auto window = std::ranges::find(windows, item, &Inspect::item);
    const bool opens = window != windows.end();
    hud_.showItemName(itemName(item), opens ? 500 : 0);
    if (opens && !isWindow(viewLabel())) {
        bag_.select(0);
        return views_.openWindow(window->view);
    }
    bag_.select(item);
    for (const Remark& remark : design_.remarks)
        if (remark.item == item && remark.when.holds(*this)) messages_.Mcfun(remark.message);
    if (!opens) use_.take(slot, item);
}

void Level::listen() {
    scene_.on(stage::Pointer::Click, "zoomFun", [this](const auto& tap) { views_.zoomFun(tap); });
}

void Level::removel() {
    host_.soundOff();
    hud_.stopTimer();
    letGo();
    scene_.off(stage::Pointer::Click, "zoomFun");
}

void Level::resumePlay() {
    soundreset();
    gamesound();
    hud_.startTimer();
    listen();
}

void Level::updateCoins() {
    hud_.updateCoins();
    puzzleView_.updateCoins();
}

// ---- sound

void Level::gamesound() {
    if (host_.bgsoundon())
        host_.playSound(assets_.sound("soundBg"), musicVolume, platform::Audio::endless);
    else
        host_.soundOff();
}

void Level::playsound(const std::string& name, int delay) {
    if (name.empty()) return;
    if (delay > 0) return scope_.after(delay, [this, name] { playsound(name); });
    if (host_.effctsound()) host_.playSound(assets_.sound(name), effectVolume, 0);
}

} // namespace quellmoor::level
