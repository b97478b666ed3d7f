namespace Game.Login.Accounts;

/// <summary>Offers players to give their hero an account, with a reward for it.</summary>
[StartupMediator(55, ApplicationFacade.MODULE_SETTINGSIGNUP)]
public sealed class SettingSignUpMediator : ModuleMediator
{
    public const string NAME = "SettingSignUpMediator";

    private const float MaskAlpha = 0.6f;

    /// <summary>Offer it at the next sign-in.</summary>
    public static bool loginPopUp;

    /// <summary>Offer it once, on reaching this level or a higher one; 0 for never.</summary>
    public static int remindLevel;

    /// <summary>Runs when the player closes the offer.</summary>
    public static EventHandler? closeCallBack;

    private readonly SettingSignUpView innerView;

    public SettingSignUpMediator(SettingSignUpView view)
        : base(NAME, view)
    {
        innerView = view;
        view.singupHandler += (_, _) => Settings?.SignUp_Zenfold(view.email.Text, view.password.Text);
        view.closeHandler += (_, _) => Close();
    }

    private static PlayerSettingsProxy? Settings => ProxyManager.GetProxy<PlayerSettingsProxy>();

    /// <summary>Makes the offer if this is the occasion for it. During the boot the game goes on afterwards.</summary>
    public static void CheckZenfoldId(SignUpZenfoldIdCheckType occasion)
    {
        switch (occasion)
        {
            case SignUpZenfoldIdCheckType.LEVEL_UP_CHECK:
                if (remindLevel > 0 && PlayerInfoProxy.GetPlayerInfo()?.level >= remindLevel)
                    PopUpQueue.Add(PopUp.Account, OfferOnce, PopUpQueue.CurrentScreen);
                break;
            case SignUpZenfoldIdCheckType.LOGIN_CHECK when !loginPopUp:
                GoOnWithBoot();
                break;
            default:
                ShowSignUp(occasion);
                break;
        }
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_SETTINGSIGNUP;

    public override void OnModuleSwitchedIn()
    {
        innerView.HideTips();
        MainContainer.ShowScreenMaskWithCounter(this, true, _alpha: MaskAlpha);
    }

    public override void OnModuleSwitchedOut()
    {
        innerView.ClearRewards();
        MainContainer.ShowScreenMaskWithCounter(this, false);
    }

    [Hears(ApplicationFacade.MODULE_SETTINGSIGNUP)]
    private void Open(SignUpZenfoldReward? reward)
    {
        innerView.Reset(reward);
        Push(needBottom: true);
    }

    private static void ShowSignUp(SignUpZenfoldIdCheckType occasion)
    {
        bool isBoot = occasion == SignUpZenfoldIdCheckType.LOGIN_CHECK;
        closeCallBack = isBoot ? (_, _) => GoOnWithBoot() : null;
        // A player who can't be told the reward can play all the same.
        Settings?.GetSignUp_ZenfoldId_Rewards(isBoot ? GoOnWithBoot : null);
    }

    private static void OfferOnce()
    {
        remindLevel = 0;
        ShowSignUp(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
    }

    private static void GoOnWithBoot() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.PRE_ZENFOLD_ID_OK);

    /// <summary>The account may have been made on another screen, which then tells of a refusal itself.</summary>
    [Hears(ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE)]
    private void TakeReply(LoginVO reply)
    {
        if (!reply.success)
        {
            innerView.ShowRefusal(AccountRefusal.Describe(reply));
            return;
        }

        Pop();
        SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.Get("game.restart.ZenfoldIdRegOK"));
    }

    private void Close()
    {
        Pop(bShowNext: false);
        closeCallBack?.Invoke(this, EventArgs.Empty);
    }
}
