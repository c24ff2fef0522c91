/*
 * Loads drawings and text tables and keeps them for sharing. load() exchanges the colours in the
 * SVG text before an ArtReader parses it, and the reader calls load() again for images placed
 * inside, which is why the depth is counted. Art dropped from the store lives on for those who
 * still hold it.
 */
#include "stage/art_store.h"

#include "platform/debug_log.h"
#include "stage/art_reader.h"

#include <fstream>
#include <sstream>

namespace quellmoor::stage {

namespace {

constexpr int deepest = 12;

std::string withColours(std::string svg, const std::string& colours) {
    // All old colours are found before any is exchanged, so that two colours can change places.
    std::map<std::string, std::string> exchange;
    std::istringstream pairs(colours);
    for (std::string pair; pairs >> pair;)
        if (const auto equals = pair.find('='); equals != std::string::npos)
            exchange[pair.substr(0, equals)] = pair.substr(equals + 1);
    if (exchange.empty()) return svg;
    std::string result;
    result.reserve(svg.size());
    for (std::size_t i = 0; i < svg.size();) {
        // Seven characters are compared, so an old colour must be given as # and six digits, in
        // the same case as in the drawing.
        const auto found = svg[i] == '#' ? exchange.find(svg.substr(i, 7)) : exchange.end();
        if (found == exchange.end()) {
            result += svg[i++];
        } else {
            result += found->second;
            i += found->first.size();
        }
    }
    return result;
}

} // namespace

std::shared_ptr<const Texts> ArtStore::texts(const std::filesystem::path& folder) {
    auto& entry = texts_[folder.lexically_normal().string()];
    if (!entry) entry = std::make_shared<const Texts>(Texts::read(folder / "texts.json"));
    return entry;
}

std::shared_ptr<const ClipArt> ArtStore::load(const std::filesystem::path& file,
                                              const std::string& colours) {
    const auto path = file.lexically_normal();
    // The colours belong to the key, as one file in two sets of colours gives two different
    // drawings.
    const auto key = std::pair{path.string(), colours};
    if (const auto found = art_.find(key); found != art_.end()) return found->second;
    std::ifstream in(path, std::ios::binary);
    // Art enters art_ only when it is finished, so a drawing that places itself would be read
    // again and again without this limit.
    if (!in || depth_ > deepest) {
        platform::debugLine((in ? "drawings placed in each other without end: " : "missing art: ") +
                            path.string());
        return nullptr;
    }
    std::ostringstream content;
    content << in.rdbuf();
    ++depth_;
    auto art = ArtReader(*this, path, colours).read(withColours(content.str(), colours));
    --depth_;
    if (art) art_[key] = art; // a broken file is read again, so that it can be mended meanwhile
    return art;
}

void ArtStore::drop(const std::filesystem::path& folder) {
    const std::string name = folder.lexically_normal().string();
    // The added slash keeps "levels/1" from dropping the art of "levels/10" as well.
    std::erase_if(art_, [&](const auto& entry) { return entry.first.first.starts_with(name + "/"); });
    texts_.erase(name);
}

} // namespace quellmoor::stage
