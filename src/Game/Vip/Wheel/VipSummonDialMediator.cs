namespace Game.Vip.Wheel;

/// <summary>Sends the summon when the wheel is set turning, and tells the wheel what came of it.</summary>
[StartupMediator(101, ApplicationFacade.MODULE_VIP_SUMMON_DIAL)]
public sealed class VipSummonDialMediator(VipSummonDial view) : ModuleMediator("VipSummonDialMediator", view)
{
    public const string STOP_ROLL = "vipsummondial_mediator_stop_roll";

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP_SUMMON_DIAL;

    public override void OnRegister()
    {
        view.OnRollEvent += () => VIPProxy.Instance.VipSummon();
        view.onClick += () =>
        {
            Pop();
            MainContainer.DisableTouchForAWhile();
        };
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.HideSideBar();
    }

    [Hears(ApplicationFacade.MODULE_VIP_SUMMON_DIAL)]
    private void Open(VipSummonDialVO wheel)
    {
        Push();
        view.ShowIn(wheel);
    }

    [Hears(STOP_ROLL)]
    private void Stop(VIPGachaResultVO result) => view.SetContent(result);

    [Hears(VIPProxy.SUMMON_FAILED)]
    private void Reset() => view.ResetToBegin();

    [Hears(ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_UPDATE)]
    private void ShowRetry(VIPGachaResultVO result) => view.setRetryContent(result);
}
