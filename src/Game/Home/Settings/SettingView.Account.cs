namespace Game.Home.Settings;

// The player's account and their identity on the platform.
public partial class SettingView
{
    private const float MaskAlpha = 0.6f;

    public TextField inputZenfoldId = null!;
    public TextField inputPassword = null!;

    /// <summary>The address of the player's account.</summary>
    public Label afterLoginId = null!;

    public ViewObject BeforeLogin = null!;
    public ViewObject AfterLogin = null!;
    public PictureButton btn_login = null!;

    /// <summary>The window to log in to the same account again.</summary>
    public Relogin reloginWindow = null!;

    /// <summary>The entry of the platform's game service, for platforms that have one.</summary>
    public ViewObject goGoogleLogin = null!;

    public ViewObject goGoogleGC = null!;
    public Label googleUserName = null!;

    /// <summary>Address and password, both of them given.</summary>
    public event Action<string, string>? OnLogin;

    public event EventHandler? OnSignUp;
    public event EventHandler? OnLogout;
    public event EventHandler? OnAchievement;
    public event EventHandler? OnLeaderboard;
    public event EventHandler? OnLoginGoogleGC;

    /// <summary>Which side of the account is shown.</summary>
    public enum SettingContentType
    {
        BeforeLogin = 0,
        AfterLogin = 1,
    }

    /// <summary>Whether the player is signed in to the game service.</summary>
    public bool bGoogleLogined { get; private set; }

    public void ShowAccount(SettingContentType side, string? email = null)
    {
        BeforeLogin.Active = side == SettingContentType.BeforeLogin;
        AfterLogin.Active = side == SettingContentType.AfterLogin;
        if (email != null)
            afterLoginId.Text = email;
    }

    public void login()
    {
        if (inputZenfoldId.Text != "" && inputPassword.Text != "")
            OnLogin?.Invoke(inputZenfoldId.Text, inputPassword.Text);
        else
            ConfirmationExtension.Tell("setting.invalidInput");
    }

    public void signUp() => OnSignUp?.Invoke(this, EventArgs.Empty);

    public void relogin()
    {
        reloginWindow.setEmail(ProxyManager.GetProxy<PlayerSettingsProxy>()?.Email);
        reloginWindow.l_pwd.Clear();
        reloginWindow.SetActive(true);
    }

    public void logout() => OnLogout?.Invoke(this, EventArgs.Empty);

    public void ClickLoginGoogle()
    {
        if (bGoogleLogined)
            ShowGameServicePanel(true);
        else
            OnLoginGoogleGC?.Invoke(this, EventArgs.Empty);
    }

    public void OnGooglePlayCloseClicked() => ShowGameServicePanel(false);

    public void ClickAchievement() => OnAchievement?.Invoke(this, EventArgs.Empty);

    public void ClickLeaderboard() => OnLeaderboard?.Invoke(this, EventArgs.Empty);

    public void ClickQuest() => GoogleGameCenter.Instance.StartGPGS();

    private void LoginAgain()
    {
        if (reloginWindow.l_email.Text != "" && reloginWindow.l_pwd.Text != "")
            OnLogin?.Invoke(reloginWindow.l_email.Text, reloginWindow.l_pwd.Text);
    }

    private void ShowGameService()
    {
        var service = GoogleGameCenter.Instance;
        goGoogleLogin.Active = service.IsAvailable;
        bGoogleLogined = service.IsAuthenticated();
        googleUserName.SetActive(bGoogleLogined);
        if (bGoogleLogined)
            googleUserName.Text = service.GetAccountName();
        else if (goGoogleGC.Active)
            ShowGameServicePanel(false);
    }

    private void ShowGameServicePanel(bool show)
    {
        goGoogleGC.Active = show;
        MainContainer.ShowScreenMaskWithCounter(this, show, _alpha: MaskAlpha);
    }
}
