/*
 * Builds the online parts once and passes the shell's requests on to them. The parts share a few
 * objects by reference: the promotion asks through the same link question as the shell, and
 * account and cloud save use one notice. Saving and scores both look at the one account to learn
 * whether somebody is signed in.
 */
#include "services/online.h"

#include "services/account.h"
#include "services/cloud_save.h"
#include "services/leaderboard.h"
#include "services/link_question.h"
#include "services/promotion.h"
#include "services/push_notifications.h"
#include "services/released_levels.h"

namespace quellmoor::services {

namespace {

/// Hands each request of the shell to the part that fulfils it.
class OnlineServices : public shell::Online {
public:
    explicit OnlineServices(shell::Shell& shell)
        : question_(shell), promotion_(shell, question_), releasedLevels_(shell), push_(shell),
          notice_(shell), account_(shell, notice_), cloud_(shell, account_, notice_),
          leaderboard_(shell, account_) {}

    void startPromotion() override { promotion_.start(); }
    void CheckPlayGamesServices() override { account_.CheckPlayGamesServices(); }
    void showPromotion() override { promotion_.show(); }
    void ComingSoon() override { releasedLevels_.ComingSoon(); }
    void setUpPush() override { push_.setUp(); }

    void askFun1(const std::string& address) override { question_.askFun1(address); }
    void closeAsk() override { question_.close(); }

    void login() override { account_.login(); }
    void SwitchBetweenAccounts() override { account_.SwitchBetweenAccounts(); }
    void CheckSnapShots() override { cloud_.CheckSnapShots(); }
    void showLeaderBoard() override { leaderboard_.showLeaderBoard(); }

    void AutoSave() override { cloud_.AutoSave(); }
    void submitScore() override { leaderboard_.submitScore(); }
    void xmlfun() override { promotion_.xmlfun(); }

private:
    // The order of these members is the order of construction. The question comes before the
    // promotion, the notice before the account, and the account before the cloud save and the
    // leaderboard, because each later one receives a reference to the earlier. CloudSave even sets
    // the account's callbacks while it is constructed.
    LinkQuestion question_;
    Promotion promotion_;
    ReleasedLevels releasedLevels_;
    PushNotifications push_;
    Notice notice_;
    Account account_;
    CloudSave cloud_;
    Leaderboard leaderboard_;
};

} // namespace

// The caller owns the result, and the shell has to outlive it, as the parts keep references to it.
std::unique_ptr<shell::Online> makeOnline(shell::Shell& shell) {
    return std::make_unique<OnlineServices>(shell);
}

} // namespace quellmoor::services
