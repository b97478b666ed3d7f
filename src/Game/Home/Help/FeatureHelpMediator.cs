namespace Game.Home.Help;

/// <summary>Shows a feature's rules over its screen.</summary>
[StartupMediator(105, ApplicationFacade.MODULE_FEATURE_HELP)]
public sealed class FeatureHelpMediator : GameModuleMediator
{
    private readonly TowerMapHelp view;

    public FeatureHelpMediator(TowerMapHelp view)
        : base("FeatureHelpMediator", view)
    {
        this.view = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_FEATURE_HELP;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == TowerMapHelp.AC_CLOSE)
            Pop();
    }

    [Hears(ApplicationFacade.MODULE_FEATURE_HELP)]
    private void ShowHelp(HelpPages.HELP_TYPE type) =>
        SendNotification(ApplicationConstants.MODULE_FEATURE_HELP_RAW, HelpPages.CreateHelpByType((int)type));

    [Hears(ApplicationConstants.MODULE_FEATURE_HELP_RAW)]
    private void Open(HelpPages pages)
    {
        Push(needBottom: true);
        view.SetContent(pages);
    }

    /// <summary>Some help types have the same name as the screen that they belong to.</summary>
    [Hears(ApplicationConstants.MODULE_FEATURE_HELP_NOT_PARAM)]
    private void ShowHelpOfTopModule()
    {
        string? module = moduleStackProxy?.PeekModule()?.ToUpperInvariant();
        if (Enum.GetNames<HelpPages.HELP_TYPE>().Contains(module))
            SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, Enum.Parse<HelpPages.HELP_TYPE>(module!));
    }
}
