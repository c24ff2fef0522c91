/*
 * Plays sounds through SDL_mixer, or only records the requests in the silent variant. Short sounds
 * are loaded whole, cached by path and mixed on channels, while endless ones go to the single
 * music stream. Stopping and changing music run inside cut_, whose smoothing hook sees the mixed
 * samples. If the device can't be opened, open_ stays false, and playing or stopping does nothing.
 */
#include "platform/audio.h"

#include "platform/debug_log.h"
#include "platform/soft_cut.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <map>

namespace quellmoor::platform {

namespace {

class Speakers : public Audio {
public:
    Speakers() {
        // Whatever the device wants, `SoftCut` gets samples of one kind.
        constexpr int mayDiffer = SDL_AUDIO_ALLOW_FREQUENCY_CHANGE | SDL_AUDIO_ALLOW_SAMPLES_CHANGE;
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
            Mix_OpenAudioDevice(44100, AUDIO_S16SYS, 2, 1024, nullptr, mayDiffer) != 0) {
            debugLine(std::string("no sound: ") + SDL_GetError());
            return;
        }
        open_ = true;
        Mix_AllocateChannels(channels);
        Mix_SetPostMix(smooth, &cut_);
    }
    // Chunks and music must be freed while the mixer is still open, and the members' own
    // destructors would run only after Mix_CloseAudio.
    ~Speakers() override {
        if (!open_) return;
        stopAll();
        sounds_.clear();
        music_.reset();
        Mix_CloseAudio();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    void play(const std::filesystem::path& file, double volume, int repeats) override {
        if (!open_) return;
        if (repeats == endless) return playMusic(file, volume);
        Mix_Chunk* sound = load(file);
        // With -1 the mixer picks a free channel; when all 24 are busy it returns -1 and the sound
        // is dropped. A repeats of 2 is heard three times.
        const int channel = sound ? Mix_PlayChannel(-1, sound, repeats) : -1;
        if (channel >= 0) Mix_Volume(channel, int(volume * MIX_MAX_VOLUME));
    }
    void stopAll() override {
        if (!open_) return;
        cut_.during([] {
            for (int channel = 0; channel < channels; ++channel)
                if (!isClick(channel)) Mix_HaltChannel(channel);
            Mix_HaltMusic();
        });
    }

private:
    static constexpr int channels = 24;

    static void smooth(void* cut, Uint8* samples, int bytes) {
        static_cast<SoftCut*>(cut)->smooth(
            {reinterpret_cast<std::int16_t*>(samples), std::size_t(bytes) / sizeof(std::int16_t)});
    }

    /// The click of the very button that ends all sounds is heard; it is over at once by itself.
    static bool isClick(int channel) {
        constexpr Uint32 bytesASecond = 44100 * 4;
        const Mix_Chunk* sound = Mix_GetChunk(channel);
        // At 44100 frames a second of 4 bytes each, the limit is 52920 bytes, or 0.3 seconds.
        return sound && sound->alen < bytesASecond * 3 / 10;
    }

    void playMusic(const std::filesystem::path& file, double volume) {
        cut_.during([&] {
            music_.reset();
            Mix_VolumeMusic(int(volume * MIX_MAX_VOLUME));
            music_.reset(Mix_LoadMUS(file.c_str()));
            if (!music_ || Mix_PlayMusic(music_.get(), endless) != 0)
                debugLine("no music: " + file.string());
        });
    }

    Mix_Chunk* load(const std::filesystem::path& file) {
        // A failed load leaves a null entry, so the next request for the file tries again.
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
    SoftCut cut_;
    std::map<std::string, std::unique_ptr<Mix_Chunk, Free>> sounds_;
    std::unique_ptr<Mix_Music, Free> music_;
};

} // namespace

std::unique_ptr<Audio> openSpeakers() { return std::make_unique<Speakers>(); }

void SilentAudio::play(const std::filesystem::path& file, double volume, int repeats) {
    if (file.empty()) return;
    // New music replaces the old entry, just as the speakers have one music stream; effects pile
    // up until stopAll.
    if (repeats == endless)
        std::erase_if(playing_, [](const Sound& sound) { return sound.repeats == endless; });
    playing_.push_back({file, volume, repeats});
    played_.push_back(playing_.back().name());
}

} // namespace quellmoor::platform
