namespace Game.Data;

// What the game server does for the player's account. A password goes there and nowhere else.
public partial class PlayerSettingsProxy
{
    /// <summary>Gives the player's account an address and a password.</summary>
    public void SignUp_Zenfold(string email, string password) => DServerConnection.instance.Post<LoginVO>(
        ApplicationProxy.PathOr("api/user/signupzenfold.php"),
        new() { ["action"] = "UserService.signupZenfold", ["email"] = email, ["password"] = password },
        reply => TakeAccount(reply, email, ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE));

    /// <param name="answer">The notification that the reply goes out with; by default the settings screen's.</param>
    public void Login_Zenfold(string email, string password, string? answer = null)
    {
        DeviceInfo device = ZPlatform.getDeviceInfo();
        device.gameVersion = ApplicationVO.gameVersion;
        Dictionary<string, string?> parameters = new()
        {
            ["action"] = "UserService.loginZenfold",
            ["email"] = email,
            ["password"] = password,
            ["mobileInfo"] = device.ToString(),
        };
        if (useNaidLogin())
            parameters["naid"] = Naid;
        DServerConnection.instance.Post<LoginVO>(
            RequestConsts.Gateway, parameters, reply => TakeAccount(reply, email, answer ?? ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE));
    }

    /// <summary>Lets the server send a new password to the address.</summary>
    public void ResetPwd(string email) => DServerConnection.instance.Post<ResetPwdVO>(
        RequestConsts.Gateway,
        new() { ["action"] = "UserService.resetAccountPassword", ["email"] = email },
        reply => SendNotification(ApplicationFacade.MODULE_RESET_PWD_REP, reply));

    /// <summary>Opens the offer to make an account with what it brings.</summary>
    /// <param name="refused">Runs when the server doesn't tell and the game goes on all the same.</param>
    public void GetSignUp_ZenfoldId_Rewards(Action? refused = null) => DServerConnection.instance.Post<SignUpZenfoldReward>(
        RequestConsts.Gateway,
        new() { ["action"] = "GameService.getSignupZenfoldRewards" },
        reply => SendNotification(ApplicationFacade.MODULE_SETTINGSIGNUP, reply),
        data =>
        {
            if (data is BaseVO reply && !ServerErrorCode.EndsSession(reply.code))
                refused?.Invoke();
            return true;
        });

    private void TakeAccount(LoginVO reply, string email, string answer)
    {
        loginVO = reply;
        if (reply.success)
            saveLoginInfo(reply, email);
        SendNotification(answer, reply);
    }

    private void saveLoginInfo(LoginVO reply, string email)
    {
        ZenfoldId = reply.zenfold_id ?? "";
        Email = email;
        Naid = reply.naid ?? "";
        AccessToken = reply.access_token ?? "";
        Keep(BIND, settings.isBindZenfoldId = true);
    }
}
