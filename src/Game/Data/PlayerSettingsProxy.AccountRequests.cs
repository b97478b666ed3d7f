namespace Game.Data;

// What the game server does for the player's account. A password goes there and nowhere else.
public partial class PlayerSettingsProxy
{
    /// <summary>Gives the player's account an address and a password.</summary>
    public void SignUp_Zenfold(string email, string password) => Ask<LoginVO>(
        "UserService.signupZenfold", new() { ["email"] = email, ["password"] = password },
        reply => TakeAccount(reply, email, ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE));

    /// <param name="answer">The notification that the reply goes out with; by default the settings screen's.</param>
    public void Login_Zenfold(string email, string password, string? answer = null)
    {
        var device = ZPlatform.getDeviceInfo();
        device.gameVersion = ApplicationVO.gameVersion;
        var parameters = new Dictionary<string, string?>
        {
            ["email"] = email,
            ["password"] = password,
            ["mobileInfo"] = device.ToString(),
        };
        if (useNaidLogin())
            parameters["naid"] = Naid;
        Ask<LoginVO>(
            "UserService.loginZenfold", parameters, reply => TakeAccount(reply, email, answer ?? ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE));
    }

    /// <summary>Has the server send a new password to the address.</summary>
    public void ResetPwd(string email) => Ask<ResetPwdVO>(
        "UserService.resetAccountPassword", new() { ["email"] = email },
        reply => SendNotification(ApplicationFacade.MODULE_RESET_PWD_REP, reply));

    /// <summary>Opens the offer to make an account with what it brings.</summary>
    /// <param name="refused">Runs when the server doesn't say and the game goes on all the same.</param>
    public void GetSignUp_ZenfoldId_Rewards(Action? refused = null) => Ask<SignUpZenfoldReward>(
        "GameService.getSignupZenfoldRewards",
        [],
        reply => SendNotification(ApplicationFacade.MODULE_SETTINGSIGNUP, reply),
        refused: ServerErrorCode.UnlessSessionEnds(_ => refused?.Invoke()));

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
        isBindZenfoldId = true;
    }
}
