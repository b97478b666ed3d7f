namespace Game.MiniGames.Slots;

[StartupMediator(168, ApplicationFacade.MODULE_SLOTMACHINE)]
public sealed class SlotMachineMediator(SlotMachineView view) : ModuleMediator(NAME, view)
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

    public override void OnModuleSwitchedIn() => MainContainer.HideSideBar(bHideBuyMore: false);

    public override void OnModuleReturned(string lastModuleName)
    {
        Model.GetSlotMachineServer(refresh: true);
        view.RefreshPictures();
    }

    protected override void LoadAgain() => Model.GetSlotMachineServer(refresh: true);

    [Hears(ApplicationFacade.MODULE_SLOTMACHINE)]
    private void Load() => Model.GetSlotMachineServer(refresh: false);

    [Hears(ApplicationFacade.MODULE_SLOTMACHINE_SHOW)]
    private void Open(SlotMachineVO machine)
    {
        view.RefreshPictures();
        view.SetContent(machine, CommonProxyProvider.ItemProxy?.GetSlotMachineItem());
        if (!isActive)
            Push();
    }

    [Hears(ApplicationFacade.MODULE_SLOTMACHINE_REFRESH)]
    private void Refresh(SlotMachineVO machine) => view.Refresh(machine, updateLabels: true);

    [Hears(ApplicationFacade.MODULE_SLOTMACHINE_RESULT)]
    private void Stop(SlotMachineVO? draw) => view.StopRoll(draw);
}
