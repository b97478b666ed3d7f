namespace Game.Events.Boat;

[StartupMediator(250, ApplicationFacade.MODULE_MAGICBOAT)]
public class MagicBoatMediator(MagicBoatView view) : ModuleMediator("MagicBoatMediator", view)
{
    private static MagicBoatProxy Boat => MagicBoatProxy.Instance;

    public override string GetModuleName() => ApplicationFacade.MODULE_MAGICBOAT;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_MAGICBOAT, ApplicationFacade.MODULE_MAGICBOAT_OK, ApplicationFacade.MODULE_MAGICBOAT_HELP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_MAGICBOAT, _):
                view.isMerge = false;
                Boat.GetServerMagicBoatData();
                break;
            case (ApplicationFacade.MODULE_MAGICBOAT_OK, DeckItemVO[] cards):
                // Pushed for each load, the boat would lie beneath itself, and "back" would never leave it.
                if (!isActive)
                    Push();
                view.SetContent(cards);
                break;
            case (ApplicationFacade.MODULE_MAGICBOAT_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.MAGICBOAT);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => view.ShowView();

    /// <summary>Cards may have been locked or collected meanwhile.</summary>
    public override void OnModuleReturned(string lastModuleName) => Miss(Change.Choice);

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => Boat.GetServerMagicBoatData();
}
