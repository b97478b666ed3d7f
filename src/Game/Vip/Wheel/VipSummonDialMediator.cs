namespace Game.Vip.Wheel;

/// <summary>Sends the summon when the wheel is set turning, and tells the wheel what came of it.</summary>
[StartupMediator(101, ApplicationFacade.MODULE_VIP_SUMMON_DIAL)]
public class VipSummonDialMediator(VipSummonDial view) : ModuleMediator("VipSummonDialMediator", view)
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

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_VIP_SUMMON_DIAL,
        STOP_ROLL,
        VIPProxy.SUMMON_FAILED,
        ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_UPDATE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_VIP_SUMMON_DIAL, VipSummonDialVO wheel):
                Push();
                view.ShowIn(wheel);
                break;
            case (STOP_ROLL, VIPGachaResultVO result):
                view.SetContent(result);
                break;
            case (VIPProxy.SUMMON_FAILED, _):
                view.ResetToBegin();
                break;
            case (ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_UPDATE, VIPGachaResultVO result):
                view.setRetryContent(result);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.HideSideBar();
    }
}
