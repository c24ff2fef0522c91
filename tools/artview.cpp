// Shows art as the game paints it:
//   artview FILE.svg OUT.png [frame|label ...]   one clip at some frames (default: its labels)
//   artview FOLDER OUT.png                       every asset of a module on a contact sheet
// Options: --language NAME, --child PATH=FRAME (put an inner clip on a frame first)

#include "platform/debug_log.h"
#include "stage/library.h"
#include "stage/offscreen.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <string>
#include <vector>

using namespace quellmoor;

namespace {

// One cell of the sheet. The same file may appear in several pictures, each with a different
// frame.
struct Picture {
    std::filesystem::path file;
    std::string frame; // a number, a label, or nothing for the first
};

// atoi gives 0 for text that doesn't start with a number, so "12" goes to frame 12 while "open" is
// looked up as a label. Empty text leaves the clip on the frame it already shows.
void show(const stage::Clip& clip, const std::string& frame) {
    if (frame.empty()) return;
    if (const int number = std::atoi(frame.c_str()))
        clip.gotoAndStop(number);
    else
        clip.gotoAndStop(frame);
}

// Walks the dotted path one name at a time from the outer clip, then hands the text after the
// equals sign to show. For "door.handle=3" it steps to door, then to handle inside it, and puts
// that on frame 3. Without an equals sign the whole order is a path and no frame changes.
void showChild(const stage::Clip& clip, const std::string& order) {
    const auto equals = order.find('=');
    stage::Clip at = clip;
    std::string path = order.substr(0, equals);
    while (!path.empty()) {
        const auto dot = path.find('.');
        at = at[path.substr(0, dot)];
        path = dot == path.npos ? "" : path.substr(dot + 1);
    }
    if (equals != order.npos) show(at, order.substr(equals + 1));
}

// Frames count only for a single file; a folder gives one picture per .svg directly inside it.
std::vector<Picture> picturesOf(const std::filesystem::path& source, stage::ArtStore& store,
                                const std::vector<std::string>& frames) {
    std::vector<Picture> pictures;
    if (std::filesystem::is_directory(source)) {
        for (const auto& entry : std::filesystem::directory_iterator(source))
            if (entry.path().extension() == ".svg") pictures.push_back({entry.path(), ""});
        // Directory order is unspecified, so sorting keeps the sheet the same from run to run.
        std::sort(pictures.begin(), pictures.end(),
                  [](const auto& a, const auto& b) { return a.file < b.file; });
        return pictures;
    }
    for (const auto& frame : frames) pictures.push_back({source, frame});
    // Labels stand in only when no frame was asked for. If the file has none or doesn't load, the
    // next step still adds one picture, so layOut meets the failure and main can report it.
    if (pictures.empty())
        if (const auto art = store.load(source))
            for (const auto& [label, frame] : art->labels) pictures.push_back({source, label});
    if (pictures.empty()) pictures.push_back({source, ""});
    return pictures;
}

/// Puts the pictures on the stage in rows; broken ones leave a gap.
std::vector<stage::OwnedClip> layOut(const std::vector<Picture>& pictures,
                                     const std::vector<std::string>& children, stage::Stage& stage,
                                     stage::ArtStore& store) {
    // The grid is as near to square as it gets: 7 pictures give 3 columns, and (7 + 2) / 3 = 3
    // rows, the last partly filled. At least one column keeps the division below valid for an
    // empty list.
    const int columns = std::max(1, int(std::ceil(std::sqrt(double(pictures.size())))));
    const int rows = (int(pictures.size()) + columns - 1) / columns;
    const double cellWidth = stage::Stage::width / columns, cellHeight = stage::Stage::height / rows;
    const double margin = pictures.size() > 1 ? 0.94 : 1;
    std::vector<stage::OwnedClip> clips;
    for (std::size_t i = 0; i < pictures.size(); ++i) {
        const auto art = store.load(pictures[i].file);
        // The cell is worked out from i and not from the number of clips, so skipping here doesn't
        // shift later pictures. It also makes the result shorter than the list, which main turns
        // into its exit code.
        if (!art) continue;
        const stage::Clip clip = clips.emplace_back(stage.create(art));
        stage.root().add(clip);
        // The outer frame is set first, so child paths are looked up in the clip as it stands on
        // that frame. Both come before the measuring below, because bounds() is used when the art
        // has no view box.
        show(clip, pictures[i].frame);
        for (const auto& child : children) showChild(clip, child);
        const stage::Rect bounds = art->viewBox.empty() ? clip.bounds() : art->viewBox;
        // The smaller ratio fits the picture into its cell both ways without distorting it.
        const double scale = margin * std::min(cellWidth / bounds.width, cellHeight / bounds.height);
        // Moves the middle of the scaled art onto the middle of its cell. With 3 columns of width
        // 400, picture 4 is in column 1, whose middle is 600; art centred on 50 at scale 2 is
        // therefore placed at 500. The row uses whole-number division, here 4 / 3 = 1.
        clip.setPlace({(i % columns + 0.5) * cellWidth - bounds.centre().x * scale,
                       (i / columns + 0.5) * cellHeight - bounds.centre().y * scale, scale, scale, 0});
    }
    return clips;
}

} // namespace

int main(int count, char** words) {
    std::vector<std::string> plain, children;
    std::string language = "english";
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        if (word == "--language" && i + 1 < count)
            language = words[++i];
        else if (word == "--child" && i + 1 < count)
            children.push_back(words[++i]);
        else
            plain.push_back(word);
    }
    if (plain.size() < 2) {
        std::puts("artview FILE.svg|FOLDER OUT.png [frame|label ...] [--language NAME] "
                  "[--child PATH=FRAME]");
        return 2;
    }
    platform::showDebugLines(true);
    platform::Clock clock;
    stage::Stage stage(clock);
    stage.setLanguage(language);
    stage::ArtStore store;
    const auto pictures = picturesOf(plain[0], store, {plain.begin() + 2, plain.end()});
    // The clips stay held here until the stage has been painted.
    const auto clips = layOut(pictures, children, stage, store);
    const bool large = pictures.size() > 6;
    stage::Offscreen screen(large ? 2000 : 1280, large ? 1200 : 768);
    screen.paint(stage);
    if (!screen.save(plain[1])) {
        std::printf("can't write %s\n", plain[1].c_str());
        return 1;
    }
    // The sheet is saved even if some art didn't load; the exit code tells.
    return clips.size() < pictures.size() ? 1 : 0;
}
