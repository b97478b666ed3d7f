namespace Game.Login.Seasons;

[StartupMediator(165, MODULE)]
public sealed class MigrationMediator(MigrationSeasonSelectView view) : ModuleMediator(MODULE, view)
{
    public const string MODULE = "module_migration";
    public const string ENTER = "migrationmediator_enter";
    public const string APPLY = "migrationmediator_apply";
    public const string DELETE = "migrationmediator_delete";
    public const string REFRESH = "migrationmediator_refresh";

    private static MigrationProxy Moves => ProxyManager.GetProxy<MigrationProxy>()!;

    public override string GetModuleName() => MODULE;

    public override void OnRegister() => view.cardView.SelectedCards = gids => Moves.Apply(view.ItemVO!, gids);

    public override void OnModuleSwitchedIn()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, MODULE);
        view.background.SetMiscRes("Migration_BG");
        view.UpdateToolBar();
    }

    [Hears(ENTER)]
    private void Enter(object? offers, string? type)
    {
        if (type != NotificationType.SERVER_RESPONSE)
        {
            Moves.GetInfo();
            return;
        }

        Push();
        view.SetContent(Moves.MigrationVO);
    }

    [Hears(DELETE)]
    private void Delete()
    {
        if (view.ItemVO is { } offer)
            Moves.Delete(offer);
    }

    [Hears(REFRESH)]
    private void Refresh()
    {
        if (view.ItemVO is { } offer)
            view.ShowDetailView(offer.type);
    }

    [Hears(APPLY)]
    private void Apply()
    {
        if (view.ItemVO is not { } offer)
            return;
        var open = Array.Find(Moves.MigrationVO.targets, other => other.AlreadyApplied());
        if (offer.AlreadyApplied() || (open != null && open.type != offer.type && open.target != offer.target))
            ConfirmationExtension.Tell("error.10944");
        else if (offer.type == MigrationItemVO.TYPE_S)
            view.ShowCardView(offer.selectLimit);
        else
            Moves.Apply(offer);
    }
}
