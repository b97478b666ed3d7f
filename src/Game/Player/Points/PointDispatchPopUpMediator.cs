namespace Game.Player.Points;

/// <summary>Offers to spend the points of a new level at once, over the screen that brought it.</summary>
[StartupMediator(34, ApplicationFacade.MODULE_POINT_DISPATCH_POPUP)]
public class PointDispatchPopUpMediator : ModuleMediator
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

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_POINT_DISPATCH_POPUP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_POINT_DISPATCH_POPUP, Body: PlayerInfo player })
            return;
        Push(needBottom: true);
        view.SetContent(player);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, PointDispatchMediator.LESSON);
    }

    public override void OnModuleSwitchedIn() => MainContainer.ShowScreenMask(true, owner: view);

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false);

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
