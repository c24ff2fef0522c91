#include "platform/audio.h"

#include "platform/debug_log.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <map>

namespace quellmoor::platform {

namespace {

class Speakers : public Audio {
public:
    Speakers() {
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
            Mix_OpenAudio(44100, MIX_DEFAULT_FORMAT, 2, 1024) != 0) {
            debugLine(std::string("no sound: ") + SDL_GetError());
            return;
        }
        open_ = true;
        Mix_AllocateChannels(channels);
    }
    ~Speakers() override {
        if (!open_) return;
        Mix_HaltChannel(-1);
        sounds_.clear();
        Mix_CloseAudio();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    int play(const std::filesystem::path& file, double volume, int repeats) override {
        Mix_Chunk* sound = open_ ? load(file) : nullptr;
        if (!sound) return 0;
        const int channel = Mix_PlayChannel(-1, sound, repeats);
        if (channel < 0) return 0;
        Mix_Volume(channel, int(volume * MIX_MAX_VOLUME));
        return channel + 1;
    }
    void stop(int channel) override {
        if (open_ && channel > 0) Mix_HaltChannel(channel - 1);
    }
    void stopAll() override {
        if (open_) Mix_HaltChannel(-1);
    }

private:
    static constexpr int channels = 24;

    Mix_Chunk* load(const std::filesystem::path& file) {
        auto& sound = sounds_[file.string()];
        if (!sound) sound.reset(Mix_LoadWAV(file.c_str()));
        if (!sound) debugLine("no sound: " + file.string());
        return sound.get();
    }

    struct Free {
        void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
    };
    bool open_ = false;
    std::map<std::string, std::unique_ptr<Mix_Chunk, Free>> sounds_;
};

} // namespace

std::unique_ptr<Audio> openSpeakers() { return std::make_unique<Speakers>(); }

int SilentAudio::play(const std::filesystem::path& file, double volume, int repeats) {
    if (file.empty()) return 0;
    const std::string name = file.stem().string();
    played_.push_back(name);
    playing_.push_back({name, volume, repeats, nextChannel_});
    return nextChannel_++;
}

void SilentAudio::stop(int channel) {
    std::erase_if(playing_, [channel](const Sound& sound) { return sound.channel == channel; });
}

} // namespace quellmoor::platform
