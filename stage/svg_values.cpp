/*
 * Turns attribute text into numbers, maps, frame sets and movement keys, and collects the look
 * that shapes take from the elements around them. numbers() does the reading for transform() and
 * motionKeys(). frameSet() and motionKeys() look labels up in the clip, so its labels must be
 * filled in before, in the frame order that labelList() gives. Malformed text raises no error: it
 * is skipped or replaced by a default.
 */
#include "stage/svg_values.h"

#include <cstdlib>
#include <cstring>
#include <sstream>
#include <utility>

namespace quellmoor::stage {

std::vector<double> numbers(std::string_view text) {
    std::vector<double> result;
    const std::string copy(text);
    const char* at = copy.c_str();
    while (*at) {
        char* end = nullptr;
        const double value = std::strtod(at, &end);
        // What strtod can't read is passed over one character at a time, so "10-5px" gives 10 and
        // -5.
        if (end == at) {
            ++at;
        } else {
            if (std::isfinite(value)) result.push_back(value);
            at = end;
        }
    }
    return result;
}

// Each map is multiplied on the right, so the last one written acts first: "translate(10)
// scale(2)" takes x = 3 to 6 and then to 16. Unknown functions are passed over, and a missing
// bracket ends the reading with what was found so far.
Matrix transform(std::string_view text) {
    Matrix result;
    while (true) {
        const auto open = text.find('('), close = text.find(')');
        if (open == text.npos || close == text.npos || close < open) return result;
        std::string_view name = text.substr(0, open);
        name.remove_prefix(std::min(name.size(), name.find_first_not_of(" ,\t\n")));
        auto n = numbers(text.substr(open + 1, close - open - 1));
        const auto get = [&](std::size_t i, double otherwise) {
            return i < n.size() ? n[i] : otherwise;
        };
        if (name.starts_with("translate")) {
            result = result * Matrix::translation(get(0, 0), get(1, 0));
        } else if (name.starts_with("scale")) {
            // A single factor holds for both axes.
            result = result * Matrix::scaling(get(0, 1), get(1, get(0, 1)));
        } else if (name.starts_with("rotate")) {
            const Point pivot{get(1, 0), get(2, 0)};
            result = result * Matrix::translation(pivot.x, pivot.y) * Matrix::turn(get(0, 0)) *
                     Matrix::translation(-pivot.x, -pivot.y);
        } else if (name.starts_with("matrix") && n.size() == 6) {
            result = result * Matrix{n[0], n[1], n[2], n[3], n[4], n[5]};
        }
        text.remove_prefix(close + 1);
    }
}

namespace {

struct Span {
    int first = 0;
    int last = 0;
};

// Frames count from 1, so a first frame of 0 means that the word wasn't found. Numbers are tried
// before labels. A label ends one frame before the next label, and the last one stays open.
Span spanOf(const std::string& word, const ClipArt& clip) {
    if (const int number = std::atoi(word.c_str()); number > 0) return {number, number};
    for (std::size_t i = 0; i < clip.labels.size(); ++i)
        if (clip.labels[i].first == word)
            return {clip.labels[i].second,
                    i + 1 < clip.labels.size() ? clip.labels[i + 1].second - 1 : FrameSet::open};
    return {};
}

} // namespace

// With a1=1, a2=12 and a3=30, "a1-a2" gives 1 to 29, since the end of the range is the last frame
// of a2. "5-" runs from 5 without end.
FrameSet frameSet(std::string_view text, const ClipArt& clip) {
    FrameSet result;
    std::istringstream words{std::string(text)};
    for (std::string word; words >> word;) {
        const auto dash = word.find('-');
        const Span from = spanOf(word.substr(0, dash), clip);
        Span to = dash == word.npos ? from : spanOf(word.substr(dash + 1), clip);
        if (dash == word.size() - 1) to.last = FrameSet::open;
        if (from.first > 0 && to.last > 0)
            result.add(from.first, to.last);
        else
            result.add(0, 0); // a label that does not exist: never shown
    }
    return result;
}

std::vector<std::pair<std::string, int>> labelList(std::string_view text) {
    std::vector<std::pair<std::string, int>> result;
    std::istringstream words{std::string(text)};
    std::string name; // may have blanks in it
    for (std::string word; words >> word;) {
        const auto equals = word.find('=');
        // Words gather until one has an equals sign: "part one=5" gives the label "part one" at 5.
        // A name left over at the end is dropped.
        name += (name.empty() ? "" : " ") + word.substr(0, equals);
        if (equals == word.npos) continue;
        result.emplace_back(std::exchange(name, {}), std::max(1, std::atoi(word.c_str() + equals + 1)));
    }
    // spanOf() takes the next entry as the end of a label, so the order must be by frame.
    std::stable_sort(result.begin(), result.end(),
                     [](const auto& a, const auto& b) { return a.second < b.second; });
    return result;
}

std::vector<MotionKey> motionKeys(std::string_view text, const ClipArt& clip) {
    std::vector<MotionKey> result;
    std::istringstream keys{std::string(text)};
    for (std::string key; std::getline(keys, key, ';');) {
        std::istringstream words(key);
        std::string frame, rest;
        if (!(words >> frame)) continue;
        std::getline(words, rest);
        const auto n = numbers(rest);
        const auto get = [&](std::size_t i, double otherwise) {
            return i < n.size() ? n[i] : otherwise;
        };
        // Missing numbers get defaults, and the fourth repeats the third: "a2 300 0 2" gives 300,
        // 0, 2, 2, 0 and 1. An unknown label falls back to frame 1.
        result.push_back({std::max(1, spanOf(frame, clip).first),
                          {get(0, 0), get(1, 0), get(2, 1), get(3, get(2, 1)), get(4, 0)},
                          get(5, 1)});
    }
    return result;
}

std::string inheritedLook(pugi::xml_node node) {
    // These belong to the element itself; a transform copied to its shapes as well would act
    // twice.
    static constexpr const char* own[] = {"id",     "transform", "opacity", "x",       "y",
                                          "width",  "height",    "viewBox", "version", "d",
                                          "filter", "mask",      "clip-path"};
    std::string look;
    for (const pugi::xml_attribute attribute : node.attributes()) {
        const std::string name = attribute.name();
        if (name.find(':') != name.npos || name == "xmlns") continue;
        if (std::any_of(std::begin(own), std::end(own), [&](auto o) { return name == o; })) continue;
        if (name == "style" && std::strstr(attribute.value(), "opacity")) continue;
        std::ostringstream quoted;
        pugi::xml_document carrier;
        auto element = carrier.append_child("a");
        // pugixml escapes the value as it prints, so quotes in it can't break the result.
        element.append_attribute(name.c_str()) = attribute.value();
        element.print(quoted, "", pugi::format_raw);
        const std::string text = quoted.str(); // <a name="value"/>
        // Cuts off "<a" and "/>" but keeps the blank after "<a", so that the pieces can be strung
        // together.
        look += text.substr(2, text.rfind("/>") - 2);
    }
    return look;
}

// The nearest element wins, and within one element its style comes before its attribute. A
// property that is named in a style but left empty ends the search with `otherwise`, without
// asking the ancestors.
std::string property(pugi::xml_node node, const char* name, std::string otherwise) {
    for (; node; node = node.parent()) {
        std::istringstream style(node.attribute("style").value());
        for (std::string part; std::getline(style, part, ';');) {
            const auto colon = part.find(':');
            if (colon == part.npos) continue;
            std::string key = part.substr(0, colon);
            key.erase(0, key.find_first_not_of(' '));
            if (key != name) continue;
            const auto value = part.find_first_not_of(' ', colon + 1);
            return value == part.npos ? otherwise : part.substr(value);
        }
        if (const auto attribute = node.attribute(name)) return attribute.value();
    }
    return otherwise;
}

} // namespace quellmoor::stage
