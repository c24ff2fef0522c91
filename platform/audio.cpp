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
        stopAll();
        sounds_.clear();
        music_.reset();
        Mix_CloseAudio();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    int play(const std::filesystem::path& file, double volume, int repeats) override {
        if (!open_) return 0;
        if (repeats == endless) return playMusic(file, volume);
        Mix_Chunk* sound = load(file);
        if (!sound) return 0;
        const int channel = Mix_PlayChannel(-1, sound, repeats);
        if (channel < 0) return 0;
        Mix_Volume(channel, int(volume * MIX_MAX_VOLUME));
        return channel + 1;
    }
    void stop(int channel) override {
        if (!open_ || channel <= 0) return;
        if (channel == musicChannel)
            Mix_HaltMusic();
        else
            Mix_HaltChannel(channel - 1);
    }
    void stopAll() override {
        if (!open_) return;
        Mix_HaltChannel(-1);
        Mix_HaltMusic();
    }

private:
    static constexpr int channels = 24;
    static constexpr int musicChannel = channels + 1;

    int playMusic(const std::filesystem::path& file, double volume) {
        Mix_VolumeMusic(int(volume * MIX_MAX_VOLUME));
        music_.reset(Mix_LoadMUS(file.c_str()));
        if (!music_ || Mix_PlayMusic(music_.get(), endless) != 0) {
            debugLine("no music: " + file.string());
            return 0;
        }
        return musicChannel;
    }

    Mix_Chunk* load(const std::filesystem::path& file) {
        auto& sound = sounds_[file.string()];
        if (!sound) sound.reset(Mix_LoadWAV(file.c_str()));
        if (!sound) debugLine("no sound: " + file.string());
        return sound.get();
    }

    struct Free {
        void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
        void operator()(Mix_Music* music) const { Mix_FreeMusic(music); }
    };
    bool open_ = false;
    std::map<std::string, std::unique_ptr<Mix_Chunk, Free>> sounds_;
    std::unique_ptr<Mix_Music, Free> music_;
};

} // namespace

std::unique_ptr<Audio> openSpeakers() { return std::make_unique<Speakers>(); }

int SilentAudio::play(const std::filesystem::path& file, double volume, int repeats) {
    if (file.empty()) return 0;
    playing_.push_back({file, volume, repeats, nextChannel_});
    played_.push_back(playing_.back().name());
    return nextChannel_++;
}

void SilentAudio::stop(int channel) {
    std::erase_if(playing_, [channel](const Sound& sound) { return sound.channel == channel; });
}

} // namespace quellmoor::platform
