namespace Game.Events.Boat;

[StartupMediator(250, ApplicationFacade.MODULE_MAGICBOAT)]
public sealed class MagicBoatMediator(MagicBoatView view) : ModuleMediator("MagicBoatMediator", view)
{
    private static MagicBoatProxy Boat => MagicBoatProxy.Instance;

    public override string GetModuleName() => ApplicationFacade.MODULE_MAGICBOAT;

    public override void OnModuleSwitchedIn() => view.ShowView();

    /// <summary>Cards may have been locked or collected meanwhile.</summary>
    public override void OnModuleReturned(string lastModuleName) => Miss(Change.Choice);

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => Boat.GetServerMagicBoatData();

    [Hears(ApplicationFacade.MODULE_MAGICBOAT)]
    private void Load()
    {
        view.isMerge = false;
        Boat.GetServerMagicBoatData();
    }

    [Hears(ApplicationFacade.MODULE_MAGICBOAT_OK)]
    private void Open(DeckItemVO[] cards)
    {
        // Pushed for each load, the boat would lie beneath itself, and "back" would never leave it.
        if (!isActive)
            Push();
        view.SetContent(cards);
    }

    [Hears(ApplicationFacade.MODULE_MAGICBOAT_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.MAGICBOAT);
}
