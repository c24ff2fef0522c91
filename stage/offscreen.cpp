#include "stage/offscreen.h"

#include <SDL.h>
#include <cairo.h>

namespace quellmoor::stage {

Offscreen::Offscreen(int width, int height) {
    surface_.reset(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888),
                   SDL_FreeSurface);
    renderer_.reset(SDL_CreateSoftwareRenderer(surface_.get()), SDL_DestroyRenderer);
    painter_ = std::make_unique<Painter>(renderer_.get());
}

void Offscreen::paint(const Stage& stage) {
    // A picture must be sharp, so what was still taken from other sizes is painted again.
    for (int tries = 0; tries < 8 && !painter_->paint(stage); ++tries) {}
    SDL_RenderPresent(renderer_.get());
}

std::uint32_t Offscreen::pixel(int x, int y) const {
    const auto* row = static_cast<const unsigned char*>(surface_->pixels) +
                      std::ptrdiff_t(y) * surface_->pitch;
    return reinterpret_cast<const std::uint32_t*>(row)[x] & 0xffffff;
}

bool Offscreen::save(const std::filesystem::path& file) const {
    cairo_surface_t* image = cairo_image_surface_create_for_data(
        static_cast<unsigned char*>(surface_->pixels), CAIRO_FORMAT_RGB24, surface_->w, surface_->h,
        surface_->pitch);
    const auto status = cairo_surface_write_to_png(image, file.c_str());
    cairo_surface_destroy(image);
    return status == CAIRO_STATUS_SUCCESS;
}

} // namespace quellmoor::stage
