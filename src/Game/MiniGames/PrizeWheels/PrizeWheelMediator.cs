namespace Game.MiniGames.PrizeWheels;

[InitView]
public sealed class PrizeWheelMediator : BaseMediator
{
    public override string ViewPrefabPath => "Prefabs/PrizeWheel";

    private static PrizeWheelProxy Model => ProxyManager.GetProxy<PrizeWheelProxy>()!;

    private PrizeWheelView? Wheel => View.OrNone() as PrizeWheelView;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetDefaultBackGround();
        var menu = new MenuVO { topBar = new TopStatusBarVO { titleKey = "prize_wheel.title.01" } };
        SendNotification(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO, menu);
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        Model.Reload();
        RestoreGems();
    }

    public override void OnModulePopup()
    {
        base.OnModulePopup();
        RestoreGems();

        // Whoever leaves while the wheel still turns sees the prize on the next screen.
        FPSDisplay.SetTimeout(0, Model.ShowReward);
    }

    protected override void LoadAgain() => Model.ReqGetPrizeConfig();

    protected override void InitFinished()
    {
        Wheel!.PlayClickEvent += OnPlayClick;
        Wheel.ScrollStopped += Model.ShowReward;
    }

    [Hears(ApplicationConstants.PRIZE_WHEEL_REQ_PRIZE_CONFIG)]
    private void AskForPrizes() => Model.ReqGetPrizeConfig();

    [Hears(ApplicationConstants.PRIZE_WHEEL_UPDATE_PRIZE_CONFIG)]
    private void Open(PrizeWheelConfigVO config)
    {
        SafePush();
        Wheel?.SetContent(config);
    }

    [Hears(ApplicationConstants.PRIZE_WHEEL_RECIVED_REWARD)]
    private void StopAt(int segment)
    {
        Wheel?.StopScroll(segment);
        if (Wheel == null)
            Model.ShowReward();
    }

    private void OnPlayClick()
    {
        if (!PlayerInfoProxy.Instance!.HaveEnoughGems(Model.CostGem, needShowPayment: true, StringCommon.GLOBAL_GEMS))
            return;
        Wheel?.ScrollPointer();
        Model.ReqPlay();
    }

    [Hears(PrizeWheelProxy.SPIN_REFUSED)]
    private void GiveUpSpin()
    {
        Wheel?.Halt();
        RestoreGems();
    }

    [Hears(PrizeWheelProxy.SPIN_LOST)]
    private void GiveUpLostSpin()
    {
        GiveUpSpin();

        // The server may have spun all the same, and the next spin would then cost more than the screen says.
        if (isActive)
            Model.ReqGetPrizeConfig();
    }

    private void RestoreGems() => SendNotification(ApplicationConstants.TOOL_BAR_PANEL_RESTORE_GEMS);
}
