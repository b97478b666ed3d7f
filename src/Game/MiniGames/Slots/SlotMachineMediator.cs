namespace Game.MiniGames.Slots;

[StartupMediator(168, ApplicationFacade.MODULE_SLOTMACHINE)]
public class SlotMachineMediator(SlotMachineView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "SlotMachineMediator";

    private static SlotMachineProxy Model => ProxyManager.GetProxy<SlotMachineProxy>()!;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnRollStartEvent = bet => Model.SendRollStartMessage(bet);
        view.OnCheckRollEvent = () => Model.GetTimeCountDown();
        view.OnChipsWanted = (machine, isShort) => Model.OfferChips(machine, isShort, inShop: false);
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_SLOTMACHINE,
        ApplicationFacade.MODULE_SLOTMACHINE_REFRESH,
        ApplicationFacade.MODULE_SLOTMACHINE_RESULT,
        ApplicationFacade.MODULE_SLOTMACHINE_SHOW,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body as SlotMachineVO)
        {
            case (ApplicationFacade.MODULE_SLOTMACHINE, _):
                Model.GetSlotMachineServer(refresh: false);
                break;
            case (ApplicationFacade.MODULE_SLOTMACHINE_SHOW, { } machine):
                view.RefreshPictures();
                view.SetContent(machine, CommonProxyProvider.ItemProxy?.GetSlotMachineItem());
                if (!isActive)
                    Push();
                break;
            case (ApplicationFacade.MODULE_SLOTMACHINE_REFRESH, { } machine):
                view.Refresh(machine, updateLabels: true);
                break;
            case (ApplicationFacade.MODULE_SLOTMACHINE_RESULT, var draw):
                view.StopRoll(draw);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.HideSideBar(bHideBuyMore: false);

    public override void OnModuleReturned(string lastModuleName)
    {
        Model.GetSlotMachineServer(refresh: true);
        view.RefreshPictures();
    }

    protected override void LoadAgain() => Model.GetSlotMachineServer(refresh: true);
}
