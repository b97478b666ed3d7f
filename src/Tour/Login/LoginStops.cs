using LocalServer.Login;
using LocalServer.Players;

namespace Tour.Login;

public sealed class LoginStops
{
    [Stop("login.privacy", GoesHome = false)]
    private static void Privacy(Visit visit) => visit.Start(isPrivacyAgreed: false).See<PrivacyView>();

    [Stop("login.account", GoesHome = false)]
    private static void Account(Visit visit) =>
        visit.Start(isPrivacyAgreed: false).See<PrivacyView>().Tap(DataStr.getLocalString("login.privacy.agree")).See<ZIDReLogin>();

    [Stop("login.banned", Player = StartingState.Banned, GoesHome = false)]
    private static void Banned(Visit visit) => visit.ExpectRefusal("UserService.signin").Start().See<UserBanDialogView>();

    [Stop("login.merging", Player = StartingState.Merging, GoesHome = false)]
    private static void Merging(Visit visit) => visit.Start().See<ConfirmDialogView>();

    [Stop("login.sign-up")]
    private static void SignUp(Visit visit) => visit.Tap("Settings").Tap("@setting.account.signup").See<SettingSignUpView>();

    [Stop("login.forgotten", GoesHome = false)]
    private static void Forgotten(Visit visit)
    {
        Preferences.SetString(PlayerSettingsProxy.NAID, "gone");
        ProtectedStore.Set(PlayerSettingsProxy.ACCESS_TOKEN, "gone");
        visit.ExpectRefusal("UserService.signin").Start().Tap<ForgetPwdNew>().See<ResetPwdView>();
    }

    [Stop("login.terms", GoesHome = false)]
    private static void Terms(Visit visit)
    {
        visit.Server.Trouble.Change("UserService.signin", reply => reply["showTOS"] = true);
        visit.Start().See<TOSView>();
    }

    [Stop("login.merging.heroes", Player = StartingState.Merging, GoesHome = false)]
    private static void MergingHeroes(Visit visit)
    {
        Merging(visit);
        visit.Tap("Ok").See<ServerMigrationView>();
    }

    [Stop("login.offer")]
    private static void Offer(Visit visit) => visit.Send(ApplicationFacade.MODULE_ZENFOLD_ID).See<ZIDView>();

    // Only a human leads out of it.
    [Stop("login.check", GoesHome = false)]
    private static void HumanCheck(Visit visit) => visit
        .Tap("Settings").Given(player => player.Section<HumanCheck>().Demand()).Menu("help").Back().Back().Menu("catalog").See<VerifyCodeView>();

    // The game itself leaves the quiz at rest, and only the right answer closes it.
    [Stop("login.quiz", GoesHome = false)]
    private static void Quiz(Visit visit)
    {
        visit.See<HomePanelView>();
        ApplicationFacade.Instance.RegisterMediator(new AntiCheatMediator());
        var home = ProxyManager.GetProxy<HomeProxy>()!.loadInfoVO!;
        home.antiCheatTime = 2;
        visit.Send(ApplicationFacade.LOAD_INFO_OK, home).See<AntiCheatView>();
    }
}
