namespace Game.Player.Points;

/// <summary>Offers to spend the points of a new level at once, over the screen that brought it.</summary>
[StartupMediator(34, ApplicationFacade.MODULE_POINT_DISPATCH_POPUP)]
public sealed class PointDispatchPopUpMediator : ModuleMediator
{
    public const string NAME = "PointDispatchPopUpMediator";

    private readonly PointDispatchView view;

    public PointDispatchPopUpMediator(PointDispatchView view) : base(NAME, view)
    {
        this.view = view;
        view.Close = Leave;
        view.Save = Save;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_POINT_DISPATCH_POPUP;

    public override void OnModuleSwitchedIn() => MainContainer.ShowScreenMask(true, owner: view);

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false);

    [Hears(ApplicationFacade.MODULE_POINT_DISPATCH_POPUP)]
    private void Open(PlayerInfo player)
    {
        Push(needBottom: true);
        view.SetContent(player);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, PointDispatchMediator.LESSON);
    }

    private void Save()
    {
        PlayerInfoProxy.Instance?.addPoints(view.DeltaAP, view.DeltaBP);
        Leave();
    }

    private void Leave()
    {
        Pop();
        LevelUpAnimMediator.OfferMore();
    }
}
