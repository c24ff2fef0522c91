#pragma once

#include "stage/clip_art.h"
#include "stage/drawing.h"

#include <filesystem>
#include <map>
#include <memory>
#include <pugixml.hpp>
#include <string>
#include <vector>

namespace quellmoor::stage {

class ArtStore;

/// Turns one SVG file into the art of a clip: plain shapes become pictures, and what carries our own
/// attributes becomes clips, texts and hit areas (assets/README.md tells how it is written).
class ArtReader {
public:
    ArtReader(ArtStore& store, std::filesystem::path file, std::string colours);

    std::shared_ptr<const ClipArt> read(const std::string& svg);

private:
    struct Run; // shapes that stand next to each other, on their way into one picture

    ClipArt readClip(pugi::xml_node node, const std::string& look);
    void readElement(pugi::xml_node node, const std::string& look, ClipArt& clip, Run& run);
    void readImage(pugi::xml_node node, ClipArt& clip, Run& run);
    void readGroup(pugi::xml_node node, const std::string& look, ClipArt& clip, Run& run);
    void readText(pugi::xml_node node, ClipArt& clip, Run& run);
    void place(pugi::xml_node node, ClipElement element, const Matrix& matrix, ClipArt& clip,
               Run& run);
    void paint(Run& run);
    void flush(Run& run, ClipArt& clip);
    std::string definitionsFor(const std::string& shapes) const;
    void complain(const std::string& what) const;

    ArtStore& store_;
    std::filesystem::path file_;
    std::string colours_;
    std::string styles_;
    std::map<std::string, std::string> byId_;
};

} // namespace quellmoor::stage
