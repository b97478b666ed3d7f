namespace Game.Home.Settings;

/// <summary>The settings: the account, sound, reminders and what else players choose for themselves.</summary>
[StartupView(27, ApplicationFacade.MODULE_SETTING)]
public sealed partial class SettingView : Component
{
    public ScrollPanel dragPanel = null!;

    public SettingCheckbox music = null!;
    public SettingCheckbox sfx = null!;

    public ViewObject reminders = null!;
    public SettingCheckbox apRecovery = null!;
    public SettingCheckbox bpRecovery = null!;
    public SettingCheckbox btRecovery = null!;
    public SettingCheckbox ceStart = null!;
    public SettingCheckbox ceRushEnd = null!;
    public SettingCheckbox wbStart = null!;
    public SettingCheckbox bossEnd = null!;
    public SettingCheckbox gvgPrepare = null!;
    public SettingCheckbox gvgStart = null!;
    public SettingCheckbox gvgReward = null!;
    public SettingCheckbox arenaStart = null!;
    public SettingCheckbox monthlyCard = null!;

    public SettingCheckbox newHomePage = null!;

    /// <summary>As large as what is shown, so that the panel scrolls no farther.</summary>
    public Sprite ground = null!;

    public void OnPrivacyClicked() => LegalPages.OpenPrivacyPolicy();

    public void OnTOSClicked() => LegalPages.OpenTerms();

    public void OnHomeClick() => Send(ApplicationFacade.MENU_OPTION_GO_HOME);

    public void OnLanguageClick() => Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_SETTING_LANG);

    public void OnClearDataClick() => Send(ApplicationConstants.SETTING_CLEAR_GDS);

    public void OnClearCacheClick() => Send(ApplicationConstants.SETTING_CLEAR_CACHE);

    protected override void Frame()
    {
        ShowGameService();
        btn_login.isEnabled = !string.IsNullOrWhiteSpace(inputZenfoldId.Text);
    }

    protected override void FirstShown()
    {
        reloginWindow.loginHandler = LoginAgain;
        reloginWindow.SetActive(false);
        if (Reminders.Shower == null)
            LeaveOutReminders();
    }

    private void LeaveOutReminders()
    {
        const float height = 350;

        reminders.Active = false;
        ground.Object.LocalScale -= new Vector3(0, height, 0);
        ground.Object.LocalPosition += new Vector3(0, height / 2, 0);
        goGoogleLogin.LocalPosition += new Vector3(0, height, 0);
    }

    private static void Send(string notification, object? body = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body);
}
