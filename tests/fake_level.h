#pragma once

#include "shell/level_game.h"
#include "shell/level_host.h"
#include "stage/stage.h"

#include <memory>
#include <string>

namespace quellmoor {

/// A level without a game in it: it goes where the test sends it and writes down what the shell does.
class FakeLevel : public shell::LevelGame {
public:
    explicit FakeLevel(shell::LevelHost& shell) : host(shell) {
        auto art = std::make_shared<stage::ClipArt>();
        art->labels = {{"start", 3}, {"game", 4}, {"main1", 5}, {"cong", 6}};
        art->frames = 6;
        scene_ = shell.stage().create(art);
    }

    /// What the player has reached; written straight into the record that the shell files.
    void reach(int step) { record.set("puzzle1", step); }
    /// The end of the level, as every level reaches it.
    void complete(int stars, int score) {
        show("cong");
        cong_ = scene_.add(host.getClass("fgameCong"));
        cong_.gotoAndStop(2);
        host.setStarCount(stars);
        host.shared_object(host.walkNO(), score);
        clear();
    }

    stage::Clip root() const override { return scene_; }
    stage::Clip gameMc() const override { return scene_; }
    std::string viewLabel() const override { return scene_.label(); }
    void getAccess(const platform::Value& levelState) override { record = levelState; }
    void show(const std::string& viewLabel) override { scene_.gotoAndStop(viewLabel); }
    platform::Value levelState() const override { return record; }
    void clear() override {
        record = platform::Value::record();
        host.storeData1(record);
    }
    void dropState() override { record = platform::Value(); }
    void removel() override { playing = false; }
    void resumePlay() override { playing = true; }
    void soundreset() override {}
    void gamesound() override {}
    bool pausevar() const override { return paused; }
    void setPausevar(bool pause) override { paused = pause; }
    void updateCoins() override {}
    void SupFun() override {}
    void recall_Supfun() override {}
    stage::Clip mcGamePlayUI() const override { return {}; }
    stage::Clip mcGameCong() const override { return cong_; }
    std::string min() const override { return record.isRecord() ? "06" : "00"; }
    std::string sec() const override { return record.isRecord() ? "40" : "00"; }

    shell::LevelHost& host;
    platform::Value record;
    bool playing = true;
    bool paused = true;

private:
    stage::OwnedClip scene_;
    stage::Clip cong_;
};

} // namespace quellmoor
