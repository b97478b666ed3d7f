namespace Game.Player.LoginRewards;

/// <summary>The login bonus. It opens by itself at home while one waits, and from the profile at any time.</summary>
[StartupMediator(64, ApplicationFacade.MODULE_LOGIN_REWARD)]
public sealed class LoginRewardMediator : GameModuleMediator
{
    private readonly LoginRewardView view;

    public LoginRewardMediator(LoginRewardView view) : base("LoginRewardMediator", view)
    {
        this.view = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_LOGIN_REWARD;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == LoginRewardView.AC_COLLECT_REWARD)
        {
            appProxy?.SendCollectLoginReward();
            return;
        }

        AssetPool.Instance.Release(AssetPoolId.CARD_126);
        Pop();
        SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.First_Load);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.ShowScreenMask(true, CoveredByObj: view.Object, owner: view);
        MainContainer.HideSideBar();
        MainContainer.SetBackground("Bg/bg_deck");
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false);

    /// <summary>Today's can be collected in place of yesterday's.</summary>
    protected override void LoadAgain() => appProxy?.manualShowLoginRewards();

    [Hears(ApplicationFacade.SHOW_LOGIN_REWARDS)]
    private void Offer(RewardInterVO bonus)
    {
        if (!bonus.HasCollectReward)
            return;
        PopUpQueue.Add(PopUp.DailyBonus, () =>
        {
            // The player may have fetched it meanwhile.
            if (bonus.HasCollectReward)
                Open(bonus);
        });
    }

    [Hears(ApplicationFacade.MANUAL_SHOW_LOGIN_REWARD)]
    private void Open(NewLoginRewardVO reply) => Open(reply.newLoginReward);

    [Hears(ApplicationProxy.SHOW_REWARD_DETAIL)]
    private void ShowDetail(LoginRewardDetailVO reply)
    {
        // The home screen may be shown again from the data that it has.
        ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.loginRewards?.MarkCollected();
        view.ShowRewardDetail(reply.secretReward);
    }

    private void Open(RewardInterVO? bonus)
    {
        if (!IsLoadedAgain)
            view.rewardDetail.HideView();
        view.SetContent(bonus);
        if (!isActive)
            Push();
    }
}
