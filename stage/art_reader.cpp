/*
 * Reads an SVG text into a tree of clip elements. read() first collects the styles and everything
 * with an id, then readClip() walks the elements in drawing order. Neighbouring plain shapes are
 * gathered in a Run and painted into one picture; an element that needs to stand alone first
 * flushes the Run, so that what lies behind it stays behind. Placed images go back to the
 * ArtStore, which makes a reader of its own for each file it has to read.
 */
#include "stage/art_reader.h"

#include "platform/debug_log.h"
#include "stage/art_store.h"
#include "stage/stage.h"
#include "stage/svg_values.h"

#include <cstring>
#include <set>
#include <sstream>

namespace quellmoor::stage {

namespace {

bool ours(pugi::xml_attribute a) { return std::strncmp(a.name(), "qm:", 3) == 0; }

// With besidesOn, qm:on alone does not count: it only says on which frames an element shows, and a
// Run can carry that for plain shapes.
bool hasOurs(pugi::xml_node node, bool besidesOn) {
    for (auto attribute : node.attributes())
        if (ours(attribute) && !(besidesOn && !std::strcmp(attribute.name(), "qm:on"))) return true;
    return false;
}

/// Whether there is more in an element than shapes that can be painted as they stand.
bool isSpecial(pugi::xml_node node) {
    if (!std::strcmp(node.name(), "image")) return true;
    if (hasOurs(node, true)) return true;
    // Inside an element even qm:on counts. Painted as one picture, the whole element would show on
    // the same frames, and the child's own frames would be lost.
    for (auto child : node.children())
        if (isSpecial(child) || hasOurs(child, false)) return true;
    return false;
}

std::string raw(pugi::xml_node node) {
    std::ostringstream out;
    node.print(out, "", pugi::format_raw);
    return out.str();
}

// Anything but exactly four numbers counts as no rectangle.
Rect rectOf(const std::vector<double>& n) {
    return n.size() == 4 ? Rect{n[0], n[1], n[2], n[3]} : Rect{};
}

// Changes only the traits whose attribute is present, so it can also be laid over art that has
// been read already, as readImage() does. An unknown word gives Stand for qm:play and On for
// qm:input.
void readTraits(pugi::xml_node node, ClipArt& clip) {
    if (const auto play = node.attribute("qm:play"))
        clip.play = !std::strcmp(play.value(), "loop")   ? ClipArt::Play::Loop
                    : !std::strcmp(play.value(), "once") ? ClipArt::Play::Once
                                                         : ClipArt::Play::Stand;
    if (const auto input = node.attribute("qm:input"))
        clip.input = !std::strcmp(input.value(), "off")        ? ClipArt::Input::Off
                     : !std::strcmp(input.value(), "self-off") ? ClipArt::Input::SelfOff
                                                               : ClipArt::Input::On;
    if (const auto button = node.attribute("qm:button"))
        clip.button = std::strcmp(button.value(), "no") != 0;
    if (const auto visible = node.attribute("qm:visible"))
        clip.visible = std::strcmp(visible.value(), "no") != 0;
    if (const auto window = node.attribute("qm:window"))
        clip.window = rectOf(numbers(window.value()));
}

} // namespace

// The shapes wait as SVG text until paint() draws them into the drawing; used tells that the
// drawing holds something. All of it shares one frame set, so a change of frames needs a flush
// first.
struct ArtReader::Run {
    FrameSet on;
    std::string shapes;
    std::string look;
    std::shared_ptr<Drawing> drawing = std::make_shared<Drawing>();
    bool used = false;
    std::optional<Rect> page; // of art as large as the screen, which cuts off what reaches beyond
};

ArtReader::ArtReader(ArtStore& store, std::filesystem::path file, std::string colours)
    : store_(store), file_(std::move(file)), colours_(std::move(colours)) {}

void ArtReader::complain(const std::string& what) const {
    platform::debugLine("wrong art: " + file_.string() + ": " + what);
}

std::shared_ptr<const ClipArt> ArtReader::read(const std::string& svg) {
    pugi::xml_document document;
    // The whitespace option keeps a blank that is the only content of an element, such as a tspan
    // holding one space.
    const auto result = document.load_buffer(svg.data(), svg.size(),
                                             pugi::parse_default | pugi::parse_ws_pcdata_single);
    const pugi::xml_node root = document.child("svg");
    if (!result || !root) {
        complain(std::string("broken drawing: ") + result.description());
        return nullptr;
    }
    // Has to run before readClip(), because shapes may refer to gradients that stand further down
    // in the file. If an id occurs twice, the later element wins.
    struct Collector : pugi::xml_tree_walker {
        ArtReader& reader;
        explicit Collector(ArtReader& r) : reader(r) {}
        bool for_each(pugi::xml_node& node) override {
            if (!std::strcmp(node.name(), "style")) reader.styles_ += raw(node);
            if (const auto id = node.attribute("id")) reader.byId_[id.value()] = raw(node);
            return true;
        }
    } collector(*this);
    document.traverse(collector);
    auto clip = std::make_shared<ClipArt>(readClip(root, ""));
    // The file's name replaces whatever qm:clip the root element carried.
    clip->name = file_.stem().string();
    clip->viewBox = rectOf(numbers(root.attribute("viewBox").value()));
    return clip;
}

ClipArt ArtReader::readClip(pugi::xml_node node, const std::string& look) {
    ClipArt clip;
    clip.name = node.attribute("qm:clip").value();
    clip.labels = labelList(node.attribute("qm:labels").value());
    clip.frames = std::max(1, node.attribute("qm:frames").as_int(1));
    // A label can lengthen the clip: with qm:frames at 10 and a label on frame 12, there are 12
    // frames.
    for (const auto& [label, frame] : clip.labels) clip.frames = std::max(clip.frames, frame);
    readTraits(node, clip);
    Run run;
    const Rect page = rectOf(numbers(node.attribute("viewBox").value()));
    // Smaller art gets no page, so what reaches beyond its viewBox is not cut off.
    if (page.width >= Stage::width && page.height >= Stage::height) run.page = page;
    const bool group = !std::strcmp(node.name(), "svg") || !std::strcmp(node.name(), "g");
    if (group) {
        // Shapes are painted apart from their parents, so what they inherit is carried down as
        // attribute text and put on the group that paint() wraps around them.
        run.look = look + inheritedLook(node);
        for (auto child : node.children()) readElement(child, run.look, clip, run);
    } else { // a single shape that is a clip of its own
        pugi::xml_document carrier;
        auto shape = carrier.append_copy(node);
        // The caller applies these to the clip as a whole. Left on the shape they would count
        // twice: an opacity of 0.5 would come out as 0.25.
        for (const char* moved : {"transform", "opacity", "qm:on"}) shape.remove_attribute(moved);
        run.look = look;
        run.shapes = raw(shape);
    }
    // The last shapes have no follower that would flush them.
    flush(run, clip);
    for (const ClipElement& element : clip.elements) {
        // The clip lasts at least as long as its elements need: one that shows up to frame 30
        // makes it 30 frames long.
        clip.frames = std::max(clip.frames, element.on.highest());
        for (const MotionKey& key : element.motion) clip.frames = std::max(clip.frames, key.frame);
    }
    return clip;
}

void ArtReader::readElement(pugi::xml_node node, const std::string& look, ClipArt& clip, Run& run) {
    static const std::set<std::string> silent{"defs", "style", "title", "desc", "metadata",
                                              "sodipodi:namedview", "symbol", "linearGradient",
                                              "radialGradient", "clipPath", "mask", "filter",
                                              "pattern", "marker"};
    // Definitions are not painted where they stand; definitionsFor() brings them in where a shape
    // refers to them.
    if (node.type() != pugi::node_element || silent.contains(node.name())) return;
    const FrameSet on = frameSet(node.attribute("qm:on").value(), clip);
    if (!(on == run.on)) {
        // Flushed before run.on changes, as flush() gives the picture the set stored there. Shapes
        // on frame sets A, A, B, A become three pictures, which keeps the drawing order.
        flush(run, clip);
        run.on = on;
    }
    const std::string name = node.name();
    if (!isSpecial(node)) {
        run.shapes += raw(node);
    } else if (node.attribute("qm:hit")) {
        // The Run is not flushed here, so plain shapes before and after a hit area can still share
        // one picture.
        ClipElement element{.kind = ClipElement::Kind::HitArea, .on = on};
        element.area = transform(node.attribute("transform").value()) *
                       Rect{node.attribute("x").as_double(), node.attribute("y").as_double(),
                            node.attribute("width").as_double(), node.attribute("height").as_double()};
        clip.elements.push_back(std::move(element));
    } else if (name == "text" && (node.attribute("qm:field") || node.attribute("qm:key") ||
                                  node.attribute("qm:box"))) {
        readText(node, clip, run);
    } else if (name == "image") {
        readImage(node, clip, run);
    } else {
        // Also reached by a group without attributes of ours that merely contains something
        // special; place() may dissolve it again.
        readGroup(node, look, clip, run);
    }
}

void ArtReader::paint(Run& run) {
    if (run.shapes.empty()) return;
    const std::string body = "<g" + run.look + ">" + run.shapes + "</g>";
    // Each piece is drawn as a document of its own, so it needs the styles and the definitions it
    // refers to every time.
    if (run.drawing->addShapes(styles_ + definitionsFor(body) + body))
        run.used = true;
    else
        complain("shapes that can't be drawn");
    // Cleared after a failure too, so that bad shapes are reported once and don't spoil those that
    // follow.
    run.shapes.clear();
}

void ArtReader::flush(Run& run, ClipArt& clip) {
    paint(run);
    // With nothing painted no element is added, so flushing twice in a row does no harm.
    if (run.used) {
        if (run.page) run.drawing->cutTo(*run.page);
        ClipElement element{.kind = ClipElement::Kind::Shape, .on = run.on};
        element.picture = run.drawing;
        clip.elements.push_back(std::move(element));
        // The element shares the old drawing, so painting on in it would change a finished
        // picture.
        run.drawing = std::make_shared<Drawing>();
        run.used = false;
    }
}

/// Gradients and the like that the shapes refer to, and what those refer to in turn.
std::string ArtReader::definitionsFor(const std::string& shapes) const {
    // Ids already taken in. They keep a definition from being added twice and end the search where
    // definitions refer to each other in a circle.
    std::set<std::string> wanted;
    std::vector<std::string> open{shapes};
    std::string definitions;
    while (!open.empty()) {
        const std::string text = std::move(open.back());
        open.pop_back();
        for (std::size_t at = text.find('#'); at != text.npos; at = text.find('#', at + 1)) {
            // A reference follows a bracket or a quote, as in url(#a) or href="#a". A colour such
            // as fill="#ff0000" passes this test as well, but is dropped below unless an element
            // has that id.
            if (at == 0 || (text[at - 1] != '(' && text[at - 1] != '"' && text[at - 1] != '\''))
                continue;
            const std::string id = text.substr(at + 1, text.find_first_of(")\"' ", at) - at - 1);
            const auto found = byId_.find(id);
            if (found == byId_.end() || !wanted.insert(id).second) continue;
            definitions += found->second;
            // Searched in its turn: if gradient a takes its stops from "#b", b is added in a later
            // round.
            open.push_back(found->second);
        }
    }
    return definitions.empty() ? "" : "<defs>" + definitions + "</defs>";
}

void ArtReader::place(pugi::xml_node node, ClipElement element, const Matrix& matrix, ClipArt& clip,
                      Run& run) {
    const double opacity = node.attribute("opacity").as_double(1);
    const bool named = node.attribute("qm:clip");
    // A name or a motion needs an element of its own, so only nameless, unmoving, still art is
    // merged into the current picture.
    if (!named && !node.attribute("qm:motion") && element.clip && element.clip->still()) {
        // A drawing in a drawing: no need for a clip of its own. What was collected so far lies
        // behind it, so it is painted first.
        paint(run);
        for (const ClipElement& part : element.clip->elements)
            run.drawing->addPicture(part.picture, matrix, opacity);
        run.used = true;
        return;
    }
    // Puts the shapes collected so far into the list first, so that they stay behind this element.
    flush(run, clip);
    element.on = run.on;
    element.name = node.attribute("qm:clip").value();
    element.place = Placement::of(matrix);
    element.opacity = opacity;
    element.motion = motionKeys(node.attribute("qm:motion").value(), clip);
    clip.elements.push_back(std::move(element));
}

void ArtReader::readImage(pugi::xml_node node, ClipArt& clip, Run& run) {
    const char* link = node.attribute("href") ? node.attribute("href").value()
                                              : node.attribute("xlink:href").value();
    const std::string own = node.attribute("qm:colors").value();
    // The path counts from this file's folder. Where both lists exchange the same colour, the
    // later one wins, so the colours given to this file override the image's own.
    auto art = store_.load(file_.parent_path() / link, own.empty() ? colours_ : own + " " + colours_);
    if (!art) return complain(std::string("can't place ") + link);
    if (std::any_of(node.attributes_begin(), node.attributes_end(), ours)) {
        // The store hands the same art to everyone who places it, so the traits go on a copy;
        // otherwise they would change the other placements too.
        ClipArt changed = *art;
        readTraits(node, changed);
        art = std::make_shared<const ClipArt>(std::move(changed));
    }
    const Rect box = art->viewBox;
    const double width = node.attribute("width").as_double(box.width);
    const double height = node.attribute("height").as_double(box.height);
    // Read from the right: the viewBox corner moves to the origin, is scaled, then moved to x and
    // y. With viewBox 10 20 100 50, width 200, height 100, x 5 and y 6, the point (110, 70) goes
    // to (100, 50), (200, 100) and (205, 106). An empty viewBox is not scaled, which avoids a
    // division by zero.
    const Matrix fit = Matrix::translation(node.attribute("x").as_double(),
                                           node.attribute("y").as_double()) *
                       Matrix::scaling(box.width > 0 ? width / box.width : 1,
                                       box.height > 0 ? height / box.height : 1) *
                       Matrix::translation(-box.x, -box.y);
    ClipElement element{.kind = ClipElement::Kind::Clip};
    element.clip = std::move(art);
    place(node, std::move(element), transform(node.attribute("transform").value()) * fit, clip, run);
}

void ArtReader::readGroup(pugi::xml_node node, const std::string& look, ClipArt& clip, Run& run) {
    ClipElement element{.kind = ClipElement::Kind::Clip};
    // Read in full even if place() then merges it, because only the finished clip can tell whether
    // it is still.
    element.clip = std::make_shared<const ClipArt>(readClip(node, look));
    place(node, std::move(element), transform(node.attribute("transform").value()), clip, run);
}

void ArtReader::readText(pugi::xml_node node, ClipArt& clip, Run& run) {
    flush(run, clip);
    ClipElement element{.kind = ClipElement::Kind::Text, .on = run.on};
    element.name = node.attribute("qm:field").value();
    element.key = node.attribute("qm:key").value();
    element.place = Placement::of(transform(node.attribute("transform").value()));
    element.opacity = node.attribute("opacity").as_double(1);
    element.texts = store_.texts(file_.parent_path());
    std::ostringstream words;
    // Joins the text itself and that of direct children such as tspan, with nothing put between
    // them.
    for (auto child : node.children())
        words << (child.type() == pugi::node_pcdata ? child.value() : child.child_value());
    element.text = words.str();
    TextStyle& style = element.style;
    style.family = property(node, "font-family", style.family);
    // A family name written in single quotes is kept without them.
    std::erase(style.family, '\'');
    // atof stops at the unit, so "24px" gives 24.
    style.size = std::atof(property(node, "font-size", "24").c_str());
    const std::string weight = property(node, "font-weight", "400");
    style.weight = weight == "bold" ? 700 : std::max(100, std::atoi(weight.c_str()));
    style.fill = property(node, "fill", "#000000");
    style.outline = property(node, "stroke", "none");
    // An empty outline stands for no stroke.
    if (style.outline == "none") style.outline.clear();
    style.outlineWidth = std::atof(property(node, "stroke-width", "1").c_str());
    const std::string anchor = property(node, "text-anchor", "start");
    style.anchor = anchor == "middle" ? TextStyle::Anchor::Middle
                   : anchor == "end"  ? TextStyle::Anchor::End
                                      : TextStyle::Anchor::Start;
    style.at = {node.attribute("x").as_double(), node.attribute("y").as_double()};
    // Without exactly two numbers the style keeps its own width and height.
    if (const auto box = numbers(node.attribute("qm:box").value()); box.size() == 2) {
        style.width = box[0];
        style.height = box[1];
    }
    clip.elements.push_back(std::move(element));
}

} // namespace quellmoor::stage
