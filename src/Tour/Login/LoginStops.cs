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
}
